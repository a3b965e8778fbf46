import { objectComparisonHelper } from '@/helpers/collections';
import { type AlertStatus, createAlgoliaObject, type SavedSearch } from '@/search/saved-search';

type Searches = { recentSearches: SavedSearch[] };

const isWholeNumber = (tag: string) => /^\d+$/.test(tag.trim());

export function checkForFiltersSaveBtnToggle(search: AlertStatus, { recentSearches }: Searches) {
  const criteria = createAlgoliaObject(search);
  // An unsaved entry in front is the search in progress, which would always match itself.
  const saved = recentSearches[0]?.isSaved ? recentSearches : recentSearches.slice(1);
  const match = saved.find((entry) => objectComparisonHelper(createAlgoliaObject(entry), criteria));
  const isSearchByNumber = criteria.makeModelTags.some(isWholeNumber);

  return {
    SavedValue: !match && !isSearchByNumber,
    isExistinSaved: Boolean(match),
    isAlertEnabled: Boolean(match?.alert),
  };
}

export function saveButtonState(search: AlertStatus, searches: Searches) {
  const { SavedValue, isExistinSaved, isAlertEnabled } = checkForFiltersSaveBtnToggle(search, searches);
  const hasResults = search.nPages !== 0;

  if (hasResults && search.isSaved) return { showBtn: false, isExistinSaved: false, isAlert: isAlertEnabled };
  if (hasResults && search.filtersCount === 0)
    return { showBtn: false, isExistinSaved: false, isAlert: false };
  return { showBtn: SavedValue, isExistinSaved, isAlert: isAlertEnabled };
}
