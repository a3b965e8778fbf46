import type { ViewStyle } from 'react-native';
import { system } from '@/platform/system';

/** Tells the browser which moves it may keep for scrolling; the others reach our own handlers. */
export function leaveToBrowser(moves: 'pan-y' | 'pan-x'): ViewStyle {
  const browserStyle: object = { touchAction: moves, userSelect: 'none' };
  return system.isBrowser ? browserStyle : {};
}
