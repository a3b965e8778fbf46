/*
 * Holds what a car's detail page gathers: the buyer's questions, the chat about the car, a
 * question being sent, and the buyer's appointment and offers. Each of the four parts has its own
 * actions and none touches another. The questions are updated field by field, while the other
 * three parts are replaced as a whole. Questions and chat can also be put back to a fresh start,
 * as when another car is opened.
 */
import type { BuyerQuestion, CarAppointmentAndOfferData } from '@/network/operations/buyer-actions';
import { type Action, ActionTypes } from '../action-types';

export type BuyerInquiryData = {
  inspectionId: string | number;
  questions: BuyerQuestion[];
  /**
   * True from the start, so a fresh inquiry counts as loading until an update says otherwise.
   */
  loading: boolean;
  error: string;
  asked: BuyerQuestion[];
  totalQuestions?: number;
};

/**
 * `ratingAdded` and `feedbackAdded` belong to the single message, so each answer in the chat is
 * rated separately.
 */
export type CarGptMessage = {
  role: 'user' | 'assistant' | 'askQuestionApi';
  content: string;
  state: 'loading' | 'success' | 'error';
  ratingAdded: '' | '0' | '1';
  feedbackAdded: boolean;
};

export type CarGptHistory = {
  inspectionId: string | number;
  chat_id: string | number;
  flatListExtraData: boolean;
  questions: CarGptMessage[];
};

export type DetailState = {
  buyerInquiry: BuyerInquiryData;
  carGptHistory: CarGptHistory;
  customQuestion: { loading: boolean };
  /** One slot for all open pages: read it through `selectOwnDeals`, which checks whose it is. */
  carAppointmentAndOfferData: {
    /** Only while cards that were on show are asked for again. */
    loading: boolean;
    /**
     * Null as long as nothing is known, which is different from an answer without offers.
     */
    data: CarAppointmentAndOfferData | null;
    /**
     * Says which car and which user's token the data was requested for, since the slot may hold
     * another page's data.
     */
    askedFor?: { inspectionId: number; token: string };
    /** Nothing is outstanding. A failure counts too: it leaves what was known. */
    isAnswered?: boolean;
  };
};

export type DetailAction =
  | Action<'INITIALIZE_BUYER_INQUIRY_INFO' | 'INITIALIZE_CAR_GPT_CHAT_HISTORY'>
  | Action<'SET_BUYER_INQUIRY_INFO', Partial<BuyerInquiryData>>
  | Action<'UPDATE_CAR_GPT_CHAT_HISTORY', CarGptHistory>
  | Action<'CUSTOM_QUESTION_STATE', DetailState['customQuestion']>
  | Action<'UPDATE_CAR_DETAIL_OFFERS_DATA_GPT_FLOW', DetailState['carAppointmentAndOfferData']>;

/**
 * A function and not a constant, so each reset gets arrays of its own and a new object that
 * readers notice as a change.
 */
const freshInquiry = (): BuyerInquiryData => ({
  inspectionId: '',
  questions: [],
  loading: true,
  error: '',
  asked: [],
});

/**
 * A message counts as finished unless told otherwise. One that is still awaited has to be created
 * with 'loading'.
 */
export const chatMessage = (
  role: CarGptMessage['role'],
  content: string,
  state: CarGptMessage['state'] = 'success',
): CarGptMessage => ({ role, content, state, ratingAdded: '', feedbackAdded: false });

/**
 * A new chat is not empty: it opens with one message from the assistant. Code that looks for the
 * user's first message cannot take the first entry.
 */
const freshChat = (): CarGptHistory => ({
  inspectionId: '',
  chat_id: '',
  flatListExtraData: false,
  questions: [chatMessage('assistant', 'cargpt_default_msg')],
});

const initialState: DetailState = {
  buyerInquiry: freshInquiry(),
  carGptHistory: freshChat(),
  customQuestion: { loading: false },
  carAppointmentAndOfferData: { loading: false, data: null },
};

export function detailReducer(state = initialState, action: DetailAction): DetailState {
  switch (action.type) {
    case ActionTypes.INITIALIZE_BUYER_INQUIRY_INFO:
      return { ...state, buyerInquiry: freshInquiry() };
    case ActionTypes.SET_BUYER_INQUIRY_INFO:
      // Merged field by field: a payload of only `loading: false` keeps the questions that are
      // there. Nothing compares `inspectionId`, so the sender has to reset the inquiry when the
      // car changes.
      return { ...state, buyerInquiry: { ...state.buyerInquiry, ...action.payload } };
    case ActionTypes.INITIALIZE_CAR_GPT_CHAT_HISTORY:
      return { ...state, carGptHistory: freshChat() };
    case ActionTypes.UPDATE_CAR_GPT_CHAT_HISTORY:
      // The whole history is replaced, so the sender must include the earlier messages. The copy
      // gives readers a new object even if the same one is sent again, but the `questions` array
      // inside is still the sender's.
      return { ...state, carGptHistory: { ...action.payload } };
    case ActionTypes.CUSTOM_QUESTION_STATE:
      return { ...state, customQuestion: { ...action.payload } };
    case ActionTypes.UPDATE_CAR_DETAIL_OFFERS_DATA_GPT_FLOW:
      // Nothing is merged: if `askedFor` or `isAnswered` is left out of the payload, it is gone
      // from the state.
      return { ...state, carAppointmentAndOfferData: { ...action.payload } };
    default:
      return state;
  }
}
