import { AppConstants } from '@/constants/app-constants';
import { getOS } from '@/helpers/system';
import { device } from '@/platform/device/device';
import { NONE, storage } from '@/platform/device/storage';
import { settings } from '@/platform/settings';
import { getFirebaseToken } from './push-token';
import type { Id } from './wire';

export const getBaseUrl = () => settings.APP_API_URL;

/** Ids also come from links and push messages, so one must not be able to leave its place in the path. */
export function pathOf(endpoint: string, id: Id = '') {
  const segment = encodeURIComponent(id);
  // Dots alone mean "up" in an address, even when they are encoded once.
  return endpoint + (/^\.+$/.test(segment) ? segment.replaceAll('.', '%252E') : segment);
}

export const urlOf = (endpoint: string, id?: Id) => getBaseUrl() + pathOf(endpoint, id);

export const getAppVersion = () => device.appVersion;

export const getRegion = () => settings.region.toUpperCase();

/** Empty when nothing is stored. */
export async function readStored(key: string) {
  const value = await storage.get(key);
  return value === NONE ? '' : value;
}

/** "none" when nothing is stored, which is what some endpoints expect. */
export const getStoredPhone = () => storage.get(AppConstants.kUserDefaultsPhoneNumberKey);

/** The stored phone of a signed-in user; empty for anybody else. */
export const getPhone = async () =>
  (await readStored(AppConstants.kUserDefaultsToken)) ? getStoredPhone() : '';

export async function getUserParamsForTracking(phone?: string) {
  const knownPhone = phone || (await readStored(AppConstants.kUserDefaultsPhoneNumberKey));
  return {
    user_agent: getOS(),
    Uid: getFirebaseToken(),
    phone: knownPhone,
    appVersion: getAppVersion(),
  };
}
