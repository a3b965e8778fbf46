/*
 * Reads the advertising id and the tracking permission side by side, without asking the user; a
 * missing id becomes an empty text.
 */
import { getAdvertisingIdAsync, getTrackingPermissionsAsync } from 'expo-tracking-transparency';
import type { AdvertisingInfo } from './advertising-id';

export async function getAdvertisingInfo(): Promise<AdvertisingInfo> {
  const [id, { granted }] = await Promise.all([getAdvertisingIdAsync(), getTrackingPermissionsAsync()]);
  return { id: id ?? '', isTrackingLimited: !granted };
}
