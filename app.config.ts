/*
 * Builds the Expo configuration for one of two regional editions from environment variables. The
 * region is settled first because the settings, their default origin and the slug depend on it.
 * The link hosts, push flag and social scheme are then worked out once and shared by the iOS,
 * Android and plugin sections, so the platforms cannot disagree. Packaged plugins go into the
 * config itself, while the project's own plugin functions are applied to the finished object at
 * the end. The settings also travel in "extra", which ships with the app.
 */
import type { ExpoConfig } from 'expo/config';
import type { ConfigPlugin } from 'expo/config-plugins';
import { notificationKeys } from './src/constants/notification-keys.ts';
import { LOCAL_ORIGINS, readSettings } from './src/platform/default-settings.ts';
import { withLightLook } from './tools/native/light-look-plugin.ts';
import { withOutsideApps } from './tools/native/outside-apps-plugin.ts';
import { withPush } from './tools/native/push-plugin.ts';
import {
  withCloudProjectStart,
  withCrashReporter,
  withEngagement,
  withSocialEvents,
} from './tools/native/services-plugin.ts';
import { withWallet } from './tools/native/wallet-plugin.ts';

const { env } = process;
/**
 * Only the exact value "ksa" selects that edition. An unset variable, another spelling or "KSA"
 * all give "uae".
 */
const region = env.ROVENDIX_REGION === 'ksa' ? 'ksa' : 'uae';
const settings = readSettings(env, region, LOCAL_ORIGINS[region]);
/**
 * The URL constructor throws on an empty or relative address, so a bad APP_API_URL stops the
 * configuration here.
 */
const site = new URL(settings.APP_API_URL);
const isSecureSite = site.protocol === 'https:';

// A host left at its example value would fail Android's check of all the app's links.
const dynamicLinkHosts = [settings.DYNAMIC_LINK_HOST, settings.CLOUD_DYNAMIC_LINK_HOST].filter(
  (host) => host && !host.endsWith('.example'),
);
/**
 * Without https the list is empty even when dynamic link hosts are set, and both the iOS domains
 * and the Android intent filters then disappear with it.
 */
const linkHosts = isSecureSite ? [site.host, ...dynamicLinkHosts] : [];

/**
 * One platform's file is enough to bring in the cloud plugins and static frameworks. Each platform
 * section still reads its own variable, so the other one may stay undefined.
 */
const cloudProjectFile = env.GOOGLE_SERVICES_JSON ?? env.GOOGLE_SERVICES_PLIST;
/**
 * Either id is enough. This flag drives the iOS push entitlement and remote notifications, while
 * withPush below gets a narrower flag that looks at MoengageAppID alone.
 */
const hasPush = Boolean(settings.Firebase_IOS_App_ID || settings.MoengageAppID);

/**
 * A list, so that it can be spread into "scheme" and vanish when there is no id. An id of 123
 * gives ["fb123"], and the same entry goes to the Facebook plugin, so the two cannot drift apart.
 */
const socialScheme = settings.FACEBOOK_APP_ID ? [`fb${settings.FACEBOOK_APP_ID}`] : [];

const NAVY = '#141652';

// The attribution service finds these by name, and its library does not say so to the minifier.
const ATTRIBUTION_KEEP_RULES = [
  'com.adjust.sdk.**',
  'com.android.installreferrer.**',
  'com.google.android.gms.ads.identifier.**',
  'com.google.android.gms.common.ConnectionResult',
]
  .map((name) => `-keep class ${name} { *; }`)
  .join('\n');

/**
 * The field is optional in ExpoConfig, and a rest parameter needs an array type, so undefined is
 * taken out.
 */
type Plugins = NonNullable<ExpoConfig['plugins']>;

// A service's plugin stops the build when its key or file is missing.
const onlyWith = (setting: string | undefined, ...plugins: Plugins) => (setting ? plugins : []);

/**
 * Over-the-air updates need both the URL and the certificate; with only one of them they are
 * switched off, so no unsigned channel is ever configured. The runtime version follows
 * APP_VERSION, which means an update reaches only builds of that same version. Staging replaces
 * just the first scheme and leaves the others as they are.
 */
