import type { Settings } from '../src/platform/default-settings.ts';

/** A key of the right form for every outside service. None of them opens anything. */
export const MADE_UP_KEYS = {
  FIREBASE_API_KEY: 'made-up',
  FIREBASE_PROJECT_ID: 'made-up',
  Firebase_ANDROID_App_ID: '1:1000:android:0000',
  Firebase_IOS_App_ID: '1:1000:ios:0000',
  BUGSNAG_API_KEY: '0'.repeat(32),
  MoengageAppID: 'MADEUP0000',
  FACEBOOK_APP_ID: '1000',
  FACEBOOK_CLIENT_TOKEN: 'made-up',
  Adjust_App_Token: 'madeup000000',
  ClarityID: 'madeup0000',
  ADS_ANDROID_APP_ID: 'ca-app-pub-0000000000000000~0000000000',
  ADS_IOS_APP_ID: 'ca-app-pub-0000000000000000~0000000001',
  RECAPTCHA_SITE_KEY: 'made-up',
} satisfies Partial<Settings>;
