/*
 * Exercises the request wrappers against a fake server, checking what arrives there and how
 * failures come back. The first tests pin down which value wins when caller and common parameters
 * share a name, then encoding and headers. The later ones cover failed replies, the timeout,
 * deleted sellers and the shared offline alert, where fake timers stand for the waiting. Storage,
 * the crash journal and the alert are read directly to see the side effects.
 */
import { settle, useFakeFetch } from '@test/fake-fetch';
import { NavigationService } from '@/navigation/navigation-service';
import { alert } from '@/platform/device/alert';
import { connectivity } from '@/platform/device/connectivity';
import { storage } from '@/platform/device/storage';
import { crashJournal } from '@/platform/services/crash-journal';
import { settings } from '@/platform/settings';
import { ApiService } from './api-service';
import {
  performDeleteRequestWithHeaders,
  performGetRequest,
  performGetRequestWithOutHeaders,
  performPostRequest,
  performPostRequestForImageWithoutHeaders,
  performPostRequestWithoutHeaders,
  performPutRequest,
} from './network-manager';
import type { QueryParams } from './wire';

const server = useFakeFetch();
const url = 'https://api.test/cars';

const signIn = () =>
  storage.multiSet({
    userDefaultsToken: 'stored-token',
    userId: '7',
    userDefaultsBookTestDrivePhoneNumber: '501234567',
    userDefaultsBookTestDriveUserName: 'Sara Ali',
  });

/**
 * Keyed by name, so that a table row can choose its wrapper and still print readably.
 */
const wrappers = {
  get: (params: QueryParams) => performGetRequest({ url, params }),
  bareGet: (params: QueryParams) => performGetRequestWithOutHeaders({ url, params }),
  post: (data: QueryParams) => performPostRequest({ url, data }),
  barePost: (data: QueryParams) => performPostRequestWithoutHeaders({ url, data }),
};

// `inspectionId` is expected back as `car_inspection_id`, the name under which the common
// parameters carry it.
describe('the common parameters', () => {
  const own = { authToken: 'own-token', language_id: '2', app_os: 'OWN', inspectionId: '55' };

  // The columns after the given values are the expected token, language, system and phone. An own
  // token normally empties the phone; `bareGet` ignores that token as a hint, so the stored phone
  // goes along even when `preferSentParams` lets the sent token win. In the last row the empty
  // token and language count as absent, which brings back 'stored-token' and '1'.
  test.each([
    ['get', own, 'own-token', '2', 'ANDROID', ''],
    ['bareGet', own, 'stored-token', '1', 'ANDROID', '501234567'],
    ['bareGet', { ...own, preferSentParams: true }, 'own-token', '2', 'OWN', '501234567'],
    ['post', own, 'own-token', '1', 'ANDROID', ''],
    ['barePost', own, 'own-token', '2', 'ANDROID', ''],
    ['barePost', { ...own, authToken: '', language_id: '' }, 'stored-token', '1', 'ANDROID', '501234567'],
  ] as const)('%s with %j', async (wrapper, given, authToken, language_id, app_os, user_phone) => {
    await signIn();
    await wrappers[wrapper](given);
    const { method, query, body } = server.last;
    expect(method === 'GET' ? query : body).toMatchObject({
      authToken,
      language_id,
      app_os,
      user_phone,
      car_inspection_id: '55',
    });
  });

  // Name and phone stay in storage here, so their empty values show that a missing token is enough
  // to withhold them. The exact text also fixes the order and shows that an unknown address leaves
  // no field behind.
  test('come in their order, and say nothing of a user who has signed out', async () => {
    await signIn();
    await storage.multiRemove(['userDefaultsToken', 'userId']);
    await performGetRequestWithOutHeaders({ url });
    expect(server.last.url.search).toBe(
      '?language_id=1&user_id=&authToken=&app_region=UAE&app_version=1.0.0-0&app_os=ANDROID&user_fcm_token=' +
        '&user_location=UAE&user_phone=&user_name=&user_email=&car_inspection_id=',
    );
  });

  // The number 55 arrives as '55' because form fields are appended as texts.
  test('follow the fields of an upload, with the address once it is known', async () => {
    jest.spyOn(connectivity, 'getIPAddress').mockResolvedValue('10.0.0.8');
    await performPostRequestForImageWithoutHeaders({ url, data: new FormData(), inspectionId: 55 });
    expect(server.last.body).toMatchObject({ user_IP_address: '10.0.0.8', car_inspection_id: '55' });
    // A Content-Type set here would lack the boundary that the form needs.
    expect(server.last.headers).toEqual({});
  });
});

