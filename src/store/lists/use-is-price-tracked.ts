import { useSyncExternalStore } from 'react';
import type { CarId } from './car-id';
import { FavoritesManager } from './favorites-manager';

/** Follows the car's price alert, which a heart, a call or a request may also switch. */
export function useIsPriceTracked(carId: CarId | undefined) {
  const favorites = FavoritesManager.sharedInstance;
  return useSyncExternalStore(favorites.onTrackedPricesChange, () =>
    favorites.shouldShowNotificationFor(carId),
  );
}
