/*
 * Sets out what a crash reporter does and offers one that needs no service, writing breadcrumbs
 * and reports to a journal. Reports carry metadata only once start has been called; before that
 * their sections are empty.
 */
import { createJournal } from '../stand-ins';

type Metadata = Record<string, unknown>;

export type CrashReporter = {
  /** `metadata` is asked at each report for the sections that it carries. */
  start(options: { metadata: () => Record<string, Metadata>; redact: Redact }): void;
  leaveBreadcrumb(message: string, metadata?: Metadata): void;
  /** Reports a handled error; `onSent` hears whether sending succeeded. */
  notify(error: Error, onSent?: (isSent: boolean) => void): void;
};

export type Redact = <Value>(value: Value) => Value;

export type CrashEntry =
  | { kind: 'breadcrumb'; message: string; metadata?: Metadata }
  | { kind: 'uncaught'; message: string; attributes: Record<string, string> }
  | { kind: 'report'; name: string; message: string; metadata: Record<string, Metadata> };

export const crashJournal = createJournal<CrashEntry>('crashes');

/**
 * Holds the function and not its result: notify calls it anew, so a report has the sections as
 * they are at that moment.
 */
let sections = (): Record<string, Metadata> => ({});

export const keylessReporter: CrashReporter = {
  start({ metadata }) {
    sections = metadata;
  },
  leaveBreadcrumb: (message, metadata) => crashJournal.write({ kind: 'breadcrumb', message, metadata }),
  notify({ name, message }, onSent) {
    crashJournal.write({ kind: 'report', name, message, metadata: sections() });
    // The journal entry counts as sent, so a caller waiting for onSent is answered at once.
    onSent?.(true);
  },
};
