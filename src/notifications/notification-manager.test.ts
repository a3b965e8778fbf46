/*
 * Runs notification payloads through `NotificationManager` against a local backend, and judges
 * them by the calls that reach the mocked `NavigationService`, the alert on show and the read
 * marks the backend receives. A payload goes from the manager to `openTarget`, which picks one
 * route, fetches where needed and navigates. The last tests cover app start and the push token,
 * where state in storage decides what happens.
 */
import { useLocalBackend } from '@test/local-backend';
import { runAs } from '@test/run-as';
import { takeLaunchLink } from '@/links/launch-link';
import { NavigationService } from '@/navigation/navigation-service';
import { alert } from '@/platform/device/alert';
import { incomingLinks } from '@/platform/device/other-apps/incoming-links';
import { storage } from '@/platform/device/storage';
import { push } from '@/platform/services/push';
import { settings } from '@/platform/settings';
import { AlgoliaManager } from '@/search/algolia-manager';
import type { ListingHit } from '@/search/listing-hit';
import { StateStore } from '@/store/state-store';
import { configureNotification, NotificationManager } from './notification-manager';
import type { PushPayload } from './push-payload';

jest.mock('@/navigation/navigation-service');
jest.mock('@/platform/device/other-apps/incoming-links');

/**
 * The search finds the first two, and the sold one opens without its sub screen; the third, and
 * the id below it, are unknown to it.
 */
const ON_SALE = 10_031;
const SOLD = 10_040;
const GONE = 99_999;

const backend = useLocalBackend();
const manager = NotificationManager.sharedInstance;
const navigate = jest.mocked(NavigationService.navigate);

beforeEach(async () => {
  const { ALGOLIA_APPLICATION_ID, ALGOLIA_API_KEY } = settings;
  // The search client is initialised from this config, so it has to be in place first.
  runAs({ config: { ALGOLIA_APPLICATION_ID, ALGOLIA_API_KEY } });
  await AlgoliaManager.sharedInstance.initialize();
  jest.restoreAllMocks();
  navigate.mockClear();
  jest.mocked(NavigationService.rememberPlace).mockReturnValue(() => true);
});

async function opened(payload: unknown, setLoading?: (isLoading: boolean) => void) {
  await manager.handleNotificationNavigation(payload as PushPayload, setLoading);
  return navigate.mock.calls;
}

async function listOf(payload: PushPayload) {
  // If nothing was opened, `params` is undefined and reading `data` fails the test.
  const [, params] = (await opened(payload))[0] ?? [];
  return (params as { data: { hits: ListingHit[] } }).data;
}

// Some rows carry two keys to fix which wins: `screenName` comes before `deepLink`, and
// `featuredString` before `screenName`. The match is partial, so a fetched car may have more
// fields than its id. Numbers and digit strings both work as `car`, and an inherited name such as
// 'constructor' gives no source.
test.each([
  [{ screenName: 'SellFlow1', deepLink: 'rovendix://uae/used-cars' }, ['Sell1']],
  [{ screenName: 'NotificationHistory', subScreenName: 'SELLER' }, ['Notification', { type: 'SELLER' }]],
  [{ screenName: 'NotificationHistory' }, ['Notification', { type: '' }]],
  [{ deepLink: 'https://example.com/news' }, ['WebViewComponent', { uri: 'https://example.com/news' }]],
  [
    { screenName: 'Detail', car: ON_SALE, subScreenName: 'make-offer', eventId: 86 },
    ['CarDetail', { data: { carID: ON_SALE }, subScreen: 'make-offer', source: 'Push', eventID: '86' }],
  ],
  [
    { screenName: 'Detail', car: `${SOLD}`, subScreenName: 'make-offer', source: 'notificationScreen' },
    ['CarDetail', { data: { carID: SOLD }, subScreen: '', source: 'notification_history' }],
  ],
  // The search may not know it yet. The page says so if it is no longer on sale.
  [
    { screenName: 'Detail', car: GONE, subScreenName: 'make-offer' },
    ['CarDetail', { data: { carID: GONE }, subScreen: 'make-offer' }],
  ],
  [{ screenName: 'Detail', car: ON_SALE, source: 'constructor' }, ['CarDetail', { source: undefined }]],
  [
    { featuredString: 'Top Condition', screenName: 'Detail' },
    [
      'FeaturedListing',
      { data: { title: 'Top Condition', filters: 'top_condition=1', isDeepLinked: false } },
    ],
  ],
])('%j opens its target', async (payload, call) => {
  expect(await opened(payload)).toMatchObject([call]);
});

// A key that is present decides even when its value is useless: the empty `carIds` opens nothing,
// although SellFlow1 alone would open Sell1. Titles must match exactly, so 'Top condition' finds
// no filter where 'Top Condition' does.
test.each([
  null,
  {},
  { carIds: '', screenName: 'SellFlow1' },
  { carIds: [ON_SALE] },
  { featuredString: 'Top condition' },
  { screenName: 'explore' },
  { screenName: 'Detail' },
  { screenName: 'Detail', car: '../../user' },
  { deepLink: {} },
])('%j opens nothing', async (payload) => {
  expect(await opened(payload)).toEqual([]);
});