const config: ExpoConfig = {
  name: 'Rovendix',
  slug: `rovendix-${region}`,
  version: settings.APP_VERSION,
  scheme: [
    settings.MODE === 'staging' ? settings.STAGING_SCHEME : settings.APP_SCHEME,
    settings.Adjust_Scheme,
    ...socialScheme,
  ],
  orientation: 'portrait',
  icon: './src/assets/app-icon.png',
  runtimeVersion: { policy: 'appVersion' },
  updates:
    settings.UPDATES_URL && env.UPDATES_CERTIFICATE
      ? {
          url: settings.UPDATES_URL,
          checkAutomatically: 'NEVER',
          requestHeaders: { 'expo-channel-name': 'production' },
          codeSigningCertificate: env.UPDATES_CERTIFICATE,
          codeSigningMetadata: { keyid: 'main', alg: 'rsa-v1_5-sha256' },
        }
      : { enabled: false },
  ios: {
    bundleIdentifier: settings.GooglePackageName,
    googleServicesFile: env.GOOGLE_SERVICES_PLIST,
    // Xcode asks for a certificate, and for these two for a paid account, even where an entitlement is empty.
    associatedDomains: linkHosts.length > 0 ? linkHosts.map((host) => `applinks:${host}`) : undefined,
    // Signing for the store turns it into "production".
    entitlements: hasPush ? { 'aps-environment': 'development' } : undefined,
    infoPlist: { AppStoreID: settings.AppleAppID, AppStoreCountry: region === 'ksa' ? 'sa' : 'ae' },
  },
  android: {
    package: settings.GooglePackageName,
    googleServicesFile: env.GOOGLE_SERVICES_JSON,
    // Added by modules and by Expo, but nothing of ours needs them outside development.
    blockedPermissions: ['android.permission.READ_PHONE_STATE', 'android.permission.SYSTEM_ALERT_WINDOW'],
    adaptiveIcon: { foregroundImage: './src/assets/adaptive-icon.png', backgroundColor: NAVY },
    intentFilters: linkHosts.map((host) => ({
      action: 'VIEW',
      autoVerify: true,
      category: ['BROWSABLE', 'DEFAULT'],
      data: { scheme: 'https', host },
    })),
  },
  web: { output: 'single' },
  // The English texts stand with the plugins that ask for the permissions.
  locales: {
    ar: {
      ios: {
        NSCameraUsageDescription: 'يتيح لك ذلك تصوير سيارتك وأوراقها لإعلانك.',
        NSPhotoLibraryUsageDescription: 'يتيح لك ذلك إضافة صور سيارتك وأوراقها إلى إعلانك.',
        NSUserTrackingUsageDescription: 'يتيح لنا ذلك تقليل الإعلانات التي لا تهمك.',
      },
    },
  },
  plugins: [
    [
      'expo-splash-screen',
      { backgroundColor: NAVY, image: './src/assets/adaptive-icon.png', imageWidth: 200 },
    ],
    ['expo-localization', { supportsRTL: true, supportedLocales: ['en', 'ar'] }],
    [
      'expo-tracking-transparency',
      { userTrackingPermission: 'This lets us show you fewer ads that do not interest you.' },
    ],
    [
      'expo-build-properties',
      {
        android: {
          usesCleartextTraffic: !isSecureSite,
          extraProguardRules: settings.Adjust_App_Token ? ATTRIBUTION_KEEP_RULES : undefined,
        },
        ios: { useFrameworks: cloudProjectFile ? 'static' : undefined },
      },
    ],
    ['expo-secure-store', { faceIDPermission: false }],
    [
      'expo-notifications',
      {
        icon: './src/assets/notification-icon.png',
        color: NAVY,
        defaultChannel: notificationKeys.LOCAL_NOTIFICATION_CHANNEL_KEY,
        enableRemoteNotifications: hasPush,
      },
    ],
    [
      'expo-image-picker',
      {
        cameraPermission: 'This lets you photograph your car and its papers for your ad.',
        photosPermission: 'This lets you add photos of your car and its papers to your ad.',
        microphonePermission: false,
      },
    ],
    ...onlyWith(
      cloudProjectFile,
      // Its Swift packages cannot be linked as static frameworks.
      ['@react-native-firebase/app', { ios: { disableSPM: true } }],
      // Expo takes a function here, though its type names only packages.
      withCloudProjectStart as never,
      '@react-native-firebase/crashlytics',
      '@react-native-firebase/perf',
    ),
    ...onlyWith(settings.FACEBOOK_APP_ID, [
      'react-native-fbsdk-next',
      {
        appID: settings.FACEBOOK_APP_ID,
        clientToken: settings.FACEBOOK_CLIENT_TOKEN,
        displayName: 'Rovendix',
        scheme: socialScheme[0],
      },
    ]),
    ...onlyWith(settings.ADS_ANDROID_APP_ID || settings.ADS_IOS_APP_ID, [
      'react-native-google-mobile-ads',
      { androidAppId: settings.ADS_ANDROID_APP_ID, iosAppId: settings.ADS_IOS_APP_ID },
    ]),
  ],
  extra: { settings },
};

/**
 * These run in every build, even when an id is empty, unlike the entries behind onlyWith. The
 * arrow functions exist to hand over options, since the reduce below passes a plugin nothing but
 * the config.
 */
const ownPlugins: ConfigPlugin[] = [
  withLightLook,
  withOutsideApps,
  withWallet,
  (app) => withPush(app, { hasEngagement: Boolean(settings.MoengageAppID) }),
  (app) =>
    withEngagement(app, { appId: settings.MoengageAppID, dataCenter: env.MOENGAGE_DATA_CENTER ?? '1' }),
  (app) => withCrashReporter(app, { apiKey: settings.BUGSNAG_API_KEY }),
  (app) => withSocialEvents(app, { appId: settings.FACEBOOK_APP_ID }),
];

/**
 * Each plugin receives what the one before it returned, starting with withLightLook, so the list
 * order is the order of application. A plugin that returned nothing would leave the next one
 * without a config.
 */
export default ownPlugins.reduce((app, plugin) => plugin(app), config);
