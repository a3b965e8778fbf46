import { AppConstants } from '@/constants/app-constants';
import { redactCredentials, redactError } from '@/helpers/redact';
import { recordCloudCrash } from '@/platform/cloud-project';
import { crashReporter } from '@/platform/crash-reporter';
import { onUncaughtError } from '@/platform/uncaught-errors';
import { StateStore } from '@/store/state-store';

const userJourney = () => StateStore.getState().errorLoggingReducer.userJourney;

export function setupErrorHandling() {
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
