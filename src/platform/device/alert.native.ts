import { Alert } from 'react-native';
import type { Alerts } from './alert-types';

export const alert: Alerts = {
  show: ({ title, message, buttons, cancelable = false, onDismiss }) =>
    Alert.alert(title, message, buttons, { cancelable, onDismiss }),
  current: () => undefined,
  close() {},
  subscribe: () => () => {},
};
