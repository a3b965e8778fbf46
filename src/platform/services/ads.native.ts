/*
 * Offers the ads service only when the settings hold an app id for this system.
 */
import { system } from '../device/system';
import { settings } from '../settings';
import type { Ads } from './ads';

const load = (): typeof import('react-native-google-mobile-ads') => require('react-native-google-mobile-ads');

const appId = system.os === 'ios' ? settings.ADS_IOS_APP_ID : settings.ADS_ANDROID_APP_ID;

const service: Ads = {
  start: () => load().MobileAds().initialize(),
  // A getter, so that the module is loaded when the banner is read, not when this object is made.
  get Banner() {
    return load().GAMBannerAd;
  },
};

export const ads: Ads | undefined = appId ? service : undefined;
