/*
 * Checks the loan rules, the seller's texts and the merging of a listing's hit with its detailed
 * record. The loan range is read from the shared search manager, so its loan settings are put back
 * before each test. Most expectations use `toMatchObject`, which ignores fields that are not
 * named.
 */
import { runAs } from '@test/run-as';
import { AlgoliaManager } from '../algolia-manager';
import {
  createDetailFromSimilar,
  isBankFinancingNotApplicable,
  isCarInFinancingRange,
} from './car-detail-helper';
import { completeFromRecord } from './known-car';
import { getTestDriveData } from './test-drive-data';
import { sellerPortalTextGenerator } from './text-generators';

/**
 * Car years are relative to the current one, so the ages in the cases stay the same as time
 * passes.
 */
const YEAR = new Date().getFullYear();
const search = AlgoliaManager.sharedInstance;

beforeEach(() => {
  runAs();
  // At no interest and nothing down, 1 to 2 thousand a month over 60 months pays for 60,000 to
  // 120,000.
  Object.assign(search, {
    emiSelectedMinValue: 1,
    emiSelectedMaxValue: 2,
    loanPeriodYears: 5,
    interestRate: 0,
    downPayment: 0,
  });
});

// The pairs sit on both sides of each limit: nine years pass in the UAE and ten do not, four pass
// in KSA and five do not. An empty price rules nothing out, and a monthly price of '0' as text
// does not count as the number 0.
test.each([
  ['uae', '27,000', YEAR - 9, '0', 900, false],
  ['uae', '26,999', YEAR, '0', 900, true],
  ['uae', '', YEAR, undefined, '0', false],
  ['uae', '90,000', YEAR - 10, '0', 900, true],
  ['uae', '90,000', YEAR, '1', 900, true],
  ['ksa', '20,000', YEAR - 4, '0', undefined, false],
  ['ksa', '90,000', String(YEAR - 5), '0', 900, true],
  ['ksa', '90,000', YEAR, '0', 0, true],
] as const)(
  'in %s, %p of %p with cash-only %p and %p a month gets no loan: %p',
  (region, price, year, cashOnly, monthly, expected) => {
    runAs({ region });
    expect(isBankFinancingNotApplicable(price, year, cashOnly, monthly)).toBe(expected);
  },
);

test("the search's loan pays for the prices on both of its bounds, and for young cars only", () => {
  const prices = [59_999, 60_000, 120_000, 120_001];
  expect(prices.map((price) => isCarInFinancingRange(price, YEAR - 4))).toEqual([false, true, true, false]);
  expect(isCarInFinancingRange(90_000, YEAR - 5)).toBe(false);
});

test("a seller's own car", () => {
  const texts = sellerPortalTextGenerator({
    makeModel: { text: 'Nissan Patrol' },
    trim: { text: 'LE' },
    mileage: { text: '45,000 KM' },
    advertisingPrice: { text: '145000' },
  });
  // Without the trim, the name keeps its trailing space.
  expect([texts.carName(true), texts.carName(), texts.mileage(), texts.price()]).toEqual([
    'Nissan Patrol LE',
    'Nissan Patrol ',
    '45,000 km',
    '145,000',
  ]);
  expect([sellerPortalTextGenerator().year(), sellerPortalTextGenerator().price()]).toEqual(['', '0']);
});

test('a similar car can stand for a listing', () => {
  const entry = {
    id: '7',
    inspectionId: '47',
    make: 'Kia',
    price: 'AED 45,000',
    mileage: '12,500 km',
    showInspection: [],
  };
  // The entry has no photo, which gives an empty list, and an empty `showInspection` array counts
  // as no.
  expect(createDetailFromSimilar(entry)).toMatchObject({
    carID: 7,
    inspectionID: 47,
    displayMake: 'Kia',
    salePrice: 45_000,
    mileage: 12_500,
    photos: [],
    showInspection: '',
  });
});

test('the record says what the hit leaves open, and overrules nothing', () => {
  const record = { car: { others: { monthly_price: 900, cashOnly: '0' } } };
  expect(completeFromRecord({}, record)).toMatchObject({
    showInspection: '1',
    monthly_price: 900,
    cashOnly: '0',
  });
  expect(completeFromRecord({}, { car: { showInspection: false } }).showInspection).toBe('');

  // All three values are set, though two are falsy, so a merge that tested truthiness would
  // wrongly replace them.
  const listed = { showInspection: '', monthly_price: 0, cashOnly: '1' };
  expect(completeFromRecord(listed, record)).toMatchObject(listed);
});

test("a test drive gets the hit's car until the record is there", () => {
  const hit = {
    carID: 1,
    inspectionID: 41,
    displayMake: 'Kia',
    salePrice: 50_000,
    mileage: 9000,
    monthly_price: 800,
  };
  const record = {
    car: { id: '2', others: { monthly_price: 700 }, info: { make: 'كيا', price: '1,250,000', year: '2021' } },
  };

  expect(getTestDriveData(hit)).toMatchObject({
    carID: 1,
    displayMake: 'Kia',
    salePrice: 50_000,
    callBackPoints: '',
  });
  // The hit's 800 is not passed on: the monthly price is left out until the record brings its own.
  expect(getTestDriveData(hit).monthly_price).toBeUndefined();
  // The record wins where it has a value, turned from text into a number; the inspection and the
  // mileage, which it lacks, still come from the hit.
  expect(getTestDriveData(hit, record)).toMatchObject({
    carID: 2,
    inspectionID: 41,
    displayMake: 'كيا',
    salePrice: 1_250_000,
    year: 2021,
    mileage: 9000,
    monthly_price: 700,
  });
});
