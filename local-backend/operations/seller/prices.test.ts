/*
 * Changes the asking price, the last price and the badges of a demo car through the endpoints, and
 * reads the outcome from the portal record. `ownCar` signs in the same seller whatever car it is
 * given, so handing it another seller's car tests the refusal. The car used most asks 100,000 with
 * a last price of 92,000, and the expected figures start from there.
 */
import assert from 'node:assert/strict';
import { test } from 'node:test';
import { Endpoints } from '../../../src/network/endpoints.ts';
import { demoAccounts } from '../../demo-accounts.ts';
import { expected } from '../../expected-settings.ts';
import { demoAds } from '../../selling/demo-ads.ts';
import { useBackend } from '../../test-backend.ts';

const backend = useBackend();
const SAVED = { status: '200', response: 'Success.' };

async function ownCar(carId = demoAds.uae.bargaining) {
  const authToken = await backend.tokenOf(demoAccounts.uae.seller);
  const post = async (path: string, fields: object) =>
    (await backend.post(path, { authToken, carId, ...fields })).body;
  const portal = { authToken, carId, token: expected.SELLER_API_TOKEN };

  return {
    cutTo: (price: number | string) => post(Endpoints.UPDATE_LISTING_PRICE, { price }),
    setLastPrice: (price: number) => post(Endpoints.UPDATE_LAST_PRICE, { price }),
    apply: async (type: string, days: number | string) =>
      (await post(Endpoints.APPLE_BADGE, { type, days })).status,
    remove: (type: string) => post(Endpoints.REMOVE_BADGE, { type, days: 10 }),
    markEligible: async (type: string) => (await post(Endpoints.SET_BADGE_ELIGIBLE, { type })).status,
    record: async () => (await backend.get(Endpoints.CAR_DETAIL_POST_PUBLISH, portal)).body.response,
  };
}

test('a cut moves the old price, the level and the last price, and reaches the watchers', async () => {
  const car = await ownCar();
  // The price goes as text here and as a number elsewhere; both are taken.
  assert.deepEqual(await car.cutTo('97500'), SAVED);
  const slight = await car.record();
  assert.partialDeepStrictEqual(slight, {
    price: 97_500,
    oldPrice: 100_000,
    highestPrice: 110_000,
    lastPrice: 92_000,
    badges: { fair_price: 1, price_dropped: { eligible: 0 } },
  });
  // The cut ends the watches that name no price, and two that name one remain.
  assert.deepEqual([slight.buyerOffers.length, slight.offersWithoutPrice.length], [2, 0]);

  // The cut to 97,500 left the last price of 92,000 alone. This one goes below it, so the last
  // price comes down to the new asking price.
  await car.cutTo(slight.guidance.good_min);
  assert.partialDeepStrictEqual(await car.record(), {
    oldPrice: 97_500,
    lastPrice: slight.guidance.good_min,
    badges: { great_price: 1, price_dropped: { status: 'inactive', eligible: 1 } },
  });
});

test('a price that will not do changes nothing', async () => {
  const car = await ownCar();
  const before = await car.record();
  // In order: an asking price and a last price above 100,000, a price that does not exceed the
  // success fee, and the price that the car already has, which counts as a success.
  const replies = [
    await car.cutTo(100_500),
    await car.setLastPrice(100_500),
    await car.cutTo(2500),
    await car.cutTo(100_000),
  ];
  // These refusals carry status 200 as well, so the text alone tells them from a success.
  assert.deepEqual(
    replies,
    [
      'Price greater than lising price.',
      'price greater than listing price.',
      'The price must be higher than the success fee.',
      'Success.',
    ].map((response) => ({ status: '200', response })),
  );
  assert.deepEqual(await car.record(), before);
});

test("an ad under creation takes a last price only, and another seller's car nothing", async () => {
  const draft = await ownCar(demoAds.uae.verified);
  assert.deepEqual(await draft.setLastPrice(30_000), SAVED);
  // A draft has no published price to cut and takes no badge yet, unlike the last price set above.
  assert.deepEqual(
    [(await draft.cutTo(30_000)).status, await draft.apply('urgent_sales', 5)],
    ['403', '403'],
  );
  // The account is still the first seller's, but the car is not.
  assert.equal((await (await ownCar(demoAds.ksa.bargaining)).cutTo(90_000)).status, '403');
});

test('a badge has to be earned, and the negotiable one comes once', async () => {
  const car = await ownCar();
  // A last price of 92,000 against 100,000 does not earn the negotiable badge, neither to apply it
  // nor to keep it on offer.
  const unearned = [
    await car.apply('negotiable', 10),
    await car.apply('price_dropped', 7),
    await car.markEligible('negotiable'),
  ];
  assert.deepEqual(unearned, ['403', '403', '403']);

  // 90,000 is low enough to earn it. Once removed, the badge counts as used, and the same last
  // price does not bring it back.
  await car.setLastPrice(90_000);
  assert.equal(await car.apply('negotiable', 10), '200');
  assert.partialDeepStrictEqual((await car.record()).badges.negotiable, { status: 'active', days: 10 });
  await car.remove('negotiable');
  assert.equal(await car.apply('negotiable', 10), '403');
  assert.partialDeepStrictEqual((await car.record()).badges.negotiable, {
    status: 'inactive',
    active_before: 1,
  });
});

test('a declined negotiable badge stays on offer until the last price rises', async () => {
  const car = await ownCar();
  await car.setLastPrice(90_000);
  await car.markEligible('negotiable');
  assert.equal((await car.record()).badges.negotiable.eligible, 1);
  // 95,000 no longer earns the badge, and as it was never active, it stops being on offer.
  await car.setLastPrice(95_000);
  assert.equal((await car.record()).badges.negotiable.eligible, 0);
});

test('an urgent sale runs 3 to 10 days, and the deal badge changes nothing', async () => {
  const car = await ownCar();
  const before = await car.record();
  // The empty type succeeds without a change; 11 days is one over the limit.
  assert.deepEqual([await car.apply('', ''), await car.apply('urgent_sales', 11)], ['200', '403']);
  assert.deepEqual(await car.record(), before);
  await car.apply('urgent_sales', '3');
  assert.partialDeepStrictEqual((await car.record()).badges.urgent_sales, { status: 'active', days: 3 });
});
