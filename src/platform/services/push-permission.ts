import { pushPermissionStandIn } from './push-stand-in';
import type { PushPermission } from './push-types';

export const pushPermission: PushPermission = pushPermissionStandIn;
