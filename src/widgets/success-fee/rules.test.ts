/*
 * Checks the fee line for percentage, flat and ranged fees, with VAT on and off, and its Arabic
 * form.
 */
import { runAs } from '@test/run-as';
import { type FeeLine, successFeeLine } from './rules';

/**
 * Bounds may be numbers or strings, and a null `max` leaves the range open. 50,000 fits both
 * ranges, and the cases expect the first one to apply.
 */
const feeCalculationRanges = [
  { min: 100, max: '50000', fee: 1000 },
  { min: '50000', max: null, percentage: 2 },
];
/**
 * The code joins the parts with single blanks; the second blank on either side of the fee comes
 * from the translated texts.
 */
const gets = (fee: string, net: string) => `*After  ${fee}  success fee, you get: AED\u00a0${net}`;

// VAT is charged on the fee, not on the price: 3% of 40,000 is 1,200, VAT adds 60, and 38,740
// remains. A net of 0.6 gives no line, since less than one whole unit would be left.
test.each<[FeeLine, string, string | undefined]>([
  [{ price: 45_000, flatFee: 1000 }, '1', gets('AED\u00a01,000 + VAT', '43,950')],
  [{ price: 40_000, feePercentage: 3, flatFee: 1000 }, '1', gets('3% + VAT', '38,740')],
  [{ price: 45_000, feePercentage: '0', flatFee: '1000' }, '0', gets('AED\u00a01,000', '44,000')],
  [{ price: 50_000, feeCalculationRanges }, '0', gets('AED\u00a01,000', '49,000')],
  [{ price: 900_000, feeCalculationRanges }, '0', gets('2%', '882,000')],
  [{ price: 50, feeCalculationRanges }, '0', undefined],
  [{ price: 45_000 }, '1', undefined],
  [{ flatFee: 1000, forLastPrice: true }, '0', undefined],
  [{ price: 1000.6, flatFee: 1000 }, '0', undefined],
  [{ price: 1000, flatFee: 1000, forLastPrice: true }, '0', undefined],
  [
    { price: 500, flatFee: 1000, forLastPrice: true, withoutEstric: true },
    '0',
    ' Success fee of AED\u00a01,000 applies to your selling price',
  ],
])('the fee line of %j with VAT %s', (line, vat_enable, expected) => {
  runAs({ config: { vat_enable, vat_percentage: '5' } });
  expect(successFeeLine(line)).toBe(expected);
});

test.each<[FeeLine, RegExp]>([
  [{ price: 40_000, feePercentage: 3 }, / 3% .* 38,800\u00a0درهم$/],
  [{ price: 40_000, flatFee: 1000 }, / 1,000\u00a0درهم /],
  [{ price: 40_000, feeCalculationRanges }, / 1,000\u00a0درهم /],
])('in Arabic %j reads %p', (line, expected) => {
  runAs({ language: 'ar' });
  // Both patterns expect the currency after the amount, the reverse of English.
  expect(successFeeLine(line)).toMatch(expected);
});
