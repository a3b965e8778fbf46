import type { Car } from '../market/car.ts';

export type Buyer = {
  name: string;
  /** Digits only, with the country's code. */
  phone: string;
};

/** The seller's answer. A counter offer and a last price name an amount. */
export type Answer = { at: number } & (
  | { status: 'accepted' | 'rejected'; isAutomatic?: boolean }
  | { status: 'invited' | 'archived' }
  | { status: 'counter' | 'last_price_sent'; price: number }
);

export type OfferStep = Answer | { status: 'offered'; at: number; price: number };

/** The one record of an offer, for its buyer and for the seller. */
export type Offer = {
  readonly id: number;
  carId: number;
  buyer: Buyer;
  price: number;
  payment: 'cash' | 'finance';
  madeAt: number;
  /** Missing while the offer awaits one. */
  answer?: Answer;
  /** Every offer of this buyer on this car and every answer, oldest first. */
  history: OfferStep[];
};

/** It outlasts the buyer's next offer. */
export const lastCounterOf = ({ history }: Offer) =>
  history.flatMap((step) => (step.status === 'counter' ? [step.price] : [])).at(-1);

const isRejectedByItself = ({ answer }: Offer) =>
  answer?.status === 'rejected' && answer.isAutomatic === true;

/** The seller can still answer an offer that his last price has turned down. */
export const awaitsSeller = (offer: Offer) => !offer.answer || isRejectedByItself(offer);

/** The counter offer or last price that binds the seller, until he answers anew himself. */
export function standingAnswerOf({ history }: Offer, { price, lastPrice = 0 }: Car) {
  const answer = history
    .filter((step) => step.status !== 'offered')
    .findLast((each) => !('isAutomatic' in each));
  if (!answer || !('price' in answer)) return undefined;
  const standing = { ...answer, price: Math.min(answer.price, price) };
  // Or until he raises his last price above it.
  return standing.price < lastPrice ? undefined : standing;
}

const isTurnedDown = ({ answer }: Offer) => answer?.status === 'rejected' || answer?.status === 'archived';

/** Kept by the buyer's number: an offer may arrive before its account exists. */
export class Offers {
  #offers: Offer[] = [];
  #lastId = 0;

  /** A buyer has one offer on a car: a new one takes its place, and awaits an answer again. */
  place({ answer, ...offer }: Omit<Offer, 'id' | 'history'>): Offer {
    const earlier = this.of(offer.buyer.phone, offer.carId);
    const placed: Offer = {
      ...offer,
      id: earlier?.id ?? ++this.#lastId,
      history: [...(earlier?.history ?? []), { status: 'offered', at: offer.madeAt, price: offer.price }],
    };
    this.#offers = [placed, ...this.#offers.filter((other) => other !== earlier)];
    if (answer) this.answer(placed, answer);
    return placed;
  }

  answer(offer: Offer, answer: Answer) {
    offer.answer = answer;
    offer.history.push(answer);
  }

  awaitingAnswer(carId: number, offerId: number) {
    return this.on(carId).find((offer) => offer.id === offerId && awaitsSeller(offer));
  }

  of(phone: string, carId: number) {
    return this.on(carId).find((offer) => offer.buyer.phone === phone);
  }

  on(carId: number) {
    return this.#offers.filter((offer) => offer.carId === carId);
  }

  /** Nobody offers more than the asking price. What the seller has turned down stays as it was. */
  bringDownTo(price: number, carId: number) {
    const standing = this.on(carId).filter((offer) => awaitsSeller(offer) || !isTurnedDown(offer));
    for (const offer of standing) {
      const { answer } = offer;
      offer.price = Math.min(offer.price, price);
      if (answer && 'price' in answer) offer.answer = { ...answer, price: Math.min(answer.price, price) };
    }
  }

  /** Those that a last price of this much no longer turns down by itself await their answer again. */
  reopenFrom(lastPrice: number, carId: number) {
    for (const offer of this.on(carId)) {
      if (isRejectedByItself(offer) && offer.price >= lastPrice) offer.answer = undefined;
    }
  }

  /** Of those that would be turned down today as well. */
  highestRejectedOn({ id, price, lastPrice = price }: Pick<Car, 'id' | 'price' | 'lastPrice'>) {
    return this.on(id)
      .filter((offer) => isTurnedDown(offer) && offer.price < lastPrice)
      .toSorted((one, other) => other.price - one.price)
      .at(0);
  }

  forget(phone: string) {
    this.#offers = this.#offers.filter((offer) => offer.buyer.phone !== phone);
  }
}
