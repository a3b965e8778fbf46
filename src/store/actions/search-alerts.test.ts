/*
 * Follows saved searches and their alerts through three places that must agree: the device's list,
 * the store's recentSearches and the backend. Each test launches an app, lets the buyer save a
 * search or a search find nothing, and compares those places. Alerts are either manual, made by
 * the buyer's save, or automatic, made for a search without results. Many tests disturb the order
 * of events with delayed or failing requests, and some launch a second time to see what the device
 * has remembered.
 */
import { launchStore } from '@test/launch-store';
import { useLocalBackend } from '@test/local-backend';
import { AppConstants } from '@/constants/app-constants';
import type { SentAlert, StoredAlert } from '@/network/operations/alerts';
import { keyValue } from '@/platform/device/key-value';
import { storage } from '@/platform/device/storage';
import type { SavedSearch } from '@/search/saved-search';

const backend = useLocalBackend();

type App = Awaited<ReturnType<typeof launch>>;

/**
 * Loads the makes and models first, because an alert names its models from that listing.
 */
async function launch() {
  const app = await launchStore().configure();
  await app.dispatch(app.actions.fetchAllMakeModel());
  const same: typeof import('@/search/alerts/same-search') = require('@/search/alerts/same-search');
  const auto: typeof import('@/search/special-auto-create-alert-manager') = require('@/search/special-auto-create-alert-manager');
  const lists: typeof import('@/search/alerts/saved-list') = require('@/search/alerts/saved-list');
  const autoAlerts = auto.SpecialAutoCreateAlertManager.sharedInstance;
  // Passes the saved list on to the store, so a test can compare recentSearches with what the
  // device holds.
  lists.savedListListener.fill((list) => app.dispatch(app.actions.showSavedSearches(list)));
  const makeModelListing = app.buyer().listMakeModel;

  return {
    ...app,
    ...same,
    autoAlerts,
    // The search is spread last, so a test can pass alert: false to save without an alert.
    save: (search: SavedSearch) => app.dispatch(app.actions.onSaveSearch({ alert: true, ...search })),
    // Without a recentSearch the manager goes by the filters set on the search itself, as the
    // Browse cases below do.
    findsNothing: (recentSearch?: SavedSearch) =>
      autoAlerts.updateLastSearch({ recentSearch, saveImmediately: true, makeModelListing }),
    // Shortens an alert to its models, its origin and its state, such as 'kia auto on'.
    atBackend: async () =>
      ((await app.api.getAlertsForCurrentDevice())?.criterias ?? []).map(
        ({ makeModels, is_active, auto_created }: StoredAlert) =>
          `${makeModels} ${auto_created ? 'auto' : 'manual'} ${is_active ? 'on' : 'off'}`,
      ),
  };
}

/**
 * Holds what was sent, in order, whether or not the backend accepted it; an alert taken back later
 * still counts.
 */
const sent = async () =>
  (await backend.requests('add-wish-list')).flatMap(({ body }) => body.wishlists as SentAlert[]);
const onDevice = () => storage.getItems<SavedSearch>(AppConstants.RECENT_LIST_SEARCHES_LOCAL_STORAGE_KEY);
const kia = { makeModelTags: ['kia'] };

