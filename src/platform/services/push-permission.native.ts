/*
 * Reads and requests the notification permission through Expo, and reduces both answers to the
 * app's own statuses with `statusOf`.
 */
import {
  getPermissionsAsync,
  type NotificationPermissionsStatus,
  requestPermissionsAsync,
} from 'expo-notifications';
import { Linking } from 'react-native';
import type { PermissionStatus, PushPermission } from './push-types';

/**
 * Gives only three of the statuses. A refusal with `canAskAgain` true is "denied", so the app may
 * ask again; with it false, it is "blocked".
 */
function statusOf({ status, granted, canAskAgain }: NotificationPermissionsStatus): PermissionStatus {
  if (status === 'granted') return 'granted';
  // Android also says "granted" of a permission whose notifications were then switched off.
  return canAskAgain && !granted ? 'denied' : 'blocked';
}

export const pushPermission: PushPermission = {
  check: () => getPermissionsAsync().then(statusOf),
  request: () =>
    requestPermissionsAsync({ ios: { allowAlert: true, allowSound: true, allowBadge: true } }).then(statusOf),
  openSettings: () => Linking.openSettings(),
};
