/*
 * Adds, lists, switches and removes search alerts as one phone, and tries the same as a stranger.
 * The expected ids and empty lists hold only if a test starts without the alerts of the one
 * before.
 */
import assert from 'node:assert/strict';
import { test } from 'node:test';
import { Endpoints } from '../../../src/network/endpoints.ts';
import { useBackend } from '../../test-backend.ts';

const backend = useBackend();
const phone = { device_id: 'phone', Uid: 'push token' };
const noBounds = { minYear: 0, maxYear: 0, minPrice: 0, maxPrice: 0 };
/**
 * The least that an alert can say: zeros stand for open bounds, and the 1 for badges is read as an
 * empty list.
 */
const anything = { ...noBounds, makeModels: '', bodyStyles: '', priceGuidanceBadges: 1, is_active: 0 };

const add = (...wishlists: object[]) =>
  backend.post(Endpoints.SET_ALERT_CURRENT_DEVICE, { ...phone, wishlists });
const list = async (device = phone) =>
  (await backend.post(Endpoints.GET_USER_ALERTS, device)).body.response.criterias;

test('alerts come back oldest first, in the form in which they are listed', async () => {
  // These fields must come back exactly as sent, even the zero mileage, which unlike a zero price
  // is not turned into null. Body styles and seller type are added separately because their form
  // changes.
  const unchanged = {
    makeModels: 'toyota:land cruiser,nissan',
    maxPrice: 3500,
    monthlyPrice: 1,
    minMileage: 0,
    cityId: [3, 6],
    fuelType: ['Hybrid'],
    priceGuidanceBadges: ['greatDeal'],
    transmissionType: 'manual',
    is_active: 1,
    auto_created: 1,
  };
  const { body } = await add(anything, {
    ...noBounds,
    ...unchanged,
    bodyStyles: 'suv,pick-up',
    sellerType: 'private',
  });
  const [first, second] = await list();

  assert.deepEqual(
    body.response.wishlists.map((alert: typeof first) => alert.criteriaId),
    [1, 2],
  );
  assert.deepEqual(first, {
    criteriaId: 1,
    makeModels: 'all',
    bodyStyles: 'all',
    minYear: null,
    maxYear: null,
    minPrice: null,
    maxPrice: null,
    cityId: null,
    monthlyPrice: 0,
    fuelType: [],
    priceGuidanceBadges: [],
    sellerBadges: [],
    features: [],
    colors: [],
    colourIds: [],
    carOptions: [],
    is_active: 0,
    auto_created: 0,
  });
  assert.partialDeepStrictEqual(second, {
    ...unchanged,
    criteriaId: 2,
    bodyStyles: 'suv_pick-up',
    sellerType: '0',
  });
});

test('only its own device lists, switches and removes an alert, also under a new push token', async () => {
  const switchOn = async (user_fcm_token: string) =>
    (
      await backend.post(Endpoints.UPDATE_ALERT_ACTIVE_STATUS, {
        user_fcm_token,
        criteria_id: 1,
        is_active: 1,
      })
    ).status;
  const remove = async (Uid: string) =>
    (await backend.post(Endpoints.REMOVE_ALERT_CURRENT_DEVICE, { Uid, criteriaId: '1' })).status;
  await add(anything);

  assert.deepEqual(await list({ device_id: 'other', Uid: 'stranger' }), []);
  // A stranger gets a 404 for an alert that exists, just as for one that does not.
  assert.deepEqual([await switchOn('stranger'), await remove('stranger'), await remove('')], [404, 404, 404]);

  await switchOn(phone.Uid);
  const renewed = { ...phone, Uid: 'new push token' };
  // This call is needed for more than its result: listing under the same `device_id` registers the
  // new push token, and the removal below knows the device by that token alone.
  assert.equal((await list(renewed))[0].is_active, 1);
  await remove(renewed.Uid);
  assert.deepEqual(await list(renewed), []);
});

test('one invalid alert refuses the whole request', async () => {
  // The seller type '0' is the listed form, which is not accepted as input. The valid alert goes
  // first each time, to show that it is not saved before the faulty one is found.
  for (const fault of [{ bodyStyles: ['suv'] }, { sellerType: '0' }, { minYear: 2024, maxYear: 2020 }]) {
    assert.equal((await add(anything, { ...anything, ...fault })).status, 400, JSON.stringify(fault));
  }
  assert.deepEqual(await list(), []);
});
