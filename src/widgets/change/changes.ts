import { showSuccessToast } from '@/components/toasts/toasts';
import type { TranslationKey } from '@/config/texts/translation-key';
import type { RouteName } from '@/constants/app-screens';
import { AppTheme } from '@/constants/app-theme';
import { reasonOf } from '@/network/request-failure';
import type { Id } from '@/network/wire';
import { tellFailure } from '@/prompts/app-update/tell-failure';
import { rememberPerson } from '@/store/user/same-person';
import { inTurn } from './in-turn';

/** How a change is sent, by its screen or by the sign-in gate. */
export type Sending = {
  /** What its user has chosen, in plain values. A form that holds something else by then goes on. */
  holds?: readonly unknown[];
  /** What it sets, where other changes set the same. It goes out after those that were begun before it. */
  sets?: string;
  /** Clears the text that was sent. */
  forget?: () => void;
  /** The backend has refused it for a reason, of which the form may know nothing yet. */
  onRefused?: () => void;
  /** The text of the usual alert. */
  failureText?: TranslationKey;
};

/**
 * What a screen does when its change has ended. `onEnd` always runs, and a form that is covered by then closes after
 * a success. `onDone` and `onFailed` tell it to a user who sees the screen; without them the usual words do.
 */
export type Endings = {
  /** Puts right what the screen shows of its change, whatever lies over it. */
  onEnd?: (outcome: 'done' | 'stopped' | 'failed') => void;
  onDone?: (message: string) => void;
  onFailed?: (error: unknown) => void;
  /** The screen goes on after its change. */
  staysOpen?: boolean;
  /** The form's first screen, where it has several: they close together. */
  firstScreen?: RouteName;
};

/** A change fails with this if it was not made and its screen says why, so that nothing more is told. */
export class Stopped extends Error {
  override name = 'Stopped';
}

type Sender = { isInFront(): boolean; close(): void; options(): Sending & Endings };

const underWay = new Map<string, number>();
const senders = new Map<string, Set<Sender>>();
const listeners = new Set<() => void>();
const doneListeners = new Set<() => void>();

/** A buyer's change to a car's affairs. The sign-in gate sends the same ones. */
export const changeOf = (flow: string, carId: Id | undefined = '') => `${flow} ${carId}`;

export const isUnderWay = (name: string) => underWay.has(name);

export function onUnderWayChange(listener: () => void) {
  listeners.add(listener);
  return () => void listeners.delete(listener);
}

/** For what shows the backend's own record: it may be another one now. */
export function onChangeDone(listener: () => void) {
  doneListeners.add(listener);
  return () => void doneListeners.delete(listener);
}

function count(name: string, by: 1 | -1) {
  const running = (underWay.get(name) ?? 0) + by;
  if (running > 0) underWay.set(name, running);
  else underWay.delete(name);
  for (const listener of listeners) listener();
}

/** For as long as this lasts, no screen sends a change of that name. */
export async function holdBack<Result>(name: string, work: Promise<Result>): Promise<Result> {
  count(name, 1);
  try {
    return await work;
  } finally {
    count(name, -1);
  }
}

export function addSender(name: string, sender: Sender) {
  const others = senders.get(name) ?? new Set();
  senders.set(name, others.add(sender));
  return () => {
    others.delete(sender);
    if (others.size === 0) senders.delete(name);
  };
}

/** Without those that hold something else by now. */
const sendersOf = (name: string, sent: Sending) =>
  [...(senders.get(name) ?? [])].filter((sender) => {
    const { holds } = sender.options();
    return !holds || JSON.stringify(holds) === JSON.stringify(sent.holds);
  });

/** One screen may hold several senders of a change: the one that has something to show tells it. */
const endingInFront = <Name extends 'onDone' | 'onFailed'>(ended: Sender[], name: Name): Endings[Name] =>
  ended
    .filter((sender) => sender.isInFront())
    .map((sender) => sender.options()[name])
    .find(Boolean);

/** On the screen that has sent the change, or on one like it that was opened since; else in a toast. */
export function tellDone(name: string, message: string | undefined, sent: Sending = {}) {
  const ended = sendersOf(name, sent);
  for (const sender of ended) sender.options().onEnd?.('done');
  if (!message) return;
  // A form that goes on may still need the text.
  if (ended.length === (senders.get(name)?.size ?? 0)) sent.forget?.();

  const onDone = endingInFront(ended, 'onDone');
  for (const covered of ended.filter((sender) => !sender.isInFront())) {
    const form = covered.options();
    if (form.onDone && !form.staysOpen) covered.close();
  }
  if (onDone) onDone(message);
  else showSuccessToast({ message, leftBorderColor: AppTheme.colors.green });
}

export function tellFailed(name: string, error: unknown, sent: Sending = {}) {
  const ended = sendersOf(name, sent);
  const isStopped = error instanceof Stopped;
  for (const sender of ended) sender.options().onEnd?.(isStopped ? 'stopped' : 'failed');
  if (isStopped) return;
  const onFailed = endingInFront(ended, 'onFailed');
  if (onFailed) onFailed(error);
  else tellFailure(error, sent.failureText);
}

/** Gives the words for a success, or nothing where the screen says enough. */
export type Send = () => Promise<string | undefined>;

/**
 * Sends a change, unless one of that name is under way, and tells its user the outcome wherever they are by
 * then. It never fails.
 */
export async function runChange(name: string, send: Send, sending: Sending = {}) {
  if (isUnderWay(name)) return;
  const isSamePerson = rememberPerson();
  try {
    const message = await holdBack(name, inTurn(sending.sets ?? name, send));
    for (const listener of doneListeners) listener();
    if (isSamePerson()) tellDone(name, message, sending);
  } catch (error) {
    if (reasonOf(error)) sending.onRefused?.();
    if (isSamePerson()) tellFailed(name, error, sending);
  }
}
