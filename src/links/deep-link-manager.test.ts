/*
 * Sends links through the real router and reads where they lead from the mocked navigation
 * service. Search and backend are the local ones, so car and list links run through real queries,
 * while incoming links and the update state are mocked. Router, search and user state are shared
 * instances, so the set-up before each test puts back what the tests change. The last group goes
 * through the app's start instead of calling the router directly.
 */
import { useLocalBackend } from '@test/local-backend';
import { runAs } from '@test/run-as';
import { AppConstants } from '@/constants/app-constants';
import { NavigationService } from '@/navigation/navigation-service';
import { alert } from '@/platform/device/alert';
import { incomingLinks } from '@/platform/device/other-apps/incoming-links';
import { storage } from '@/platform/device/storage';
import { system } from '@/platform/device/system';
import { settings } from '@/platform/settings';
import { AlgoliaManager } from '@/search/algolia-manager';
import * as appUpdate from '@/store/app-update-state';
import { StateStore } from '@/store/state-store';
import { AuthenticationManager } from '@/store/user/authentication-manager';
import { DeepLinkManager } from './deep-link-manager';

jest.mock('@/platform/device/other-apps/incoming-links');
jest.mock('@/navigation/navigation-service');
jest.mock('@/store/app-update-state');

const backend = useLocalBackend();
const router = DeepLinkManager.sharedInstance;
const search = AlgoliaManager.sharedInstance;
const navigate = jest.mocked(NavigationService.navigate);

const CAR = 'uae/used-car/toyota/prado/2021';
const WRAPPER = 'https://links.rovendix.example/';

/**
 * Only the first "site/" is replaced, by the backend's address. Links that contain neither mark
 * pass unchanged.
 */
const onSite = (text: string) => text.replace('site/', settings.APP_API_URL).replace('HOST', hostOfSite());
const hostOfSite = () => new URL(settings.APP_API_URL).host;

beforeEach(async () => {
  const { ALGOLIA_APPLICATION_ID, ALGOLIA_API_KEY } = settings;
  runAs({ config: { ALGOLIA_APPLICATION_ID, ALGOLIA_API_KEY } });
  await search.initialize();
  // Clearing comes after the search is ready, so that just the link's own calls are counted.
  jest.clearAllMocks();
  // The automatic mock would return undefined, but an arrival calls the result as a function to
  // ask whether the user is still in the same place.
  jest.mocked(NavigationService.rememberPlace).mockReturnValue(() => true);
  system.os = 'android';
  AuthenticationManager.sharedInstance.userState = 'NewRegister';
});
// The start tests switch to fake timers, and the search set-up and the waits of other tests need
// real ones.
afterEach(() => jest.useRealTimers());

/**
 * Returns every navigation since the mocks were last cleared, so a second call in one test also
 * shows the first one's.
 */
async function opened(link: string) {
  await router.handleNavigation(onSite(link));
  return navigate.mock.calls;
}

// The language, the host and the wrapper may each be present or not, and the listings word may be
// escaped Arabic: the same kind of list must open.
test.each([
  ['site/en/dubai/used-cars/volkswagen/arteon', 'volkswagen arteon'],
  [`site/ar/dubai/${encodeURIComponent('حراج-السيارات')}/nissan`, 'nissan'],
  ['rovendix://en/dubai/used-cars/nissan', 'nissan'],
  ['rovendix://HOST/dubai/used-cars/nissan', 'nissan'],
  ['rovendix-adjust://ar/dubai/used-cars/nissan', 'nissan'],
  [`${WRAPPER}?apn=x&link=${encodeURIComponent('rovendix://dubai/used-cars/nissan')}&ibi=y`, 'nissan'],
])('%s replaces the search and opens the list', async (link, tag) => {
  // This filter and the stored limit below stand for an earlier search. Both must be gone
  // afterwards, or the link would show a narrowed list.
  search.bodyTypes = ['van'];
  await storage.set(AppConstants.EMI_MAX_USER_PREFERENCE, '3');

  expect(await opened(link)).toEqual([['Browse', { isFiltersSelected: true, REFRESH_FILTERS: 1 }]]);
  expect(NavigationService.resetToHome).toHaveBeenCalled();
  expect([search.makeModelTags, search.currentCityId, search.bodyTypes]).toEqual([[tag], ['3'], []]);
  expect(await storage.get(AppConstants.EMI_MAX_USER_PREFERENCE)).toBe('none');
});

