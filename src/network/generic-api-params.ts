/*
 * Builds the parameters common to requests from device storage, the app's own values and the hints
 * a caller passes in. The stored values and the address are read together; then the hinted token
 * decides whose request it is. With a usable token of the caller's own, the stored token is left
 * out and the stored phone, name and email go as empty texts.
 */
import { isRTL } from '@/config/language';
import { AppConstants } from '@/constants/app-constants';
import { getOS, isIOS } from '@/helpers/system';
import { connectivity } from '@/platform/device/connectivity';
import { getFirebaseToken } from './push-token';
import { getAppVersion, getRegion, readStored } from './request-values';
import { endedTokens } from './session';
import type { Id } from './wire';

/** What a request already says itself. */
export type GenericApiHints = { carInspectionId?: Id; authToken?: string; language_id?: Id };

/** What every query, JSON body and upload form carries. */
export type GenericApiParams = {
  /**
   * An empty hint gives way to the app's language: '2' for right to left, '1' otherwise.
   */
  language_id: Id;
  user_id: string;
  /** Absent when the request brings a token of its own. */
  authToken?: string;
  app_region: string;
  app_version: string;
  app_os: string;
  user_fcm_token: string;
  user_IP_address?: string;
  user_location: string;
  user_phone: string;
  user_name: string;
  user_email: string;
  car_inspection_id: Id;
};

const getBundleLabel = () =>
  isIOS() ? AppConstants.CODE_PUSH_IOS_VERSION : AppConstants.CODE_PUSH_ANDROID_VERSION;

export async function genericApiParams(hints: GenericApiHints): Promise<GenericApiParams> {
  const [email, name, phone, authToken, userId, address] = await Promise.all([
    readStored(AppConstants.kUserDefaultsUserEmailKey),
    readStored(AppConstants.kUserDefaultsUserNameKey),
    readStored(AppConstants.kUserDefaultsPhoneNumberKey),
    readStored(AppConstants.kUserDefaultsToken),
    readStored(AppConstants.kUserId),
    connectivity.getIPAddress(),
  ]);
  // A token in `endedTokens` counts as none, so the stored one is sent in its place.
  const hasOwnToken = Boolean(hints.authToken) && !endedTokens.has(hints.authToken ?? '');
  // Keeps personal details off a request made for another token or after sign-out, when name and
  // phone may still be stored.
  const isStoredUser = !hasOwnToken && authToken !== '';

  return {
    language_id: hints.language_id || (isRTL() ? '2' : '1'),
    user_id: userId,
    ...(!hasOwnToken && { authToken }),
    app_region: getRegion(),
    app_version: `${getAppVersion()}-${getBundleLabel()}`,
    app_os: getOS(),
    user_fcm_token: getFirebaseToken(),
    ...(address && { user_IP_address: address }),
    user_location: getRegion(),
    user_phone: isStoredUser ? phone : '',
    user_name: isStoredUser ? name : '',
    user_email: isStoredUser ? email : '',
    car_inspection_id: hints.carInspectionId || '',
  };
}
