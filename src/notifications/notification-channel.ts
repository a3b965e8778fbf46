import { AppConstants } from '@/constants/app-constants';
import type { Channel } from '@/platform/services/push-types';

/** Android shows every notification of the app under this. */
export const NOTIFICATION_CHANNEL: Channel = {
  channelId: AppConstants.LOCAL_NOTIFICATION_CHANNEL_KEY,
  channelName: 'rovendix',
  channelDescription: 'A channel to categorise your notifications',
  soundName: 'default',
  importance: 4,
  vibrate: true,
};
