import {
  calculateSuccessFeeWithVat,
  type FeeCalculationRange,
  getAmountWithVAT,
  getMinimumSuccessFee,
  percentageFee,
  withVat,
} from '@/helpers/market/fees';
import { formatNumber, toEnDigits } from '@/helpers/numbers';
import { englishCurrency } from '@/helpers/units';
import type { PrePublishingCarData } from '@/network/operations/pre-publishing-data';
import type { Numeric } from '@/network/wire';

export type SuccessFee = Pick<PrePublishingCarData, 'successFee' | 'successFeePercentage'>;

export const PLAIN_SLIDER_MAX = 200_500;

const LEAST_PERCENTAGE_FEE = 1000;

/** The price has to be above the success fee of its band. */
export function minimumPriceByBand(savedPrice: Numeric, feeCalculationRanges?: FeeCalculationRange[]) {
  return getMinimumSuccessFee(calculateSuccessFeeWithVat({ price: savedPrice, feeCalculationRanges }));
}

/** With the inspection the fee is settled, and no band counts any more. */
export function minimumPriceByFee(savedPrice: Numeric, { successFee = 0, successFeePercentage }: SuccessFee) {
  const percent = Number(successFeePercentage);
  if (!percent) return getMinimumSuccessFee(Math.ceil(withVat(successFee)));
  return Math.max(Math.ceil(withVat((Number(savedPrice) * percent) / 100)), LEAST_PERCENTAGE_FEE);
}

/** The fee in words and what it leaves the seller; nothing when it leaves nothing. */
export function feeAt(price: Numeric, { successFee = 0, successFeePercentage }: SuccessFee) {
  const percent = Number(successFeePercentage);
  const net = Math.trunc(
    Number(price) - withVat(percent ? percentageFee(Number(price), percent) : successFee),
  );
  if (!(net > 0)) return undefined;
  const fee = percent
    ? getAmountWithVAT(`${percent}%`, false, false)
    : `${englishCurrency()} ${getAmountWithVAT(successFee, false)}`;
  return { fee, net };
}

export function netLine(price: Numeric, successFee: SuccessFee) {
  const at = feeAt(price, successFee);
  return at && `*After success fee of ${at.fee}, you get: ${englishCurrency()} ${formatNumber(at.net)}`;
}

export const tooLowLine = (minimumPrice: number) =>
  `Your Advertising Price must be higher than ${englishCurrency()} ${formatNumber(minimumPrice)}`;

/** Undefined for what is no number. */
export function digitsTyped(text: string) {
  const typed = toEnDigits(text);
  return Number.isNaN(Number(typed)) ? undefined : typed.replace(/\D/g, '');
}
