import type { AppAction, AppThunk } from '../state-store';

/** The action function that does nothing but dispatch this action. */
export const dispatching =
  (action: AppAction): AppThunk =>
  (dispatch) => {
    dispatch(action);
  };
