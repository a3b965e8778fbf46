import { hasSameCriteria } from '@/search/alerts/same-search';
import { AlgoliaManager } from '@/search/algolia-manager';
import type { SearchFilters } from '@/search/search-filters';
import { SpecialAutoCreateAlertManager } from '@/search/special-auto-create-alert-manager';
import { StateStore } from '@/store/state-store';

/** The buyer leaves the form without applying what he has chosen. If it finds no car, he hears when one comes. */
export async function alertAbandoned(
  draft: SearchFilters,
  opened: SearchFilters,
  count: Promise<number | undefined>,
) {
  if (hasSameCriteria(draft, opened) || (await count) !== 0) return;
  SpecialAutoCreateAlertManager.sharedInstance.updateLastSearch({
    recentSearch: AlgoliaManager.sharedInstance.prepareRecentSearchObject({
      ...draft,
      selectedSearchSuggestion: '',
    }),
    saveImmediately: true,
    makeModelListing: StateStore.getState().buyerProps.listMakeModel,
  });
}
