import { runAs } from '@test/run-as';
import { digitsTyped, minimumPriceByBand, minimumPriceByFee, netLine } from './rules';

beforeEach(() => runAs({ config: { vat_enable: '1', vat_percentage: '5', minimum_success_fees: '1200' } }));

test('the price has to be above the fee with VAT, and above a floor', () => {
  expect(minimumPriceByBand(50_000, [{ min: 0, max: 'infinity', fee: 1500 }])).toBe(1575);
  expect(minimumPriceByBand(50_000, [])).toBe(1200);
  expect(minimumPriceByFee(50_000, { successFee: 2500, successFeePercentage: '' })).toBe(2625);
  expect(minimumPriceByFee(50_000, { successFee: 500 })).toBe(1200);
  expect(minimumPriceByFee(100_000, { successFee: 2500, successFeePercentage: 2 })).toBe(2100);
  // A percentage has a floor of its own.
  expect(minimumPriceByFee(20_000, { successFeePercentage: 2 })).toBe(1000);
});

test.each([
  [50_000, { successFeePercentage: 2 }, '*After success fee of 2% + VAT, you get: AED 48,950'],
  [50_000, { successFee: 2500 }, '*After success fee of AED 2,500 + VAT, you get: AED 47,375'],
  [2625, { successFee: 2500 }, undefined],
  ['', { successFeePercentage: 2 }, undefined],
])('at %p with %j the line reads %p', (price, fee, line) => {
  expect(netLine(price, fee)).toBe(line);
});

test('a typed price is read in either script, and what is no number is not read', () => {
  expect(['٤٥000', '', '45a', '4,5'].map(digitsTyped)).toEqual(['45000', '', undefined, undefined]);
});
