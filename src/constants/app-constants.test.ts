/*
 * Checks the constants against a chosen build, platform and clock. Many of them are worked out at
 * import, so each test calls `start`, which sets the scene first and loads fresh modules after it.
 * The tests then tell apart what is frozen at import, such as the badge labels, and what is
 * computed on request, such as the "Newly Added" filter and the screen checks.
 */
import type { Dimensions } from 'react-native';
import type { Settings } from '@/platform/default-settings';

type Start = { at?: string; os?: 'ios' | 'android' } & Partial<Settings>;

/** The tables as a start of this build, at this local time, would work them out. */
function start({ at = '2025-06-15T12:00', os = 'android', ...build }: Start = {}) {
  // Without an empty registry, the `require` calls below would return tables worked out for an
  // earlier test.
  jest.resetModules();
  // The clock must be set before the tables load, because they read the date during import. A date
  // and time without a zone is parsed as local time.
  jest.useFakeTimers({ now: new Date(at) });
  // Changed in place, so that the modules loaded next see these values through their own imports;
  // the next reset drops the changes.
  Object.assign(require('@/platform/settings').settings, build);
  Object.assign(require('@/platform/device/system').system, { os });
  // `Dimensions` comes from the same fresh registry as the modules, so a spy on it reaches the
  // code under test.
  return {
    ...(require('./app-constants') as typeof import('./app-constants')),
    ...(require('./date-helper') as typeof import('./date-helper')),
    ...(require('./dimensions') as typeof import('./dimensions')),
    Dimensions: require('react-native').Dimensions as typeof Dimensions,
  };
}

afterEach(() => jest.useRealTimers());

// The rows stand on both sides of each border: the campaign label begins on 17 September at 00:00
// and still holds on 3 October at 23:59.
test.each([
  ['ksa', '2025-09-16T23:59', 'car_badges_2'],
  ['ksa', '2025-09-17T00:00', 'car_badges_ksa_day'],
  ['ksa', '2025-10-03T23:59', 'car_badges_ksa_day'],
  ['ksa', '2025-10-04T00:00', 'car_badges_2'],
  ['uae', '2025-09-23T12:00', 'car_badges_2'],
] as const)('%s started on %s labels a price drop %s for the whole run', (region, at, label) => {
  const { AppConstants } = start({ region, at });
  // Moving the clock after the import shows that label and year are frozen.
  jest.setSystemTime(new Date('2026-01-01'));

  expect(AppConstants.ACTIVE_BADGES[0]?.label).toBe(label);
  expect(AppConstants.FEATURED_TITLES_ARRAY[0]).toBe(label);
  expect(AppConstants.YEAR_MAX).toBe(2025);
});

test('"Newly Added" is the week before it is asked for, not the week before the start', () => {
  const { AppConstants, DateHelper } = start({ PUBLISHED_AT_ATTRIBUTE: 'listed' });
  // 1752000000.6 seconds round to 1752000001, and seven days of 86400 seconds earlier is
  // 1751395201.
  jest.setSystemTime(1_752_000_000_600);

  expect(AppConstants.FILTER_STRING_DICTIONARY['Newly Added']).toBe(
    'inspectionStatus=8 AND listed:1751395201 TO 1752000001',
  );
  expect(DateHelper.createNewlyAddedFilter(7)).toBe('1752000001 TO 1751395201');
});

test('a word from a link or a push finds only what a table lists', () => {
  const { FILTER_STRING_DICTIONARY, kUrlFeaturesToFilter } = start().AppConstants;

  expect(kUrlFeaturesToFilter['family-sized']).toBe('seats>=7');
  // Every plain object inherits `constructor` and `toString`, so an unguarded table would return a
  // function here.
  expect(kUrlFeaturesToFilter.constructor).toBeUndefined();
  expect(FILTER_STRING_DICTIONARY.toString).toBeUndefined();
});

test('addresses and indexes follow the build', () => {
  const sites = { BASE_URL_PRODUCTION_UAE: 'https://uae/', BASE_URL_STAGING_UAE: 'https://staging/' };

  // A KSA build still pays on the UAE site.
  expect(
    start({ ...sites, region: 'ksa', os: 'ios', KSA_ITUNES_URL: 'https://ios/ksa' }).AppConstants,
  ).toMatchObject({
    PAYMENT_END_POINT: 'https://uae/advanced/payment.html',
    ROVENDIX_BLOG_URL: 'https://uae/newsroom/?',
    SHARE_URL: 'https://ios/ksa',
    MAKES_MODELS_TRIMS_INDEX_NAME: 'Makes_MotherModels',
  });
  expect(start({ ...sites, MODE: 'staging', GooglePackageName: 'a.b' }).AppConstants).toMatchObject({
    PAYMENT_END_POINT: 'https://staging/advanced/checkout.html',
    ROVENDIX_BLOG_URL: 'https://uae/newsroom/home/',
    SHARE_URL: expect.stringMatching(/\/store\/apps\/details\?id=a\.b$/),
    MAKES_MODELS_TRIMS_INDEX_NAME: 'Makes_MotherModels_Staging',
  });
});

test.each([
  ['trending_latest', 'asc', 'Trending'],
  ['trending_latest', 'desc', 'Most Recent'],
  ['vettora_tm_first', 'asc', 'Inspected first'],
  ['discount', undefined, 'discount Recent discount'],
  ['discount', 'desc', 'discount Highest discount'],
  ['Mileage', 'desc', 'Mileage High to Low'],
])('the sort %s, %s is reported as "%s"', (type, order, text) => {
  expect(start().AppConstants.sortIndexes(type, order)).toBe(text);
});

test('a phone number begins with nine digits, the first of them no 1', () => {
  const { PHONE_NUMBER_REGEX } = start().AppConstants;
  const numbers = ['0501234567', '501234567', '501234567 home', '1501234567', '50123456', '+971501234567'];

  // The third number passes because text may follow the digits. The last three fail: a leading 1,
  // only eight digits, a plus sign.
  expect(numbers.filter((text) => PHONE_NUMBER_REGEX.test(text))).toEqual(numbers.slice(0, 3));
});

// One matching side is enough: 390 by 800 matches by its width alone, and 812 by 375 is a phone
// held sideways.
test.each([
  ['ios', 390, 800, { isIphoneX: true, isIPhone14Pro: false }],
  ['ios', 812, 375, { isIphoneX: true, isIPhone14Pro: false }],
  ['ios', 430, 932, { isIphoneX: false, isIPhone14Pro: true }],
  ['android', 390, 844, { isIphoneX: false, isIPhone14Pro: false }],
] as const)('%s with a window of %d by %d is %j', (os, width, height, expected) => {
  const { ScreenDimensions, Dimensions } = start({ os });
  // The spy works after the load because the window is measured at each call.
  jest.spyOn(Dimensions, 'get').mockReturnValue({ width, height, scale: 1, fontScale: 1 });

  expect(ScreenDimensions.isIphoneX()).toBe(expected.isIphoneX);
  expect(ScreenDimensions.isIPhone14Pro()).toBe(expected.isIPhone14Pro);
});
