/*
 * Builds the actions for the buyer's inquiry data and for the loading flag of a custom question,
 * each as a thunk that dispatches when run.
 */
import { ActionTypes } from '../action-types';
import type { BuyerInquiryData } from '../slices/detail';
import type { AppThunk } from '../state-store';
import { dispatching } from './dispatching';

export const initializeBuyerInquiryData = () =>
  dispatching({ type: ActionTypes.INITIALIZE_BUYER_INQUIRY_INFO });

export const setBuyerInquiryData = (payload: Partial<BuyerInquiryData>) =>
  dispatching({ type: ActionTypes.SET_BUYER_INQUIRY_INFO, payload });

/** Puts the ready-made questions that were asked back among the others. */
export const forgetAskedQuestions = (): AppThunk => (dispatch, getState) => {
  // With asked [a] and questions [b, c], the result is [a, b, c]: the asked ones go first.
  const { asked, questions } = getState().detailReducer.buyerInquiry;
  dispatch(setBuyerInquiryData({ asked: [], questions: [...asked, ...questions] }));
};

export const updateCustomQuestionState = (loading: boolean) =>
  dispatching({ type: ActionTypes.CUSTOM_QUESTION_STATE, payload: { loading } });
