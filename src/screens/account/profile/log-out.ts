import { AnalyticsEventNames } from '@/analytics/analytics-event-names';
import { AnalyticsManager } from '@/analytics/analytics-manager';
import { AppConstants } from '@/constants/app-constants';
import { ApiService } from '@/network/api-service';
import { RequestFailure } from '@/network/request-failure';
import { isTokenRefused } from '@/network/session-refusal';
import { AuthenticationManager } from '@/store/user/authentication-manager';

/** Fails unless the backend has ended the session. Only then may the device forget it. */
export async function endSession(token: string) {
  const { status } = await ApiService.sharedInstance.logoutUser(token).catch(async (error) => {
    const wasOver = error instanceof RequestFailure && error.response?.status === 401;
    // The reply alone may have been lost.
    if (wasOver || (await isTokenRefused(token))) return { status: 401 };
    throw error;
  });
  if (status !== 200 && status !== 401) throw new Error(`The logout was answered with ${status}`);
}

/** Closes the user's screens, too. */
export async function forgetSession() {
  ApiService.sharedInstance.trackUserActions('', AppConstants.APP_OPEN);
  await AuthenticationManager.sharedInstance.logoutUser();
  AnalyticsManager.sharedInstance.logFirebaseEvent(AnalyticsEventNames.LOGOUT_SUCCESSFUL);
}
