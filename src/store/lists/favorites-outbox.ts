import { AppConstants } from '@/constants/app-constants';
import { createLatest } from '@/helpers/latest';
import { RequestFailure } from '@/network/request-failure';
import { withIdFirst } from './car-id';
import { createStoredIds } from './stored-list';

export type Request = () => Promise<unknown>;

const session = createLatest();

let last: Promise<unknown> = Promise.resolve();

/** The cars whose newest change has not reached the backend. They stay here over a restart. */
export const unsentCars = createStoredIds(AppConstants.UNSENT_FAVOURITES);

/** The newest change of each car that is on its way. */
const underWay = new Map<string, Request[]>();

/** What the backend has refused, it would refuse again. */
function isWorthRepeating(outcome: PromiseSettledResult<unknown>) {
  if (outcome.status === 'fulfilled') return false;
  const { response } = outcome.reason instanceof RequestFailure ? outcome.reason : {};
  return !response || response.status >= 500;
}

/** Tells the backend of changes to the favourites one after the other, so that it too ends at the last one. */
export const favoritesOutbox = {
  /** Fails when the user signs out before the reply is there: it is not the next user's. */
  send<Reply>(request: () => Promise<Reply>): Promise<Reply> {
    const isSameUser = session.join();
    function unlessSignedOut<Value>(value: Value) {
      if (!isSameUser()) throw new Error('The user has signed out');
      return value;
    }
    const reply = last.then(unlessSignedOut).then(request).then(unlessSignedOut);
    last = reply.catch(() => {});
    return reply;
  },

  /** Leaves the car's change to the next time that the backend is told what it has missed. */
  keepChange(carId: string) {
    underWay.delete(carId);
    void unsentCars.save(withIdFirst(unsentCars.items, carId));
  },

  /** Never fails. The requests go out together: without a connection they share one alert. */
  async sendChange(carId: string, requests: Request[]): Promise<void> {
    favoritesOutbox.keepChange(carId);
    underWay.set(carId, requests);
    const outcomes = await favoritesOutbox
      .send(() => Promise.allSettled(requests.map((request) => request())))
      .catch(() => []);

    if (underWay.get(carId) !== requests) return;
    underWay.delete(carId);
    if (!outcomes.some(isWorthRepeating)) {
      void unsentCars.save(unsentCars.items.filter((id) => id !== carId));
    }
  },

  /** The cars whose change did not arrive: there was no connection, or the app was closed. */
  missedCars: () => unsentCars.items.filter((id) => !underWay.has(id)),

  whenSent: () => last,

  /** At a sign-out. */
  abandon() {
    session.cancel();
    last = Promise.resolve();
  },
};
