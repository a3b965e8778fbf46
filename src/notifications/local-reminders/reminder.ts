/*
 * Builds a `Reminder` from its date, title, text and payload; one text fills all three text
 * fields, and the channel id must stay the one whose taps `NotificationManager` listens to.
 */
import type { Reminder } from '@/platform/services/push-types';
import { NOTIFICATION_CHANNEL } from '../notification-channel';
import type { PushPayload } from '../push-payload';

const { channelId, channelName, soundName, vibrate } = NOTIFICATION_CHANNEL;

/** What all reminders have in common. */
export const reminderOf = (date: Date, title: string, text: string, userInfo: PushPayload): Reminder => ({
  channelId,
  channelName,
  soundName,
  playSound: true,
  vibrate,
  vibration: 500,
  autoCancel: true,
  onAction: JSON.stringify(['HandlerNofitcations']),
  date,
  title,
  message: text,
  bigText: text,
  alertBody: text,
  userInfo,
});
