import { useEffect, useEffectEvent, useState } from 'react';
import { AppConstants } from '@/constants/app-constants';
import { useLatest } from '@/helpers/use-latest';
import { getGroupTags } from '@/links/group-tags';
import { AlgoliaManager } from '@/search/algolia-manager';
import type { GroupTag } from '@/search/search-filters';
import { useAppSelector } from '@/store/hooks';

/** Those of the buyer's own lists that have cars, as they are when the form opens. */
export function useMyLists(onLoaded: (myLists: GroupTag[]) => void) {
  const [myLists, setMyLists] = useState<GroupTag[]>([]);
  const hasRecommended = useAppSelector((state) => state.buyerProps.listRecommended.length > 0);
  const latest = useLatest();

  const load = useEffectEvent(async () => {
    const isCurrent = latest.begin();
    // A link can search the recommended cars before the store has them.
    const isSearched = AlgoliaManager.sharedInstance.groupTags[0]?.tagKey === AppConstants.RECOMMENDED_TAG;
    const names = [...(hasRecommended || isSearched ? ['recommended'] : []), 'favorites', 'recent'];
    const lists = (await Promise.all(names.map(getGroupTags))).flat();
    if (!isCurrent() || (lists.length === 0 && !AlgoliaManager.sharedInstance.isMyListSelected())) return;
    setMyLists(lists);
    onLoaded(lists);
  });
  useEffect(() => {
    load();
  }, []);

  return myLists;
}
