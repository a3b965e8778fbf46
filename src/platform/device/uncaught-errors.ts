/** Hears every uncaught error before the handling that was there already. */
export function onUncaughtError(listener: (error: unknown) => void): void {
  window.addEventListener('error', (event) => listener(event.error ?? event.message));
  window.addEventListener('unhandledrejection', (event) => listener(event.reason));
}
