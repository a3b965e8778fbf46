import { AnalyticsManager } from '@/analytics/analytics-manager';
import { MoEngageEventNames } from '@/analytics/moengage-event-names';
import { MoEngageManager } from '@/analytics/moengage-manager';
import { StaticTexts } from '@/constants/static-texts';
import {
  BadgeType,
  isBadgeActive,
  NEGOTIABLE_DAYS,
  PRICE_DROPPED_DAYS,
  URGENT_SALE_DAYS,
} from '@/helpers/market/seller-badges';
import { ApiService } from '@/network/api-service';
import { unlessRefused } from '@/network/operation';
import type { SellerBadge } from '@/network/operations/seller-portal-data';
import type { Id, Numeric } from '@/network/wire';
import { keepInPublishedAd } from '../actions/seller/published-car';
import { shownAdOf } from '../shown-ad';
import { StateStore } from '../state-store';

// Each of these fails when its request fails, and when the backend refuses it.

/** The deal badge is none of them: it comes with the price. */
export type AppliedBadge = Exclude<BadgeType, typeof BadgeType.deal>;

const BADGES = {
  [BadgeType.urgentSale]: { key: 'urgent_sales', days: URGENT_SALE_DAYS.usual, eventType: '' },
  [BadgeType.negotiable]: { key: 'negotiable', days: NEGOTIABLE_DAYS, eventType: 'Negotiable' },
  [BadgeType.priceDropped]: { key: 'price_dropped', days: PRICE_DROPPED_DAYS, eventType: 'Price Dropped' },
} as const;

const DEAL_BADGES: Record<string, { key: string; eventType: string }> = {
  [StaticTexts.GREAT_PRICE_LABEL]: { key: 'great_price', eventType: 'Great Price' },
  [StaticTexts.GOOD_PRICE_LABEL]: { key: 'good_price', eventType: 'Good Price' },
  [StaticTexts.FAIR_DEAL_LABEL]: { key: 'fair_price', eventType: 'Fair Price' },
  [StaticTexts.HIGH_VALUE_LABEL]: { key: 'high_price', eventType: 'High Value Price' },
};

const keep = (carId: Id | undefined, badgeType: AppliedBadge, badge: Partial<SellerBadge>) =>
  StateStore.dispatch(keepInPublishedAd(carId ?? 0, { badges: { [BADGES[badgeType].key]: badge } }));

function logBadgeAdded(type: string) {
  MoEngageManager.sharedInstance.trackEvent(MoEngageEventNames.MoE_BADGE_ADDED, { type });
  AnalyticsManager.sharedInstance.logFirebaseEvent(MoEngageEventNames.MoE_BADGE_ADDED, { type });
}

export async function activateBadge(
  authToken: string,
  carId: Id | undefined,
  badgeType: AppliedBadge,
  days: Numeric = BADGES[badgeType].days,
) {
  const { key, eventType } = BADGES[badgeType];
  // It can be had only once, and is on already if just the first reply was lost.
  const isOn = badgeType === BadgeType.negotiable && isBadgeActive(shownAdOf(carId)?.badges?.negotiable);
  if (!isOn)
    await ApiService.sharedInstance.applyBadge(authToken, carId ?? '', key, days).then(unlessRefused);
  keep(carId, badgeType, { status: 'active', days: Number(days), active_before: 1 });
  logBadgeAdded(eventType);
}

/** The price has earned the level already, so whatever the backend says to this counts for nothing. */
export async function announceDealBadge(authToken: string, carId: Id | undefined, level: string) {
  const badge = DEAL_BADGES[level];
  if (badge) StateStore.dispatch(keepInPublishedAd(carId ?? 0, { badges: { [badge.key]: 1 } }));
  await ApiService.sharedInstance.applyBadge(authToken, carId ?? '', '', '');
  logBadgeAdded(badge?.eventType ?? '');
}

export async function removeNegotiableBadge(authToken: string, carId: Id | undefined) {
  await ApiService.sharedInstance.removeBadge(authToken, carId ?? '', 'negotiable').then(unlessRefused);
  keep(carId, BadgeType.negotiable, { status: 'inactive', active_before: 1 });
}

/** Keeps a badge that the seller did not take on offer in the portal. */
export async function markBadgeEligible(authToken: string, carId: Id | undefined, badgeType: AppliedBadge) {
  const { key } = BADGES[badgeType];
  await ApiService.sharedInstance.markBadgeEligible(authToken, carId ?? '', key).then(unlessRefused);
  keep(carId, badgeType, { eligible: 1 });
}
