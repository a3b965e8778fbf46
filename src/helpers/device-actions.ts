/*
 * Hands work over to the phone's other apps: sharing, calls, feedback mail and the store page. The
 * call functions differ only in which configured number they pass to `dial`, which opens a `tel:`
 * address. Sharing is the one action that waits for its outcome and tells the user of a failure.
 */
import { FirebaseManager } from '@/config/firebase-manager';
import { getAndroidStorePage } from '@/constants/addresses';
import { AppConstants } from '@/constants/app-constants';
import { isKSA } from '@/constants/edition';
import { alert } from '@/platform/device/alert';
import { device } from '@/platform/device/device';
import { share } from '@/platform/device/other-apps/share';
import { settings } from '@/platform/settings';
import { logData } from './debug-helpers';
import { isIOS } from './system';
import { WebLinking } from './web-linking';

/** Resolves with how it ended, or with nothing when the sheet failed and has said so. */
export async function shareMessage(message: string) {
  // The error ends here as an alert, so callers need no catch of their own, but must expect
  // `undefined` as a result.
  try {
    const outcome = await share({ message });
    logData('Sharing ended', outcome);
    return outcome;
  } catch (error) {
    alert.show({ title: error instanceof Error ? error.message : String(error) });
  }
}

/**
 * Leave `encode` off for an address that is already encoded: `encodeURI` would turn its "%20" into
 * "%2520".
 */
export const openShareFlow = (url: string, encode = false) =>
  shareMessage(`Check out this car on Rovendix - ${encode ? encodeURI(url) : url}`);

export function openCallDialog(phoneNumber?: string | null) {
  // `||` rather than `??`, so that an empty number also falls back to the configured one.
  dial(phoneNumber || FirebaseManager.sharedInstance.getRovendixContactNumber());
}

export function openGenericNumberCallDialog() {
  dial(FirebaseManager.sharedInstance.getRovendixGenerictNumber());
}

export function onCallBtnTapped() {
  dial(FirebaseManager.sharedInstance.getRovendixSellContactNumber());
}

export function onCallBtnTappedPrePublishing() {
  dial(FirebaseManager.sharedInstance.getRovendixPreSellContactNumber());
}

export function composefeedbackEmail() {
  WebLinking.openURL(
    encodeURI(`mailto:${AppConstants.CONTACT_US_EMAIL}?subject=Rovendix App Feedback&body=`),
  );
}

export async function getDeviceUniqueID() {
  const id = await device.getUniqueId();
  logData('Device id', id);
  return id;
}

export function getStoreUrl() {
  if (!isIOS()) return getAndroidStorePage();
  const storefront = isKSA() ? 'gb' : 'us';
  return `${settings.APP_STORE_URL}/${storefront}/app/${settings.STORE_LISTING_NAME}/id${settings.AppleAppID}`;
}

function dial(phoneNumber: string | undefined) {
  // Without a number nothing opens, and the user is told nothing.
  if (phoneNumber) WebLinking.openURL(`tel:${phoneNumber}`);
}
