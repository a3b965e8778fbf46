/*
 * Sends real requests to a test backend to check what the operations have in common: the
 * credential, the required fields and the method. The table `guarded` drives the first test, which
 * tries each row with the right credential, a wrong one, a misplaced one and, where the row has
 * fields, without them. The last test reads the configuration of both regions after one device has
 * chosen its language.
 */
import assert from 'node:assert/strict';
import { test } from 'node:test';
import { Endpoints } from '../../src/network/endpoints.ts';
import { expected } from '../expected-settings.ts';
import { useBackend } from '../test-backend.ts';

const backend = useBackend();
const { REQUEST_SECRET: secret } = expected;

/**
 * `fields` is left out where the operation needs none beyond its credential; the check for a 400
 * is then skipped.
 */
type Row = [
  method: 'GET' | 'POST',
  path: string,
  credential: 'field' | 'header',
  name: string,
  value: string,
  fields?: object,
];

/**
 * The fields must be good enough for a 200, so the ids have to name cars that the test world
 * knows: `ADD_FAVOURITE` would answer 404 to an unknown one.
 */
const guarded: Row[] = [
  ['GET', Endpoints.APP_CONFIG, 'field', 'token', secret],
  ['GET', Endpoints.GET_TRANSLATIONS, 'field', 'token', secret],
  ['GET', Endpoints.GET_CAROUSEL_DATA, 'header', 'secretkey', secret],
  ['POST', Endpoints.UPDATE_LANGUAGE, 'field', 'token', secret, { device_id: 'd', language_id: '2' }],
  ['GET', Endpoints.GET_USER_SESSION_DATA, 'field', 'secretkey', secret],
  ['GET', Endpoints.NOTIFICATION_STATUS, 'header', 'secretkey', secret],
  ['GET', 'detailapi/view/50001', 'field', 'secretKey', secret],
  ['GET', Endpoints.USER_FAVORITE_TRACK_PRICE_CARS, 'header', 'secretkey', secret],
  ['POST', Endpoints.ADD_FAVOURITE, 'header', 'secretKey', secret, { carIds: [{ id: '10001' }] }],
  ['POST', Endpoints.SUBSCRIBE_PRICE_DROP_ALERT, 'field', 'secretKey', secret, { cars: 10_001 }],
  ['POST', Endpoints.GET_USER_ALERTS, 'header', 'secretKey', secret, { device_id: 'd' }],
  ['GET', Endpoints.CAR_DETAIL_POST_PUBLISH, 'field', 'token', expected.SELLER_API_TOKEN],
  [
    'POST',
    Endpoints.TRACK_APP_OPEN,
    'field',
    'key',
    expected.USER_TRACKING_TOKEN,
    { user_action: 'appOpen', device_id: 'd' },
  ],
  [
    'POST',
    Endpoints.LOG_SPLASH_ERROR,
    'header',
    'secretKey',
    secret,
    { subject: 's', module: 'm', message: '{}' },
  ],
  [
    'POST',
    Endpoints.TRACK_ANALYTICS_EVENTS,
    'header',
    'secretKey',
    secret,
    { event_name: 'e', event_params: '{}', event_status: 1, service_id: 1 },
  ],
  [
    'POST',
    Endpoints.TRACK_CAPI_EVENT,
    'header',
    'secretKey',
    secret,
    { capi_data: { event_name: 'e', event_time: 1, action_source: 'MOBILE_APP' } },
  ],
  [
    'POST',
    Endpoints.RESTRICT_AD_UNIT_SIZE_ALERT,
    'header',
    'clientsecretkey',
    `Bearer ${expected.AD_REPORT_SECRET}`,
    { successCount: 0, failureCount: 1, adAlertArray: [{}] },
  ],
];

test('an operation wants its own credential in its own place, and its own fields', async () => {
  for (const [method, path, place, name, value, fields] of guarded) {
    // Leaving `input` out sends the row's own fields, while an explicit `{}` sends none.
    const statusWith = async (where: typeof place, credential: string, input = fields) => {
      const given = { [name]: credential };
      // The credential travels either as a header or among the fields, never in both, so that a
      // 403 can be put down to its place.
      const [headers, sent] = where === 'header' ? [given, { ...input }] : [{}, { ...input, ...given }];
      return (await backend.send(method, path, sent, { headers })).status;
    };

    assert.equal(await statusWith(place, value), 200, path);
    assert.equal(await statusWith(place, 'guessed'), 403, path);
    assert.equal(await statusWith(place === 'header' ? 'field' : 'header', value), 403, path);
    // The credential is right here because it is checked before the fields; with a wrong one the
    // answer would be 403 instead of 400.
    if (fields) assert.equal(await statusWith(place, value, {}), 400, path);
  }
});

test('a wrong method is told apart from an operation that does not exist', async () => {
  // A path that no operation has gives 404. A known path under another method reaches the
  // catch-all route and gives 405.
  const cases: [method: 'GET' | 'POST', path: string, status: number][] = [
    ['GET', 'detailapi/additional/', 404],
    ['POST', Endpoints.APP_CONFIG, 405],
    ['GET', 'api/user/get-user-detail', 404],
  ];
  for (const [method, path, status] of cases)
    assert.equal((await backend.send(method, path, {})).status, status, path);
});

test('the configuration suits the edition, and remembers the language that a device chose', async () => {
  // Each request asks for language 1, so a '2' in the reply can only come from the stored choice.
  const config = async (region: 'uae' | 'ksa', user_fcm_token: string) =>
    (await backend.get(Endpoints.APP_CONFIG, { token: secret, language_id: 1, user_fcm_token }, { region }))
      .body;
  // The choice is tied to the push token 'mine', sent as `device_token` here and as
  // `user_fcm_token` when the configuration is read.
  await backend.post(Endpoints.UPDATE_LANGUAGE, {
    token: secret,
    device_id: 'd',
    device_token: 'mine',
    language_id: '2',
  });

  const [uae, ksa] = [await config('uae', 'mine'), await config('ksa', 'another')];
  const cityIds = (cities: { id: number }[]) => cities.map(({ id }) => id);
  assert.deepEqual([uae.language_id, ksa.language_id], ['2', '1']);
  assert.deepEqual(cityIds(uae.new_allowed_cities), [1, 2, 3, 6, 8]);
  // This list of cities arrives as JSON inside a text, unlike the array checked above.
  assert.deepEqual(cityIds(JSON.parse(ksa.cities)), [9, 10, 11, 12]);
  // The configured address has no slash at its end, whereas the backend's origin has one.
  assert.equal(`${ksa.main_image_server}/`, backend.origin('ksa'));
  assert.equal(uae.max_year, String(new Date().getFullYear()));
});