// Among these are a malformed escape, a car path without its year, a car id that is no number,
// wrappers without a usable link, and schemes such as `javascript:` and `file:`.
test.each([
  '',
  'site/',
  'site/ar',
  'site/get-rovendix-app',
  'site/page?q=%E0%A4%A',
  'site/uae/used-car/toyota/50001-10001',
  `site/${CAR}/1-x,c`,
  'site/seller/offers?id=10001',
  `${WRAPPER}abcd?apn=x`,
  `${WRAPPER}?link=javascript:alert(1)`,
  'file:///etc/hosts',
  'https://',
  'no link at all',
])('"%s" opens nothing', async (link) => {
  expect(await opened(link)).toEqual([]);
  // A link that leads nowhere must leave the user on the current screen.
  expect(NavigationService.resetToHome).not.toHaveBeenCalled();
});

// Escapes inside a wrapper are undone exactly once: "%2526" becomes "%26", not "&", which would
// split the query. The word "used-cars" in another site's query does not make it a listings link.
test.each([
  ['site/ar/carvaluator?q=a%26b', 'site/ar/carvaluator?q=a%26b'],
  ['https://armada.example/en/story?about=used-cars', 'https://armada.example/en/story?about=used-cars'],
  ['rovendix://ar/newsroom/', 'site/ar/newsroom/'],
  [`${WRAPPER}?link=https%3A%2F%2Fa.example%2F%3Fq%3Da%2526b&apn=x`, 'https://a.example/?q=a%26b'],
])('%s opens as a web page', async (link, uri) => {
  expect(await opened(link)).toEqual([
    ['WebViewComponent', { uri: onSite(uri), title: '', forceNoParams: true }],
  ]);
});

// The place is the segment before "used-car", after any language. Escaped backslashes or no place
// at all give "uae". The link's "ar" does not reach the address, because the prefix follows the
// app's language.
test.each([
  ['dubai/used-car/sell', 'dubai'],
  ['ar/abu-dhabi/used-car/sell/toyota', 'abu-dhabi'],
  ['..%5C..%5Cadmin/used-car/sell', 'uae'],
  ['used-car/sell', 'uae'],
])('%s opens the sell page of %s', async (path, place) => {
  const uri = onSite(`site/${place}/used-car/sell?&apply_top_margin=true`);
  expect(await opened(`site/${path}`)).toEqual([['WebViewComponent', { uri, title: 'sell_car' }]]);
});

describe('a car', () => {
  // Builds the expected navigation. Only the id of the car data is compared, and as a number
  // although the link carries text.
  const car = (carID: unknown, subScreen: string, source: string) => [
    ['CarDetail', { data: expect.objectContaining({ carID }), subScreen, source }],
  ];

  test('on sale opens with the action that the link names', async () => {
    expect(await opened(`site/${CAR}/50001-10001/test-drive`)).toEqual(car(10_001, 'test-drive', 'Push'));
  });

  test('that is sold opens without it', async () => {
    // The car is looked up in the search, so no id has to be fixed here.
    const [sold] = await search.makeRequestWithFilters(0, 'inspectionStatus=13');
    const link = encodeURIComponent(`rovendix://${CAR}/1-${sold?.carID}/make-offer`);
    // The action "make-offer" is dropped for a sold car, and the source tells that the link came
    // in a wrapper.
    expect(await opened(`${WRAPPER}?link=${link}&apn=x`)).toEqual(car(sold?.carID, '', 'Dynamic_Link'));
  });

  // A car that the search does not know may have been published just now.
  test.each([
    [99_999, 'make-offer'],
    [10_199, ''],
  ])('that is not on sale (%i) opens its page, which says so', async (carID, subScreen) => {
    expect(await opened(`site/${CAR}/1-${carID}/make-offer`)).toEqual(car(carID, subScreen, 'Push'));
  });

  test('does not open when the search fails, which is told, or over a later link', async () => {
    // The fault applies once, so the searches further down succeed.
    await backend.fault({ path: 'queries', status: 400, times: 1 });
    expect(await opened(`site/${CAR}/50001-10001`)).toEqual([]);
    // The alert may appear only after the navigation call has returned.
    await new Promise((done) => setTimeout(done, 50));
    expect(alert.current()?.message).toContain('We couldn’t load this car’s details');
    alert.close();

    // Both start together. The car must wait for its search, and by then the web page is the
    // latest arrival, so the car is dropped. The mocked place check always agrees, so being the
    // latest decides alone.
    await Promise.all([opened(`site/${CAR}/50002-10002`), opened('https://a.example/')]);
    expect(navigate.mock.calls.map(([name]) => name)).toEqual(['WebViewComponent']);
  });
});

