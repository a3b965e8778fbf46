/*
 * Serves the quick questions about a car, the assistant's answers and what buyers think of them. A
 * conversation is opened by the first answered question and belongs to one car; rating and
 * feedback are accepted only with the id of such a conversation and the inspection id of its car.
 */
import { z } from 'zod';
import { Endpoints } from '../../../src/network/endpoints.ts';
import type { CarGptReply } from '../../../src/network/operations/car-gpt.ts';
import { answerTo } from '../../advice/assistant.ts';
import { quickQuestionsOf } from '../../advice/quick-questions.ts';
import { refusal } from '../../http.ts';
import { type Call, done, figure, found, get, id, inField, post } from '../operation.ts';

const credential = inField('secretkey');
const chat = { inspection_id: id, chat_id: z.string() };

const yesOrNo = z.enum(['Yes', 'No']);
/**
 * Only the shape is checked: the handler answers `done` and keeps nothing of it.
 */
const eligibility = {
  answers: z.array(z.object({ id, A: z.union([yesOrNo, figure]) })).min(1),
  user_info: z.object({ phone: z.string(), email: z.string() }),
  result: z.object({
    is_success: z.enum(['0', '1']),
    emi: z.union([figure, z.literal('')]),
    q_id: z.string(),
    current_time: z.int(),
  }),
};

/** The terminal stands in for the staff who read what buyers make of the answers. */
function hear(
  { input, world }: Call<{ inspection_id: number; chat_id: string }>,
  opinion: object,
): CarGptReply {
  const car = found(world.market.byInspectionId(input.inspection_id));
  // An id that exists but belongs to another car gets the same 404 as an unknown one.
  if (!world.conversations.isAbout(input.chat_id, car.id))
    throw refusal(404, 'There is no such conversation');
  console.log(`${input.chat_id}:`, JSON.stringify(opinion));
  return { status_code: 200 };
}

export const adviceOperations = [
  get(Endpoints.GET_BUYER_QUESTIONS, { input: { inspectionId: id } }, ({ input, world }) => ({
    data: { questions: quickQuestionsOf(found(world.market.byInspectionId(input.inspectionId))) },
  })),

  post(
    Endpoints.CAR_GPT_ASK_QUESTION,
    { input: { inspection_id: id, message: z.string().max(500), chat_id: z.string().default('') } },
    ({ input: { inspection_id, message, chat_id }, world, language }): CarGptReply => {
      const car = found(world.market.byInspectionId(inspection_id));
      if (!car.hasAssistant) throw refusal(403, 'This car has no assistant');
      const answer = answerTo(message, car);
      // This returns before a conversation is opened, so an unanswered question leaves none
      // behind.
      if (!answer) return { status_code: 422 };

      const { conversations } = world;
      // Arabic script decides first, so a message that mixes both gets Arabic; then a Latin letter
      // means English. A message with neither, such as '2020?', falls back to the language of the
      // request. A `chat_id` that is not about this car is not refused but replaced with a new
      // conversation.
      return {
        status_code: 200,
        response: {
          data: answer[/\p{Script=Arabic}/u.test(message) ? 'ar' : /[a-z]/i.test(message) ? 'en' : language],
          extraData: {
            chat_id: conversations.isAbout(chat_id, car.id) ? chat_id : conversations.open(car.id),
          },
        },
      };
    },
  ),

  post(
    Endpoints.CAR_GPT_SEND_RATING,
    { credential, input: { ...chat, rating: z.enum(['0', '1']) } },
    (call) => hear(call, { helpful: call.input.rating === '1' }),
  ),

  post(
    Endpoints.CAR_GPT_SEND_FEEDBACK,
    { credential, input: { ...chat, feedback: z.string().min(1) } },
    (call) => hear(call, { feedback: call.input.feedback }),
  ),

  post(Endpoints.SET_ELIGIBLITY, { input: eligibility }, () => done),
];
