import { logData } from '@/helpers/debug-helpers';
import { ApiService } from '@/network/api-service';
import type { FavoriteCarsReply } from '@/network/operations/favourites';
import { haveSameIds, updateIds } from '../lists/car-id';
import { watchHearts } from '../lists/favorite-ids';
import { FavoritesManager, isKnownToBackend } from '../lists/favorites-manager';
import { unsentCars } from '../lists/favorites-outbox';
import type { AppThunk } from '../state-store';
import { fetchFavouritesData } from './favorites';
import { fetchRecommended } from './recommendations';
import { fetchRecentCars, initializeSeenCars } from './viewed-cars';

type AccountLists = { favorites?: readonly string[]; tracked?: readonly string[] };

/** The backend could not be told of this car's newest change, so its lists are behind. */
const isUnsent = (id: string) => unsentCars.items.includes(id);

/** Adopts the lists that `read` finds in the backend's reply, and reloads the carousels if the favourites differ. */
const adoptAccountLists =
  (read: (reply: FavoriteCarsReply['response']) => AccountLists): AppThunk<Promise<void>> =>
  async (dispatch, getState) => {
    const favorites = FavoritesManager.sharedInstance;
    const user = getState().authReducer.authUserObject;
    if (!isKnownToBackend()) return;
    await favorites.getDefaultArrayFromLocalStorage();
    const hearts = watchHearts();
    try {
      await favorites.tellWhatWasMissed();
      const trackedBefore = favorites.getPriceDropNotificationArray();
      // The e-mail of whoever signed out last is none of a guest's.
      const reply = await ApiService.sharedInstance.fetchUserFavoriteCars(user.token ? user : {});
      if (getState().authReducer.authUserObject.userId !== user.userId) return;

      const { favorites: kept, tracked } = read(reply.data.response);
      const isTrackedUntouched = haveSameIds(trackedBefore, favorites.getPriceDropNotificationArray());
      if (tracked && isTrackedUntouched) {
        const ids = updateIds(tracked.map(String), favorites.getPriceDropNotificationArray(), isUnsent);
        await favorites.updatePriceDropNotificationArray(ids);
      }

      const isNewer = (id: string) => hearts.hasChanged(id) || isUnsent(id);
      const ids = kept && updateIds(kept.map(String), favorites.favoritesCarArray, isNewer);
      if (!ids || haveSameIds(ids, favorites.favoritesCarArray)) return;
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

/** The account's favourites replace the device's, even when there are none. */
export const fetchUserFavoriteCars = () => adoptAccountLists((reply) => ({ favorites: reply?.carIds }));

/** Also takes over the followed prices. An account without favourites leaves the device's alone. */
export const getFavoriteCars = () =>
  adoptAccountLists((reply) => {
    if (!reply?.data) return {};
    const { fav_cars, track_price_cars } = reply.data;
    return { favorites: fav_cars?.length ? fav_cars : undefined, tracked: track_price_cars ?? [] };
  });

/** For a guest, whose hearts stay the device's: takes over the followed prices alone. */
export const getTrackedPrices = () =>
  adoptAccountLists((reply) => (reply?.data ? { tracked: reply.data.track_price_cars ?? [] } : {}));
