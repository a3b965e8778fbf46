import { isRTL } from '@/config/language';
import { translate } from '@/config/translate';
import { AppIcons } from '@/constants/app-icons';
import type { BadgeDefinition } from '@/constants/badges';
import { getKsaNationalDay } from '@/constants/edition';
import type { ImageAsset } from '@/constants/image-asset';
import { getPriceDropPercent } from '@/helpers/market/seller-badges';

// What a seller's badge looks like, on a list's card and on the car's page alike.

export type BadgeIcon = ReturnType<typeof sized>;

const sized = (source: ImageAsset, width: number, height: number) => ({
  source,
  imageStyle: { width, height },
});

export function getBadgeIcon(key: BadgeDefinition['key']): BadgeIcon {
  const priceTag = getKsaNationalDay() ? AppIcons.IC_PRICE_DROP_CAMPAIGN_ACTIVE : AppIcons.IC_HOT_DEALS_TAG;
  return {
    price_dropped: sized(priceTag, 10, 16),
    zero_downpayment: sized(AppIcons.IC_ZERO_DOWN_PAYMENT, 13, 16),
    negotiable: sized(AppIcons.IC_NEGOTIATION_TAG, 13, 13),
    top_condition: sized(AppIcons.IC_TOP_CONDITION_TAG, 14, 13),
  }[key];
}

export const getUrgentSaleIcon = () => sized(AppIcons.IC_FEATURED_TAG, 14, 14);

export const getDiscountWord = () => translate(getKsaNationalDay() ? 'ksa_day_price_off' : 'price_off');

/** "10% off", «خصم 10%». Some places space the English figure in their own way. */
export const discountInWords = (percent: number, figure = `${percent}%`) =>
  isRTL() ? `${getDiscountWord()} ${percent}%` : `${figure} ${getDiscountWord()}`;

/** "10% off"; nothing where the two prices give no drop of a whole percent. */
export function getDiscountText(oldPrice: number | undefined, price: number | undefined) {
  const percent = price ? getPriceDropPercent(oldPrice, price) : undefined;
  return percent && percent > 0 ? discountInWords(percent) : undefined;
}
