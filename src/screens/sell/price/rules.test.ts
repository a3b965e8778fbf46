/*
 * Checks, row by row, which success fee applies to an ad under creation and what the seller is
 * told is left of the price.
 */
import { runAs } from '@test/run-as';
import { calculateSuccessFeeWithVat } from '@/helpers/market/fees';
import type { PrePublishingCarData } from '@/network/operations/pre-publishing-data';
import { feeLinesOf, pricingOf } from './rules';

// VAT of 5% turns the band's 1500 into 1575, so 50000 leaves 48425.
beforeEach(() => runAs({ config: { vat_enable: '1', vat_percentage: '5' } }));

const reviewAndPublishSection = { pricing: { feeCalculationRanges: [{ min: 0, max: null, fee: 1500 }] } };
/**
 * Once inspected, the flat 2500 replaces the band: 2625 with VAT, leaving 47375. A percentage
 * outranks both: 2% of 50000 is 1000, or 1050 with VAT.
 */
const inspected = { successFee: 2500, inspectionCompleted: true };

test.each<[string, PrePublishingCarData, number | null, string | undefined]>([
  ['50000', { successFee: 2500 }, 1575, 'AED\u00a01,500 + VAT, you get: AED\u00a048,425'],
  ['50000', inspected, 2625, 'AED\u00a02,500 + VAT, you get: AED\u00a047,375'],
  ['50000', { successFeePercentage: 2 }, 1050, '2% + VAT, you get: AED\u00a048,950'],
  ['50000', { ...inspected, successFeePercentage: '2' }, 1050, '2% + VAT, you get: AED\u00a048,950'],
  ['2625', inspected, null, undefined],
  ['', inspected, 2625, undefined],
])('at "%s" the fee of %j is %p, and the line says so', (price, ad, fee, line) => {
  const pricing = pricingOf({ reviewAndPublishSection, ...ad }, price);
  expect(calculateSuccessFeeWithVat(pricing)).toBe(fee);
  // An undefined line stays undefined here, so those rows expect no text at all.
  expect(feeLinesOf(pricing)?.net).toBe(line && `*After success fee of ${line}`);
});
