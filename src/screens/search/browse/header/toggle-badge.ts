import { AnalyticsEventNames } from '@/analytics/analytics-event-names';
import { AnalyticsManager } from '@/analytics/analytics-manager';
import { AppConstants } from '@/constants/app-constants';
import { toggled } from '@/helpers/collections';
import { AlgoliaManager } from '@/search/algolia-manager';
import { SpecialAutoCreateAlertManager } from '@/search/special-auto-create-alert-manager';

const EVENTS: Record<string, string | undefined> = AnalyticsEventNames.BADGES_LISTING_SCREEN_HASH;

/** Adds a badge to the search, or takes it out. */
export function toggleBadge(badge: string) {
  const search = AlgoliaManager.sharedInstance;
  const isAdding = !search.badges.includes(badge);
  search.badges = toggled(search.badges, badge);

  if (badge === AppConstants.ZERO_DOWN_BADGE) {
    if (isAdding) search.backupDownPayment = search.downPayment;
    search.downPayment = isAdding ? 0 : search.backupDownPayment || AppConstants.DEFAULT_DOWN_PAYMENT;
  }

  AnalyticsManager.sharedInstance.logFirebaseEvent(EVENTS[badge] ?? '');
  SpecialAutoCreateAlertManager.sharedInstance.updateFilterSelectedFromDeepLink(false);
}
