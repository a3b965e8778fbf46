/*
 * Turns the start-up state into what is on screen. useSplash supplies the state, chooseView names
 * one view from it, and the conditions below render that view alone. The alert host stays mounted
 * through every change of view, and the store provider encloses everything, since the dialogs on
 * the splash already read from the store.
 */
import { StyleSheet, View } from 'react-native';
import { initialWindowMetrics, SafeAreaProvider } from 'react-native-safe-area-context';
import { Provider } from 'react-redux';
import { AppTheme } from '@/constants/app-theme';
import { getKsaNationalDay } from '@/constants/edition';
import { layoutDirection } from '@/platform/device/layout-direction';
import { useFontsReady } from '@/platform/views/fonts';
import { IntroScreenATTPrompt } from '@/prompts/tracking/intro-screen-att-prompt';
import { LanguageSwitcher } from '@/screens/language/language-switcher';
import { StateStore } from '@/store/state-store';
import { AlertHost } from '../alert-host';
import { KsaNationalDaySplash } from './ksa-national-day-splash';
import { chooseView } from './rules';
import { SplashAnimation } from './splash-animation';
import { SplashDialogs } from './splash-dialogs';
import { useSplash } from './use-splash';

/** The root of everything: the splash, and whatever takes its place. */
export function SplashScreen({ environment }: { environment?: string }) {
  const { state, endTrackingIntro } = useSplash();
  const areFontsReady = useFontsReady();
  // Until the fonts are ready even the language choice has to wait, and the splash shows without
  // its dialogs, which contain text.
  const view = areFontsReady ? chooseView(state) : 'splash';
  // The national-day splash lasts only for the least time. A start that takes 5 seconds shows it
  // for the first 2 and the usual animation for the remaining 3.
  const isKsaNationalDay = !state.isShownLongEnough && getKsaNationalDay();

  return (
    <Provider store={StateStore}>
      <SafeAreaProvider initialMetrics={initialWindowMetrics}>
        <View style={styles.root} {...layoutDirection.rootProps}>
          {view === 'splash' && (isKsaNationalDay ? <KsaNationalDaySplash /> : <SplashAnimation />)}
          {view === 'splash' && areFontsReady && <SplashDialogs failure={state.failure} />}
          {view === 'language-choice' && <LanguageSwitcher />}
          {view === 'tracking-intro' && <IntroScreenATTPrompt onPermissionComplete={endTrackingIntro} />}
          {view === 'app' && state.App && <state.App environment={environment} />}
          <AlertHost />
        </View>
      </SafeAreaProvider>
    </Provider>
  );
}

const styles = StyleSheet.create({
  root: { flex: 1, overflow: 'hidden', backgroundColor: AppTheme.colors.primary },
});
