// Generates the native projects of both editions, once with made-up keys, and reads what a build would.
import assert from 'node:assert/strict';
import { spawnSync } from 'node:child_process';
import {
  cpSync,
  existsSync,
  globSync,
  mkdirSync,
  readFileSync,
  rmSync,
  symlinkSync,
  writeFileSync,
} from 'node:fs';
import { resolve } from 'node:path';
import { MADE_UP_KEYS } from '../../test/made-up-keys.ts';

const PACKAGE = 'com.example.rovendix';
/**
 * These serve twice: as variables for the builds, and as the paths that `writeServiceFiles` fills.
 */
const SERVICE_FILES = {
  GOOGLE_SERVICES_JSON: './.build/made-up/google-services.json',
  GOOGLE_SERVICES_PLIST: './.build/made-up/GoogleService-Info.plist',
};

// Without the developer's own settings, of the shell and of .env.local.
const OWN_SETTING = /^(ROVENDIX_|GOOGLE_SERVICES_|MOENGAGE_|UPDATES_)/;
/**
 * `expo` spreads a caller's `env` over this, so one of the filtered settings reaches a child only
 * if the caller passes it.
 */
const bareEnvironment: Partial<NodeJS.ProcessEnv> = {
  ...Object.fromEntries(Object.entries(process.env).filter(([name]) => !OWN_SETTING.test(name))),
  EXPO_OFFLINE: '1',
  EXPO_NO_TELEMETRY: '1',
  CI: '1',
};

/**
 * The default `env` keeps .env.local out. A caller that passes its own `env` replaces that default
 * whole, so it must repeat `EXPO_NO_DOTENV`, or leave it out on purpose to have the file read.
 */
function expo(args: string[], env: Record<string, string> = { EXPO_NO_DOTENV: '1' }, cwd = '.') {
  const { status, stdout, stderr } = spawnSync(process.execPath, args, {
    cwd,
    encoding: 'utf8',
    maxBuffer: 2 ** 26,
    env: { ...bareEnvironment, ...env } as NodeJS.ProcessEnv,
  });
  // The child's output becomes the message, as it would otherwise be lost with the pipe.
  assert.equal(status, 0, stdout + stderr);
  return { stdout, stderr };
}

/**
 * Each call replaces the ios and android folders of the one before. The returned texts stay valid
 * after that, but a check that reads the disk must come before the next call.
 */
function generate(env: Record<string, string>) {
  const { stdout, stderr } = expo(['node_modules/expo/bin/cli', 'prebuild', '--clean', '--no-install'], {
    EXPO_NO_DOTENV: '1',
    ...env,
  });
  // Prebuild can end with status 0 and still have printed that it was unable to do something, so
  // the words are searched as well.
  assert.doesNotMatch(stdout + stderr, /Unable to/);
  const read = (file: string) => readFileSync(file, 'utf8');
  return {
    podfile: read('ios/Podfile'),
    appDelegate: read('ios/Rovendix/AppDelegate.swift'),
    infoPlist: read('ios/Rovendix/Info.plist'),
    arabicInfoPlist: read('ios/Rovendix/Supporting/ar.lproj/InfoPlist.strings'),
    entitlements: read('ios/Rovendix/Rovendix.entitlements'),
    podfileProperties: read('ios/Podfile.properties.json'),
    manifest: read('android/app/src/main/AndroidManifest.xml'),
    mainApplication: read(globSync('android/app/src/main/java/**/MainApplication.kt')[0] ?? ''),
    keepRules: read('android/app/proguard-rules.pro'),
  };
}

/** The packages that Expo's own autolinking puts into the iOS app, asked as the Podfile asks. */
function linkedByExpo(podfile: string) {
  // For `use_expo_modules!(exclude: ['react-native-fbsdk-next'])` this is the bare package name. A
  // plain `use_expo_modules!` gives undefined, and then no `--exclude` is passed.
  const excluded = /use_expo_modules!\(exclude: \['(.+)'\]\)/.exec(podfile)?.[1];
  const resolve = ['node_modules/expo/bin/autolinking', 'resolve', '--platform', 'apple', '--json'];
  const { modules } = JSON.parse(expo([...resolve, ...(excluded ? ['--exclude', excluded] : [])]).stdout);
  return modules.map(({ packageName }: { packageName: string }) => packageName);
}

type NativeModule = { platforms: { android?: { sourceDir: string } | null; ios?: object | null } };

