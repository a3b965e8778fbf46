/*
 * Puts the app together: the navigators, the layers drawn beside them, and the work done before
 * and after the first screen. prepareFirstScreen loads modules and pictures ahead of need, App
 * sets the environment, and the start-up steps run when the container says it is ready.
 */
import { Image } from 'expo-image';
import { useEffect, useLayoutEffect } from 'react';
import { GestureHandlerRootView } from 'react-native-gesture-handler';
import { KeyboardProvider } from 'react-native-keyboard-controller';
import { TopLayerHost } from '@/components/dialogs/top-layer';
import { ToastHost } from '@/components/toasts/toast-host';
import { AppManager } from '@/config/app-manager';
import { appScreens } from '@/constants/app-screens';
import { NotificationPermissionPrompt } from '@/prompts/notification-permission/notification-permission-prompt';
import { OnScreenLog } from '@/prompts/on-screen-log/on-screen-log';
import { AlgoliaManager } from '@/search/algolia-manager';
import { HomeCarouselData } from '@/store/home-carousel-data';
import { stopAutomaticAlertTimer } from './automatic-alert';
import { AppContainer } from './navigators/app-container';
import { preloadOfflinePictures } from './offline-pictures';
import { routes } from './routes';
import { runStartUpSteps } from './run-start-up-steps';
import { startUpSteps } from './start-up-steps';

/** The road of nearly everybody. Their modules run while the splash still shows, and hold up no tap. */
const FIRST_SCREENS = [appScreens.home_screen, appScreens.browse, appScreens.car_detail] as const;

export function prepareFirstScreen() {
  // Called for the loading alone; the returned screen is not used.
  for (const name of FIRST_SCREENS) routes[name].screen();
  preloadFirstBanner();
  preloadOfflinePictures();
}

function preloadFirstBanner() {
  const url = HomeCarouselData.getData()?.[0]?.image_url;
  // Not awaited, so the picture delays nothing. Without stored carousel data there is no address,
  // and nothing is fetched.
  if (url) void Image.prefetch(url);
}

export function App({ environment }: { environment?: string }) {
  // Before the first screen's effects: it asks the search manager at once.
  useLayoutEffect(() => {
    // A missing or empty environment means 'prod'. It must be set before the next line, which
    // picks the index by it. A plain effect would be too late, since React runs those of children
    // before those of their parent.
    AppManager.sharedInstance.environment = environment || 'prod';
    AlgoliaManager.sharedInstance.updateIndexBasedOnEnvironment();
  }, [environment]);

  return <AppRoot />;
}

function AppRoot() {
  // The effect does nothing on mounting; it returns the stop function as its clean-up, which ends
  // the timer on unmounting.
  useEffect(() => stopAutomaticAlertTimer, []);

  return (
    <GestureHandlerRootView>
      <KeyboardProvider>
        <AppContainer onReady={() => runStartUpSteps(startUpSteps)} />
        <TopLayerHost />
        <OnScreenLog />
        <ToastHost />
        <NotificationPermissionPrompt />
      </KeyboardProvider>
    </GestureHandlerRootView>
  );
}
