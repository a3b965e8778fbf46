/*
 * Answers from Expo's modules, with a build setting or a fixed text where the system gives null.
 */
import * as Application from 'expo-application';
import { getCarrierNameAsync } from 'expo-cellular';
import { modelName, osVersion } from 'expo-device';
import { Paths } from 'expo-file-system';
import { getLocales } from 'expo-localization';
import { settings } from '../settings';
import type { Device } from './device';
import { localId } from './local-id';
import { system } from './system';

export const device: Device = {
  appVersion: Application.nativeApplicationVersion ?? settings.APP_VERSION,
  buildNumber: Application.nativeBuildVersion ?? '1',
  packageId: Application.applicationId ?? settings.GooglePackageName,
  systemVersion: osVersion ?? '',
  model: modelName ?? '',
  // Asked at each call, since the user can change the language while the app runs.
  locale: () => getLocales()[0].languageTag,
  async getUniqueId() {
    // iOS may have no vendor id yet, as after a restart before the first unlock. The made-up id
    // then serves instead.
    const id = system.os === 'ios' ? await Application.getIosIdForVendorAsync() : Application.getAndroidId();
    return id ?? localId('localDeviceId');
  },
  getCarrier: async () => (await getCarrierNameAsync()) ?? '',
  getDiskSpace: async () => ({ total: Paths.totalDiskSpace, free: Paths.availableDiskSpace }),
};
