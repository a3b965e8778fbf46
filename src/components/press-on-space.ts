import type { ViewProps } from 'react-native';

/** In the browser only a button answers the space bar by itself; a radio button or a tab needs this. */
export function pressOnSpace(onPress: () => void): ViewProps['onKeyDown'] {
  return (event) => {
    if (event.nativeEvent.key !== ' ') return;
    event.preventDefault();
    onPress();
  };
}
