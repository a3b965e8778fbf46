import { useState } from 'react';

/** The thumbs' values: the owner's whenever it hands over a new array, in between those of the last move. */
export function useHeldRange(range: readonly number[]) {
  const [given, setGiven] = useState(range);
  const [values, hold] = useState(range);
  if (range !== given) {
    setGiven(range);
    hold(range);
  }
  return [values, hold] as const;
}
