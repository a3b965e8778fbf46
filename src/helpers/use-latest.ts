import { useEffect, useState } from 'react';
import { createLatest, type Latest } from './latest';

/** `createLatest` for a screen: leaving it drops what is under way. */
export function useLatest(): Latest {
  const [latest] = useState(createLatest);
  useEffect(() => latest.cancel, [latest]);
  return latest;
}
