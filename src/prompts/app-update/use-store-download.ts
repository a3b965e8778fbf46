import { useEffect, useEffectEvent, useState } from 'react';
import { AppConstants } from '@/constants/app-constants';
import { appState } from '@/platform/device/app-state';
import type { InstallEvent } from '@/platform/services/store-updates';
import { appUpdateDownloadStatus, appUpdateListner, inAppUpdates } from './app-update-helper';

/** For whoever shows the update prompt: true while the store downloads or installs. */
export function useStoreDownload() {
  const [isLoading, setLoading] = useState(false);
  const onStatus = useEffectEvent((event: InstallEvent) => {
    appUpdateDownloadStatus(event, isLoading, setLoading);
    appUpdateListner(event);
  });
  useEffect(() => inAppUpdates.addStatusListener((event) => onStatus(event)), []);

  // The store tells nothing of a download that breaks off while its own screen is in front.
  useEffect(() => {
    if (!isLoading) return;
    let isWatching = true;
    const stop = appState.onChange(async (isActive) => {
      const isOver = isActive && !(await inAppUpdates.isUpdateInProgress().catch(() => false));
      if (isOver && isWatching) onStatus({ status: AppConstants.APP_INSTALL_STATUS.FAILED });
    });
    return () => {
      isWatching = false;
      stop();
    };
  }, [isLoading]);

  return isLoading;
}
