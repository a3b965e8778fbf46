import { lockAsync, OrientationLock, unlockAsync } from 'expo-screen-orientation';

export function lockToPortrait(): void {
  // Tablets in split view refuse the lock.
  lockAsync(OrientationLock.PORTRAIT_UP).catch(() => {});
}

export function unlockAllOrientations(): void {
  unlockAsync().catch(() => {});
}
