import { FirebaseManager } from '@/config/firebase-manager';
import { AppConstants } from '@/constants/app-constants';
import { logData } from '@/helpers/debug-helpers';
import { getDeviceUniqueID } from '@/helpers/device-actions';
import { loadUntilThere } from '@/platform/device/next-return';
import { getSecretKeyHeader } from './credentials';
import type { Id } from './wire';

let firebaseToken = '';

/** The backend knows a device by its push token. Empty until it has arrived. */
export const getFirebaseToken = () => firebaseToken;

export async function fetchFirebaseToken() {
  const request = AppConstants.appConfigurations.appFCMToken;
  try {
    return { data: await FirebaseManager.sharedInstance.checkPermissionAndFetchToken(), request };
  } catch (error) {
    return Promise.reject({ request, error });
  }
}

async function keepFirebaseToken() {
  firebaseToken = (await fetchFirebaseToken()).data;
}

/** Never fails: requests go out without a token then, until the push service has one. */
export async function setFirebaseToken(): Promise<void> {
  const failure = await loadUntilThere(keepFirebaseToken);
  if (failure) logData('No push token', failure);
}

export const getBasicFirebaseTokenDictionary = async (updateFcm = false) => ({
  Uid: firebaseToken,
  device_id: await getDeviceUniqueID(),
  update_fcm: updateFcm ? 1 : 0,
});

export const getBasicFirebaseWithSecretKeyDictionary = (languageId?: Id) => ({
  ...getSecretKeyHeader(),
  device_token: firebaseToken,
  ...(languageId !== undefined && { language_id: languageId }),
});
