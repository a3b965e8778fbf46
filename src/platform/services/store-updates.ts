import { storage } from '../device/storage';
import { exposeStandIn } from '../stand-ins';

/** `status` is one of the store's install-status codes. */
export type InstallEvent = { status?: number };

export type StoreUpdates = {
  isUpdateAvailable(): Promise<boolean>;
  isUpdateInProgress(): Promise<boolean>;
  /** Never fails: an update that does not start is told as a status. */
  startUpdate(isImmediate: boolean): Promise<void>;
  installUpdate(): void;
  /** Returns the way to stop listening. */
  addStatusListener(listener: (event: InstallEvent) => void): () => void;
};

const listeners = new Set<(event: InstallEvent) => void>();

/** A browser has no store. A test stores "available" or "failing" under `storeUpdate` and plays the download. */
const storeUpdatesStandIn = {
  calls: [] as string[],
  emit(status?: number) {
    for (const listener of listeners) listener({ status });
  },
};
exposeStandIn('storeUpdates', storeUpdatesStandIn);

export const storeUpdates: StoreUpdates = {
  async isUpdateAvailable() {
    const offer = await storage.get('storeUpdate');
    if (offer === 'failing') throw new Error('The store did not answer');
    return offer === 'available';
  },
  isUpdateInProgress: async () => (await storage.get('storeUpdate')) === 'available',
  startUpdate: async (isImmediate) =>
    void storeUpdatesStandIn.calls.push(isImmediate ? 'immediate' : 'flexible'),
  installUpdate: () => storeUpdatesStandIn.calls.push('install'),
  addStatusListener(listener) {
    listeners.add(listener);
    return () => listeners.delete(listener);
  },
};
