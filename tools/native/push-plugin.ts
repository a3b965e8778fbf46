import { AndroidConfig, type ConfigPlugin, withAndroidManifest } from 'expo/config-plugins';

const MESSAGING_DEFAULTS = /^com\.google\.firebase\.messaging\.default_notification_(channel_id|color)$/;
const MESSAGING_SERVICE = 'io.invertase.firebase.messaging.ReactNativeFirebaseMessagingService';

/** Settles what Android's push modules would each claim. It runs after the plugin of `expo-notifications`. */
export const withPush: ConfigPlugin<{ hasEngagement: boolean }> = (config, { hasEngagement }) =>
  withAndroidManifest(config, (manifest) => {
    AndroidConfig.Manifest.ensureToolsAvailable(manifest.modResults);
    const application = AndroidConfig.Manifest.getMainApplicationOrThrow(manifest.modResults);

    // The messaging module's manifest has values of its own for these, and two values stop the build.
    for (const { $ } of application['meta-data'] ?? []) {
      if (!MESSAGING_DEFAULTS.test($['android:name'])) continue;
      Object.assign($, { 'tools:replace': $['android:value'] ? 'android:value' : 'android:resource' });
    }

    // Android gives a message to one service only. The engagement platform's shows campaigns, also while the app
    // is closed; the messaging module needs none for messages, which reach it by broadcast.
    const others = (application.service ?? []).filter(({ $ }) => $['android:name'] !== MESSAGING_SERVICE);
    const removal = { $: { 'android:name': MESSAGING_SERVICE, 'tools:node': 'remove' } };
    application.service = hasEngagement ? [...others, removal] : others;
    return manifest;
  });
