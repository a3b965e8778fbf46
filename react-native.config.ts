import { loadProjectEnv } from '@expo/env';

// Gradle and CocoaPods ask for this file without the developer's variables, and read the answer as JSON.
loadProjectEnv(import.meta.dirname, { silent: true });
const { env } = process;

type Keys = { android?: string; ios?: string };

const onBoth = (key: string | undefined): Keys => ({ android: key, ios: key });

const services: [keys: Keys, modules: string[]][] = [
  [
    { android: env.ROVENDIX_FIREBASE_ANDROID_APP_ID, ios: env.ROVENDIX_FIREBASE_IOS_APP_ID },
    ['app', 'analytics', 'auth', 'crashlytics', 'messaging', 'perf'].map(
      (name) => `@react-native-firebase/${name}`,
    ),
  ],
  [
    { android: env.ROVENDIX_ADS_ANDROID_APP_ID, ios: env.ROVENDIX_ADS_IOS_APP_ID },
    ['react-native-google-mobile-ads'],
  ],
  [onBoth(env.ROVENDIX_FACEBOOK_APP_ID), ['react-native-fbsdk-next']],
  [onBoth(env.ROVENDIX_MOENGAGEAPPID), ['react-native-moengage']],
  [onBoth(env.ROVENDIX_ADJUST_APP_TOKEN), ['react-native-adjust']],
  [onBoth(env.ROVENDIX_CLARITYID), ['@microsoft/react-native-clarity']],
  [onBoth(env.ROVENDIX_BUGSNAG_API_KEY), ['@bugsnag/react-native']],
  // It needs no key, and has no code for iOS.
  [{ android: 'always' }, ['react-native-otp-verify']],
];

// A service without its key is left out of the native build: some stop the app at launch when it is missing.
const keyed = services.flatMap(([{ android, ios }, modules]) => {
  const platforms = { ...(!android && { android: null }), ...(!ios && { ios: null }) };
  return modules.map((name) => [name, { platforms }] as const);
});

// The copy that tools/native/wallet-plugin.ts makes.
const wallet = { platforms: { android: { sourceDir: '../../../android/wallet/android' } } };

export const dependencies = {
  ...Object.fromEntries(keyed),
  '@google/react-native-make-payment': wallet,
};
