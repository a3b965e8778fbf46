/*
 * Keeps the search text and filters the categories by it on each render. An empty result counts as
 * nothing found only after the first three seconds.
 */
import { useState } from 'react';
import { animateNextLayout } from '@/components/motion';
import { isRTL } from '@/config/language';
import { useTimeout } from '@/helpers/use-timeout';
import type { FeatureCategory } from '@/network/operations/car-extras';
import { searchFilterFunction } from './rules';

const START_UP_MS = 3000;

export function useFeatureSearch(allCategories: readonly FeatureCategory[]) {
  const [searchText, setSearchText] = useState('');
  const [isStartingUp, setStartingUp] = useState(true);
  const categories = searchFilterFunction(allCategories, searchText);

  useTimeout(() => setStartingUp(false), START_UP_MS);

  return {
    searchText,
    categories,
    hasFoundNothing: categories.length === 0 && !isStartingUp,

    search(text: string) {
      // Has to come before the state change, since it prepares the layout which that change brings
      // about.
      if (!isRTL()) animateNextLayout();
      setSearchText(text);
    },
  };
}
