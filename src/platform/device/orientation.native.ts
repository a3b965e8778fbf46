import { lockAsync, OrientationLock } from 'expo-screen-orientation';

export function lockToPortrait(): void {
  // Tablets in split view refuse the lock.
  lockAsync(OrientationLock.PORTRAIT_UP).catch(() => {});
}
