import type { RemoteMessage } from '@react-native-firebase/messaging';
import { system } from '../device/system';
import { settings } from '../settings';
import { hasCloudProject } from './cloud-project';

type Bridge = Record<'passFcmPushToken' | 'passFcmPushPayload', (json: string) => void>;

// The package's own functions work only after its `initialize`, which also delivers the taps that wait for
// the app's listener. So these go to its native side directly, which starts with the process.
function pass(method: keyof Bridge, data: object) {
  if (!settings.MoengageAppID) return;
  const bridge: Bridge = require('react-native-moengage/src/NativeMoEngage').default;
  const accountMeta = { appId: settings.MoengageAppID };
  bridge[method](JSON.stringify({ accountMeta, data: { ...data, service: 'FCM' } }));
}

const passToken = (token: string) => pass('passFcmPushToken', { token, platform: 'android' });

/** Any other message is shown by the system, and nothing follows from it until it is tapped. */
async function passCampaign({ data }: RemoteMessage) {
  if (data?.push_from === 'moengage') pass('passFcmPushPayload', { payload: data });
}

/** For the entry to call: a message that finds the app closed runs the entry, and no start-up step. */
export function forwardCampaignMessages(): void {
  if (!hasCloudProject || system.os !== 'android') return;
  const messaging: typeof import('@react-native-firebase/messaging') = require('@react-native-firebase/messaging');
  const service = messaging.getMessaging();
  messaging.setBackgroundMessageHandler(service, passCampaign);
  messaging.onMessage(service, passCampaign);
  messaging.onTokenRefresh(service, passToken);
  // Without a connection there may be no token yet. It then comes as a refresh.
  messaging.getToken(service).then(passToken, () => {});
}
