import { addUpdateListener, checkForUpdate, startUpdate } from 'expo-in-app-updates';
import { openURL } from '../device/other-apps/open-url';
import { system } from '../device/system';
import { settings } from '../settings';
import type { InstallEvent, StoreUpdates } from './store-updates';

const FAILED = 5;
const STATUS_OF_EVENT = [
  ['updateStart', 1],
  ['updateCompleted', 4],
  ['updateCancelled', 6],
  ['updateDownloaded', 11],
] as const;

const listeners = new Set<(event: InstallEvent) => void>();

function tell(status: number) {
  for (const listener of listeners) listener({ status });
}

if (system.os === 'android') {
  for (const [event, status] of STATUS_OF_EVENT) addUpdateListener(event, () => tell(status));
}

export const storeUpdates: StoreUpdates = {
  isUpdateAvailable: async () => (await checkForUpdate()).updateAvailable,
  isUpdateInProgress: async () => Boolean((await checkForUpdate()).updateInProgress),
  // The module has no event for an update that does not start, not even after its "updateStart". One that was
  // begun before the app was last closed it cannot take up again: the store's own page does.
  async startUpdate(isImmediate) {
    if (await startUpdate(isImmediate).catch(() => false)) return;
    try {
      if (!(await storeUpdates.isUpdateInProgress())) throw new Error('The store did not start the update');
      await openURL(`market://details?id=${settings.GooglePackageName}`);
    } catch {
      tell(FAILED);
    }
  },
  // The module installs a downloaded update by itself.
  installUpdate() {},
  addStatusListener(listener) {
    listeners.add(listener);
    return () => listeners.delete(listener);
  },
};
