import { useEffect, useState } from 'react';
import { AlgoliaManager } from '@/search/algolia-manager';
import { algoliaRequestOriginMapper } from '@/search/request-labels';
import { type FeaturedChip, getFeaturedChips } from './rules';

/** Undefined until the search service has answered; none when it has failed. It is asked once. */
export function useFeaturedChips() {
  const [chips, setChips] = useState<FeaturedChip[]>();

  useEffect(() => {
    AlgoliaManager.sharedInstance
      .fetchFeaturedListings(algoliaRequestOriginMapper.FEATURED_LISTING)
      .then(getFeaturedChips)
      .then(setChips, () => setChips([]));
  }, []);

  return chips;
}
