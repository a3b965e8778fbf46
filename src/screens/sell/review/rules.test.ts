/*
 * Checks the pure rules behind the review page, mostly with small tables: the screens left after
 * publishing, the features shown, the range of the last price, the warning about a high price and
 * the values sent along with a price change. Nothing is rendered and no request is made.
 */
import { appScreens } from '@/constants/app-screens';
import { getBodyTypeAndSpecifications, isAboveRecommended, lastPriceBounds } from './pricing/rules';
import { featuresOf, stackAfterPublishing } from './rules';

const { more_initial: more, sell1, sell_bottom, seller_ads_list, base_seller } = appScreens;

test.each([
  ['more', 'any', [more]],
  ['sell', 'more', [more, sell1]],
  ['sell', 'any', [sell_bottom]],
  ['', 'sellflow', []],
])('published from %p and %p, the list of ads lies on %p', (originScreen, screenName, below) => {
  const stack = stackAfterPublishing(812, 'token', { originScreen, screenName });
  // The last two screens are the same in each case; the origin decides only what lies beneath
  // them.
  expect(stack.map(({ name }) => name)).toEqual([...below, seller_ads_list, base_seller]);
  expect(stack.at(-1)).toMatchObject({
    params: { data: { token: 'token' }, carId: 812, originScreen, screenName },
  });
});

test('the first list of features that has any is shown', () => {
  const [newer, older] = [[{ key: 'new' }], [{ key: 'old' }]];
  // `toBe` asks for the very same array, so a copy with equal contents would fail.
  expect(featuresOf({ featuresMain: [], featuresNew: newer, features: older })).toBe(newer);
  expect(featuresOf({ featuresNew: [], features: older })).toBe(older);
  expect(featuresOf()).toEqual([]);
});

// Half of 999 rounds down to 0 and 999 itself to 500, so both bounds are lifted to their lowest
// values. For 1700 the half is 850, which gives 500, and the top rounds down to 1500.
test.each([
  [50_000, 25_000, 50_000],
  [999, 500, 1000],
  ['1700', 500, 1500],
])('at %p the last price runs from %p to %p', (price, min, max) => {
  expect(lastPriceBounds(price)).toEqual({ min, max });
});

// A maximum of 0 counts as no band, and so does a minimum of 0. The last two rows therefore give
// no warning, although 50,000 is above their maximum.
test.each([
  ['35000', '45000', true],
  ['35000', '50000', false],
  ['35000', '0', false],
  ['0', '45000', false],
])('50,000 is above the band from %p to %p: %p', (min, max, isAbove) => {
  expect(isAboveRecommended({ advertisingPrice: '50000', recommended: { min, max } })).toBe(isAbove);
});

// Specifications other than GCC give 2, while having none gives 0, so the last two rows must not
// be merged.
test.each([
  [{ 'Body Type': 'Sedan', Specifications: 'GCC' }, 'Sedan', 1],
  [{ Specifications: 'American' }, '', 2],
  [{}, '', 0],
])('%j goes out as %p and %p', (rows, bodyType, gcc) => {
  const adDetailsData = Object.entries<string>(rows).map(([title, text]) => ({ title, text }));
  expect(getBodyTypeAndSpecifications({ adDetailsData })).toEqual({ bodyType, gcc });
});
