import type { Numeric } from '@/config/remote-config';
import { StaticTexts } from '@/constants/static-texts';
import { toBoolien } from '../numbers';
import { isYes } from '../reply-values';
import { isDroppedPriceBadgeQualify } from './seller-pricing';

export const BadgeType = { urgentSale: 1, negotiable: 2, priceDropped: 3, deal: 4 } as const;
export type BadgeType = (typeof BadgeType)[keyof typeof BadgeType];

export const NEGOTIABLE_DAYS = 10;
export const PRICE_DROPPED_DAYS = 7;
export const URGENT_SALE_DAYS = { least: 3, usual: 7, most: 10 };

type BadgeState = { status?: string; active_before?: unknown };
type DealFlags = Partial<Record<'great_price' | 'good_price' | 'fair_price', unknown>>;

export const isBadgeActive = (badge?: BadgeState) => badge?.status === 'active';

/** A badge that the record does not name is neither active nor inactive. */
export const isBadgeInactive = (badge?: BadgeState) => badge?.status === 'inactive';

/** The text key of a published car's deal level. */
export function getDealLabel(badges?: DealFlags): string {
  if (toBoolien(badges?.great_price)) return StaticTexts.GREAT_PRICE_LABEL;
  if (toBoolien(badges?.good_price)) return StaticTexts.GOOD_PRICE_LABEL;
  return toBoolien(badges?.fair_price) ? StaticTexts.FAIR_DEAL_LABEL : StaticTexts.HIGH_VALUE_LABEL;
}

/** The deal level that a price would have. A price on a bound has the better one. Nothing without guidance. */
export function dealBadge(
  price: number,
  guidance: Partial<Record<'good_min' | 'fair_min' | 'max', number>> = {},
) {
  const { GREAT_PRICE_LABEL, GOOD_PRICE_LABEL, FAIR_DEAL_LABEL, HIGH_VALUE_LABEL } = StaticTexts;
  const levels: string[] = [GREAT_PRICE_LABEL, GOOD_PRICE_LABEL, FAIR_DEAL_LABEL, HIGH_VALUE_LABEL];
  const bounds = [guidance.good_min, guidance.fair_min, guidance.max].filter((bound) => Number(bound) > 0);
  return bounds.length > 0 ? levels[bounds.filter((bound) => price > Number(bound)).length] : undefined;
}

/** In whole percent; nothing without an old price. */
export function getPriceDropPercent(oldPrice: Numeric | undefined, price: Numeric | undefined) {
  const before = Number(oldPrice);
  return before ? Math.round(((before - Number(price)) * 100) / before) : undefined;
}

/** The negotiable badge is offered once in the life of an ad. */
export function earnsNegotiableOffer(
  { badges, negotiablePrice }: { badges?: { negotiable?: BadgeState }; negotiablePrice?: Numeric },
  lastPrice: Numeric,
) {
  const isUnused = isBadgeInactive(badges?.negotiable) && !isYes(badges?.negotiable?.active_before);
  return isUnused && Number(lastPrice) <= Number(negotiablePrice);
}

export function earnsPriceDropped(ad: { highestPrice?: Numeric; droppedRange?: Numeric }, price: Numeric) {
  return isDroppedPriceBadgeQualify(Number(price), Number(ad.highestPrice), Number(ad.droppedRange));
}
