/*
 * Pins down how stored slot codes are read, and that comparing two lists of slots ignores their
 * order.
 */
import { toggled } from '@/helpers/collections';
import { checkIfSlotsAreSame, convertAPIDataTo } from './rules';

// In the second row "7pm-9pm" matches no slot and is dropped, and the repeated "12pm-4pm" is kept
// once.
test.each([
  ['["4pm-7pm","9am-12pm"]', ['4 pm - 7 pm', '9 am - 12 pm']],
  ['["7pm-9pm","12pm-4pm","12pm-4pm"]', ['12 pm - 4 pm']],
  ['{"9am-12pm":true}', []],
  ['["9am-12pm"', []],
  [undefined, []],
])('the stored %s are the slots %j', (stored, slots) => {
  expect(convertAPIDataTo(stored)).toEqual(slots);
});

test('a slot taken off and chosen again goes last, and is no change', () => {
  const stored = ['9 am - 12 pm', '4 pm - 7 pm'];
  const without = toggled(stored, '9 am - 12 pm');
  const again = toggled(without, '9 am - 12 pm');

  expect(again).toEqual(stored.toReversed());
  expect([without, again].map((chosen) => checkIfSlotsAreSame(chosen, stored))).toEqual([false, true]);
});
