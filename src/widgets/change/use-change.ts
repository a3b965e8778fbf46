import { useNavigation } from '@react-navigation/native';
import { useEffect, useEffectEvent, useSyncExternalStore } from 'react';
import type { RouteName } from '@/constants/app-screens';
import { useCloseScreen } from '@/navigation/use-close-screen';
import {
  addSender,
  type Endings,
  isUnderWay,
  onChangeDone,
  onUnderWayChange,
  runChange,
  type Send,
  type Way,
} from './changes';

export type ChangeOptions = Endings &
  Way & {
    /** The form's first screen, where it has several: they close together. */
    firstScreen?: RouteName;
  };

/**
 * For a screen that sends a change and lets its user wait. Whoever leaves meanwhile learns the outcome all the
 * same, and whoever comes back finds the change still under way. `name` says what is changed, and of what.
 */
export function useChange(name: string, options: ChangeOptions = {}) {
  const navigation = useNavigation();
  const closeScreen = useCloseScreen(options.firstScreen);
  const isBusy = useSyncExternalStore(onUnderWayChange, () => isUnderWay(name));
  const getEndings = useEffectEvent(() => options);
  const close = useEffectEvent(closeScreen);

  useEffect(
    () =>
      addSender(name, {
        isInFront: navigation.isFocused,
        close: () => close(),
        endings: () => getEndings(),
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
