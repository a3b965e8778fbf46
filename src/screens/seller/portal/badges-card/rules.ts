/*
 * Decides how a badge row looks and what a tap on it does, from the ad alone. The deal row goes by
 * the price level, the other two by the state the backend keeps for the badge. The functions are
 * called while rendering, and getBadgeTap once more when a row is tapped, so they must stay free
 * of side effects.
 */
import { discountInWords } from '@/components/tags/badge-looks';
import { translate } from '@/config/translate';
import { getKsaNationalDay } from '@/constants/edition';
import { StaticTexts } from '@/constants/static-texts';
import {
  BadgeType,
  getPriceDropPercent,
  isBadgeActive,
  isBadgeInactive,
} from '@/helpers/market/seller-badges';
import { toBoolien } from '@/helpers/numbers';
import { isYes } from '@/helpers/reply-values';
import { fillTokens } from '@/helpers/text';
import type { SellerBadge, SellerPortalData } from '@/network/operations/seller-portal-data';

type Ad = Partial<SellerPortalData>;

export type RowType = Exclude<BadgeType, typeof BadgeType.urgentSale>;

/** "explain" is the screen that tells how a badge is earned. */
export type BadgeTap = 'explain' | 'offer' | 'refuse' | 'remove' | undefined;

/**
 * Stands in for a badge the ad has no entry for, so the row reads as off.
 */
const NEVER_HAD: SellerBadge = { status: 'inactive' };

/**
 * Any type but negotiable gets the price-dropped state, the deal included, so callers must deal
 * with that type before they come here.
 */
const stateOf = ({ badges }: Ad, type: RowType) =>
  (type === BadgeType.negotiable ? badges?.negotiable : badges?.price_dropped) ?? NEVER_HAD;

/**
 * On means "not inactive", which is wider than active: a state without a status counts as on.
 */
export function isBadgeOn(ad: Ad, type: RowType) {
  return type === BadgeType.deal ? toBoolien(ad.badges?.great_price) : !isBadgeInactive(stateOf(ad, type));
}

export const hasPriceLevel = ({ badges = {} }: Ad) =>
  [badges.great_price, badges.good_price, badges.fair_price, badges.high_price].some(toBoolien);

export function getBadgeTap(ad: Ad, type: RowType): BadgeTap {
  const isOn = isBadgeOn(ad, type);
  if (type === BadgeType.deal) return isOn ? undefined : 'explain';

  const state = stateOf(ad, type);
  // These two checks come before the general ones, because an active badge can be taken off, and
  // one used before is refused even if the ad is eligible.
  if (type === BadgeType.negotiable) {
    if (isBadgeActive(state)) return 'remove';
    if (isYes(state.active_before)) return 'refuse';
  }
  if (isOn) return undefined;
  return isYes(state.eligible) ? 'offer' : 'explain';
}

export function getBadgeLabel(ad: Ad, type: RowType) {
  if (type === BadgeType.deal) return translate(StaticTexts.GREAT_PRICE_LABEL);
  if (type === BadgeType.negotiable) return translate(StaticTexts.NEGOTIABLE_LABEL);

  // Undefined means that the badge is off or that no percentage can be worked out; 0 means that
  // the price did not fall. The last line words these two differently. From 50,000 to 45,000 the
  // percentage is 10, and the label is a discount.
  const percent = isBadgeOn(ad, type) ? getPriceDropPercent(ad.oldPrice, ad.price) : undefined;
  if (percent && percent > 0) return discountInWords(percent, ` ${percent} %`);
  if (getKsaNationalDay()) return translate(StaticTexts.PRICE_DROP_CAMPAIGN_ACTIVE_LABEL);
  return translate(percent === undefined ? StaticTexts.PRICE_DROPPED_LABEL : 'price_off');
}

export function getBadgesBelowText(ad: Ad, type: RowType) {
  const isOn = isBadgeOn(ad, type);
  if (type === BadgeType.deal) return isOn ? '' : translate('highPriceBadgeSubtitle');
  if (!isOn) return translate(type === BadgeType.negotiable ? 'negotiate_info' : 'price_drop_info');

  const { days } = stateOf(ad, type);
  // Must come before the check for 0, as Number(null) is 0 and would announce the last day.
  if (days == null) return '';
  return Number(days) === 0
    ? translate('badge_last_day')
    : fillTokens(translate('badge_active_days'), { no_day: days });
}
