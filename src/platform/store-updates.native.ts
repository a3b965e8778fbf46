/*
 * Bridges the in-app update module to the app's own update interface: checks for an update, starts
 * it, and turns the module's named events into the numeric statuses that listeners get.
 */
import { addUpdateListener, checkForUpdate, startUpdate } from 'expo-in-app-updates';
import type { StoreUpdates } from './store-updates';
import { system } from './system';

const STATUS_OF_EVENT = [
  ['updateStart', 1],
  ['updateCompleted', 4],
  ['updateCancelled', 6],
  ['updateDownloaded', 11],
] as const;

export const storeUpdates: StoreUpdates = {
  isUpdateAvailable: async () => (await checkForUpdate()).updateAvailable,
  startUpdate: async (isImmediate) => void (await startUpdate(isImmediate)),
  // The module installs a downloaded update by itself.
  installUpdate() {},
  addStatusListener(listener) {
    // On iOS nothing is subscribed: the listener hears nothing and the returned stop does nothing.
    if (system.os === 'ios') return () => {};
    // One subscription per event; the returned function must end them all.
    const stops = STATUS_OF_EVENT.map(([event, status]) =>
      addUpdateListener(event, () => listener({ status })),
    );
    return () => {
      for (const stop of stops) stop();
    };
  },
};
