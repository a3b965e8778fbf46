/*
 * Checks how the buyer state's list of searches is built from three sources: alerts at a local
 * backend, the searches kept on the device, and the last search that was not saved. A test seeds
 * one or more of these, dispatches fetchAlerts or setRecentSearches, and compares the store, the
 * storage keys LAST and SAVED, or the requests that the backend recorded.
 */
import { launchStore } from '@test/launch-store';
import { useLocalBackend } from '@test/local-backend';
import { AppConstants } from '@/constants/app-constants';
import type { AlertCriteria } from '@/network/operations/alerts';
import { storage } from '@/platform/device/storage';
import type { SavedSearch } from '@/search/saved-search';

const backend = useLocalBackend();
const { LAST_SEARCHES_LOCAL_STORAGE_KEY: LAST, RECENT_LIST_SEARCHES_LOCAL_STORAGE_KEY: SAVED } = AppConstants;

const anyKia: AlertCriteria = { makeModels: ['kia'], bodyStyles: [], priceGuidanceBadges: 1 };
const tagsOf = (searches: SavedSearch[]) => searches.map(({ makeModelTags }) => makeModelTags?.join());

test('alerts come back from the backend as the searches they were made of, newest first', async () => {
  const app = await launchStore().configure();
  const cruiser: AlertCriteria = {
    makeModels: ['toyota:land cruiser', 'nissan'],
    bodyStyles: ['SUV', 'Pickup'],
    cityId: ['3'],
    minYear: 2018,
    maxPrice: 150_000,
    transmissionType: 'automatic',
    sellerType: 'private',
    alert: true,
  };
  // The order of these two calls matters: kia is added first and the cruiser second, and the
  // download is reversed, so the cruiser is expected in front.
  await app.api.addAlertsForCurrentDevice([anyKia]);
  await app.api.addAlertsForCurrentDevice([cruiser]);

  await app.dispatch(app.actions.fetchAlerts());

  expect(app.buyer()).toMatchObject({
    showPersonalizedCard: true,
    recentSearches: [
      {
        makeModelTags: ['toyota land-cruiser', 'nissan'],
        bodyTypes: ['SUV', 'Pickup'],
        currentCity: 'All cities in Dubai',
        yearMinValue: 2018,
        priceMaxValue: 150_000,
        transmissionType: 'transmission_1',
        sellerType: '0',
        alert: true,
      },
      { makeModelTags: ['kia'], bodyTypes: [], priceGuidanceBadge: [], priceMaxValue: 300_000, alert: false },
    ],
  });
  // This status says isSaved false, yet isExistinSaved is expected to be true, so the flag does
  // not simply repeat what is passed in.
  const current = { makeModelTags: ['kia'], currentCityId: [], hasPriceGuidance: 1, isSaved: false };
  app.dispatch(app.actions.setShowBtn({ ...current, nPages: 1, filtersCount: 1 }));
  expect(app.buyer().isExistinSaved).toBe(true);

  // A second store on the same device storage plays the part of a restarted app. With true,
  // fetchAlerts reads the saved list from the device, which must equal what the first store had
  // downloaded.
  const restarted = await launchStore().configure();
  await restarted.dispatch(restarted.actions.fetchAlerts(true));
  expect(restarted.buyer().recentSearches).toEqual(app.buyer().recentSearches);

  await restarted.dispatch(restarted.actions.fetchAlerts());
  // Two requests for three fetches: the one from the device sends none. The first download carries
  // 1, the later one 0, because the first has left its mark in storage, which outlives the store.
  expect((await backend.requests('get-wish-list')).map(({ body }) => body.update_fcm)).toEqual([1, 0]);
});

// Each row gives the tag of the last search, the tags then shown, and how many entries stay under
// LAST. Ford differs from the saved kia, so it is put in front and kept. Kia equals it, so the
// list stays at one and LAST is emptied.
test.each([
  ['stands in front of the saved ones', 'ford', ['ford', 'kia'], 1],
  ['is dropped once it has been saved', 'kia', ['kia'], 0],
])('the last search %s', async (_, tag, shown, kept) => {
  const app = await launchStore().configure();
  await app.api.addAlertsForCurrentDevice([anyKia]);
  await storage.setItems(LAST, [{ makeModelTags: [tag], currentCityId: [], hasPriceGuidance: 1 }]);

  await app.dispatch(app.actions.fetchAlerts());

  expect(tagsOf(app.buyer().recentSearches)).toEqual(shown);
  expect(await storage.getItems(LAST)).toHaveLength(kept);
});

// Both replies have to count as failures, also the one with status 200, whose body is not JSON.
// The download then throws before anything is written to SAVED, and fetchAlerts runs again from
// the device.
test.each([{ status: 500 }, { status: 200, body: '<html>Maintenance</html>' }])(
  'after the failed fetch %j the device’s own searches stay',
  async (fault) => {
    const app = await launchStore().configure();
    const saved = [{ makeModelTags: ['kia'], criteriaId: 1 }];
    await storage.setItems(SAVED, saved);
    await backend.fault({ path: 'get-wish-list', ...fault });

    await app.dispatch(app.actions.fetchAlerts());

    expect(app.buyer()).toMatchObject({ recentSearches: saved, loadingSearches: false });
    expect(await storage.getItems(SAVED)).toEqual(saved);
  },
);

test('a new search replaces the unsaved one, and one already shown changes nothing', async () => {
  const app = launchStore();
  await storage.setItems(SAVED, [{ makeModelTags: ['kia'], isSaved: true }]);

  // Ford gives ford, kia. Audi gives audi, kia, because the list is built anew from the saved
  // searches and not from the one on show. Kia is already shown, so the last round leaves the list
  // alone.
  for (const tag of ['ford', 'audi', 'kia']) {
    await app.dispatch(app.actions.setRecentSearches({ makeModelTags: [tag] }));
  }

  expect(tagsOf(app.buyer().recentSearches)).toEqual(['audi', 'kia']);
});
