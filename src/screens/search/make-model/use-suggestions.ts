import { useEffect, useEffectEvent, useRef, useState } from 'react';
import { useLatest } from '@/helpers/use-latest';
import { useTimer } from '@/helpers/use-timeout';
import { AlgoliaManager } from '@/search/algolia-manager';
import type { MakeModelHit } from '@/search/listing-hit';
import { algoliaOperationMapper, type RequestOrigin } from '@/search/request-labels';

const PAUSE_BETWEEN_QUERIES_MS = 100;

/** The makes and models that match a text; `firstText` is asked for at once. A failure changes nothing. */
export function useSuggestions(origin: RequestOrigin, firstText = '') {
  const [hits, setHits] = useState<MakeModelHit[]>([]);
  const latest = useLatest();
  const askedAt = useRef(Number.NEGATIVE_INFINITY);
  const timer = useTimer();

  /** A text that follows another closely waits for its turn, and is passed over if a third comes. */
  function suggestFor(text: string) {
    const isCurrent = latest.begin();
    const ask = async () => {
      askedAt.current = performance.now();
      const found = await AlgoliaManager.sharedInstance
        .fetchMakeModelListings(text, origin, algoliaOperationMapper.MAKES_MODELS_TRIMS_SEARCH)
        .catch(() => undefined);
      if (found && isCurrent()) setHits(found);
    };
    timer.start(ask, Math.max(askedAt.current + PAUSE_BETWEEN_QUERIES_MS - performance.now(), 0));
  }

  function clear() {
    latest.cancel();
    timer.cancel();
    setHits([]);
  }

  const begin = useEffectEvent(() => suggestFor(firstText));
  useEffect(() => begin(), []);

  return { hits, suggestFor, clear };
}
