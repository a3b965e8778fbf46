/*
 * Reports to both analytics services that a car is being shared, then opens the share flow with
 * its address.
 */
import { AnalyticsEventNames } from '@/analytics/analytics-event-names';
import { AnalyticsManager } from '@/analytics/analytics-manager';
import { CarInfoManager } from '@/analytics/car-info-manager';
import { getEventCarParameters } from '@/analytics/event-parameters';
import { MoEngageEventNames } from '@/analytics/moengage-event-names';
import { MoEngageManager } from '@/analytics/moengage-manager';
import { confirmCopy } from '@/components/toasts/confirm-copy';
import { openShareFlow } from '@/helpers/device-actions';
import type { CarDetailResponse } from '@/network/operations/car-detail';
import type { KnownCar } from '@/search/car/known-car';

export async function shareCar(url: string, car: KnownCar, record: CarDetailResponse | undefined) {
  // Without a record, the attributes held are still those of the car seen before.
  const carInfo = record ? CarInfoManager.sharedInstance.getCarInfo() : getEventCarParameters(car);
  // Both events go out before the flow opens, so a share that is then cancelled has been counted
  // too.
  MoEngageManager.sharedInstance.trackEvent(MoEngageEventNames.MoE_CAR_SHARED, carInfo);
  AnalyticsManager.sharedInstance.logFirebaseEvent(AnalyticsEventNames.CAR_SHARED, carInfo);

  // The flow's outcome decides what confirmCopy receives; if the flow rejects, so does shareCar,
  // and confirmCopy is not called.
  confirmCopy(await openShareFlow(url));
}
