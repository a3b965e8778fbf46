/*
 * Reports hearts and price alerts to the analytics services. Each event goes to Firebase and
 * Kochava; an added heart is also told to Facebook, and a price alert that is switched on to
 * MoEngage. Only the added heart gives Firebase and Kochava the car's id, the rest send a bare
 * name.
 */
import { AnalyticsEventNames } from '@/analytics/analytics-event-names';
import { AnalyticsManager } from '@/analytics/analytics-manager';
import { createCarIDDictionary, type FBAppEventParameters } from '@/analytics/event-parameters';
import { MoEngageEventNames } from '@/analytics/moengage-event-names';
import { MoEngageManager } from '@/analytics/moengage-manager';

function report(event: string) {
  AnalyticsManager.sharedInstance.logFirebaseEvent(event);
  AnalyticsManager.sharedInstance.logKochavaEventWithString(event);
}

export function reportFavoriteAdded(carId: string, socialParameters: FBAppEventParameters) {
  const analytics = AnalyticsManager.sharedInstance;
  const parameters = createCarIDDictionary(carId);
  analytics.logFirebaseEvent(AnalyticsEventNames.FAVOURITE_ADDED, parameters);
  analytics.logKochavaEventWithObject(AnalyticsEventNames.FAVOURITE_ADDED, parameters);
  // `fb_success` comes after the spread, so it wins over a value in `socialParameters`.
  analytics.logFBEvent('fb_mobile_tutorial_completion', false, { ...socialParameters, fb_success: '1' });
}

export const reportFavoriteRemoved = () => report(AnalyticsEventNames.FAVOURITE_REMOVED_EVENT_TRIGGERED);

export function reportPriceAlertOn(carId: string) {
  report(AnalyticsEventNames.PRICE_ALERT_ON_ACTION);
  MoEngageManager.sharedInstance.trackEvent(MoEngageEventNames.MoE_PRICE_ALERTS_ON, { carId });
}

export const reportPriceAlertOff = () => report(AnalyticsEventNames.PRICE_ALERT_OFF_ACTION);
