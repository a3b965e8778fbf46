/*
 * Works out the app's web addresses from the build settings, once, at import. The edition chooses
 * the App Store page, the development check chooses the payment page, and the platform chooses
 * which store is shared. The settings must be final before this module loads, since the finished
 * strings do not follow later changes.
 */
import { system } from '@/platform/device/system';
import { settings } from '@/platform/settings';
import { isDev, isKSA } from './edition';

const isIOS = system.os === 'ios';

const iosStorePage = isKSA() ? settings.KSA_ITUNES_URL : settings.ITUNES_URL;
/**
 * A call reads the settings afresh, whereas `SHARE_URL` keeps the result of one call made at
 * import.
 */
export const getAndroidStorePage = () =>
  `${settings.PLAY_STORE_URL}/store/apps/details?id=${settings.GooglePackageName}`;

// The UAE site takes the payments of both editions.
const paymentPage = isDev()
  ? `${settings.BASE_URL_STAGING_UAE}advanced/checkout.html`
  : `${settings.BASE_URL_PRODUCTION_UAE}advanced/payment.html`;

/**
 * Cutting a final slash makes both exported forms predictable: `host/` and `host` each give `host`
 * for the server name and `host/` for the prefix.
 */
const imageServer = settings.IMAGE_SERVER.replace(/\/$/, '');

/** The build's own addresses. None of them follows the app configuration, which arrives later. */
export const addresses = {
  BASE_URL_PRODUCTION_UAE: settings.BASE_URL_PRODUCTION_UAE,
  BASE_URL_STAGING_UAE: settings.BASE_URL_STAGING_UAE,
  BASE_URL_PRODUCTION_KSA: settings.BASE_URL_PRODUCTION_KSA,
  BASE_URL_STAGING_KSA: settings.BASE_URL_STAGING_KSA,
  INSPECTION_PAYMENT_END_POINT: paymentPage,
  PAYMENT_END_POINT: paymentPage,
  ServerNameForImages: imageServer,
  PhotoDownloadPrefixUrl: `${imageServer}/`,

  ITUNES_URL: settings.ITUNES_URL,
  KSA_ITUNES_URL: settings.KSA_ITUNES_URL,
  SHARE_URL: isIOS ? iosStorePage : getAndroidStorePage(),
  ROVENDIX_BLOG_URL: `${settings.BASE_URL_PRODUCTION_UAE}${isIOS ? 'newsroom/?' : 'newsroom/home/'}`,
  ROVENDIX_INSURANCE_URL: `${settings.BASE_URL_PRODUCTION_UAE}car-insurance/buy-insurance/`,
  CONTACT_US_EMAIL: settings.CONTACT_US_EMAIL,

  // How the app knows its own links
  FB_SCHEME: `fb${settings.FACEBOOK_APP_ID}:`,
  SHORT_URL_POSTFIX_EN: '-price',
  SHORT_URL_POSTFIX_AR: '-السعر',
} as const;
