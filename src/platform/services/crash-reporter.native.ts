/*
 * Picks Bugsnag when the settings hold its key, and the journal otherwise. The module is required
 * only once the reporter is started.
 */
import { settings } from '../settings';
import { createBugsnagReporter } from './bugsnag-reporter';
import { type CrashReporter, keylessReporter } from './crash-journal';

export const crashReporter: CrashReporter = settings.BUGSNAG_API_KEY
  ? createBugsnagReporter(async (options) => {
      const { default: Bugsnag }: typeof import('@bugsnag/react-native') = require('@bugsnag/react-native');
      return Bugsnag.start(options);
    })
  : keylessReporter;
