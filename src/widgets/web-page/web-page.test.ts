import { useFakeFetch } from '@test/fake-fetch';
import { runAs } from '@test/run-as';
import { isOwnSite } from '@/links/address';
import { system } from '@/platform/device/system';
import { analyticsJournal, engagementJournal } from '@/platform/services/events/event-journals';
import { walletStandIn } from '@/platform/services/wallet';
import { settings } from '@/platform/settings';
import { AuthenticationManager } from '@/store/user/authentication-manager';
import { handleOnMessageEvent } from './page-messages';
import { generateUri, getURLWithGenericParams } from './rules';
import { signInFromPage } from './use-page-sign-in';

const server = useFakeFetch();
const SITE = 'http://localhost:4400';
const APP = 'platform=ANDROID&app_version=1.0.0';
const checkout_api_keys = { qa_checkout_api_public_key: 'qa', live_checkout_api_public_key: 'live' };

beforeEach(() => {
  runAs({ config: { checkout_api_keys } });
  system.os = 'android';
  Object.assign(walletStandIn, { hasCard: true, answer: () => true, requests: [] });
});

/**
 * Plays a page that posts one message. A string goes in unchanged, which allows broken JSON; an
 * object is serialised first. It waits for the handler to finish, so a payment reply is already in
 * `post` when the host is returned.
 */
async function hear(message: object | string, origin = SITE) {
  const host = { goBack: jest.fn(), holdSignIn: jest.fn(), post: jest.fn() };
  await handleOnMessageEvent(typeof message === 'string' ? message : JSON.stringify(message), origin, host);
  return host;
}

// An address that ends in `?` gets `?&`, since a question mark is already there. In the fifth row
// the text before `@` is user information and the host is `evil.example`; in the sixth the port
// becomes 44001. Neither is the app's own site, so the token is left out while platform and
// version are still added.
test.each([
  [`${SITE}/sell?`, 'T', false, `${SITE}/sell?&auth_token=T&${APP}`],
  [`${SITE}/sell?a=1#top`, 'a&b', false, `${SITE}/sell?a=1&auth_token=a%26b&${APP}#top`],
  [`${SITE}/news/`, '', false, `${SITE}/news/?${APP}`],
  [`${SITE}/sell?`, 'T', true, `${SITE}/sell?`],
  [`${SITE}@evil.example/?`, 'T', false, `${SITE}@evil.example/?&${APP}`],
  [`${SITE}1/?`, 'T', false, `${SITE}1/?&${APP}`],
])('%s with the token "%s", forceNoParams %s', (uri, token, isForced, loaded) => {
  expect(getURLWithGenericParams(generateUri(uri, token, isForced), isForced)).toBe(loaded);
});

// The setting is a comma-separated list, matched on the exact host without regard to case. A port
// counts too: `pay.rovendix.example` is listed with 8443 and does not match without it. A listed
// name that is only the beginning of a longer host, or stands before an `@`, does not match
// either.
test.each([
  ['www.rovendix.example, pay.rovendix.example:8443', 'https://WWW.rovendix.example/sell', true],
  ['www.rovendix.example, pay.rovendix.example:8443', 'https://pay.rovendix.example:8443', true],
  ['www.rovendix.example, pay.rovendix.example:8443', 'https://pay.rovendix.example', false],
  ['www.rovendix.example', 'https://rovendix.example', false],
  ['www.rovendix.example', 'https://www.rovendix.example.evil.example', false],
  ['www.rovendix.example', 'https://www.rovendix.example@evil.example', false],
  ['www.rovendix.example', 'null', false],
])('of a site on %s the page %s is ours: %p', (SITE_HOSTS, page, isOurs) => {
  Object.assign(settings, { SITE_HOSTS, APP_API_URL: 'https://api.rovendix.example/' });
  expect(isOwnSite(page)).toBe(isOurs);
  // The same page over plain http is never the app's own here, even when its host is listed.
  expect(isOwnSite(page.replace('https:', 'http:'))).toBe(false);
  // The other tests count SITE as the app's own, so the API address is pointed back at it.
  Object.assign(settings, { APP_API_URL: `${SITE}/` });
});

