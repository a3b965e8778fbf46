/*
 * Pins down when market figures give a spectrum and when the plain scale takes over, and which
 * prices count as the slider's ends.
 */
import { isAtEndOf, priceScaleOf } from './rules';

const market = { dealerOffer: 70_000, fairValue: 85_000, maxPrice: 100_000 };
const spectrum = { isSpectrum: true, min: 64_000, max: 106_500 };
const plain = { isSpectrum: false, min: 1000, max: 200_500, hasSpeedLabels: false };

test.each([
  [market, { ...spectrum, hasSpeedLabels: true }],
  [
    { ...market, fairValue: 72_000 },
    { ...spectrum, hasSpeedLabels: false },
  ],
  [{ ...market, dealerOffer: 0 }, plain],
  [{ ...market, fairValue: 101_000 }, plain],
  [undefined, plain],
])('the scale for %j', (figures, scale) => {
  expect(priceScaleOf(figures, 200_500)).toEqual(scale);
});

// The last stop is 200,500 and a step is 500, so 200,000 is still within reach and 200,001 is not.
// An empty price counts as 0, below the first stop.
test('a price has to be typed from the first stop down and above the last but one', () => {
  const prices = ['', 1000, 1500, 200_000, 200_001];
  expect(prices.map((price) => isAtEndOf(plain, price))).toEqual([true, true, false, false, true]);
});
