/*
 * Holds the start-up steps for tracking and ads, each a separate function that hands over to the
 * manager or service concerned.
 */
import { getLanguageModePostFix } from '@/config/language';
import { AppConstants } from '@/constants/app-constants';
import { logData } from '@/helpers/debug-helpers';
import { ApiService } from '@/network/api-service';
import { ads } from '@/platform/services/ads';
import { GoogleAdsAlertManager, isAdReportingOn } from './google-ads-alert-manager';
import { MoEngageManager } from './moengage-manager';

export function registerAppOpenTracking() {
  ApiService.sharedInstance.trackUserActions('', AppConstants.APP_OPEN);
}

export function initMoEngageSDK() {
  // The service is started before it is given the language.
  MoEngageManager.sharedInstance.initSDK();
  MoEngageManager.sharedInstance.setCustomUserProperties({ language: getLanguageModePostFix() });
}

export async function initializeMobileAds() {
  // Where the platform has no ads service, nothing starts and undefined is logged.
  logData('Ads service', await ads?.start());
}

export async function initializeAdAlertTimeInterval() {
  // With reporting off, no report timer is armed.
  if (isAdReportingOn()) await GoogleAdsAlertManager.sharedInstance.initialize();
}
