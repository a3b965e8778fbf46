/*
 * Checks for each price both the band it falls in and the pin's offset, since the offset is worked
 * out from that band and the two have to agree.
 */
import { findRangeKey, getPinOffset } from './price-bands';

const band = (lowest?: number | null, highest?: number | null) => ({ lowest, highest });
const prices = {
  great: band(40_000, 50_000),
  good: band(50_000, 60_000),
  fair: band(60_000, 70_000),
  above: band(70_000, 80_000),
  pricey: band(80_000, 90_000),
};

// In the first case 65,000 lies halfway through `fair`, whose pin runs from 37 to 56: 37 + 0.5 *
// 19 = 46.5. For 100,000 the sum is 77 + 2 * 12 = 101, which is clamped to 89.
test.each([
  ['inside a band', prices, 65_000, 'fair', '46.5%'],
  ['given as digits', prices, '65000', 'fair', '46.5%'],
  ['on a boundary', prices, 50_000, 'great', '16%'],
  ['on a boundary, in the order sent', { good: prices.good, great: prices.great }, 50_000, 'good', '17%'],
  ['below all bands', prices, 30_000, 'great', '2%'],
  ['above all bands', prices, 100_000, 'pricey', '89%'],
  ['between two bands', { ...prices, good: band(52_000, 60_000) }, 51_000, '', '0%'],
  ['in a band without an end', { ...prices, pricey: band(80_000, null) }, 500_000, 'pricey', '77%'],
  ['in a band of no width', { fair: band(60_000, 60_000) }, 60_000, 'fair', '37%'],
  ['where the outer bands are missing', { fair: prices.fair }, 30_000, '', '0%'],
  ['of 0', prices, 0, '', '0%'],
  ['without bands', undefined, 65_000, '', '0%'],
])('a price %s', (_, range, value, key, offset) => {
  expect([findRangeKey(range, value), getPinOffset(range, value)]).toEqual([key, offset]);
});
