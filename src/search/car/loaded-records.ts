import type { CarDetailResponse } from '@/network/operations/car-detail';

type Listener = (record: CarDetailResponse) => unknown;

const listeners = new Set<Listener>();

/** For what shows a car as it was before its page was loaded: lists, and open forms. */
export function onRecordLoaded(listener: Listener) {
  listeners.add(listener);
  return () => void listeners.delete(listener);
}

export function tellRecordLoaded(record: CarDetailResponse) {
  for (const listener of listeners) listener(record);
}
