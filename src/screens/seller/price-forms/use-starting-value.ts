import { useState } from 'react';

/** A form's value. It starts again whenever a reload brings another start. */
export function useStartingValue<Value>(start: Value) {
  const [startedFrom, setStartedFrom] = useState(start);
  const [value, setValue] = useState(start);
  if (!Object.is(start, startedFrom)) {
    setStartedFrom(start);
    setValue(start);
  }
  return [value, setValue] as const;
}
