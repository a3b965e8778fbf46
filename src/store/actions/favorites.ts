/*
 * Keeps the carousel of favourites in the store in step with `favoriteIds`, the list that decides
 * which cars are favourites. Each action sends a fresh copy of those ids along with its change to
 * the cars. A full load empties the carousel, searches, and then joins the answer with what has
 * been added in the meantime.
 */
import { createLatest } from '@/helpers/latest';
import type { ListingHit } from '@/search/listing-hit';
import { ActionTypes } from '../action-types';
import { type CarId, joinCars } from '../lists/car-id';
import { fetchCarouselCars, findCar } from '../lists/cars-by-id';
import { favoriteIds } from '../lists/favorite-ids';
import type { BuyerState } from '../slices/buyer';
import type { AppThunk } from '../state-store';

const latestLoad = createLatest();

const currentIds = () => [...favoriteIds.items];
const isStillFavorite = ({ carID }: ListingHit) => favoriteIds.items.includes(String(carID));

/**
 * Called without changes, it empties the carousel and ends its loading, but still sends the
 * current ids.
 */
const showFavorites = (changes: Partial<BuyerState> = {}) => ({
  type: ActionTypes.FETCH_FAVORITES,
  payload: { listIdsFav: currentIds(), loadingFav: false, errorFav: '', listFav: [], ...changes },
});

export const saveCar =
  (carId: CarId, listing?: ListingHit | false, shouldFetch = false): AppThunk<Promise<void>> =>
  async (dispatch) => {
    const item = shouldFetch ? await findCar('favorites', carId) : listing;
    // The next return to Home asks for it by its id.
    if (!item)
      return void dispatch({ type: ActionTypes.FETCH_FAVORITES, payload: { listIdsFav: currentIds() } });
    // The heart may have been emptied again while the car was being fetched.
    if (shouldFetch && !isStillFavorite(item)) return;
    dispatch({ type: ActionTypes.ADD_TO_FAVORITES, payload: { item, listIdsFav: currentIds() } });
  };

export const unsaveCar =
  (carID: CarId): AppThunk =>
  (dispatch) => {
    dispatch({ type: ActionTypes.REMOVE_FROM_FAVORITES, payload: { carID, listIdsFav: currentIds() } });
  };

/** Ends once the search has been started; its answer is dispatched when it comes. After a failure the cars return. */
export const fetchFavouritesData = (): AppThunk<Promise<void>> => async (dispatch, getState) => {
  // The ids have to be loaded before they are read, or a full list could pass for an empty one.
  await favoriteIds.load();
  if (favoriteIds.items.length === 0) return;

  const isCurrent = latestLoad.begin();
  // Kept because the next dispatch empties listFav; a failed search puts these cars back.
  const before = getState().buyerProps.listFav;
  dispatch(showFavorites({ loadingFav: true }));

  function show(cars: ListingHit[], errorFav: unknown = '') {
    // The list was emptied when the load began, so whatever it holds now was added during the
    // search and would be lost if the answer simply replaced it.
    const addedMeanwhile = getState().buyerProps.listFav;
    const listFav = joinCars(addedMeanwhile, cars.filter(isStillFavorite));
    if (isCurrent()) dispatch(showFavorites({ listFav, errorFav }));
  }
  void fetchCarouselCars('favorites', favoriteIds.items).then(show, (error) => show(before, error));
};

export const removeFavouritesData = (): AppThunk => (dispatch) => {
  // Stops a search still running from filling the carousel again.
  latestLoad.cancel();
  dispatch(showFavorites());
};
