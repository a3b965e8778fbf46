/*
 * Pins down the success fee from band lookup to VAT and rounding, with VAT fixed at 5 percent and
 * switched per test. The fee tables are built by `bands`, whose limits mix text and numbers as the
 * code must accept both.
 */
import { runAs } from '@test/run-as';
import {
  calculateSuccessFee,
  calculateSuccessFeeWithVat,
  getAmountWithVAT,
  getMinimumSuccessFee,
} from './fees';

const setVat = (isOn: boolean) => runAs({ config: { vat_enable: isOn ? '1' : '0', vat_percentage: '5' } });

const bands = (percentage: number) => [
  { min: '1', max: '50000', fee: 1000 },
  { min: 50_001, max: 'infinity', percentage },
];

// A zero total comes back as the text '0' even when formatting is off. Without VAT, text such as
// '2%' passes through only because formatting is off too.
test.each([
  [false, 1000, true, true, '1,000'],
  [false, '2%', false, false, '2%'],
  [true, 1000, true, true, '1,050'],
  [true, 1000, true, false, 1050],
  [true, 0, true, false, '0'],
  [true, 1000, false, true, '1,000 + VAT'],
  [true, '2%', false, false, '2% + VAT'],
])('VAT on %p: %p, adding %p, formatting %p, is %p', (isOn, amount, add, format, expected) => {
  setVat(isOn);
  expect(getAmountWithVAT(amount, add, format)).toBe(expected);
});

// At 123,457 and 2.5% the fee is 3,086.425, with VAT about 3,240.75, rounded up to 3,241. A price
// of 1,050 equals its fee with VAT, leaving zero and so null.
test.each([
  [{ price: 40_000, feeCalculationRanges: bands(2) }, 1050],
  [{ price: 80_000, feeCalculationRanges: bands(2) }, 1680],
  [{ price: 123_457, feeCalculationRanges: bands(2.5) }, 3241],
  [{ price: 80_000, feePercentage: '2', flatFee: 500 }, 1680],
  [{ price: 80_000, flatFee: '500', feeCalculationRanges: bands(2) }, 525],
  [{ price: 1050, flatFee: 1000 }, null],
  [{ price: 80_000, feeCalculationRanges: [{ min: 0, max: null, fee: 1000 }] }, 1050],
  [{ price: 80_000, feeCalculationRanges: [{ min: 0, max: 50_000, fee: 1000 }] }, null],
  [{ price: 80_000, flatFee: '0', feePercentage: '0', feeCalculationRanges: bands(2) }, 1680],
])('the fee with VAT of %j is %p', (pricing, fee) => {
  setVat(true);
  expect(calculateSuccessFeeWithVat(pricing)).toBe(fee);
});

test('the fee without VAT rounds a percentage up to tens', () => {
  // Price 0 lies below the first band; 50,000 is still inside it. For 52,345 the 1,308.625 is cut
  // to 1,308, then raised to 1,310.
  expect([0, 50_000, 52_345].map((price) => calculateSuccessFee(bands(2.5), price))).toEqual([0, 1000, 1310]);
});

test('no fee is below the minimum', () => {
  runAs();
  expect([null, 800, 1200].map(getMinimumSuccessFee)).toEqual([1000, 1000, 1200]);
  runAs({ config: { minimum_success_fees: '1500' } });
  expect(getMinimumSuccessFee(1200)).toBe(1500);
});
