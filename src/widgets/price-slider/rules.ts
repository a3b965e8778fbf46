import { AppConstants } from '@/constants/app-constants';
import {
  getAdvertisingPriceRanges,
  shouldShowSpectrumLabel,
  shouldShowSpectrumSlider,
} from '@/helpers/market/seller-pricing';
import type { FairValuePricing } from '@/network/operations/pre-publishing-data';

export type PriceScale = { isSpectrum: boolean; min: number; max: number; hasSpeedLabels: boolean };

export const PRICE_STEP = AppConstants.ROUND_OF_VALUE;

const PLAIN_MIN = 1000;

/** The market's spectrum where its figures make one, else a plain scale. The last step stands for "more". */
export function priceScaleOf(market: FairValuePricing | undefined, plainMax: number): PriceScale {
  const { dealerOffer = 0, fairValue = 0, maxPrice = 0 } = market ?? {};
  if (!shouldShowSpectrumSlider(dealerOffer, fairValue, maxPrice)) {
    return { isSpectrum: false, min: PLAIN_MIN, max: plainMax, hasSpeedLabels: false };
  }
  const [min, high] = getAdvertisingPriceRanges(maxPrice, dealerOffer);
  const hasSpeedLabels = shouldShowSpectrumLabel(fairValue, dealerOffer, maxPrice);
  return { isSpectrum: true, min, max: high + PRICE_STEP, hasSpeedLabels };
}

/** The slider goes no further from here, so the price has to be typed. */
export const isAtEndOf = ({ min, max }: Pick<PriceScale, 'min' | 'max'>, price: number | string) =>
  Number(price) > max - PRICE_STEP || Number(price) <= min;
