import { BackHandler } from 'react-native';
import type { Back } from './back';
import { userActs } from './user-acts';

const listen: Back['onPress'] = (listener) => {
  const subscription = BackHandler.addEventListener('hardwareBackPress', () => {
    userActs.note();
    return listener();
  });
  return () => subscription.remove();
};

let isBackSeen = false;

export const back: Back = {
  onPress: listen,
  // The navigation container goes back by itself. Asked before it, this one only sees that the user does.
  setFallback() {
    if (!isBackSeen) listen(() => false);
    isBackSeen = true;
  },
  reclaim() {},
  release() {},
};
