/*
 * Prepares Android's wallet: a mended copy of the payment module, the wallet environment in the
 * Gradle properties, and the manifest entry that enables the wallet. `withWallet` chains the three
 * as mods, which run during prebuild. The copy is made inside the generated android folder, so it
 * has to be made again whenever that folder is.
 */
import { cpSync, readFileSync, writeFileSync } from 'node:fs';
import { join, relative } from 'node:path';
import {
  AndroidConfig,
  type ConfigPlugin,
  withAndroidManifest,
  withDangerousMod,
  withGradleProperties,
} from 'expo/config-plugins';

const ENVIRONMENT = 'GOOGLE_PAY_ENVIRONMENT';
const WALLET_MODULE = 'node_modules/@google/react-native-make-payment';

/**
 * The module's Kotlin reads `currentActivity`, which its base class has not had since React Native 0.80, and
 * would not compile. react-native.config.ts names the mended copy instead.
 */
const withMendedModule: ConfigPlugin = (config) =>
  withDangerousMod(config, [
    'android',
    (project) => {
      const { projectRoot, platformProjectRoot } = project.modRequest;
      const original = join(projectRoot, WALLET_MODULE);
      const copy = join(platformProjectRoot, 'wallet');
      cpSync(join(original, 'android'), join(copy, 'android'), { recursive: true });

      const { codegenConfig } = JSON.parse(readFileSync(join(original, 'package.json'), 'utf8'));
      // The path in `codegenConfig` is relative to its package.json. Only the `android` folder is
      // copied, so the path is rewritten to lead from the copy back to the module's own scripts.
      const jsSrcsDir = relative(copy, join(original, codegenConfig.jsSrcsDir));
      writeFileSync(
        join(copy, 'package.json'),
        JSON.stringify({ codegenConfig: { ...codegenConfig, jsSrcsDir } }),
      );

      const file = join(copy, 'android/src/main/java/com/makepayment/MakePaymentModule.kt');
      const source = readFileSync(file, 'utf8');
      const mended = source.replace('= currentActivity\n', '= reactApplicationContext.currentActivity\n');
      // If the line is not found the text is unchanged, and prebuild stops before an unmended copy
      // can pass for a mended one.
      if (mended === source) throw new Error('The wallet module has changed, and may need no copy any more');
      writeFileSync(file, mended);
      return project;
    },
  ]);

/** Switches Android's wallet on. Staging builds use the production wallet too, with the staging gateway key. */
export const withWallet: ConfigPlugin = (config) => {
  const withEnvironment = withGradleProperties(withMendedModule(config), (gradle) => {
    // An earlier entry is dropped before the new one is added, so the key stands once however
    // often this runs. Comments and other properties stay.
    const others = gradle.modResults.filter((item) => item.type !== 'property' || item.key !== ENVIRONMENT);
    gradle.modResults = [...others, { type: 'property', key: ENVIRONMENT, value: 'PRODUCTION' }];
    return gradle;
  });
  return withAndroidManifest(withEnvironment, (manifest) => {
    const { addMetaDataItemToMainApplication, getMainApplicationOrThrow } = AndroidConfig.Manifest;
    const application = getMainApplicationOrThrow(manifest.modResults);
    addMetaDataItemToMainApplication(application, 'com.google.android.gms.wallet.api.enabled', 'true');
    return manifest;
  });
};
