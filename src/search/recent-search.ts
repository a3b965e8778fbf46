import { AppConstants } from '@/constants/app-constants';
import { createHolder } from '@/helpers/holder';
import { storage } from '@/platform/device/storage';
import type { SavedSearch } from './saved-search';

/** Hands a search to the store's list of recent searches. */
export const recentSearchListener = createHolder<(search: SavedSearch) => unknown>(() => {});

/** `alsoLast` lets the home screen offer it as the unsaved last search. */
export async function rememberSearch(search: SavedSearch, alsoLast: boolean) {
  await Promise.all([
    alsoLast && storage.setItems(AppConstants.LAST_SEARCHES_LOCAL_STORAGE_KEY, [search]),
    storage.setItems(AppConstants.RECENT_SEARCHES_LOCAL_STORAGE_KEY, [search]),
  ]);
  await recentSearchListener.current(search);
}
