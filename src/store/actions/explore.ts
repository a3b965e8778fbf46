/*
 * Holds the actions for the explore screens: flags for search, sorting and filters, the count of
 * results while filters are edited, and the recently sold cars. The simple creators return a plain
 * action or a thunk that just dispatches one. The count and the sold cars come from the network,
 * and both follow one pattern: begin a load, reset what is shown, wait, and write the outcome only
 * if no newer load has begun. The count also goes to analytics.
 */
import { AnalyticsEventNames } from '@/analytics/analytics-event-names';
import { AnalyticsManager } from '@/analytics/analytics-manager';
import { MoEngageManager } from '@/analytics/moengage-manager';
import { createLatest } from '@/helpers/latest';
import { ApiService } from '@/network/api-service';
import type { RecentTransactionsRequest } from '@/network/operations/car-extras';
import { AlgoliaManager } from '@/search/algolia-manager';
import { algoliaOperationMapper, algoliaRequestOriginMapper } from '@/search/request-labels';
import { ActionTypes } from '../action-types';
import type { BuyerState } from '../slices/buyer';
import type { EligibilityInfo, ExploreState } from '../slices/explore';
import type { AppThunk } from '../state-store';
import { dispatching } from './dispatching';

type Filters = Parameters<AlgoliaManager['makeRequestForFiltersCount']>[0];

/**
 * Kept apart from the one for transactions, so that loading sold cars does not make a running
 * count outdated.
 */
const latestCount = createLatest();
const latestTransactions = createLatest();

export const onSortingFilterChange = (payload: boolean) => ({ type: ActionTypes.SORTING_CHANGED, payload });

export const onFilterChange = (payload: boolean) => ({ type: ActionTypes.FILTERS_CHANGED, payload });

export const onSearchTextChange = (payload: string) => ({ type: ActionTypes.SEARCH_TEXT_CHANGED, payload });

export const onSearchTextSelected = (payload: boolean) => ({
  type: ActionTypes.SEARCH_TEXT_SELECTED,
  payload,
});

export const setEligibilityInfo = (payload: EligibilityInfo) => ({
  type: ActionTypes.SET_ELIGIBILITY_PARAMS,
  payload,
});

export const setReloadListingsFlag = (payload: boolean) => ({
  type: ActionTypes.SET_RELOAD_LISTINGS_FLAG,
  payload,
});

export const reloadOnDeeplink = (payload: boolean, searchText: string) => ({
  type: ActionTypes.RELOAD_ON_DEEPLINK,
  payload,
  searchText,
});

export const clearAllFilters = () => ({ type: ActionTypes.CLEAR_ALL_FILTERS });

export const checkNewTutorial = () => ({ type: ActionTypes.CHECK_NEW_TUTORIAL });

export const popToRootScreen = (payload: boolean) =>
  dispatching({ type: ActionTypes.POP_TO_ROOT_SCREEN, payload });

export const saveSearches = (payload: Partial<BuyerState>) =>
  dispatching({ type: ActionTypes.SET_SAVE_SEARCH, payload });

/** The filters are changing: the count on show is void, and so is one that is on its way. */
export const restartResultLoading = (): AppThunk => (dispatch) => {
  latestCount.cancel();
  dispatch({
    type: ActionTypes.RESTART_RESULTS,
    payload: { loadingResults: true, resultsCount: 0, resultsCountError: '' },
  });
};

/**
 * Ends the loading state for success and failure alike. A failure also has resultsCount 0, so only
 * resultsCountError tells it from a search that found nothing.
 */
const counted = (resultsCount: number, resultsCountError = '') => ({
  type: ActionTypes.CALCULATE_RESULTS_COUNT,
  payload: { loadingResults: false, resultsCount, resultsCountError },
});

function reportCount(resultsCount: number) {
  const { NO_RESULTS_FOUND_EVENT_TRIGGERED, FILTER_EVENT } = AnalyticsEventNames;
  const analytics = AnalyticsManager.sharedInstance;
  // A count of 0 sends the event for no results in addition to the filter event, which is sent for
  // each count reported.
  if (resultsCount === 0) {
    analytics.logFirebaseEvent(NO_RESULTS_FOUND_EVENT_TRIGGERED);
    analytics.logKochavaEventWithString(NO_RESULTS_FOUND_EVENT_TRIGGERED);
    MoEngageManager.sharedInstance.trackEvent(NO_RESULTS_FOUND_EVENT_TRIGGERED);
  }
  analytics.logFirebaseEvent(FILTER_EVENT, { resultsCount });
  analytics.logKochavaEventWithString(FILTER_EVENT, { resultsCount });
}

/** Counts the cars that the filters being edited would find. Gives nothing for a failed or outdated count. */
export const calculateResultsCount =
  (filters: Filters): AppThunk<Promise<number | undefined>> =>
  async (dispatch) => {
    // Has to come before begin: it cancels the latest count, and in the other order this call
    // would cancel itself.
    dispatch(restartResultLoading());
    const isCurrent = latestCount.begin();
    try {
      const { nbHits } = await AlgoliaManager.sharedInstance.makeRequestForFiltersCount(
        filters,
        algoliaRequestOriginMapper.FILTERS,
        algoliaOperationMapper.FILTER_APPLIED,
      );
      if (typeof nbHits !== 'number') {
        // Kept in the cache, the reply would answer the same filters again.
        AlgoliaManager.sharedInstance.clearCache();
        // Caught below, so a reply without a number ends like a failed request.
        throw new Error('The reply holds no count');
      }
      // Checked before reporting, so that an outdated count reaches neither analytics nor the
      // store.
      if (!isCurrent()) return undefined;
      reportCount(nbHits);
      dispatch(counted(nbHits));
      return nbHits;
    } catch (error) {
      // The error of an outdated count is ignored, as a newer count or edit owns the loading state
      // by now. An error with an empty message gets a fixed text, since an empty resultsCountError
      // would read as success.
      if (isCurrent()) dispatch(counted(0, (error as Error).message || 'The count failed'));
      return undefined;
    }
  };

const showTransactions = (payload: ExploreState['recentTransactionsData']) => ({
  type: ActionTypes.FETCH_RECENT_TRANSACTIONS_DATA,
  payload,
});

export const fetchRecentTransactions =
  ({ screen, car_id }: RecentTransactionsRequest): AppThunk<Promise<void>> =>
  async (dispatch) => {
    const isCurrent = latestTransactions.begin();
    // Clears the previous car's transactions at once, so they are not shown for this car while it
    // loads.
    dispatch(showTransactions({}));
    // A failure becomes a value rather than a rejection, so callers need no catch. On success the
    // request's screen and car_id are stored with the data, which tells whose sold cars these are;
    // a failure holds neither.
    const transactions = await ApiService.sharedInstance.getRecentTransactionsData({ screen, car_id }).then(
      (data) => ({ screen, car_id, ...data }),
      () => ({ hasFailed: true as const }),
    );
    // If car 10001 is asked for and then 10002, a late reply for 10001 stops here.
    if (isCurrent()) dispatch(showTransactions(transactions));
  };
