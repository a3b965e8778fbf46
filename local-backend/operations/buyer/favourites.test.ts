/*
 * Tests the favourites and price watches of a guest and of a signed-in buyer. A guest is known
 * only by the device's `Uid`, and a buyer by a token sent along with it, so the same phone can act
 * as either. Nearly every test changes something and then reads both lists back through `lists`.
 * They share the device 'phone' and expect its lists to be empty at the start, so each needs a
 * fresh backend.
 */
import assert from 'node:assert/strict';
import { test } from 'node:test';
import { Endpoints } from '../../../src/network/endpoints.ts';
import { demoAccounts } from '../../demo-accounts.ts';
import { useBackend } from '../../test-backend.ts';

/**
 * Spread into each request. Without `authToken` the call is a guest's, and with one that is over
 * it fails instead of falling back to the guest.
 */
type Who = { Uid: string; authToken?: string };

const backend = useBackend();
const guest = { Uid: 'phone' };

const add = (who: Who, ...ids: string[]) =>
  backend.post(Endpoints.ADD_FAVOURITE, { ...who, carIds: ids.map((id) => ({ id })) });
/**
 * Gives undefined when the reply has no data, as with a session that is over.
 */
const lists = async (who: Who) =>
  (await backend.get(Endpoints.USER_FAVORITE_TRACK_PRICE_CARS, who)).body.response?.data;
/**
 * The account is the same each time, so another `Uid` means another device of one buyer.
 */
const signIn = async (Uid: string) => ({
  Uid,
  authToken: await backend.tokenOf(demoAccounts.uae.buyer),
});

test('a sent list adds, newest first, and only a removal takes away', async () => {
  await add(guest, '10005', '10004');
  // Car 99 doesn't exist and is passed over, while 10005 is already there and isn't listed twice.
  // The new car 10006 goes to the front.
  await add(guest, '10006', '99', '10005');
  // A list with only '-1' must not empty the favourites.
  await add(guest, '-1');
  assert.deepEqual((await lists(guest)).fav_cars, ['10006', '10005', '10004']);

  await backend.post(Endpoints.REMOVE_FAVOURITE, { ...guest, carId: '10005' });
  assert.deepEqual((await lists(guest)).fav_cars, ['10006', '10004']);
  assert.deepEqual((await lists({ Uid: 'another phone' })).fav_cars, []);
  // With no existing car in the list the answer is 404, and an id that isn't a number gives 400.
  assert.deepEqual([(await add(guest, '99')).status, (await add(guest, 'abc')).status], [404, 400]);
});

test("a guest's lists go over to the account, and show on its other devices", async () => {
  await add(guest, '10005');
  await backend.post(Endpoints.SUBSCRIBE_PRICE_DROP_ALERT, { ...guest, cars: 10_005 });
  // The first call with a token from the guest's phone is what moves the guest's lists to the
  // account.
  await add(await signIn(guest.Uid), '10006');

  // The account's earlier favourites, which must follow those brought over from the guest.
  const older = demoAccounts.uae.buyer.favourites.map(String);
  assert.deepEqual(await lists(await signIn('tablet')), {
    fav_cars: ['10006', '10005', ...older],
    track_price_cars: ['10005', ...older],
  });
  // The lists are moved and not copied, so the phone has none left once it acts as a guest again.
  assert.deepEqual(await lists(guest), { fav_cars: [], track_price_cars: [] });
  assert.equal(await lists({ ...guest, authToken: 'over' }), undefined);
});

test('a session that is over changes nothing, and leaves nothing for whoever signs in next', async () => {
  const over = { Uid: 'phone', authToken: 'over' };
  // Holds the car under each name that the endpoints read, so one body serves all of them.
  const change = { ...over, carId: 10_005, cars: 10_005, carIds: [{ id: 10_005 }] };
  const writes = [
    Endpoints.ADD_FAVOURITE,
    Endpoints.REMOVE_FAVOURITE,
    Endpoints.SUBSCRIBE_PRICE_DROP_ALERT,
    Endpoints.UN_SUBSCRIBE_PRICE_DROP_ALERT,
  ];
  for (const path of writes) assert.equal((await backend.post(path, change)).body.status, 'fail', path);
  // The reply isn't looked at. What counts is that the question adds no car to the lists read
  // below.
  await backend.get(Endpoints.TRACK_BUYER_IQUERY, { ...change, question: 'Last price?' });

  const own = demoAccounts.uae.buyer.favourites.map(String);
  // Signing in on the same phone would bring over whatever had been stored for it, so finding only
  // the account's own cars shows that nothing was.
  assert.deepEqual(await lists(await signIn('phone')), { fav_cars: own, track_price_cars: own });
});

test('watching a price makes a favourite, which stays when the watch ends', async () => {
  const watch = (price: string) =>
    backend.post(Endpoints.SUBSCRIBE_PRICE_DROP_ALERT, { ...guest, cars: '10004', price });

  // The price to wait for is above the car's present price, so there is nothing to wait for and no
  // watch is set.
  assert.match((await watch('9000000')).body.response, /already lower/);
  // An empty price sets a watch without a target. Watching again with 9000 must not list the car
  // twice.
  await watch('');
  await watch('9000');
  assert.deepEqual(await lists(guest), { fav_cars: ['10004'], track_price_cars: ['10004'] });

  await backend.post(Endpoints.UN_SUBSCRIBE_PRICE_DROP_ALERT, { ...guest, cars: 10_004, phone: 'none' });
  assert.deepEqual(await lists(guest), { fav_cars: ['10004'], track_price_cars: [] });
});

test('a car that was asked about becomes a car of interest and a watched favourite', async () => {
  const buyer = await signIn('phone');
  const interest = async (auth_token: string) =>
    (await backend.get(Endpoints.GET_USER_CARS_OF_INTEREST, { auth_token })).body.response;
  // The question is sent once, and the checks below look for its three effects: a favourite, a
  // watch and a car of interest.
  await backend.get(Endpoints.TRACK_BUYER_IQUERY, { ...buyer, carId: 10_004, question: 'Last price?' });

  const { fav_cars, track_price_cars } = await lists(buyer);
  assert.deepEqual([fav_cars[0], track_price_cars[0]], ['10004', '10004']);
  // The car just asked about goes ahead of 10001, which this test didn't add.
  assert.deepEqual((await interest(buyer.authToken)).data.car_ids, ['10004', '10001']);
  assert.equal((await interest('')).status, 'fail');
});
