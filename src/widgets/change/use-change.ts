import { useNavigation } from '@react-navigation/native';
import { useEffect, useEffectEvent, useSyncExternalStore } from 'react';
import { useCloseScreen } from '@/navigation/use-close-screen';
import {
  addSender,
  type Endings,
  isUnderWay,
  onChangeDone,
  onUnderWayChange,
  runChange,
  type Send,
  type Sending,
} from './changes';

/**
 * For a screen that sends a change and lets its user wait. Whoever leaves meanwhile learns the outcome all the
 * same, and whoever comes back finds the change still under way. `name` says what is changed, and of what.
 */
export function useChange(name: string, options: Sending & Endings = {}) {
  const navigation = useNavigation();
  const closeScreen = useCloseScreen(options.firstScreen);
  const isBusy = useSyncExternalStore(onUnderWayChange, () => isUnderWay(name));
  const getOptions = useEffectEvent(() => options);
  const close = useEffectEvent(closeScreen);

  useEffect(
    () =>
      addSender(name, {
        isInFront: navigation.isFocused,
        close: () => close(),
        options: () => getOptions(),
      }),
    [name, navigation],
  );

  return {
    isBusy,
    isInFront: navigation.isFocused,
    run: (send: Send) => void runChange(name, send, options),
  };
}

/** For a list that a change may have left out of date: while it is in front, it loads anew. */
export function useReloadAfterChange(reload: () => void) {
  const navigation = useNavigation();
  const reloadInFront = useEffectEvent(() => {
    if (navigation.isFocused()) reload();
  });
  useEffect(() => onChangeDone(() => reloadInFront()), []);
}
