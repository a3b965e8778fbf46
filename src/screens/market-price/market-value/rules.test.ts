/*
 * Pins the estimate's rounding up to whole thousands, after one is taken off the lower end, and
 * the results for missing ends.
 */
import { getEstimatedRange } from './rules';

test.each([
  [
    { lowest: 60_500, highest: 70_001 },
    { lower: 61_000, upper: 71_000 },
  ],
  [
    { lowest: 60_001, highest: 70_000 },
    { lower: 60_000, upper: 70_000 },
  ],
  [
    { lowest: null, highest: 70_000 },
    { lower: 0, upper: 70_000 },
  ],
  [{ lowest: 60_000, highest: null }, undefined],
  [undefined, undefined],
])('the fair band %j gives the estimate %j', (fair, range) => {
  expect(getEstimatedRange({ fair })).toEqual(range);
});
