import { createNavigationContainerRef, DefaultTheme, NavigationContainer } from '@react-navigation/native';
import { useEffect, useRef } from 'react';
import { AppTheme } from '@/constants/app-theme';
import { NavigationService } from '@/navigation/navigation-service';
import type { ParamList } from '@/navigation/route-params';
import { back } from '@/platform/device/back';
import { layoutDirection } from '@/platform/device/layout-direction';
import { exposeStandIn } from '@/platform/stand-ins';
import { recordRoute } from '../user-journey';
import { AppTabNavigator } from './app-tab-navigator';

const container = createNavigationContainerRef<ParamList>();

const theme = { ...DefaultTheme, colors: { ...DefaultTheme.colors, background: AppTheme.colors.white } };

export function AppContainer({ onReady }: { onReady: () => void }) {
  const visibleName = useRef<string>(undefined);
  useEffect(() => () => NavigationService.setTopLevelNavigator(null), []);

  function handleReady() {
    NavigationService.setTopLevelNavigator(container);
    exposeStandIn('navigation', NavigationService);
    exposeStandIn('currentRoute', container.getCurrentRoute);
    visibleName.current = container.getCurrentRoute()?.name;
    onReady();
  }

  function handleStateChange() {
    const route = container.getCurrentRoute();
    if (route && route.name !== visibleName.current) recordRoute(route);
    visibleName.current = route?.name;
    back.setFallback(container.canGoBack() ? NavigationService.goBack : undefined);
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
