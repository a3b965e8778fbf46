/*
 * Keeps a buyer's chat with an assistant about a car, and handles the call-back requests that can
 * follow a failed answer. The store's carGptHistory is the shared state: a question adds two
 * entries to it, and the reply, a rating, feedback or a confirmation then changes the list through
 * `update`. The thunks that wait for the backend first take a check from `conversation.join()`,
 * and use it afterwards to tell whether the chat they started in has ended. The call-back
 * functions expect the history to end with a question and its failed answer.
 */
import { logCarGPTEvents } from '@/analytics/car-gpt-events';
import { MoEngageEventNames as Events } from '@/analytics/moengage-event-names';
import { AppConstants } from '@/constants/app-constants';
import { getEventsParameters } from '@/helpers/market/buyer-records';
import { ApiService } from '@/network/api-service';
import type { EnquiryReply } from '@/network/operations/buyer-actions';
import type { CarGptReply } from '@/network/operations/car-gpt';
import type { ApiResponse, Id, Numeric } from '@/network/wire';
import type { QuestionData } from '@/search/car/buyer-action-params';
import type { KnownCar } from '@/search/car/known-car';
import { ActionTypes } from '../action-types';
import { makeFavorite } from '../buyer-actions/interest';
import { confirmationOf, type Question, sendQuestionAsUser } from '../buyer-actions/question';
import { type CarGptHistory, type CarGptMessage, chatMessage } from '../slices/detail';
import { type AppThunk, StateStore } from '../state-store';
import { conversation } from './conversation';
import { updateCustomQuestionState } from './detail';

type Ask = {
  message: string;
  authToken: string;
  inspection_id: Id;
  algoliaData: KnownCar;
  firebaseEventParams: object;
};

type CallBack = { data: QuestionData; algoliaData: KnownCar; sourceScreen?: string; eventID?: string };

// The backend is sent this with the later questions; the buyer never sees it.
const FAILED_ANSWER = 'This is the response';

const api = () => ApiService.sharedInstance;
const history = () => StateStore.getState().detailReducer.carGptHistory;
/**
 * A missing status becomes NaN, and NaN < 220 is false, so having no reply at all counts as
 * refused. A status sent as text works too: '200' is accepted, while 220 is not.
 */
const isAccepted = (status: Numeric | undefined) => Number(status ?? Number.NaN) < 220;

/**
 * The payload is the whole history as it stands at the moment of the call, so the action has to be
 * dispatched at once or it would undo later changes. Flipping flatListExtraData gives it a new
 * value with each update.
 */
function update(changes: Partial<CarGptHistory>) {
  const current = history();
  return {
    type: ActionTypes.UPDATE_CAR_GPT_CHAT_HISTORY,
    payload: { ...current, ...changes, flatListExtraData: !current.flatListExtraData },
  };
}

/**
 * Entries elsewhere stay the same objects. A position outside the list, such as -1 for an empty
 * history, changes nothing.
 */
const amended = (position: number, changes: Partial<CarGptMessage>) =>
  history().questions.map((entry, index) => (index === position ? { ...entry, ...changes } : entry));

/** Asks the assistant. After a failed answer the next question opens a new conversation at the backend. */
export const updateCarGptChatHistory =
  ({ message, authToken, inspection_id, algoliaData, firebaseEventParams }: Ask): AppThunk<Promise<void>> =>
  async (dispatch) => {
    const isCurrent = conversation.join();
    // Has to be read before the update below, which blanks chat_id in the store. It stays blank
    // until an answer is accepted, so after a failure the next request carries no chat_id.
    const { chat_id, questions: earlier } = history();
    const questions = [...earlier, chatMessage('user', message), chatMessage('assistant', '', 'loading')];
    makeFavorite(algoliaData.carID, algoliaData);
    dispatch(update({ inspectionId: inspection_id, chat_id: '', questions }));

    // The chat_history sent ends with the new question and the still empty placeholder. A rejected
    // request becomes undefined and is then treated like a refused answer.
    const reply = await api()
      .askQuestionCarGpt({
        message,
        authToken,
        inspection_id,
        module: 1,
        listing_type: 1,
        chat_history: questions.map(({ role, content }) => ({ role, content })),
        ...(chat_id !== '' && { chat_id }),
      })
      .catch(() => undefined);
    // In a fresh history the index below would point at an entry of another chat.
    if (!isCurrent()) return;

    // With four earlier entries the list has six, and the placeholder is at index 5. Counting in
    // this list rather than in the current one keeps the index right if entries have been added
    // since.
    const waiting = questions.length - 1;
    const { data: content, extraData } = reply?.response ?? {};
    // An accepted status is not enough: a reply with empty text or without extraData is a failed
    // answer too.
    if (!isAccepted(reply?.status_code) || typeof content !== 'string' || !content || !extraData) {
      dispatch(update({ questions: amended(waiting, { content: FAILED_ANSWER, state: 'error' }) }));
      return logCarGPTEvents(Events.MoE_CHAT_ERROR_AI, firebaseEventParams);
    }
    const answered = amended(waiting, { content, state: 'success' });
    dispatch(update({ chat_id: extraData.chat_id ?? '', questions: answered }));
    logCarGPTEvents(Events.MoE_CHAT_RESPONSE_AI, firebaseEventParams);
    logCarGPTEvents(Events.MoE_CAR_ENGAGEMENT, firebaseEventParams);
  };

