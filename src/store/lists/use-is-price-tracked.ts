/*
 * Tells a component whether a car's price is followed, read from the shared manager's list, and
 * asks the backend for news when the screen comes to the front.
 */
import { useSyncExternalStore } from 'react';
import { useInFront } from '@/navigation/use-in-front';
import { connectivity } from '@/platform/device/connectivity';
import { getFavoriteCars, getTrackedPrices } from '../actions/favorites-sync';
import { useAppDispatch } from '../hooks';
import { AuthenticationManager } from '../user/authentication-manager';
import type { CarId } from './car-id';
import { FavoritesManager } from './favorites-manager';

/** Follows the car's price alert, which a heart, a call or a request may also switch, and a notice ends. */
export function useIsPriceTracked(carId: CarId | undefined) {
  const dispatch = useAppDispatch();
  const favorites = FavoritesManager.sharedInstance;
  // The snapshot is a boolean, so a change to another car's alert causes no redraw here.
  const isTracked = useSyncExternalStore(favorites.onTrackedPricesChange, () =>
    favorites.shouldShowNotificationFor(carId),
  );

  async function lookForNotice() {
    // A car that is not followed costs neither a connection check nor a request.
    if (!isTracked || !(await connectivity.isConnected())) return;
    // Read after the wait, so the choice fits whoever is signed in by then.
    const isSignedIn = AuthenticationManager.sharedInstance.isUserLoggedIn();
    await dispatch(isSignedIn ? getFavoriteCars() : getTrackedPrices());
  }
  useInFront(() => void lookForNotice());

  return isTracked;
}
