import { useSyncExternalStore } from 'react';
import type { CarId } from './car-id';
import { favoriteIds } from './favorite-ids';
import { FavoritesManager } from './favorites-manager';

/** Follows the favourites, whoever changes them, and redraws only when this car's answer changes. */
export const useIsFavorite = (carId: CarId | undefined) =>
  useSyncExternalStore(favoriteIds.subscribe, () => FavoritesManager.sharedInstance.isCarFavorited(carId));
