/*
 * Queues the alerts that the app draws itself: the oldest is current until `close` removes it and
 * tells the subscribers.
 */
import type { AlertRequest, Alerts } from './alert-types';

const waiting: AlertRequest[] = [];
const listeners = new Set<() => void>();

function announce() {
  for (const listener of listeners) listener();
}

export const alert: Alerts = {
  show(request) {
    waiting.push(request);
    announce();
  },
  current: () => waiting[0],
  close(button) {
    // Taken off before its handler runs, so that an alert which the handler shows can be current
    // at once.
    const closed = waiting.shift();
    announce();
    if (button) button.onPress?.();
    else closed?.onDismiss?.();
  },
  subscribe(listener) {
    listeners.add(listener);
    return () => listeners.delete(listener);
  },
};
