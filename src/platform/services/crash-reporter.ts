/*
 * Picks Bugsnag when the settings hold its key, and the journal otherwise. The client is imported
 * only once the reporter is started.
 */
import { settings } from '../settings';
import { createBugsnagReporter } from './bugsnag-reporter';
import { type CrashReporter, keylessReporter } from './crash-journal';
import { RELEASE_STAGES } from './release-stages';

export const crashReporter: CrashReporter = settings.BUGSNAG_API_KEY
  ? createBugsnagReporter(async (options) => {
      const { default: Bugsnag } = await import('@bugsnag/js');
      // Bugsnag sends reports only from the release stages listed here.
      return Bugsnag.start({
        ...options,
        apiKey: settings.BUGSNAG_API_KEY,
        enabledReleaseStages: RELEASE_STAGES,
      });
    })
  : keylessReporter;
