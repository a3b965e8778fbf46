import { localNotificationsStandIn } from './push-stand-in';
import type { LocalNotifications } from './push-types';

export const localNotifications: LocalNotifications = localNotificationsStandIn;
