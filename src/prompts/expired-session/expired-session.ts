import { requestCloseOfOverlays } from '@/components/dialogs/overlay';
import { translate } from '@/config/translate';
import { AppConstants } from '@/constants/app-constants';
import { appScreens } from '@/constants/app-screens';
import { NavigationService } from '@/navigation/navigation-service';
import { readStored } from '@/network/request-values';
import { endedTokens } from '@/network/session';
import { alert } from '@/platform/device/alert';
import { AuthenticationManager } from '@/store/user/authentication-manager';
import { leavingSession } from '@/store/user/leave-session';

let isTelling = false;

/** Comes back to the screen below, which still holds what was typed there. */
function signInAgain() {
  requestCloseOfOverlays();
  if (AuthenticationManager.sharedInstance.user.phone) {
    return NavigationService.navigate(appScreens.special_login_screen);
  }
  NavigationService.navigate(appScreens.login_screen, {
    login_otp_category: AppConstants.CATEGORY_LOGIN,
    screenOrigin: 'SpecialLogin',
  });
}

/** At the start this waits for the first screen, from which the sign-in opens. */
export function tellOfExpiredSession() {
  const isDue = AuthenticationManager.sharedInstance.hasExpired && NavigationService.isReady();
  if (!isDue || isTelling) return;
  isTelling = true;
  const close = () => {
    isTelling = false;
  };
  alert.show({
    title: '',
    message: translate('login_session_expired'),
    cancelable: true,
    onDismiss: close,
    buttons: [
      { text: translate('cancel_button'), style: 'cancel', onPress: close },
      {
        text: translate('login'),
        onPress() {
          close();
          signInAgain();
        },
      },
    ],
  });
}

/** The request layer's word that the backend refuses a token. Answers whether the user knows of it. */
export async function endRefusedSession(token: string, isSameSession: () => boolean): Promise<boolean> {
  const leaving = leavingSession();
  if (leaving) {
    void leaving.then((hasLeft) => hasLeft || endRefusedSession(token, isSameSession));
    return true;
  }
  const auth = AuthenticationManager.sharedInstance;
  const stored = await readStored(AppConstants.kUserDefaultsToken);
  if (endedTokens.has(token)) return true;
  if (token !== stored) return false;
  if (token) {
    // The backend may have given the same token again since.
    if (!isSameSession()) return false;
    endedTokens.add(token);
    await auth.expireSession();
  }
  // Whoever goes on without signing in is told again, a guest never.
  if (!auth.hasExpired) return false;
  tellOfExpiredSession();
  return true;
}
