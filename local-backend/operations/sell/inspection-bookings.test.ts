/*
 * Tests the way from free slots through a booking to a paid inspection, over requests to a running
 * backend. The helpers fetch slots, book, obtain a card token from the payment page and pay, and
 * the tests chain them in that order. The tests count on `unbooked` having no booking when each
 * begins.
 */
import assert from 'node:assert/strict';
import { beforeEach, test } from 'node:test';
import { Endpoints } from '../../../src/network/endpoints.ts';
import type { InspectionSlotDay } from '../../../src/network/operations/sell.ts';
import { demoAccounts } from '../../demo-accounts.ts';
import { inspectionIdOf } from '../../market/car.ts';
import { demoAds } from '../../selling/demo-ads.ts';
import { type CardKind, testCards } from '../../selling/gateway.ts';
import { useBackend } from '../../test-backend.ts';

const backend = useBackend();
const { unbooked, sellerManagedUnpaid: other, inspected } = demoAds.uae;
/**
 * This is 399 with 5% on top: 399 × 1.05 = 418.95. The payment test sends the bare 399 as a wrong
 * price.
 */
const FEE_WITH_VAT = 418.95;

let authToken = '';
beforeEach(async () => {
  authToken = await backend.tokenOf(demoAccounts.uae.seller);
});

const slotsFor = async (carId: number): Promise<Required<InspectionSlotDay>[]> =>
  (await backend.get(Endpoints.GET_TIME_SLOT, { authToken, carId })).body.data;

const takenTomorrow = async (carId: number) => (await slotsFor(carId))[0]?.slots.map(({ booked }) => booked);

async function book(carId: number, slot_id: number) {
  // The date is read from the slots of `unbooked` whichever car is booked, so that bookings of
  // different cars compete for the same day.
  const date = (await slotsFor(unbooked))[0]?.date;
  const fields = { authToken, carId, date, slot_id, address: 'Deira' };
  return (await backend.post(Endpoints.SAVE_INSPECTION_BOOKING, fields)).body.status;
}

/**
 * With `manual` the redirect is not followed and its target can be read from the header; "" means
 * that there was none.
 */
async function submitForm(url: string, body: string) {
  const reply = await fetch(new URL(url, backend.origin()), { method: 'POST', body, redirect: 'manual' });
  return reply.headers.get('location') ?? '';
}

const tokenOf = async (card: CardKind) =>
  (await submitForm('advanced/payment.html', `card=${testCards[card]}`)).split('#card-')[1];

/**
 * `fields` is spread last, so a test can replace any of the defaults, the session included.
 */
const pay = async (token?: string, fields = {}) =>
  (
    await backend.post(Endpoints.SUBMIT_INSPECTION_PAYMENT, {
      authToken,
      token,
      price: FEE_WITH_VAT,
      inspectionId: inspectionIdOf(unbooked),
      ...fields,
    })
  ).body;

test('slots lie in the future, and are told only to a session', async () => {
  const today = new Date().toISOString().slice(0, 10);
  assert.ok((await slotsFor(unbooked)).every(({ date }) => date > today));
  assert.deepEqual((await backend.get(Endpoints.GET_TIME_SLOT, { carId: unbooked })).body, { status: 401 });
});

test("a car's second booking replaces its first, and another car's slot is refused", async () => {
  // The same slot can be booked again by the car that holds it, but not by another. Below, the
  // holder sees its own slot as free and the other car sees it as booked.
  assert.deepEqual([await book(unbooked, 1), await book(unbooked, 1), await book(other, 1)], [201, 201, 400]);
  assert.deepEqual(
    [await takenTomorrow(unbooked), await takenTomorrow(other)],
    [
      [0, 1, 0],
      [1, 1, 0],
    ],
  );

  // Moving `unbooked` to slot 3 frees slot 1, which the other car can then take.
  assert.deepEqual([await book(unbooked, 2), await book(unbooked, 3), await book(other, 1)], [400, 201, 201]);
  assert.equal(await book(inspected, 3), 400);
});

test("a token pays once, only the fee with VAT, and only for its seller's booked car", async () => {
  const token = await tokenOf('accepted');
  // Refused for want of a booking before the token is redeemed, so the same token can still pay
  // further down.
  assert.equal((await pay(token)).status, 402);
  await book(unbooked, 1);
  await book(other, 3);
  const stranger = await backend.tokenOf(demoAccounts.uae.buyer);
  for (const fields of [{ price: 399 }, { authToken: stranger }, { token: await tokenOf('declined') }]) {
    assert.equal((await pay(token, fields)).status, 402);
  }

  assert.deepEqual(await pay(token), { status: 200 });
  // The other car is booked too, so what is refused here is the spent token.
  assert.equal((await pay(token, { inspectionId: inspectionIdOf(other) })).status, 402);
  assert.equal((await pay(await tokenOf('accepted'))).is_already_scheduled, true);
  // Once paid, the slot is told as booked even to the car that holds it.
  assert.equal((await takenTomorrow(unbooked))?.[0], 1);
});

test("a card that needs the bank's check pays only when that is passed", async () => {
  await book(unbooked, 1);
  const rejected = (await pay(await tokenOf('secure'))).url;
  assert.equal(await submitForm(rejected, 'answer=reject'), '/payment/fail');
  // The rejection has used up the bank's check, so a later approval leads nowhere.
  assert.equal(await submitForm(rejected, 'answer=approve'), '');

  const approved = (await pay(await tokenOf('secure'))).url;
  assert.equal(await submitForm(approved, 'answer=approve'), '/payment/success');
  // A paid car is answered before its token is looked at, so any text will do.
  assert.equal((await pay('any')).is_already_scheduled, true);
});
