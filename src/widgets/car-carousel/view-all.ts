import { AnalyticsManager } from '@/analytics/analytics-manager';
import { AppConstants } from '@/constants/app-constants';
import { appScreens } from '@/constants/app-screens';
import { NavigationService } from '@/navigation/navigation-service';
import { storage } from '@/platform/device/storage';
import { AlgoliaManager } from '@/search/algolia-manager';
import type { CarId } from '@/store/lists/car-id';

export type WholeList = {
  /** The ids of the owner's whole list, of which the strip may show only the first. */
  listIds?: readonly CarId[];
  /** What "View all" opens, where that is more than `listIds`. */
  totalListIds?: readonly CarId[];
  tagLabel?: string;
  tagKey?: string;
  viewAllEvent?: string;
  /** Called before the list becomes the search. */
  refreshListings?: () => void;
};

/** Opens Browse with these cars in place of every filter. Finance mode stays as it is. */
export async function viewAll({
  listIds = [],
  totalListIds = [],
  tagLabel = '',
  tagKey = '',
  viewAllEvent,
  refreshListings,
}: WholeList) {
  const search = AlgoliaManager.sharedInstance;
  if (viewAllEvent) AnalyticsManager.sharedInstance.logFirebaseEvent(viewAllEvent);
  await storage.setItems(AppConstants.RECENT_SEARCHES_LOCAL_STORAGE_KEY, []);

  await search.startOver();
  const { isFinanceSelected } = search;
  refreshListings?.();
  search.isFinanceSelected = isFinanceSelected;

  const ids = totalListIds.length > 0 ? totalListIds : listIds;
  search.setGroupTagFilters([{ label: tagLabel, tagKey, ids, tags: ids.map((id) => `c-${id}`) }]);
  NavigationService.navigate(appScreens.browse, { REFRESH_FILTERS: 1 });
}
