import { hasCloudProject } from './cloud-project';
import { pushStandIn } from './push-stand-in';
import type { Push } from './push-types';

const load = (): typeof import('@react-native-firebase/messaging') =>
  require('@react-native-firebase/messaging');

// Undecided counts as held, or iOS would put its question at the start, before the app has put its own.
const isHeld = (status: number) => status !== load().AuthorizationStatus.DENIED;

const messaging: Push = {
  hasPermission: async () => isHeld(await load().hasPermission(load().getMessaging())),
  requestPermission: async () => isHeld(await load().requestPermission(load().getMessaging())),
  getToken: () => load().getToken(load().getMessaging()),
  getLaunchMessage: async () => (await load().getInitialNotification(load().getMessaging()))?.data,
  onTap: (listener) =>
    load().onNotificationOpenedApp(load().getMessaging(), ({ data }) => listener(data ?? {})),
};

export const push: Push = hasCloudProject ? messaging : pushStandIn;
