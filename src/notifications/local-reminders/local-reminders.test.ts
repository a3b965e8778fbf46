import { runAs } from '@test/run-as';
import { NavigationService } from '@/navigation/navigation-service';
import { storage } from '@/platform/device/storage';
import { localNotifications } from '@/platform/services/push-reminders';
import { pushControls } from '@/platform/services/push-stand-in';
import { NotificationManager } from '../notification-manager';
import {
  scheduleFirstTimePush,
  scheduleNotificationForMakeOfferAbandonment,
  scheduleNotificationForTestDriveAbandonment,
} from './buyer-reminders';
import { cancelSellAbandonmentNotification, checkIfSameNotifiedCarLeadSubmitted } from './clean-up';
import {
  makedummynotficationForTest,
  scheduleNotificationForSellAbandonment,
  tryToScheduleSellPushAfterTestDrive,
} from './seller-reminders';
import { getScheduledDate } from './timing';

jest.mock('@/navigation/navigation-service');

const car = { carID: 7, make: 'TOYOTA', model: 'camry', thumbnailPhoto: 'small.jpg' };
const { reminders } = pushControls;

/**
 * Without a zone the text is read as local time, which is what `getHours` and `setHours` work in.
 */
const march = (dayAndTime: string) => new Date(`2026-03-${dayAndTime.replace(' ', 'T')}`);
const itIs = (dayAndTime: string) => jest.setSystemTime(march(dayAndTime));
const quiet = (sleep_hours_start_time?: number, sleep_hours_end_time?: number) => ({
  config: { sleep_hours_start_time, sleep_hours_end_time },
});

beforeEach(() => {
  jest.restoreAllMocks();
  jest.useFakeTimers({ now: march('02 10:15') });
  runAs(quiet(23, 9));
});
afterEach(() => jest.useRealTimers());

// Only the hour is compared with the quiet hours: 19:30 plus 4 makes 23, which reaches the start,
// so `setHours(33, 0)` gives 09:00 the next day. 05:10 makes 9, no longer below the end, and keeps
// its minutes. Undefined hours become NaN, both comparisons fail, and the plain delay stands.
test.each([
  [23, 9, '02 10:15', '02 14:15'],
  [23, 9, '02 05:10', '02 09:10'],
  [23, 9, '02 03:20', '02 09:00'],
  [23, 9, '02 19:30', '03 09:00'],
  [23, 9, '02 22:00', '03 09:00'],
  [13, 16, '02 10:15', '02 16:00'],
  [13, 16, '02 07:15', '02 11:15'],
  [1, 6, '02 22:30', '03 02:30'],
  [undefined, undefined, '02 22:30', '03 02:30'],
])('with quiet hours from %p to %p, a reminder made on %s comes on %s', (start, end, now, due) => {
  runAs(quiet(start, end));
  itIs(now);
  expect(getScheduledDate(4)).toEqual(march(due));
});

// The attempts at 11:00 and 18:00 add nothing, the one on the 3rd does. The offer at that same
// moment is not held back, since its kind has a guard key of its own.
test('a car has one reminder of each kind a day, which opens that car', async () => {
  for (const now of ['02 10:15', '02 11:00', '02 18:00', '03 08:00']) {
    itIs(now);
    await scheduleNotificationForTestDriveAbandonment(car);
  }
  await scheduleNotificationForMakeOfferAbandonment(car);

  expect(reminders).toMatchObject([
    {
      date: march('02 14:15'),
      channelId: 'RovendixNotificationChannel',
      message: 'Take this Toyota Camry for a test drive. ',
      bigPictureUrl: 'small.jpg',
      userInfo: { screenName: 'Detail', car: 7, isLocalNotification: true },
    },
    { date: march('03 12:00') },
    { date: march('03 12:00'), message: 'Submit your best offer for this Toyota Camry now' },
  ]);
});

test('a reminder that the system refuses does not use up the day', async () => {
  jest.spyOn(localNotifications, 'schedule').mockRejectedValueOnce(new Error('Refused'));
  await scheduleNotificationForMakeOfferAbandonment(car);
  await scheduleNotificationForMakeOfferAbandonment(car);
  expect(reminders).toHaveLength(1);
});

test('only a call about the same car clears what is stored of its reminder', async () => {
  const stored = () =>
    storage.multiGet(['userDefaultsCarNotificationKey', 'userDefaultsNotificationScheduledTimeMIN']);
  await scheduleNotificationForTestDriveAbandonment(car);
  await checkIfSameNotifiedCarLeadSubmitted(8);
  expect(await stored()).toEqual([JSON.stringify(car), '15']);
  // Ids are compared as text, so '7' matches the stored 7.
  await checkIfSameNotifiedCarLeadSubmitted('7');
  expect(await stored()).toEqual([null, null]);
});

// The first pass stores 2 May 10:15 as the earliest next time. 30 April lies before it and 3 May
// after it, so the last pass schedules for 01:00, inside the quiet hours, which this reminder
// ignores.
test('the welcome comes once, and the invitation after a test drive once in two months', async () => {
  for (const now of [march('02 10:15'), new Date(2026, 3, 30), new Date(2026, 4, 3)]) {
    jest.setSystemTime(now);
    await scheduleFirstTimePush();
    await tryToScheduleSellPushAfterTestDrive();
  }
  expect(reminders).toMatchObject([
    { title: 'Rovendix - a hassle free experience' },
    { date: march('02 11:15'), message: 'Use the #1 rated car selling service in the UAE.🥇' },
    { date: new Date(2026, 4, 3, 1) },
  ]);
});

test('who has sent a car in is not reminded of selling that day', async () => {
  await cancelSellAbandonmentNotification();
  // The stored time equals the stopped clock, which `passesGuard` takes as past; the day is the
  // same, so it refuses.
  await scheduleNotificationForSellAbandonment();
  itIs('03 10:00');
  await scheduleNotificationForSellAbandonment();
  expect(reminders).toMatchObject([{ title: 'Sell your car now 🚘', date: march('03 14:00') }]);
});

test('with its listener installed, a tap on a sell reminder opens the sell page', async () => {
  NotificationManager.sharedInstance.initLocalNotificationListener();
  await makedummynotficationForTest('Trial');
  await Promise.all(reminders.map(pushControls.tapReminder));
  expect(NavigationService.navigate).toHaveBeenCalledWith('Sell1');
});
