import { AppConstants } from '@/constants/app-constants';
import { DateHelper } from '@/constants/date-helper';
import { logData } from '@/helpers/debug-helpers';
import type { Id } from '@/network/wire';
import { storage } from '@/platform/device/storage';

// Only what is stored about a reminder changes here. One that is scheduled still comes.

const {
  kUserDefaultsCarNotificationKey: CAR_KEY,
  kUserDefaultsNotificationScheduledTimeHRS: HOUR_KEY,
  kUserDefaultsNotificationScheduledTimeMINS: MINUTE_KEY,
} = AppConstants;

export type CarReminderKind = 'testDrive' | 'makeOffer';

/** Under these keys stands when the last reminder of a kind was due, or was set aside. */
export const GUARD_KEYS = {
  testDrive: 'LAST_SENT_BUY_ABANDONMENT',
  makeOffer: 'LAST_SENT_OFFER_ABANDONMENT',
  sell: 'LAST_SENT_SELL_ABANDONMENT',
} as const;

export const logReminderFailure = (error: unknown) => logData('local reminder', error);

/** Stored times are in seconds. Never fails. */
export const storeTime = (key: string, time: Date) =>
  storage.set(key, String(time.getTime() / 1000)).catch(logReminderFailure);

/** A missing entry reads as an empty list, which counts as well. */
export const isNotificationPresent = async () => Boolean((await storage.getObject(CAR_KEY)) ?? []);

export const removeNotificationObject = () => storage.remove(CAR_KEY);

export const setNotificationObjectTime = () =>
  storage.multiSet({
    [HOUR_KEY]: String(DateHelper.getHours()),
    [MINUTE_KEY]: String(DateHelper.getCurrentHourMinutes()),
  });

export const removeNotificationObjectTime = () => storage.multiRemove([HOUR_KEY, MINUTE_KEY]);

export async function removeScheduledNotification() {
  await Promise.all([removeNotificationObject(), removeNotificationObjectTime()]);
}

/** The buyer has asked after this car, and needs no reminding of it. Never fails. */
export async function checkIfSameNotifiedCarLeadSubmitted(carId: Id | undefined) {
  const car = await storage.getObject<{ carID?: Id }>(CAR_KEY);
  const isSameCar = car?.carID !== undefined && String(car.carID) === String(carId);
  if (isSameCar) await removeScheduledNotification().catch(logReminderFailure);
}

export const cancelBuyAbandonmentNotification = (kind: CarReminderKind) =>
  storeTime(GUARD_KEYS[kind], new Date());

export const cancelSellAbandonmentNotification = () => storeTime(GUARD_KEYS.sell, new Date());
