/*
 * Keeps the similar cars of opened cars on the device and turns them into a ranked list of
 * recommendations. saveSimilarDataForRecommended stores a car's list and starts fetchRecommended,
 * which takes the ids from getRecommendedList, looks the cars up and dispatches them. Stored lists
 * older than eight hours are refreshed on the way. The module holds the shared state: the stored
 * entries, the refresh under way, and latestLoad, which keeps an outdated load from reaching the
 * store.
 */
import { FirebaseManager } from '@/config/firebase-manager';
import { AppConstants } from '@/constants/app-constants';
import { logData } from '@/helpers/debug-helpers';
import { elapsedSince } from '@/helpers/elapsed';
import { createLatest } from '@/helpers/latest';
import { toBoolien } from '@/helpers/numbers';
import { ApiService } from '@/network/api-service';
import { atNextReturn } from '@/platform/device/next-return';
import { storage } from '@/platform/device/storage';
import { hasSoldStatus, type ListingHit } from '@/search/listing-hit';
import { ActionTypes } from '../action-types';
import { type CarId, isSameCar } from '../lists/car-id';
import { fetchCars } from '../lists/cars-by-id';
import { createRecommendedAdsObj, createRecommendedList, type SimilarEntry } from '../lists/ranking';
import { createStoredList } from '../lists/stored-list';
import type { BuyerState } from '../slices/buyer';
import type { AppThunk } from '../state-store';
import { isHomeInFront } from './home-at-rest';

type SimilarCar = { id: CarId; use_for_recommendation?: number | string };

const REFRESH_INTERVAL_MS = 8 * 60 * 60 * 1000;

const entries = createStoredList<SimilarEntry>(AppConstants.SIMILAR_FOR_RECOMMENDED, (entry) =>
  Array.isArray(entry.similar),
);
const latestLoad = createLatest();
/**
 * The refresh under way, if there is one, so that overlapping calls wait for it and do not send
 * their own.
 */
let refreshing: Promise<void> | undefined;

const config = () => FirebaseManager.sharedInstance.remoteConfig;

/**
 * Keeps only the cars flagged for recommendation: 12 with '1' stays, 20 with 0 goes. The list may
 * end up empty.
 */
const entryFor = (pId: CarId, cars: readonly SimilarCar[]): SimilarEntry => ({
  pId,
  similar: cars.filter((car) => toBoolien(car.use_for_recommendation)).map((car) => car.id),
});

async function refreshEntriesWhenDue() {
  // A missing or unreadable stamp becomes 0, which lies far enough back to make the refresh due.
  const lastRefresh = Number(await storage.get(AppConstants.LAST_TIME_SIMILAR_SYNCED)) || 0;
  if (elapsedSince(lastRefresh) < REFRESH_INTERVAL_MS) return;
  // Stamped before the request, so a failed one is not repeated by the next call but waits out the
  // interval.
  await storage.set(AppConstants.LAST_TIME_SIMILAR_SYNCED, String(Date.now()));

  const asked = entries.items;
  const carIds = asked.map(({ pId }) => pId).join(',');
  const { similarCars } = await ApiService.sharedInstance.getSimilarAdsForMultipleCars(carIds, '', '1');
  if (!similarCars) return;

  // Reads the entries anew, since they may have changed during the request. They are compared as
  // objects: a car opened again has a new entry, which is not among those asked for.
  await entries.save(
    entries.items.flatMap((entry) => {
      // A car opened while the request was under way has its fresh list already.
      if (!asked.includes(entry)) return [entry];
      // A car that the reply does not mention loses its entry: asked for 10020 and 99 but told
      // only of 10020, the device keeps one.
      const cars = similarCars[entry.pId];
      return cars ? [entryFor(entry.pId, cars)] : [];
    }),
  );
}

