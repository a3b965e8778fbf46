import { createLatest } from '@/helpers/latest';
import { ActionTypes } from '../action-types';
import type { AppThunk } from '../state-store';
import { updateCustomQuestionState } from './detail';

/** The one with the assistant. It ends with each fresh history, and with it whatever the old one still waited for. */
export const conversation = createLatest();

export const initializeCarGptChatHistory = (): AppThunk => (dispatch) => {
  conversation.cancel();
  dispatch(updateCustomQuestionState(false));
  dispatch({ type: ActionTypes.INITIALIZE_CAR_GPT_CHAT_HISTORY });
};
