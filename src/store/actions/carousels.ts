import { AlgoliaManager } from '@/search/algolia-manager';
import { hasSoldStatus, type ListingHit } from '@/search/listing-hit';
import { ActionTypes } from '../action-types';
import { type CarId, isSameCar, joinCars } from '../lists/car-id';
import { carouselRoom, fetchCars, idsToTry } from '../lists/cars-by-id';
import type { AppThunk } from '../state-store';
import { fetchRecommended } from './recommendations';

/** More than a carousel shows. */
const CARS_OF_EACH = 10;
/** The search service gives no more at once. */
const MOST_CARS = 30;

const isSame = (one: ListingHit, other: ListingHit) => JSON.stringify(one) === JSON.stringify(other);

/** The next cars for a carousel with room left: their search may have failed, or those before them have gone. */
function idsToAdd(cars: readonly ListingHit[], ids: readonly string[], isLoading: boolean) {
  const room = carouselRoom();
  if (isLoading || cars.length >= room) return [];
  return idsToTry(ids)
    .filter((id) => !cars.some(({ carID }) => isSameCar(carID, id)))
    .slice(0, room);
}

/**
 * Brings Home's cars up to date where they stand: by now one may have been removed, sold or made cheaper. Carousels
 * with room left are filled. After a failure all stay as they are.
 */
export const refreshCarousels = (): AppThunk<Promise<void>> => async (dispatch, getState) => {
  const before = getState().buyerProps;
  if (before.errorRecommended) void dispatch(fetchRecommended());
  const asked = [before.listRecommended, before.listFav, before.listRecent].flatMap((cars) =>
    cars.slice(0, CARS_OF_EACH),
  );
  const newFavorites = idsToAdd(before.listFav, before.listIdsFav, before.loadingFav);
  const newRecent = idsToAdd(before.listRecent, before.listIdsRecent, before.loadingRecent);
  const ids = new Set([...asked.map(({ carID }) => String(carID)), ...newFavorites, ...newRecent]);
  if (ids.size === 0) return;

  AlgoliaManager.sharedInstance.clearCache();
  const found = await fetchCars('recent', [...ids].slice(0, MOST_CARS));
  const find = (id: CarId) => found.find(({ carID }) => isSameCar(carID, id));
  const upToDate = (car: ListingHit) => {
    if (!asked.includes(car)) return [car];
    const now = find(car.carID);
    return now ? [isSame(now, car) ? car : now] : [];
  };

  const { listRecommended, listFav, listRecent, listIdsFav, listIdsRecent } = getState().buyerProps;
  const added = (wanted: readonly string[], present: readonly string[]) =>
    wanted.filter((id) => present.includes(id)).flatMap((id) => find(id) ?? []);
  dispatch({
    type: ActionTypes.FETCH_RECENT,
    payload: {
      listRecommended: listRecommended.flatMap(upToDate).filter((car) => !hasSoldStatus(car)),
      listFav: joinCars(listFav.flatMap(upToDate), added(newFavorites, listIdsFav)),
      listRecent: joinCars(listRecent.flatMap(upToDate), added(newRecent, listIdsRecent)),
    },
  });
};
