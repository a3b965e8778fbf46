/*
 * Covers the two ways to ask about a car: the inquiry sheet with its quick questions and
 * own-question form, and the chat with the assistant. Which one opens depends on the demo car:
 * withoutAssistant and dealer lead to the sheet, inspected to the chat. The step lists grow from
 * one another, from opening the screen to sending a question, and the stops add their last taps to
 * them.
 */
import { type DemoCarKind, demoCars } from '../../../local-backend/demo-cars.ts';
import { fault, openAction, type Step, type Stop, see, tap } from '../stop.ts';

const askAbout = (kind: DemoCarKind) => openAction('ask', (edition) => demoCars[edition][kind]);

const FIELD = 'type_your_question_here';
/**
 * Not a text key, so patternOf falls back to the words themselves and matches them as the whole
 * label, with the question mark escaped.
 */
const AVAILABLE = { en: 'Is the car still available?', ar: 'هل السيارة ما زالت متوفرة؟' };
const CONDITION = { en: 'What condition is it in?', ar: 'ما حالة السيارة؟' };
const QUESTIONS = 'buyer-questions';

/**
 * The language is chosen when the step runs, so one list of steps serves both. The field is looked
 * up as a text key, while the typed text goes in as it stands.
 */
const write =
  (en: string, ar: string, field = FIELD): Step =>
  (visitor) =>
    visitor.type(field, { en, ar }[visitor.language]);

const openInquiry = [askAbout('withoutAssistant'), see('send_a_quick_question')];
const openForm = [...openInquiry, tap('bj_send_us_your_question')];
const openChat = [askAbout('inspected'), see('cargpt_default_msg')];
// The answer grows word by word, and what stands below it moves.
const ANSWER_END = { en: /agrees\.$/, ar: /البنك\.$/ };
const ask = [...openChat, tap('cargpt_suggestions_3')];
/**
 * Waits for the last words of the answer, so that the feedback buttons have stopped moving before
 * they are tapped.
 */
const getAnswer = [...ask, see(ANSWER_END)];
/**
 * A question that ends in the offer of a call back instead of an answer; assistant-call-back goes
 * on from there.
 */
const askTooMuch = [
  ...openChat,
  write('Can you deliver to Muscat?', 'هل توصلونها إلى مسقط؟'),
  tap('send_label'),
];

/**
 * Where a stop uses `fault`, it comes before the screen is opened, so that the first request for
 * the questions already meets it. A status of 500 leads to the error message, a 200 with an empty
 * list to no_quick_questions.
 */
export const questionStops: Stop[] = [
  { name: 'inquiry', steps: [askAbout('withoutAssistant')], shows: 'send_a_quick_question' },
  {
    name: 'inquiry-answered',
    steps: [...openInquiry, tap(CONDITION), see('buyer_enquiry_answer_cta_9'), tap(AVAILABLE)],
    shows: { en: /^Call \+?\d/, ar: /^اتص\S+ \u200e/ },
  },
  {
    name: 'inquiry-at-dealer',
    steps: [askAbout('dealer'), see('send_a_quick_question'), tap(AVAILABLE)],
    shows: 'request_callback',
  },
  {
    name: 'inquiry-failed',
    steps: [fault({ path: QUESTIONS, status: 500 }), askAbout('withoutAssistant')],
    shows: 'generic_error_message',
    failures: [QUESTIONS],
  },
  {
    name: 'inquiry-without-questions',
    steps: [fault({ path: QUESTIONS, status: 200, body: { data: { questions: [] } } }), askAbout('dealer')],
    shows: 'no_quick_questions',
  },
  { name: 'own-question', account: 'buyer', steps: openForm, shows: '0/200' },
  { name: 'own-question-empty', steps: [...openForm, tap('submit_button')], shows: 'enter_question_error' },
  {
    name: 'own-question-like-an-offer',
    steps: [...openForm, write('Would you take 60000?', 'هل تقبل 60000؟'), tap('submit_button')],
    shows: 'trying_to_make_an_offer',
  },
  {
    name: 'own-question-sent',
    account: 'buyer',
    steps: [...openForm, write('Is there a spare key?', 'هل يوجد مفتاح احتياطي؟'), tap('submit_button')],
    shows: { en: /with the answer shortly/, ar: /لنجيب عن سؤالك/ },
  },
  { name: 'assistant', steps: [askAbout('inspected')], shows: 'cargpt_default_msg' },
  { name: 'assistant-answer', steps: ask, shows: ANSWER_END },
  {
    name: 'assistant-feedback',
    steps: [...getAnswer, tap('not_helpful_label'), tap('write_more')],
    shows: 'give_feedback_text',
  },
  {
    name: 'assistant-feedback-sent',
    steps: [
      ...getAnswer,
      tap('helpful_label'),
      tap('write_more'),
      write('Quick and clear', 'سريع وواضح', 'tell_us_what_you_didnt_like'),
      tap('send_label'),
    ],
    shows: 'feedback_submitted',
  },
  { name: 'assistant-failed', steps: askTooMuch, shows: 'call_back_button_message' },
  {
    name: 'assistant-call-back',
    account: 'buyer',
    steps: [...askTooMuch, tap('get_a_call_back')],
    shows: { en: /with the answer shortly/, ar: /لنجيب عن سؤالك/ },
  },
];
