import { AnalyticsManager } from '@/analytics/analytics-manager';

/** To app analytics, and to attribution. */
export function logSellEvent(name: string, params?: object) {
  AnalyticsManager.sharedInstance.logFirebaseEvent(name, params);
  AnalyticsManager.sharedInstance.logKochavaEventWithString(name, params);
}
