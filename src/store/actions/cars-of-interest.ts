/*
 * Fills the carousel of cars of interest, either from listings the caller already has or by
 * searching for ids. A load shows the loading state first and then the cars or the error, and
 * `latestLoad` makes sure that only the newest load writes its outcome.
 */
import { createLatest } from '@/helpers/latest';
import type { ListingHit } from '@/search/listing-hit';
import { ActionTypes } from '../action-types';
import type { CarId } from '../lists/car-id';
import { fetchCarouselCars, findCar } from '../lists/cars-by-id';
import { type BuyerState, NO_CARS_OF_INTEREST } from '../slices/buyer';
import type { AppThunk } from '../state-store';
import { dispatching } from './dispatching';

const latestLoad = createLatest();

/**
 * Starts from the empty state, so whatever is not named in the changes is reset. Showing the
 * loading state or an error therefore also clears the cars.
 */
const showCars = (changes: Partial<BuyerState>) =>
  dispatching({ type: ActionTypes.FETCH_CARS_OF_INTEREST, payload: { ...NO_CARS_OF_INTEREST, ...changes } });

export const addToCarsOfInterest = ({ car, carId }: { car: ListingHit; carId: string }) =>
  dispatching({ type: ActionTypes.ADD_TO_CARS_OF_INTEREST, payload: { item: car, itemId: carId } });

export const addCarToCarsOfInterest =
  (carId: CarId, listing?: ListingHit, shouldFetch = false): AppThunk<Promise<void>> =>
  async (dispatch) => {
    // Without shouldFetch the given listing is used as it is. If there is no car either way,
    // nothing is dispatched.
    const car = shouldFetch ? await findCar('ofInterest', carId) : listing;
    if (car) dispatch(addToCarsOfInterest({ car, carId: String(carId) }));
  };

export const updateCarsOfInterestData = (listCarsOfInterest: ListingHit[], listCarsOfInterestIds: string[]) =>
  showCars({ listCarsOfInterest, listCarsOfInterestIds });

export const removeCarsOfInterestData = (): AppThunk => (dispatch) => {
  // Without this, a search still running would bring the cars back after their removal.
  latestLoad.cancel();
  dispatch({ type: ActionTypes.REMOVE_CARS_OF_INTEREST_DATA });
};

export const fetchCarsOfInterestData =
  (ids: readonly CarId[]): AppThunk =>
  (dispatch) => {
    if (ids.length === 0) return;
    const isCurrent = latestLoad.begin();
    dispatch(showCars({ loadinglistCarsOfInterest: true }));
    void fetchCarouselCars('ofInterest', ids).then(
      (cars) => {
        // The ids are taken from the cars found, so ids the search did not find are dropped from
        // the list.
        const foundIds = cars.map(({ carID }) => String(carID));
        if (isCurrent()) dispatch(updateCarsOfInterestData(cars, foundIds));
      },
      (errorlistCarsOfInterest) => isCurrent() && dispatch(showCars({ errorlistCarsOfInterest })),
    );
  };
