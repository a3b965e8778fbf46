/*
 * Works out whether the save button shows for a search, and whether that search is already stored
 * with an alert, by looking for a match among the recent searches.
 */
import { findAlert } from '@/search/alerts/same-search';
import type { AlertStatus, SavedSearch } from '@/search/saved-search';
import { checkForNumberAlgoliaSearch } from '@/search/search-filters';

type Searches = { recentSearches: SavedSearch[] };

export function checkForFiltersSaveBtnToggle(search: AlertStatus, { recentSearches }: Searches) {
  const match = findAlert(recentSearches, search);
  const isSearchByNumber = !checkForNumberAlgoliaSearch({ makeModelTags: search.makeModelTags ?? [] });

  return {
    SavedValue: !match && !isSearchByNumber,
    isExistinSaved: Boolean(match),
    isAlertEnabled: Boolean(match?.alert),
  };
}

export function saveButtonState(search: AlertStatus, searches: Searches) {
  const { SavedValue, isExistinSaved, isAlertEnabled } = checkForFiltersSaveBtnToggle(search, searches);
  const hasResults = search.nPages !== 0;

  // Only a page count of exactly 0 means no results; undefined counts as having some. With 0, both
  // early returns are skipped, so even a search without filters can offer the button.
  if (hasResults && search.isSaved) return { showBtn: false, isExistinSaved: false, isAlert: isAlertEnabled };
  if (hasResults && search.filtersCount === 0)
    return { showBtn: false, isExistinSaved: false, isAlert: false };
  return { showBtn: SavedValue, isExistinSaved, isAlert: isAlertEnabled };
}
