/*
 * Runs a bundle sync with the platform's deployment key and writes its course into the app's log
 * store. `startCodePushHook` hands the two callbacks to `syncBundle` and returns its result, so a
 * caller can await the sync and sees its failure.
 */
import { bytesToMB } from '@/helpers/numbers';
import { isIOS } from '@/helpers/system';
import { type DownloadProgress, type SyncStatus, syncBundle } from '@/platform/services/bundle-updates';
import { settings } from '@/platform/settings';
import { addLog } from '@/store/action-creators';
import { StateStore } from '@/store/state-store';

/**
 * The `Record` type makes the compiler ask for a line whenever a status is added.
 */
const STATUS_LINES: Record<SyncStatus, string> = {
  checking: 'Checking for updates',
  downloading: 'Downloading package.',
  awaitingUser: 'Awaiting user action.',
  installing: 'Installing update.',
  upToDate: 'App up to date.',
  ignored: 'Update cancelled by user.',
  installed: 'Update installed and will be applied on restart.',
  failed: 'An unknown error occurred.',
};

const log = (line: string) => StateStore.dispatch(addLog({ tagline: `[CodePush] ${line}` }));
/**
 * Always two decimals: 3,145,728 bytes become "3.00 MB".
 */
const megabytes = (bytes: number) => `${Number(bytesToMB(bytes)).toFixed(2)} MB`;

let instance: CodePushManager | undefined;

export class CodePushManager {
  static get sharedInstance() {
    // Created at the first access and kept for the rest of the run.
    instance ??= new CodePushManager();
    return instance;
  }

  private constructor() {}

  startCodePushHook() {
    const deploymentKey = isIOS() ? settings.CodePushIosKey : settings.CodePushAndroidKey;
    return syncBundle(deploymentKey, this.codePushStatusDidChange, this.codePushDownloadDidProgress);
  }

  /**
   * An arrow field, since it is passed on as a bare function.
   */
  codePushStatusDidChange = (status: SyncStatus) => log(STATUS_LINES[status]);

  codePushDownloadDidProgress = ({ receivedBytes, totalBytes }: DownloadProgress) =>
    log(`Progress: ${megabytes(receivedBytes)} / ${megabytes(totalBytes)}`);
}
