/*
 * Checks how a stored alert is read back into a saved search. Each example changes a few members
 * of an alert that filters nothing, and names the members of the search that should follow.
 */
import { FirebaseManager } from '@/config/firebase-manager';
import type { StoredAlert } from '@/network/operations/alerts';
import { settings } from '@/platform/settings';
import type { SavedSearch } from '@/search/saved-search';
import { createAlgoliaObjectFromFilter } from './alert-to-search';

/**
 * The three lists are present but set no limit. If one were missing, the alert would count as
 * incomplete.
 */
const unfiltered: StoredAlert = { criteriaId: 1, makeModels: 'all', fuelType: [], bodyStyles: 'all' };
const convert = (changes: Partial<StoredAlert>) =>
  createAlgoliaObjectFromFilter({ ...unfiltered, ...changes });

// Region and configuration are shared by the tests, and one of them switches to KSA, so both are
// set anew.
beforeEach(() => {
  settings.region = 'uae';
  FirebaseManager.sharedInstance.updateObjectWithLocal();
  Object.assign(FirebaseManager.sharedInstance.remoteConfig, {
    allowed_cities: [{ id: 3, name: 'Dubai', trans: 'city_dubai' }],
  });
});

// Monthly amounts turn into thousands: 3500 gives 3.5, while the price range stays at its default.
// The city list ['3'] reads as "3" and finds Dubai; [3, 6] reads as "3,6", finds no city and is
// named after the country.
test.each<[Partial<StoredAlert>, SavedSearch]>([
  [
    { maxPrice: 0 },
    {
      makeModelTags: [],
      bodyTypes: [],
      currentCityId: 0,
      priceMaxValue: 300_000,
      alert: false,
      isSaved: true,
    },
  ],
  [
    { makeModels: 'Toyota:Land Cruiser,Nissan,Mercedes:G Class AMG' },
    { makeModelTags: ['toyota land-cruiser', 'nissan', 'mercedes g-class amg'] },
  ],
  [
    { bodyStyles: 'SUV_Sedan', fuelType: ['DIESEL'], transmissionType: 'manual', is_active: 1 },
    { bodyTypes: ['SUV', 'Sedan'], fuelType: ['Diesel'], transmissionType: 'transmission_2', alert: true },
  ],
  [
    { monthlyPrice: 1, minPrice: '2000', maxPrice: 3500 },
    { isFinanceSelected: true, emiSelectedMinValue: 2, emiSelectedMaxValue: 3.5, priceMinValue: 0 },
  ],
  [
    { bodyStyles: '', makeModels: '' },
    { bodyTypes: [], makeModelTags: [] },
  ],
  [{ cityId: ['3'] }, { currentCity: 'All cities in Dubai', currentCityTranslationKey: 'city_dubai' }],
  [{ cityId: [3, 6] }, { currentCity: 'All cities in UAE', currentCityId: [3, 6] }],
  [{ features: ['GCCspecs=1'] }, { features: ['GCCspecs=1'] }],
])('the alert %j', (alert, search) => {
  // toMatchObject ignores members that an example does not name, but compares the arrays it does
  // name in full.
  expect(convert(alert)).toMatchObject(search);
});

test('in KSA, Gulf specifications take in the Saudi ones', () => {
  settings.region = 'ksa';
  const both = ['GCCspecs=1', 'GCCspecs=6'];

  expect(convert({ features: ['GCCspecs=1'] })).toMatchObject({
    features: both,
    currentCity: 'All cities in KSA',
  });
  // With both codes stored already, neither is added a second time.
  expect(convert({ features: both }).features).toEqual(both);
});

test('an alert without its body styles is read as far as that', () => {
  const search = convert({ bodyStyles: undefined, makeModels: 'kia' });

  expect(search.criteriaId).toBe(1);
  // The tags stay out although makeModels is readable, since they belong to the fields read after
  // the body styles.
  expect(search.makeModelTags).toBeUndefined();
});
