import { getAmountWithVAT, netPriceOf, type SellerPricing, successFeeOf } from '@/helpers/market/fees';
import { formatNumber, toEnDigits } from '@/helpers/numbers';
import { englishCurrency } from '@/helpers/units';
import type { PrePublishingCarData } from '@/network/operations/pre-publishing-data';
import type { Numeric } from '@/network/wire';

export const PLAIN_SLIDER_MAX = 200_500;

/** A flat fee is settled with the inspection; until then the price's band counts. */
export function pricingOf(ad: PrePublishingCarData, price: Numeric): SellerPricing {
  return {
    price,
    feePercentage: ad.successFeePercentage,
    flatFee: ad.inspectionCompleted ? ad.successFee : undefined,
    feeCalculationRanges: ad.reviewAndPublishSection?.pricing?.feeCalculationRanges,
  };
}

/** In English in both languages, as all of the page; nothing where the fee would leave the seller nothing. */
export function feeLinesOf(pricing: SellerPricing) {
  const fee = successFeeOf(pricing);
  const net = Math.trunc(netPriceOf(pricing));
  if (!fee || !(net > 0)) return undefined;

  const words =
    'percent' in fee
      ? getAmountWithVAT(`${fee.percent}%`, false, false)
      : `${englishCurrency()} ${getAmountWithVAT(fee.flat, false)}`;
  return {
    net: `*After success fee of ${words}, you get: ${englishCurrency()} ${formatNumber(net)}`,
    applies: `*Success fee of ${words} applies to your selling price`,
  };
}

export const tooLowLine = (minimumPrice: number) =>
  `Your Advertising Price must be higher than ${englishCurrency()} ${formatNumber(minimumPrice)}`;

/** Undefined for what is no number. */
export function digitsTyped(text: string) {
  const typed = toEnDigits(text);
  return Number.isNaN(Number(typed)) ? undefined : typed.replace(/\D/g, '');
}