describe('an alert that comes back from the backend', () => {
  test('is found for its search, and for no other', async () => {
    const searches: SavedSearch[] = [
      { ...kia, currentCityId: [] },
      { ...kia, currentCityId: ['3'] },
      { currentCityId: ['3', '6'], sellerType: '0', transmissionType: 'transmission_2' },
      {
        fuelType: ['hybrid'],
        bodyTypes: ['suv', 'pick-up'],
        carOptions: ['3'],
        colors: ['Red'],
        colorsIds: [4],
      },
      { priceGuidanceBadge: ['greatDeal'], hasPriceGuidance: 0, yearMinValue: 2018, mileageMaxValue: 90_000 },
      { features: ['GPS=1', 'seats>=7'], priceMaxValue: 80_000, downPayment: 25, emiSelectedMaxValue: 3 },
      { isFinanceSelected: true, emiSelectedMinValue: 1.1, emiSelectedMaxValue: 4.3, loanPeriodYears: 3 },
    ];
    const app = await launch();
    // Saved one after another, as the comparison below relies on their order.
    for (const search of searches) await app.save(search);

    await app.dispatch(app.actions.fetchAlerts());

    const { recentSearches } = app.buyer();
    // The list has the newest first, so reversed it lines up with the searches. A search that
    // matched another's alert, or none, would break the pairing.
    expect(searches.map((search) => app.findAlert(recentSearches, search))).toEqual(
      recentSearches.toReversed(),
    );
    // The last search gives its monthly range in thousands: 1.1 and 4.3 are sent as 1100 and 4300.
    expect((await sent()).at(-1)).toMatchObject({ minPrice: 1100, maxPrice: 4300, monthlyPrice: 1 });
    expect((await sent())[2]).toMatchObject({
      sellerType: 'private',
      transmissionType: 'manual',
      priceGuidanceBadges: 1,
    });
    // The first search has an empty list of cities, which must be left out and not sent as a
    // value.
    expect((await sent())[0]).not.toHaveProperty('cityId');
  });

  test("is found after the filter form has respelt its link's values", async () => {
    const app = await launch();
    await app.save({ bodyTypes: ['SUV'], fuelType: ['hybrid'] });

    // The two lists differ from the saved ones in case only, one in each direction.
    const applied = { bodyTypes: ['suv'], fuelType: ['Hybrid'] };
    expect(app.findAlert(await onDevice(), applied)).toBeDefined();
  });

  test('names every model of the market exactly, however its tag was spelt', async () => {
    const app = await launch();
    const names = app
      .buyer()
      .listMakeModel.map(({ make, motherModel }) => `${make}:${motherModel}`.toLowerCase());
    // For 'toyota:land cruiser' these give 'toyota land cruiser', 'toyota land-cruiser' and
    // 'toyota land cruiser' again; the last differs from the first only for names with a hyphen,
    // which becomes a space.
    const spellings = [
      (name: string) => name.replace(':', ' '),
      (name: string) => name.replace(/:(.*)/, (_, model) => ` ${model.replace(' ', '-')}`),
      (name: string) => name.replace(/[:-]/g, ' '),
    ];

    for (const spell of spellings) await app.save({ makeModelTags: names.map(spell) });
    await app.dispatch(app.actions.fetchAlerts());

    // Whatever the spelling, the three alerts must carry the listing's own names, in the same
    // order.
    expect((await sent()).map(({ makeModels }) => makeModels.split(','))).toEqual([names, names, names]);
    expect(
      app.findAlert(app.buyer().recentSearches, {
        makeModelTags: names.map((name) => name.replace(':', ' ')),
      }),
    ).toBeDefined();
  });

  test('names its model even if the models could not be fetched before', async () => {
    // Launched without fetchAllMakeModel, so the listing is not there yet and the save has to see
    // to it itself.
    const app = await launchStore().configure();

    await app.dispatch(app.actions.onSaveSearch({ makeModelTags: ['toyota land-cruiser'], alert: true }));

    expect(await sent()).toMatchObject([{ makeModels: 'toyota:land cruiser' }]);
  });
});

test('a save does not wait for a slow fetch of the alerts, whose late reply is older', async () => {
  const app = await launch();
  const body = { response: { status: 'success', criterias: [] } };
  // The late reply lists no alerts. Taken at its word, it would wipe out the search saved in the
  // meantime.
  await backend.fault({ path: 'get-wish-list', body, delayMs: 1500, times: 1 });
  const fetched = app.dispatch(app.actions.fetchAlerts());

  // The save resolves with undefined and the fetch with 'fetched', so undefined shows that the
  // save came first.
  await expect(Promise.race([app.save(kia), fetched.then(() => 'fetched')])).resolves.toBeUndefined();
  await fetched;

  expect(await onDevice()).toMatchObject([kia]);
});

test.each([
  ['is replaced', 'remove-wish', (app: App) => app.save(kia)],
  ['is added', 'add-wish-list', (app: App) => app.findsNothing({ makeModelTags: ['audi'] })],
])('a search stands there once, though Home asks for the list while an alert %s', async (_, path, change) => {
  const app = await launch();
  await app.findsNothing(kia);
  // Preparing the test may have sent such requests already, so the wait below is for the one after
  // them.
  const count = (await backend.requests(path)).length;
  await backend.fault({ path, delayMs: 300, times: 1 });

  const changed = change(app);
  // The fetch starts only when the change has reached the backend and hangs there, in the middle
  // of the replacement or addition.
  await backend.arrived(path, count + 1);
  await Promise.all([app.dispatch(app.actions.fetchAlerts()), changed]);

  const makes = (searches: SavedSearch[]) => searches.flatMap(({ makeModelTags }) => makeModelTags);
  // Replacing leaves the one search; adding puts the new one in front.
  const expected = path === 'remove-wish' ? ['kia'] : ['audi', 'kia'];
  expect([makes(await onDevice()), makes(app.buyer().recentSearches)]).toEqual([expected, expected]);
});

