import { AlgoliaManager } from '@/search/algolia-manager';
import { hasSoldStatus, type ListingHit } from '@/search/listing-hit';
import { ActionTypes } from '../action-types';
import { isSameCar } from '../lists/car-id';
import { fetchCars } from '../lists/cars-by-id';
import type { AppThunk } from '../state-store';

/** More than a carousel shows. The search service gives 30 cars at once. */
const CARS_OF_EACH = 10;

const isSame = (one: ListingHit, other: ListingHit) => JSON.stringify(one) === JSON.stringify(other);

/**
 * Brings Home's cars up to date where they stand: by now one may have been removed, sold or made cheaper. After a
 * failure they stay as they are.
 */
export const refreshCarousels = (): AppThunk<Promise<void>> => async (dispatch, getState) => {
  const lists = () => {
    const { listRecommended, listFav, listRecent } = getState().buyerProps;
    return { listRecommended, listFav, listRecent };
  };
  const asked = Object.values(lists()).flatMap((cars) => cars.slice(0, CARS_OF_EACH));
  if (asked.length === 0) return;

  AlgoliaManager.sharedInstance.clearCache();
  const found = await fetchCars('recent', [...new Set(asked.map(({ carID }) => carID))]);
  const upToDate = (car: ListingHit) => {
    if (!asked.includes(car)) return [car];
    const now = found.find(({ carID }) => isSameCar(carID, car.carID));
    return now ? [isSame(now, car) ? car : now] : [];
  };

  const { listRecommended, listFav, listRecent } = lists();
  dispatch({
    type: ActionTypes.FETCH_RECENT,
    payload: {
      listRecommended: listRecommended.flatMap(upToDate).filter((car) => !hasSoldStatus(car)),
      listFav: listFav.flatMap(upToDate),
      listRecent: listRecent.flatMap(upToDate),
    },
  });
};
