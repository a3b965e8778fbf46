import { FirebaseManager } from '@/config/firebase-manager';
import { AppConstants } from '@/constants/app-constants';
import { logData } from '@/helpers/debug-helpers';
import { AlgoliaManager } from '@/search/algolia-manager';
import {
  algoliaOperationMapper as operations,
  algoliaRequestOriginMapper as origins,
} from '@/search/request-labels';
import type { CarId } from './car-id';

/** How each list names itself to the search service. */
const REQUESTS = {
  recent: [origins.RECENT_CARS, operations.SHOW_RECENT_VIEWED_CAR],
  favorites: [origins.FAVORITE_CARS, operations.SHOW_FAVORITE_CAR],
  ofInterest: [origins.USER_SIMILAR_CARS, operations.SHOW_SIMILAR_CARS],
  recommended: [origins.RECOMMEND_CARS, operations.COMPUTE_RECOMMENDED_CARS],
} as const;

type List = keyof typeof REQUESTS;

/** The cars that this run has found removed. The search service may know them a little longer. */
const goneIds = new Set<string>();

export function noteWhetherGone(carId: CarId, isGone: boolean) {
  if (isGone) goneIds.add(String(carId));
  else goneIds.delete(String(carId));
}

export function fetchCars(list: List, ids: readonly CarId[]) {
  const [origin, operation] = REQUESTS[list];
  const present = ids.map(String).filter((id) => !goneIds.has(id));
  return AlgoliaManager.sharedInstance.fetchCarsForObjectIds(present, origin, operation);
}

/** Only as many of the cars as a carousel shows. */
export function fetchCarouselCars(list: List, ids: readonly CarId[]) {
  const shown = FirebaseManager.sharedInstance.remoteConfig[AppConstants.ADS_TO_SHOW_IN_CAROUSEL_HOME];
  return fetchCars(list, ids.slice(0, shown));
}

/** The car, when the search service knows exactly one by that id. */
export async function findCar(list: List, carId: CarId) {
  try {
    const cars = await fetchCars(list, [carId]);
    return cars.length === 1 ? cars[0] : undefined;
  } catch (error) {
    logData('car not found', error);
  }
}
