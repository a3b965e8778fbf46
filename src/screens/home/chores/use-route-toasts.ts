/*
 * Turns the flags in Home's route params into toasts once Home has focus. The flags are cleared as
 * they are told, so a later return to Home stays quiet.
 */
import { useFocusEffect } from '@react-navigation/native';
import { type RefObject, useCallback, useEffectEvent } from 'react';
import type { DropDownAlertHandle } from '@/components/toasts/drop-down-alert';
import { translate } from '@/config/translate';
import { AppTheme } from '@/constants/app-theme';
import { logData } from '@/helpers/debug-helpers';
import type { ScreenProps } from '@/navigation/route-params';
import { AuthenticationManager } from '@/store/user/authentication-manager';
import { greetingOf } from '@/widgets/greeting/greeting';

/** Other screens report a sign-in, a logout or a removed account by returning to Home with a flag. */
export function useRouteToasts(
  { navigation, route }: ScreenProps<'home_screen'>,
  toast: RefObject<DropDownAlertHandle | null>,
) {
  const { userDeleted, loginFromMore, logoutFromMore, userPreviouslyExists, name = '' } = route.params ?? {};
  const hasNews = Boolean(userDeleted || loginFromMore || logoutFromMore);

  const sayGoodbye = () =>
    toast.current?.showAlert({ message: translate('logout_message'), color: AppTheme.colors.primary_400 });

  const tell = useEffectEvent(() => {
    const auth = AuthenticationManager.sharedInstance;
    // Clearing first is harmless to the checks below, which read the values taken from the params
    // at render.
    navigation.setParams({ userDeleted: false, loginFromMore: false, logoutFromMore: false });

    // The goodbye waits until the user's data is reset. A failed reset is logged and shows no
    // toast.
    if (userDeleted && auth.isUserLoggedIn()) {
      auth.resetUserData().then(sayGoodbye, (error) => logData('removed account', error));
    }
    if (loginFromMore) toast.current?.showAlert(greetingOf({ name, userPreviouslyExists }));
    if (logoutFromMore) sayGoodbye();
  });

  useFocusEffect(
    useCallback(() => {
      // Depends on hasNews alone, so flags that arrive while Home already has focus are told too.
      if (hasNews) tell();
    }, [hasNews]),
  );
}
