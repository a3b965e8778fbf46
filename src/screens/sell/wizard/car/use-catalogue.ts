/*
 * Searches the makes, or the models of one make, for the steps that list them. useNames holds the
 * query, the names and the failure flag, and runs a search with no text on its own after mounting;
 * later searches come from the step. useModels also keeps the body types and trims from its first
 * successful fetch, which kindsOf then looks up for the chosen model.
 */
import { useEffect, useEffectEvent, useRef, useState } from 'react';
import { logData } from '@/helpers/debug-helpers';
import { useLatest } from '@/helpers/use-latest';
import { AlgoliaManager } from '@/search/algolia-manager';
import type { ModelCatalogue } from '@/search/sell-catalogue';

type Kinds = Pick<ModelCatalogue, 'bodyTypeList' | 'bodyTypeTrimList'>;

/** The names that match a search text. Those that were there stay until others come. */
function useNames(fetchNames: (query: string) => Promise<string[]>) {
  const latest = useLatest();
  const [query, setQuery] = useState('');
  const [names, setNames] = useState<string[]>();
  const [hasFailed, setFailed] = useState(false);

  // Whether the search is still current is asked after the wait, so a late answer to an older text
  // cannot replace newer names. A failure sets the flag but leaves the names in place.
  async function search(text: string) {
    const isCurrent = latest.begin();
    setQuery(text);
    setFailed(false);
    try {
      const found = await fetchNames(text);
      if (isCurrent()) setNames(found);
    } catch (error) {
      logData('The catalogue did not come', error);
      if (isCurrent()) setFailed(true);
    }
  }

  // A frame later, so that the step shows first.
  const searchAll = useEffectEvent(() => search(''));
  useEffect(() => {
    // Unmounting before the frame comes cancels the search.
    const frame = requestAnimationFrame(() => searchAll());
    return () => cancelAnimationFrame(frame);
  }, []);

  return { query, names, hasFailed, search };
}

export type NameSearch = ReturnType<typeof useNames>;

export function useMakes() {
  return useNames(async (query) => {
    const makes = await AlgoliaManager.sharedInstance.fetchMakes(query, true);
    return makes.map(({ value }) => value);
  });
}

export function useModels(make = '') {
  // A ref is enough, since nothing is drawn from it: kindsOf reads it when a model is picked.
  const kinds = useRef<Kinds>(undefined);

  const models = useNames(async (query) => {
    const manager = AlgoliaManager.sharedInstance;
    const filters = [`make:${make}`];
    // No model is offered before its body types and trims are known.
    if (!kinds.current) {
      // If this fetch throws, the ref stays unset and the next search tries again. With no text
      // the list it brings is already the answer; with text a second request does the matching.
      const { modelList, ...rest } = await manager.fetchModels(filters);
      kinds.current = rest;
      if (!query) return modelList.map(({ model }) => model);
    }
    return (await manager.fetchModelsWhileSearching(query, filters)).map(({ model }) => model);
  });

  // Falls back to empty values for an unknown model, so the caller need not check for undefined.
  const kindsOf = (model: string) => ({
    bodyTypeList: kinds.current?.bodyTypeList[`${make}-${model}`] ?? [],
    bodyTypeTrimList: kinds.current?.bodyTypeTrimList ?? {},
  });

  return { models, kindsOf };
}
