import type { ViewProps, ViewStyle } from 'react-native';
import { system } from '@/platform/device/system';

/** Tells the browser which moves it may keep for scrolling; the others reach our own handlers. */
export function leaveToBrowser(moves: 'pan-y' | 'pan-x'): ViewStyle {
  const browserStyle: object = { touchAction: moves, userSelect: 'none' };
  return system.isBrowser ? browserStyle : {};
}

/** In the browser only a button answers the space bar by itself; a radio button or a tab needs this. */
export function pressOnSpace(onPress: () => void): ViewProps['onKeyDown'] {
  return (event) => {
    if (event.nativeEvent.key !== ' ') return;
    event.preventDefault();
    onPress();
  };
}
