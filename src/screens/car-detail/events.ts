import { AnalyticsEventNames as Events } from '@/analytics/analytics-event-names';
import { AnalyticsManager } from '@/analytics/analytics-manager';
import { CapiManager } from '@/analytics/capi-manager';
import { CarInfoManager } from '@/analytics/car-info-manager';
import {
  createFBAppEventsParametersForListing,
  createFiltersParameterForAlgolia,
  getEventCarParameters,
} from '@/analytics/event-parameters';
import { trackInterestedBuyer } from '@/analytics/interested-buyer';
import { isKSA } from '@/constants/edition';
import { toBoolien } from '@/helpers/numbers';
import { ApiService } from '@/network/api-service';
import type { CarDetailResponse } from '@/network/operations/car-detail';
import { AlgoliaManager } from '@/search/algolia-manager';
import type { KnownCar } from '@/search/car/known-car';

export function logEvents(car: KnownCar, source: string) {
  const analytics = AnalyticsManager.sharedInstance;
  analytics.logFirebaseEvent(Events.CAR_DETAIL_SCREEN_VIEW_EVENT, {
    ...describeWayHere(source),
    carID: car.carID,
    ...getEventCarParameters(car),
  });
  void CapiManager.trackEvent(Events.CAR_DETAIL_SCREEN_VIEW_EVENT, { inspectionId: car.inspectionID });
  analytics.logFirebaseEvent(Events.CAR_ITEM_VIEWED_EVENT, { item_id: car.inspectionID });
}

/** A view counts once the record is there, and again after each refresh. */
export function logRecordShown(car: KnownCar, source: string, record: CarDetailResponse) {
  const analytics = AnalyticsManager.sharedInstance;
  ApiService.sharedInstance.viewDetailPageApiCall(car.carID, car.inspectionID);
  analytics.logFBEvent('fb_mobile_content_view', true, createFBAppEventsParametersForListing(car));

  if (isKSA() && toBoolien(record.car?.mojaz?.enable)) {
    const { inspectionID, make, model, bodyType } = car;
    analytics.logFirebaseEvent(Events.MOJAZ_REPORT_VISIBLE, {
      ...describeWayHere(source),
      car: { inspectionID, make, model, bodyType },
    });
  }
  void trackInterestedBuyer(record, source);
  CarInfoManager.sharedInstance.setCarInfo({ carDetailData: record });
}

function describeWayHere(source: string) {
  return {
    source,
    listing_mode: AlgoliaManager.sharedInstance.isFinanceSelected ? 'Finance' : 'Cash',
    filters: createFiltersParameterForAlgolia(),
  };
}
