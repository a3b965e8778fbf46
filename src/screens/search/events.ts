/*
 * Sends a search event by name to two analytics channels, of which only the first gets the
 * parameters; a social search goes out separately, under a fixed name.
 */
import { AnalyticsManager } from '@/analytics/analytics-manager';

/** Tells app analytics and the attribution hook. */
export function logSearchEvent(name: string, params?: object) {
  AnalyticsManager.sharedInstance.logFirebaseEvent(name, params);
  AnalyticsManager.sharedInstance.logKochavaEventWithString(name);
}

export const logSocialSearch = () => AnalyticsManager.sharedInstance.logFBEvent('fb_mobile_search');
