import { AppConstants } from '@/constants/app-constants';

type Key =
  | 'notification_push_id'
  | 'carIds'
  | 'title'
  | 'eventId'
  | 'featuredString'
  | 'screenName'
  | 'car'
  | 'subScreenName'
  | 'source'
  | 'deepLink'
  | 'isLocalNotification'
  | 'site_id'
  | 'creative_id'
  | 'routeParams';

/** The data of a push message, of a row of the history or of a reminder. Read its values with `textOf`. */
export type PushPayload = Partial<Record<Key, unknown>>;

/** A push carries texts, a row of the history numbers too. Anything else reads as empty. */
export const textOf = (value: unknown) =>
  typeof value === 'string' || Number.isFinite(value) ? String(value) : '';

/** The backend writes an emoji, and sometimes every Arabic letter, as "\uXXXX". */
export const parseTextAndEmoji = (text: unknown) =>
  textOf(text).replace(/\\u([\da-f]{4})/gi, (_, code) => String.fromCharCode(Number.parseInt(code, 16)));

/** A key counts whatever its value is. */
const has = (key: Key) => (payload: PushPayload) => Object.hasOwn(payload, key);

export const checkPushNotificationDataForCarIdstoDisplayString = has(
  AppConstants.kRemoteNotificationCarIdsForDisplayKey,
);
export const checkPushNotificationDataForFeaturedString = has(
  AppConstants.kRemoteNotificationFeaturedStringkey,
);
export const checkPushNotificationDataForScreenNameKey = has(AppConstants.kRemoteNotificationScreenNameKey);
export const checkPushNotificationDataForWebLinkKey = has(AppConstants.kRemoteNotificationDeepLinkKey);
export const checkPushNotificationDataForDetail = has(AppConstants.kRemoteNotificationCarIdStringKey);
export const checkPushNotificationDataForLocalNotification = has('isLocalNotification');
