import { AnalyticsManager } from '@/analytics/analytics-manager';
import { MoEngageEventNames } from '@/analytics/moengage-event-names';
import { MoEngageManager } from '@/analytics/moengage-manager';
import { StaticTexts } from '@/constants/static-texts';
import {
  BadgeType,
  NEGOTIABLE_DAYS,
  PRICE_DROPPED_DAYS,
  URGENT_SALE_DAYS,
} from '@/helpers/market/seller-badges';
import { ApiService } from '@/network/api-service';
import { unlessRefused } from '@/network/operation';
import type { Id, Numeric } from '@/network/wire';

// Each of these fails when its request fails, and when the backend refuses it.

/** The deal badge is none of them: it comes with the price. */
export type AppliedBadge = Exclude<BadgeType, typeof BadgeType.deal>;

const BADGES = {
  [BadgeType.urgentSale]: { key: 'urgent_sales', days: URGENT_SALE_DAYS.usual, eventType: '' },
  [BadgeType.negotiable]: { key: 'negotiable', days: NEGOTIABLE_DAYS, eventType: 'Negotiable' },
  [BadgeType.priceDropped]: { key: 'price_dropped', days: PRICE_DROPPED_DAYS, eventType: 'Price Dropped' },
} as const;

const DEAL_EVENT_TYPES: Record<string, string> = {
  [StaticTexts.GREAT_PRICE_LABEL]: 'Great Price',
  [StaticTexts.GOOD_PRICE_LABEL]: 'Good Price',
  [StaticTexts.FAIR_DEAL_LABEL]: 'Fair Price',
  [StaticTexts.HIGH_VALUE_LABEL]: 'High Value Price',
};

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
  await ApiService.sharedInstance.applyBadge(authToken, carId ?? '', key, days).then(unlessRefused);
  logBadgeAdded(eventType);
}

/** The price has earned the level already, so whatever the backend says to this counts for nothing. */
export async function announceDealBadge(authToken: string, carId: Id | undefined, level: string) {
  await ApiService.sharedInstance.applyBadge(authToken, carId ?? '', '', '');
  logBadgeAdded(DEAL_EVENT_TYPES[level] ?? '');
}

export const removeNegotiableBadge = (authToken: string, carId: Id | undefined) =>
  ApiService.sharedInstance.removeBadge(authToken, carId ?? '', 'negotiable').then(unlessRefused);

/** Keeps a badge that the seller did not take on offer in the portal. */
export const markBadgeEligible = (authToken: string, carId: Id | undefined, badgeType: AppliedBadge) =>
  ApiService.sharedInstance
    .markBadgeEligible(authToken, carId ?? '', BADGES[badgeType].key)
    .then(unlessRefused);
