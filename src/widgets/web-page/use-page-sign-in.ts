import { useFocusEffect } from '@react-navigation/native';
import { useCallback, useRef } from 'react';
import { logData } from '@/helpers/debug-helpers';
import { ApiService } from '@/network/api-service';
import { isTokenRefused } from '@/network/session-refusal';
import { EmptyReply, loadUntilThere } from '@/platform/device/next-return';
import { NONE } from '@/platform/device/storage';
import { getFavoriteCars } from '@/store/action-creators';
import { StateStore } from '@/store/state-store';
import { AuthenticationManager } from '@/store/user/authentication-manager';
import { createResponseObject } from '@/store/user/login-helper';

const auth = () => AuthenticationManager.sharedInstance;

/** Who has signed in or out since `tokenBefore` has the last word. */
export async function signInFromPage(token: string, tokenBefore = auth().token) {
  if (auth().token !== tokenBefore) return;
  const session = await ApiService.sharedInstance.getUserSessionData(token, true).catch(async (failure) => {
    // A token that is no longer good fails like a lost reply.
    if (await isTokenRefused(token)) return {};
    throw failure;
  });
  const user = createResponseObject(session);
  if (!user.token) throw new EmptyReply();
  if (auth().token !== tokenBefore) return;
  await auth().setUserInfo(user);
  void StateStore.dispatch(getFavoriteCars());
}

/** A page's sign-in waits until the user leaves: a new token would change the address, and reload the page. */
export function usePageSignIn() {
  const heldToken = useRef('');

  const loginUserFromReceivedData = useCallback(async () => {
    const token = heldToken.current;
    if (!token || token === NONE) return;
    heldToken.current = '';
    const tokenBefore = auth().token;
    // The page may go with its tab.
    const failure = await loadUntilThere(() => signInFromPage(token, tokenBefore));
    if (failure) logData('getUserData error', failure);
  }, []);

  useFocusEffect(useCallback(() => () => void loginUserFromReceivedData(), [loginUserFromReceivedData]));

  function holdSignIn(token: string) {
    loginUserFromReceivedData();
    heldToken.current = token;
  }

  return { holdSignIn, loginUserFromReceivedData };
}
