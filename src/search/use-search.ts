import { useSyncExternalStore } from 'react';
import { AlgoliaManager } from './algolia-manager';

const subscribe = (reader: () => void) => AlgoliaManager.sharedInstance.subscribe(reader);

/** Follows one value of the search. `select` returns a field or a plain value, never a new list or record. */
export function useSearch<Value>(select: (search: AlgoliaManager) => Value): Value {
  return useSyncExternalStore(subscribe, () => select(AlgoliaManager.sharedInstance));
}
