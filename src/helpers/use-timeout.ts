import { useEffect, useEffectEvent, useState } from 'react';

/** Acts once, `delayMs` after `isRunning` has become true, unless it turns false or the view goes first. */
export function useTimeout(action: () => void, delayMs: number, isRunning = true) {
  const act = useEffectEvent(action);

  useEffect(() => {
    if (!isRunning) return;
    const timeout = setTimeout(() => act(), delayMs);
    return () => clearTimeout(timeout);
  }, [delayMs, isRunning]);
}

function createTimer() {
  let timeout: ReturnType<typeof setTimeout> | undefined;
  const cancel = () => clearTimeout(timeout);

  function start(action: () => void, delayMs: number) {
    cancel();
    timeout = setTimeout(action, delayMs);
  }

  return { start, cancel };
}

/** A timer for handlers to start. A new start replaces the one that waits, and it ends with its view. */
export function useTimer() {
  const [timer] = useState(createTimer);
  useEffect(() => timer.cancel, [timer]);
  return timer;
}