/** The request names only the conversation; it is about the answer that is the last one now. */
const markLastAnswer =
  (
    request: (chat: CarGptHistory) => Promise<CarGptReply>,
    mark: Partial<CarGptMessage>,
  ): AppThunk<Promise<void>> =>
  async (dispatch) => {
    const isCurrent = conversation.join();
    // Taken before the request, this fixes the position: with four entries the mark goes to index
    // 3, even if another question has made the list six long when the reply comes.
    const chat = history();
    const reply = await request(chat).catch(() => undefined);
    if (!isCurrent() || !isAccepted(reply?.status_code)) return;
    dispatch(update({ questions: amended(chat.questions.length - 1, mark) }));
  };

export const addRatingToCarGptMessage = ({
  inspection_id,
  rating,
}: {
  inspection_id: Id;
  rating: '0' | '1';
}) =>
  markLastAnswer(({ chat_id }) => api().CarGptSendRating({ inspection_id, chat_id, rating }), {
    ratingAdded: rating,
  });

export const addFeedBackToCarGptMessage = ({ content }: { content: string }) =>
  markLastAnswer(
    ({ inspectionId, chat_id }) =>
      api().carGptSendFeedback({ inspection_id: inspectionId, chat_id, feedback: content }),
    { feedbackAdded: true },
  );

/** The request for a call about the question that the assistant has just failed to answer. */
export function describeCallBack(callBack: CallBack): Question {
  // The failed answer is the last entry, so its question is the second from the end. A history
  // with fewer than two entries gives an empty question.
  const question = history().questions.at(-2)?.content.trim() ?? '';
  return getEventsParameters({ ...callBack, question, paymentMode: '', similarCars: [] });
}

/** What follows once the backend has taken a call-back request. Gives what the buyer is told. */
export function finishCallBack({ carID, algoliaData, data }: Question, reply: ApiResponse<EnquiryReply>) {
  makeFavorite(carID, algoliaData);
  const { inspectionId, questions } = history();
  // Meanwhile the buyer may have opened another car or asked something else; the chat then gets no
  // confirmation, though the text is still returned. The ids are compared as text, so 12 and '12'
  // match.
  const isAwaited = String(inspectionId) === String(data.inspectionID) && questions.at(-1)?.state === 'error';
  if (isAwaited) {
    const confirmation = chatMessage('askQuestionApi', reply.data?.t_message ?? '');
    StateStore.dispatch(update({ questions: [...questions, confirmation] }));
  }
  return confirmationOf(reply, data);
}

/** A signed-in buyer's call-back request. It fails when the backend does not take it. */
export const postCustomQuestion =
  (callBack: CallBack): AppThunk<Promise<string>> =>
  async (dispatch) => {
    const isCurrent = conversation.join();
    const question = describeCallBack(callBack);
    dispatch(updateCustomQuestionState(true));
    try {
      const reply = await sendQuestionAsUser(AppConstants.CAR_GPT_INQUIRY_FLOW, question);
      // Throwing lets a refusal reach the caller just as a failed request does, and skips
      // finishCallBack.
      if (!isAccepted(reply.status)) throw new Error('The call-back request was refused');
      return finishCallBack(question, reply);
    } finally {
      // When a conversation ends, initializeCarGptChatHistory clears this flag itself. Clearing it
      // again from here could hide the loading state of a newer request.
      if (isCurrent()) dispatch(updateCustomQuestionState(false));
    }
  };
