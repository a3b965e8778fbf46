/*
 * Checks the loan arithmetic in both directions, from price to instalment and from instalments to
 * a price range, and the sentence and loan lengths derived from it. The clock is held in 2025
 * because model years are reckoned from the current year.
 */
import { AppConstants } from '@/constants/app-constants';
import { storage } from '@/platform/device/storage';
import { settings } from '@/platform/settings';
import {
  calculateEMI,
  getfinanceBottomSheetText,
  getLoanPeriodYearsForDetailScreen,
  getPriceFilterRangeBasedOnEMI,
  resetFinanceSelectedValues,
} from './finance';

beforeAll(() => jest.useFakeTimers({ now: new Date(2025, 5, 1) }));

// For 20k down on 100,000, the 80,000 borrowed bears 14,000 interest over five years; 94,000 / 60
// months gives 1,567.
test.each([
  [5, 20, 100_000, '1,567'],
  [5, 100, 100_000, '0'],
  [0, 20, 100_000, undefined],
  [-2, 20, 100_000, undefined],
])('%i years with %ik down on %i cost %p a month', (years, down, price, instalment) => {
  expect(calculateEMI(years, down, price, 3.5)).toBe(instalment);
});

// With 20k down the top is capped at 20,000 / 0.2 = 100,000, and the bottom is at least 20,000 +
// 17,000. An empty down payment counts as zero and lifts both limits.
test.each([
  [1, 20, 71_063.83, 100_000],
  [0, 20, 37_000, 100_000],
  [1, '', 51_063.83, 153_191.49],
])('from %ik to 3k a month with %pk down buys %d to %d', (lowestEmi, down, lowest, highest) => {
  expect(getPriceFilterRangeBasedOnEMI(lowestEmi, 3, 5, 3.5, down)).toEqual([
    expect.closeTo(lowest),
    expect.closeTo(highest),
  ]);
});

// With 10k down the cap is 50,000, below the 61,064 that the lowest instalment already buys, so no
// car is left.
test.each([
  [20, 1, 'With AED\u00a020k down, only 2021+ cars priced AED\u00a071k - 100k can be financed'],
  [0, 1, 'Without a down payment, only 2021+ cars priced AED\u00a051k - 153k can be financed'],
  [10, 1, 'No cars can be financed with your selection'],
])('the finance sheet with %ik down from %ik a month', (down, lowestEmi, sentence) => {
  expect(getfinanceBottomSheetText(5, down, 3, 3.5, lowestEmi)).toBe(sentence);
});

test('the finance sheet names prices in the currency of the edition', () => {
  jest.replaceProperty(settings, 'region', 'ksa');
  expect(getfinanceBottomSheetText(5, 10, 3, 3.5, 0)).toMatch('priced SAR\u00a032k - 50k');
  jest.restoreAllMocks();
});

test('a loan ends before the car is ten years old', () => {
  // The 2021 car is four years old and could run six years, but the longest loan is five.
  expect([2025, 2021, 2018, 2015].map(getLoanPeriodYearsForDetailScreen)).toEqual([5, 5, 3, 0]);
});

test('a reset forgets the instalments and keeps the down payment', async () => {
  const { EMI_MIN_USER_PREFERENCE, EMI_MAX_USER_PREFERENCE, DOWN_PAYMENT_USER_PREFERENCE } = AppConstants;
  const keys = [EMI_MIN_USER_PREFERENCE, EMI_MAX_USER_PREFERENCE, DOWN_PAYMENT_USER_PREFERENCE];
  await Promise.all(keys.map((key) => storage.set(key, '3')));
  await resetFinanceSelectedValues();
  expect(await storage.multiGet(keys)).toEqual([null, null, '3']);
});
