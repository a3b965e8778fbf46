/*
 * Schedules local reminders for buyers: one for a test drive or an offer that was left unfinished,
 * and one greeting for new users. For a car, a stored guard time decides whether a reminder may
 * come; then the text is built, the car is stored, the reminder is scheduled and the guard is
 * moved, in that order. The greeting has only a stored flag, which lets it through once.
 */
import { FirebaseManager } from '@/config/firebase-manager';
import { isRTL } from '@/config/language';
import { translate } from '@/config/translate';
import { AppConstants } from '@/constants/app-constants';
import { capitalizeFirstLetter } from '@/helpers/text';
import type { Id } from '@/network/wire';
import { NONE, storage } from '@/platform/device/storage';
import { localNotifications } from '@/platform/services/push-reminders';
import type { Reminder } from '@/platform/services/push-types';
import {
  type CarReminderKind,
  GUARD_KEYS,
  logReminderFailure,
  setNotificationObjectTime,
  storeTime,
} from './clean-up';
import { reminderOf } from './reminder';
import { DELAY_HOURS, getScheduledDate, passesGuard } from './timing';

type Car = { carID: Id; make: string; model: string; profilePhoto?: string; thumbnailPhoto?: string };

const FIRST_TIME_KEY = 'FIRST_TIME_PUSH_KEY';

export function getLocalPushContent(kind: CarReminderKind, { make, model }: Car) {
  // An offer names the car as it was passed in, while a test drive looks up the translated make
  // and model. The word "now" is left out for right-to-left languages.
  if (kind === 'makeOffer') {
    const name = [make, model].map(capitalizeFirstLetter).join(' ');
    return {
      title: translate('like_this_car'),
      notificationBody: `${translate('submit_best_offer')} ${name} ${isRTL() ? '' : 'now'}`,
      site_id: 'Make_Offer_Abondoned_Cart',
      creative_id: 'make_offer',
    };
  }
  const config = FirebaseManager.sharedInstance;
  const name = [config.getTranslatedValue(make, 'makes'), config.getTranslatedValue(model, 'models')]
    .map(capitalizeFirstLetter)
    .join(' ');
  return {
    title: translate('notification_what_are_you_waiting'),
    notificationBody: `${translate('notification_take_this')} ${name} ${translate('notification_for_a_test_drive')} `,
    site_id: 'Test_Drive_Abandoned_Cart',
    creative_id: 'Take_Car_For_Test_Drive',
  };
}

/** Also stores which car the reminder is about, and when it was made. */
export async function createNotificationObject(car: Car, kind: CarReminderKind): Promise<Reminder> {
  // Taken once, so that the reminder's date and its `when` are the same moment despite the storage
  // writes in between.
  const date = getScheduledDate(DELAY_HOURS);
  // What remains in labels is site_id and creative_id, which go into the payload and not into the
  // visible text.
  const { title, notificationBody, ...labels } = getLocalPushContent(kind, car);
  const payload = { car: car.carID, isLocalNotification: true, screenName: 'Detail', ...labels };
  // Both kinds share this key, so the car of the newest reminder replaces the one before.
  await storage.setObject(AppConstants.kUserDefaultsCarNotificationKey, car);
  await setNotificationObjectTime();

  // The spread comes first so that the fields below it win. An empty profilePhoto makes the big
  // picture fall back to the thumbnail, while the large icon has no such fallback and stays empty.
  return {
    ...reminderOf(date, title, notificationBody, payload),
    body: notificationBody,
    bigPictureUrl: car.profilePhoto || car.thumbnailPhoto,
    largeIconUrl: car.profilePhoto ?? '',
    when: date.getTime(),
  };
}

/** Whatever the guard says. Only a reminder that was scheduled moves the guard. Never fails. */
export async function scheduleNotificationForCartBuy(car: Car, kind: CarReminderKind) {
  try {
    const reminder = await createNotificationObject(car, kind);
    await localNotifications.schedule(reminder);
    // Reached only when scheduling worked; after a failure the guard keeps its old time. It gets
    // the time the reminder is due, not the time it was made.
    await storeTime(GUARD_KEYS[kind], reminder.date);
  } catch (error) {
    logReminderFailure(error);
  }
}

/**
 * Fixes the kind and leaves a function that takes the car. Without a car it does nothing, and the
 * guard is not even read.
 */
const remindOf = (kind: CarReminderKind) => async (car: Car | undefined) => {
  if (car && (await passesGuard(GUARD_KEYS[kind]))) await scheduleNotificationForCartBuy(car, kind);
};

export const scheduleNotificationForTestDriveAbandonment = remindOf('testDrive');

export const scheduleNotificationForMakeOfferAbandonment = remindOf('makeOffer');

/** Tells a new user what we do for buyers, once. */
export async function scheduleFirstTimePush() {
  if ((await storage.get(FIRST_TIME_KEY)) !== NONE) return;
  const reminder = reminderOf(
    getScheduledDate(DELAY_HOURS),
    translate('notification_text_hassle_free_exp'),
    translate('buy_through_rovendix_assistance'),
    {
      source: 'push',
      site_id: 'new_user_value_prop',
      creative_id: 'free_assistance',
      screenName: 'explore',
      isLocalNotification: true,
    },
  );
  // The failure is caught here, so the flag below is set even then and the greeting is not tried
  // again.
  await localNotifications.schedule(reminder).catch(logReminderFailure);
  await storage.set(FIRST_TIME_KEY, '1').catch(logReminderFailure);
}
