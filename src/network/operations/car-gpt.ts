/*
 * Sends a question, a written comment or a rating to the car chat endpoints and hands back the
 * body of the reply. A question may go without a `chat_id`, and a reply may carry one under
 * `extraData`. Feedback and rating require it, so a caller has to keep it from the conversation.
 */
import { getLowerCaseSecretKeyHeader } from '../credentials';
import { Endpoints } from '../endpoints';
import { bodyOf, post } from '../operation';
import type { Id, Numeric } from '../wire';

export type CarGptQuestion = {
  message: string;
  authToken: string;
  inspection_id: Id;
  module: 1;
  listing_type: 1;
  chat_history: { role: string; content: string }[];
  chat_id?: Id;
};

/** A `status_code` below 220 is a success. */
export type CarGptReply = {
  status_code?: number;
  response?: { data?: string; extraData?: { chat_id?: Id } };
};

type Chat = { inspection_id: Id; chat_id: Id };

export const askQuestionCarGpt = (request: CarGptQuestion) =>
  post<CarGptReply>(Endpoints.CAR_GPT_ASK_QUESTION, request).then(bodyOf);

/**
 * Fields are picked by name, so extra properties of the argument are not sent. The secret key
 * entries go into the body here.
 */
export const carGptSendFeedback = ({ inspection_id, chat_id, feedback }: Chat & { feedback: string }) =>
  post<CarGptReply>(Endpoints.CAR_GPT_SEND_FEEDBACK, {
    inspection_id,
    chat_id,
    feedback,
    ...getLowerCaseSecretKeyHeader(),
  }).then(bodyOf);

export const CarGptSendRating = ({ inspection_id, chat_id, rating }: Chat & { rating: Numeric }) =>
  post<CarGptReply>(Endpoints.CAR_GPT_SEND_RATING, {
    inspection_id,
    chat_id,
    rating,
    ...getLowerCaseSecretKeyHeader(),
  }).then(bodyOf);
