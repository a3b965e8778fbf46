import { type PartOf, withChanges } from '@/helpers/collections';
import { type CarId, isSameCar } from '../../lists/car-id';

/** Some of a record's values, where need be by what it said before. */
export type Saved<Ad> = PartOf<Ad> | ((ad: Partial<Ad>) => PartOf<Ad>);

/** `carId` is missing where it holds for all of the seller's ads. */
type Change<Ad> = { carId?: CarId; saved: Saved<Ad> };

export const withSaved = <Ad>(ad: Ad, saved: Saved<Ad>) =>
  withChanges(ad, saved instanceof Function ? saved(ad) : saved);

/** A record on its way may be from before a change that ends meanwhile, so that is laid over it. */
export function createSavedMeanwhile<Ad>() {
  const requests = new Set<Change<Ad>[]>();

  return {
    note(change: Change<Ad>) {
      for (const changes of requests) changes.push(change);
    },
    /** Gives the reply, and what brings its record up to date. */
    async during<Reply>(request: Promise<Reply>) {
      const changes: Change<Ad>[] = [];
      requests.add(changes);
      const reply = await request.finally(() => requests.delete(changes));
      const bringUpToDate = (record: Ad, id: CarId) =>
        changes
          .filter(({ carId }) => carId === undefined || isSameCar(carId, id))
          .reduce((ad, { saved }) => withSaved(ad, saved), record);
      return [reply, bringUpToDate] as const;
    },
  };
}
