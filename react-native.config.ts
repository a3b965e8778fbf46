const { env } = process;

const modulesBySetting: [setting: string | undefined, modules: string[]][] = [
  [
    env.ROVENDIX_FIREBASE_ANDROID_APP_ID || env.ROVENDIX_FIREBASE_IOS_APP_ID,
    ['app', 'analytics', 'crashlytics', 'messaging', 'perf'].map((name) => `@react-native-firebase/${name}`),
  ],
  [env.ROVENDIX_ADS_ANDROID_APP_ID || env.ROVENDIX_ADS_IOS_APP_ID, ['react-native-google-mobile-ads']],
  [env.ROVENDIX_FACEBOOK_APP_ID, ['react-native-fbsdk-next']],
  [env.ROVENDIX_MOENGAGEAPPID, ['react-native-moengage']],
  [env.ROVENDIX_ADJUST_APP_TOKEN, ['react-native-adjust']],
  [env.ROVENDIX_CLARITYID, ['@microsoft/react-native-clarity']],
  [env.ROVENDIX_BUGSNAG_API_KEY, ['@bugsnag/react-native']],
];

// A service without its key is left out of the native build: some stop the app at launch when it is missing.
export const dependencies = Object.fromEntries(
  modulesBySetting
    .flatMap(([setting, modules]) => (setting ? [] : modules))
    .map((name) => [name, { platforms: { android: null, ios: null } }]),
);