// `null` and `[]` are valid JSON without a name, and 7 is a name of the wrong type. Each must
// leave both the host's mocks and the analytics journal untouched.
test.each(['', 'null', '[]', '{', '{"event_name":"other"}', '{"event_name":7}'])(
  'ignores %s',
  async (text) => {
    const host = await hear(text);
    expect([...Object.values(host).flatMap(({ mock }) => mock.calls), ...analyticsJournal.entries]).toEqual(
      [],
    );
  },
);

test('a page signs its user in, unless somebody has signed in since', async () => {
  const auth = AuthenticationManager.sharedInstance;
  const body = { response: { status: 'success', data: { userID: '7', token: 'from the page' } } };
  server.answer({ body });
  await signInFromPage('from the page');
  expect(auth.token).toBe('from the page');

  // Not awaited yet: the token changes while the session request is under way. `signInFromPage`
  // noted the earlier token when it was called, sees a different one after the reply and gives up
  // without overwriting it.
  const late = signInFromPage('from the page');
  await auth.replaceToken('newer');
  await late;
  expect(auth.token).toBe('newer');
});

test('a reservation is reported without the buyer in the clear', async () => {
  await hear({ event_name: 'Reserve_Car_Success', buyer_phone: ' ABC ', Car_Year: 2020 });
  // `ba7816bf` begins the SHA-256 of `abc`, so this also shows that ` ABC ` is trimmed and put in
  // lower case before it is hashed.
  const fields = { buyer_phone: expect.stringMatching(/^ba7816bf/), Car_Year: 2020 };
  // The message has no email, and its absence must be reported as null, not as the hash of an
  // empty text.
  expect(analyticsJournal.entries).toMatchObject([
    { name: 'Reserve_Car_Success', params: { ...fields, email: null } },
  ]);
  expect(engagementJournal.entries).toMatchObject([{ name: 'Reserve_Car_Success', attributes: fields }]);
});

test("a foreign page's reservation is no conversion", async () => {
  await hear({ event_name: 'Reserve_Car_Success' }, 'https://foreign.example');
  expect(engagementJournal.entries).toEqual([]);
});

describe('the wallet', () => {
  const PRESS = { event_name: 'gpay_button_pressed' };

  test.each([
    ['production', 'live'],
    ['staging', 'qa'],
  ])("of a %s build is asked with the key '%s', and its token goes to the page", async (mode, key) => {
    settings.MODE = mode;
    const { post } = await hear(PRESS);
    expect(walletStandIn.requests).toMatchObject([
      {
        cardPaymentMethod: { tokenizationSpecification: { gateway: 'checkoutltd', gatewayMerchantId: key } },
        transaction: { totalPrice: '1.0', currencyCode: 'AED' },
      },
    ]);
    expect(post.mock.calls).toEqual([
      [{ dataKey: 'xlvlmsDpsKbnzpXpkvpnmv', googlePaySignature: `stand-in:${key}` }, SITE],
    ]);
  });

  // The last column counts the requests that reached the wallet. The first three cases stop before
  // that; closing the sheet comes after it, hence 1. `runAs()` without a config leaves no gateway
  // key, so building the request throws and the wallet is not asked.
  test.each([
    ['on iOS', () => Object.assign(system, { os: 'ios' }), 0],
    ['without a card', () => Object.assign(walletStandIn, { hasCard: false }), 0],
    ["without the gateway's key", () => runAs(), 0],
    ['when its sheet is closed', () => Object.assign(walletStandIn, { answer: () => false }), 1],
  ])('tells the page nothing %s', async (_case, arrange, sheets) => {
    arrange();
    expect((await hear(PRESS)).post).not.toHaveBeenCalled();
    expect(walletStandIn.requests).toHaveLength(sheets);
  });
});
