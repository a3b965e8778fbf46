/*
 * Schedules the reminders that invite a user to sell a car, with one payload that leads a tap to
 * the sell page. The abandonment reminder passes the guard first, avoids the quiet hours and then
 * stores its due time, which holds back another that day. The one after a test drive comes a fixed
 * hour later and keeps its own, longer pause.
 */
import { translate } from '@/config/translate';
import { appScreens } from '@/constants/app-screens';
import { isKSA } from '@/constants/edition';
import { localNotifications } from '@/platform/services/push-reminders';
import type { Reminder } from '@/platform/services/push-types';
import { GUARD_KEYS, logReminderFailure, storeTime } from './clean-up';
import { reminderOf } from './reminder';
import { DELAY_HOURS, getScheduledDate, passesGuard, readTime } from './timing';

const NEXT_AFTER_TEST_DRIVE_KEY = 'NEXT_SELL_PUSH_AFTER_TEST_DRIVE_TIME';
const PAUSE_MONTHS = 2;
const AFTER_TEST_DRIVE_MS = 3_600_000;
const TRIAL_MS = 30_000;

const TITLE = 'Sell your car now 🚘';
const TEXT = "You set the price, we'll sell it for you! Hassle free";

const SELL_PAYLOAD = {
  screenName: appScreens.sell_flow1,
  routeParams: {
    source: 'push',
    isLocalNotification: true,
    site_id: 'cart_abandonedment_sell',
    creative_id: 'submit_sell_request',
    screen: 'makes',
  },
};

const inMs = (delay: number) => new Date(Date.now() + delay);

/**
 * The due time is stored only once the system has accepted the reminder, so a refused one is
 * logged and leaves the day free.
 */
const scheduleAndGuard = (reminder: Reminder) =>
  localNotifications
    .schedule(reminder)
    .then(() => storeTime(GUARD_KEYS.sell, getScheduledDate(DELAY_HOURS)), logReminderFailure);

export function makeSellAbandonmentNotification(title?: string) {
  const reminder = reminderOf(getScheduledDate(DELAY_HOURS), title || TITLE, TEXT, SELL_PAYLOAD);
  return scheduleAndGuard({ ...reminder, body: TEXT, bigText: `${TEXT}!` });
}

export async function scheduleNotificationForSellAbandonment(title?: string) {
  if (await passesGuard(GUARD_KEYS.sell)) await makeSellAbandonmentNotification(title);
}

/** For trying the channel out. */
export const makedummynotficationForTest = (title?: string) =>
  scheduleAndGuard({ ...reminderOf(inMs(TRIAL_MS), title || TITLE, `${TEXT}!`, SELL_PAYLOAD), message: '' });

/** It comes in the quiet hours too. */
export function scheduleNotificationSellPushAfterTestDrive() {
  const title = translate('looking_to_sell_your_car');
  const text = translate(isKSA() ? 'no_one_selling_service_ksa' : 'no_one_selling_service_uae');
  const reminder = reminderOf(inMs(AFTER_TEST_DRIVE_MS), title, `${text}🥇`, SELL_PAYLOAD);
  return localNotifications.schedule(reminder).catch(logReminderFailure);
}

export async function tryToScheduleSellPushAfterTestDrive() {
  const earliest = await readTime(NEXT_AFTER_TEST_DRIVE_KEY);
  // A missing or unreadable time does not block: a comparison with an invalid date is false.
  if (earliest && earliest >= new Date()) return;

  const next = new Date();
  // A day that the target month lacks rolls over: 31 December plus two months becomes early March.
  next.setMonth(next.getMonth() + PAUSE_MONTHS);
  // Stored before scheduling, so the pause runs even if the system refuses the reminder.
  await storeTime(NEXT_AFTER_TEST_DRIVE_KEY, next);
  await scheduleNotificationSellPushAfterTestDrive();
}
