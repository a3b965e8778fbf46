/*
 * Checks the combined reducer and the rule behind the save-search button as plain functions. The
 * undefined state passed in first makes each slice supply its own initial state, and `after` then
 * folds a list of actions over that result. So each test starts from the same `initial` and none
 * depends on another. Most expectations look at one slice of the outcome, while the first test
 * compares the whole state by reference.
 */
import { listing } from '@test/launch-store';
import type { AlertStatus, SavedSearch } from '@/search/saved-search';
import { ActionTypes, AdOffersActionTypes, PrePublishingActionTypes } from './action-types';
import * as explore from './actions/explore';
import { addLog, addUserJourney } from './actions/logging';
import { rootReducer } from './root-reducer';
import { saveButtonState } from './slices/save-button';
import type { AppAction, RootState } from './state-store';

const reduce = rootReducer as (state: RootState | undefined, action: AppAction) => RootState;
/**
 * An action is needed to get the initial state out, and this one is chosen because it must leave
 * the state alone, which the first test confirms.
 */
const initial = reduce(undefined, explore.onSearchTextSelected(true));
const after = (...actions: AppAction[]) => actions.reduce(reduce, initial);

test('every slice sees every action, so no two types share a value', () => {
  // `loggingTypes` is an object nested among the strings. It is taken out so that its own values
  // are compared, and not the object as one value.
  const { loggingTypes, ...types } = ActionTypes;
  const values = [types, loggingTypes, AdOffersActionTypes, PrePublishingActionTypes].flatMap(Object.values);

  // A fixed count makes adding or removing a type a deliberate change here too.
  expect(Object.keys(types)).toHaveLength(70);
  // A set drops duplicates, so its size falls below the list's length as soon as two types share a
  // value.
  expect(new Set(values).size).toBe(values.length);
  // `toBe` compares references: a slice that copied its state for an action it does not handle
  // would fail here, even with equal contents.
  expect(after(explore.onSearchTextSelected(true))).toBe(initial);
});

test('a signal to the results screen ends the others, but a link outlasts clearing the filters', () => {
  const linked = [explore.onFilterChange(true), explore.reloadOnDeeplink(true, 'nissan')];

  // The sorting signal lowers the two flags raised by `linked`, but the search text that came with
  // the link stays.
  expect(after(...linked, explore.onSortingFilterChange(true)).explore).toMatchObject({
    isSortingChanged: true,
    isFiltersChanged: false,
    isDeeplinked: false,
    searchText: 'nissan',
  });
  // `toEqual` covers the whole slice, so clearing must also bring `searchText` back to its initial
  // value. Only the link's flag may differ.
  expect(after(...linked, explore.clearAllFilters()).explore).toEqual({
    ...initial.explore,
    isDeeplinked: true,
  });
});

test('the log and the journey keep their latest hundred entries', () => {
  // One more than the limit: of `entry 0` to `entry 100` the oldest has to go, which leaves `entry
  // 1` to `entry 100` in their order.
  const names = Array.from({ length: 101 }, (_, at) => `entry ${at}`);
  const { logs, userJourney } = after(
    ...names.flatMap((name) => [
      addLog({ tagline: name }),
      addUserJourney({ routeName: name, key: name, params: {} }),
    ]),
  ).errorLoggingReducer;

  expect(logs.map(({ tagline }) => tagline)).toEqual(names.slice(1));
  expect(userJourney.map(({ key }) => key)).toEqual(names.slice(1));
});

test('an id and its text name the same car', () => {
  // The ids cross over on purpose: the car stored under the text '5' is removed by the number 5,
  // and car 6 stays.
  const { listFav } = after(
    { type: ActionTypes.FETCH_FAVORITES, payload: { listFav: [listing('5'), listing(6)] } },
    { type: ActionTypes.REMOVE_FROM_FAVORITES, payload: { carID: 5, listIdsFav: ['6'] } },
  ).buyerProps;

  expect(listFav).toEqual([listing(6)]);
});

test('the update counter counts up unless it is given a value', () => {
  const step = (value?: number) => ({ type: ActionTypes.SET_APP_UPDATE_STATE_LOADING, payload: { value } });

  // The zero does not reset the counter, because it counts as no value: 0 becomes 1, then 2, then
  // 3.
  expect(after(step(), step(0), step()).appUpdateReducer.isAppUpdateLoading).toBe(3);
  // Three steps reach 3, then the given 2 replaces the count and is not added to it.
  expect(after(step(), step(), step(), step(2)).appUpdateReducer.isAppUpdateLoading).toBe(2);
});

describe('the save-search button', () => {
  const search: SavedSearch = { makeModelTags: ['toyota', 'nissan'] };
  // The same tags as in `search`, but in the opposite order, so a comparison by position would
  // miss the match.
  const saved: SavedSearch = { makeModelTags: ['nissan', 'toyota'], isSaved: true, alert: true };
  const other: SavedSearch = { makeModelTags: ['kia'], isSaved: true };

  // The last column holds `showBtn`, `isExistinSaved` and `isAlert`, in that order.
  test.each<[string, Partial<AlertStatus>, SavedSearch[], boolean[]]>([
    ['offers a new search', {}, [other], [true, false, false]],
    ['does not take the search in progress for a saved one', {}, [search], [true, false, false]],
    ['knows a saved search, whatever the order of its tags', {}, [search, saved], [false, true, true]],
    ['shows only the alert of a search opened as saved', { isSaved: true }, [saved], [false, false, true]],
    ['offers nothing without a filter', { filtersCount: 0 }, [saved], [false, false, false]],
    ['offers a search that found nothing', { nPages: 0, filtersCount: 0 }, [], [true, false, false]],
    ['never offers a search by number', { makeModelTags: ['10012'] }, [], [false, false, false]],
    ['offers a model that begins with digits', { makeModelTags: ['370z'] }, [], [true, false, false]],
  ])('%s', (_, changes, recentSearches, [showBtn, isExistinSaved, isAlert]) => {
    // The row's changes are spread last, so they override these defaults: an unsaved search with
    // one filter and three pages of results.
    const status = { ...search, nPages: 3, filtersCount: 1, isSaved: false, ...changes };

    expect(saveButtonState(status, { recentSearches })).toEqual({ showBtn, isExistinSaved, isAlert });
  });
});
