import {
  AndroidConfig,
  type ConfigPlugin,
  withAndroidManifest,
  withGradleProperties,
} from 'expo/config-plugins';

const ENVIRONMENT = 'GOOGLE_PAY_ENVIRONMENT';

/** Switches Android's wallet on. Staging builds use the production wallet too, with the staging gateway key. */
export const withWallet: ConfigPlugin = (config) => {
  const withEnvironment = withGradleProperties(config, (gradle) => {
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