// The `&`, `=`, `?`, `#`, Arabic letters and trailing space would each break or change an
// unencoded query. The undefined value must not arrive at all.
test('a query arrives as it was given, after the one that the address already has', async () => {
  await performPostRequest({
    url: `${url}?carId=1`,
    params: { 'a&b': 'x=1&y?#سيارة ', none: undefined },
    data: {},
  });
  expect(server.last.query).toEqual({ carId: '1', 'a&b': 'x=1&y?#سيارة ' });
});

// The four requests are compared in the order they were sent, so index 2 below is the PUT. Its
// body holds just the price, which shows that no common parameters were added.
test('given headers replace the secret; PUT and DELETE carry only the session', async () => {
  const json = { 'Content-Type': 'application/json' };
  await performPostRequest({ url, data: {} });
  await performPostRequest({ url, data: {}, headers: { version: 'v3' } });
  await performPutRequest(url, { price: 1 }, { accessToken: 'a', uid: 'u' });
  await performDeleteRequestWithHeaders(url);
  expect(server.requests.map(({ headers }) => headers)).toEqual([
    { ...json, secretKey: settings.REQUEST_SECRET },
    { ...json, version: 'v3' },
    { ...json, 'access-token': 'a', uid: 'u' },
    {},
  ]);
  expect(server.requests[2]?.body).toEqual({ price: 1 });
});

describe('a failure', () => {
  test('keeps the reply for the caller, and is reported without any credential', async () => {
    await signIn();
    // The reply brings a new token and repeats two known credentials inside a sentence, where
    // removing fields by name would not reach them.
    const body = { token: 'fresh-token', message: 'stored-token may not use hunter22' };
    server.answer({ status: 500, body });

    // The caller gets the reply unredacted; the redaction concerns the report alone.
    await expect(
      performPostRequest({ url, params: { token: 'query-token', page: 2 }, data: { password: 'hunter22' } }),
    ).rejects.toMatchObject({ response: { status: 500, data: body } });

    expect(crashJournal.entries).toMatchObject([
      {
        message: 'Error : network-manager: performPostRequest()',
        metadata: { params: { page: 2, user_id: '7' }, response: { status: 500 } },
      },
      { kind: 'report', message: 'MANUALLY_ERROR_LOGGED' },
    ]);
    // Searching the whole journal as text covers nested places too. `-token` matches the stored,
    // the fresh and the query token at once.
    expect(JSON.stringify(crashJournal.entries)).not.toMatch(
      new RegExp(`-token|hunter22|${settings.REQUEST_SECRET}`),
    );
  });

  // Leading white space and letter case do not hide a page, while a fragment such as `<b>` or an
  // empty reply is accepted. A GET may return a page, as it changes nothing.
  test.each([
    ['post', '<!DOCTYPE html><title>Maintenance</title>', 'fails'],
    ['post', '\n<html lang="ar">', 'fails'],
    ['post', '<b>Saved</b>', 'succeeds'],
    ['post', '', 'succeeds'],
    ['get', '<!doctype html>', 'succeeds'],
  ] as const)(
    'is a web page in answer to a change: a %s with the reply %j %s',
    async (wrapper, body, end) => {
      server.answer({ body });
      // Both outcomes become words, so that one assertion serves every row.
      const sent = wrappers[wrapper]({}).then(
        () => 'succeeds',
        () => 'fails',
      );
      expect(await sent).toBe(end);
    },
  );

  test('comes after 90 seconds without a reply', async () => {
    jest.useFakeTimers();
    // This fetch never answers and rejects when its signal aborts, so the timeout is the sole way
    // out.
    jest
      .mocked(fetch)
      .mockImplementation(
        (_, init) => new Promise((_, fail) => init?.signal?.addEventListener('abort', fail)),
      );
    const onFailure = jest.fn();
    wrappers.get({}).catch(onFailure);

    // One millisecond short of the limit nothing may have happened; the next step reaches 90,000.
    await jest.advanceTimersByTimeAsync(89_999);
    expect(onFailure).not.toHaveBeenCalled();
    await jest.advanceTimersByTimeAsync(1);
    expect(onFailure).toHaveBeenCalledWith(expect.objectContaining({ response: undefined }));
    // A timed-out request is not sent again.
    expect(fetch).toHaveBeenCalledTimes(1);
  });

  // The text 'false' marks a deleted seller, but the boolean does not. The fake server answers the
  // app-open log with the same 401, so a count of exactly one also proves that a refused log does
  // not start another.
  test.each([
    ['false', 1],
    [false, 0],
  ])(
    '401 with seller_active %j logs %i app opens, though the log is refused too',
    async (seller_active, opens) => {
      const resetToHome = jest.spyOn(NavigationService, 'resetToHome');
      server.answer({ status: 401, body: { seller_active } });
      await expect(wrappers.get({})).rejects.toMatchObject({ response: { status: 401 } });
      // The log is not awaited by the request that caused it, so it needs time to arrive before
      // being counted.
      await settle();
      expect(server.to('devices-tracking/log')).toHaveLength(opens);
      // Looks at the first call, since the refused log may lead to a reset as well.
      expect(resetToHome.mock.calls.at(0)).toEqual(opens ? [{ userDeleted: true }] : undefined);
    },
  );
});

