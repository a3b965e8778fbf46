import { ActionTypes } from './action-types';
import type { UpdatePromptState } from './slices/app-update';
import { StateStore } from './state-store';

/** How the app was opened. What Home asks on its own waits for a plain start. */
export const LAUNCH = { plain: 1, fromLinkOrPush: 2 } as const;

/** Without arguments it hides the prompt, and no optional update is offered again in this run. */
export function setAppUpdateState(status = false, state: UpdatePromptState = {}) {
  StateStore.dispatch({ type: ActionTypes.SET_APP_UPDATE_STATE, payload: { status, state } });
}

export function setAppUpdateLoadingState(value?: number) {
  if (StateStore.getState().appUpdateReducer.isAppUpdateLoading === LAUNCH.fromLinkOrPush) return;
  StateStore.dispatch({ type: ActionTypes.SET_APP_UPDATE_STATE_LOADING, payload: { value } });
}
