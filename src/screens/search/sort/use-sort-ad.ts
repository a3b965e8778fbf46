/*
 * Applies a chosen order to the shared search, or clears it, then raises a store signal and goes
 * back. The signal is lowered when the screen opens, because one still raised from an earlier
 * choice could not rise again.
 */
import { useEffect } from 'react';
import { AnalyticsEventNames } from '@/analytics/analytics-event-names';
import { AppConstants } from '@/constants/app-constants';
import { logErrorOnBugsnag } from '@/helpers/debug-helpers';
import type { ScreenProps } from '@/navigation/route-params';
import { AlgoliaManager } from '@/search/algolia-manager';
import { onSortingFilterChange } from '@/store/action-creators';
import { useAppDispatch } from '@/store/hooks';
import { logSearchEvent, logSocialSearch } from '../events';

export function useSortAd({ navigation }: ScreenProps<'sort'>) {
  const dispatch = useAppDispatch();
  const search = AlgoliaManager.sharedInstance;

  // The list reloads when the signal rises.
  useEffect(() => {
    dispatch(onSortingFilterChange(false));
  }, [dispatch]);

  function popToExploreScreen() {
    dispatch(onSortingFilterChange(true));
    // Without focus, going back could close some other screen.
    if (navigation.isFocused()) navigation.goBack();
  }

  function updateIndex(sortType: string, selectedIndex: number) {
    // An error before the last step is logged and leaves the screen open.
    try {
      // Comes first, as the next line reads the order that it sets on the search.
      search.sortOrderSelected(sortType, selectedIndex);
      const selection = AppConstants.sortIndexes(sortType, search.sortOrder);
      logSearchEvent(AnalyticsEventNames.SORTING_EVENT, { selection });
      logSocialSearch();
      popToExploreScreen();
    } catch (error) {
      logErrorOnBugsnag('sort-item: SortItem.updateIndex', 'MANUAL_LOG', { error, selectedIndex });
    }
  }

  function clearSorting() {
    search.clearSortOrder();
    popToExploreScreen();
  }

  return { updateIndex, clearSorting };
}
