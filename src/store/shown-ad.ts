import type { Id } from '@/network/wire';
import { StateStore } from './state-store';

/** The car's record as it is by now, for a step that comes after a wait. Nothing once the car has been left. */
export function shownAdOf(carId: Id | undefined) {
  const ad = StateStore.getState().postPublishing.postPublishingCarData;
  return carId !== undefined && String(ad.carId) === String(carId) ? ad : undefined;
}
