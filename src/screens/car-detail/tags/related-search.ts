/*
 * Turns a tapped tag into a new search on the shared search object and then shows the list. The
 * old filters are cleared first, then the city and either the make and model or the whole query
 * are set, and the filters are applied before the list is told to reload.
 */
import { appScreens } from '@/constants/app-screens';
import { createLatest } from '@/helpers/latest';
import { getFilteredCityDetails } from '@/helpers/market/cities';
import { setSearchParameters } from '@/links/listing-filters';
import { NavigationService } from '@/navigation/navigation-service';
import { AlgoliaManager } from '@/search/algolia-manager';
import { clearAllFilters, setReloadListingsFlag } from '@/store/action-creators';
import { StateStore } from '@/store/state-store';
import { readTagLocation } from './rules';

type CarPage = { isFocused(): boolean; goBack(): void };

const latestTag = createLatest();

/** Replaces the search by the tag's, and leaves the car's page for the list. */
export async function searchRelatedCars(location: string, carPage: CarPage) {
  StateStore.dispatch(clearAllFilters());
  const wanted = readTagLocation(location);
  if (!wanted) return;

  const isCurrent = latestTag.begin();
  const search = AlgoliaManager.sharedInstance;
  // A query may count on the stored finance choices.
  await search.clearFilters();
  // A later tap may have begun during the wait; the older one must stop here, before it writes its
  // city into the search they share.
  if (!isCurrent()) return;

  const { cityId, cityName } = getFilteredCityDetails(wanted.city);
  search.currentCityId = cityId.map(String);
  search.currentCity = cityName;
  search.addToTagFilters(wanted.makeModel);
  if (wanted.query) await setSearchParameters(wanted.query, search);
  if (!isCurrent()) return;
  search.addFilters();

  StateStore.dispatch(setReloadListingsFlag(true));
  if (!carPage.isFocused()) return;
  carPage.goBack();
  NavigationService.navigate(appScreens.browse);
}
