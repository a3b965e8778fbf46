/*
 * Tests a whole generated market instead of hand-made cars. One world is built at a fixed noon and
 * shared, and no test here changes it. Later worlds are compared with it first. Then its ids, its
 * variety and the facts of its cars are checked, and at the end prices are worked out for a car
 * with known figures.
 */
import assert from 'node:assert/strict';
import { mock, test } from 'node:test';
import { MAKES_MODELS_TRANSLATIONS } from '../../src/constants/makes-models.ts';
import { DAY } from '../time.ts';
import { createWorld } from '../world.ts';
import type { Car } from './car.ts';
import { catalogue } from './catalogue.ts';
import { citiesOf, cityListOf } from './places.ts';
import { monthlyPriceOf, priceLevelOf } from './pricing.ts';

/**
 * Months count from 0, so this is 5 March 2026. The rules on age and mileage below have 2026
 * written into them and have to move with it.
 */
const NOON = Date.UTC(2026, 2, 5, 12);
// Only Date is frozen, and before the world is built, so code that reads the clock sees the same
// day as the world. Timers stay real.
mock.timers.enable({ apis: ['Date'], now: NOON });
const { market, today } = createWorld(NOON);

test('the cars are the same at every start, with their times counted back from its day', () => {
  // An hour later is still the same day. The comparison covers every field, so no time in a car
  // may depend on the hour of the start.
  assert.deepEqual(createWorld(NOON + 3_600_000).market.cars, market.cars);

  const later = createWorld(NOON + 3 * DAY).market.cars;
  // Taking the shift off again makes the lists equal only if each publication moved by exactly the
  // three days between the starts.
  const told = (cars: readonly Car[], shift: number) =>
    cars.map((car) => [car.id, car.model, car.price, car.publishedAt - shift]);
  assert.deepEqual(told(later, 3 * DAY), told(market.cars, 0));
});

test('there are at least 1,200, two thirds of them in the UAE, and no id is used twice', () => {
  const { cars } = market;
  assert.ok(cars.length >= 1200);
  // The stock of 840 and 420 cars gives 1,260 * 2 / 3 = 840, so changing the count of one region
  // alone breaks this.
  assert.equal(cars.filter((car) => car.region === 'uae').length, (cars.length * 2) / 3);
  // Each car puts in two ids, so a car id that equals some inspection id is caught too.
  assert.equal(new Set(cars.flatMap((car) => [car.id, car.inspectionId])).size, cars.length * 2);
});

for (const region of ['uae', 'ksa'] as const) {
  test(`every kind of car occurs in ${region}`, () => {
    const cars = market.cars.filter((car) => car.region === region);
    const live = cars.filter((car) => car.status === 'live');
    // The count is the exact number of different values expected, and undefined is one of them,
    // hence "and none".
    const kinds: [what: string, count: number, of: (car: Car) => unknown][] = [
      ['tiers', 3, (car) => car.tier],
      ['badges', 2, (car) => car.badges],
      ['negotiable or not', 2, (car) => car.sellerBadges.negotiable.wasActive],
      ['urgent or not', 2, (car) => car.sellerBadges.urgent_sales.wasActive],
      ['price levels, and none', 5, priceLevelOf],
      ['body types', 9, (car) => car.bodyType],
      ['colours', 13, (car) => car.colour],
      ['fuels', 4, (car) => car.fuel],
      ['gearboxes', 2, (car) => car.transmission],
      ['features', 7, (car) => car.features],
      ['cities', citiesOf(region).length, (car) => car.city],
      ['specs', region === 'ksa' ? 4 : 3, (car) => car.specs],
      ['dealer categories, and none', 3, (car) => car.dealer?.category],
      ['partner dealers, others and none', 3, (car) => car.dealer?.isPartner],
      ['dealers with features, without and none', 3, (car) => car.dealer?.showsFeatures],
      ['featured or not', 2, (car) => Boolean(car.featuredUntil)],
      ['new or not', 2, (car) => car.isNew],
      ['cash only or not', 2, (car) => car.cashOnly],
      ['dropped or not', 2, (car) => Boolean(car.priceDrop)],
      ['3D or not', 2, (car) => car.has3dView],
      ['history reports in KSA alone', region === 'ksa' ? 2 : 1, (car) => car.hasHistoryReport],
    ];
    // flatMap opens lists such as the features, so their entries are counted singly and an empty
    // list adds nothing. Objects such as cities count by identity.
    for (const [what, count, of] of kinds) assert.equal(new Set(live.flatMap(of)).size, count, what);
    // Counted over all cars of the region, as the live ones share one status.
    assert.equal(new Set(cars.map((car) => car.status)).size, 4);
  });
}

test('the facts of each car fit together', () => {
  const rules: Record<string, (car: Car) => boolean> = {
    'its model was built in its year': (car) =>
      catalogue.some(
        ({ model, since, until }) => model === car.model && since <= car.year && car.year <= until,
      ),
    'it stands in its own country': (car) => cityListOf(car.region).some(({ id }) => id === car.city.id),
    'it has a dealer only in the dealer tier': (car) => (car.tier === 'dealer') === Boolean(car.dealer),
    'it has a rating only when inspected': (car) =>
      (car.tier === 'inspected') === car.rating > 0 && car.rating <= 5,
    'its mileage suits its age': (car) => car.mileage <= (2026 - car.year + 1) * 25_000,
    'it is new only when undriven': (car) => !car.isNew || (car.year === 2026 && car.mileage < 100),
    'a drop lowered its price': (car) => !car.priceDrop || car.priceDrop.from > car.price,
    'nothing happens to it before it is published, or after today': (car) =>
      [car.priceDrop?.at, car.soldAt, today].every(
        (time = today) => car.publishedAt <= time && time <= today,
      ),
  };
  // Comparing ids with an empty list makes a failure name the cars that break the rule.
  for (const [rule, holds] of Object.entries(rules)) {
    assert.deepEqual(
      market.cars.filter((car) => !holds(car)).map((car) => car.id),
      [],
      rule,
    );
  }
});

test('the app knows the name of every make and model', () => {
  const { makes, models } = MAKES_MODELS_TRANSLATIONS;
  assert.deepEqual(
    catalogue.filter(({ make, model }) => !makes[make] || !models[model]),
    [],
  );
});

test('instalments and price levels follow the price', () => {
  const car = { ...(market.cars[0] as Car), cashOnly: false, hasPriceGuidance: true, marketValue: 96_000 };
  // The figures fit a fifth paid down and five years at 3.5 percent: 180,000 leaves 144,000, and
  // with 25,200 interest over 60 months that is 2,820.
  assert.deepEqual(
    [180_000, 100_000].map((price) => monthlyPriceOf(car, price)),
    [2820, 1567],
  );
  assert.equal(monthlyPriceOf({ ...car, cashOnly: true }), 0);
  // The upper ends are inclusive and rounded: 96,000 * 0.92 is 88,320, which becomes 88,000, so
  // 88,001 is already the next level.
  assert.deepEqual(
    [88_000, 88_001, 93_000, 99_000, 99_001].map((price) => priceLevelOf({ ...car, price })),
    ['great', 'good', 'good', 'fair', 'pricey'],
  );
});
