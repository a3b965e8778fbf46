/*
 * Gathers what the home screen needs: the signed-in user, their appointments, and a handler for
 * the profile or login button. It also starts the screen's chores, each a hook of its own. The
 * user state from the store decides both whether a user is exposed and where the handler leads.
 */
import { type RefObject, useCallback } from 'react';
import { AnalyticsEventNames as Events } from '@/analytics/analytics-event-names';
import { AnalyticsManager } from '@/analytics/analytics-manager';
import type { DropDownAlertHandle } from '@/components/toasts/drop-down-alert';
import { AppConstants } from '@/constants/app-constants';
import { appScreens } from '@/constants/app-screens';
import { NavigationService } from '@/navigation/navigation-service';
import type { ScreenProps } from '@/navigation/route-params';
import { useAppSelector } from '@/store/hooks';
import { isSignedIn } from '@/store/user/user';
import { useFirstLoad } from './chores/use-first-load';
import { useFocusRefresh } from './chores/use-focus-refresh';
import { useMagicLink } from './chores/use-magic-link';
import { usePermissionStatus } from './chores/use-permission-status';
import { useRouteToasts } from './chores/use-route-toasts';

export function useHome(
  props: ScreenProps<'home_screen'>,
  dropDownAlertRef: RefObject<DropDownAlertHandle | null>,
) {
  const userState = useAppSelector(({ authReducer }) => authReducer.userState);
  const authUser = useAppSelector(({ authReducer }) => authReducer.authUserObject);
  // The sign-in state decides, not the presence of `authUserObject`: an object still in the store
  // is ignored unless the state says signed in.
  const user = isSignedIn(userState) ? authUser : undefined;

  usePermissionStatus();
  useFirstLoad();
  useMagicLink(props);
  useRouteToasts(props, dropDownAlertRef);
  // While signed out the token is undefined, so this hook has to cope with having none.
  const appointments = useFocusRefresh(user?.token);

  // Keeps its identity until the user state changes, provided the caller passes the same ref
  // object.
  const authHandler = useCallback(() => {
    const event = isSignedIn(userState) ? Events.PROFILE_SCREEN_VIEWED : Events.USER_LOGIN_START;
    AnalyticsManager.sharedInstance.logFirebaseEvent(event, { source: 'Home' });

    // Three ways: signed in opens the profile, exactly 'NotLoggedIn' opens the special login, and
    // any other state opens the ordinary login with its category and origin. Both login ways log
    // `USER_LOGIN_START`.
    if (isSignedIn(userState)) {
      NavigationService.navigate(appScreens.user_profile, { dropDownAlertRef });
    } else if (userState === 'NotLoggedIn') {
      NavigationService.navigate(appScreens.special_login_screen, { dropDownAlertRef });
    } else {
      NavigationService.navigate(appScreens.login_screen, {
        login_otp_category: AppConstants.CATEGORY_LOGIN,
        screenOrigin: 'Home',
        dropDownAlertRef,
      });
    }
  }, [userState, dropDownAlertRef]);

  return { user, appointments, authHandler };
}
