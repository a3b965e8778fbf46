import { useEffect, useEffectEvent, useState } from 'react';
import { logData } from '@/helpers/debug-helpers';
import { resetFinanceSelectedValues } from '@/helpers/market/finance';
import { useLatest } from '@/helpers/use-latest';
import type { ScreenProps } from '@/navigation/route-params';
import { AlgoliaManager } from '@/search/algolia-manager';
import type { SearchFilters } from '@/search/search-filters';
import { SpecialAutoCreateAlertManager } from '@/search/special-auto-create-alert-manager';
import { calculateResultsCount, onFilterChange } from '@/store/action-creators';
import { useAppDispatch, useAppSelector } from '@/store/hooks';
import { logSocialSearch } from '../events';
import { applyDraft } from './apply-draft';
import { type Edit, findSortOption, refreshGroupTags, toDraft } from './rules';
import { useMyLists } from './use-my-lists';

/** The form edits a copy of the search. Only Apply and "Clear all" change the search itself. */
export function useFilterAd({ navigation }: ScreenProps<'filter'>) {
  const dispatch = useAppDispatch();
  const search = AlgoliaManager.sharedInstance;
  const [draft, setDraft] = useState(() => toDraft(search));
  const [sort, setSort] = useState(() => findSortOption(search));
  const [isLoading, setLoading] = useState(true);

  const onChange = (edit: Edit) => setDraft((before) => ({ ...before, ...edit }));
  const myLists = useMyLists((lists) =>
    setDraft((before) => {
      const groupTags = refreshGroupTags(before.groupTags, lists);
      return groupTags === before.groupTags ? before : { ...before, groupTags };
    }),
  );
  useLiveCount(draft);

  useEffect(() => {
    AlgoliaManager.sharedInstance.markUnsaved();
    // The list reloads when the signal rises.
    dispatch(onFilterChange(false));
    // The screen shows first; its many sections follow a frame later.
    const frame = requestAnimationFrame(() => setLoading(false));
    return () => cancelAnimationFrame(frame);
  }, [dispatch]);

  function onBackPress() {
    dispatch(onFilterChange(true));
    if (navigation.isFocused()) navigation.goBack();
  }

  function onApplyBtnPressed() {
    applyDraft(draft, sort);
    logSocialSearch();
    SpecialAutoCreateAlertManager.sharedInstance.updateFilterSelectedFromDeepLink(false);
    onBackPress();
  }

  async function clearFilters() {
    await resetFinanceSelectedValues().catch((error) => logData('The instalments were not forgotten', error));
    if (!navigation.isFocused()) return;
    search.clearFilters();
    search.clearSortOrder();
    onBackPress();
  }

  return { isLoading, draft, onChange, sort, setSort, myLists, onApplyBtnPressed, clearFilters, onBackPress };
}

/** Counts each new draft. One that finds nothing becomes the last search, for the automatic alert. */
function useLiveCount(draft: SearchFilters) {
  const dispatch = useAppDispatch();
  const makeModelListing = useAppSelector((state) => state.buyerProps.listMakeModel);
  const latest = useLatest();

  const calculateFiltersCount = useEffectEvent(async (filters: SearchFilters) => {
    const isCurrent = latest.begin();
    // Counting rewrites the record that it is given.
    const count = await dispatch(calculateResultsCount({ ...filters }));
    if (count !== 0 || !isCurrent()) return;
    const recentSearch = AlgoliaManager.sharedInstance.prepareRecentSearchObject({
      ...filters,
      selectedSearchSuggestion: '',
    });
    SpecialAutoCreateAlertManager.sharedInstance.updateLastSearch({
      recentSearch,
      saveImmediately: true,
      makeModelListing,
    });
  });
  useEffect(() => {
    calculateFiltersCount(draft);
  }, [draft]);
}
