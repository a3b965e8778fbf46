import { FirebaseManager } from '@/config/firebase-manager';
import { AppConstants } from '@/constants/app-constants';
import { logData } from '@/helpers/debug-helpers';
import { AlgoliaManager } from '@/search/algolia-manager';
import type { ListingHit } from '@/search/listing-hit';
import {
  algoliaOperationMapper as operations,
  algoliaRequestOriginMapper as origins,
} from '@/search/request-labels';
import { type CarId, isSameCar } from './car-id';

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

/** The cars that the search service did not know when it was last asked, in that order. It may know them by now. */
const unknownIds = new Set<string>();

/** The cars that may be found, the most likely first. */
export function idsToTry(ids: readonly string[]) {
  const asked = [...unknownIds];
  return ids.filter((id) => !goneIds.has(id)).sort((one, other) => asked.indexOf(one) - asked.indexOf(other));
}

export async function fetchCars(list: List, ids: readonly CarId[]) {
  const [origin, operation] = REQUESTS[list];
  const present = ids.map(String).filter((id) => !goneIds.has(id));
  const cars = await AlgoliaManager.sharedInstance.fetchCarsForObjectIds(present, origin, operation);
  for (const id of present) {
    unknownIds.delete(id);
    if (!cars.some(({ carID }) => isSameCar(carID, id))) unknownIds.add(id);
  }
  return cars;
}

/** How many cars a carousel shows. */
export const carouselRoom = () =>
  FirebaseManager.sharedInstance.remoteConfig[AppConstants.ADS_TO_SHOW_IN_CAROUSEL_HOME] ?? 5;

/** Only as many of the cars as a carousel shows. Those that have left the site make room for the next. */
export async function fetchCarouselCars(list: List, ids: readonly CarId[]) {
  const room = carouselRoom();
  const cars: ListingHit[] = [];
  for (let next = 0; next < ids.length && cars.length < room; next += room)
    cars.push(...(await fetchCars(list, ids.slice(next, next + room))));
  return cars.slice(0, room);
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
