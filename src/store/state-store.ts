/*
 * Creates the Redux store, with thunk as its middleware so that functions can be dispatched like
 * actions. The state and action types are derived from rootReducer, so a slice added there reaches
 * them without a change here.
 */
import { applyMiddleware, legacy_createStore as createStore } from 'redux';
import { type ThunkAction, type ThunkDispatch, thunk } from 'redux-thunk';
import type { Action } from './action-types';
import { rootReducer } from './root-reducer';

export type RootState = ReturnType<typeof rootReducer>;

/** What the slices handle, and the two announcements that none of them listens to. */
export type AppAction =
  | Parameters<typeof rootReducer>[1]
  | Action<'SEARCH_TEXT_SELECTED', boolean>
  | Action<'DELETE_ITEM_ALERTS', { item: object }>;

export type AppDispatch = ThunkDispatch<RootState, undefined, AppAction>;
export type AppThunk<Result = void> = ThunkAction<Result, RootState, undefined, AppAction>;

export const StateStore = createStore(rootReducer, undefined, applyMiddleware<AppDispatch, RootState>(thunk));
