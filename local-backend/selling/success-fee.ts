import type { Car } from '../market/car.ts';

export type FeeTerms = { flat: number } | { percent: number };

export const FLAT_FEE = 2500;
const TOP_OF_FLAT_FEE = 150_000;
const PERCENTAGE = 2;

export const feeCalculationRanges = [
  { min: 0, max: TOP_OF_FLAT_FEE, fee: FLAT_FEE },
  { min: TOP_OF_FLAT_FEE + 1, max: 'infinity', percentage: PERCENTAGE },
];

/** As agreed with the seller, else by the price that the ad began with. */
export const feeTermsOf = ({ successFee, highestPrice }: Car): FeeTerms =>
  successFee ?? (highestPrice > TOP_OF_FLAT_FEE ? { percent: PERCENTAGE } : { flat: FLAT_FEE });

/** Before VAT; of a percentage, what it comes to at the present price. */
export function successFeeOf(car: Car) {
  const terms = feeTermsOf(car);
  return 'flat' in terms ? terms.flat : Math.round((car.price * terms.percent) / 100);
}

type FeeSettings = { vat_enable?: unknown; vat_percentage?: unknown; minimum_success_fees?: unknown };

/** A new price has to be above the fee at the present one, with VAT. */
export function priceFloorOf(car: Car, { vat_enable, vat_percentage, minimum_success_fees }: FeeSettings) {
  const vat = Number(vat_enable) ? Number(vat_percentage) : 0;
  return Math.max(Math.ceil((successFeeOf(car) * (100 + vat)) / 100), Number(minimum_success_fees));
}
