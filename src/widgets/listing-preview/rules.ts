/*
 * Turns a seller's badge choices into the tags of the preview: at most two, the deal tag first and
 * then one chip. getDealTag looks at the level alone and getChip at the kind of badge with its
 * details, and either may give nothing. The results have the shape of a real listing's badges, so
 * one component can draw both.
 */
import { discountInWords, getBadgeIcon, getUrgentSaleIcon } from '@/components/tags/badge-looks';
import { translate } from '@/config/translate';
import { AppConstants } from '@/constants/app-constants';
import { AppTheme } from '@/constants/app-theme';
import { StaticTexts } from '@/constants/static-texts';
import { BadgeType, URGENT_SALE_DAYS } from '@/helpers/market/seller-badges';
import type { Numeric } from '@/network/wire';
import { DealTypeHelper } from '@/search/deal-type-helper';
import { getPriceDroppedLabel, type ListingBadge, type SellerBadge } from '../listing-cell/rules';

export type PreviewBadges = {
  badgeType?: number;
  /** The ad has the negotiable badge already: the deal badge is shown beside it. */
  isNegotiable?: boolean;
  /** How long an urgent sale runs. */
  days?: Numeric;
  /** In whole percent. */
  priceDropped?: number;
  /** The text key of the deal level. */
  selectedBadge?: string;
};

function getPriceDroppedText(percent = 0) {
  // NaN, 0 and negative numbers all fail this comparison and get the label without a number, as a
  // missing percentage does through its default.
  return percent > 0 ? discountInWords(percent, `${percent} %`) : getPriceDroppedLabel();
}

function getChip({ badgeType, isNegotiable, days, priceDropped }: PreviewBadges): SellerBadge | undefined {
  // A type without a case, such as 0, leaves the switch and gives no chip.
  switch (badgeType) {
    case BadgeType.urgentSale: {
      // Number(days) || 0 is needed because Math.max returns NaN as soon as one argument is NaN.
      // The least number of days is a floor: 2 is shown as 3.
      const shownDays = Math.max(Number(days) || 0, URGENT_SALE_DAYS.least);
      const text = `${translate(StaticTexts.URGENT_SALE_LABEL)} - ${shownDays} ${translate('days')}`;
      return { type: AppConstants.URGENT_SALE_BADGE, text, icon: getUrgentSaleIcon() };
    }
    case BadgeType.priceDropped: {
      const text = getPriceDroppedText(priceDropped);
      return { type: AppConstants.PRICE_DROPPED_BADGE, text, icon: getBadgeIcon('price_dropped') };
    }
    case BadgeType.deal:
      // The deal itself comes from getDealTag, so the chip is free for the negotiable badge. The
      // inner call ends in the case below and goes no deeper.
      return isNegotiable ? getChip({ badgeType: BadgeType.negotiable }) : undefined;
    case BadgeType.negotiable: {
      const text = translate(StaticTexts.NEGOTIABLE_LABEL);
      return { type: AppConstants.NEGOTIABLE_BADGE, text, icon: getBadgeIcon('negotiable') };
    }
  }
}

function getDealTag(level: string | undefined): ListingBadge | undefined {
  if (level === StaticTexts.HIGH_VALUE_LABEL) return undefined;
  // A level that is not found, such as 'unknown', borrows the great deal's looks on a grey ground.
  // bg has to follow the spread, or the borrowed colour would replace the grey.
  const deal = DealTypeHelper.getBadgeByGuidance(level) ?? {
    ...DealTypeHelper.getGreatDealObj(),
    bg: AppTheme.colors.gray_500,
  };
  return { type: AppConstants.DEAL_TYPE_BADGE, deal };
}

export const getPreviewBadges = (badges: PreviewBadges) =>
  [getDealTag(badges.selectedBadge), getChip(badges)].filter((badge) => badge !== undefined);
