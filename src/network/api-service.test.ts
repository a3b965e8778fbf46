/*
 * Runs the whole client against a fake fetch and pins down both directions of its traffic. One
 * table gives a reply body and the settled result that the operation makes of it, another gives an
 * operation and the fields it must send. The tests share one client, because `sharedInstance`
 * creates it once and keeps it, so the push token stored by the first test is there for those that
 * follow. Operations that nobody waits for are given time with `settle` before their requests are
 * looked at.
 */
import { settle, useFakeFetch } from '@test/fake-fetch';
import { storage } from '@/platform/device/storage';
import { push } from '@/platform/services/push';
import { settings } from '@/platform/settings';
import { ApiService } from './api-service';

const server = useFakeFetch();
/**
 * A function rather than a constant: the first read creates the client, which asks for the push
 * token at once, and that must not happen before the first test has replaced `getToken`.
 */
const api = () => ApiService.sharedInstance;
const PUSH_TOKEN = 'push-token';

// Runs first: once the client has a push token it keeps it.
test('without a push token, what needs one is not sent until it can be fetched', async () => {
  const getToken = jest.spyOn(push, 'getToken').mockRejectedValue(new Error('No service'));
  // Returns nothing to wait for, hence the `settle` below. Without a token the log entry is
  // dropped, while the alerts request rejects under the name of the token request.
  api().trackUserActions('', 'appOpen');
  await expect(api().getAlertsForCurrentDevice()).rejects.toMatchObject({ request: 'app-fcm-token' });
  await settle();
  expect(server.requests).toEqual([]);

  getToken.mockResolvedValue(PUSH_TOKEN);
  await api().getAlertsForCurrentDevice(true);
  expect(server.last.body).toMatchObject({ Uid: PUSH_TOKEN, update_fcm: 1 });
  // The alerts request fetched the token for its own use and did not store it. Storing is left to
  // the device log, which the next call sets off.
  expect(api().firebaseToken).toBe('');

  // The id 0 must arrive, under both spellings: the fields are added because of the action, not
  // because the id is truthy.
  api().trackUserActions(0, 'SellLead');
  await settle();
  expect(server.last.body).toMatchObject({ device_token: PUSH_TOKEN, inspection_id: 0, inspectionId: 0 });
  expect(api().firebaseToken).toBe(PUSH_TOKEN);
});

