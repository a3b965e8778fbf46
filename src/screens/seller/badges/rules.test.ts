/*
 * Pins the arithmetic of the badge rules with worked figures: slider bounds, the preview's
 * percent, the day range, the levels on offer and the deal form's starting values. One guidance
 * record serves the deal cases, and its uneven figures show which way a bound is rounded.
 */
import {
  getDaysError,
  getDealChoices,
  getDealStart,
  getNegotiableBounds,
  getPreviewDrop,
  getPriceDroppedBounds,
  getPriceOfLevel,
} from './rules';

const [GREAT, GOOD, FAIR, HIGH] = [
  'price_guidance_1',
  'price_guidance_2',
  'price_guidance_3',
  'price_guidance_4',
];
const guidance = { min: 70_200, good_min: 80_000, fair_min: 90_200, fair_max: 96_300, max: 100_000 };
const withoutFair = { ...guidance, fair_min: 0 };

test("a badge's slider starts at half of the price that earns it", () => {
  expect(getPriceDroppedBounds(52_300)).toEqual({ min: 26_500, max: 52_500 });
  expect(getNegotiableBounds(80_300)).toEqual({ min: 40_500, max: 80_300 });
});

// A planned 81,000 is under the ad's 90,000, so the drop is 9,000 of 90,000. At 90,000 nothing new
// is planned, and the drop is the earlier 10,000 of 100,000.
test("the preview's drop is measured from the price before the cut, be it planned or made", () => {
  const ad = { price: 90_000, oldPrice: 100_000 };
  expect([90_000, 81_000].map((price) => getPreviewDrop(ad, price))).toEqual([10, 10]);
});

test('an urgent sale takes 3 to 10 days', () => {
  expect(['', '2', '3', '10', '11'].map(getDaysError)).toEqual([
    'empty_days_error',
    'days_cannot_less_3',
    undefined,
    undefined,
    'days_cannot_greater_10',
  ]);
});

test('only better levels can be chosen', () => {
  const flags = [{ high_price: 1 }, { fair_price: 1 }, { good_price: 1 }, { great_price: 1 }];
  expect(flags.map((badges) => getDealChoices({ badges }))).toEqual([
    [GREAT, GOOD, FAIR],
    [GREAT, GOOD],
    [],
    [],
  ]);
});

// HIGH is not among the rated tops, so its upper bound is fair_max stepped down, 96,300 to 96,000.
// Without guidance the fallbacks apply, and between levels they differ in the price alone.
test.each([
  [GOOD, guidance, 79_999, 70_000, 79_500],
  [FAIR, guidance, 79_999, 70_000, 100_000],
  [HIGH, guidance, 79_999, 70_000, 96_000],
  [GOOD, {}, 10_000, 1000, 500_000],
  [HIGH, undefined, 20_000, 1000, 500_000],
])('the deal form of a car at %s starts from %j', (level, bounds, price, min, max) => {
  expect(getDealStart(bounds, level)).toEqual({ price, bounds: { min, max } });
});

test('a chip sets the top of its level', () => {
  expect([GREAT, GOOD, FAIR].map((level) => getPriceOfLevel(guidance, level))).toEqual([
    80_000, 90_200, 96_000,
  ]);
  // With fair_min at 0 the good level has no top of its own, so max stands in.
  expect(getPriceOfLevel(withoutFair, GOOD)).toBe(100_000);
});
