/*
 * Passes the notification permission on to the push property and the store at mount, then listens
 * for the app becoming active to have the permission handled again.
 */
import { useEffect } from 'react';
import { AppPermissionsManager } from '@/notifications/app-permissions-manager';
import { appState } from '@/platform/device/app-state';
import { updateNotificationPermissionStatus } from '@/store/action-creators';
import { useAppDispatch } from '@/store/hooks';

/** Reads the notification permission at the start, and again when the user may come from the system's settings. */
export function usePermissionStatus() {
  const dispatch = useAppDispatch();

  useEffect(() => {
    const permissions = AppPermissionsManager.sharedInstance;
    void permissions.getNotificationPermissionStatus().then((status) => {
      const isEnabled = permissions.isNotificationPermissionEnabled(status);
      permissions.initializeNotificationFirebasePushProperty(isEnabled);
      // The push property is set for either answer, the store only for an enabled one.
      if (isEnabled) dispatch(updateNotificationPermissionStatus(status));
    });
    // What onChange returns serves as the effect's cleanup.
    return appState.onChange((isActive) => {
      if (isActive) void permissions.handleNotificationPermissionFromSettings();
    });
  }, [dispatch]);
}
