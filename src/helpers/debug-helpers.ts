import { crashReporter } from '@/platform/services/crash-reporter';
import { redactCredentials, redactError, redactText } from './redact';

/** The developer's log: to the console under `npm run dev`, without credentials, and nowhere in a build. */
export function logData(title: string, value?: unknown): void {
  if (!__DEV__) return;
  const shown = value instanceof Error ? redactError(value) : redactCredentials(value);
  console.log(redactText(title), ...(value === undefined ? [] : [shown]));
}

/** Leaves a breadcrumb and sends a handled report named `type`, both without credentials. Never fails. */
export function logErrorOnBugsnag(title: string, type: string, details: object = {}): void {
  try {
    const fields = redactCredentials(details);
    crashReporter.leaveBreadcrumb(redactText(title), { type, ...fields });
    crashReporter.notify(new Error(type), (isSent) => {
      if (!isSent) reportOwnFailure(`The report ${type} could not be sent`);
    });
  } catch (error) {
    reportOwnFailure(error);
  }
}

export const DebugHelpers = { logData, logErrorOnBugsnag };

function reportOwnFailure(cause: unknown) {
  try {
    crashReporter.notify(redactError(cause instanceof Error ? cause : new Error(String(cause))));
  } catch (error) {
    logData('The crash reporter is out of order', error);
  }
}
