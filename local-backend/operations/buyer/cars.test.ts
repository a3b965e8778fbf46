/*
 * Checks the buyer's car endpoints and the two views behind them. A world built in this process
 * supplies the expected cars, while the replies come from the running test backend, so the tests
 * count on both holding the same demo cars. The first test needs no request: it compares the
 * search hit and the detail record of the same car field by field. The others send a request and
 * trace the ids in the reply back to `market`.
 */
import assert from 'node:assert/strict';
import { test } from 'node:test';
import type { SimilarCarEntry } from '../../../src/network/operations/car-extras.ts';
import { useBackend } from '../../test-backend.ts';
import { carDetailOf } from '../../views/car-detail.ts';
import { listingHitOf } from '../../views/listing-hit.ts';
import { createWorld } from '../../world.ts';

const backend = useBackend();
const { market } = createWorld(Date.now());

test("every car's record agrees with its search hit", () => {
  // Turns '85,000' into 85000. A missing text stays undefined instead of becoming NaN.
  const amount = (text?: string) => text && Number(text.replaceAll(',', ''));

  for (const each of market.cars) {
    const hit = listingHitOf(each, '/');
    const { car = {}, salePrice } = carDetailOf(each, { language: 'ar', origin: '/' });
    // Only the keys named here are compared, so the hit may hold more. A car without an old price
    // is expected to show its sale price as `oldPrice`.
    assert.partialDeepStrictEqual(hit, {
      carID: car.id,
      inspectionID: car.inspectionId,
      make_ar: car.info?.make,
      salePrice: amount(car.info?.price),
      oldPrice: amount(car.old_price) || salePrice,
      monthly_price: car.others?.monthly_price,
      photo: car.info?.gallery?.[0],
      ...car.badges_info,
    });
    // Holds in both directions: a status of 13 or more must mean sold, and a sold car must have
    // such a status.
    assert.equal(hit.is_sold === 1, hit.inspectionStatus >= 13);
    assert.equal(car.info?.self_listing === 1, !hit.showInspection && hit.certified_dealer_id === 0);
  }
});

test('a car is found by its inspection or by its own id, in the language asked for', async () => {
  // The inspection 50001 and the car 10001 are the same car, so both requests must end at id
  // 10001.
  const { body } = await backend.get('detailapi/view/50001', { carId: 0, mode: 'en', language_id: 2 });
  const { body: arabic } = await backend.get('detailapi/view/10001', { carId: 1, mode: 'ar' });

  assert.partialDeepStrictEqual(body.car, { id: 10_001, info: { make: 'Toyota', model: 'Prado' } });
  assert.partialDeepStrictEqual(arabic.car, { id: 10_001, info: { make: 'تويوتا' } });
  // Without `carId` the number is read as an inspection's, and no inspection is numbered 10001.
  // The text "undefined" is no id at all, hence 400 instead of 404.
  assert.equal((await backend.get('detailapi/view/10001')).status, 404);
  assert.equal((await backend.get('detailapi/view/undefined')).status, 400);
});

test('similar cars are other cars of the same edition, the same model first and a sold one last', async () => {
  const similar: SimilarCarEntry[] = (await backend.get('detailapi/similar/60001')).body.similarCars;

  // A Set keeps the order of first appearance, so this shows that the list opens with a 1 and that
  // no value but 1 and 3 occurs.
  assert.deepEqual([...new Set(similar.map(({ QuerySet }) => QuerySet))], [1, 3]);
  for (const [place, { id, model, QuerySet, is_sold }] of similar.entries()) {
    assert.notEqual(id, 20_001);
    // `is_sold` has to be 1 at the last place and 0 before it, and QuerySet 1 has to go with the
    // model Prado and with no other.
    assert.deepEqual(
      [market.byId(Number(id))?.region, is_sold, model === 'Prado'],
      ['ksa', Number(place === similar.length - 1), QuerySet === 1],
    );
  }

  const { body } = await backend.get('detailapi/similar-multi', { carIds: '20001,7,10002' });
  // Car 7 doesn't exist and is left out without failing the call. Number-like keys of an object
  // come in ascending order, whatever the order in the request.
  assert.deepEqual(Object.keys(body.similarCars), ['10002', '20001']);
  assert.deepEqual(
    body.similarCars[20_001],
    similar.map(({ id, use_for_recommendation }) => ({ id, use_for_recommendation })),
  );
});

test('recent transactions are sold cars of the market, at the price they went for', async () => {
  const { body } = await backend.get('api/get-similar-sold-cars/10001');

  assert.equal(body.status_code, 200);
  // An empty list would let the loop below pass without checking a single car.
  assert.notEqual(body.response.data.cars.length, 0);
  for (const { carId, selling_price } of body.response.data.cars) {
    const price = Number(selling_price.replaceAll(',', ''));
    assert.partialDeepStrictEqual(market.byId(carId), { status: 'sold', region: 'uae', price });
  }
});

test('one sold car is told as the list told it, and only to whoever knows the secret', async () => {
  // Asked for in Arabic, as `ask` does, so that the two titles can be compared as they are.
  const [listed] = (await backend.get('api/get-similar-sold-cars/10001', { mode: 'ar' })).body.response.data
    .cars;
  const ask = (car_id: number) => backend.get('api/get-similar-sold-car-info', { car_id, mode: 'ar' });

  const { car_title, attributes } = (await ask(listed.carId)).body.response.data;
  assert.equal(car_title, listed.title);
  assert.deepEqual(attributes[0], {
    title: 'سعر البيع',
    value: `${listed.selling_price}\u00a0درهم`,
    infoText: '',
  });

  // A bare fetch sends no secret, hence 403. With the secret, a car that isn't sold (10001) and
  // one that doesn't exist (7) both give 404.
  const unsigned = await fetch(`${backend.origin()}api/get-similar-sold-car-info?car_id=${listed.carId}`);
  assert.deepEqual([unsigned.status, (await ask(10_001)).status, (await ask(7)).status], [403, 404, 404]);
});
