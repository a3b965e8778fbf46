/*
 * Reports crashes to the cloud project and to the crash reporter, with a redactor and the user
 * journey on both paths. The journey is read from the store through a function, not once at
 * set-up.
 */
import { AppConstants } from '@/constants/app-constants';
import { redactCredentials, redactError } from '@/helpers/redact';
import { onUncaughtError } from '@/platform/device/uncaught-errors';
import { recordCloudCrash } from '@/platform/services/cloud-project';
import { crashReporter } from '@/platform/services/crash-reporter';
import { StateStore } from '@/store/state-store';

const userJourney = () => StateStore.getState().errorLoggingReducer.userJourney;

export function setupErrorHandling() {
  // A thrown value need not be an Error: 'x' becomes new Error('x') before redaction.
  onUncaughtError((error) =>
    recordCloudCrash(redactError(error instanceof Error ? error : new Error(String(error))), {
      [AppConstants.USER_JOURNEY_INDEX]: JSON.stringify(userJourney()),
    }),
  );
}

export function startCrashReporter() {
  crashReporter.start({
    metadata: () => ({ [AppConstants.USER_JOURNEY_INDEX]: { data: userJourney() } }),
    redact: redactCredentials,
  });
}
