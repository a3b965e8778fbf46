/*
 * Checks the path from raw car data to displayed text: a list hit or a record goes through its own
 * builder into a `CarInfoObject`, and `detailScreenTextGenerator` words that. The first two tables
 * pin the texts by region and language, and the last two tests pin what stands in for absent
 * values. `runAs` has to come before the builder, which already picks names, unit and city for the
 * current language.
 */
import { runAs } from '@test/run-as';
import type { CarDetailResponse } from '@/network/operations/car-detail';
import { type CarInfoObject, createCarInfoObject, createCarInfoObjectForAlgolia } from './car-info-object';
import { detailScreenTextGenerator } from './text-generators';

/**
 * `GCCspecs: 0` is what makes the expected unit miles; 1 or no value would give kilometres.
 */
const hit = {
  displayMake: 'Toyota',
  displayModel: 'Camry',
  make_ar: 'تويوتا',
  model_ar: 'كامري',
  displayTrim: 'GLE',
  year: 2019,
  mileage: 12_000,
  GCCspecs: 0,
  salePrice: 45_000,
  city: 3,
};

/**
 * Has neither trim nor mileage unit, so the name ends in a space and the unit falls back to the
 * translated kilometres.
 */
const record: CarDetailResponse = {
  car: {
    info: { make: 'Nissan', model: 'Patrol', year: '2021', mileage: '80000', price: '150,000' },
    location: { address: 'Deira', city: 'Dubai' },
  },
};

/**
 * The expected arrays in both tables follow the order of these four calls.
 */
function textsOf(summary: CarInfoObject) {
  const texts = detailScreenTextGenerator(summary);
  return [texts.carInfo(), texts.headerLowerPartText(), texts.mileage(), texts.location()];
}

test.each([
  ['uae', 'en', ['Toyota Camry GLE', '2019 · AED\u00a045,000', '12,000\u00a0mi', ' Dubai']],
  ['uae', 'ar', ['تويوتا كامري GLE', '2019 · 45,000\u00a0درهم', '12,000\u00a0أميال', ' دبي']],
  ['ksa', 'en', ['Toyota Camry GLE', '2019 · SAR\u00a045,000', '12,000\u00a0mi', ' ']],
] as const)("a list's car in %s, %s", (region, language, expected) => {
  runAs({ region, language });
  expect(textsOf(createCarInfoObjectForAlgolia(hit))).toEqual(expected);
});

test.each([
  ['en', ['Nissan Patrol ', '2021 · AED\u00a0150,000', '80,000\u00a0km', 'Deira, Dubai']],
  ['ar', ['Nissan Patrol ', '2021 · 150,000\u00a0درهم', '80,000\u00a0كم', 'Deira، Dubai']],
] as const)('a record is worded as it came, in %s too', (language, expected) => {
  runAs({ language });
  expect(textsOf(createCarInfoObject(record))).toEqual(expected);
});

// Ids of the inner `car` beat the outer ones, so 3 wins over 1. In the third row 0 counts as
// absent for `||` and becomes 1.
test.each<[CarDetailResponse, CarInfoObject]>([
  [
    { id: 1, inspectionID: 2, car: { id: 3, inspectionId: 4, info: {} } },
    { carId: 3, inspectionId: 4 },
  ],
  [
    { id: 1, inspectionID: 2, car: { info: {} } },
    { carId: 1, inspectionId: 2 },
  ],
  [{ car: { info: { GCCspecs: 0 } } }, { carId: '', inspectionId: '', color: '', GCCspecs: 1 }],
  [{ car: { info: { colorPaint: { color: ' Red ' } } } }, { color: 'Red' }],
])('the gaps of %j are filled', (given, expected) => {
  expect(createCarInfoObject(given)).toMatchObject(expected);
});

test('a car that is hardly known still has texts', () => {
  runAs({ language: 'ar' });
  expect(createCarInfoObject({ car: {} })).toEqual({});
  expect(createCarInfoObjectForAlgolia({ displayMake: 'Kia' })).toMatchObject({ make: 'Kia', price: 0 });

  // The unit is a plain "km" even in Arabic, because the generator's own fallback is not
  // translated.
  const texts = detailScreenTextGenerator({});
  expect([texts.year(), texts.price(), texts.mileage()]).toEqual(['', '0', '0\u00a0km']);
});
