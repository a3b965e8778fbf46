/*
 * Checks that a stored hand-over is given out once, and that an empty one counts as none.
 */
import { AppConstants } from '@/constants/app-constants';
import { storage } from '@/platform/device/storage';
import { onSellerHandOver, storeSellerHandOver, takeSellerHandOver } from './seller-hand-over';

test('of two who wait for a hand-over, one gets it', async () => {
  const takings: Promise<unknown>[] = [];
  const stops = [1, 2].map(() => onSellerHandOver(() => takings.push(takeSellerHandOver())));
  await storeSellerHandOver({ car: '', subScreenName: 'offers' });
  for (const stop of stops) stop();

  // Both ask before either has read the storage. The second waits its turn, and by then the first
  // has removed the object.
  expect(await Promise.all(takings)).toEqual([{ car: '', subScreenName: 'offers' }, undefined]);
});

test('an object without keys is no hand-over', async () => {
  await storage.setObject(AppConstants.kNotificationParams, {});
  expect(await takeSellerHandOver()).toBeUndefined();
});
