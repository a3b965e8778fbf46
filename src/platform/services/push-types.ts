/** What a notification carries. Nothing in it has been checked. */
export type PushData = Record<string, unknown>;

export type TapListener = (data: PushData) => void;

export type Push = {
  /** False only once the user has refused. */
  hasPermission(): Promise<boolean>;
  /** Resolves with whether the user allowed notifications. */
  requestPermission(): Promise<boolean>;
  getToken(): Promise<string>;
  /** The message whose tap opened the app. A restart may report it again. */
  getLaunchMessage(): Promise<PushData | undefined>;
  /** Taps on messages while the app runs. */
  onTap(listener: TapListener): void;
};

/** "denied" can still be asked for; "blocked" can only be changed in the system's settings. */
export type PermissionStatus = 'unavailable' | 'denied' | 'limited' | 'granted' | 'blocked';

export type PushPermission = {
  check(): Promise<PermissionStatus>;
  /** Shows the system's question, for alerts, sounds and badges. */
  request(): Promise<PermissionStatus>;
  openSettings(): Promise<void>;
};

export type Channel = {
  channelId: string;
  channelName: string;
  channelDescription: string;
  soundName: 'default';
  /** As Android counts it: 4 is high. */
  importance: 4;
  vibrate: boolean;
};

export type Reminder = Pick<Channel, 'channelId' | 'channelName' | 'soundName' | 'vibrate'> & {
  date: Date;
  title: string;
  message: string;
  /** When the notification is expanded. */
  bigText: string;
  alertBody: string;
  body?: string;
  bigPictureUrl?: string;
  largeIconUrl?: string;
  /** The time that it shows, in milliseconds. */
  when?: number;
  autoCancel: boolean;
  playSound: boolean;
  /** In milliseconds. */
  vibration: number;
  onAction: string;
  userInfo: PushData;
};

/** Notifications that the device posts itself. */
export type LocalNotifications = {
  /** Resolves with whether there is such a channel now; only Android has any. */
  createChannel(channel: Channel): Promise<boolean>;
  schedule(reminder: Reminder): Promise<void>;
  /** Taps on reminders of this channel. It asks for no permission. */
  onTap(channelId: string, listener: TapListener): void;
};
