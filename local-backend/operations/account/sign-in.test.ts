/*
 * Follows a one-time code from its request to the account it opens, reading the code that was sent
 * through a control path of the test backend. Covered are a new number, a known one, and the
 * requests for which no code is sent.
 */
import assert from 'node:assert/strict';
import { test } from 'node:test';
import { Endpoints } from '../../../src/network/endpoints.ts';
import { demoAccounts } from '../../demo-accounts.ts';
import { useBackend } from '../../test-backend.ts';

const backend = useBackend();
const sara = { phone: '+971501234567', name: ' Sara bint Khalil ', email: 'sara@example.com' };

/**
 * Service 2 is the default because only service 1 asks for a bot check token.
 */
const askForCode = (phone: string, fields = {}) =>
  backend.post(Endpoints.GET_OTP, { phone, service_id: 2, ...fields });
const lastCode = async (phone: string) => (await backend.get('_control/code', { phone })).body.code;
const verify = async (fields: object) =>
  (await backend.post(Endpoints.VERFIY_OTP, { ...sara, ...fields })).body;

test('a code registers a new number, and works once', async () => {
  assert.equal((await askForCode(sara.phone)).body.status, 'pending');
  const otp_code = await lastCode(sara.phone);

  assert.deepEqual(await verify({ otp_code: '000000' }), { status: 'failure' });
  assert.partialDeepStrictEqual(await verify({ otp_code, alternatePhone: '507654321' }), {
    status: 'success',
    firstName: 'Sara',
    lastName: 'bint Khalil',
    email: sara.email,
    userDetails: { alternatePhone: '507654321' },
  });
  // The right code is refused now because the successful call used it up; the wrong guess before
  // that had not.
  assert.deepEqual(await verify({ otp_code }), { status: 'failure' });
});

test('a known number keeps its account, whatever name is typed', async () => {
  const { id, phone, email } = demoAccounts.uae.buyer;
  await askForCode(phone);

  // Sara's name and email are sent along, yet the account found by its number keeps its own.
  assert.partialDeepStrictEqual(await verify({ phone, otp_code: await lastCode(phone) }), {
    userID: id,
    firstName: 'Layla',
    email,
  });
});

test('no code goes out without its bot check, to no mobile number, or as the eleventh in ten minutes', async (t) => {
  assert.equal((await askForCode(sara.phone, { service_id: 1, recaptcha_token: '' })).status, 403);
  assert.equal((await askForCode('+97141234567')).status, 400);

  // The two refused requests above do not count towards the limit, so ten more still pass.
  for (let count = 0; count < 10; count++) {
    assert.equal((await askForCode(sara.phone, { service_id: 1, recaptcha_token: 'passed' })).status, 200);
  }
  assert.deepEqual(await askForCode(sara.phone), { status: 429, body: 'TOO_MANY_ATTEMPTS_TRY_LATER' });
  // The limit is kept for each number, so another one is still served.
  assert.equal((await askForCode('+971501234568')).status, 200);

  // Only `Date` is moved on; real timers keep running for the requests.
  t.mock.timers.enable({ apis: ['Date'], now: Date.now() + 10 * 60_000 });
  assert.equal((await askForCode(sara.phone)).status, 200);
});
