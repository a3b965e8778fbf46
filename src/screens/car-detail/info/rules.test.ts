/*
 * Checks the badges, the car data for the market page and the size of a dealer's logo. The
 * environment comes from runAs, called before each test with its defaults and again inside the
 * tests that need another region or language. Only the discount-day test fakes the clock, and real
 * time is restored after each test.
 */
import { runAs } from '@test/run-as';
import type { CarDetailResponse } from '@/network/operations/car-detail';
import { createCarInfoObject } from '@/search/car/car-info-object';
import { detailScreenTextGenerator } from '@/search/car/text-generators';
import { calculateHeightWidth, createBadgesArray, getCarDetails } from './rules';

const labelsOf = (record: CarDetailResponse) => createBadgesArray(record).map(({ label }) => label);

const dropped = (old_price: string | undefined, salePrice: number) => ({
  salePrice,
  car: { old_price, badges_info: { price_dropped: '1' } },
});

beforeEach(() => runAs());
afterEach(() => jest.useRealTimers());

// 40,000 to 39,800 is a drop of 0.5% and reads 1%, while 39,820 is 0.45% and leaves the bare word.
// An empty badges_info still hides the record's own great_deal.
test.each<[CarDetailResponse, string[]]>([
  [dropped('50,000', 45_000), ['10% off']],
  [dropped('40,000', 39_800), ['1% off']],
  [dropped('40,000', 39_820), ['off']],
  [dropped(undefined, 45_000), ['off']],
  [{ car: { badges_info: { fair_deal: '1', great_deal: 1 } } }, ['Fair price']],
  [{ car: { badges_info: { pricey_deal: 1, zero_downpayment: 1, top_condition: 1, negotiable: 0 } } }, []],
  [{ great_deal: '1', car: {} }, ['Great price']],
  [{ great_deal: '1', car: { badges_info: {} } }, []],
  [
    {
      salePrice: 90,
      car: { old_price: '100', badges_info: { negotiable: 1, good_deal: 1, price_dropped: 1 } },
    },
    ['10% off', 'Good price', 'Negotiable'],
  ],
])('%j has the badges %j', (record, labels) => {
  expect(labelsOf(record)).toEqual(labels);
});

// Months count from 0, so the days are 20 September and 4 October.
test.each([
  [new Date(2026, 8, 20), '10% KSA Day Discount'],
  [new Date(2026, 9, 4), '10% off'],
])('a price drop in the KSA edition on %s reads %p', (now, label) => {
  jest.useFakeTimers({ now });
  runAs({ region: 'ksa' });
  expect(labelsOf(dropped('50,000', 45_000))).toEqual([label]);
});

test.each([
  ['en', 'AED\u00a045,500', 'Fair enough'],
  ['ar', '45,500\u00a0درهم', 'سعر عادل'],
] as const)(
  "in %s the market page gets the price shown, not the list's older one",
  (language, price, explanation) => {
    runAs({ language });
    const priceSummary = { inspection_summary: 'GXR', explanation: { en: 'Fair enough', ar: 'سعر عادل' } };
    const record = { car: { priceSummary, info: { make: 'Toyota', model: 'Prado', price: '45,500' } } };
    const texts = detailScreenTextGenerator(createCarInfoObject(record));

    // The hit's 50,000 must lose to the record's 45,500.
    expect(getCarDetails({ carID: 7, salePrice: 50_000 }, record, texts)).toMatchObject({
      carId: 7,
      title: 'Toyota Prado GXR',
      value: 45_500,
      price,
      explanation,
    });
  },
);

// On a screen 300 wide, 300 × 40 takes 40%, which is 120, and 120 / 7.5 gives the height of 16.
test.each([
  [200, 200, { width: 45, height: 45 }],
  [300, 40, { width: 120, height: 16 }],
  [300, 100, { width: 60, height: 20 }],
])("a dealer's logo of %i × %i keeps its proportions", (width, height, size) => {
  expect(calculateHeightWidth({ width, height }, 300)).toEqual(size);
});
