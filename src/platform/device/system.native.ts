/*
 * Names the system once, at load; anything but iOS counts as Android.
 */
import { Platform } from 'react-native';
import type { System } from './system';

export const system: System = { os: Platform.OS === 'ios' ? 'ios' : 'android', isBrowser: false };
