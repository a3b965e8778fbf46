/*
 * Writes the start of outside SDKs into the generated Android and iOS projects, with the keys they
 * read. Each exported plugin wraps the config in mods, which do their work later, during prebuild.
 * The crash reporter and the engagement platform hand their imports and start lines to
 * `withLaunchCode`, which puts them into both launch functions by way of `insert`; the cloud
 * project's start uses `insert` on the iOS file directly. For those two an empty key returns the
 * config untouched, while `withSocialEvents` must act in either case.
 */
import { writeFileSync } from 'node:fs';
import {
  AndroidConfig,
  type ConfigPlugin,
  IOSConfig,
  withAndroidManifest,
  withAppDelegate,
  withDangerousMod,
  withInfoPlist,
  withMainApplication,
  withPodfile,
} from 'expo/config-plugins';
import { RELEASE_STAGES } from '../../src/platform/services/release-stages.ts';

// The crash reporter and the engagement platform have no config plugin, and must start before any script runs.

type Lines = { imports: string[]; start: string[] };

/**
 * Android's lines go right after the `super` call. The Swift pattern ends at the opening brace of
 * the launch function, so the lines there come before all else in it.
 */
const KOTLIN_LAUNCH = /^ *super\.onCreate\(\)\n/m;
const SWIFT_LAUNCH = /didFinishLaunchingWithOptions launchOptions:[^{]*\{\n/;

/**
 * Can be run again on its own result: if the start lines are there, the source comes back as it
 * was. Imports without those exact lines mean that they were written with another key, and adding
 * a second start beside the old one is refused.
 */
function insert(source: string, launch: RegExp, { imports, start }: Lines) {
  if (!launch.test(source)) throw new Error(`No place to start ${imports[0]} in the native project`);
  const head = imports.map((name) => `import ${name}\n`).join('');
  const body = start.map((line) => `    ${line}\n`).join('');
  if (source.includes(body)) return source;
  if (source.includes(head)) throw new Error(`The keys of ${imports[0]} have changed: prebuild with --clean`);
  // The imports go above the first import. Functions as replacements keep a `$` in the inserted
  // text literal.
  return source.replace(/^import /m, (next) => head + next).replace(launch, (opening) => opening + body);
}

/**
 * Both platforms get the same treatment, and a launch pattern that no longer matches stops
 * prebuild with an error, not an app that silently lacks the SDK.
 */
const withLaunchCode: ConfigPlugin<{ kotlin: Lines; swift: Lines }> = (config, { kotlin, swift }) => {
  const withAndroid = withMainApplication(config, (file) => {
    file.modResults.contents = insert(file.modResults.contents, KOTLIN_LAUNCH, kotlin);
    return file;
  });
  return withAppDelegate(withAndroid, (file) => {
    file.modResults.contents = insert(file.modResults.contents, SWIFT_LAUNCH, swift);
    return file;
  });
};

export const withCrashReporter: ConfigPlugin<{ apiKey: string }> = (config, { apiKey }) => {
  if (!apiKey) return config;

  const withManifest = withAndroidManifest(config, (manifest) => {
    const { addMetaDataItemToMainApplication: add, getMainApplicationOrThrow } = AndroidConfig.Manifest;
    const application = getMainApplicationOrThrow(manifest.modResults);
    // The key and stages go into the manifest, and into Info.plist below, because the start calls
    // carry neither.
    add(application, 'com.bugsnag.android.API_KEY', apiKey);
    add(application, 'com.bugsnag.android.ENABLED_RELEASE_STAGES', RELEASE_STAGES.join(','));
    return manifest;
  });
  const withPlist = withInfoPlist(withManifest, (plist) => {
    plist.modResults.bugsnag = { apiKey, enabledReleaseStages: RELEASE_STAGES };
    return plist;
  });
  return withLaunchCode(withPlist, {
    kotlin: { imports: ['com.bugsnag.android.Bugsnag'], start: ['Bugsnag.start(this)'] },
    swift: { imports: ['Bugsnag'], start: ['Bugsnag.start()'] },
  });
};

/** `dataCenter` is the number in the address of the account's dashboard. */
export const withEngagement: ConfigPlugin<{ appId: string; dataCenter: string }> = (
  config,
  { appId, dataCenter },
) => {
  if (!appId) return config;
  // Both values are pasted into Kotlin and Swift source, so a quote or a space must not get
  // through. The data centre is one digit because the names are built from it: `2` gives
  // `DATA_CENTER_2` and `.data_center_02`, and `10` is refused.
  if (!/^\w+$/.test(appId) || !/^[1-9]$/.test(dataCenter)) {
    throw new Error("The engagement platform's app id or data centre is malformed");
  }

  return withLaunchCode(config, {
    kotlin: {
      imports: [
        'com.moengage.core.DataCenter',
        'com.moengage.core.MoEngage',
        'com.moengage.core.config.NotificationConfig',
        'com.moengage.react.MoEInitializer',
      ],
      start: [
        `val engagement = MoEngage.Builder(this, "${appId}", DataCenter.DATA_CENTER_${dataCenter})`,
        '  .configureNotificationMetaData(NotificationConfig(R.drawable.notification_icon, R.mipmap.ic_launcher))',
        'MoEInitializer.initializeDefaultInstance(applicationContext, engagement)',
      ],
    },
    swift: {
      imports: ['MoEngageSDK', 'ReactNativeMoEngage'],
      start: [
        `let engagement = MoEngageSDKConfig(appId: "${appId}", dataCenter: .data_center_0${dataCenter})`,
        'MoEngageInitializer.sharedInstance().initializeDefaultSDKConfig(engagement, andLaunchOptions: launchOptions ?? [:])',
      ],
    },
  });
};

/**
 * The cloud project's own plugin finds no place for its start in this AppDelegate. Listed after that plugin,
 * this one runs before it, and leaves it nothing to do.
 */
export const withCloudProjectStart: ConfigPlugin = (config) =>
  withDangerousMod(config, [
    'ios',
    (project) => {
      // This works on the file on disk, not on `modResults`, so the text must be written back
      // here.
      const { path, contents } = IOSConfig.Paths.getAppDelegate(project.modRequest.projectRoot);
      const lines = { imports: ['FirebaseCore'], start: ['FirebaseApp.configure()'] };
      writeFileSync(path, insert(contents, SWIFT_LAUNCH, lines));
      return project;
    },
  ]);

const SOCIAL_SIGN_IN = 'com.facebook.CustomTabActivity';

export const withSocialEvents: ConfigPlugin<{ appId: string }> = (config, { appId }) => {
  // Expo links and starts the social network's SDK on iOS whatever react-native.config.ts says.
  const withPods = withPodfile(config, (file) => {
    // The pattern runs to the end of the line, so an `exclude` from an earlier prebuild is
    // replaced too, and a key added later brings the SDK back.
    const call = appId ? 'use_expo_modules!' : "use_expo_modules!(exclude: ['react-native-fbsdk-next'])";
    file.modResults.contents = file.modResults.contents.replace(/use_expo_modules!.*/, call);
    return file;
  });
  // On Android its plugin gives the links of the network's app to a sign-in that we do not use.
  return withAndroidManifest(withPods, (file) => {
    const application = AndroidConfig.Manifest.getMainApplicationOrThrow(file.modResults);
    // Runs with or without an `appId`. A manifest without activities stays without.
    application.activity = application.activity?.filter(({ $ }) => $['android:name'] !== SOCIAL_SIGN_IN);
    return file;
  });
};