/** The other packages, asked as Gradle and the Podfile ask. */
function linkedModules(env?: Record<string, string>, folder?: string) {
  // An undefined `env` or `folder` falls to the defaults of `expo`, so a call without arguments
  // asks with no keys, in this folder.
  const ask = (platform: string): [string, NativeModule][] => {
    const config = ['node_modules/expo/bin/autolinking', 'react-native-config', '--json', '--platform'];
    return Object.entries(JSON.parse(expo([...config, platform], env, folder).stdout).dependencies);
  };
  // A package can be listed with null for a platform that it is not linked on, so being listed is
  // not enough.
  const android = ask('android').filter(([, { platforms }]) => platforms.android);
  const ios = ask('ios').filter(([, { platforms }]) => platforms.ios);
  return { android: Object.fromEntries(android), ios: Object.fromEntries(ios) };
}

/**
 * Sorted names, Android's first and then those of iOS, so that two answers can be compared
 * whatever order they came in.
 */
const namesOf = ({ android, ios }: ReturnType<typeof linkedModules>) => [
  Object.keys(android).sort(),
  Object.keys(ios).sort(),
];

/** The settings that every native build writes into the app. */
function builtSettings(env: Record<string, string>, folder = '.') {
  // Absolute, because the script runs inside `folder` while this process reads the result from its
  // own.
  const out = resolve('.build/made-up');
  expo(['node_modules/expo-constants/scripts/getAppConfig.js', '.', out, 'android'], env, folder);
  return JSON.parse(readFileSync(`${out}/app.config`, 'utf8')).extra.settings;
}

/** A copy of what a build reads, with its settings in .env.local. */
function copyWithEnvFile(env: Record<string, string>) {
  // The old copy goes first: `symlinkSync` throws if the link is already there, and a file since
  // deleted from `src` would live on.
  const folder = '.build/env-file';
  rmSync(folder, { recursive: true, force: true });
  for (const name of ['package.json', 'app.config.ts', 'react-native.config.ts', 'src', 'tools/native']) {
    cpSync(name, `${folder}/${name}`, { recursive: true });
  }
  // A link spares copying every package, and lets the relative `node_modules/expo/...` paths work
  // with the copy as working folder.
  symlinkSync(resolve('node_modules'), `${folder}/node_modules`);
  const lines = Object.entries(env).map(([name, value]) => `${name}=${value}`);
  writeFileSync(`${folder}/.env.local`, lines.join('\n'));
  return folder;
}

/**
 * Both files hold little more than the package name. They must exist before the first `generate`
 * with `everyService`, whose variables point to them.
 */
function writeServiceFiles() {
  const client = { client_info: { android_client_info: { package_name: PACKAGE } } };
  mkdirSync('.build/made-up', { recursive: true });
  writeFileSync(SERVICE_FILES.GOOGLE_SERVICES_JSON, JSON.stringify({ client: [client] }));
  writeFileSync(
    SERVICE_FILES.GOOGLE_SERVICES_PLIST,
    `<plist version="1.0"><dict><key>BUNDLE_ID</key><string>${PACKAGE}</string></dict></plist>`,
  );
}

writeServiceFiles();
/**
 * `FACEBOOK_APP_ID` becomes `ROVENDIX_FACEBOOK_APP_ID`.
 */
