import { useFocusEffect } from '@react-navigation/native';
import { useCallback, useEffectEvent } from 'react';
import { useCloseScreen } from '@/navigation/use-close-screen';
import { useAppSelector } from '@/store/hooks';
import { AuthenticationManager } from '@/store/user/authentication-manager';

/**
 * For a sign-in with nothing left to ask for: its user comes back to it signed in, or the code of an earlier visit is
 * accepted only now.
 */
export function useLeaveSignedIn(mayLeave = true) {
  const userState = useAppSelector((state) => state.authReducer.userState);
  const closeScreen = useCloseScreen();
  const leave = useEffectEvent(() => {
    if (mayLeave && AuthenticationManager.sharedInstance.isUserLoggedIn()) closeScreen();
  });
  useFocusEffect(useCallback(() => leave(), [userState]));
}
