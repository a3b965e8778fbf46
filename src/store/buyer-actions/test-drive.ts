import { AnalyticEventsManager, type TestDriveEventParams } from '@/analytics/analytic-events-manager';
import { AppConstants } from '@/constants/app-constants';
import { ApiService } from '@/network/api-service';
import type { EnquiryInfo } from '@/network/operations/buyer-actions';
import type { SimilarCarEntry } from '@/network/operations/car-extras';
import type { TestDriveParams } from '@/search/car/buyer-action-params';
import { forSameSession } from '../user/same-person';

/** A test drive as the events describe it, and as a signed-out buyer's goes through the sign-in. */
export type TestDriveEnquiry = Omit<EnquiryInfo, 'data' | 'similarCars'> &
  Omit<TestDriveEventParams, 'data'> & {
    data: TestDriveParams['data'];
    similarCars: SimilarCarEntry[];
    trackingParams: object;
  };

/** A signed-in buyer sends a shorter record than the one that describes the request. */
export async function sendTestDrive(params: TestDriveEnquiry, enquiry: EnquiryInfo = params) {
  const response = await forSameSession(ApiService.sharedInstance.bookTestDrive(enquiry));
  AnalyticEventsManager.sharedInstance.fireEvents({ origin: AppConstants.TEST_DRIVE_FLOW, params, response });
  return response;
}
