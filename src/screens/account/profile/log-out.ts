import { AnalyticsEventNames } from '@/analytics/analytics-event-names';
import { AnalyticsManager } from '@/analytics/analytics-manager';
import { AppConstants } from '@/constants/app-constants';
import { ApiService } from '@/network/api-service';
import { storage } from '@/platform/device/storage';
import { CarsOfInterestManager } from '@/store/lists/cars-of-interest-manager';
import { AuthenticationManager } from '@/store/user/authentication-manager';

/** What the end of the session itself leaves behind. */
async function removeUserData() {
  CarsOfInterestManager.sharedInstance.clearCarsOfInterestData();
  await storage.remove(AppConstants.RECENT_LIST_SEARCHES_LOCAL_STORAGE_KEY);
}

/** Nothing is cleared unless the backend has ended the session. */
export async function logOut(token: string) {
  const api = ApiService.sharedInstance;
  const { status } = await api.logoutUser(token);
  if (status !== 200) throw new Error(`The logout was answered with ${status}`);

  api.trackUserActions('', AppConstants.APP_OPEN);
  await AuthenticationManager.sharedInstance.logoutUser();
  AnalyticsManager.sharedInstance.logFirebaseEvent(AnalyticsEventNames.LOGOUT_SUCCESSFUL);
  await removeUserData();
}
