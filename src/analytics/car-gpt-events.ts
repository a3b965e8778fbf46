import { AnalyticsManager } from './analytics-manager';
import { CarInfoManager } from './car-info-manager';
import { MoEngageManager } from './moengage-manager';

/** The engagement platform gets the car on screen, the analytics service the given parameters. */
export function logCarGPTEvents(eventName: string, params?: object): void {
  MoEngageManager.sharedInstance.trackEvent(eventName, CarInfoManager.sharedInstance.getCarInfo());
  AnalyticsManager.sharedInstance.logFirebaseEvent(eventName, params);
}
