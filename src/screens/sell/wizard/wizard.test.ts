/*
 * Pins down the rules behind the steps of the sell form: the choices and titles for the car, the
 * price and its scale, and the checks on the seller's phone number and on the cars that are
 * accepted. The rules are called as plain functions, without rendering a screen. What they read
 * from the surroundings, such as the region or the remote config, is set through `runAs` before
 * the call.
 */
import { getBuiltInSellCriteria } from '@/config/parse-remote-config';
import { AppConstants } from '@/constants/app-constants';
import { runAs } from '../../../../test/run-as';
import { answerFor, lookOf, yearChoices } from './car/rules';
import { isOutsideCriteria, phoneErrorOf, refusalTextOf } from './lead/rules';
import {
  BEFORE_ESTIMATE,
  beforeNextEstimate,
  mileageScaleOf,
  openingPricing,
  priceErrorOf,
  steppedPrice,
  typicalMileageOf,
  withEstimate,
  withPrice,
} from './price/rules';

// Each test starts from the same plain `runAs({})`; a test that needs a config or a region calls
// it again with its own.
beforeEach(() => runAs({}));

// Both limits are part of the list. "Older" still carries a number, 2010 - 1 = 2009, and `isOlder`
// tells it from a real year.
test('the years run down to the cut-off, and "Older" is the one below it', () => {
  expect(yearChoices(2012, 2010)).toEqual([
    { label: '2012', year: 2012, isOlder: false },
    { label: '2011', year: 2011, isOlder: false },
    { label: '2010', year: 2010, isOlder: false },
    { label: 'Older', year: 2009, isOlder: true },
  ]);
});

// The car has all its answers from the start, so the title is cut by the place of the step and not
// by what is missing. At `models` only the make counts as answered.
test('a step names only what was answered before it', () => {
  const car = { make: 'Kia', model: 'K5', year: 2022 };
  const titles = (['makes', 'models', 'year', 'city', undefined] as const).map(
    (step) => lookOf(step, car).carTitle,
  );
  expect(titles).toEqual(['', 'Kia', 'Kia K5', 'Kia K5 2022', '']);
});

// A year without an entry in the config, here 2019, starts at 0. `isOlder` goes before the table:
// 2020 has an entry, yet gives 200000.
test('the mileage starts at what is typical, on a scale in the unit of the specification', () => {
  runAs({ config: { milage_year_values: { 2020: 45_000 } } });
  expect([{ year: 2020 }, { year: 2019 }, { year: 2020, isOlder: true }].map(typicalMileageOf)).toEqual([
    '45000',
    '0',
    '200000',
  ]);
  // Specification 0 means miles, and 7 gives kilometres. The scale ends 1,000 above the figure on
  // its last label, 301,000 against 300k.
  expect([{ gccSpecs: 0 }, { gccSpecs: 7 }].map(mileageScaleOf)).toEqual([
    { unit: 'Mi', max: 187_000, endLabels: ['0 Mi', '186k Mi'] },
    { unit: 'km', max: 301_000, endLabels: ['0 km', '300k km'] },
  ]);
});

// The price is the middle of offer and fair value: (40,000 + 50,000) / 2 = 45,000, and 45,000.5 is
// rounded up to 45,001. The scale of the first row runs from 5,000 below the offer to 5,500 above
// the highest price. An offer of 0, or a fair value above the highest price, gives 70000 instead.
test.each([
  [40_000, '50,000', 64_000, { price: '45000', isTyped: false, scale: { min: 35_000, max: 69_500 } }],
  [40_001, '50,000', 64_000, { price: '45001' }],
  [1_000_000, '1,250,000', 1_500_000, { price: '1125000', scale: { isSpectrum: true } }],
  [50_000, '50,500', 51_000, { isTyped: true }],
  [0, '50,000', 64_000, { price: '70000', scale: { isSpectrum: false, max: 190_500 } }],
  [40_000, '65,000', 64_000, { price: '70000', isTyped: false }],
])('an estimate of %p, %p and %p', (dealerOffer, fairValue, maxPrice, pricing) => {
  expect(withEstimate(BEFORE_ESTIMATE, { dealerOffer, fairValue, maxPrice })).toMatchObject(pricing);
});

