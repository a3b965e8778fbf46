import { runAs } from '@test/run-as';
import type { CarDetailResponse } from '@/network/operations/car-detail';
import { createBadgesArray } from './rules';

const labelsOf = (record: CarDetailResponse) => createBadgesArray(record).map(({ label }) => label);

const dropped = (old_price: string | undefined, salePrice: number) => ({
  salePrice,
  car: { old_price, badges_info: { price_dropped: '1' } },
});

beforeEach(() => runAs());
afterEach(() => jest.useRealTimers());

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

test.each([
  [new Date(2026, 8, 20), '10% KSA Day Discount'],
  [new Date(2026, 9, 4), '10% off'],
])('a price drop in the KSA edition on %s reads %p', (now, label) => {
  jest.useFakeTimers({ now });
  runAs({ region: 'ksa' });
  expect(labelsOf(dropped('50,000', 45_000))).toEqual([label]);
});