// The same login link leads a Seller to the sell tab without a token, but a LoggedIn user to the
// home screen with it. A page without a token passes an empty one, and extra query pairs are left
// out.
test.each([
  ['Seller', 'offers?id=5&utm=x', ['SellerPortalBottom', { carId: '5', subScreenName: 'offers' }]],
  ['Seller', 'login?token=abc', ['label_sell', {}]],
  ['LoggedIn', 'login?token=abc&utm_id=7', ['HomeScreen', { magicLinkToken: 'abc' }]],
  ['NewRegister', 'ads', ['HomeScreen', { magicLinkToken: '' }]],
] as const)('for a user in state %s, seller/%s', async (userState, page, call) => {
  AuthenticationManager.sharedInstance.userState = userState;
  expect(await opened(`site/seller/${page}`)).toEqual([call]);
  // Where a token is expected, the store must hold the same one as the navigation parameters.
  if ('magicLinkToken' in call[1]) {
    expect(StateStore.getState().authReducer).toMatchObject({ ...call[1], isMagicLink: true });
  }
});

describe('the start', () => {
  const PAGE = 'https://a.example/page';

  async function launch(url: string | null) {
    // One test launches twice, so each launch must count its own calls only.
    jest.clearAllMocks();
    // Fake timers must be in place before the router starts, or its delays would run in real time.
    jest.useFakeTimers();
    jest.mocked(incomingLinks.getLaunchURL).mockResolvedValue(url);
    await router.initDeepLinkListeners();
    // The async form also lets promises settle between timers, which the chain from launch address
    // to navigation needs.
    await jest.advanceTimersByTimeAsync(1500);
    return {
      gate: jest.mocked(appUpdate.setAppUpdateLoadingState).mock.calls.flat(),
      pages: navigate.mock.calls.map(([, params]) => (params as { uri: string }).uri),
    };
  }

  // The gate gets 1 without a link and 2 with one, even if that link opens nothing. On Android
  // everything from `moe_app_id` on is cut, "b=2" included, while iOS keeps it. An `fb:` link
  // opens its unescaped target without `fbclid`.
  test.each([
    ['android', null, 1, []],
    ['android', `${PAGE}?a=1&moe_app_id=7&b=2`, 2, [`${PAGE}?a=1`]],
    ['ios', `${PAGE}?moe_app_id=7`, 2, [`${PAGE}?moe_app_id=7`]],
    ['ios', `fb://open?target_url=${encodeURIComponent(`${PAGE}?fbclid=1`)}`, 2, [PAGE]],
    ['ios', 'fb://open?target_url=%E0', 2, []],
    ['ios', 'fb://open', 2, []],
  ] as const)('on %s by %s', async (os, url, gate, pages) => {
    system.os = os;
    // The one-element list also proves that the gate is set exactly once per start.
    expect(await launch(url)).toEqual({ gate: [gate], pages });
  });

  test("by a dynamic link skips Home's tour", async () => {
    expect(await launch(`${WRAPPER}?link=${PAGE}`)).toEqual({ gate: [2], pages: [PAGE] });
    // The tour is marked as done, so it cannot cover the page that the link opened.
    expect(await storage.get(AppConstants.HOME_SCREEN_APP_TOUR)).toBe('done');
  });

  test('after the language page follows no link, and the next one does', async () => {
    // The mark works for one start: the first launch uses it up, and the second follows its link
    // as usual.
    await storage.set(AppConstants.LANGUAGE_CHANGED_FROM_MORE_SCREEN, 'true');
    expect(await launch(`${WRAPPER}?link=${PAGE}`)).toEqual({ gate: [1], pages: [] });
    expect(await launch(PAGE)).toEqual({ gate: [2], pages: [PAGE] });
  });
});
