/*
 * Checks the three rules behind the success screen case by case: how a next step splits into link
 * and text, which cards are offered, and how many screens may be left. The card cases set the
 * region through runAs before they call cardsFor, since the answer depends on it.
 */
import { runAs } from '@test/run-as';
import { cardsFor, screensToLeave, splitPoint } from './rules';

test.each([
  [{ text: 'Bring [[your]] licence' }, '', 'Bring [[your]] licence'],
  [{ text: 'Before you buy: [[Get a quote]] today', link: 'x' }, 'Get a quote', 'Before you buy:  today'],
  [{ text: 'Get a quote', link: 'x' }, 'Get a quote', ''],
])('the next step %j', (point, linkWords, rest) => {
  expect(splitPoint(point)).toEqual({ linkWords, rest });
});

test.each([
  ['uae', 'cash', 3000, true, ['sell']],
  ['uae', '', '', true, ['sell']],
  ['ksa', 'finance', '', true, ['sell', 'finance']],
  ['uae', 'finance', 3000, true, ['preApproval']],
  ['uae', 'finance', '', false, ['preApproval']],
  ['ksa', 'finance', 3000, true, []],
] as const)(
  'the cards in %s for "%s", with an instalment of "%s"',
  (region, mode, maxEMI, eligibleForFinance, cards) => {
    runAs({ region });
    expect(cardsFor(mode, { maxEMI, eligibleForFinance })).toEqual(cards);
  },
);

// In the fourth row the last CarDetail is at index 3 of 6 screens, so 6 - 1 - 3 = 2 wins over the
// 3 wanted.
test.each([
  ['Browse CarDetail Slots Form Success', 3],
  ['Browse CarDetail Form Success', 2],
  ['Browse CarDetail Offer Slots Form Success', 3],
  ['Browse CarDetail Market CarDetail Form Success', 2],
  ['Browse Success', 1],
])("leaving %s never goes past the car's page", (stack, count) => {
  const routes = stack.split(' ').map((name) => ({ name }));
  expect(screensToLeave(routes, 3)).toBe(count);
});
