import { useEffect, useRef, useState } from 'react';
import { logData } from '@/helpers/debug-helpers';
import { resetFinanceSelectedValues } from '@/helpers/market/finance';
import type { ScreenProps } from '@/navigation/route-params';
import { AlgoliaManager } from '@/search/algolia-manager';
import type { SearchFilters } from '@/search/search-filters';
import { SpecialAutoCreateAlertManager } from '@/search/special-auto-create-alert-manager';
import { calculateResultsCount, onFilterChange } from '@/store/action-creators';
import { useAppDispatch } from '@/store/hooks';
import { logSocialSearch } from '../events';
import { alertAbandoned } from './abandoned-search';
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
  const { settle } = useLiveCount(draft);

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
    settle();
    applyDraft(draft, sort);
    logSocialSearch();
    SpecialAutoCreateAlertManager.sharedInstance.updateFilterSelectedFromDeepLink(false);
    onBackPress();
  }

  async function clearFilters() {
    await resetFinanceSelectedValues().catch((error) => logData('The instalments were not forgotten', error));
    if (!navigation.isFocused()) return;
    settle();
    search.clearFilters();
    search.clearSortOrder();
    onBackPress();
  }

  return { isLoading, draft, onChange, sort, setSort, myLists, onApplyBtnPressed, clearFilters, onBackPress };
}

/** Counts each new draft. `settle` says that the buyer has decided; otherwise the last one counts as given up. */
function useLiveCount(draft: SearchFilters) {
  const dispatch = useAppDispatch();
  const opened = useRef(draft);
  const leave = useRef<() => void>(undefined);

  useEffect(() => {
    // Counting rewrites the record that it is given.
    const count = dispatch(calculateResultsCount({ ...draft }));
    leave.current = () => alertAbandoned(draft, opened.current, count);
  }, [dispatch, draft]);

  useEffect(() => () => leave.current?.(), []);

  return {
    settle() {
      leave.current = undefined;
    },
  };
}
