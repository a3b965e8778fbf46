import { Alert } from 'react-native';
import type { AlertButton, Alerts } from './alert-types';
import { userActs } from './user-acts';

/** The system draws the button, so that its press would not be seen otherwise. */
const asAct = (button: AlertButton): AlertButton => ({
  ...button,
  onPress() {
    userActs.note();
    button.onPress?.();
  },
});

export const alert: Alerts = {
  show: ({ title, message, buttons, cancelable = false, onDismiss }) =>
    Alert.alert(title, message, buttons?.map(asAct), { cancelable, onDismiss }),
  current: () => undefined,
  close() {},
  subscribe: () => () => {},
};
