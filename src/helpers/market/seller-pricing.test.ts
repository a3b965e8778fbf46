/*
 * Pins the seller's price rules at their edges: where the spectrum ends, when its label has room,
 * and which cuts are deep enough to count.
 */
import {
  checkPriceExceededTolerancePercentage,
  getAdvertisingPriceRanges,
  getDealerOfferPC,
  getMaxPricerPC,
  getRecommendedReducedPriceForBadges,
  isDroppedPriceBadgeQualify,
  shouldShowSpectrumLabel,
  shouldShowSpectrumSlider,
} from './seller-pricing';

test("the spectrum reaches beyond the dealer's offer and the highest price", () => {
  // The margin is 12,000 × 5 / 24 = 2,500, which gives 45,500 and 62,500 before each is rounded to
  // thousands.
  expect(getAdvertisingPriceRanges(60_000, 48_000)).toEqual([46_000, 63_000]);
  expect(getDealerOfferPC(60_000, 48_000)).toBeCloseTo(11.8, 1);
  expect(getMaxPricerPC(60_000, 48_000)).toBeCloseTo(82.4, 1);
});

// On a spectrum from 46,000 to 63,000, 49,000 stands at about 17.6, within 10 points of the offer
// at 11.8, so the slider stays but the label goes.
test.each([
  [54_000, true, true],
  [49_000, true, false],
  [59_000, true, false],
  [61_000, false, false],
  [0, false, false],
])('a fair value of %i: spectrum %p, label %p', (fair, hasSpectrum, hasLabel) => {
  expect(shouldShowSpectrumSlider(48_000, fair, 60_000)).toBe(hasSpectrum);
  expect(shouldShowSpectrumLabel(fair, 48_000, 60_000)).toBe(hasLabel);
});

test('a cut of the full tolerance needs confirming', () => {
  const exceeds = (updatedPrice: string) =>
    checkPriceExceededTolerancePercentage({ updatedPrice, totalPrice: 100_000, tolerancePercentage: '40' });
  expect(['60000', '60001'].map(exceeds)).toEqual([true, false]);
});

test.each([
  [95_000, 5000, true],
  [95_001, 5000, false],
  [50_000, undefined, false],
])('%i from 100,000 with a range of %p earns the badge: %p', (price, range, earns) => {
  expect(isDroppedPriceBadgeQualify(price, 100_000, range)).toBe(earns);
});

// An offer of 45,000 would allow 49,500, so the lower 90% of the price wins.
test.each([
  [undefined, 45_000],
  [40_000, 44_000],
  [45_000, 45_000],
])("with a dealer's offer of %p an urgent sale is priced at %i", (offer, price) => {
  expect(getRecommendedReducedPriceForBadges(offer, 50_000)).toBeCloseTo(price);
});
