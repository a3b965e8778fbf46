import { formatPrice } from '@/helpers/amounts';
import { netPriceOf, type SellerPricing } from '@/helpers/market/fees';
import type { PrePublishingCarData } from '@/network/operations/pre-publishing-data';
import type { Numeric } from '@/network/wire';
import { successFeeInWords } from '@/widgets/success-fee/rules';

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
  const fee = successFeeInWords(pricing, 'en');
  const net = Math.trunc(netPriceOf(pricing));
  if (!fee || !(net > 0)) return undefined;

  return {
    net: `*After success fee of ${fee}, you get: ${formatPrice(net, 'en')}`,
    applies: `*Success fee of ${fee} applies to your selling price`,
  };
}

export const tooLowLine = (minimumPrice: number) =>
  `Your Advertising Price must be higher than ${formatPrice(minimumPrice, 'en')}`;
