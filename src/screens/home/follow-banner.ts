/*
 * Reports a tapped banner to both analytics services, then follows its destination as a deep link.
 */
import { AnalyticsEventNames } from '@/analytics/analytics-event-names';
import { AnalyticsManager } from '@/analytics/analytics-manager';
import { MoEngageEventNames } from '@/analytics/moengage-event-names';
import { MoEngageManager } from '@/analytics/moengage-manager';
import { DeepLinkManager } from '@/links/deep-link-manager';
import type { CarouselItem } from '@/network/operations/start-up';

export function onPressCarouselSlide({ id, destination_url }: CarouselItem) {
  AnalyticsManager.sharedInstance.logFirebaseEvent(AnalyticsEventNames.BANNER_CAROUSEL_TAPPED);
  MoEngageManager.sharedInstance.trackEvent(MoEngageEventNames.MoE_BANNER_CAROUSEL_TAPPED, { banner_id: id });
  // A banner without a destination is still counted, but its tap leads nowhere.
  if (destination_url) void DeepLinkManager.sharedInstance.handleNavigation(destination_url);
}
