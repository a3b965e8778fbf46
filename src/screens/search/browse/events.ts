/*
 * Turns one arrived page of search results into events for Firebase, MoEngage, CAPI and the FB
 * log. Only logPageReceived is exported; useListings calls it once the new page has joined the
 * list, and it hands the whole list so far to the helpers below. The cars come in as arguments,
 * but filters, years, city and search text are read from the shared AlgoliaManager at that moment.
 * A call made after the search has changed would therefore describe the wrong search.
 */
import { AnalyticsEventNames } from '@/analytics/analytics-event-names';
import { AnalyticsManager } from '@/analytics/analytics-manager';
import { CapiManager } from '@/analytics/capi-manager';
import { CarInfoManager } from '@/analytics/car-info-manager';
import { getCityName } from '@/analytics/event-parameters';
import { MoEngageEventNames } from '@/analytics/moengage-event-names';
import { MoEngageManager } from '@/analytics/moengage-manager';
import { AlgoliaManager } from '@/search/algolia-manager';
import type { ListingHit } from '@/search/listing-hit';
import { SpecialAutoCreateAlertManager } from '@/search/special-auto-create-alert-manager';
import { StateStore } from '@/store/state-store';

type Cars = readonly ListingHit[];

const CARS_NAMED_AS_VIEWED = 3;
const CARS_NAMED_AS_FOUND = 12;

const inspectionIdsOf = (cars: Cars) => cars.map((car) => car.inspectionID);

/** Everything that analytics is told when a page has arrived. `allCars` includes the page's own. */
export function logPageReceived({ page, cars, allCars }: { page: number; cars: Cars; allCars: Cars }) {
  const analytics = AnalyticsManager.sharedInstance;

  if (page > 0 && AlgoliaManager.sharedInstance.isFiltersSelected()) {
    analytics.logFirebaseEvent(AnalyticsEventNames.FILTER_EVENT, { resultsCount: cars.length });
  }
  // These two run for each page, not just the first, and get the whole list. With 20 cars on each
  // of two pages, the second call passes 40.
  saveLastSearch(allCars);
  logListingViewed(allCars);
  if (allCars.length === 0) analytics.logFirebaseEvent(AnalyticsEventNames.NO_RESULTS_FOUND_EVENT_TRIGGERED);
  if (page === 0) logEventForSearchItemSearched(allCars);
}

/**
 * Only the first car is needed. It is undefined for an empty list, and that alone selects the
 * no-result event and makes saveImmediately true.
 */
function saveLastSearch([firstCar]: Cars) {
  const search = AlgoliaManager.sharedInstance;
  const engagement = MoEngageManager.sharedInstance;
  // The years use `||`, so a bound of 0 is sent as an empty string, just like a missing one.
  const params = {
    car: search.selectedSearchSuggestion,
    city: getCityName(search.currentCityId[0]) ?? '',
    min_year: search.yearMinValue || '',
    max_year: search.yearMaxValue || '',
  };

  if (search.getFiltersCount() > 0) {
    const lastSearch = CarInfoManager.sharedInstance.setLastSearch(firstCar, params.city, params.car);
    engagement.setCustomUserProperties({ last_search: lastSearch });
    engagement.trackEvent(MoEngageEventNames.MoE_CAR_LISTING_FILTERED, params);
    AnalyticsManager.sharedInstance.logFirebaseEvent(MoEngageEventNames.MoE_CAR_LISTING_FILTERED, params);
    SpecialAutoCreateAlertManager.sharedInstance.updateLastSearch({
      saveImmediately: !firstCar,
      makeModelListing: StateStore.getState().buyerProps.listMakeModel,
    });
  }
  if (!firstCar) engagement.trackEvent(MoEngageEventNames.MoE_NO_RESULT_FOUND_EVENT, params);
}

function logListingViewed(cars: Cars) {
  const inspectionIds = inspectionIdsOf(cars);
  // For cars 1 to 5, ProductID is "1,2,3", while CAPI gets all five ids. A shorter list names what
  // it has.
  const params = {
    listing_mode: AlgoliaManager.sharedInstance.isFinanceSelected ? 'finance' : 'cash',
    ProductID: inspectionIds.slice(0, CARS_NAMED_AS_VIEWED).join(','),
  };

  AnalyticsManager.sharedInstance.logFirebaseEvent(AnalyticsEventNames.Car_Listing_Viewed, params);
  MoEngageManager.sharedInstance.trackEvent(MoEngageEventNames.MoE_CAR_LISTING_VIEWED, params);
  CapiManager.trackEvent(AnalyticsEventNames.Car_Listing_Viewed, { inspectionId: inspectionIds });
}

function logEventForSearchItemSearched(cars: Cars) {
  const searchText = AlgoliaManager.sharedInstance.getSearchText();
  // A single character is not yet counted as a search: "a" has length 1 and stops here, "ab" goes
  // on.
  if (searchText.length <= 1) return;

  const analytics = AnalyticsManager.sharedInstance;
  const inspectionIds = inspectionIdsOf(cars.slice(0, CARS_NAMED_AS_FOUND));
  analytics.logFirebaseEvent(AnalyticsEventNames.VIEW_SEARCH_RESULTS_EVENT, {
    item_id: inspectionIds.join(','),
    search_term: searchText,
  });
  // A missing id becomes "0", so 7 and undefined give ["7","0"] and the positions are kept.
  analytics.logFBEvent('fb_mobile_search', false, {
    fb_content_id: JSON.stringify(inspectionIds.map((id) => String(id ?? 0))),
  });
}
