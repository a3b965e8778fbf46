import { BackHandler } from 'react-native';
import type { Back } from './back';

export const back: Back = {
  onPress(listener) {
    const subscription = BackHandler.addEventListener('hardwareBackPress', listener);
    return () => subscription.remove();
  },
  // The navigation container listens to the hardware button itself.
  setFallback() {},
  reclaim() {},
};
