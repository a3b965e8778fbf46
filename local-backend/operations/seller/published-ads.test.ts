/*
 * Exercises what a seller can do with an ad that is already published: edit it, move it, name
 * times for test drives and remove it. `signIn` returns calls that carry the account's token and
 * the same car unless told otherwise, so a second account signed in the same way acts as a
 * stranger to that car. Changes are checked by reading the portal record again, or by asking as
 * the buyer where he is the one affected.
 */
import assert from 'node:assert/strict';
import { test } from 'node:test';
import { Endpoints } from '../../../src/network/endpoints.ts';
import { type DemoAccount, demoAccounts } from '../../demo-accounts.ts';
import { expected } from '../../expected-settings.ts';
import { inspectionIdOf } from '../../market/car.ts';
import { demoAds } from '../../selling/demo-ads.ts';
import { useBackend } from '../../test-backend.ts';

const backend = useBackend();
const carId = demoAds.uae.bargaining;

async function signIn(account: DemoAccount = demoAccounts.uae.seller) {
  const authToken = await backend.tokenOf(account);
  const own = { authToken, carId, token: expected.SELLER_API_TOKEN };
  // The caller's fields come last, so they can replace the car or the token, or add a language as
  // `mode: 'ar'` does.
  const ask = async (path: string, fields = {}) => (await backend.get(path, { ...own, ...fields })).body;
  return {
    ask,
    portal: async (fields = {}) => (await ask(Endpoints.CAR_DETAIL_POST_PUBLISH, fields)).response,
    send: async (path: string, fields = {}) => (await backend.post(path, { ...own, ...fields })).body,
  };
}

/**
 * Accepted as it stands; the refusals further down each spoil one field of it.
 */
const times = {
  weekdaySelectedSlots: [],
  weekendSelectedSlots: ['4pm-7pm'],
  homeLocation: 'Mussafah',
  officeLocation: 'Masdar City',
  city: 1,
};

test('a city has its areas, city 0 the office districts, and no city none', async () => {
  const { ask } = await signIn();
  const areasOf = async (city: number | '') => (await ask(Endpoints.GET_AREAS_WRT_CITIES, { city })).data;

  assert.partialDeepStrictEqual(await areasOf(3), [{ area: 'Deira', translation: 'ديرة' }]);
  assert.partialDeepStrictEqual(await areasOf(0), [{ area: 'Masdar City' }]);
  // An empty city and an unknown one both give an empty list rather than an error.
  assert.deepEqual([await areasOf(''), await areasOf(99)], [[], []]);
});

test('an edit changes the record, and a move leaves the old home area behind', async () => {
  const { portal, send } = await signIn();
  // The record holds the mileage as text, so it is turned into a number for the sum and back for
  // the comparison.
  const mileage = String(Number((await portal()).mileage) + 1000);

  // City '0' with a home area in Abu Dhabi is recorded as Abu Dhabi itself.
  await send(Endpoints.UPDATE_EDIT_CAR, { mileage, city: '0', address: 'Mussafah' });
  assert.partialDeepStrictEqual(await portal(), { mileage, locationId: 'Abu Dhabi', area: 'Mussafah' });

  // The names come back in Arabic because of the mode. The address is empty after the move, so
  // nothing of Mussafah remains beside the new city.
  await send(Endpoints.UPDATE_EDIT_CAR, { mileage, city: 3, address: 'Deira' });
  assert.partialDeepStrictEqual(await portal({ mode: 'ar' }), {
    locationId: 'دبي',
    area: 'ديرة',
    otherDetails: { address: '' },
  });
});

test('a booked test drive keeps its place when the seller moves', async () => {
  const { portal, send } = await signIn();
  const buyer = await signIn(demoAccounts.uae.buyer);
  const { mileage, area, locationId } = await portal();
  // Read before the move, since the booking has to keep this text and not the seller's later area.
  const place = `${area}, ${locationId}`;
  const [{ date, slots }] = (
    await buyer.ask(Endpoints.GET_BUYER_INQUIRY_SLOT, { inspection_id: inspectionIdOf(carId) })
  ).data;
  const personinfo = {
    ...{ type: 'test_drive', carID: carId, payment_mode: 'cash', mode: 'en', area: place },
    ...{ booking_date: date, booking_time: slots[0].t_time, name: 'Layla', phone: '500000101' },
  };
  await buyer.send(Endpoints.BOOK_TEST_DRIVE, { personinfo });

  await send(Endpoints.UPDATE_EDIT_CAR, { mileage, city: 3, address: 'Deira' });
  const { appointments } = (await buyer.ask(Endpoints.USER_UP_COMING_APPOINTMENT)).response.data;
  // The buyer may have appointments for other cars, so the list is narrowed to this one. Comparing
  // the whole list also shows that there is exactly one.
  assert.deepEqual(
    appointments.flatMap((each: { car_id: number; address: string }) =>
      each.car_id === carId ? [each.address] : [],
    ),
    [place],
  );
});

