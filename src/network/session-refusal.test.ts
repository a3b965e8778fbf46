/*
 * Checks which refused requests end the session. A mock fills the sessionRefusal holder, so its
 * calls show whether endsSession judged the session to be over, and for which token. Before each
 * test the mock's calls and the ended tokens are cleared and a token is stored.
 */
import { useFakeFetch } from '@test/fake-fetch';
import { storage } from '@/platform/device/storage';
import { Endpoints } from './endpoints';
import { performPostRequestWithoutHeaders } from './network-manager';
import { urlOf } from './request-values';
import { endedTokens } from './session';
import { sessionRefusal } from './session-refusal';

const server = useFakeFetch();
const told = jest.fn(async () => true);
sessionRefusal.fill(told);

beforeEach(() => {
  // Forgets the calls but keeps the implementation, which must go on answering true for
  // sessionOver to be set.
  told.mockClear();
  endedTokens.clear();
  return storage.set('userDefaultsToken', 'stored');
});

const post = (path: string = Endpoints.UPDATE_LISTING_PRICE, data = {}) =>
  performPostRequestWithoutHeaders({ url: urlOf(path), data });

test.each([
  ['HTTP 401, confirmed by the check of the session', { status: 401, body: { message: 'No' } }],
  ['the seller API', { body: { status: '401', response: 'Invalid Credentials.' } }],
  ['a bare status that it confirms', { body: { status: 401 } }],
  ['a failure that it confirms', { body: { status: 'fail' } }],
  ['a 401 where there is no token to ask about', { status: 401 }, ''],
])('%s refuses the session', async (_, reply, token = 'stored') => {
  await storage.set('userDefaultsToken', token);
  // The check of the session gets this answer too, which is how a doubtful reply is confirmed.
  server.answer(reply);
  await expect(post()).rejects.toMatchObject({ sessionOver: true });
  expect(told).toHaveBeenCalledWith(token, expect.any(Function));
});

test.each([401, 200])(
  'a refusal with status %i that the check does not confirm is an ordinary one',
  async (status) => {
    const refusal = new Response(JSON.stringify({ status: 401 }), { status });
    // Only the post gets this refusal. The check after it gets the fake's ordinary answer, which
    // confirms nothing.
    jest.mocked(fetch).mockResolvedValueOnce(refusal);
    await Promise.allSettled([post()]);
    // One request here proves that the reply was doubted and asked about, not just ignored.
    expect(server.to('get-user-detail')).toHaveLength(1);
    expect(told).not.toHaveBeenCalled();
  },
);

test.each([
  ['an app that is too old', { status: 401, body: { app_update_required: true } }, undefined],
  [
    'a bad sign-in link',
    { body: { status: '401', response: 'Invalid Credentials.' } },
    Endpoints.SELLER_LOGIN_GENERIC,
  ],
  ['a wrong code', { status: 401 }, Endpoints.VERFIY_OTP],
  ['a refused report', { body: { response: 'Invalid Credentials.' } }, Endpoints.TRACK_CAPI_EVENT],
  ['a server that is down', { status: 500, body: { status: 401 } }, undefined],
])('%s does not', async (_, reply, path) => {
  // In the last case the body's 401 does not count, because judge reads it only when the HTTP
  // status is below 300.
  server.answer(reply);
  await Promise.allSettled([post(path)]);
  expect(told).not.toHaveBeenCalled();
});
