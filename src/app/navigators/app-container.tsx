/*
 * Holds the navigation tree and tells the rest of the app what happens in it. Once the tree is
 * ready, NavigationService gets the container; after that each state change compares the visible
 * route with the last one, kept in a ref, to note screen changes, record the journey and renew the
 * back fallback.
 */
import { createNavigationContainerRef, DefaultTheme, NavigationContainer } from '@react-navigation/native';
import { useEffect, useRef } from 'react';
import { noteScreenChange } from '@/components/buttons/double-tap';
import { AppTheme } from '@/constants/app-theme';
import { NavigationService } from '@/navigation/navigation-service';
import type { ParamList } from '@/navigation/route-params';
import { appState } from '@/platform/device/app-state';
import { back } from '@/platform/device/back';
import { layoutDirection } from '@/platform/device/layout-direction';
import { noteReturn } from '@/platform/device/next-return';
import { userActs } from '@/platform/device/user-acts';
import { exposeStandIn } from '@/platform/stand-ins';
import { recordRoute } from '../user-journey';
import { AppTabNavigator } from './app-tab-navigator';

const container = createNavigationContainerRef<ParamList>();

const theme = { ...DefaultTheme, colors: { ...DefaultTheme.colors, background: AppTheme.colors.white } };

export function AppContainer({ onReady }: { onReady: () => void }) {
  const visible = useRef<ReturnType<typeof container.getCurrentRoute>>(undefined);
  // On unmount the service must let go of a container that is no longer there.
  useEffect(() => () => NavigationService.setTopLevelNavigator(null), []);
  useEffect(() => appState.onChange((isActive) => void (isActive && noteReturn())), []);

  function handleReady() {
    NavigationService.setTopLevelNavigator(container);
    exposeStandIn('navigation', NavigationService);
    exposeStandIn('currentRoute', container.getCurrentRoute);
    exposeStandIn('userActs', userActs);
    // The baseline for the first state change. It and the service are set before onReady, whose
    // caller may navigate at once.
    visible.current = container.getCurrentRoute();
    onReady();
  }

  function handleStateChange() {
    const route = container.getCurrentRoute();
    // Going from one car_detail to another changes the key but not the name, so it counts as a
    // screen change here yet is not recorded in the journey below.
    if (route?.key !== visible.current?.key) {
      noteScreenChange();
      void noteReturn();
    }
    if (route && route.name !== visible.current?.name) recordRoute(route);
    visible.current = route;
    // The number of open screens changes with the state, so the fallback is set again each time.
    back.setFallback(NavigationService.goBack, NavigationService.countOpenScreens());
  }

  return (
    <NavigationContainer
      ref={container}
      theme={theme}
      direction={layoutDirection.isRTL ? 'rtl' : 'ltr'}
      documentTitle={{ enabled: false }}
      onReady={handleReady}
      onStateChange={handleStateChange}
    >
      <AppTabNavigator />
    </NavigationContainer>
  );
}
