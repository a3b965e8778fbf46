/*
 * Checks which buyers a price reaches and what follows from that: the texts, the slider bounds and
 * the badge steps. Both sets of watchers pass through createDataList, so the reading and sorting
 * of targets are covered too. They differ in one buyer without a target, who separates a price
 * that reaches somebody from one that reaches nobody.
 */
import { runAs } from '@test/run-as';
import {
  badgeFollowUpOf,
  checkForPriceLowerTextScenario,
  createDataList,
  getNotifiedBuyersIds,
  notifiedText,
  sliderBoundsOf,
} from './rules';

/**
 * The ids are the positions: 0 and 3 share a target, and 1 has none and must not be reached.
 */
const buyerOffers = ['44,000', '', '47,000', '44,000'].map((offeredPrice, id) => ({ id, offeredPrice }));
const withTargets = createDataList({ buyerOffers });
const all = createDataList({ buyerOffers, offersWithoutPrice: [{ id: 9 }] });

test('a price reaches the targets at or above it, highest first, and all who wait for any drop', () => {
  // At 1 the equal targets of 0 and 3 keep their given order, and id 1 is still absent.
  expect([49_500, 47_000, 1].map((price) => getNotifiedBuyersIds(price, all))).toEqual([
    '9',
    '2,9',
    '2,0,3,9',
  ]);
});

// At 47,500 the highest target, 47,000, is not reached yet, so withTargets asks for a further cut.
test.each([
  [50_000, all, 'Reduce ad price to notify these buyers'],
  [49_500, all, 'Great! Update Ad price to notify 1 buyer'],
  [45_000, all, 'Great! Update Ad price to notify 2 buyers'],
  [45_000, withTargets, 'Great! Update Ad price to notify 1 buyer'],
  [47_500, withTargets, 'Reduce further to notify buyers'],
])('the line above the slider at %p (%#)', (price, watchers, line) => {
  runAs();
  expect(checkForPriceLowerTextScenario(price, 50_000, watchers)).toBe(line);
});

test('the message after a cut names only buyers who were told', () => {
  runAs();
  expect([0, 1, 2].map(notifiedText)).toEqual([
    'Ad price has been updated',
    'Great! 1 buyer has been notified about the change in your ad price.',
    'Great! 2 buyers have been notified about the change in your ad price.',
  ]);
});

test('the slider runs from half the price to the price, both rounded up', () => {
  // Half of 45,250 is 22,625, which goes up to 23,000.
  expect(sliderBoundsOf(45_250)).toEqual({ min: 23_000, max: 45_500 });
});

test.each([
  ['active', 'active', 90, ['asksAboutNegotiable', 'appliesPriceDropped']],
  ['active', 'inactive', 90, ['asksAboutNegotiable', 'isNewlyEarned']],
  ['active', 'active', 91, ['asksAboutNegotiable']],
  ['inactive', 'inactive', 90, ['isNewlyEarned', 'appliesPriceDropped', 'closesScreen']],
  ['inactive', 'active', 90, ['appliesPriceDropped']],
  ['inactive', 'inactive', 91, []],
] as const)('negotiable %s, price dropped %s, cut to %i: %j', (negotiable, dropped, price, steps) => {
  const badges = { negotiable: { status: negotiable }, price_dropped: { status: dropped } };
  const followUp = badgeFollowUpOf({ highestPrice: 100, droppedRange: 10, badges }, price);
  // From a highest price of 100 with a range of 10, a cut to 90 qualifies and one to 91 does not.
  // Only the steps that are true are compared, in the order in which badgeFollowUpOf returns them.
  expect(Object.entries(followUp).flatMap(([step, isTaken]) => (isTaken ? [step] : []))).toEqual(steps);
});
