import { AppConstants } from '@/constants/app-constants';
import type { SavedSearch } from '@/search/saved-search';
import type { FeaturedList } from './params';

/** What the further pages are asked with. A fixed list of cars has none. */
export const filterOf = ({ filters, index = 0, isDeepLinked }: FeaturedList) =>
  isDeepLinked ? undefined : (filters ?? AppConstants.FEATURED_FILTERS_ARRAY[index]);

/** The search that finds the same cars. Only the lists of a single badge have one. */
export function searchOf(list: FeaturedList): SavedSearch | null {
  const filter = filterOf(list);
  const entry = AppConstants.ACTIVE_BADGES.find(({ algoliaIndex }) => algoliaIndex === filter);
  return entry ? { badges: [entry.badge] } : null;
}
