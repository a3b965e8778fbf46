import { useState } from 'react';

/** A form's value. It starts again whenever a reload brings another start, but for a choice that still `holds`. */
export function useStartingValue<Value>(start: Value, holds: (chosen: Value) => boolean = () => false) {
  const [startedFrom, setStartedFrom] = useState(start);
  const [value, setValue] = useState(start);
  if (!Object.is(start, startedFrom)) {
    setStartedFrom(start);
    if (Object.is(value, startedFrom) || !holds(value)) setValue(start);
  }
  return [value, setValue] as const;
}
