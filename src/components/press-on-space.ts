import type { ViewProps } from 'react-native';
import { userActs } from '@/platform/device/user-acts';

/** In the browser only a button answers the space bar by itself; a radio button or a tab needs this. */
export function pressOnSpace(onPress: () => void): ViewProps['onKeyDown'] {
  return (event) => {
    if (event.nativeEvent.key !== ' ') return;
    event.preventDefault();
    userActs.note();
    onPress();
  };
}