// A chosen price survives the estimate, but the scale still moves to the new figures. Only after
// `beforeNextEstimate` may the next estimate replace it, with 45000.
test('an estimate leaves a price alone that was chosen after it was asked for', () => {
  const estimate = { dealerOffer: 40_000, fairValue: '50,000', maxPrice: 64_000 };
  const chosen = withPrice(BEFORE_ESTIMATE, '48000');
  expect(withEstimate(chosen, estimate)).toMatchObject({ price: '48000', scale: { min: 35_000 } });
  expect(withEstimate(openingPricing({ price: '48000' }), estimate).price).toBe('48000');
  expect(withEstimate(beforeNextEstimate(chosen), estimate).price).toBe('45000');
});

// Giving the same answer again keeps everything. Another trim drops the price alone, while another
// year or specification drops the mileage too; the city affects neither.
test.each([
  [{ city: 'Sharjah' }, { mileage: '90000', price: '48000' }],
  [{ trim: 'SE' }, { mileage: '90000', price: '48000' }],
  [{ trim: 'LE' }, { mileage: '90000', price: undefined }],
  [
    { year: 2020, isOlder: false },
    { mileage: '90000', price: '48000' },
  ],
  [{ year: 2019 }, { mileage: undefined, price: undefined }],
  [{ gccSpecs: 0 }, { mileage: undefined, price: undefined }],
])('after %j the car keeps %j', (answer, kept) => {
  // `answerFor` changes the car it is given, so the test looks at `car` and not at a returned
  // value.
  const car = { year: 2020, gccSpecs: 1, trim: 'SE', city: 'Dubai', mileage: '90000', price: '48000' };
  answerFor(car, answer);
  expect(car).toMatchObject({ ...answer, ...kept });
});

// The ends are 1,000 and 190,500; one step of 500 inside them the slider is enough. An estimate
// without figures must not close the box again.
test('the box for a typed price opens at either end of the slider, and stays', () => {
  const opens = (price: string) => withPrice(BEFORE_ESTIMATE, price).isTyped;
  expect(['1000', '1500', '190000', '190500'].map(opens)).toEqual([true, false, false, true]);
  expect(withEstimate(withPrice(BEFORE_ESTIMATE, '1000'), {}).isTyped).toBe(true);
});

// Stepping 300 down by 500 ends below the minimum, and must draw the message about the minimum and
// not the one about characters.
test('a price is a whole number of at least 1', () => {
  expect(['', steppedPrice('300', -500), '47000.5', '1'].map(priceErrorOf)).toEqual([
    'Please enter a value for price.',
    'Price value must be greater than or equal to 1.',
    'Price value must only contain numbers.',
    undefined,
  ]);
});

// The second number is one digit short. The third has its nine digits, so it passes the check of
// the length and fails on its first digit.
test('a phone number has nine digits or more, and does not begin with 1', () => {
  expect(['', '50123456', '101234567', '501234567'].map(phoneErrorOf)).toEqual([
    'Please enter a value for phone number.',
    'Invalid phone number - Please check the length of the number.',
    'Please enter a valid phone number.',
    undefined,
  ]);
});

test.each([
  ['uae', 'Dubai, Abu Dhabi or Sharjah.'],
  ['ksa', 'Riyadh, Jeddah, Dammam or Al Khobar.'],
] as const)('the refusal names the cities of the edition %s', (region, cities) => {
  runAs({ region });
  expect(refusalTextOf(getBuiltInSellCriteria())).toMatch(new RegExp(`other than ${cities}$`));
});

// The unchanged car stands right on two limits, the year 2010 and 300,000 of mileage, and both
// still pass. Each further row changes one field, which alone is enough to put the car outside.
test.each([
  [{}, false],
  [{ mileage: '301000' }, true],
  [{ gccSpecs: 0 }, true],
  [{ year: 2009 }, true],
  [{ city: 'Ajman' }, true],
])('with %j a car is outside the criteria: %p', (change, isOutside) => {
  const car = { year: 2010, mileage: '300000', gccSpecs: 1, city: 'Abu Dhabi', ...change };
  expect(isOutsideCriteria(car, AppConstants.SELL_CATERIA)).toBe(isOutside);
});
