import { AnalyticsManager } from '@/analytics/analytics-manager';
import { CarInfoManager } from '@/analytics/car-info-manager';
import { MoEngageManager } from '@/analytics/moengage-manager';

/** Each action's screen reports its opening twice: to the analytics, and with the car on show for engagement. */
export function logScreenOpened(event: string, engagementEvent: string, params?: object) {
  AnalyticsManager.sharedInstance.logFirebaseEvent(event, params);
  MoEngageManager.sharedInstance.trackEvent(engagementEvent, CarInfoManager.sharedInstance.getCarInfo());
}
