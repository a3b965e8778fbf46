import { ActionTypes } from '../action-types';
import type { BuyerInquiryData } from '../slices/detail';
import { dispatching } from './dispatching';

export const initializeBuyerInquiryData = () =>
  dispatching({ type: ActionTypes.INITIALIZE_BUYER_INQUIRY_INFO });

export const setBuyerInquiryData = (payload: Partial<BuyerInquiryData>) =>
  dispatching({ type: ActionTypes.SET_BUYER_INQUIRY_INFO, payload });

export const updateCustomQuestionState = (loading: boolean) =>
  dispatching({ type: ActionTypes.CUSTOM_QUESTION_STATE, payload: { loading } });
