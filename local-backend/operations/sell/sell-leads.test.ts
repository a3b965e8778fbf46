/*
 * Tests the price estimate and what becomes of a sell lead: refused, made into a draft, merged
 * into an earlier draft, or held for a guest. Leads are sent with or without a session, and the
 * outcome is read back through the seller's portal. A lead's `car_id` shows whether a car was
 * reused, and `prePublishing` shows whether the caller may see it.
 */
import assert from 'node:assert/strict';
import { test } from 'node:test';
import { Endpoints } from '../../../src/network/endpoints.ts';
import { demoAccounts } from '../../demo-accounts.ts';
import { expected } from '../../expected-settings.ts';
import { useBackend } from '../../test-backend.ts';

const backend = useBackend();

const camry = { make: 'Toyota', model: 'Camry', year: 2020, gccSpecs: 1, trim: 'SE', mileage: '90000' };
const lead = { ...camry, bodyType: 'sedan', city: 'Dubai', price: '60000', phone: '501234567' };

/**
 * `fields` comes last and can replace the token as well as the car's details.
 */
const sendLead = (fields: object) =>
  backend.post(Endpoints.SELL_LEAD, { ...lead, token: expected.SELL_API_TOKEN, ...fields });

const signIn = () => backend.tokenOf(demoAccounts.uae.buyer);

/**
 * For a car that is not the caller's the reply is a refusal without `prePublishing`, so the tests
 * read `undefined` there as "not yours".
 */
const portalOf = async (id: number, authToken: string) =>
  (
    await backend.get(Endpoints.GET_CAR_DETIAL_PRE_PUBLISH, {
      id,
      authToken,
      token: expected.SELLER_API_TOKEN,
    })
  ).body;

test('the estimate falls with the mileage, and a rare model has none', async () => {
  const estimate = async (fields: object) =>
    (await backend.get(Endpoints.GET_FAIR_VALUE, { ...camry, ...fields })).body;
  const [fresh, worn] = [await estimate({ mileage: 0 }), await estimate({ mileage: 301_000 })];

  for (const { dealerOffer, fairValue, maxPrice } of [fresh, worn]) {
    // The fair value comes as text with a comma, the other two as numbers.
    const fair = Number(fairValue.replace(',', ''));
    assert.ok(0 < dealerOffer && dealerOffer < fair && fair < maxPrice, fairValue);
  }
  // Even the top price of the worn car lies below the dealer's offer for the fresh one, so the two
  // ranges do not touch.
  assert.ok(worn.maxPrice < fresh.dealerOffer);
  assert.equal((await estimate({ model: 'Prius' })).dealerOffer, 0);
});

test('a lead outside the criteria is invalid, and one without the token is not read', async () => {
  // Each entry spoils one thing in a lead that is otherwise taken. The mileages differ because
  // American cars are held to a limit in miles and others to one in kilometres.
  const outside = [
    { year: 2009 },
    { mileage: '301000' },
    { gccSpecs: 0, mileage: '187000' },
    { city: 'Ajman' },
    { city: 'Fujairah' },
  ];
  for (const fields of outside) {
    assert.deepEqual((await sendLead(fields)).body, { status: '200', response: { invalid: true } });
  }
  // A wrong token and an unknown model fail as HTTP statuses, whereas a lead outside the criteria
  // gets an ordinary reply with `invalid` in it.
  assert.equal((await sendLead({ token: 'wrong' })).status, 403);
  assert.equal((await sendLead({ model: 'Zeppelin' })).status, 400);
});

test('each edition takes cars from its own cities only', async () => {
  const isTaken = async (region: 'uae' | 'ksa', city: string) => {
    // No session is sent, so the region of the request decides which cities count.
    const fields = { ...lead, city, token: expected.SELL_API_TOKEN };
    return !(await backend.send('POST', Endpoints.SELL_LEAD, fields, { region })).body.response.invalid;
  };
  for (const city of ['Riyadh', 'Jeddah', 'Dammam', 'Al Khobar']) {
    assert.deepEqual([await isTaken('ksa', city), await isTaken('uae', city)], [true, false], city);
  }
  assert.equal(await isTaken('ksa', 'Dubai'), false);
});