const keys = Object.entries(MADE_UP_KEYS).map(([name, key]) => [`ROVENDIX_${name.toUpperCase()}`, key]);
const everyService = { ...Object.fromEntries(keys), ...SERVICE_FILES };
const keyed = generate(everyService);
assert.match(keyed.podfile, /^\$RNFirebaseDisableSPM = true$/m);
// Counted, not just matched: the cloud project's own plugin and `withCloudProjectStart` both aim
// to write this start, and it must be there once.
assert.equal(keyed.appDelegate.match(/FirebaseApp\.configure\(\)/g)?.length, 1);
assert.equal(keyed.appDelegate.match(/^import FirebaseCore$/gm)?.length, 1);
assert.match(keyed.entitlements, /aps-environment/);
assert.match(keyed.manifest, /channel_id" android:value="RovendixNotificationChannel" tools:replace=/);
assert.match(keyed.manifest, /default_notification_color" android:resource="[^"]+" tools:replace=/);
// With an engagement key the messaging module's service has to be taken out, since Android hands a
// message to one service only.
assert.match(keyed.manifest, /ReactNativeFirebaseMessagingService" tools:node="remove"/);
assert.ok(existsSync('android/app/src/main/res/drawable-xxxhdpi/notification_icon.png'));
assert.ok(linkedByExpo(keyed.podfile).includes('react-native-fbsdk-next'));
/**
 * The lazy match stops at the first closing tag, so the `fb` scheme has to be among the links of
 * the app's own activity. One in some other activity would not pass.
 */
const ownLinks = /"\.MainActivity".*?<\/activity>/s.exec(keyed.manifest)?.[0] ?? '';
assert.match(ownLinks, new RegExp(`android:scheme="fb${MADE_UP_KEYS.FACEBOOK_APP_ID}"`));
assert.doesNotMatch(keyed.manifest, /fb_login_protocol_scheme/);
assert.match(keyed.podfileProperties, /"ios.useFrameworks": "static"/);
assert.match(keyed.keepRules, /^-keep class com\.adjust\.sdk/m);

const withServices = linkedModules({ EXPO_NO_DOTENV: '1', ...everyService });
/**
 * The folder comes from autolinking itself, so this reads the Kotlin that Gradle would compile:
 * the mended copy if react-native.config.ts names it, and the module's own file if not.
 */
const { sourceDir } = withServices.android['@google/react-native-make-payment']?.platforms.android ?? {};
const wallet = readFileSync(`${sourceDir}/src/main/java/com/makepayment/MakePaymentModule.kt`, 'utf8');
assert.match(wallet, /= reactApplicationContext\.currentActivity$/m);

// An IDE that was opened from the dock has none of the variables.
const inShell = {
  ROVENDIX_REGION: 'ksa',
  ROVENDIX_APP_API_URL: 'http://192.168.1.20:4401/',
  ...everyService,
};
/**
 * The same settings go in by two ways, through the file in the copy and through the shell, and
 * both must give equal settings and equal linked modules. The empty `env` is what lets the file be
 * read.
 */
const copy = copyWithEnvFile(inShell);
assert.deepEqual(builtSettings({}, copy), builtSettings({ EXPO_NO_DOTENV: '1', ...inShell }));
assert.deepEqual(namesOf(linkedModules({}, copy)), namesOf(withServices));

/**
 * Without keys no package of these services may be linked on either platform. The loop below uses
 * the same pattern to see that none is started in the native code either.
 */
const SERVICE = /firebase|bugsnag|moengage|adjust|clarity|google-mobile-ads/i;
const serviceModules = namesOf(linkedModules())
  .flat()
  .filter((name) => SERVICE.test(name));
assert.deepEqual(serviceModules, []);

for (const [region, country] of Object.entries({ ksa: 'sa', uae: 'ae' })) {
  // The region is the only setting passed here, so what follows describes a build without any
  // service.
  const plain = generate({ ROVENDIX_REGION: region });
  assert.match(plain.infoPlist, /<key>AppStoreID<\/key>\s*<string>\d+</);
  assert.match(plain.infoPlist, new RegExp(`<key>AppStoreCountry</key>\\s*<string>${country}<`));
  // The `s` flag lets the dot cross lines, so this also asks for the camera's key to come before
  // the photo library's.
  assert.match(plain.infoPlist, /NSCameraUsageDescription.*NSPhotoLibraryUsageDescription/s);
  assert.doesNotMatch(plain.infoPlist, /NSMicrophoneUsageDescription/);
  // Takes the questions from the built plist, so a new permission is covered at once.
  // `NSCameraUsageDescription` needs a line of that name in the Arabic strings whose text begins
  // with an Arabic letter.
  for (const [, question] of plain.infoPlist.matchAll(/<key>(NS\w+UsageDescription)</g)) {
    assert.match(plain.arabicInfoPlist, new RegExp(`^"${question}" = "[\u0600-\u06ff]`, 'm'));
  }
  assert.match(plain.manifest, /RECORD_AUDIO" tools:node="remove"/);
  assert.match(plain.infoPlist, /<key>UIUserInterfaceStyle<\/key>\s*<string>Light</);
  // The indents matter: four spaces before the call and a brace after two spaces on the next line
  // show that it is the last statement of `onCreate`.
  assert.match(plain.mainApplication, /^ {4}AppCompatDelegate\.setDefaultNightMode\(.*_NO\)\n {2}\}/m);
  assert.doesNotMatch(plain.appDelegate + plain.mainApplication, SERVICE);
  // Each would ask for a certificate or a paid account.
  assert.doesNotMatch(plain.entitlements, /<key>/);
  // Static frameworks are asked for only with the keys; the keyed project above must have them.
  assert.doesNotMatch(plain.podfileProperties, /useFrameworks/);
  assert.ok(!linkedByExpo(plain.podfile).includes('react-native-fbsdk-next'));
  for (const scheme of ['tel', 'mailto', 'whatsapp']) {
    // `[^]` matches line breaks too, so the scheme may stand anywhere between the opening and
    // closing tags.
    assert.match(plain.manifest, new RegExp(`<queries>[^]*android:scheme="${scheme}"[^]*</queries>`));
  }
}
console.log('The native projects of both editions were made, and once more with a key for every service.');
