/*
 * Translates a listings address into filters on the shared search. The path is read first for
 * make, model, year and city, then the query is laid over it, and `addFilters` closes the
 * sequence. Existing filters are not cleared here, so a caller who wants a new search clears them
 * beforehand.
 */
import { logData } from '@/helpers/debug-helpers';
import { getFilteredCityDetails } from '@/helpers/market/cities';
import { AlgoliaManager } from '@/search/algolia-manager';
import { storeFinanceChoices } from '@/search/finance-preferences';
import type { SearchState } from '@/search/search-state';
import { getMakeModalString, parseLocation, parseMakeModelUrl, parseShortUrl } from './address-parts';
import { getGroupTags } from './group-tags';
import { isMakeModelUrl, isSearchedQuery, isShortUrl } from './page-kinds';
import { filtersOf, financeChoicesOf, isPlainValue, readQuery, sortOf, wholeNumber } from './query-filters';

/** The site writes a query into a path with these. */
export const undoSiteEscapes = (url: string) =>
  url.replaceAll('___', '&').replaceAll('---', '?').replaceAll('_-_', '#');

function readPath(url: string) {
  if (!isShortUrl(url)) return { tag: isMakeModelUrl(url) ? parseMakeModelUrl(url) : '', year: undefined };
  const { make, model, year } = parseShortUrl(url);
  return { tag: getMakeModalString(make, model), year: wholeNumber(year) };
}

/** Adds what a listings address asks for to the current search. */
export async function setUsedCarsFiltersFromUrl(escapedUrl: string) {
  const search = AlgoliaManager.sharedInstance;
  const url = undoSiteEscapes(escapedUrl);
  const { tag, year } = readPath(url);
  const location = parseLocation(url);

  if (isPlainValue(tag)) search.addToTagFilters(tag);
  if (location) {
    const { cityId, cityName } = getFilteredCityDetails(location);
    search.currentCityId = cityId.map(String);
    search.currentCity = cityName;
  }
  // One year sets both ends of the range: "2020-price" finds cars of 2020 only.
  if (year) {
    search.yearMinValue = year;
    search.yearMaxValue = year;
  }
  // Runs after the path, so the query wins: "dubai" with `cities=1,6` searches ids 1 and 6 but
  // keeps the name Dubai.
  if (isSearchedQuery(url)) await setSearchParameters(url, search);
  search.addFilters();
}

/** A query that cannot be read changes nothing. */
export async function setSearchParameters(url: string, target: SearchState) {
  try {
    // An odd pair or a broken escape throws here, before `target` has been touched.
    const query = readQuery(url);
    const finance = financeChoicesOf(query);
    const sort = sortOf(query);
    const listName = query.get('list');

    Object.assign(target, filtersOf(query), finance);
    if (Object.keys(finance).length > 0) target.isFinanceSelected = true;
    // Compared with undefined because a down payment of 0 is a real choice.
    if (finance.downPayment !== undefined) target.isDownPaymentChosen = true;
    if (sort) target.sortOrderSelected(sort.sortType, sort.selectedIndex);
    if (listName) target.setGroupTagFilters(await getGroupTags(listName));
    await storeFinanceChoices(finance);
  } catch (error) {
    logData('error in url parsing', error);
  }
}
