import type { RemoteMessage } from '@react-native-firebase/messaging';
import { hasCloudProject } from './cloud-project';
import { pushStandIn } from './push-stand-in';
import type { Push } from './push-types';

const load = (): typeof import('@react-native-firebase/messaging') =>
  require('@react-native-firebase/messaging');

const service = () => load().getMessaging();

// Undecided counts as held, or iOS would put its question at the start, before the app has put its own.
const isHeld = (status: number) => status !== load().AuthorizationStatus.DENIED;

const tapped = new Set<string>();

/** The service may report one tap twice: as a tap, and as what launched the app. */
function dataOfNewTap(message: RemoteMessage | null) {
  if (!message || tapped.has(message.messageId ?? '')) return undefined;
  if (message.messageId) tapped.add(message.messageId);
  return message.data ?? {};
}

const messaging: Push = {
  hasPermission: async () => isHeld(await load().hasPermission(service())),
  requestPermission: async () => isHeld(await load().requestPermission(service())),
  getToken: () => load().getToken(service()),
  getLaunchMessage: async () => dataOfNewTap(await load().getInitialNotification(service())),
  onTap(listener) {
    load().onNotificationOpenedApp(service(), (message) => {
      const data = dataOfNewTap(message);
      if (data) listener(data);
    });
  },
};

export const push: Push = hasCloudProject ? messaging : pushStandIn;
