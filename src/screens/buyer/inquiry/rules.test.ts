/*
 * Checks the pure rules behind the inquiry page: which button an answer gets, how an asked
 * question changes the two lists, and which entries of a reply survive.
 */
import type { BuyerQuestion } from '@/network/operations/buyer-actions';
import { type ButtonContext, getAnswerButton, moveToAsked, readQuestions } from './rules';

/**
 * A private listing with both numbers known and offers allowed. Each case below overrides only
 * what it is about.
 */
const usual: ButtonContext = {
  isDealerListing: false,
  callNumber: '111',
  helpline: '800',
  takesOffers: true,
};

// The expected triple is action, label and number. The last row uses a name that plain objects
// inherit: a lookup table could find something under it, whereas the rule has to give no button.
test.each<[string, Partial<ButtonContext>, (string | undefined)[]]>([
  ['call_phone_number', {}, ['call', 'call_label', '111']],
  ['call_phone_number', { callNumber: 0 }, ['call', 'call_label', undefined]],
  ['call_phone_number', { isDealerListing: true }, ['call', 'request_callback', undefined]],
  ['call_for_chasis_number', {}, ['call', 'call_label', '800']],
  ['call_last_price', {}, ['offer', 'cta_2', undefined]],
  ['call_last_price', { takesOffers: false }, ['call', 'call_label', '111']],
  ['constructor', {}, [undefined, undefined, undefined]],
])('the button for %s with %j', (cta, context, expected) => {
  const button = getAnswerButton(cta, { ...usual, ...context });
  expect([button?.action, button?.label, button?.number]).toEqual(expected);
});

/**
 * The key doubles as the question's text, so two questions can be twins only through t_question.
 */
const question = (question_key: string, t_question: string): BuyerQuestion => ({
  question_key,
  question: question_key,
  t_question,
  answer: '',
  t_answer: '',
});

test('an asked question takes its twin off the list, but goes into the chat alone', () => {
  const [first, twin, other] = [question('a', 'same'), question('b', 'same'), question('c', 'other')];
  expect(moveToAsked({ asked: [], questions: [first, twin, other] }, twin)).toEqual({
    asked: [twin],
    questions: [other],
  });
});

test('what is no question is left out of a reply', () => {
  expect(readQuestions([null, { question: 7 }, question('a', 'a')])).toEqual([question('a', 'a')]);
  expect(readQuestions('none')).toEqual([]);
});
