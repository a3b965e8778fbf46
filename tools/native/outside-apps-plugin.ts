import { type ConfigPlugin, withAndroidManifest } from 'expo/config-plugins';

const SCHEMES = ['tel', 'mailto', 'whatsapp'];

/** Both systems hide the dialler, mail and WhatsApp from an app that has not named them. */
export const withOutsideApps: ConfigPlugin = (config) => {
  const infoPlist = { ...config.ios?.infoPlist, LSApplicationQueriesSchemes: SCHEMES };
  const intent = SCHEMES.map((scheme) => ({
    action: [{ $: { 'android:name': 'android.intent.action.VIEW' } }],
    data: [{ $: { 'android:scheme': scheme } }],
  }));

  return withAndroidManifest({ ...config, ios: { ...config.ios, infoPlist } }, (file) => {
    const { manifest } = file.modResults;
    const others = manifest.queries.filter((query) => !JSON.stringify(query).includes('"whatsapp"'));
    manifest.queries = [...others, { intent }];
    return file;
  });
};
