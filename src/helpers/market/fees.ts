import { FirebaseManager } from '@/config/firebase-manager';
import type { Numeric } from '@/config/remote-config';
import { beforeVat, isVatOn } from '../amounts';
import { formatNumber, getNumberWithDecimal, multipleOfCloses } from '../numbers';

/** One band of a seller's fee table. An open top is null, missing or the text "infinity". */
export type FeeCalculationRange = {
  min: Numeric;
  max?: Numeric | null;
  fee?: Numeric | null;
  percentage?: Numeric | null;
};

/** What an ad's record says of its success fee, and the price that it is reckoned for. */
export type SellerPricing = {
  flatFee?: Numeric | null;
  feePercentage?: Numeric | null;
  feeCalculationRanges?: readonly FeeCalculationRange[];
  price?: Numeric;
};

/** Before VAT. */
export type SuccessFee = { percent: number } | { flat: number };

/** With VAT added ("1,050"), or marked as coming on top ("1,000 + VAT"); plain where there is no VAT. */
export function getAmountWithVAT(amount: Numeric, addVat: boolean, format = true): Numeric {
  if (!isVatOn()) return format ? formatNumber(Number(amount)) : amount;
  if (!addVat) return beforeVat(String(format ? formatNumber(amount) : amount));

  const { vat_percentage } = FirebaseManager.sharedInstance.remoteConfig;
  const total = Number(amount) + Number(amount) * (Number(vat_percentage) / 100);
  if (!total) return '0';
  return format ? formatNumber(total) : total;
}

/** What is charged for a fee: with VAT, rounded up to the smallest coin. */
export const getAmountDue = (fee: Numeric | undefined) =>
  getNumberWithDecimal(getAmountWithVAT(fee || 0, true), 2);

/** By percentage, else flat, else by the price's band; nothing where no fee applies. */
export function successFeeOf({ feePercentage, flatFee, ...pricing }: SellerPricing): SuccessFee | undefined {
  if (Number(feePercentage)) return { percent: Number(feePercentage) };
  if (Number(flatFee)) return { flat: Number(flatFee) };

  const band = bandOf(Number(pricing.price), pricing.feeCalculationRanges);
  if (Number(band?.fee)) return { flat: Number(band?.fee) };
  return Number(band?.percentage) ? { percent: Number(band?.percentage) } : undefined;
}

/** Without VAT; a percentage is rounded up to the next 10. */
export function calculateSuccessFee(feeCalculationRanges: readonly FeeCalculationRange[], price: number) {
  const fee = successFeeOf({ feeCalculationRanges, price });
  if (!fee) return 0;
  return 'flat' in fee ? fee.flat : multipleOfCloses(Math.trunc((fee.percent * price) / 100), 10);
}

/** Null when no fee applies, or when it would leave the seller nothing. */
export function calculateSuccessFeeWithVat(pricing: SellerPricing) {
  const net = netPriceOf(pricing);
  return net ? Math.ceil(feeWithVatOf(pricing)) : null;
}

/** What a sale leaves the seller; not a number when no fee applies. */
export const netPriceOf = (pricing: SellerPricing) => Number(pricing.price) - feeWithVatOf(pricing);

export function getMinimumSuccessFee(fee: number | null | undefined) {
  const configured = FirebaseManager.sharedInstance.remoteConfig.minimum_success_fees;
  const minimum = Number.parseInt(String(configured ?? 1000), 10);
  return fee && fee >= minimum ? fee : minimum;
}

/** An advertising price has to be above the fee at the saved price. */
export const priceFloorOf = (saved: SellerPricing) => getMinimumSuccessFee(calculateSuccessFeeWithVat(saved));

function feeWithVatOf(pricing: SellerPricing) {
  const fee = successFeeOf(pricing);
  if (!fee) return Number.NaN;
  const price = Number(pricing.price);
  // Not `price × percent`: the last digit differs, and the result is rounded.
  const amount = 'flat' in fee ? fee.flat : price - (1 - fee.percent / 100) * price;
  return Number(getAmountWithVAT(amount, true, false));
}

function bandOf(price: number, ranges: readonly FeeCalculationRange[] = []) {
  const isOpen = (max: FeeCalculationRange['max']) => (max ?? 'infinity') === 'infinity';
  return ranges.find(({ min, max }) => price >= Number(min) && (isOpen(max) || price <= Number(max)));
}
