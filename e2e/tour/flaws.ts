/*
 * Turns the texts, requests and crash journal of a walk into sentences, one for each flaw; an
 * empty list means that none was found. A stop's `failures` excuse refused requests and crash
 * reports, but not texts. `crashes` knows no stop and drops handled reports, except those of a
 * screen that failed to draw.
 */
import type { CrashEntry } from '../../src/platform/services/crash-journal.ts';
import type { SentRequest } from '../../test/steer.ts';
import type { Stop } from './stop.ts';
import { type Texts, TOKEN } from './words.ts';

/**
 * Whole words only: `null km` is caught, `nullify` is not.
 */
const LEAKED_VALUE = /\b(undefined|NaN|null|Infinity)\b|\[object/;
const SNAKE_CASE = /^[a-z][a-z\d]*(_[a-z\d]+)+$/;

/** What no reader should ever see. */
export function flawsOfTexts(shown: string[], texts: Texts) {
  // `verify_code` fits the pattern. A key with capitals does not, so a text with an underscore is
  // also looked up among the known ones.
  const isKey = (text: string) => SNAKE_CASE.test(text) || (text.includes('_') && texts.has(text));
  return [...new Set(shown.map((text) => text.trim()))]
    .filter((text) => LEAKED_VALUE.test(text) || TOKEN.test(text) || isKey(text))
    .map((text) => `It shows "${text}"`);
}

/**
 * A part may stand anywhere in the path or report. Without `failures` nothing is excused.
 */
const isNamed = ({ failures = [] }: Stop, what: string) => failures.some((part) => what.includes(part));

export const refusedRequests = (stop: Stop, requests: SentRequest[]) =>
  requests
    .filter(({ status, path }) => status >= 400 && !isNamed(stop, path))
    .map(({ method, path, status }) => `${method} ${path} was answered ${status}`);

/** A handled report is a breadcrumb that says what happened, and the report itself. */
const reportsOf = (journal: CrashEntry[]) =>
  journal
    .filter(
      ({ kind }, place) =>
        kind === 'uncaught' || (kind === 'breadcrumb' && journal[place + 1]?.kind === 'report'),
    )
    .map((entry) => ({ kind: entry.kind, text: JSON.stringify(entry) }));

/**
 * Cut only here, after the filters have searched the whole text.
 */
const worded = ({ text }: { text: string }) => `Crash report: ${text.slice(0, 600)}`;

export const crashReports = (stop: Stop, journal: CrashEntry[]) =>
  reportsOf(journal)
    .filter(({ text }) => !isNamed(stop, text))
    .map(worded);

/** Of the reports, those that a failing backend does not excuse. */
export const crashes = (journal: CrashEntry[]) =>
  reportsOf(journal)
    .filter(({ kind, text }) => kind === 'uncaught' || text.includes('A screen failed to draw'))
    .map(worded);
