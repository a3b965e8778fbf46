/*
 * Checks the addresses the app builds for its web site and the stores, and what it hands to the
 * system for calls, mails and sharing. The modules that reach other apps are mocked, so the tests
 * read the addresses from the recorded calls. Edition and language come from `runAs` and decide
 * the path prefix.
 */
import { setImmediate as settle } from 'node:timers/promises';
import { runAs } from '@test/run-as';
import { NavigationService } from '@/navigation/navigation-service';
import { alert } from '@/platform/device/alert';
import { canOpenURL, openURL } from '@/platform/device/other-apps/open-url';
import { share } from '@/platform/device/other-apps/share';
import { system } from '@/platform/device/system';
import { settings } from '@/platform/settings';
import { composefeedbackEmail, getStoreUrl, openCallDialog, openShareFlow } from './device-actions';
import { eventLog } from './event-log';
import { WebLinking } from './web-linking';

jest.mock('@/platform/device/other-apps/open-url');
jest.mock('@/platform/device/other-apps/share');

const SITE = settings.APP_API_URL;

beforeEach(() => {
  // A reset also drops the answers that a test gave its mocks, so the failing share sheet cannot
  // leak into another test.
  jest.resetAllMocks();
  runAs();
});

// The prefix appears only when the language is not the edition's own: Arabic in uae, English in
// ksa. The segment "x/y?z#" must stay one path segment, and ".." gives way to the default place.
test.each([
  ['uae', 'en', '', '', 'uae/used-car/sell?'],
  ['uae', 'ar', 'dubai', 'abc', 'ar/dubai/used-car/sell?&auth_token=abc'],
  ['ksa', 'ar', '', undefined, 'saudi/used-car/sell?'],
  ['ksa', 'en', 'x/y?z#', undefined, 'en/x%2Fy%3Fz%23/used-car/sell?'],
  ['uae', 'ar', '..', undefined, 'ar/uae/used-car/sell?'],
] as const)('the sell page in %s, %s, for %p', (region, language, segment, token, path) => {
  runAs({ region, language });
  expect(WebLinking.getSellerWebLink(segment, token)).toBe(SITE + path);
});

// Without an ad the sell page opens. "hassle" resumes a flow but adds no `insp_id`, and
// `create-ad` carries no language prefix even in Arabic.
test.each([
  [undefined, undefined, 'ar/uae/used-car/sell?'],
  ['hassle', 'resume_ad_creation', 'ar/sell-car?'],
  [12, 'resume_ad_creation', 'ar/sell-car?insp_id=12'],
  ['1&x=2', undefined, 'create-ad?insp_id=1%26x%3D2'],
])('the ad %p in the flow %p opens %p', (inspectionId, flow, path) => {
  runAs({ language: 'ar' });
  const navigate = jest.spyOn(NavigationService, 'navigate');
  const sellPageOpened = jest.fn();
  // The other events are copied along, so only this one is replaced by a spy.
  eventLog.fill({ ...eventLog.current, sellPageOpened });

  WebLinking.goToSellerWeb('token', inspectionId, flow);
  expect(navigate).toHaveBeenCalledWith(
    'WebViewComponent',
    expect.objectContaining({ uri: SITE + path, authToken: 'token' }),
  );
  expect(sellPageOpened).toHaveBeenCalledTimes(1);
});

test('a host is named by its main label', () => {
  const urls = [
    'https://cars.example/a',
    'https://www.cars.example',
    'https://m.cars.co.example',
    'http://host',
  ];
  // With more than two labels the first is dropped, and the last always is: "m.cars.co.example"
  // leaves "cars.co". A single label leaves nothing.
  expect(urls.map(WebLinking.getURLHost)).toEqual(['Cars', 'Cars', 'Cars.co', '']);
});

test('calls and mails go to the system, when it has an app for them', async () => {
  runAs({ config: { buyer_number: '800' } });
  jest.mocked(canOpenURL).mockImplementation(async (url) => url !== 'tel:1');
  openCallDialog();
  openCallDialog('1');
  composefeedbackEmail();
  // The calls above return before their promises settle, so the test must wait before it reads the
  // mock.
  await settle();

  // "tel:1" is absent because the mocked system has no app for it.
  expect(jest.mocked(openURL).mock.calls.flat()).toEqual([
    'tel:800',
    `mailto:${settings.CONTACT_US_EMAIL}?subject=Rovendix%20App%20Feedback&body=`,
  ]);
  // The promise form passes on the error that `openURL` swallows.
  await expect(WebLinking.openURLWithPromise('tel:1')).rejects.toThrow("Can't handle url: tel:1");
});

test('a share sheet that fails says why', async () => {
  jest.mocked(share).mockRejectedValue(new Error('No sheet'));
  await openShareFlow('https://x/a b', true);
  // The space in the address is escaped before it goes into the message.
  expect(share).toHaveBeenCalledWith({ message: 'Check out this car on Rovendix - https://x/a%20b' });
  expect(alert.current()?.title).toBe('No sheet');
});

test('each system has its store page', () => {
  runAs({ region: 'ksa' });
  expect(getStoreUrl()).toMatch(/\/store\/apps\/details\?id=com\.example\.rovendix\.ksa$/);
  system.os = 'ios';
  expect(getStoreUrl()).toMatch(/\/gb\/app\/rovendix-ksa\/id\d+$/);
});
