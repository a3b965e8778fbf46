import { localId } from '../device/local-id';

export type Push = {
  hasPermission(): Promise<boolean>;
  /** Resolves with whether the user allowed notifications. */
  requestPermission(): Promise<boolean>;
  getToken(): Promise<string>;
};

/** Receives nothing, but has a token: the backend knows a device's alerts and favourites by it. */
export const pushStandIn: Push = {
  hasPermission: async () => true,
  requestPermission: async () => true,
  getToken: async () => `local-${await localId('localPushToken')}`,
};
