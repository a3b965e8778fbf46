import { useEffect, useState } from 'react';
import { loadUntilThere } from '../device/next-return';

/**
 * What `load` gives, once it has arrived. For decoration only: it is asked for after the screen has been drawn, and
 * after a failure when the user returns.
 */
export function useLoaded<Value>(load: () => Promise<Value>): Value | undefined {
  const [loaded, setLoaded] = useState<{ load: typeof load; value: Value }>();

  useEffect(() => {
    let isWanted = true;
    async function ask() {
      if (!isWanted) return;
      const value = await load();
      if (isWanted) setLoaded({ load, value });
    }
    const timer = setTimeout(() => loadUntilThere(ask));
    return () => {
      isWanted = false;
      clearTimeout(timer);
    };
  }, [load]);

  return loaded?.load === load ? loaded.value : undefined;
}
