/*
 * Plays an update from a scripted course instead of fetching one: texts go to onStatus and byte
 * counts to onProgress, in their order. With the initial course a caller hears 'checking', then
 * 'upToDate', and the promise resolves.
 */
import { exposeStandIn } from '../stand-ins';

export type SyncStatus =
  | 'checking'
  | 'downloading'
  | 'awaitingUser'
  | 'installing'
  | 'upToDate'
  | 'ignored'
  | 'installed'
  | 'failed';

export type DownloadProgress = { receivedBytes: number; totalBytes: number };

export type SyncBundle = (
  deploymentKey: string,
  onStatus: (status: SyncStatus) => void,
  onProgress: (progress: DownloadProgress) => void,
) => Promise<void>;

/** A page is always up to date; a test can write another course. */
export const bundleUpdatesStandIn: { course: (SyncStatus | DownloadProgress)[] } = {
  course: ['checking', 'upToDate'],
};
exposeStandIn('bundleUpdates', bundleUpdatesStandIn);

export const syncBundle: SyncBundle = async (_deploymentKey, onStatus, onProgress) => {
  for (const step of bundleUpdatesStandIn.course) {
    if (typeof step === 'string') onStatus(step);
    else onProgress(step);
    // The status is reported before the promise rejects, so a caller gets both, and later steps
    // are not played.
    if (step === 'failed') throw new Error('The bundle could not be updated');
  }
};
