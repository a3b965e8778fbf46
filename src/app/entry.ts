/*
 * Starts the app: the set-up calls run in turn for their effects, and the splash screen is
 * registered last, so it is drawn after they have been called.
 */
import { registerRootComponent } from 'expo';
import { LogBox, StatusBar } from 'react-native';
import { scrollByMouseAndKeys } from '@/platform/device/mouse-and-keys';
import { startCloudProject } from '@/platform/services/cloud-project';
import { setupErrorHandling, startCrashReporter } from './error-handling';
import { SplashScreen } from './splash/splash-screen';
import { wire } from './wire';

wire();
startCloudProject();
setupErrorHandling();
startCrashReporter();
scrollByMouseAndKeys();
LogBox.ignoreAllLogs();
StatusBar.setBarStyle('light-content', false);
registerRootComponent(SplashScreen);
