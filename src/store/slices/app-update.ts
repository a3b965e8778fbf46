/*
 * Keeps whether an app update is due, what its prompt shows, and a counter that goes up with each
 * loading signal.
 */
import { type Action, ActionTypes } from '../action-types';

/** Empty while no prompt is shown. `updateType` is 1 for a required update and 0 for an optional one. */
export type UpdatePromptState = { updateType?: number; visible?: boolean };

export type AppUpdateState = {
  isAppUpdate: boolean;
  /**
   * A number in spite of its name: each signal without a value raises it by one.
   */
  isAppUpdateLoading: number;
  updateState: UpdatePromptState;
};

export type AppUpdateAction =
  | Action<'SET_APP_UPDATE_STATE', { status: boolean; state: UpdatePromptState }>
  | Action<'SET_APP_UPDATE_STATE_LOADING', { value?: number }>;

const initialState: AppUpdateState = { isAppUpdate: true, isAppUpdateLoading: 0, updateState: {} };

export function appUpdateReducer(state = initialState, action: AppUpdateAction): AppUpdateState {
  switch (action.type) {
    case ActionTypes.SET_APP_UPDATE_STATE:
      // The prompt's state is replaced and not merged, so an empty object takes the prompt away.
      return { ...state, isAppUpdate: action.payload.status, updateState: action.payload.state };
    case ActionTypes.SET_APP_UPDATE_STATE_LOADING:
      // `||` treats 0 like a missing value: at a count of 1, a given 0 leads to 2, while a given 2
      // is stored as 2.
      return { ...state, isAppUpdateLoading: action.payload.value || state.isAppUpdateLoading + 1 };
    default:
      return state;
  }
}
