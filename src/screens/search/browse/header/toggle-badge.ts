/*
 * Applies a badge tap to the shared search and logs it. It starts no reload; the caller does that
 * afterwards.
 */
import { AnalyticsEventNames } from '@/analytics/analytics-event-names';
import { AnalyticsManager } from '@/analytics/analytics-manager';
import { AlgoliaManager } from '@/search/algolia-manager';
import { SpecialAutoCreateAlertManager } from '@/search/special-auto-create-alert-manager';
import { toggleBadge } from '../../filter/rules';

const EVENTS: Record<string, string | undefined> = AnalyticsEventNames.BADGES_LISTING_SCREEN_HASH;

/** Adds a badge to the search, or takes it out. */
export function toggleSearchBadge(badge: string) {
  const search = AlgoliaManager.sharedInstance;
  const edit = toggleBadge(search, badge, search.backupDownPayment);
  // Must come before the assignment, which overwrites the amount. With a down payment of 5000 and
  // an edit to 0, the backup keeps 5000.
  if (edit.downPayment === 0) search.backupDownPayment = search.downPayment;
  Object.assign(search, edit);

  AnalyticsManager.sharedInstance.logFirebaseEvent(EVENTS[badge] ?? '');
  SpecialAutoCreateAlertManager.sharedInstance.updateFilterSelectedFromDeepLink(false);
}