test('buyers are offered the times that the seller has named', async () => {
  const { ask, send } = await signIn();
  await send(Endpoints.UPDATE_CAR_TEST_DRIVE, times);

  const offered = await ask(Endpoints.GET_BUYER_INQUIRY_SLOT, { inspection_id: inspectionIdOf(carId) });
  // Gathers the names of days and parts of the day from the whole reply, whatever its shape; the
  // set drops repeats. With no weekday slots and '4pm-7pm' at the weekend, Saturday, Sunday and
  // Evening are left.
  const words = new Set(JSON.stringify(offered).match(/[A-Z][a-z]+day|Morning|Afternoon|Evening/g));
  assert.deepEqual(words, new Set(['Saturday', 'Sunday', 'Evening']));
});

test('what does not fit the car is refused, and changes nothing', async () => {
  const { portal, send } = await signIn();
  const stranger = await signIn(demoAccounts.ksa.seller);
  const before = await portal();
  // Valid for the owner, so the stranger is refused for the car and not for the content.
  const edit = { mileage: before.mileage, city: 3, address: 'Deira' };

  // After the stranger's three come the owner's own: a mileage that goes down, an area that is not
  // in the city named, a slot that is not accepted for weekdays, and a home and an office area
  // that do not fit.
  for (const reply of [
    await stranger.send(Endpoints.UPDATE_EDIT_CAR, edit),
    await stranger.send(Endpoints.UPDATE_CAR_TEST_DRIVE, times),
    await stranger.send(Endpoints.DELIST_CAR),
    await send(Endpoints.UPDATE_EDIT_CAR, { ...edit, mileage: before.mileage - 1 }),
    await send(Endpoints.UPDATE_EDIT_CAR, { ...edit, city: 1 }),
    await send(Endpoints.UPDATE_EDIT_CAR, { ...edit, city: 9, address: 'Al Olaya' }),
    await send(Endpoints.UPDATE_CAR_TEST_DRIVE, { ...times, weekdaySelectedSlots: ['7pm-9pm'] }),
    await send(Endpoints.UPDATE_CAR_TEST_DRIVE, { ...times, homeLocation: 'Deira' }),
    await send(Endpoints.UPDATE_CAR_TEST_DRIVE, { ...times, officeLocation: 'Mussafah' }),
  ]) {
    assert.equal(reply.status, '403');
  }
  // Compares the whole record, so a refusal that had stored part of its input would show.
  assert.deepEqual(await portal(), before);
});

test('an ad is removed once, and its owner alone says why, under that event', async () => {
  const { send } = await signIn();
  const stranger = await signIn(demoAccounts.ksa.seller);
  const { event_id } = await send(Endpoints.DELIST_CAR);
  // The id of the removal comes back as text here, and the reason is accepted under that id alone.
  const why = { event_id: String(event_id), delist_reason: { reason_for_delist: 'feedback_op_3' } };

  // The second removal yields no event, so there is nothing new to give a reason for.
  assert.equal((await send(Endpoints.DELIST_CAR)).event_id, undefined);
  // The owner with the right event comes first, then the owner with a wrong one, then a stranger
  // with the right one. These replies carry `status_code` as a number, not `status` as text.
  const replies = [
    await send(Endpoints.DELIST_FEEDBACK, why),
    await send(Endpoints.DELIST_FEEDBACK, { ...why, event_id: 'none' }),
    await stranger.send(Endpoints.DELIST_FEEDBACK, why),
  ];
  assert.deepEqual(
    replies.map(({ status_code }) => status_code),
    [200, 403, 403],
  );
});