describe('a save that fails halfway leaves things as they were', () => {
  test('when the device cannot store it', async () => {
    const app = await launch();
    await app.atBackend();
    jest.spyOn(keyValue, 'write').mockRejectedValueOnce(new Error('The disk is full'));

    await expect(app.save(kia)).rejects.toThrow('The disk is full');

    // The alert went out before the write failed, and the empty list at the backend shows that it
    // was taken back.
    expect(await sent()).toHaveLength(1);
    expect(await app.atBackend()).toEqual([]);
  });

  test('when the automatic alert cannot be ended', async () => {
    const app = await launch();
    await app.findsNothing(kia);
    await backend.fault({ path: 'remove-wish', status: 500, times: 1 });

    await expect(app.save(kia)).rejects.toBeDefined();

    // The buyer's alert is gone again and the automatic one still runs, at the backend as on the
    // device.
    expect(await app.atBackend()).toEqual(['kia auto on']);
    expect(await onDevice()).toMatchObject([{ auto_created: 1, alert: true }]);
  });
});

describe('the automatic alert', () => {
  const favourites = () => ({
    groupTags: [{ label: 'Favourites', tagKey: 'favourites', ids: [7], tags: ['c-7'] }],
  });

  test('is created once, however often and by whichever copy it is asked for', async () => {
    const app = await launch();

    // Spread into two objects, so the repeat has to be recognised by content and not by identity.
    await Promise.all([app.findsNothing({ ...kia }), app.findsNothing({ ...kia })]);
    // A switch for finance without amounts does not make it another search.
    await app.findsNothing({ ...kia, isFinanceSelected: true });
    await app.autoAlerts.saveImmediateAutoAlert(app.buyer().listMakeModel);

    expect(await sent()).toHaveLength(1);
  });

  test('leaves the earlier ones where they are, and is tried again after a failure', async () => {
    const app = await launch();
    await app.save({ makeModelTags: ['ford'] });
    await app.findsNothing(kia);
    // A reply with status 200 but an empty body counts as a failure too, so no alert may be noted
    // as created.
    await backend.fault({ path: 'add-wish-list', status: 200, body: {}, times: 1 });
    await app.findsNothing({ makeModelTags: ['audi'] });
    // The second try, which creates the alert for audi.
    await app.autoAlerts.saveImmediateAutoAlert(app.buyer().listMakeModel);

    // The backend lists in order of creation, the device with the newest first, so the same three
    // appear in opposite order.
    expect(await app.atBackend()).toEqual(['ford manual on', 'kia auto on', 'audi auto on']);
    expect((await onDevice()).flatMap(({ makeModelTags }) => makeModelTags)).toEqual(['audi', 'kia', 'ford']);
  });

  test('is for the search that found nothing, though the next one follows at once', async () => {
    const app = await launch();

    // The second call changes the last search while the first is still creating its alert. It does
    // not ask for an alert of its own, so only kia may appear.
    await Promise.all([
      app.findsNothing(kia),
      app.autoAlerts.updateLastSearch({ recentSearch: { makeModelTags: ['audi'] } }),
    ]);

    expect(await app.atBackend()).toEqual(['kia auto on']);
  });

  test('gives way to one of the buyer, which alone is left at the backend', async () => {
    const app = await launch();
    await app.findsNothing(kia);

    await app.save(kia);
    expect(await app.atBackend()).toEqual(['kia manual on']);

    await app.findsNothing({ makeModelTags: ['audi'] });
    await app.save({ makeModelTags: ['audi'], alert: false });
    // Saving with alert: false switches the automatic alert off but does not delete it.
    expect(await app.atBackend()).toEqual(['kia manual on', 'audi auto off']);
    await app.dispatch(app.actions.fetchAlerts());
    expect(app.buyer().recentSearches).toHaveLength(2);
  });

  test.each<[string, (app: App) => Promise<unknown>]>([
    ['switched it off', (app) => app.save({ ...kia, alert: false })],
    [
      'switched it off on its card',
      async (app) =>
        app.dispatch(app.actions.updateAlertStatus((await onDevice())[0]?.criteriaId ?? 0, false)),
    ],
    ['deleted it', async (app) => app.dispatch(app.actions.deleteSavedSearch((await onDevice())[0] ?? {}))],
  ])('does not come back once the buyer has %s, until he switches it on', async (_, end) => {
    const before = await launch();
    await before.findsNothing(kia);
    await end(before);
    // Makes audi the last search, so that the buyer's wish about kia has to be remembered apart
    // from the last search.
    await before.findsNothing({ makeModelTags: ['audi'] });
    await before.auth.logoutUser();

    const app = await launch();
    // What the device lists is the backend's word; what the buyer wants is not.
    await storage.setItems(AppConstants.RECENT_LIST_SEARCHES_LOCAL_STORAGE_KEY, []);
    await app.findsNothing(kia);
    await app.autoAlerts.saveImmediateAutoAlert(app.buyer().listMakeModel);
    // Both alerts date from before the second launch; kia has not been sent again.
    expect((await sent()).map(({ makeModels }) => makeModels)).toEqual(['kia', 'audi']);

    await app.save(kia);
    await storage.setItems(AppConstants.RECENT_LIST_SEARCHES_LOCAL_STORAGE_KEY, []);
    await app.findsNothing(kia);
    // Automatic for kia and for audi, then the buyer's own for kia, and at last an automatic one
    // for kia again, since his save lifted the refusal.
    expect((await sent()).map(({ auto_created }) => auto_created)).toEqual([1, 1, 0, 1]);
  });

  // The columns are the filters set on the search, how they came about, and the number of alerts
  // expected. Only a make or the top-condition badge leads to one, and neither a link nor a
  // switched-off configuration does.
  test.each([
    ['a make', kia, {}, 1],
    ['top condition', { badges: ['topCondition', 'negotiable'] }, {}, 1],
    ['another badge alone', { badges: ['negotiable'] }, {}, 0],
    ['an own list', favourites(), {}, 0],
    ["a car's number", { makeModelTags: ['50031'] }, {}, 0],
    ['what a link has set', kia, { isFromLink: true }, 0],
    ['a make while it is configured off', kia, { isOff: true }, 0],
  ])('for %s on Browse', async (_, filters, { isFromLink, isOff }: Record<string, boolean>, created) => {
    const app = await launch();
    Object.assign(app.search, filters);
    app.autoAlerts.updateFilterSelectedFromDeepLink(Boolean(isFromLink));
    if (isOff) app.firebase.remoteConfig.auto_create_alert = '0';

    // Called without a search, so what counts is the filters assigned above.
    await app.findsNothing();

    expect(await sent()).toHaveLength(created);
  });
});

