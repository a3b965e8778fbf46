import { useEffect, useEffectEvent, useRef, useState } from 'react';
import { useLatest } from '@/helpers/use-latest';
import { useTimer } from '@/helpers/use-timeout';
import { AlgoliaManager } from '@/search/algolia-manager';
import type { MakeModelHit } from '@/search/listing-hit';
import { algoliaOperationMapper, type RequestOrigin } from '@/search/request-labels';

const PAUSE_BETWEEN_QUERIES_MS = 100;

type Suggestions = { hits: MakeModelHit[]; status: 'loading' | 'ready' | 'failed' | 'cleared' };

/** Why there are no suggestions. */
export type SuggestionNoticeProps = Pick<Suggestions, 'status'> & { onRetry: () => void };

const NONE_YET: Suggestions = { hits: [], status: 'loading' };

/** The makes and models that match a text; `firstText` is asked for at once. A failure leaves them as they are. */
export function useSuggestions(origin: RequestOrigin, firstText = '') {
  const [suggestions, setSuggestions] = useState(NONE_YET);
  const lastText = useRef(firstText);
  const latest = useLatest();
  const askedAt = useRef(Number.NEGATIVE_INFINITY);
  const timer = useTimer();

  /** A text that follows another closely waits for its turn, and is passed over if a third comes. */
  function suggestFor(text: string) {
    const isCurrent = latest.begin();
    lastText.current = text;
    setSuggestions((before) => (before.hits.length > 0 ? before : NONE_YET));
    const ask = async () => {
      askedAt.current = performance.now();
      const search = AlgoliaManager.sharedInstance;
      search.markUnsaved();
      const found = await search
        .fetchMakeModelListings(text, origin, algoliaOperationMapper.MAKES_MODELS_TRIMS_SEARCH)
        .catch(() => undefined);
      if (!isCurrent()) return;
      setSuggestions((before) =>
        found ? { hits: found, status: 'ready' } : { hits: before.hits, status: 'failed' },
      );
    };
    timer.start(ask, Math.max(askedAt.current + PAUSE_BETWEEN_QUERIES_MS - performance.now(), 0));
  }

  function clear() {
    latest.cancel();
    timer.cancel();
    setSuggestions({ hits: [], status: 'cleared' });
  }

  const begin = useEffectEvent(() => suggestFor(firstText));
  useEffect(() => begin(), []);

  const { hits, status } = suggestions;
  const notice: SuggestionNoticeProps | undefined =
    hits.length === 0 ? { status, onRetry: () => suggestFor(lastText.current) } : undefined;
  return { hits, notice, suggestFor, clear };
}
