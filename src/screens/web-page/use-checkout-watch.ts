import { StackActions, useFocusEffect } from '@react-navigation/native';
import { useCallback, useEffect, useRef } from 'react';
import type { ScreenProps } from '@/navigation/route-params';
import { back } from '@/platform/device/back';
import { checkoutStateOf, screensToLeave } from './rules';

/** Follows the page's address, and tells the opener of a paid checkout when the user leaves. */
export function useCheckoutWatch({ navigation, route }: ScreenProps<'web_view_component'>) {
  const { type, onSuccess, onClosed, forceNoParams } = route.params ?? {};
  const isPaid = useRef(false);
  const hasLeft = useRef(false);
  useEffect(() => onClosed, [onClosed]);

  // A page reports the same address more than once.
  function handleBackNavigation(isSuccess: boolean) {
    if (hasLeft.current) return;
    hasLeft.current = true;
    if (isSuccess) onSuccess?.();
    // With a target the stack drops this screen, even while another one covers it.
    navigation.dispatch({ ...StackActions.pop(screensToLeave(type)), target: navigation.getState().key });
  }

  function handleWebViewNavigationStateChange({ url }: { url: string }) {
    // A checkout always gets the app's parameters. Elsewhere "null" is a word like any other.
    if (forceNoParams) return;
    const state = checkoutStateOf(url);
    if (state === 'open') return;
    if (state !== 'paid') return handleBackNavigation(state === 'paid-and-left');
    isPaid.current = true;
    // An iPhone's back swipe would leave without telling the opener.
    navigation.setOptions({ gestureEnabled: false });
  }

  // The navigator then goes back by itself, one screen whatever the type.
  const onHardwareBackPress = useCallback(() => {
    if (isPaid.current) onSuccess?.();
    return false;
  }, [onSuccess]);
  useFocusEffect(useCallback(() => back.onPress(onHardwareBackPress), [onHardwareBackPress]));

  return { handleWebViewNavigationStateChange, onLeftIconClick: () => handleBackNavigation(isPaid.current) };
}
