import type { Client, Config } from '@bugsnag/core';
import type { CrashReporter } from './crash-journal';

type StartClient = (options: Pick<Config, 'onError' | 'onBreadcrumb'>) => Promise<Client>;

/** The phone's and the browser's clients differ only in how they are loaded and started. */
export function createBugsnagReporter(startClient: StartClient): CrashReporter {
  let client: Promise<Client | undefined> = Promise.resolve(undefined);

  return {
    start({ metadata, redact }) {
      client = startClient({
        // The client also leaves breadcrumbs of its own, with the addresses of requests.
        onBreadcrumb(breadcrumb) {
          breadcrumb.message = redact(breadcrumb.message);
          breadcrumb.metadata = redact(breadcrumb.metadata);
        },
        onError(event) {
          event.request = redact(event.request);
          for (const error of event.errors) error.errorMessage = redact(error.errorMessage);
          for (const [name, section] of Object.entries(metadata())) event.addMetadata(name, section);
        },
      }).catch(() => undefined);
    },
    leaveBreadcrumb: (message, metadata) => client.then((it) => it?.leaveBreadcrumb(message, metadata)),
    notify: (error, onSent) =>
      client.then((it) => it?.notify(error, undefined, (failure) => onSent?.(!failure))),
  };
}
