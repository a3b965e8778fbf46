import { FirebaseManager } from '@/config/firebase-manager';
import { NONE, storage } from '@/platform/device/storage';
import { storeTime } from './clean-up';

/** So long after its cause a reminder comes. */
export const DELAY_HOURS = 4;

/** So many hours from now, or the end of the quiet hours if that falls into them. */
export function getScheduledDate(hours: number) {
  const config = FirebaseManager.sharedInstance.remoteConfig;
  const [start, end] = [Number(config.sleep_hours_start_time), Number(config.sleep_hours_end_time)];
  const date = new Date();
  const hour = date.getHours() + hours;
  const isOverMidnight = start > end;

  if (isOverMidnight && hour >= start) date.setHours(24 + end, 0);
  else if (hour < end && (isOverMidnight || hour >= start)) date.setHours(end, 0);
  else date.setHours(hour);
  return date;
}

export const sameDay = (one: Date, other: Date) => one.toDateString() === other.toDateString();

export async function readTime(key: string) {
  const seconds = await storage.get(key);
  return seconds === NONE ? undefined : new Date(Number.parseInt(seconds, 10) * 1000);
}

/** Whether a reminder may be scheduled: one a day, and none on a day when one was asked for too early. */
export async function passesGuard(key: string) {
  const [last, now] = [await readTime(key), new Date()];
  if (!last) return true;
  if (now >= last || Number.isNaN(last.getTime())) return !sameDay(last, now);
  await storeTime(key, now);
  return false;
}
