/*
 * Checks the sums behind an offer's time label and the slider of a counter offer. The label cases
 * place an offer some hours before now, and the slider cases expect the lowest, highest and
 * starting price, or undefined when no counter fits.
 */
import { runAs } from '@test/run-as';
import { counterScaleOf, getDuration } from './rules';

afterEach(() => jest.useRealTimers());

// The hours left are rounded up: 48 - 10.5 = 37.5 shows 38. Arabic takes the plural word for 8 but
// the singular one for 1 and for 38.
test.each([
  [47.2, '1 ساعة متبقية'],
  [40, '8 ساعات متبقية'],
  [10.5, '38 ساعة متبقية'],
])('in Arabic an offer made %p hours ago shows %p', (hours, label) => {
  runAs({ language: 'ar' });
  expect(getDuration(new Date(Date.now() - hours * 3_600_000).toISOString(), true)).toBe(label);
});

// At exactly 48 hours nothing is left, so the day shows instead. A limit of 24 replaces the 48,
// giving 24 - 10 = 14, and an offer from the future counts as just made.
test.each([
  [10.5, true, undefined, '38 hours left'],
  [47.2, true, undefined, '1 hour left'],
  [48, true, undefined, 'Sep 07'],
  [1, false, undefined, 'Sep 09'],
  [10, true, 24, '14 hours left'],
  [-0.1, true, undefined, '48 hours left'],
])('an offer made %p hours ago (active: %p, limit: %p) shows %p', (hours, isActive, limit, label) => {
  runAs({ config: { offer_response_time_limit: limit } });
  // Months count from 0, so this is noon on 9 September, which fixes the day labels.
  jest.useFakeTimers({ now: new Date(2026, 8, 9, 12) });
  expect(getDuration(new Date(Date.now() - hours * 3_600_000).toISOString(), isActive)).toBe(label);
});

// In the second case the last price of 50,000 is not above the lowest counter of 50,500, so the
// start is the middle: (59,500 + 50,500) / 2 = 55,000. In the 84,000 case the earlier counter of
// 87,000 sets the top at 86,500, and the start stays one step under it at 86,000.
test.each([
  [{ price: 50_000 }, { price: 60_000, lastPrice: '53000' }, [50_500, 59_500, 53_000]],
  [{ price: 50_000 }, { price: 60_000, lastPrice: 50_000 }, [50_500, 59_500, 55_000]],
  [{ price: 49_000 }, { price: 50_000 }, [49_000, 49_500, 49_500]],
  [{ price: 91_000, counterPrice: 92_000 }, { price: 100_000, lastPrice: 92_000 }, [91_000, 91_500, 91_500]],
  [{ price: 80_000 }, { price: 85_300, lastPrice: 85_000 }, [80_500, 84_800, 84_800]],
  [{ price: 46_800, counterPrice: 48_000 }, { price: 60_000, lastPrice: 47_200 }, [47_300, 47_500, 47_500]],
  [{ price: 84_000, counterPrice: 87_000 }, { price: 100_000, lastPrice: 92_000 }, [84_500, 86_500, 86_000]],
  [{ price: 49_200 }, { price: 50_000 }, undefined],
  [{ price: 49_200 }, {}, undefined],
])('a counter to %j on %j runs from, to and starts at %j', (offer, ad, expected) => {
  const scale = counterScaleOf(offer, ad);
  expect(scale && [scale.min, scale.max, scale.suggestion]).toEqual(expected);
});
