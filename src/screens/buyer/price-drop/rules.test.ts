/*
 * Checks that the lowest amount on offer is a whole step and stays below the price.
 */
import { lowestAlertPrice } from './rules';

// 45,750 × 0.8 is 36,600, or 73.2 steps, which rounds to 73 × 500 = 36,500. Shares of 1 and 1.2 do
// not end below the price, so there one step comes off the price rounded down: 45,500 - 500 =
// 45,000.
test.each([
  [45_750, 0.8, 36_500],
  [45_000, 1, 44_500],
  [45_750, 1.2, 45_000],
])('the alert for a price of %d starts, at a share of %d, from %d', (price, share, lowest) => {
  expect(lowestAlertPrice(price, share)).toBe(lowest);
});
