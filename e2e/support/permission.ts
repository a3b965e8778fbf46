import type { PermissionStatus } from '../../src/platform/services/push-types.ts';

/** What a device has stored whose permission for notifications stands so. Every start has it granted. */
export const withPermission = (status: PermissionStatus) => ({ localPushPermission: status });
