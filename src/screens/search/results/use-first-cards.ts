import { useEffect, useState } from 'react';
import type { ListingHit } from '@/search/listing-hit';

/** They fill the window. */
const FIRST_CARDS = 2;

/** The next ones, just below it, come one by one. */
const SINGLE_CARDS = 2;

/** A new search draws its cards over a few frames, so that none of them holds up a touch. */
export function useFirstCards(hits: readonly ListingHit[]) {
  const [singles, setSingles] = useState(0);
  const isEmpty = hits.length === 0;

  useEffect(() => {
    if (isEmpty) return setSingles(0);
    if (singles === SINGLE_CARDS) return;
    const frame = requestAnimationFrame(() => setSingles(singles + 1));
    return () => cancelAnimationFrame(frame);
  }, [isEmpty, singles]);

  const count = FIRST_CARDS + singles;
  const isFirstDrawing = singles < SINGLE_CARDS && hits.length > count;
  return { cars: isFirstDrawing ? hits.slice(0, count) : hits, isFirstDrawing };
}
