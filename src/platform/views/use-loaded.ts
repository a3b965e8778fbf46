import { useEffect, useState } from 'react';

/**
 * What `load` gives, once it has arrived. For decoration only: it is asked for after the screen has been drawn, and
 * after a failure it stays undefined.
 */
export function useLoaded<Value>(load: () => Promise<Value>): Value | undefined {
  const [loaded, setLoaded] = useState<{ load: typeof load; value: Value }>();

  useEffect(() => {
    let isWanted = true;
    const timer = setTimeout(() =>
      load().then(
        (value) => isWanted && setLoaded({ load, value }),
        () => {},
      ),
    );
    return () => {
      isWanted = false;
      clearTimeout(timer);
    };
  }, [load]);

  return loaded?.load === load ? loaded.value : undefined;
}