describe('what an operation makes of a reply', () => {
  // The form of a reply that is handed on undigested, with status and body; operations that unpack
  // theirs resolve with an inner part instead.
  const whole = (data: unknown) => ({ status: 200, data });
  // `done` and `failed` copy the entries of `Promise.allSettled`, so one table can hold results
  // and refusals alike.
  const done = (value: unknown) => ({ status: 'fulfilled', value });
  const failed = (reason: unknown) => ({ status: 'rejected', reason });
  const user = { token: 'session' };
  // A refusal that comes with status 200. Translations reject on it, while the carousel hands the
  // same body on as a success.
  const errorList = ['error', 'Invalid token'];
  // The capitals matter: the session accepts "SUCCESS", but the user's own offers and appointments
  // compare the case and give null.
  const loudSuccess = { response: { status: 'SUCCESS', data: { userID: '7' } } };

  // Columns: name, body of the reply, operation, settled outcome. The operations disagree on
  // purpose about the same kind of reply, since each keeps the form its callers read. An empty
  // body, for instance, rejects for the unread flags but gives {} for the ads.
  test.each<[string, unknown, () => Promise<unknown>, unknown]>([
    [
      'configuration',
      { a: 1 },
      () => api().getAppConfigs(),
      done({ request: 'app-config', data: whole({ a: 1 }) }),
    ],
    [
      'translations, refused',
      errorList,
      () => api().fetchTranslation(),
      failed({ request: 'app-translations', error: { response: whole(errorList) } }),
    ],
    [
      'carousel',
      errorList,
      () => api().getCarouselData(),
      done({ request: 'home-carousel-data', data: whole(errorList) }),
    ],
    ['session', loudSuccess, () => api().getUserSessionData('t'), done({ userID: '7' })],
    ['session, no JSON', 'Bad gateway', () => api().getUserSessionData('t'), failed({})],
    ['own offer, wrong case', loudSuccess, () => api().getCarDetailAppointmentAndOffer('t', 1), done(null)],
    [
      'sold cars',
      { ...loudSuccess, status_code: '200' },
      () => api().getRecentTransactionsData(),
      done({ userID: '7' }),
    ],
    ['sold cars, refused', { status_code: 500 }, () => api().getRecentTransactionsData(), failed({})],
    [
      'favourites, refused',
      { status: 'Fail' },
      () => api().fetchUserFavoriteCars(user),
      failed(whole({ status: 'Fail' })),
    ],
    ['appointments without a status', {}, () => api().fetchUpComingAppointments(user), done(whole({}))],
    [
      'cars of interest, refused',
      { response: { status: 'FAIL' } },
      () => api().fetchUserCarsOfInterest(user),
      failed(whole({ response: { status: 'FAIL' } })),
    ],
    ['unread flags, empty', '', () => api().getNotificationStatus(), failed(whole(''))],
    ['alerts, no JSON', 'Bad gateway', () => api().getAlertsForCurrentDevice(), done(undefined)],
    [
      'alerts whose lists are none',
      {
        response: {
          status: 'success',
          criterias: [{ criteriaId: 5, fuelType: '', carOptions: 1, colors: null }],
        },
      },
      () => api().getAlertsForCurrentDevice(),
      done({ status: 'success', criterias: [{ criteriaId: 5, fuelType: [], carOptions: [], colors: [] }] }),
    ],
    [
      'no list of alerts',
      { response: { status: 'success', criterias: '' } },
      () => api().getAlertsForCurrentDevice(),
      done({ status: 'success', criterias: [] }),
    ],
    [
      'own deals, of which there are none',
      { response: { status: 'success', data: { appointment: [], price_offer: {} } } },
      () => api().getCarDetailAppointmentAndOffer('t', 1),
      done({ appointment: undefined, price_offer: undefined }),
    ],
    [
      'a published ad without badges and market figures',
      { status: 200, response: { cars: [], badges: [], guidance: null, buyerOffers: '', dismissed: '0' } },
      async () => (await api().getSellerPortalFromCarId(1, 't')).data.response,
      done({ cars: [], badges: undefined, guidance: undefined, buyerOffers: [], dismissed: false }),
    ],
    [
      'a published ad whose price comes without its record',
      { status: 200, response: { adDetailsData: { trim: { text: 'GXR' }, advertisingPrice: 95_000 } } },
      async () => (await api().getSellerPortalFromCarId(1, 't')).data.response,
      done({ adDetailsData: { trim: { text: 'GXR' }, advertisingPrice: { text: '95000' } } }),
    ],
    [
      'an ad that is under creation no more',
      { prePublishing: '0' },
      async () => (await api().getPrePublishedCarDetails('t', 1)).data,
      done({ prePublishing: false }),
    ],
    [
      'a car that never cost more, with an encoded message',
      { car: { old_price: 0, whatsapp_message: 'Hello%2C%20100%25', whatsapp_message_v2: 'Now 10%20 off' } },
      async () => (await api().getCarDetail(1))?.car,
      done({ old_price: '', whatsapp_message: 'Hello, 100%', whatsapp_message_v2: 'Now 10%20 off' }),
    ],
    [
      'a change, with its status as a number',
      { status: 200 },
      () => api().publishAd('t', 1),
      done({ status: '200' }),
    ],
    [
      'a test drive, refused with status 200',
      { status: 'fail' },
      () => api().bookTestDrive({ type: 'test_drive', carID: 1 }),
      failed(expect.objectContaining({ response: whole({ status: 'fail' }) })),
    ],
    [
      'a price alert, refused with status 200',
      { response: { status: 'fail' } },
      () => api().subscribeToPriceDropNotification({ carID: 1 }),
      failed(expect.objectContaining({ response: whole({ response: { status: 'fail' } }) })),
    ],
    ['ads, empty', '', () => api().fetchMyAdsData(''), done({})],
    ['car with a message', { message: 'Gone' }, () => api().getCarDetail(1), done(null)],
    [
      'sell text, none',
      {},
      () => api().getSellCarText(),
      done(expect.objectContaining({ faqs: expect.any(Array) })),
    ],
  ])('%s', async (_, body, operation, outcome) => {
    server.answer({ body });
    // `toEqual` treats a key that is undefined like one that is absent, so `badges: undefined`
    // shows that the null or empty list is gone, not that the key remains.
    expect(await Promise.allSettled([operation()])).toEqual([outcome]);
  });

  test('a failed request keeps the form that its caller expects', async () => {
    server.answer({ status: 500 });
    const error = { response: { status: 500 } };
    // Callers tell start-up requests apart by `request`, so it must survive a failure. The session
    // is compared strictly, as its reason has to be an empty object with no trace of the status.
    await expect(api().getAppConfigs()).rejects.toMatchObject({ request: 'app-config', error });
    await expect(api().getRecentTransactionsData()).rejects.toMatchObject({ error });
    await expect(api().getUserSessionData('t')).rejects.toStrictEqual({});
  });
});

