import { getBadgeIcon, getDiscountText, getDiscountWord } from '@/components/tags/badge-looks';
import type { TagImage } from '@/components/tags/tag-item';
import { translate } from '@/config/translate';
import { AppConstants } from '@/constants/app-constants';
import { checkBadgeIsActiveOnAppSide, sortBadgesArray } from '@/helpers/badges';
import { formatString, toBoolien } from '@/helpers/numbers';
import type { CarDetailResponse } from '@/network/operations/car-detail';
import { DealTypeHelper } from '@/search/deal-type-helper';

export type DetailBadge = { type: string; label: string; imageInfo: TagImage };

/** "Top condition" is for lists only: here the inspection report speaks for itself. */
const SELLER_BADGES = ['price_dropped', 'negotiable', 'zero_downpayment'] as const;

export function createBadgesArray(record: CarDetailResponse): DetailBadge[] {
  return sortBadgesArray([...getDealBadge(record), ...getSellerBadges(record)]);
}

function getDealBadge(record: CarDetailResponse): DetailBadge[] {
  const deal = DealTypeHelper.getDealTypeInfo(record.car?.badges_info ?? record);
  if (deal.label === undefined) return [];

  const imageStyle = {
    width: 14,
    height: 14,
    tintColor: deal.bg,
    transform: [{ rotate: `${deal.rotation}deg` }],
  };
  return [
    {
      type: AppConstants.DEAL_TYPE_BADGE,
      label: translate(deal.label),
      imageInfo: { source: deal.icon, imageStyle },
    },
  ];
}

function getSellerBadges({ car, salePrice }: CarDetailResponse): DetailBadge[] {
  const discount = getDiscountText(formatString(car?.old_price), salePrice) ?? getDiscountWord();

  return SELLER_BADGES.flatMap((key) => {
    const definition = toBoolien(car?.badges_info?.[key]) && checkBadgeIsActiveOnAppSide(key);
    if (!definition) return [];
    const label = key === 'price_dropped' ? discount : translate(definition.label);
    return { type: definition.badge, label, imageInfo: getBadgeIcon(key) };
  });
}
