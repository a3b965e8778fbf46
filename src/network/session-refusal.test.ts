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
  told.mockClear();
  endedTokens.clear();
  return storage.set('userDefaultsToken', 'stored');
});

const post = (path: string = Endpoints.UPDATE_LISTING_PRICE, data = {}) =>
  performPostRequestWithoutHeaders({ url: urlOf(path), data });

test.each([
  ['HTTP 401', { status: 401, body: { message: 'No' } }],
  ['the seller API', { body: { status: '401', response: 'Invalid Credentials.' } }],
  ['a bare status', { body: { status: 401 } }],
  ['a failure that the check of the session confirms', { body: { status: 'fail' } }],
])('%s refuses the session', async (_, reply) => {
  server.answer(reply);
  await expect(post()).rejects.toMatchObject({ sessionOver: true });
  expect(told).toHaveBeenCalledWith('stored');
});

test.each([
  ['an app that is too old', { status: 401, body: { app_update_required: true } }, undefined],
  [
    'a bad sign-in link',
    { body: { status: '401', response: 'Invalid Credentials.' } },
    Endpoints.SELLER_LOGIN_GENERIC,
  ],
  ['a wrong code', { status: 401 }, Endpoints.VERFIY_OTP],
  ['a server that is down', { status: 500, body: { status: 401 } }, undefined],
])('%s does not', async (_, reply, path) => {
  server.answer(reply);
  await Promise.allSettled([post(path)]);
  expect(told).not.toHaveBeenCalled();
});
