import { useEffect, useState } from 'react';
import type { ListingHit } from '@/search/listing-hit';

/** They fill the window. */
const FIRST_CARDS = 2;

/** A new search draws its first cards alone and the others a frame later, so that neither holds up a touch. */
export function useFirstCards(hits: readonly ListingHit[]) {
  const [drawn, setDrawn] = useState(hits);

  useEffect(() => {
    const frame = requestAnimationFrame(() => setDrawn(hits));
    return () => cancelAnimationFrame(frame);
  }, [hits]);

  const isFirstDrawing = drawn.length === 0 && hits.length > FIRST_CARDS;
  return { cars: isFirstDrawing ? hits.slice(0, FIRST_CARDS) : hits, isFirstDrawing };
}
