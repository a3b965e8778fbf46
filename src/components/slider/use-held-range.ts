import { useState } from 'react';

/** The thumbs' values: the owner's whenever it hands over a new array, in between those of the last move. */
export function useHeldRange(range: readonly number[]) {
  const [moved, setMoved] = useState({ from: range, values: range });
  const values = moved.from === range ? moved.values : range;
  return [values, (next: readonly number[]) => setMoved({ from: range, values: next })] as const;
}