test('sent twice a lead makes one car, which is as described and hidden from buyers', async () => {
  const authToken = await signIn();
  // Code 7 and "" leave both questions open. The portal therefore shows empty texts below,
  // although the car itself is stored with assumed values.
  const fields = { authToken, gccSpecs: 7, bodyType: '' };
  const [first, second] = [(await sendLead(fields)).body.response, (await sendLead(fields)).body.response];
  assert.equal(first.car_id, second.car_id);

  assert.partialDeepStrictEqual((await portalOf(first.car_id, authToken)).adDetailsData, {
    makeModel: { text: 'Toyota Camry' },
    mileage: { text: '90,000\u00a0km' },
    advertisingPrice: { text: '60000' },
    specifications: { text: '' },
    bodyType: { text: '' },
  });
  assert.equal((await backend.get(Endpoints.GET_CAR_DETAIL + first.inspectionId)).status, 404);
});

const numberOf = async (fields: object) => (await sendLead(fields)).body.response.car_id;

/**
 * Goes through the whole check of a number: asks for a code, reads it from the backend's control
 * path and sends it back. `device` goes with both requests, so that a test can tie the verified
 * number to a push token.
 */
async function verify({ phone }: { phone: string }, device = {}) {
  const person = { phone: `+${phone}`, name: 'Layla', email: 'layla@example.com', ...device };
  await backend.post(Endpoints.GET_OTP, { ...person, service_id: 2 });
  const { code } = (await backend.send('GET', '_control/code', { phone })).body;
  await backend.post(Endpoints.VERFIY_OTP, { ...person, otp_code: code });
}

test('a corrected lead replaces the earlier one until something is booked', async () => {
  const authToken = await signIn();
  const first = await numberOf({ authToken });
  // Year, city and price may change and it is still the same car; a different model, as below,
  // makes a new one.
  assert.equal(await numberOf({ authToken, year: 2019, city: 'Sharjah', price: '52000' }), first);
  assert.partialDeepStrictEqual((await portalOf(first, authToken)).adDetailsData, {
    year: { text: '2019' },
    city: { text: 'Sharjah' },
    advertisingPrice: { text: '52000' },
  });
  assert.notEqual(await numberOf({ authToken, model: 'Corolla' }), first);

  const { data } = (await backend.get(Endpoints.GET_TIME_SLOT, { authToken, carId: first })).body;
  const slot_id = data[0].slots.find(({ booked }: { booked: number }) => !booked).id;
  const booking = { authToken, carId: first, date: data[0].date, slot_id, address: 'Deira' };
  assert.equal((await backend.post(Endpoints.SAVE_INSPECTION_BOOKING, booking)).body.status, 201);
  // The same model again, but the booking has fixed the first draft, so this lead starts another.
  assert.notEqual(await numberOf({ authToken, city: 'Sharjah' }), first);
});

test("a guest corrects nobody's ad before the number is verified", async () => {
  const { buyer } = demoAccounts.uae;
  const authToken = await signIn();
  const own = await numberOf({ authToken });
  // Cuts off the country prefix, since a lead takes the national number.
  const phone = buyer.phone.slice(3);
  const asGuest = await numberOf({ phone, year: 2018 });
  // Guest leads under one number do replace each other; the account's own ad with that number
  // stays untouched.
  assert.equal(await numberOf({ phone, year: 2019 }), asGuest);
  assert.equal((await portalOf(own, authToken)).adDetailsData.year.text, '2020');

  await verify(buyer);
  // Verifying hands the guest's ad to the account, where it replaces the earlier draft of the same
  // model: the old car is gone and the new one shows 2019.
  assert.equal((await portalOf(own, authToken)).prePublishing, undefined);
  assert.equal((await portalOf(asGuest, authToken)).adDetailsData.year.text, '2019');
});

test("a guest's car appears once the number is verified, not on a session that is open already", async () => {
  const { buyer } = demoAccounts.uae;
  const openToken = await signIn();
  const car = await numberOf({ phone: buyer.phone.slice(3) });
  // The session belongs to the same number, yet it does not show the car until that number has
  // been verified again.
  assert.equal((await portalOf(car, openToken)).prePublishing, undefined);

  await verify(buyer);
  // The old token works here too, because cars are looked up by account and not by session.
  assert.equal((await portalOf(car, openToken)).prePublishing, true);
});

test("a guest's lead that arrives after the code is the sender's, and not that of another device", async () => {
  const { buyer } = demoAccounts.uae;
  const authToken = await signIn();
  const device = { user_fcm_token: 'push-1' };
  await verify(buyer, device);
  for (const [sender, isOwn] of [
    [device, true],
    [{ user_fcm_token: 'push-2' }, undefined],
  ] as const) {
    // No session goes with the lead, so the push token alone links it to the verified account.
    const car = await numberOf({ phone: buyer.phone.slice(3), ...sender });
    assert.equal((await portalOf(car, authToken)).prePublishing, isOwn);
  }
});
