/*
 * Checks the banner against a fake ads service: what it requests, that a redraw keeps the request,
 * and what happens on a failure or with no service. The fake `Banner` draws nothing but records
 * its props, so a test reads the latest with `asked` and fires the load callbacks itself. The
 * reporter is a shared instance, so its counts are reset before each test.
 */
import { act, render, screen } from '@testing-library/react-native';
import { GoogleAdsAlertManager } from '@/analytics/google-ads-alert-manager';
import type { Ads, BannerProps } from '@/platform/services/ads';
import { crashJournal } from '@/platform/services/crash-journal';
import { AdSize, GoogleAdsBanner } from './google-ads-banner';

/**
 * Jest lifts `jest.mock` above the imports and lets its factory use an outer variable like this
 * only if the name starts with `mock`.
 */
let mockAds: Ads | undefined;
jest.mock('@/platform/services/ads', () => ({
  // A getter, so each read sees the current `mockAds`. A plain value would be fixed at loading,
  // and the last test could not take the service away.
  get ads() {
    return mockAds;
  },
}));

const reporter = GoogleAdsAlertManager.sharedInstance;
const Banner = jest.fn((_: BannerProps) => null);
const asked = () => Banner.mock.lastCall?.[0] as BannerProps;
const ad = { adUnitID: '/0000/home', adSize: AdSize.MEDIUM_RECTANGLE, location: 'Home Screen' };

beforeEach(() => {
  mockAds = { start: async () => {}, Banner };
  Object.assign(reporter, { successCount: 0, failCount: 0, adUnitSizeAlert: [] });
});

test('asks for an ad that suits the car, and for no other when the screen redraws', async () => {
  // Each call builds a new car record and a new callback, so unchanged `requestOptions` and
  // `sizes` show that they do not hang on object identity.
  const banner = () => (
    <GoogleAdsBanner {...ad} carDetailData={{ model: 'RANGE rover', year: 0 }} onError={() => {}} />
  );
  await render(banner());
  const first = asked();
  expect(first.requestOptions.customTargeting).toEqual({
    CAR_MAKE: '',
    Car_Year: '',
    Car_Model: 'Range-Rover',
    Car_Body_Type: '',
    Language: 'en',
  });

  await screen.rerender(banner());
  expect(asked().requestOptions).toBe(first.requestOptions);
  expect(asked().sizes).toBe(first.sizes);
  first.onAdLoaded();
  expect(reporter.successCount).toBe(1);
});

// Only the rectangle leaves a size alert; the adaptive banner must leave the list empty.
test.each([
  [
    AdSize.MEDIUM_RECTANGLE,
    [{ unit_id: '/0000/home', location: 'Home Screen', errorDetails: { code: 'no-fill' } }],
  ],
  [AdSize.INLINE_ADAPTIVE_BANNER, []],
])('a %s that fails removes itself and is reported', async (adSize, records) => {
  const onError = jest.fn();
  await render(<GoogleAdsBanner {...ad} adSize={adSize} showSeparator onError={onError} />);
  // The failure sets state, so `act` finishes the redraw before the checks.
  await act(() =>
    asked().onAdFailedToLoad(Object.assign(new Error('No fill'), { userInfo: { code: 'no-fill' } })),
  );

  expect(screen.toJSON()).toBeNull();
  expect(onError).toHaveBeenCalledTimes(1);
  expect(reporter.adUnitSizeAlert).toMatchObject(records);
  expect(crashJournal.entries.at(-1)).toMatchObject({ message: 'BANNER ERROR' });
});

test('without an ads service it takes no space and tells only its screen', async () => {
  mockAds = undefined;
  const onError = jest.fn();
  await render(<GoogleAdsBanner {...ad} showSeparator onError={onError} />);

  expect(screen.toJSON()).toBeNull();
  expect(onError).toHaveBeenCalledTimes(1);
  expect([reporter.failCount, crashJournal.entries]).toEqual([0, []]);
});
