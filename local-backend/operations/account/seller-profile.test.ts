/*
 * Runs the seller's password and contact requests against a test backend, with the demo seller of
 * the UAE. Replies alone are not taken as proof: after a request, the tests sign in, load ads or
 * read a public car record to see what was really stored.
 */
import assert from 'node:assert/strict';
import { test } from 'node:test';
import { Endpoints } from '../../../src/network/endpoints.ts';
import { demoAccounts, openSession } from '../../demo-accounts.ts';
import { expected } from '../../expected-settings.ts';
import { demoAds } from '../../selling/demo-ads.ts';
import { useBackend } from '../../test-backend.ts';

const backend = useBackend();
const { seller } = demoAccounts.uae;

const twice = (newPassword: string) => ({ newPassword, confirmPassword: newPassword });
const set = async (authToken: string, fields: object) =>
  (await backend.post(Endpoints.UPDATE_SELLER_PROFILE_PREPUBLISH, { authToken, ...fields })).body;
const change = async (authToken: string, oldPassword: string, newPassword: string) =>
  (await backend.post(Endpoints.UPDATE_SELLER_PASSWORD, { authToken, oldPassword, ...twice(newPassword) }))
    .body;
/**
 * The status in the body is returned, a string such as '401', not the HTTP status.
 */
const signIn = async (password: string) => {
  const fields = { token: expected.SELLER_API_TOKEN, email: seller.email, password };
  return (await backend.get(Endpoints.SELLER_LOGIN_GENERIC, fields)).body.status;
};

test('a weak password, or one without a session, is not set', async () => {
  const token = await backend.tokenOf(seller);
  // Each case fails one rule only. '123456' is just long enough and lacks a letter, while 'abc12'
  // is one character short. A missing letter or digit is refused under '200', so the text must be
  // matched as well.
  for (const [fields, status, response] of [
    [twice('123456'), '200', /one alphabet!$/],
    [twice('abcdef'), '200', /one number!$/],
    [twice('abc12'), '403', /6 characters/],
    [{ newPassword: 'abc123', confirmPassword: 'abc124' }, '403', /do not match/],
  ] as const) {
    const reply = await set(token, fields);
    assert.equal(reply.status, status);
    assert.match(reply.response, response);
    // The refused password must not open a session, which shows that nothing was stored before the
    // refusal.
    assert.equal(await signIn(fields.newPassword), '401');
  }
  assert.equal((await set('', twice('abc123'))).status, '401');
  assert.equal(await signIn(''), '401');
});

test('a change needs the old password, and replaces the session', async () => {
  const token = await backend.tokenOf(seller);
  await set(token, twice('first1'));
  assert.equal((await change(token, 'wrong1', 'second2')).response, 'Invalid Password.');
  // The failed change must leave the first password working.
  assert.equal(await signIn('first1'), '200');

  const reply = await change(token, 'first1', 'second2');
  assert.deepEqual([await signIn('first1'), await signIn('second2')], ['401', '200']);
  const ads = async (authToken: string) => (await backend.post(Endpoints.GET_SELLER_ADS, { authToken })).body;
  // The old token is dead and the one in the reply works. The refusal carries a string and the ads
  // reply a number, and the strict comparison tells them apart.
  assert.deepEqual([(await ads(token)).status, (await ads(reply.token)).status], ['401', 200]);
});

test('the contact details are saved, all but the phone number, and buyers write to the new WhatsApp number', async () => {
  const authToken = await backend.tokenOf(demoAccounts.uae.seller);
  const contact = { authToken, name: 'Omar Aziz', phone: '509999999', whatsappPhone: '0507654321' };
  const save = (email: string, fields = {}) =>
    backend.post(Endpoints.UPDATE_SELLER_PROFILE_PREPUBLISH, { ...contact, email, ...fields });

  const buyersWriteTo = async () =>
    (await backend.get(Endpoints.GET_CAR_DETAIL + demoAds.uae.sellerManaged, { carId: 1 })).body.car
      .whatsapp_phone_number;

  assert.equal((await save('nonsense')).status, 400);
  // The invalid email refused the whole request, so the WhatsApp number sent with it was not saved
  // either.
  assert.equal(await buyersWriteTo(), `+${demoAccounts.uae.seller.phone}`);
  await save('aziz@example.com');
  // The leading 0 of '0507654321' is dropped before saving, and the country prefix is added again
  // for buyers.
  assert.equal(await buyersWriteTo(), '+971507654321');
  assert.partialDeepStrictEqual(await openSession(backend.origin(), demoAccounts.uae.seller), {
    lastName: 'Aziz',
    email: 'aziz@example.com',
    phone: demoAccounts.uae.seller.phone,
    userDetails: { alternatePhone: '507654321' },
  });

  // This number begins with neither the seller's own prefix nor 0, so it is kept whole and gets no
  // 971 in front.
  await save('aziz@example.com', { whatsappPhone: '919876543210' });
  assert.equal(await buyersWriteTo(), '+919876543210');
});
