import { FirebaseManager } from '@/config/firebase-manager';
import type { Numeric } from '@/config/remote-config';
import { translate } from '@/config/translate';
import { formatNumber, getNumberWithDecimal, multipleOfCloses, toBoolien } from '../numbers';

/** One band of a seller's fee table. An open top is the text "infinity". */
export type FeeCalculationRange = {
  min: Numeric;
  max?: Numeric | null;
  fee?: Numeric | null;
  percentage?: Numeric | null;
};

export type SellerPricing = {
  flatFee?: Numeric | null;
  feePercentage?: Numeric | null;
  feeCalculationRanges?: readonly FeeCalculationRange[];
  price: Numeric;
};

/** With VAT added ("1,050"), or marked as coming on top ("1,000 + VAT"); plain where there is no VAT. */
export function getAmountWithVAT(amount: Numeric, addVat: boolean, format = true): Numeric {
  if (!isVatOn()) return format ? formatNumber(Number(amount)) : amount;
  if (!addVat) return `${format ? formatNumber(amount) : amount}${translate('vat')}`;

  const { vat_percentage } = FirebaseManager.sharedInstance.remoteConfig;
  const total = Number(amount) + Number(amount) * (Number(vat_percentage) / 100);
  if (!total) return '0';
  return format ? formatNumber(total) : total;
}

export const withVat = (fee: Numeric) => Number(getAmountWithVAT(fee, true, false));

/** What is charged for a fee: with VAT, rounded up to the smallest coin. */
export const getAmountDue = (fee: Numeric | undefined) =>
  getNumberWithDecimal(getAmountWithVAT(fee || 0, true), 2);

/** Without VAT; a percentage is rounded up to the next 10. */
export function calculateSuccessFee(ranges: readonly FeeCalculationRange[], price: number) {
  const band = findBand(ranges, price);
  if (!band) return 0;
  return Number(band.fee) || multipleOfCloses(Math.trunc((Number(band.percentage) * price) / 100), 10);
}

/** Null when no fee applies, or when it would leave the seller nothing. */
export function calculateSuccessFeeWithVat(pricing: SellerPricing) {
  const fee = feeBeforeVat(pricing);
  if (fee === undefined) return null;

  const feeWithVat = withVat(fee);
  return Number(pricing.price) - feeWithVat ? Math.ceil(feeWithVat) : null;
}

export function getMinimumSuccessFee(fee: number | null | undefined) {
  const configured = FirebaseManager.sharedInstance.remoteConfig.minimum_success_fees;
  const minimum = Number.parseInt(String(configured ?? 1000), 10);
  return fee && fee >= minimum ? fee : minimum;
}

// Not `price × percent`: the last digit differs, and the result is rounded.
export const percentageFee = (price: number, percent: number) => price - (1 - percent / 100) * price;

function feeBeforeVat({ flatFee, feePercentage, feeCalculationRanges = [], price }: SellerPricing) {
  const amount = Number(price);
  const share = (percent: unknown) => percentageFee(amount, Number(percent));

  if (feePercentage) return share(feePercentage);
  if (flatFee) return Number(flatFee) || (isVatOn() ? 0 : undefined);
  const band = findBand(feeCalculationRanges, amount);
  return band && (band.fee || share(band.percentage));
}

export function findBand(ranges: readonly FeeCalculationRange[], price: number) {
  return ranges.find(({ min, max }) => price >= Number(min) && (max === 'infinity' || price <= Number(max)));
}

function isVatOn() {
  return toBoolien(FirebaseManager.sharedInstance.remoteConfig.vat_enable);
}
