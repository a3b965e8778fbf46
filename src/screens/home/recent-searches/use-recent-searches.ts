/*
 * Supplies the recent searches with their list and the handlers of their cards. A press on the
 * bell or on delete goes through one shared `run`, while a tap on a card only logs and opens the
 * search again. Switching on the alert of a search without a `criteriaId` can also make that
 * search the current one.
 */
import { useDeferredValue } from 'react';
import { AnalyticsEventNames } from '@/analytics/analytics-event-names';
import { AnalyticsManager } from '@/analytics/analytics-manager';
import { hasSameCriteria } from '@/search/alerts/same-search';
import { AlgoliaManager } from '@/search/algolia-manager';
import type { SavedSearch } from '@/search/saved-search';
import {
  addAlertToSearch,
  deleteSavedSearch,
  setReloadListingsFlag,
  updateAlertStatus,
  updateSavedState,
} from '@/store/action-creators';
import { useAppDispatch, useAppSelector } from '@/store/hooks';
import { confirmAlertSwitch, useAlertChange } from '@/widgets/search-alert/use-alert-switch';
import { searchAgain } from '../open-search';

function handleLastSearchClick(search: SavedSearch) {
  AnalyticsManager.sharedInstance.logFirebaseEvent(AnalyticsEventNames.SAVED_SEARCH_USED_TRIGGERED);
  searchAgain(search);
}

/** A change that fails leaves its card as it was. */
export function useRecentSearches() {
  const dispatch = useAppDispatch();
  // They change with every search, while this screen is out of sight.
  const searches = useDeferredValue(useAppSelector(({ buyerProps }) => buyerProps.recentSearches));
  const { isBusy, isInFront, run } = useAlertChange();

  function makeCurrent(search: SavedSearch) {
    const current = AlgoliaManager.sharedInstance;
    // Equal criteria leave the filters and the reload flag untouched.
    if (hasSameCriteria(current, search)) return;
    current.setFiltersObj(search);
    dispatch(updateSavedState());
    dispatch(setReloadListingsFlag(true));
  }

  async function onBellAlertPress(search: SavedSearch) {
    const { criteriaId } = search;
    // Without a `criteriaId` there is no alert to update, so the press adds one and counts as on,
    // whatever `search.alert` says. With an id it flips `alert`: true becomes false.
    const isOn = !criteriaId || !search.alert;
    // A falsy result ends here, before the current search changes or the switch is confirmed.
    if (!(await run(criteriaId ? updateAlertStatus(criteriaId, isOn) : addAlertToSearch(search), isOn)))
      return;
    // Elsewhere the user may have begun another search.
    if (!criteriaId && isInFront()) makeCurrent(search);
    confirmAlertSwitch(isOn);
  }

  return {
    searches,
    isLoading: isBusy,
    handleLastSearchClick,
    onBellAlertPress,
    onDelete: (search: SavedSearch) => run(deleteSavedSearch(search), false),
  };
}
