import { useFocusEffect } from '@react-navigation/native';
import { useCallback, useRef } from 'react';
import type { ScreenProps } from '@/navigation/route-params';
import { back } from '@/platform/back';
import { checkoutStateOf, screensToLeave } from './rules';

/** Follows the page's address, and tells the opener of a paid checkout when the user leaves. */
export function useCheckoutWatch({ navigation, route }: ScreenProps<'web_view_component'>) {
  const { type, onSuccess } = route.params ?? {};
  const isPaid = useRef(false);
  const hasLeft = useRef(false);

  // A page reports the same address more than once.
  function handleBackNavigation(isSuccess: boolean) {
    if (hasLeft.current) return;
    hasLeft.current = true;
    if (isSuccess) onSuccess?.();
    navigation.pop(screensToLeave(type));
  }

  function handleWebViewNavigationStateChange({ url }: { url: string }) {
    const state = checkoutStateOf(url);
    if (state === 'paid') isPaid.current = true;
    else if (state !== 'open') handleBackNavigation(state === 'paid-and-left');
  }

  // The navigator then goes back by itself, one screen whatever the type.
  const onHardwareBackPress = useCallback(() => {
    if (isPaid.current) onSuccess?.();
    return false;
  }, [onSuccess]);
  useFocusEffect(useCallback(() => back.onPress(onHardwareBackPress), [onHardwareBackPress]));

  return { handleWebViewNavigationStateChange, onLeftIconClick: () => handleBackNavigation(isPaid.current) };
}
