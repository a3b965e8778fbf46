/*
 * Keeps the ids of recently viewed and of seen cars in device storage and mirrors them into the
 * buyer slice. Adding a car loads the stored ids, puts the new one first, saves, and then
 * dispatches. fetchRecentCars turns the recent ids into listings for the carousel and merges in
 * cars opened while the search ran. Both paths share recentIds, so what one saves the other uses.
 */
import { FirebaseManager } from '@/config/firebase-manager';
import { AppConstants } from '@/constants/app-constants';
import { createLatest } from '@/helpers/latest';
import type { ListingHit } from '@/search/listing-hit';
import { ActionTypes } from '../action-types';
import { type CarId, joinCars, withIdFirst } from '../lists/car-id';
import { fetchCarouselCars, findCar } from '../lists/cars-by-id';
import { createStoredIds } from '../lists/stored-list';
import type { BuyerState } from '../slices/buyer';
import type { AppThunk } from '../state-store';
import { showOutsideHome } from './home-at-rest';

const recentIds = createStoredIds(AppConstants.RECENT_CARS_STORAGE_KEY);
const seenIds = createStoredIds(AppConstants.SEEN_CARS_ID_LIST);
const latestLoad = createLatest();

export const addToRecentCars =
  (carId: CarId, car?: ListingHit, shouldFetch = false): AppThunk<Promise<void>> =>
  async (dispatch) => {
    // The new list is built from items, so the stored ids have to be there first, or saving would
    // lose them.
    await recentIds.load();
    const limit = FirebaseManager.sharedInstance.remoteConfig[AppConstants.MAX_RECENT_COUNT];
    // This list is one longer than the limit when the stored one was full. The saved copy is cut
    // here, while the store gets the uncut list together with the limit.
    const listIdsRecent = withIdFirst(recentIds.items, carId);
    void recentIds.save(listIdsRecent.slice(0, limit));

    // The next return to Home asks for one that was not found by its id.
    const add = (item?: ListingHit) => {
      if (item) dispatch({ type: ActionTypes.ADD_TO_RECENT, payload: { item, listIdsRecent, limit } });
      else dispatch({ type: ActionTypes.FETCH_RECENT, payload: { listIdsRecent: [...recentIds.items] } });
    };
    if (!shouldFetch) return add(car);
    // Not awaited, so the thunk ends before the car is found.
    void findCar('recent', carId).then((found) =>
      showOutsideHome(
        () => add(found),
        () => dispatch(fetchRecentCars()),
      ),
    );
  };

/**
 * The defaults describe a finished load without cars or error; callers override what differs. The
 * ids are copied so that the store does not hold the array of recentIds itself.
 */
const showRecent = (changes: Partial<BuyerState>) => ({
  type: ActionTypes.FETCH_RECENT,
  payload: {
    listIdsRecent: [...recentIds.items],
    loadingRecent: false,
    errorRecent: '',
    listRecent: [],
    ...changes,
  },
});

/** Ends once the search has been started; its answer is dispatched when it comes. After a failure the cars return. */
export const fetchRecentCars = (): AppThunk<Promise<void>> => async (dispatch, getState) => {
  await recentIds.load();
  if (recentIds.items.length === 0) return;

  const isCurrent = latestLoad.begin();
  // Must be read before the next dispatch, which empties listRecent; a failed search puts these
  // cars back.
  const before = getState().buyerProps.listRecent;
  dispatch(showRecent({ loadingRecent: true }));

  function show(cars: ListingHit[], errorRecent: unknown = '') {
    const viewedMeanwhile = getState().buyerProps.listRecent;
    // The list was emptied at the start, so what it holds now was viewed since and goes in front.
    // An answer overtaken by a newer load is dropped.
    if (isCurrent()) dispatch(showRecent({ listRecent: joinCars(viewedMeanwhile, cars), errorRecent }));
  }
  void fetchCarouselCars('recent', recentIds.items).then(show, (error) => show(before, error));
};

export const addToSeenCars =
  (carId?: CarId): AppThunk<Promise<void>> =>
  async (dispatch) => {
    await seenIds.load();
    // Without an id nothing is saved, and the stored ids are just brought into the store. Unlike
    // the recent ids, these have no cap.
    if (carId) await seenIds.save(withIdFirst(seenIds.items, carId));
    dispatch({ type: ActionTypes.ADD_TO_SEEN, payload: { seenCarsIdlist: [...seenIds.items] } });
  };

export const initializeSeenCars = () => addToSeenCars();
