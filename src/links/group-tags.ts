/*
 * Turns the name of a buyer's list, as a link gives it, into a group filter for the search. The
 * name picks an entry that knows its label, its key and how to load its car ids. `getGroupTags`
 * loads them, makes them texts and builds the tags.
 */
import { AppConstants } from '@/constants/app-constants';
import { lookup } from '@/constants/lookup';
import { logData } from '@/helpers/debug-helpers';
import { storage } from '@/platform/device/storage';
import type { GroupTag } from '@/search/search-filters';
import { getRecommendedList } from '@/store/actions/recommendations';
import { favoriteIds } from '@/store/lists/favorite-ids';
import { FavoritesManager } from '@/store/lists/favorites-manager';
import { StateStore } from '@/store/state-store';

type BuyerList = Pick<GroupTag, 'label' | 'tagKey'> & { loadIds(): Promise<GroupTag['ids']> };

const buyerLists = lookup<BuyerList>({
  recommended: {
    label: 'filter_recommended',
    tagKey: AppConstants.RECOMMENDED_TAG,
    async loadIds() {
      // The list already in the store is preferred; a request is made only when that one is empty.
      const shown = StateStore.getState().buyerProps.listRecommended;
      return shown.length > 0
        ? shown.map(({ carID }) => carID)
        : (await getRecommendedList()).listRecommendedIds;
    },
  },
  favorites: {
    label: 'filter_my_favourites',
    tagKey: AppConstants.FAVOURITES_TAG,
    async loadIds() {
      // A link that starts the app can be here before the list is.
      await favoriteIds.load();
      return FavoritesManager.sharedInstance.favoritesCarArray;
    },
  },
  recent: {
    label: 'filter_recently_viewed',
    tagKey: AppConstants.RECENTLY_VIEWED_TAG,
    loadIds: () => storage.getItems(AppConstants.RECENT_CARS_STORAGE_KEY),
  },
});

/** One of the buyer's own lists as a filter; nothing for an unknown or empty one. Never fails. */
export async function getGroupTags(listName: string): Promise<GroupTag[]> {
  const list = buyerLists[listName];
  if (!list) return [];
  try {
    // Stored ids may be numbers or texts, so both become texts: `['7', 9]` gives ids "7" and "9"
    // and tags "c-7" and "c-9". A failed load lands in the `catch`.
    const ids = (await list.loadIds()).map(String);
    const tags = ids.map((id) => `c-${id}`);
    return ids.length > 0 ? [{ label: list.label, tagKey: list.tagKey, ids, tags }] : [];
  } catch (error) {
    logData('error', error);
    return [];
  }
}
