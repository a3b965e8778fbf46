import { ActionTypes } from '../action-types';
import type { AppThunk } from '../state-store';
import { dispatching } from './dispatching';

export const setAppRegion = (region: string, isRTL: boolean) =>
  dispatching({ type: ActionTypes.SET_APP_REGION, payload: { region, isRTL } });

/** The app has one set of tabs, so there is nothing to switch. */
export const setNavigationTabType =
  (_type: unknown): AppThunk =>
  () => {};
