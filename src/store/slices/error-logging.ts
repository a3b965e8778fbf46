/*
 * Keeps two bounded histories in the store, log entries and route entries, next to the flag for
 * the log modal. An append builds a new array and cuts it at the front, so the newest entries stay
 * and the order is oldest first.
 */
import type { LogEntry } from '@/analytics/log-entries';
import { AppConstants } from '@/constants/app-constants';
import { type Action, ActionTypes } from '../action-types';

export type UserJourneyEntry = { routeName: string; key: string; params: object };

export type ErrorLoggingState = {
  enableLogModal: boolean;
  logs: LogEntry[];
  userJourney: UserJourneyEntry[];
};

export type ErrorLoggingAction =
  | Action<'TOGGLE_ON_SCREEN_LOGGER', { status: boolean }>
  | Action<'ADD_NEW_LOG', { log: LogEntry }>
  | Action<'ADD_NEW_USER_JOURNEY', { log: UserJourneyEntry }>;

const initialState: ErrorLoggingState = { enableLogModal: false, logs: [], userJourney: [] };

export function errorLoggingReducer(state = initialState, action: ErrorLoggingAction): ErrorLoggingState {
  switch (action.type) {
    case ActionTypes.loggingTypes.TOGGLE_ON_SCREEN_LOGGER:
      return { ...state, enableLogModal: action.payload.status };
    case ActionTypes.loggingTypes.ADD_NEW_LOG:
      // The negative start keeps the tail: with a limit of 3, a fourth entry pushes out the first.
      // Below the limit nothing is cut.
      return {
        ...state,
        logs: [...state.logs, action.payload.log].slice(-AppConstants.MAX_ERROR_LOGS_LENGTH),
      };
    case ActionTypes.loggingTypes.ADD_NEW_USER_JOURNEY:
      return {
        ...state,
        userJourney: [...state.userJourney, action.payload.log].slice(
          -AppConstants.MAX_USER_JOURNEY_LOGS_LENGTH,
        ),
      };
    default:
      return state;
  }
}
