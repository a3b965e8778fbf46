export type Buyer = {
  name: string;
  /** Digits only, with the country's code. */
  phone: string;
};

/** The seller's answer. A counter offer and a last price name an amount. */
export type Answer = { at: number } & (
  | { status: 'accepted' | 'invited' | 'rejected' | 'archived' }
  | { status: 'counter' | 'last_price_sent'; price: number }
);

/** The one record of an offer, for its buyer and for the seller. */
export type Offer = {
  readonly id: number;
  carId: number;
  buyer: Buyer;
  price: number;
  payment: 'cash' | 'finance';
  madeAt: number;
  answer?: Answer;
};

const isTurnedDown = ({ answer }: Offer) => answer?.status === 'rejected' || answer?.status === 'archived';

/** Kept by the buyer's number: an offer may arrive before its account exists. */
export class Offers {
  #offers: Offer[] = [];
  #lastId = 0;

  /** A buyer has one offer on a car: a new one takes its place, and awaits an answer again. */
  place(offer: Omit<Offer, 'id'>): Offer {
    const earlier = this.of(offer.buyer.phone, offer.carId);
    const placed = { ...offer, id: earlier?.id ?? ++this.#lastId };
    this.#offers = [placed, ...this.#offers.filter((other) => other !== earlier)];
    return placed;
  }

  of(phone: string, carId: number) {
    return this.on(carId).find((offer) => offer.buyer.phone === phone);
  }

  on(carId: number) {
    return this.#offers.filter((offer) => offer.carId === carId);
  }

  highestRejectedOn(carId: number) {
    return this.on(carId)
      .filter(isTurnedDown)
      .toSorted((one, other) => other.price - one.price)
      .at(0);
  }

  forget(phone: string) {
    this.#offers = this.#offers.filter((offer) => offer.buyer.phone !== phone);
  }
}
