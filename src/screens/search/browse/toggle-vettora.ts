import { AnalyticsEventNames } from '@/analytics/analytics-event-names';
import { AnalyticsManager } from '@/analytics/analytics-manager';
import { AppConstants } from '@/constants/app-constants';
import { AlgoliaManager } from '@/search/algolia-manager';
import { setReloadListingsFlag } from '@/store/action-creators';
import { StateStore } from '@/store/state-store';

/** Lists the inspected cars first; or, if they were, calls the sort "Trending" again, which keeps the index. */
export function toggleVettora(wasOn: boolean) {
  const { VETTORA_FIRST, sortIndexes } = AppConstants;
  AlgoliaManager.sharedInstance.sortOrderSelected(wasOn ? 'Trending' : VETTORA_FIRST, 0);
  if (!wasOn) {
    AnalyticsManager.sharedInstance.logFirebaseEvent(AnalyticsEventNames.SORTING_EVENT, {
      selection: sortIndexes(VETTORA_FIRST),
    });
  }
  StateStore.dispatch(setReloadListingsFlag(true));
}