// 10031 stands at places 1 and 3. Its last place counts, so the order is 10033 (0), 10035 (2),
// 10031 (3), 10032 (4). The title arrives with escapes still in it, and event '0' is left out.
test('a list keeps the order of its ids, in which a repeated one counts last', async () => {
  const list = await listOf({
    carIds: '10033,10031,10035,10031,10032',
    title: 'a\\u0633\\u0639',
    eventId: '0',
  });
  expect(list.hits.map(({ carID }) => carID)).toEqual([10_033, 10_035, 10_031, 10_032]);
  expect(list).toMatchObject({ title: 'aسع', noOfPages: 0, isDeepLinked: true });
  expect(list).not.toHaveProperty('eventId');
});

test.each(['Hottest Deals', 'Best Priced', 'Newly Added'])(
  '"%s" finds cars on sale',
  async (featuredString) => {
    const { hits } = await listOf({ featuredString });
    // The set equals {8} only if there is at least one hit and none has another status.
    expect(new Set(hits.map(({ inspectionStatus }) => inspectionStatus))).toEqual(new Set([8]));
  },
);

const CAR_LINK = `${settings.APP_API_URL}uae/used-car/toyota/prado/2021/50001-10001`;

// Each row gives a name, the payload, whether the backend fails, the text told and whether the
// message is marked read. Cars that are gone count as read, while a failed fetch leaves the
// message unread.
test.each([
  ['whose search fails', { screenName: 'Detail', car: ON_SALE }, true, 'Something went wrong', false],
  ['whose list fails', { carIds: `${ON_SALE}` }, true, 'Something went wrong', false],
  ['whose link fails', { deepLink: CAR_LINK }, true, 'We couldn’t load this car’s details.', false],
  ['whose cars are gone', { carIds: `${GONE},${GONE - 1}` }, false, 'These cars are no longer on sale', true],
  ['without a target', {}, false, undefined, true],
])('a notification %s says so, and counts as read only when there is no more to see', async (...row) => {
  const [, payload, isFailing, told, isRead] = row;
  const setLoading = jest.fn();
  // An answer kept from an earlier test would hide the fault.
  AlgoliaManager.sharedInstance.clearCache();
  if (isFailing) await backend.fault({ path: 'queries', status: 400, times: 1 });

  const wasRead = await manager.handleNotificationNavigation(
    { ...payload, notification_push_id: 3 } as PushPayload,
    setLoading,
  );
  // The read mark and the search failure alert are started without being awaited, so they get a
  // moment to arrive.
  await new Promise((done) => setTimeout(done, 50));

  const { title = '', message = '' } = alert.current() ?? {};
  if (told) expect(`${title} ${message}`).toContain(told);
  else expect(alert.current()).toBeUndefined();
  expect(wasRead).toBe(isRead);
  expect(await backend.requests('update-notification-status')).toHaveLength(isRead ? 1 : 0);
  expect(setLoading.mock.calls.flat()).toEqual([true, false]);
  expect(navigate).not.toHaveBeenCalled();
  while (alert.current()) alert.close();
});

test.each([
  ['notifications', { screenName: 'Detail', car: ON_SALE }, { carIds: `${SOLD}` }, 'FeaturedListing'],
  ['links', { deepLink: CAR_LINK }, { screenName: 'Detail', car: ON_SALE }, 'CarDetail'],
])('of two %s under way, the later one opens', async (_, first, second, screen) => {
  // Both run up to their first wait in array order, so the second one's `beginArrival` comes last
  // and the first finds itself outdated after its fetch.
  await Promise.all([first, second].map((payload) => opened(payload)));
  expect(navigate.mock.calls).toEqual([[screen, expect.anything()]]);
});

test('a seller’s message leaves its car for the Sell tab', async () => {
  expect(await opened({ screenName: 'sellerLogin', car: 10_001 })).toEqual([['label_sell']]);
  expect(await storage.getObject('notificationParams')).toEqual({ car: '10001', subScreenName: '' });
});

test('after a change of language the launch message is only marked read; at any other start it is followed', async () => {
  jest
    .spyOn(push, 'getLaunchMessage')
    .mockResolvedValue({ screenName: 'SellFlow1', notification_push_id: '3' });
  jest.mocked(incomingLinks.getLaunchURL).mockResolvedValue(null);
  // The listener comes first because it reads the restart flag that `takeLaunchLink` clears; the
  // second start therefore finds none.
  const start = () => Promise.all([manager.initNotificationsListener(), takeLaunchLink()]);

  await storage.set('LANGUAGE_CHANGED_FROM_MORE_SCREEN', 'true');
  await start();
  expect(await backend.received('update-notification-status', 1)).toMatchObject([
    { body: { notification_id: 3, status: 1 } },
  ]);
  expect(navigate).not.toHaveBeenCalled();

  await start();
  expect(navigate.mock.calls).toEqual([['Sell1']]);
  expect(StateStore.getState().appUpdateReducer.isAppUpdateLoading).toBe(2);
  expect(await storage.get('HOME_SCREEN_APP_TOUR')).toBe('done');
});

test('the first token stays, while the registered one follows the service', async () => {
  await storage.multiSet({
    fcmToken: 'first',
    userDefaultsFCMRegisteredKey: 'first',
    SHOULD_RE_REGISTER_FROM_FIREBASE_TOPIC: 'true',
  });
  await configureNotification();
  // `configureNotification` starts the same registration without waiting for it; this call is
  // awaited, so that the result is there to read.
  await manager.updatePushNotificationFCMTokenOnGlobalTopic();
  expect(
    await storage.multiGet([
      'fcmToken',
      'userDefaultsFCMRegisteredKey',
      'SHOULD_RE_REGISTER_FROM_FIREBASE_TOPIC',
    ]),
  ).toEqual(['first', await push.getToken(), 'false']);
});
