/*
 * Each function reads `system.os` when called, so a later change shows.
 */
import { system } from '@/platform/device/system';

export const isAndroid = () => system.os === 'android';

export const isIOS = () => system.os === 'ios';

export const getOS = () => system.os.toUpperCase();
