import { useEffect, useId, useSyncExternalStore } from 'react';

/** `over` is what was saved when the entry was made. */
type Entry = { over: string | undefined; value: unknown };

const entries = new Map<string, Entry>();
const listeners = new Set<() => void>();

function subscribe(listener: () => void) {
  listeners.add(listener);
  return () => listeners.delete(listener);
}

function announce() {
  for (const listener of listeners) listener();
}

/** What was entered is its user's: all of it goes when they log out. */
export function forgetUnsent(name?: string) {
  if (name === undefined) entries.clear();
  else entries.delete(name);
  announce();
}

/**
 * Like `useState`, but a screen that is left and opened again finds what was entered there. It gives way as soon
 * as something else is saved. Without a name it ends with the screen.
 */
export function useUnsent<Value>(name: string | undefined, saved: Value) {
  const ownName = useId();
  const key = name ?? ownName;
  const over = JSON.stringify(saved);

  useEffect(() => () => void entries.delete(ownName), [ownName]);

  const valueIn = (entry: Entry | undefined) => (entry?.over === over ? (entry?.value as Value) : saved);
  const value = valueIn(useSyncExternalStore(subscribe, () => entries.get(key)));

  function set(change: Value | ((now: Value) => Value)) {
    const next = change instanceof Function ? change(valueIn(entries.get(key))) : change;
    entries.set(key, { over, value: next });
    announce();
  }
  return [value, set] as const;
}
