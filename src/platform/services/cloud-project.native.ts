/*
 * Starts Firebase and records crashes in it when the settings hold an app id for this system.
 * Without one, starting does nothing and crashes go to the journal. The Firebase modules are
 * required inside the functions, so a build without an id does not load them here.
 */
import { system } from '../device/system';
import { settings } from '../settings';
import { crashJournal } from './crash-journal';

const firebaseConfig = {
  apiKey: settings.FIREBASE_API_KEY,
  appId: system.os === 'ios' ? settings.Firebase_IOS_App_ID : settings.Firebase_ANDROID_App_ID,
  projectId: settings.FIREBASE_PROJECT_ID,
};

export const hasCloudProject = firebaseConfig.appId !== '';

export function startCloudProject(): void {
  if (!hasCloudProject) return;
  const firebase: typeof import('@react-native-firebase/app') = require('@react-native-firebase/app');
  require('@react-native-firebase/perf');
  // Initialising the default app twice fails, so one that exists is kept.
  if (firebase.getApps().length > 0) return;

  // The module refuses a configuration without these three. The sender is the number in the app's id.
  const messagingSenderId = firebaseConfig.appId.split(':')[1];
  // An id of the form '1:123:ios:abc' gives '123' as the sender.
  firebase.initializeApp({ ...firebaseConfig, messagingSenderId, databaseURL: '', storageBucket: '' });
}

export function recordCloudCrash(error: Error, attributes: Record<string, string>): void {
  if (!hasCloudProject) {
    crashJournal.write({ kind: 'uncaught', message: error.message, attributes });
    return;
  }
  const crashlytics: typeof import('@react-native-firebase/crashlytics') = require('@react-native-firebase/crashlytics');
  const service = crashlytics.getCrashlytics();
  // Set before the error is recorded, so that its report carries them.
  crashlytics.setAttributes(service, attributes);
  crashlytics.recordError(service, error);
}
