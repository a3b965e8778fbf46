/*
 * Says what the app can ask about its device, and answers for a browser, which tells little: most
 * answers are build settings or fixed texts.
 */
import { settings } from '../settings';
import { localId } from './local-id';

export type Device = {
  readonly appVersion: string;
  readonly buildNumber: string;
  readonly packageId: string;
  readonly systemVersion: string;
  readonly model: string;
  /** The preferred language tag, such as "en-AE". */
  locale(): string;
  getUniqueId(): Promise<string>;
  getCarrier(): Promise<string>;
  /** In bytes; fails where the system does not tell. */
  getDiskSpace(): Promise<{ total: number; free: number }>;
};

export const device: Device = {
  appVersion: settings.APP_VERSION,
  buildNumber: '1',
  packageId: settings.GooglePackageName,
  systemVersion: '',
  model: 'Browser',
  locale: () => globalThis.navigator?.language ?? '',
  getUniqueId: () => localId('localDeviceId'),
  getCarrier: async () => '',
  async getDiskSpace() {
    // The browser estimates what this site may store, not the whole disk. A quota of 1000 with 300
    // used gives 700 free; a figure left out counts as 0.
    const { quota = 0, usage = 0 } = await navigator.storage.estimate();
    return { total: quota, free: quota - usage };
  },
};
