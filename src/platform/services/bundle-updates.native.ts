import * as Updates from 'expo-updates';
import type { SyncBundle } from './bundle-updates';

/** The service checks the bundle's signature and applies it at the next start. It tells no byte counts. */
export const syncBundle: SyncBundle = async (deploymentKey, onStatus) => {
  if (!Updates.isEnabled || !deploymentKey) return onStatus('upToDate');
  try {
    onStatus('checking');
    Updates.setUpdateRequestHeadersOverride({ 'expo-channel-name': deploymentKey });
    if (!(await Updates.checkForUpdateAsync()).isAvailable) return onStatus('upToDate');
    onStatus('downloading');
    await Updates.fetchUpdateAsync();
    onStatus('installed');
  } catch (error) {
    onStatus('failed');
    throw error;
  }
};
