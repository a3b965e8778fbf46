import { useEffect, useEffectEvent, useState } from 'react';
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
  return isLoading;
}
