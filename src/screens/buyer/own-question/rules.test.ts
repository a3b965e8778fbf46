/*
 * Pins how a question is matched against a pattern: regardless of case, and to false where the
 * pattern is empty, absent or broken.
 */
import { readsLikeAnOffer } from './rules';

test.each([
  ['Your LAST PRICE?', 'last price|\\d{4,}', true],
  ['Is there a spare key?', 'last price|\\d{4,}', false],
  ['Your last price?', '', false],
  ['Your last price?', undefined, false],
  ['Your last price?', '(last price', false],
])('%s against %s: %s', (question, pattern, expected) => {
  expect(readsLikeAnOffer(question, pattern)).toBe(expected);
});
