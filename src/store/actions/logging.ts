/*
 * Builds plain action objects for logging: each creator only wraps its argument under a named
 * payload key, so nothing changes until a caller dispatches the result.
 */
import type { LogEntry } from '@/analytics/log-entries';
import { ActionTypes } from '../action-types';
import type { UserJourneyEntry } from '../slices/error-logging';

const { TOGGLE_ON_SCREEN_LOGGER, ADD_NEW_LOG, ADD_NEW_USER_JOURNEY } = ActionTypes.loggingTypes;

export const toggleLogModal = (status: boolean) => ({ type: TOGGLE_ON_SCREEN_LOGGER, payload: { status } });

export const addLog = (log: LogEntry) => ({ type: ADD_NEW_LOG, payload: { log } });

export const addUserJourney = (log: UserJourneyEntry) => ({ type: ADD_NEW_USER_JOURNEY, payload: { log } });
