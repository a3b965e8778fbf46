import { AppConstants } from '@/constants/app-constants';
import { storage } from '@/platform/device/storage';

/** The car that a push message is about, and the section of its portal. Either may be empty. */
export type SellerHandOver = { car?: string; subScreenName?: string };

const listeners = new Set<() => void>();
let lastTaking: Promise<unknown> = Promise.resolve();

/** Leaves the car for the Sell tab to open. */
export async function storeSellerHandOver(handOver: SellerHandOver) {
  await storage.setObject(AppConstants.kNotificationParams, handOver);
  for (const listener of listeners) listener();
}

export function onSellerHandOver(listener: () => void) {
  listeners.add(listener);
  return () => void listeners.delete(listener);
}

async function take() {
  const handOver = await storage.getObject<SellerHandOver>(AppConstants.kNotificationParams);
  if (!handOver || Object.keys(handOver).length === 0) return undefined;
  await storage.remove(AppConstants.kNotificationParams);
  return handOver;
}

/** Removes what it gives. Those who ask take turns, so that only one of them gets it. */
export function takeSellerHandOver() {
  const taking = lastTaking.then(take).catch(() => undefined);
  lastTaking = taking;
  return taking;
}