describe('without a connection', () => {
  beforeEach(() => {
    jest.useFakeTimers();
    jest.spyOn(connectivity, 'isConnected').mockResolvedValue(false);
  });

  // The alert has two ways to close, and both must release the waiting requests.
  test.each([
    ['its button', () => alert.close(alert.current()?.buttons?.[0])],
    ['a tap beside it', () => alert.close()],
  ])('requests share one alert, and %s fails them all', async (_, close) => {
    // Both start within the 500 ms delay, so the alert may appear only with the final millisecond.
    const early = Promise.allSettled([wrappers.get({}), wrappers.post({})]);
    await jest.advanceTimersByTimeAsync(499);
    expect(alert.current()).toBeUndefined();
    await jest.advanceTimersByTimeAsync(1);
    expect(alert.current()).toMatchObject({ title: 'Connection error', buttons: [{ text: 'Ok' }] });

    // This one joins while the alert is already open. Waiting 1000 ms, twice the delay, gives a
    // mistaken second alert time to appear.
    const late = Promise.allSettled([wrappers.barePost({})]);
    await jest.advanceTimersByTimeAsync(1000);
    close();

    const failed = { reason: { message: 'Not connected to internet', networkRetry: true } };
    expect([...(await early), ...(await late)]).toMatchObject([failed, failed, failed]);
    expect(alert.current()).toBeUndefined();
    // Offline requests fail before anything is sent, and such a failure is not reported.
    expect([server.requests, crashJournal.entries]).toEqual([[], []]);
  });

  test.each([
    ['a silent request', () => performGetRequest({ url, params: {}, silentlyFail: true })],
    [
      'what the app sends on its own',
      () => ApiService.sharedInstance.trackAnalyticsEvents('home_view', {}, 1),
    ],
  ])('%s fails at once, without an alert', async (_, send) => {
    await expect(send()).rejects.toMatchObject({ networkRetry: true });
    // The alert is scheduled by a timer, so none pending means that none is coming.
    expect(jest.getTimerCount()).toBe(0);
  });
});
