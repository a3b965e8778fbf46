/*
 * Takes a sign-in token from the store or the route, logs in with it, then clears both places. The
 * login gets a callback that opens the sell tab after a delay.
 */
import { useEffect, useEffectEvent } from 'react';
import { appScreens } from '@/constants/app-screens';
import { useTimer } from '@/helpers/use-timeout';
import { NavigationService } from '@/navigation/navigation-service';
import type { ScreenProps } from '@/navigation/route-params';
import { NONE } from '@/platform/device/storage';
import { loginWithMagicLink, resetMagicLink } from '@/store/action-creators';
import { setAppUpdateState } from '@/store/app-update-state';
import { useAppDispatch, useAppSelector } from '@/store/hooks';

const SELL_TAB_DELAY_MS = 1000;

/** Signs a seller in when a link's token arrives. A token is tried once. */
export function useMagicLink({ navigation, route }: ScreenProps<'home_screen'>) {
  const dispatch = useAppDispatch();
  const timer = useTimer();
  const stored = useAppSelector(({ authReducer }) => authReducer.magicLinkToken);
  // The stored token goes before the route's. Empty values and the NONE mark are passed over.
  const token = [stored, route.params?.magicLinkToken].find((each) => each && each !== NONE);

  function openSellTab() {
    // The seller may have gone to another screen during the delay, and is then left there.
    if (!navigation.isFocused()) return;
    const origin = { screenName: '', originScreen: '', isSessionError: false };
    NavigationService.navigate(appScreens.label_sell, origin);
  }

  // As an effect event it sees the latest navigation without being a dependency, so only a changed
  // token starts a sign-in.
  const signIn = useEffectEvent(async (magicLinkToken: string) => {
    // Whoever comes by such a link is asked nothing else in this run.
    setAppUpdateState();
    await dispatch(loginWithMagicLink(magicLinkToken, () => timer.start(openSellTab, SELL_TAB_DELAY_MS)));
    navigation.setParams({ magicLinkToken: undefined });
    dispatch(resetMagicLink());
  });

  useEffect(() => {
    if (token) void signIn(token);
  }, [token]);
}
