import { addUpdateListener, checkForUpdate, startUpdate } from 'expo-in-app-updates';
import { system } from '../device/system';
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
  // The module has no event for an update that does not start, not even after its "updateStart".
  async startUpdate(isImmediate) {
    if (!(await startUpdate(isImmediate).catch(() => false))) tell(FAILED);
  },
  // The module installs a downloaded update by itself.
  installUpdate() {},
  addStatusListener(listener) {
    listeners.add(listener);
    return () => listeners.delete(listener);
  },
};
