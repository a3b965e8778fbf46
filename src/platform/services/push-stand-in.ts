import { localId } from '../device/local-id';
import { restartApp } from '../device/restart';
import { NONE, storage } from '../device/storage';
import { createJournal, exposeStandIn } from '../stand-ins';
import type {
  LocalNotifications,
  PermissionStatus,
  Push,
  PushData,
  PushPermission,
  Reminder,
  TapListener,
} from './push-types';

const PERMISSION_KEY = 'localPushPermission';
const LAUNCH_MESSAGE_KEY = 'localPushLaunchMessage';

const reminders = createJournal<Reminder>('reminders');
const systemPages = createJournal<'permission request' | 'settings'>('systemPages');

// A tap that comes while the app is still starting waits for its listener.
const earlyTaps: PushData[] = [];
let onMessageTap: TapListener = (data) => void earlyTaps.push(data);
let onReminderTap: TapListener | undefined;
let nextAnswer: PermissionStatus = 'granted';

/** Plays the system's side, for a test or a person at the console. */
export const pushControls = {
  /** As the user would in the system's settings. */
  setPermission: (status: PermissionStatus) => storage.set(PERMISSION_KEY, status),

  /** What the user says to the system's next question. After that it is "granted" again. */
  setNextAnswer(status: PermissionStatus) {
    nextAnswer = status;
  },

  tap: (data: PushData) => onMessageTap(data),

  /** A tap on a message while the app is closed. */
  async restartWith(data: PushData) {
    await storage.setObject(LAUNCH_MESSAGE_KEY, data);
    await restartApp();
  },

  reminders: reminders.entries,
  tapReminder: ({ userInfo }: Reminder) => onReminderTap?.(userInfo),

  /** What the system was asked to show. */
  systemPages: systemPages.entries,
};

exposeStandIn('push', pushControls);

export const pushPermissionStandIn: PushPermission = {
  async check() {
    const status = await storage.get(PERMISSION_KEY);
    return status === NONE ? 'denied' : (status as PermissionStatus);
  },
  async request() {
    const answer = nextAnswer;
    nextAnswer = 'granted';
    systemPages.write('permission request');
    await pushControls.setPermission(answer);
    return answer;
  },
  openSettings: async () => systemPages.write('settings'),
};

/** Receives nothing, but has a token: the backend knows a device's alerts and favourites by it. */
export const pushStandIn: Push = {
  hasPermission: async () => true,
  requestPermission: async () => true,
  getToken: async () => `local-${await localId('localPushToken')}`,
  async getLaunchMessage() {
    const data = await storage.getObject<PushData>(LAUNCH_MESSAGE_KEY);
    if (data) await storage.remove(LAUNCH_MESSAGE_KEY);
    return data ?? undefined;
  },
  onTap(listener) {
    onMessageTap = listener;
    for (const data of earlyTaps.splice(0)) listener(data);
  },
};

export const localNotificationsStandIn: LocalNotifications = {
  createChannel: async () => false,
  schedule: async (reminder) => reminders.write(reminder),
  onTap(_channelId, listener) {
    onReminderTap = listener;
  },
};
