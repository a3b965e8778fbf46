/*
 * Checks that what is generated for a car agrees with itself: inspection report, features, search
 * hit and history must tell the same story as the car's record. Most checks call the views
 * directly over a whole market, so that a rare combination is met too. The rest go through the
 * backend, for language, secret and pictures.
 */
import assert from 'node:assert/strict';
import { test } from 'node:test';
import sharp from 'sharp';
import { ArabicTranslations } from '../../../src/config/texts/arabic.ts';
import { SupplementTranslations } from '../../../src/config/texts/supplement.ts';
import type { CarFeatureHighlights, InspectionCategory } from '../../../src/network/operations/car-extras.ts';
import { demoCars } from '../../demo-cars.ts';
import type { Car } from '../../market/car.ts';
import { historyOf } from '../../market/history.ts';
import { artwork } from '../../pictures/artwork.ts';
import { useBackend } from '../../test-backend.ts';
import { DAY } from '../../time.ts';
import { featuresOf } from '../../views/features.ts';
import { inspectionOf } from '../../views/inspection.ts';
import { listingHitOf } from '../../views/listing-hit.ts';
import { createWorld } from '../../world.ts';

const backend = useBackend();
/**
 * A second world beside the backend's, so that views can be called without HTTP. Some tests
 * request its ids and photo paths from the backend, so both worlds must hold the same demo cars.
 */
const { market } = createWorld(Date.now());
const inspected = market.cars.filter((car) => car.tier === 'inspected');
const demoCar = (kind: keyof typeof demoCars.uae) => market.byId(demoCars.uae[kind]) ?? assert.fail(kind);

/**
 * With the date taken out, the remaining values of an inspection are its categories. A report
 * without an inspection gives an empty list, which the count of five below would catch.
 */
function categoriesOf(car: Car): InspectionCategory[] {
  const { date: _, ...categories } = inspectionOf(car, 'en').inspection ?? {};
  return Object.values(categories);
}
const pointsOf = (car: Car) => categoriesOf(car).flatMap(({ items = [] }) => items);
const scratchPhotosOf = (car: Car) =>
  Object.values(inspectionOf(car, 'en').scratches ?? {}).flatMap(({ items = [] }) =>
    items.flatMap(({ images = [] }) => images),
  );

test('a report’s counts are those of its points, and a car that nobody inspected has an empty one', () => {
  for (const car of market.cars) {
    const categories = categoriesOf(car);
    assert.equal(categories.length, 5);
    for (const { stats, items = [] } of categories) {
      // The counts are worked out again from the points, so a total that drifts from its list is
      // found.
      const count = (wanted: string) => items.filter(({ status }) => status === wanted).length;
      assert.deepEqual(stats, { yes: count('success'), wrong: count('fail') });
      // Cars of other tiers still have all five categories, but with no points and, by the
      // comparison above, counts of zero.
      assert.equal(items.length > 0, car.tier === 'inspected');
    }
    if (car.tier !== 'inspected') assert.deepEqual(scratchPhotosOf(car), []);
  }
});

test('findings go with a car’s accident, its scratches and its age', () => {
  const failed = (car: Car) => pointsOf(car).filter(({ status }) => status === 'fail');
  for (const car of inspected) {
    const repairs = failed(car).filter(({ info = '' }) => /repainted|Replaced/.test(info));
    // An accident shows as exactly one failed point that speaks of repainting or replacement, and
    // a car without one has none.
    assert.equal(repairs.length, car.accident ? 1 : 0);

    const scratched = Object.values(inspectionOf(car, 'en').scratches ?? {}).map(({ heading }) => heading);
    const passed = pointsOf(car).filter(({ status }) => status === 'success');
    // A part listed with scratches must not appear among the passed points under the same title.
    assert.ok(!passed.some(({ title }) => scratched.includes(title)));
  }

  const thisYear = new Date().getFullYear();
  // Failed points per car: 10 over 4 cars give 2.5. An empty group gives NaN, which fails the
  // comparison below instead of passing unnoticed.
  const mean = (cars: Car[]) => cars.flatMap(failed).length / cars.length;
  const young = mean(inspected.filter(({ year }) => thisYear - year <= 2));
  assert.ok(mean(inspected.filter(({ year }) => thisYear - year >= 8)) > 2 * young);

  const photoCounts = inspected.map((car) => scratchPhotosOf(car).length);
  // The spread matters at both ends: some car has no scratch photo, and some car has more than
  // six.
  assert.ok(photoCounts.includes(0) && photoCounts.some((count) => count > 6));
});

