import { AppConstants } from '@/constants/app-constants';
import { getBadgeIndex } from '@/helpers/market/badges';
import { isIOS } from '@/helpers/system';
import type { SearchState } from '@/search/search-state';

/** Whether the sort is another than "Trending", with which every search starts. */
export function isSortChosen(search: SearchState) {
  return (
    (search.isSortFiltersSelected() && search.sortType !== 'trending_latest') || search.sortOrder === 'desc'
  );
}

/** The bar comes later than it goes, so that it does not flicker at one offset. */
export function isCollapsingBarShown(wasShown: boolean, offset: number) {
  return wasShown ? offset >= (isIOS() ? 130 : 135) : offset > 195;
}

/** A chip for each enabled badge that some car carries. `replies` has one entry for each of those badges. */
export function getFeaturedChips(replies: readonly { hits: readonly unknown[] }[]) {
  return replies.flatMap(({ hits }, at) => {
    const place = getBadgeIndex(at) ?? -1;
    const badge = AppConstants.ACTIVE_BADGES[place];
    if (!badge || hits.length === 0) return [];
    return {
      badgeType: badge.badge,
      title: badge.label,
      imageInfo: AppConstants.FEATURED_ICONS_ARRAY[place],
    };
  });
}

export type FeaturedChip = ReturnType<typeof getFeaturedChips>[number];
