import { newMailbox } from '../notifications/campaigns.ts';
import type { Mailbox } from '../notifications/mailbox.ts';
import type { Account } from './accounts.ts';

/** A wish to hear of a car's price drops; without a target, of any drop. */
export type PriceWatch = { id: number; carId: number; targetPrice?: number; since: number };

export type WatchEnding = 'notified' | 'dismissed' | 'withdrawn';

/** The car's seller still sees it. */
export type EndedWatch = PriceWatch & { ending: WatchEnding };

/** What is kept for one buyer. The lists are newest first. */
export type Shopper = {
  favourites: number[];
  priceWatches: PriceWatch[];
  endedWatches: EndedWatch[];
  carsOfInterest: number[];
  mailbox: Mailbox;
};

type Visitor = { account?: Account; pushToken?: string; sessionToken?: string };

/** Whoever calls so is no guest: their account is not known until they sign in again. */
export const isSessionOver = ({ account, sessionToken }: Visitor) => !account && Boolean(sessionToken);

const newShopper = (mailbox = newMailbox()): Shopper => ({
  favourites: [],
  priceWatches: [],
  endedWatches: [],
  carsOfInterest: [],
  mailbox,
});

export const inFront = (newest: number[], older: number[]) => [...new Set([...newest, ...older])];

function merge(shopper: Shopper, guest: Shopper) {
  const watched = new Set(guest.priceWatches.map((watch) => watch.carId));
  const others = shopper.priceWatches.filter((watch) => !watched.has(watch.carId));
  shopper.priceWatches = [...guest.priceWatches, ...others];
  shopper.endedWatches = [...guest.endedWatches, ...shopper.endedWatches];
  shopper.favourites = inFront(guest.favourites, shopper.favourites);
  shopper.carsOfInterest = inFront(guest.carsOfInterest, shopper.carsOfInterest);
}

/** The buyers: by account when signed in, else by the push token of the device. */
export class Shoppers {
  readonly #byKey = new Map<string, Shopper>();
  #lastWatchId = 0;

  /** What a device collected as a guest goes over to the account that it is next signed in to; its notifications stay. */
  of(visitor: Visitor): Shopper {
    const { account, pushToken } = visitor;
    // Guests without a push token cannot be told apart, so nothing is kept for them either.
    if (isSessionOver(visitor) || (!account && !pushToken)) return newShopper();

    const guestKey = `device ${pushToken}`;
    const key = account ? `account ${account.id}` : guestKey;
    const shopper = this.#byKey.get(key) ?? newShopper();
    this.#byKey.set(key, shopper);

    const guest = this.#byKey.get(guestKey);
    if (account && guest) {
      merge(shopper, guest);
      this.#byKey.set(guestKey, newShopper(guest.mailbox));
    }
    return shopper;
  }

  forget(account: Account) {
    this.#byKey.delete(`account ${account.id}`);
  }

  /** A watched car is a favourite too: the app shows its heart filled without telling us. */
  watchPrice(shopper: Shopper, watch: Omit<PriceWatch, 'id'>) {
    const isOtherCar = ({ carId }: PriceWatch) => carId !== watch.carId;
    shopper.endedWatches = shopper.endedWatches.filter(isOtherCar);
    shopper.priceWatches = [
      { id: ++this.#lastWatchId, ...watch },
      ...shopper.priceWatches.filter(isOtherCar),
    ];
    if (!shopper.favourites.includes(watch.carId)) shopper.favourites.unshift(watch.carId);
  }

  stopWatching(shopper: Shopper, carId: number, ending: WatchEnding = 'withdrawn') {
    const watch = shopper.priceWatches.find((own) => own.carId === carId);
    if (!watch) return;
    shopper.priceWatches = shopper.priceWatches.filter((own) => own !== watch);
    shopper.endedWatches.unshift({ ...watch, ending });
  }

  /** What follows from a question, an offer or a test drive. */
  showInterest(shopper: Shopper, carId: number) {
    shopper.carsOfInterest = inFront([carId], shopper.carsOfInterest);
    shopper.favourites = inFront([carId], shopper.favourites);
    const isWatched = shopper.priceWatches.some((watch) => watch.carId === carId);
    if (!isWatched) this.watchPrice(shopper, { carId, since: Date.now() });
  }

  watchersOf(carId: number) {
    return [...this.#byKey.values()].flatMap((shopper) =>
      shopper.priceWatches.filter((watch) => watch.carId === carId).map((watch) => ({ shopper, watch })),
    );
  }

  endedWatchesOn(carId: number) {
    return [...this.#byKey.values()]
      .flatMap((shopper) => shopper.endedWatches)
      .filter((watch) => watch.carId === carId);
  }

  countInterestedIn(carId: number) {
    return [...this.#byKey.values()].filter((shopper) => shopper.carsOfInterest.includes(carId)).length;
  }
}
