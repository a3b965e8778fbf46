export type Region = 'uae' | 'ksa';

const editions = {
  uae: {
    countryId: '1',
    phoneNumberPrefix: '+971',
    RTL: 'false',
    GooglePackageName: 'com.example.rovendix',
    STORE_LISTING_NAME: 'rovendix',
  },
  ksa: {
    countryId: '2',
    phoneNumberPrefix: '+966',
    RTL: 'true',
    GooglePackageName: 'com.example.rovendix.ksa',
    STORE_LISTING_NAME: 'rovendix-ksa',
  },
};

/** Every build setting, with a value that works against the local backend at `origin` and nowhere else. */
export function defaultSettings(region: Region, origin: string) {
  return {
    region,
    ...editions[region],
    MODE: 'production',
    APP_VERSION: '1.0.0',
    APP_SCHEME: 'rovendix',
    STAGING_SCHEME: 'rovendix-staging',

    APP_API_URL: origin,
    /** All hosts of the company's web site, separated by commas. Empty: that of `APP_API_URL`. */
    SITE_HOSTS: '',
    IMAGE_SERVER: origin.replace(/\/$/, ''),
    BASE_URL_PRODUCTION_UAE: origin,
    BASE_URL_STAGING_UAE: origin,
    BASE_URL_PRODUCTION_KSA: origin,
    BASE_URL_STAGING_KSA: origin,
    DYNAMIC_LINK_HOST: 'links.rovendix.example',
    CLOUD_DYNAMIC_LINK_HOST: 'rovendix.cloud-links.example',
    CONTACT_US_EMAIL: 'support@rovendix.example',
    PLAY_STORE_URL: 'https://play.google.com',
    UAE_GENERIC_NUMBER: '+97140000000',
    UAE_BUYER_NUMBER: '+97140000001',
    UAE_SELLER_NUMBER: '+97140000002',
    KSA_GENERIC_NUMBER: '+966110000000',
    KSA_BUYER_NUMBER: '+966110000001',
    APP_STORE_URL: 'https://ios.store.rovendix.example',
    AppleAppID: '0000000000',
    MAP_REVIEW_URL: 'https://maps.rovendix.example/review',
    ITUNES_URL: 'https://store.rovendix.example/uae',
    KSA_ITUNES_URL: 'https://store.rovendix.example/ksa',

    REQUEST_SECRET: 'local000',
    SELL_API_TOKEN: 'selling-0000',
    SELLER_API_TOKEN: 'localhost-0000',
    USER_TRACKING_TOKEN: 'tracking0',
    AD_REPORT_SECRET: 'localadreport0000000',
    DEBUGGING_PASSWORD: '',

    /** Empty: the hosted service's own hosts. */
    SEARCH_HOST: origin,
    ALGOLIA_APPLICATION_ID: 'LOCALAPP00',
    ALGOLIA_API_KEY: '0123456789abcdef0123456789abcdef',
    ALGOLIA_INDEX: 'All_Rovendix_Cars',
    PUBLISHED_AT_ATTRIBUTE: 'published_at',
    USER_AGENT: 'Rovendix',
    REFERER: origin,

    // An outside service starts only when its key is set.
    FIREBASE_API_KEY: '',
    FIREBASE_PROJECT_ID: '',
    Firebase_ANDROID_App_ID: '',
    Firebase_IOS_App_ID: '',
    BUGSNAG_API_KEY: '',
    MoengageAppID: '',
    FACEBOOK_APP_ID: '',
    FACEBOOK_CLIENT_TOKEN: '',
    Adjust_App_Token: '',
    Adjust_Scheme: 'rovendix-adjust',
    ClarityID: '',
    RECAPTCHA_SITE_KEY: '',
    /** The web site that the key was issued for. */
    RECAPTCHA_SITE_URL: origin,
    ADS_ANDROID_APP_ID: '',
    ADS_IOS_APP_ID: '',
    AD_NETWORK_CODE: '0000',
    UPDATES_URL: '',
    CodePushAndroidKey: '',
    CodePushIosKey: '',
  };
}

export type Settings = ReturnType<typeof defaultSettings>;

export const LOCAL_ORIGINS = { uae: 'http://localhost:4400/', ksa: 'http://localhost:4401/' };

/** The defaults, each replaced by its `ROVENDIX_<NAME>` variable where the environment has one. */
export function readSettings(
  env: Record<string, string | undefined>,
  region: Region,
  origin: string,
): Settings {
  const defaults = defaultSettings(region, env.ROVENDIX_APP_API_URL ?? origin);
  const given = Object.keys(defaults).flatMap((name) => {
    const value = env[`ROVENDIX_${name.toUpperCase()}`];
    return value === undefined ? [] : [[name, value]];
  });
  return { ...defaults, ...Object.fromEntries(given), region };
}
