import type { ViewStyle } from 'react-native';

/** Tells the browser which moves it may keep for scrolling; the others reach our own handlers. */
export function leaveToBrowser(moves: 'pan-y' | 'pan-x'): ViewStyle {
  const style: object = { touchAction: moves, userSelect: 'none' };
  return style;
}
