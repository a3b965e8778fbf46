import { logData } from '@/helpers/debug-helpers';
import { ApiService } from '@/network/api-service';
import { haveSameIds } from '../lists/car-id';
import { favoriteIds, watchHearts } from '../lists/favorite-ids';
import { FavoritesManager } from '../lists/favorites-manager';
import { favoritesOutbox } from '../lists/favorites-outbox';
import type { AppThunk } from '../state-store';
import { fetchFavouritesData } from './favorites';
import { fetchRecommended } from './recommendations';
import { fetchRecentCars, initializeSeenCars } from './viewed-cars';

/** Adopts the favourites that the backend keeps for the user, and reloads the lists if they differ. */
export const fetchUserFavoriteCars = (): AppThunk<Promise<void>> => async (dispatch, getState) => {
  const favorites = FavoritesManager.sharedInstance;
  const user = getState().authReducer.authUserObject;
  await favoriteIds.load();
  const hearts = watchHearts();
  try {
    await favoritesOutbox.whenSent();
    const reply = await ApiService.sharedInstance.fetchUserFavoriteCars(user);
    const kept = reply.data.response?.carIds;
    const ids = kept && hearts.layOver(kept.map(String));
    const isSameUser = getState().authReducer.authUserObject.token === user.token;
    if (!ids || !isSameUser || haveSameIds(ids, favorites.favoritesCarArray)) return;

    await favorites.updateFavoriteCarsIDArray(ids);
    for (const reload of [fetchFavouritesData, fetchRecentCars, fetchRecommended, initializeSeenCars]) {
      void dispatch(reload());
    }
  } catch (error) {
    logData('favourites of the account', error);
  } finally {
    hearts.stop();
  }
};
