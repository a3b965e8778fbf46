/**
 * Fixes the texts used for push messages, the notification channel, user types and the permission
 * state. Member names can differ from their texts: kRemoteNotificationCarIdStringKey reads the
 * member "car".
 */
export const notificationKeys = {
  // The members of a push message
  kRemoteNotificationTitleKey: 'title',
  kRemoteNotificationScreenNameKey: 'screenName',
  kRemoteNotificationCarIdStringKey: 'car',
  kRemoteNotificationCarIdsForDisplayKey: 'carIds',
  kRemoteNotificationFeaturedStringkey: 'featuredString',
  kRemoteNotificationDeepLinkKey: 'deepLink',

  LOCAL_NOTIFICATION_CHANNEL_KEY: 'RovendixNotificationChannel',
  NOTIFICATION_USER_TYPE_BUYER: 'BUYER',
  NOTIFICATION_USER_TYPE_SELLER: 'SELLER',

  // The values of `NOTIFICATIONS_PERMISSION_STATUS`
  ALLOWED: 'Allowed',
  NOT_ALLOWED: 'Not_allowed',
} as const;
