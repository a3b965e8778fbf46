/*
 * Holds what the explore and results screens share: the result count, the search text, finance
 * eligibility, recent transactions and the signal flags. Actions that change the search first
 * spread NO_SIGNAL over the state and then set their own flag, so a new signal replaces an earlier
 * one. Counts, eligibility, the reload flag and recent transactions are stored without touching
 * the signals.
 */
import type { RecentTransactionsRequest } from '@/network/operations/car-extras';
import type { RecentTransactionsData } from '@/network/operations/recent-transactions-data';
import { type Action, ActionTypes } from '../action-types';

/**
 * maxEMI starts as text and may later be a number, so a reader has to cope with both.
 */
export type EligibilityInfo = { eligibleForFinance: boolean; maxEMI: string | number };
type ResultsCount = { loadingResults: boolean; resultsCount: number; resultsCountError: string };

/** The flags are one-shot signals: the results screen reacts when one turns true. */
export type ExploreState = ResultsCount &
  EligibilityInfo & {
    isSortingChanged: boolean;
    isFiltersChanged: boolean;
    searchText: string;
    isPoped: boolean;
    isDeeplinked: boolean;
    checkForNewTuturial: boolean;
    shouldReload: boolean;
    /** Empty while a load runs. */
    recentTransactionsData: Partial<RecentTransactionsData & RecentTransactionsRequest & { hasFailed: true }>;
  };

export type ExploreAction =
  | Action<'RESTART_RESULTS' | 'CALCULATE_RESULTS_COUNT', ResultsCount>
  | Action<'SORTING_CHANGED' | 'FILTERS_CHANGED' | 'POP_TO_ROOT_SCREEN' | 'SET_RELOAD_LISTINGS_FLAG', boolean>
  | Action<'SEARCH_TEXT_CHANGED', string>
  | (Action<'RELOAD_ON_DEEPLINK', boolean> & { searchText: string })
  | Action<'SET_ELIGIBILITY_PARAMS', EligibilityInfo>
  | Action<'CLEAR_ALL_FILTERS' | 'CHECK_NEW_TUTORIAL'>
  | Action<'FETCH_RECENT_TRANSACTIONS_DATA', ExploreState['recentTransactionsData']>;

/**
 * Has to be spread after the state and before the flag that an action sets, since the later key
 * wins. isPoped and shouldReload are not part of it and survive a change of sorting.
 */
const NO_SIGNAL = {
  isSortingChanged: false,
  isFiltersChanged: false,
  isDeeplinked: false,
  checkForNewTuturial: false,
};

const initialState: ExploreState = {
  ...NO_SIGNAL,
  searchText: '',
  isPoped: false,
  loadingResults: false,
  resultsCount: 0,
  resultsCountError: 'Not Fetched Yet',
  shouldReload: false,
  eligibleForFinance: true,
  maxEMI: '',
  recentTransactionsData: {
    car_id: '',
    icon: '',
    title: '',
    new_tag: 'boolean',
    short_description: '',
    car_title: '',
    car_price_title: '',
    see_more_shows_cars: 1,
    cars: [],
  },
};

export function explore(state = initialState, action: ExploreAction): ExploreState {
  switch (action.type) {
    case ActionTypes.RESTART_RESULTS:
    case ActionTypes.CALCULATE_RESULTS_COUNT:
      return { ...state, ...action.payload };
    case ActionTypes.SORTING_CHANGED:
      // If isFiltersChanged was true, a payload of true leaves isSortingChanged as the one signal
      // set; a payload of false leaves none.
      return { ...state, ...NO_SIGNAL, isSortingChanged: action.payload };
    case ActionTypes.FILTERS_CHANGED:
      return { ...state, ...NO_SIGNAL, isFiltersChanged: action.payload };
    case ActionTypes.SEARCH_TEXT_CHANGED:
      return { ...state, ...NO_SIGNAL, searchText: action.payload };
    case ActionTypes.POP_TO_ROOT_SCREEN:
      return { ...state, ...NO_SIGNAL, isPoped: action.payload, searchText: '' };
    case ActionTypes.CHECK_NEW_TUTORIAL:
      return { ...state, ...NO_SIGNAL, checkForNewTuturial: true, isPoped: false, searchText: '' };
    case ActionTypes.RELOAD_ON_DEEPLINK:
      // Sorting, filter and tutorial signals stay as they were here. The search text is read from
      // the action itself, beside the boolean payload.
      return { ...state, isDeeplinked: action.payload, searchText: action.searchText, isPoped: false };
    case ActionTypes.SET_RELOAD_LISTINGS_FLAG:
      return { ...state, shouldReload: action.payload };
    case ActionTypes.SET_ELIGIBILITY_PARAMS:
      return {
        ...state,
        eligibleForFinance: action.payload.eligibleForFinance,
        maxEMI: action.payload.maxEMI,
      };
    case ActionTypes.CLEAR_ALL_FILTERS:
      // isDeeplinked is written back after the spread, so a pending deep link survives the
      // clearing. The eligibility, the recent transactions and the error text of the count are
      // kept as well.
      return {
        ...state,
        ...NO_SIGNAL,
        isDeeplinked: state.isDeeplinked,
        isPoped: false,
        shouldReload: false,
        searchText: '',
        loadingResults: false,
        resultsCount: 0,
      };
    case ActionTypes.FETCH_RECENT_TRANSACTIONS_DATA:
      // Replaced, not merged: an empty payload drops the former cars, and hasFailed lasts only
      // until a payload without it.
      return { ...state, recentTransactionsData: action.payload };
    default:
      return state;
  }
}
