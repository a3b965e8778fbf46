/*
 * Asks the search service for the featured listings once on mounting and turns the replies into
 * chips.
 */
import { useEffect, useState } from 'react';
import { loadUntilThere } from '@/platform/device/next-return';
import { AlgoliaManager } from '@/search/algolia-manager';
import { algoliaRequestOriginMapper } from '@/search/request-labels';
import { type FeaturedChip, getFeaturedChips } from './rules';

/** Undefined until the search service has answered; none while it has failed. It answers once. */
export function useFeaturedChips() {
  const [chips, setChips] = useState<FeaturedChip[]>();

  useEffect(() => {
    const { FEATURED_LISTING } = algoliaRequestOriginMapper;
    async function load() {
      const replies = await AlgoliaManager.sharedInstance.fetchFeaturedListings(FEATURED_LISTING);
      setChips(getFeaturedChips(replies));
    }
    // A failure gives an empty array instead of leaving undefined, so the row of chips disappears
    // rather than showing placeholders for good.
    void loadUntilThere(load).then((failure) => failure && setChips([]));
  }, []);

  return chips;
}
