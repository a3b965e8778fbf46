import {
  AndroidImportance,
  addNotificationResponseReceivedListener,
  SchedulableTriggerInputTypes,
  scheduleNotificationAsync,
  setNotificationChannelAsync,
} from 'expo-notifications';
import type { LocalNotifications } from './push-types';

let scheduledCount = 0;

export const localNotifications: LocalNotifications = {
  async createChannel({ channelId, channelName, channelDescription, vibrate }) {
    // A channel that names no sound has the system's default one.
    const channel = await setNotificationChannelAsync(channelId, {
      name: channelName,
      description: channelDescription,
      importance: AndroidImportance.HIGH,
      enableVibrate: vibrate,
    });
    return Boolean(channel);
  },

  // The pictures are left out: the module shows only files of the device.
  async schedule({ channelId, date, title, message, alertBody, userInfo, ...manner }) {
    await scheduleNotificationAsync({
      identifier: `${channelId}:${Date.now()}:${++scheduledCount}`,
      content: {
        title,
        body: message || alertBody,
        data: userInfo,
        sound: manner.playSound,
        vibrate: manner.vibrate ? [0, manner.vibration] : undefined,
        autoDismiss: manner.autoCancel,
      },
      trigger: { type: SchedulableTriggerInputTypes.DATE, date, channelId },
    });
  },

  // The module reports taps on push messages too, which `push` has reported already. Only Android tells
  // a notification's channel, so a reminder is known by its identifier.
  onTap(channelId, listener) {
    addNotificationResponseReceivedListener(({ notification: { request } }) => {
      if (request.identifier.startsWith(`${channelId}:`)) listener(request.content.data ?? {});
    });
  },
};
