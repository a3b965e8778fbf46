import { AppConstants } from '@/constants/app-constants';
import { deepEqual, objectComparisonHelper } from '@/helpers/collections';
import { logData } from '@/helpers/debug-helpers';
import { NONE, storage } from '@/platform/device/storage';
import { type AlertStatus, createAlgoliaObject, type SavedSearch, toFilters } from '@/search/saved-search';
import { ActionTypes } from '../action-types';
import { createAlgoliaObjectFromFilter } from '../lists/alert-to-search';
import { AlertsManager } from '../lists/alerts-manager';
import type { AppThunk } from '../state-store';
import { dispatching } from './dispatching';

const logFailure = (error: unknown) => logData('saved searches', error);

const readSavedSearches = () =>
  storage.getItems<SavedSearch>(AppConstants.RECENT_LIST_SEARCHES_LOCAL_STORAGE_KEY);

const mayShowPersonalizedCard = async () =>
  (await storage.get(AppConstants.SHOULD_NOT_SHOW_PERSONALIZED_SPACE_CARD)) === NONE;

async function downloadSavedSearches(isFirstFetch: boolean) {
  const alerts = await new AlertsManager().fetchAlerts(isFirstFetch);
  const searches = alerts.map(createAlgoliaObjectFromFilter).reverse();
  await storage.setItems(AppConstants.RECENT_LIST_SEARCHES_LOCAL_STORAGE_KEY, searches);
  await storage.set(AppConstants.PREVOIUS_USER_KEY_ONE_TIME, '1');
  return searches;
}

/** Puts the last search in front of the saved ones, unless it has become one of them. */
async function checkIfLastSearchIsAutomaticallyCreated(searches: SavedSearch[]) {
  const [lastSearch] = await storage.getItems<SavedSearch>(AppConstants.LAST_SEARCHES_LOCAL_STORAGE_KEY);
  if (!lastSearch) return searches;

  // The backend spells some values otherwise than the device does: no city is 0 there and [] here.
  const criteriaOf = (search: SavedSearch) => createAlgoliaObject(toFilters(search));
  if (!searches.some((search) => deepEqual(criteriaOf(search), criteriaOf(lastSearch)))) {
    return [lastSearch, ...searches];
  }
  await storage.setItems(AppConstants.LAST_SEARCHES_LOCAL_STORAGE_KEY, []);
  return searches;
}

const withoutRepeats = (searches: SavedSearch[]) =>
  searches.filter(
    (search, at) => searches.findIndex((other) => other.criteriaId === search.criteriaId) === at,
  );

export const fetchAlerts =
  (fromDevice = false): AppThunk<Promise<void>> =>
  async (dispatch) => {
    const type = ActionTypes.FETCH_ALERTS;
    const showPersonalizedCard = await mayShowPersonalizedCard();
    const isFirstFetch = !fromDevice && (await storage.get(AppConstants.FETCHING_FIRST_TIME)) !== 'true';
    try {
      const saved = fromDevice ? await readSavedSearches() : await downloadSavedSearches(isFirstFetch);
      const recentSearches = withoutRepeats(await checkIfLastSearchIsAutomaticallyCreated(saved));
      dispatch({ type, payload: { recentSearches, loadingSearches: false, showPersonalizedCard } });
      if (isFirstFetch) storage.set(AppConstants.FETCHING_FIRST_TIME, 'true').catch(logFailure);
    } catch (error) {
      logFailure(error);
      dispatch({ type, payload: { recentSearches: [], loadingSearches: false } });
    }
  };

/** Shows a new search in front of the saved ones, in place of the unsaved one that stood there. */
export const setRecentSearches =
  (search: SavedSearch): AppThunk<Promise<void>> =>
  async (dispatch, getState) => {
    const saved = await readSavedSearches();
    const shown = getState().buyerProps.recentSearches;
    const criteria = createAlgoliaObject(search);
    const isShown = shown.some((other) => objectComparisonHelper(createAlgoliaObject(other), criteria));
    dispatch({
      type: ActionTypes.SET_RECENT_SEARCHES_UNSAVED_DATA,
      payload: { recentSearches: isShown ? shown : [search, ...saved], showPersonalizedCard: false },
    });
  };

export const GetReacentSearches =
  (recentSearches: SavedSearch[] = []): AppThunk<Promise<void>> =>
  async (dispatch) => {
    const showPersonalizedCard = await mayShowPersonalizedCard();
    dispatch({
      type: ActionTypes.SET_RECENT_SEARCHES_DATA,
      payload: { recentSearches, showPersonalizedCard },
    });
  };

export const updateRecentSearches = (recentSearches: SavedSearch[]) =>
  dispatching({
    type: ActionTypes.UPDATE_RECENT_SEARCHES_DATA,
    payload: { recentSearches, loadingSearches: false },
  });

export const updateRecentSearchesForHomeScreen = () =>
  dispatching({ type: ActionTypes.UPDATE_SEARCHES_DATA, payload: { loadingSearches: false } });

export const hidePersonalizedCard = () =>
  dispatching({ type: ActionTypes.SET_PERSONALIZED_CARD_STATUS, payload: { showPersonalizedCard: false } });

export const setShowBtn = (status: AlertStatus) =>
  dispatching({ type: ActionTypes.SET_SHOW_BTN, payload: status });

export const onDeleteAlertSearch = (item: SavedSearch) =>
  dispatching({ type: ActionTypes.DELETE_ITEM_ALERTS, payload: { item } });
