/*
 * Writes user actions to the backend's device log, which identifies a device by its push token and
 * so gets no entry without one.
 */
import { AppConstants } from '@/constants/app-constants';
import { logData } from '@/helpers/debug-helpers';
import { getDeviceUniqueID } from '@/helpers/device-actions';
import { Endpoints } from './endpoints';
import { getFirebaseToken, setFirebaseToken } from './push-token';
import { urlOf } from './request-values';
import type { Id } from './wire';

type Post = (request: { url: string; data: object }) => Promise<unknown>;

export const getTrackUserActionDictionary = async (inspectionId: Id, action: string) => ({
  key: AppConstants.USER_TRACKING_TOKEN,
  user_action: action,
  device_token: getFirebaseToken(),
  ...(action === AppConstants.SELL_LEAD && { inspection_id: inspectionId, inspectionId }),
  device_id: await getDeviceUniqueID(),
});

/** Never fails. `post` is passed in because the request layer itself writes to this log. */
export async function callTrackUserActionsApi(post: Post, inspectionId: Id, action: string): Promise<void> {
  if (!getFirebaseToken()) await setFirebaseToken();
  // Asks again, since the fetch may have brought no token. The entry is then dropped, not kept for
  // later.
  if (!getFirebaseToken()) return;
  try {
    // Inside the `try` because reading the device's id can fail too.
    const data = await getTrackUserActionDictionary(inspectionId, action);
    await post({ url: urlOf(Endpoints.TRACK_APP_OPEN), data });
  } catch (error) {
    logData('Device log failed', error);
  }
}
