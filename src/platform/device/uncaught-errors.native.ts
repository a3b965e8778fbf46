/**
 * Puts the listener before the present handler, which still runs if the listener throws.
 */
export function onUncaughtError(listener: (error: unknown) => void): void {
  const previous = ErrorUtils.getGlobalHandler();
  ErrorUtils.setGlobalHandler((error, isFatal) => {
    try {
      listener(error);
    } finally {
      previous(error, isFatal);
    }
  });
}
