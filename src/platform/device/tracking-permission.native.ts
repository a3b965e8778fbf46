/*
 * Maps the system's answer about tracking to the app's own states; check and request differ only
 * in the function they hand to stateOf.
 */
import * as Tracking from 'expo-tracking-transparency';
import type { TrackingPermission, TrackingState } from './tracking-permission';

async function stateOf(ask: () => Promise<Tracking.PermissionResponse>): Promise<TrackingState> {
  // A call that rejects ends as unavailable too.
  const status = Tracking.isAvailable() ? (await ask().catch(() => undefined))?.status : undefined;
  if (!status) return 'unavailable';
  if (status === Tracking.PermissionStatus.GRANTED) return 'granted';
  // A denial is what remains here, and it counts as blocked.
  return status === Tracking.PermissionStatus.UNDETERMINED ? 'requestable' : 'blocked';
}

export const trackingPermission: TrackingPermission = {
  check: () => stateOf(Tracking.getTrackingPermissionsAsync),
  request: () => stateOf(Tracking.requestTrackingPermissionsAsync),
};
