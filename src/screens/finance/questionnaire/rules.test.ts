/*
 * Tests the rules without any screen: which verdict an answer leads to, and how the answers are
 * listed. `outcomeOf` shrinks a verdict to a short text or a number, so that each case fits on one
 * row of the table.
 */
import type { Answers, QuestionId } from './questions';
import { judge, listAnswers } from './rules';

/**
 * Without a third argument `judge` receives undefined and uses its default minimum.
 */
function outcomeOf(id: QuestionId, answers: Answers, minimumSalary?: number) {
  const verdict = judge(id, answers, minimumSalary);
  if (verdict.kind === 'next') return `on to ${verdict.question}`;
  if (verdict.kind === 'eligible') return verdict.maxEMI;
  const { variant, messageDes } = verdict.notice;
  return verdict.kind === 'warned' ? variant : messageDes ? 'too much debt' : 'ineligible';
}

// The last rows close in on the debt limit: 10,000 salary less 2,000 in loans leaves 3,000. A card
// limit of 59,500 takes 2,975 and leaves 25; 60,000 takes it all, and 0 is refused.
test.each<[QuestionId, Answers, string | number]>([
  ['1', { 1: 1 }, 'warning'],
  ['2', { 2: 0 }, 'ineligible'],
  ['3', { 3: 0 }, 'lightWarning'],
  ['4', { 4: 4500 }, 'ineligible'],
  ['4', { 4: 5000 }, 'on to 5'],
  ['5', { 5: 1 }, 'ineligible'],
  ['6', { 6: 0 }, 'on to 7'],
  ['6', { 6: 1 }, 'on to 61'],
  ['61', { 4: 10_000, 61: 4900 }, 'on to 7'],
  ['61', { 4: 10_000, 61: 5000 }, 'too much debt'],
  ['7', { 4: 10_000, 61: 2000, 7: 0 }, 3000],
  ['7', { 4: 10_000, 7: 1 }, 'on to 71'],
  ['71', { 4: 10_000, 61: 2000, 71: 20_000 }, 2000],
  ['71', { 4: 10_000, 61: 2000, 71: 59_500 }, 25],
  ['71', { 4: 10_000, 61: 2000, 71: 60_000 }, 'too much debt'],
])('question %s with %j: %s', (id, answers, expected) => {
  expect(outcomeOf(id, answers)).toBe(expected);
});

test('the configured minimum salary replaces the usual one', () => {
  // 7500 would pass the default of 5000, so only the given minimum can refuse it.
  expect(outcomeOf('4', { 4: 7500 }, 8000)).toBe('ineligible');
});

test('the answers are listed up to the last question, an amount with the question that opened it', () => {
  expect(listAnswers('2', { 1: 0, 2: 0, 4: 3000 })).toEqual([
    { id: 1, A: 'No' },
    { id: 2, A: 'No' },
  ]);
  // `toStrictEqual` also fails on an `A` that is present but undefined, which `toEqual` would let
  // through.
  expect(listAnswers('7', { 1: 0, 2: 1, 3: 0, 4: 9000, 5: 0, 6: 1, 61: 1800, 7: 0 }).slice(2)).toStrictEqual([
    { id: 3, A: 'No' },
    { id: 4, A: 9000 },
    { id: 5, A: 'No' },
    { id: 6, A: 'Yes', SubQ: { id: 61, A: 1800 } },
    { id: 7, A: 'No', SubQ: { id: 71 } },
  ]);
});
