// Generates the native projects of both editions, once with made-up keys, and reads what a build would.
import assert from 'node:assert/strict';
import { spawnSync } from 'node:child_process';
import { existsSync, mkdirSync, readFileSync, writeFileSync } from 'node:fs';
import { MADE_UP_KEYS } from '../../test/made-up-keys.ts';

const PACKAGE = 'com.example.rovendix';
const SERVICE_FILES = {
  GOOGLE_SERVICES_JSON: './.build/made-up/google-services.json',
  GOOGLE_SERVICES_PLIST: './.build/made-up/GoogleService-Info.plist',
};

function expo(args: string[], env: Record<string, string>) {
  const { status, stdout, stderr } = spawnSync(process.execPath, args, {
    encoding: 'utf8',
    maxBuffer: 2 ** 26,
    env: { ...process.env, EXPO_OFFLINE: '1', EXPO_NO_TELEMETRY: '1', CI: '1', ...env },
  });
  assert.equal(status, 0, stdout + stderr);
  return { stdout, stderr };
}

function generate(env: Record<string, string>) {
  const { stdout, stderr } = expo(['node_modules/expo/bin/cli', 'prebuild', '--clean', '--no-install'], env);
  assert.doesNotMatch(stdout + stderr, /Unable to/);
  const read = (file: string) => readFileSync(file, 'utf8');
  return {
    podfile: read('ios/Podfile'),
    appDelegate: read('ios/Rovendix/AppDelegate.swift'),
    infoPlist: read('ios/Rovendix/Info.plist'),
    entitlements: read('ios/Rovendix/Rovendix.entitlements'),
    manifest: read('android/app/src/main/AndroidManifest.xml'),
  };
}

/** The packages that Expo's own autolinking puts into the iOS app, asked as the Podfile asks. */
function linkedByExpo(podfile: string) {
  const excluded = /use_expo_modules!\(exclude: \['(.+)'\]\)/.exec(podfile)?.[1];
  const resolve = ['node_modules/expo/bin/autolinking', 'resolve', '--platform', 'apple', '--json'];
  const { modules } = JSON.parse(expo([...resolve, ...(excluded ? ['--exclude', excluded] : [])], {}).stdout);
  return modules.map(({ packageName }: { packageName: string }) => packageName);
}

/** What Gradle builds the wallet from. */
function walletModule() {
  const config = [
    'node_modules/expo/bin/autolinking',
    'react-native-config',
    '--platform',
    'android',
    '--json',
  ];
  const { dependencies } = JSON.parse(expo(config, {}).stdout);
  const { sourceDir } = dependencies['@google/react-native-make-payment'].platforms.android;
  return readFileSync(`${sourceDir}/src/main/java/com/makepayment/MakePaymentModule.kt`, 'utf8');
}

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
const keys = Object.entries(MADE_UP_KEYS).map(([name, key]) => [`ROVENDIX_${name.toUpperCase()}`, key]);
const keyed = generate({ ...Object.fromEntries(keys), ...SERVICE_FILES });
assert.match(keyed.podfile, /^\$RNFirebaseDisableSPM = true$/m);
assert.equal(keyed.appDelegate.match(/FirebaseApp\.configure\(\)/g)?.length, 1);
assert.equal(keyed.appDelegate.match(/^import FirebaseCore$/gm)?.length, 1);
assert.match(keyed.entitlements, /aps-environment/);
assert.match(keyed.manifest, /channel_id" android:value="RovendixNotificationChannel" tools:replace=/);
assert.match(keyed.manifest, /default_notification_color" android:resource="[^"]+" tools:replace=/);
assert.match(keyed.manifest, /ReactNativeFirebaseMessagingService" tools:node="remove"/);
assert.ok(existsSync('android/app/src/main/res/drawable-xxxhdpi/notification_icon.png'));
assert.ok(linkedByExpo(keyed.podfile).includes('react-native-fbsdk-next'));
assert.match(walletModule(), /= reactApplicationContext\.currentActivity$/m);

for (const [region, country] of Object.entries({ ksa: 'sa', uae: 'ae' })) {
  const plain = generate({ ROVENDIX_REGION: region });
  assert.match(plain.infoPlist, /<key>AppStoreID<\/key>\s*<string>\d+</);
  assert.match(plain.infoPlist, new RegExp(`<key>AppStoreCountry</key>\\s*<string>${country}<`));
  assert.match(plain.infoPlist, /NSCameraUsageDescription.*NSPhotoLibraryUsageDescription/s);
  assert.doesNotMatch(plain.infoPlist, /NSMicrophoneUsageDescription/);
  assert.match(plain.manifest, /RECORD_AUDIO" tools:node="remove"/);
  assert.doesNotMatch(plain.appDelegate, /Firebase/);
  assert.ok(!linkedByExpo(plain.podfile).includes('react-native-fbsdk-next'));
  for (const scheme of ['tel', 'mailto', 'whatsapp']) {
    assert.match(plain.manifest, new RegExp(`<queries>[^]*android:scheme="${scheme}"[^]*</queries>`));
  }
}
console.log('The native projects of both editions were made, and once more with a key for every service.');
