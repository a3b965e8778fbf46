import { crashReporter } from '@/platform/services/crash-reporter';
import { redactCredentials, redactError, redactText } from './redact';

/** The debug log. It writes nothing in any build: put a breakpoint here. */
export function logData(_title: string, _value?: unknown): void {}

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
