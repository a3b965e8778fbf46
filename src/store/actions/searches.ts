import { AppConstants } from '@/constants/app-constants';
import { logData } from '@/helpers/debug-helpers';
import { NONE, storage } from '@/platform/device/storage';
import { createAlgoliaObjectFromFilter } from '@/search/alerts/alert-to-search';
import { findAlert, isSameSearch } from '@/search/alerts/same-search';
import { readSavedSearches, watchSavedSearches } from '@/search/alerts/saved-list';
import { AlgoliaManager } from '@/search/algolia-manager';
import type { AlertStatus, SavedSearch } from '@/search/saved-search';
import { ActionTypes } from '../action-types';
import { AlertsManager } from '../lists/alerts-manager';
import type { AppThunk } from '../state-store';
import { dispatching } from './dispatching';

const logFailure = (error: unknown) => logData('saved searches', error);

/** A snapshot may still carry the marks of the search before it. */
const asUnsaved = (search: SavedSearch) => ({ ...search, isSaved: false, alert: false });

const mayShowPersonalizedCard = async () =>
  (await storage.get(AppConstants.SHOULD_NOT_SHOW_PERSONALIZED_SPACE_CARD)) === NONE;

async function downloadSavedSearches() {
  const isFirstFetch = (await storage.get(AppConstants.FETCHING_FIRST_TIME)) !== 'true';
  const alerts = await new AlertsManager().fetchAlerts(isFirstFetch);
  if (isFirstFetch) storage.set(AppConstants.FETCHING_FIRST_TIME, 'true').catch(logFailure);
  return alerts.map(createAlgoliaObjectFromFilter).reverse();
}

async function keepDownloaded(searches: SavedSearch[]) {
  await storage.setItems(AppConstants.RECENT_LIST_SEARCHES_LOCAL_STORAGE_KEY, searches);
  await storage.set(AppConstants.PREVOIUS_USER_KEY_ONE_TIME, '1');
}

/** Puts the last search in front of the saved ones, unless it has become one of them. */
async function checkIfLastSearchIsAutomaticallyCreated(searches: SavedSearch[]) {
  const [lastSearch] = await storage.getItems<SavedSearch>(AppConstants.LAST_SEARCHES_LOCAL_STORAGE_KEY);
  if (!lastSearch) return searches;

  if (!searches.some((search) => isSameSearch(search, lastSearch)))
    return [asUnsaved(lastSearch), ...searches];
  await storage.setItems(AppConstants.LAST_SEARCHES_LOCAL_STORAGE_KEY, []).catch(logFailure);
  return searches;
}

const withoutRepeats = (searches: SavedSearch[]) =>
  searches.filter(
    (search, at) => searches.findIndex((other) => other.criteriaId === search.criteriaId) === at,
  );

/** Changes to the searches do not wait for it. One that was made meanwhile has shown the newer list. */
export const fetchAlerts =
  (fromDevice = false): AppThunk<Promise<void>> =>
  async (dispatch) => {
    const type = ActionTypes.FETCH_ALERTS;
    const showPersonalizedCard = await mayShowPersonalizedCard();
    const isUnchanged = watchSavedSearches();
    try {
      const saved = fromDevice ? await readSavedSearches() : await downloadSavedSearches();
      if (!(await isUnchanged())) return;
      if (!fromDevice) await keepDownloaded(saved);
      const recentSearches = withoutRepeats(await checkIfLastSearchIsAutomaticallyCreated(saved));
      dispatch({ type, payload: { recentSearches, loadingSearches: false, showPersonalizedCard } });
    } catch (error) {
      logFailure(error);
      // The device's own list stands in for one that does not come.
      if (!fromDevice) return dispatch(fetchAlerts(true));
      dispatch({ type, payload: { recentSearches: [], loadingSearches: false } });
    }
  };

/** Shows a new search in front of the saved ones, in place of the unsaved one that stood there. */
export const setRecentSearches =
  (search: SavedSearch): AppThunk<Promise<void>> =>
  async (dispatch, getState) => {
    const saved = await readSavedSearches();
    const shown = getState().buyerProps.recentSearches;
    const isShown = shown.some((other) => isSameSearch(other, search));
    dispatch({
      type: ActionTypes.SET_RECENT_SEARCHES_UNSAVED_DATA,
      payload: {
        recentSearches: isShown ? shown : [asUnsaved(search), ...saved],
        showPersonalizedCard: false,
      },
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

/** Marks the current search as saved or not, and its alert as on or off, by the list of saved searches. */
export const updateSavedState = (): AppThunk => (dispatch, getState) => {
  const search = AlgoliaManager.sharedInstance;
  const saved = findAlert(getState().buyerProps.recentSearches, search);
  search.isSaved = saved !== undefined;
  search.alert = Boolean(saved?.alert);
  dispatch(setShowBtn(search.getAlertStatusObject()));
};

/** The device's list of saved searches has changed. */
export const showSavedSearches =
  (saved: SavedSearch[]): AppThunk<Promise<void>> =>
  async (dispatch) => {
    dispatch(updateRecentSearches(await checkIfLastSearchIsAutomaticallyCreated(saved)));
    dispatch(updateSavedState());
  };

export const onDeleteAlertSearch = (item: SavedSearch) =>
  dispatching({ type: ActionTypes.DELETE_ITEM_ALERTS, payload: { item } });
