import { FirebaseManager } from '@/config/firebase-manager';
import { AppConstants } from '@/constants/app-constants';
import { appScreens } from '@/constants/app-screens';
import { logData } from '@/helpers/debug-helpers';
import { NavigationService } from '@/navigation/navigation-service';
import { storage } from '@/platform/device/storage';
import { AlgoliaManager } from '@/search/algolia-manager';
import type { SavedSearch } from '@/search/saved-search';
import type { SearchFilters } from '@/search/search-filters';
import { SpecialAutoCreateAlertManager } from '@/search/special-auto-create-alert-manager';
import { setReloadListingsFlag } from '@/store/action-creators';
import { StateStore } from '@/store/state-store';
import type { MakeTile } from '@/widgets/makes-filter/makes-filter';

/** The list records the search when it asks for its first page. */
function openListing() {
  SpecialAutoCreateAlertManager.sharedInstance.updateFilterSelectedFromDeepLink(false);
  AlgoliaManager.sharedInstance.addFilters();
  NavigationService.navigate(appScreens.browse, { REFRESH_FILTERS: 1 });
}

/** Replaces the current search. The buyer's payment mode and the sort stay. */
export async function searchFor(filters: Partial<SearchFilters>) {
  const search = AlgoliaManager.sharedInstance;
  await search.startOver();
  Object.assign(search, filters);
  openListing();
}

/** An earlier search brings its own payment mode. */
export function searchAgain(earlier: SavedSearch) {
  const search = AlgoliaManager.sharedInstance;
  search.clearFilters();
  search.setFiltersObj(earlier);
  openListing();
}

export function applyMakesFilter({ anyMake, en_name }: MakeTile) {
  const make = FirebaseManager.sharedInstance.getTranslatedValue(en_name, 'makes');
  searchFor(anyMake ? {} : { makeModelTags: [make] });
}

/** Browse finds the mark, and opens its search for a make or model. */
export async function openMakeSearch() {
  AlgoliaManager.sharedInstance.clearFilters();
  StateStore.dispatch(setReloadListingsFlag(true));
  await storage.set(AppConstants.OPEN_SEARCH_SCREEN_FOR_MAKE, '1').catch((error) => logData('Home', error));
  NavigationService.navigate(appScreens.browse);
}