describe("a card of Home's strip", () => {
  // The last column is what must remain as the last search: nothing if it was the deleted one,
  // otherwise the later search, untouched.
  test.each([
    ['was made for the last search', kia, {}],
    ['is older than the last search', { makeModelTags: ['audi'] }, { makeModelTags: ['audi'] }],
  ])('takes along its automatic alert that %s', async (_, recentSearch, lastSearch) => {
    const app = await launch();
    await app.findsNothing(kia);
    // Sets the last search without asking for an alert, so the backend still has kia's only.
    await app.autoAlerts.updateLastSearch({ recentSearch });

    await app.dispatch(app.actions.deleteSavedSearch((await onDevice())[0] ?? {}));

    expect([await app.atBackend(), await onDevice(), app.buyer().recentSearches]).toEqual([[], [], []]);
    expect(await storage.getObject(AppConstants.LAST_SEARCH_CREATED_ALERT)).toEqual({});
    expect(await storage.getObject(AppConstants.LAST_SEARCH)).toEqual(lastSearch);
  });

  test('whose alert the backend has deleted already goes too', async () => {
    const app = await launch();
    await app.save(kia);
    const [saved = {}] = await onDevice();
    // Deletes the alert behind the device's back; the card must go even though there is nothing
    // left to remove.
    await app.api.removeAlertsForCurrentDevice(saved.criteriaId ?? 0);

    await app.dispatch(app.actions.deleteSavedSearch(saved));

    expect(await onDevice()).toEqual([]);
  });

  test('that only the device knows gets its alert in place, or goes without a request', async () => {
    const app = await launch();
    await app.save({ makeModelTags: ['ford'] });
    for (const make of ['kia', 'audi']) await app.save({ makeModelTags: [make], alert: false });
    // Newest first: audi, then kia, then ford, of which only ford has an alert at the backend.
    const [audi = {}, second = {}] = await onDevice();

    await app.dispatch(app.actions.addAlertToSearch(second));
    await app.dispatch(app.actions.deleteSavedSearch(audi));

    // Kia has kept its place before ford, although its alert is the newest at the backend.
    expect(await onDevice()).toMatchObject([{ ...kia, alert: true }, { makeModelTags: ['ford'] }]);
    expect(await app.atBackend()).toEqual(['ford manual on', 'kia manual on']);
    // Audi never had an alert, so its card goes without a request to remove one.
    expect(await backend.requests('remove-wish')).toEqual([]);
  });
});