test('features agree with what the search filters by, and every picture and text they name exists', () => {
  // Feature titles on the left, the matching fields of a search hit on the right.
  const filters = {
    Navigation: 'GPS',
    'Leather seats': 'leatherSeats',
    'Reversing camera': 'parkingReverseCam',
  };

  for (const car of market.cars) {
    const hit = listingHitOf(car, '/');
    const reply = featuresOf(car, { language: 'en', origin: '/' });
    const features = reply.allFeatures?.data?.flatMap((category) => category.features ?? []) ?? [];
    const fitted = features.filter(({ selected }) => selected).map(({ title }) => title);

    // The hit holds 1 or 0, hence the `Number`: a car fitted with 'Navigation' must have `GPS: 1`,
    // any other `GPS: 0`.
    assert.partialDeepStrictEqual(hit, {
      ...Object.fromEntries(
        Object.entries(filters).map(([title, name]) => [name, Number(fitted.includes(title))]),
      ),
      manufacturerWarranty: Number(
        reply.overviews?.data?.some(({ t_key }) => t_key === 'car_highlights_key_9'),
      ),
    });
    // Reads the date out of a title such as 'Until' and a day, as UTC, and gives the years from
    // now. Without such an entry the result is NaN.
    const yearsLeft = (key: string) => {
      const { title = '' } = reply.overviews?.data?.find(({ t_key }) => t_key === key) ?? {};
      return (Date.parse(`${title.replace('Until ', '')} UTC`) - Date.now()) / (365 * DAY);
    };
    // Written as a negation because NaN must pass: a car may have no service contract, but one
    // that it has ends within a year. The next check works the other way round, so a new car
    // without a warranty fails.
    assert.ok(!(yearsLeft('service_contract_expires_label') > 1));
    assert.ok(!car.isNew || yearsLeft('car_highlights_key_9') > 3);
    for (const { title } of reply.highlights_rebrand?.data ?? []) assert.ok(fitted.includes(title));
    // The leading slash comes from the origin '/' and is not part of the artwork's name.
    for (const { icon = '' } of features) assert.ok(artwork.has(icon.slice(1)), icon);
    // A tag's value is a text key as well; where there is none, the key is simply checked twice.
    for (const key of reply.tags?.flatMap(({ t_key, value }) => [t_key, value ?? t_key]) ?? []) {
      assert.ok(key in ArabicTranslations || key in SupplementTranslations, key);
    }
  }
});

test('both replies come in the language asked for, for a known car and with the secret', async () => {
  const { id, inspectionId } = demoCar('inMiles');
  const paths = [`detailapi/inspection-v1/${inspectionId}`, `detailapi/features/${id}`] as const;

  const report = await backend.get(paths[0], { mode: 'ar' });
  assert.equal(report.body.inspection.carBody.heading, 'هيكل السيارة');
  const features: CarFeatureHighlights = (await backend.get(paths[1], { mode: 'ar' })).body;
  assert.match(features.highlights_rebrand?.data?.[0]?.icon ?? '', /^\/pictures\/.*\/ar$/);

  const [warranty] = features.whats_included ?? [];
  assert.equal(warranty?.title, 'usp_free_warranty');
  assert.match((await backend.get(warranty.clickUrl?.ar ?? '')).body, /<html lang="ar"/);
  assert.equal((await backend.get(warranty.iconUrl)).status, 200);

  for (const path of paths) {
    assert.equal((await backend.get(path, { secretKey: 'wrong' })).status, 403);
    // Only the number at the end is exchanged, so the 404 is due to the unknown car and not to the
    // path.
    assert.equal((await backend.get(path.replace(/\d+$/, '7'))).status, 404);
  }
});

test('every scratch photo of a report is served, each a picture of its own, and no other', async () => {
  // Paths taken from the local world are fetched from the backend, which must know them too.
  const names = scratchPhotosOf(demoCar('withAccident')).slice(0, 4);
  const files = await Promise.all(
    names.map(async (name) =>
      Buffer.from(await (await fetch(`${backend.origin()}${name}?w=210`)).arrayBuffer()),
    ),
  );

  for (const file of files)
    assert.partialDeepStrictEqual(await sharp(file).metadata(), { format: 'jpeg', width: 210 });
  // Equal files would fall together in the set, so four entries mean four different pictures, and
  // that the car has at least four.
  assert.equal(new Set(files.map((file) => file.toString('base64'))).size, 4);
  // The same path with another last digit names a photo that the report does not list.
  assert.equal((await backend.get(names[0]?.replace(/\d$/, '9') ?? '')).status, 404);
});

test('a history ends at the ad’s mileage, and names the accident and the change of owner', () => {
  for (const car of market.cars.filter(({ hasHistoryReport }) => hasHistoryReport)) {
    const events = historyOf(car);
    const names = (start: string) => events.some(({ what }) => what.en.startsWith(start));
    // The last event must carry the mileage of the ad, so the events have to be in order of time.
    assert.equal(events.at(-1)?.mileage, car.mileage);
    // Checked in both directions: an event without its cause in the record fails just like a
    // missing one.
    assert.deepEqual([names('Accident'), names('Change of owner')], [!!car.accident, !car.firstOwner]);
  }
});
