import { AppConstants } from '@/constants/app-constants';
import { createStoredList } from './stored-list';

/** Newest first. Actions and hearts read it; only `FavoritesManager` changes it. */
export const favoriteIds = createStoredList<string>(AppConstants.kUserDefaultsFavouritesArrayKey);
