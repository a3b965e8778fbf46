/*
 * Decides whether to prompt for a newer app version, remembers when the user put it off, and
 * reacts to the store's install events. `appUpdate` asks the store first, then the remote
 * configuration, then the stored dismissal time, and only then writes the prompt into the app's
 * state. The prompt's buttons lead to `displayNativePrompt` or `postponeUpdate`; install events go
 * to the last two functions.
 */
import { FirebaseManager } from '@/config/firebase-manager';
import { translate } from '@/config/translate';
import { AppConstants } from '@/constants/app-constants';
import { isKSA } from '@/constants/edition';
import { elapsedSince } from '@/helpers/elapsed';
import { isIOS } from '@/helpers/system';
import { alert } from '@/platform/device/alert';
import { device } from '@/platform/device/device';
import { canOpenURL, openURL } from '@/platform/device/other-apps/open-url';
import { storage } from '@/platform/device/storage';
import { type InstallEvent, storeUpdates } from '@/platform/services/store-updates';
import { setAppUpdateState } from '@/store/app-update-state';
import type { UpdatePromptState } from '@/store/slices/app-update';

const { APP_INSTALL_STATUS: STATUS, APP_UPDATE_PROMPT_DISMISS_TIME, APP_UPDATE_VALUES } = AppConstants;

const POSTPONED_MS = 24 * 60 * 60 * 1000;
/**
 * Typed as unknown so that `includes` accepts whatever status an event carries, even undefined.
 */
const UNDER_WAY: unknown[] = [STATUS.PENDING, STATUS.DOWNLOADING, STATUS.INSTALLING];
const BROKEN_OFF: unknown[] = [STATUS.FAILED, STATUS.CANCELED, STATUS.UNKNOWN];

export const inAppUpdates = storeUpdates;

export async function isHardUpdate() {
  const versions = FirebaseManager.sharedInstance.remoteConfig.hard_update_versions;
  // The throw makes `findUpdate` reject, and `appUpdate` takes that as no update, so a missing
  // list does not hold up the app.
  if (!Array.isArray(versions)) throw new Error('The configuration has no list of versions that must update');
  return versions.includes(device.appVersion);
}

/** Shows the prompt that fits, if the store has a newer version. */
export async function appUpdate(onNoUpdate?: () => void) {
  // A failing store check ends like a store with nothing new: `onNoUpdate` runs and no prompt
  // appears.
  const updateType = await findUpdate().catch(() => undefined);
  if (updateType === undefined) return onNoUpdate?.();
  // Only a soft update can be put off. Within the 24 hours this returns without a prompt and
  // without calling `onNoUpdate`.
  if (updateType === APP_UPDATE_VALUES.soft && (await isPostponed())) return;
  setAppUpdateState(true, { updateType, visible: true });
}

async function findUpdate() {
  if (!(await inAppUpdates.isUpdateAvailable())) return undefined;
  return (await isHardUpdate()) ? APP_UPDATE_VALUES.hard : APP_UPDATE_VALUES.soft;
}

async function isPostponed() {
  return elapsedSince(Date.parse(await storage.get(APP_UPDATE_PROMPT_DISMISS_TIME))) < POSTPONED_MS;
}

export function postponeUpdate() {
  setAppUpdateState();
  // `isPostponed` parses this text back. It holds whole seconds, so the time read can be up to a
  // second early.
  return storage.set(APP_UPDATE_PROMPT_DISMISS_TIME, new Date().toString());
}

export async function displayNativePrompt({ updateType }: UpdatePromptState = {}) {
  if (!isIOS()) return inAppUpdates.startUpdate(updateType === APP_UPDATE_VALUES.hard);
  const storePage = isKSA() ? AppConstants.KSA_ITUNES_URL : AppConstants.ITUNES_URL;
  if (await canOpenURL(storePage)) await openURL(storePage);
}

export function appUpdateListner({ status }: InstallEvent) {
  if (status === STATUS.DOWNLOADED) inAppUpdates.installUpdate();
}

export function appUpdateDownloadStatus(
  { status }: InstallEvent,
  loading: boolean,
  setLoading?: (loading: boolean) => void,
) {
  // Tells the caller only on the change to loading, so repeated progress events set nothing again.
  if (UNDER_WAY.includes(status) && !loading) setLoading?.(true);
  if (BROKEN_OFF.includes(status)) {
    alert.show({
      title: translate('error'),
      message: translate('app_update_failed'),
      buttons: [{ text: translate('ok_button') }],
    });
    setLoading?.(false);
  }
}
