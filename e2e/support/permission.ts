import type { PermissionStatus } from '../../src/platform/services/push-types.ts';

/** What a device has stored whose permission for notifications stands so. Every start has it granted. */
export const withPermission = (status: PermissionStatus) => ({ localPushPermission: status });

/** Not granted, and asked for so lately that Home does not ask again. */
export const PUT_OFF = {
  ...withPermission('denied'),
  notifications_prompt_last_shown_timestamp: `${Date.now()}`,
};
