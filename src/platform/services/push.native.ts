import { hasCloudProject } from './cloud-project';
import { type Push, pushStandIn } from './push-stand-in';

const load = (): typeof import('@react-native-firebase/messaging') =>
  require('@react-native-firebase/messaging');

function isGranted(status: number) {
  const { AUTHORIZED, PROVISIONAL } = load().AuthorizationStatus;
  return status === AUTHORIZED || status === PROVISIONAL;
}

const messaging: Push = {
  hasPermission: async () => isGranted(await load().hasPermission(load().getMessaging())),
  requestPermission: async () => isGranted(await load().requestPermission(load().getMessaging())),
  getToken: () => load().getToken(load().getMessaging()),
};

export const push: Push = hasCloudProject ? messaging : pushStandIn;
