import { useFocusEffect } from '@react-navigation/native';
import { useCallback, useEffectEvent } from 'react';
import { useCloseScreen } from '@/navigation/use-close-screen';
import { AuthenticationManager } from '@/store/user/authentication-manager';

/** For a sign-in that was left unfinished: it closes when its user comes back to it signed in. */
export function useLeaveSignedIn(isPlain = true) {
  const closeScreen = useCloseScreen();
  const leave = useEffectEvent(() => {
    if (isPlain && AuthenticationManager.sharedInstance.isUserLoggedIn()) closeScreen();
  });
  useFocusEffect(useCallback(() => leave(), []));
}
