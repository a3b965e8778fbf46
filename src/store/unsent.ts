import { useEffect, useId, useSyncExternalStore } from 'react';

/** `over` is what was saved when the entry was made. */
type Entry = { over: string | undefined; value: unknown };

const entries = new Map<string, Entry>();
/** The names whose screens are open. */
const open = new Set<string>();
const listeners = new Set<() => void>();

function subscribe(listener: () => void) {
  listeners.add(listener);
  return () => listeners.delete(listener);
}

function announce() {
  for (const listener of listeners) listener();
}

export function forgetUnsent(...names: string[]) {
  for (const name of names) entries.delete(name);
  announce();
}

/** Of a text that was sent. One that was typed since stays. */
export function forgetSent(name: string, text: string) {
  if (String(entries.get(name)?.value).trim() === text.trim()) forgetUnsent(name);
}

/** What was entered is its user's. With their session it goes, but for what stands on an open screen. */
export function forgetLeftUnsent() {
  forgetUnsent(...[...entries.keys()].filter((name) => !open.has(name)));
  return [...entries.keys()];
}

/**
 * Like `useState`, but a screen that is left and opened again finds what was entered there. It gives way as soon
 * as something else is saved: `meaning` tells, for a value that may come back written in another way. Without a name
 * it ends with the screen.
 */
export function useUnsent<Value>(name: string | undefined, saved: Value, meaning: unknown = saved) {
  const ownName = useId();
  const key = name ?? ownName;
  const over = JSON.stringify(meaning);

  useEffect(() => () => void entries.delete(ownName), [ownName]);
  useEffect(() => {
    open.add(key);
    return () => void open.delete(key);
  }, [key]);

  const valueIn = (entry: Entry | undefined) => (entry?.over === over ? (entry?.value as Value) : saved);
  const value = valueIn(useSyncExternalStore(subscribe, () => entries.get(key)));

  function set(change: Value | ((now: Value) => Value)) {
    const next = change instanceof Function ? change(valueIn(entries.get(key))) : change;
    entries.set(key, { over, value: next });
    announce();
  }
  return [value, set] as const;
}