describe('what an operation sends', () => {
  // Has no `minPrice`, which must go out as 0. Lists are sent as text joined by commas, so the
  // empty `bodyStyles` becomes an empty string.
  const alert = {
    makeModels: ['toyota:land cruiser', 'nissan'],
    bodyStyles: [],
    maxPrice: 90_000,
    alert: true,
  };

  // The last column names only the fields that matter; others may be sent too. Note the two uses
  // of "none": a guest's cancellation sends it as the phone, whereas the car overview turns it
  // into an empty one. A lead's own token gives way to the one from the settings.
  test.each<[string, () => unknown, object]>([
    [
      'no favourites',
      () => api().savingFavouriteCarsToDataBaseWithFavouriteCarIdsArray([]),
      { carIds: [{ id: '-1' }], phone: '' },
    ],
    [
      'an alert',
      () => api().addAlertsForCurrentDevice([alert], 1),
      {
        Phone: '',
        wishlists: [
          {
            makeModels: 'toyota:land cruiser,nissan',
            bodyStyles: '',
            minPrice: 0,
            maxPrice: 90_000,
            is_active: 1,
            auto_created: 1,
          },
        ],
      },
    ],
    [
      'a guest’s price alert',
      () => api().subscribeToPriceDropNotification({ carId: 5, phone: '509' }),
      { cars: 5, phone: '509', price: '' },
    ],
    ['its cancellation', () => api().unsubscribeFromPriceDropNotification(5), { cars: 5, phone: 'none' }],
    [
      'a car for nobody',
      () => api().getCarDetailOverview(5, 'none', 1),
      { phone: '', carId: '1', version: 'v4' },
    ],
    ['a read mark', () => api().updateNotificationStatus('007'), { notification_id: 7, status: 1 }],
    [
      'a payment',
      () => api().makeInspectionFeePayment('card', '12', '208.95'),
      { inspectionId: 12, price: 208.95 },
    ],
    [
      'a lead',
      () => api().sellLead({ token: 'own', make: 'Kia' }),
      { token: settings.SELL_API_TOKEN, make: 'Kia' },
    ],
  ])('%s', async (_, operation, sent) => {
    await operation();
    // Some operations do not return the promise of their request, so waiting for the operation
    // alone could look too early.
    await settle();
    // Query and body are merged because endpoints differ in where they take their values; on a
    // shared name the body's value wins.
    expect({ ...server.last.query, ...server.last.body }).toMatchObject(sent);
  });

  test('a signed-in user’s stored phone, whatever the request says', async () => {
    // The stored token is what makes the user signed in. The same call without it, in the table
    // above, sends the 509 it was given.
    await storage.multiSet({
      userDefaultsToken: 'session',
      userDefaultsBookTestDrivePhoneNumber: '501234567',
    });
    await api().subscribeToPriceDropNotification({ carId: 5, phone: '509' });
    expect(server.last.body.phone).toBe('501234567');
  });

  test('no read mark for an id that is no number', async () => {
    // `parseInt` would read "7a" as 7 and mark another notification as read. Leading zeros are
    // fine: "007" is sent as 7 in the table above.
    await expect(api().updateNotificationStatus('7a')).rejects.toThrow('not a valid integer');
    expect(server.requests).toEqual([]);
  });

  // Unescaped, the first id would climb to another endpoint, and the # of the last would turn the
  // query into a fragment and lose `version`. For ".." percent-encoding is not enough, because URL
  // parsing treats %2e%2e as a step up as well.
  test.each(['../../user/logout?', '..', '1#'])('the id %s stays inside its path', async (id) => {
    await api().getCarDetailOverview(id);
    expect(server.last.url.pathname).toMatch(/^\/detailapi\/view\/[^/]+$/);
    expect(server.last.query.version).toBe('v4');
  });

  test('a start-up failure with its message, but not its credentials', async () => {
    api().logSplashScreenApiFailures('config', { network_error: new Error('GET /config?token=abc') });
    await settle();
    // The message travels as JSON text inside the body. An Error turns into {} under
    // `JSON.stringify`, so its message has to be copied out before, and the token in it blanked.
    expect(JSON.parse(String(server.last.body.message))).toMatchObject({
      api: 'config',
      error: { network_error: { message: 'GET /config?token=[redacted]' } },
    });
  });

  test('a photo, with its car and section in the query', async () => {
    await api().uploadImage(
      { path: 'blob:photo', mime: 'image/jpeg', modificationDate: '17' },
      '5&x=1',
      'warranty-',
    );
    // Exactly two keys: an unescaped & in the car's id would have produced a third, x.
    expect(server.last.query).toEqual({ carId: '5&x=1', imageSection: 'warranty-' });
    expect(Object.keys(server.last.body).slice(0, 3)).toEqual(['image', 'carId', 'language_id']);
    // The name is the modification date, further digits and the extension taken from the mime
    // type: 17…, then .jpeg.
    expect(server.last.body.image).toMatchObject({
      type: 'image/jpeg',
      name: expect.stringMatching(/^17\d+\.jpeg$/),
    });
  });
});

test('a cancelled estimate still calls back, with "Error"', async () => {
  // Rejects as the real fetch does when its signal is already aborted, and answers otherwise.
  jest.mocked(fetch).mockImplementation(async (_, init) => {
    init?.signal?.throwIfAborted();
    return Response.json({ fairValue: '45,000' });
  });
  const [first, second] = [jest.fn(), jest.fn()];
  api().getFairValue({ make: 'Kia' }, 1000, first).cancel();
  api().getFairValue({ make: 'Kia' }, 2000, second);
  await settle();
  // Compares the full list of calls, so each callback must have run exactly once. The second
  // estimate shows that cancelling one leaves the other alone.
  expect(first.mock.calls).toEqual([[undefined, 'Error']]);
  expect(second.mock.calls).toEqual([[{ fairValue: '45,000' }]]);
});