/** Ranks the similar cars of the cars that the buyer opened. A failed refresh ranks what the device holds. */
export async function getRecommendedList() {
  await entries.load();
  if (entries.items.length > 0) {
    // The catch sits inside the shared promise, so no waiting call can fail because of the
    // refresh.
    refreshing ??= refreshEntriesWhenDue().catch((error) => logData('similar cars', error));
    await refreshing;
    refreshing = undefined;
  }

  const leftOut = await storage.getItems(AppConstants.CARS_TO_REMOVE_FROM_RECOMMENDED);
  const recommendedObj = createRecommendedAdsObj(entries.items, leftOut);
  // Cut to the configured count after ranking, so the best ones stay. Without a configured count,
  // slice keeps them all.
  const listRecommendedIds = createRecommendedList(recommendedObj)
    .map(({ parent }) => parent)
    .slice(0, config()[AppConstants.MAX_RECOMMENDED_COUNT]);
  return { listRecommendedIds, recommendedObj };
}

const show = (payload: Partial<BuyerState>) => ({ type: ActionTypes.FETCH_RECOMMENDED, payload });

export const setLoadingRecommended = (loadingRecommended: boolean) => show({ loadingRecommended });

/**
 * Sold cars are dropped here because their status is known only after the lookup. The ids are
 * taken from what is left, so they match the cars shown. recommendedAndBestIds is emptied only if
 * the search found nothing at all, not if everything found was sold.
 */
function showCars(found: ListingHit[]) {
  const listRecommended = found.filter((car) => !hasSoldStatus(car));
  return show({
    listRecommended,
    listRecommendedIds: listRecommended.map(({ carID }) => carID),
    errorRecommended: '',
    loadingRecommended: false,
    ...(found.length === 0 && { recommendedAndBestIds: [] }),
  });
}

/** Ends once the search has been started; its answer is dispatched when it comes. A failure leaves the cars there. */
export const fetchRecommended =
  (isFromPage = false): AppThunk<Promise<void>> =>
  async (dispatch, getState) => {
    // Begun before the first await, so that of two overlapping loads the later call wins,
    // whichever finishes first.
    const isCurrent = latestLoad.begin();
    const { listRecommendedIds: ids } = await getRecommendedList();
    if (!isCurrent()) return;

    // Only a load started by a page waits, and only while Home is in front. A strip that is still
    // loading and has no cars is filled at once. It is asked anew at the end, as the buyer may
    // have moved on during the search.
    function mustWait() {
      const { loadingRecommended, listRecommended } = getState().buyerProps;
      const isStripGrey = loadingRecommended && listRecommended.length === 0;
      return isFromPage && !isStripGrey && isHomeInFront();
    }
    // A result that has to wait still ends the loading state now. Whether it is current is checked
    // again on the return, since a newer load may have begun by then.
    function end(result: ReturnType<typeof show>) {
      if (!isCurrent()) return;
      if (!mustWait()) return dispatch(result);
      dispatch(setLoadingRecommended(false));
      atNextReturn(() => isCurrent() && dispatch(result));
    }

    // With no ids this only switches loading off; the cars in the store stay.
    dispatch(setLoadingRecommended(ids.length > 0 && !mustWait()));
    if (ids.length === 0) return;
    void fetchCars('recommended', ids).then(
      (cars) => end(showCars(cars)),
      (errorRecommended) => end(show({ errorRecommended, loadingRecommended: false })),
    );
  };

export const saveSimilarDataForRecommended =
  (carId: CarId, similarCars: readonly SimilarCar[]): AppThunk<Promise<void>> =>
  async (dispatch) => {
    await entries.load();
    const others = entries.items.filter(({ pId }) => !isSameCar(pId, carId));
    const limit = config()[AppConstants.MAX_SIMILAR_FOR_RECOMMENDED];
    // The newest car goes first and replaces its own older entry, so the limit cuts off those
    // opened longest ago: opening 2 again with 3, 2, 1 stored gives 2, 3, 1.
    await entries.save([entryFor(carId, similarCars), ...others].slice(0, limit));
    void dispatch(fetchRecommended(true));
  };
