/*
 * Drives the favourites through a launched store, the device's storage and a local backend, and
 * compares what each of them holds afterwards. Many tests change a heart while a request is still
 * on its way, so the order of the calls is the point: a fault delays the reply, `arrived` waits
 * until the request is there, and only then does the heart or the session change. Calls marked
 * `void` are left running on purpose. A second `launch()` within a test stands for a restart, as
 * the stored lists outlast the store.
 */
import { idsOf, type LaunchedStore, launchStore, listing } from '@test/launch-store';
import { useLocalBackend } from '@test/local-backend';
import type { FBAppEventParameters } from '@/analytics/event-parameters';
import { AppConstants } from '@/constants/app-constants';
import { storage } from '@/platform/device/storage';
import {
  analyticsJournal,
  engagementJournal,
  socialJournal,
} from '@/platform/services/events/event-journals';
import { demoAccounts } from '../../../local-backend/demo-accounts.ts';

const backend = useLocalBackend();
const { buyer } = demoAccounts.uae;
const social = { fb_content_id: '10020' } as FBAppEventParameters;

/**
 * Waits for the stored favourites, so that a test starts with the list loaded. Tests about hearts
 * that come earlier call `launchStore` themselves.
 */
async function launch() {
  const app = await launchStore().configure();
  await app.favorites.getDefaultArrayFromLocalStorage();
  return app;
}

/**
 * What the backend holds for the present user, asked for directly so that the device's own lists
 * cannot hide a difference.
 */
const atBackend = async (app: LaunchedStore) =>
  (await app.api.fetchUserFavoriteCars(app.auth.user)).data.response?.data;

test('favourites change at once, newest first and without repeats, and outlast a restart', async () => {
  const app = await launch();

  // The ids mix numbers, text, a repeat and a missing one. Once 10021 is removed, 10022 and 10020
  // must remain, each once and as text.
  for (const id of [10_020, 10_021, '10020', undefined, 10_022]) {
    void app.favorites.addCarToFavorites(id, social, listing(Number(id)));
  }
  void app.favorites.removeCarFromFavorites('10021');

  // Nothing has been awaited since the taps, so these lines pass only if the lists change before
  // any request or write to storage is done.
  expect(app.favorites.favoritesCarArray).toEqual(['10022', '10020']);
  expect(idsOf(app.buyer().listFav)).toEqual([10_022, 10_020]);
  expect(app.buyer().listIdsFav).toEqual(['10022', '10020']);
  const { favorites } = await launch();
  expect(favorites.favoritesCarArray).toEqual(['10022', '10020']);
  expect(favorites.favoritesCarDictArray.flatMap(Object.keys)).toEqual(['10022', '10020']);
  // The price alerts run the other way round from the hearts: oldest first.
  expect(favorites.getPriceDropNotificationArray()).toEqual(['10020', '10022']);
});

test('hearts tapped before the stored list has loaded join it', async () => {
  await storage.setItems(AppConstants.kUserDefaultsFavouritesArrayKey, ['10019']);
  const { favorites } = await launchStore().configure();

  // Neither tap waits for the other or for the stored list. A write that started from an empty
  // list would lose 10019.
  await Promise.all([10_020, 10_021].map((id) => favorites.addCarToFavorites(id, social, listing(id))));

  expect(await storage.getItems(AppConstants.kUserDefaultsFavouritesArrayKey)).toEqual([
    '10021',
    '10020',
    '10019',
  ]);
});

test('the account gains and loses the favourite and its price alert', async () => {
  const app = await launch();
  await app.signIn(backend.origin, buyer);

  // No listing is passed, so the car has to be looked up before it can appear in the carousel.
  // That is why the store is awaited below along with the two requests.
  await app.favorites.addCarToFavorites(10_020, social);
  const [[subscription]] = await Promise.all([
    backend.received('subscribe-to-cars'),
    backend.received('add-favs'),
    app.until(({ buyerProps }) => buyerProps.listFav.length),
  ]);

  expect(app.buyer().listFav).toMatchObject([{ carID: 10_020, make: expect.any(String) }]);
  expect(subscription?.body).toMatchObject({ cars: '10020', name: 'Layla Haddad', email: buyer.email });
  expect(await atBackend(app)).toMatchObject({
    fav_cars: ['10020', ...buyer.favourites.map(String)],
    track_price_cars: expect.arrayContaining(['10020']),
  });

  await app.favorites.removeCarFromFavorites(10_020);
  await Promise.all([backend.received('remove-car-from-favs'), backend.received('unsubscribe-from-cars')]);

  // Searching the whole reply as text covers the favourites and the followed prices at once.
  expect(JSON.stringify(await atBackend(app))).not.toContain('10020');
});

test('a heart tells each service its own events, and a buyer action only those of the price alert', async () => {
  const { favorites } = await launch();

  await favorites.addCarToFavorites(10_020, social, listing(10_020));
  await favorites.removeCarFromFavorites(10_020);
  // This adds the fifth analytics entry and no `Favourite_Added`. The journals are compared as
  // whole arrays, so an extra event would fail the test.
  await favorites.carAutoFavorite(10_021, listing(10_021));

  expect(analyticsJournal.entries).toMatchObject([
    { name: 'Favourite_Added', params: { carId: '10020' } },
    { name: 'Price_Alerts_On' },
    { name: 'Favourite_Removed' },
    { name: 'Price_Alerts_Off' },
    { name: 'Price_Alerts_On' },
  ]);
  expect(socialJournal.entries).toMatchObject([
    { name: 'fb_mobile_tutorial_completion', params: { ...social, fb_success: '1' } },
  ]);
  expect(engagementJournal.entries.filter(({ kind }) => kind === 'event')).toMatchObject([
    { name: 'Price_Alerts_On', attributes: { carId: '10020' } },
    { name: 'Price_Alerts_On', attributes: { carId: '10021' } },
  ]);
});

test('a car whose seller was called or written to is told to the backend like a tapped heart, also a guest’s', async () => {
  const { favorites } = await launch();

  // Without social parameters only the price alert is reported, yet the backend hears of both the
  // favourite and the alert.
  await favorites.addCarToFavorites(10_020, undefined, listing(10_020));

  await Promise.all([backend.received('add-favs'), backend.received('subscribe-to-cars')]);
  expect(analyticsJournal.entries).toMatchObject([{ name: 'Price_Alerts_On' }]);
  expect(socialJournal.entries).toEqual([]);
});

test('a car that is fetched after its heart was emptied stays out of the carousel', async () => {
  const app = await launch();

  // The lookup starts first and ends last. By then the heart has been filled and emptied again, so
  // its result must not bring the car back.
  const fetched = app.dispatch(app.actions.saveCar(10_020, false, true));
  void app.favorites.carAutoFavorite(10_020, listing(10_020));
  void app.favorites.removeCarFromFavorites(10_020);
  await fetched;

  expect(app.buyer().listFav).toEqual([]);
});

test("the account's favourites replace the device's and fill the carousel", async () => {
  const app = await launch();
  await app.signIn(backend.origin, buyer);
  await app.favorites.updateFavoriteCarsIDArray(['10020']);

  await app.dispatch(app.actions.fetchUserFavoriteCars());
  await app.until(({ buyerProps }) => buyerProps.listFav.length);

  expect(app.buyer().listIdsFav).toEqual(buyer.favourites.map(String));
  // Both sides are sorted because only the ids have a promised order here, not the cars that were
  // looked up.
  expect(idsOf(app.buyer().listFav).sort()).toEqual([...buyer.favourites].sort());
});

test('a sync goes on though its user gets a new session meanwhile', async () => {
  const app = await launch();
  await app.signIn(backend.origin, buyer);
  await backend.fault({ path: 'get-favs', delayMs: 300, times: 1 });

  const synced = app.dispatch(app.actions.getFavoriteCars());
  await backend.arrived('get-favs');
  // The same buyer signs in again while the reply is held back. A check for the very same session
  // would drop the reply, and the favourites would stay empty.
  await app.signIn(backend.origin, buyer);
  await synced;

  expect(app.favorites.favoritesCarArray).toEqual(buyer.favourites.map(String));
});

test("Home's sync takes the followed prices, and an account without favourites leaves the device's", async () => {
  const app = await launch();
  await app.signIn(backend.origin, buyer);
  await app.favorites.updateFavoriteCarsIDArray(['10020']);
  // The two lists are treated differently: the empty favourites leave 10020 on the device, while
  // the followed prices are replaced by 10012.
  const body = { response: { data: { fav_cars: [], track_price_cars: [10_012] } } };
  await backend.fault({ path: 'get-favs', body, times: 1 });

  await app.dispatch(app.actions.getFavoriteCars());

  // The second round reads a relaunched store, which shows that the result was also written to
  // storage.
  for (const { favorites } of [app, await launch()]) {
    expect(favorites.favoritesCarArray).toEqual(['10020']);
    expect(favorites.getPriceDropNotificationArray()).toEqual(['10012']);
  }
});

test("a guest takes over the followed prices alone, and sends nobody's e-mail", async () => {
  const app = await launch();
  // Signing in and out first leaves a former user whose e-mail could wrongly go along with the
  // guest's request.
  await app.signIn(backend.origin, buyer);
  await app.auth.logoutUser();
  await app.favorites.updateFavoriteCarsIDArray(['10020']);
  // The reply also names a favourite, 10011, which must not replace the device's 10020, as only
  // the followed prices are wanted.
  const body = { response: { data: { fav_cars: [10_011], track_price_cars: [10_012] } } };
  await backend.fault({ path: 'get-favs', body, times: 1 });

  await app.dispatch(app.actions.getTrackedPrices());

  expect(app.favorites.favoritesCarArray).toEqual(['10020']);
  expect(app.favorites.getPriceDropNotificationArray()).toEqual(['10012']);
  expect((await backend.requests('get-favs')).at(-1)?.query).not.toHaveProperty('email');
});

test("a guest's hearts and price alerts wait for a push token, without which the backend keeps nothing", async () => {
  // 10020 is noted as unsent but is not among the favourites, so the backend must not end up with
  // it.
  await storage.setItems(AppConstants.UNSENT_FAVOURITES, ['10020']);
  const app = launchStore();
  const noToken = jest.spyOn(app.firebase, 'fetchToken').mockRejectedValue(new Error('No service'));
  void app.favorites.addCarToFavorites(10_021, social, listing(10_021));
  const alert = { name: 'Layla', phone: '500000101', payment: 'Cash', price: 20_000 };
  const request = { ...alert, carID: 10_022 };
  // The alert counts as a success although nothing can be sent yet; it is kept and told later.
  expect(await app.favorites.subscribeToPriceDropNotificationWith(request)).toMatchObject({ success: true });
  await app.favorites.carAutoFavorite(10_022, listing(10_022));
  // Tries everything that could send something, then counts the requests that concern favourites
  // or price alerts.
  const sync = async () => {
    await app.favorites.tellWhatWasMissed();
    await app.dispatch(app.actions.getTrackedPrices());
    return (await backend.requests('')).filter(({ path }) => /favs|subscribe/.test(path)).length;
  };
  expect(await sync()).toBe(0);

  noToken.mockRestore();
  await app.configure();
  expect(await sync()).toBeGreaterThan(0);
  expect((await atBackend(app))?.fav_cars).toEqual(['10022', '10021']);
  const sent = await backend.requests('/subscribe-to-cars');
  // The alert must arrive with its name, phone and amount, not merely as a followed car.
  expect(sent.map(({ body }) => body)).toContainEqual(expect.objectContaining(alert));
});

test('hearts tapped during a sync outlast its older reply', async () => {
  const app = await launch();
  await app.signIn(backend.origin, buyer);
  await app.favorites.updateFavoriteCarsIDArray(['10011']);
  // The reply predates the taps below. Of its ids, 10011 and 10012 are emptied by then and 10001
  // is untouched, while 10020 is new. Newer hearts come first, which gives 10020 and 10001.
  const body = { response: { carIds: ['10011', '10012', '10001'] } };
  await backend.fault({ path: 'get-favs', delayMs: 300, body, times: 1 });

  const synced = app.dispatch(app.actions.fetchUserFavoriteCars());
  await backend.arrived('get-favs');
  void app.favorites.removeCarFromFavorites(10_011);
  for (const id of [10_020, 10_012]) void app.favorites.addCarToFavorites(id, social, listing(id));
  // 10012 ends as it began on the device, without a heart, but it was touched, so the reply's
  // 10012 must still be ignored.
  void app.favorites.removeCarFromFavorites(10_012);
  await synced;

  expect(app.favorites.favoritesCarArray).toEqual(['10020', '10001']);
});

test.each(['add-favs', '/subscribe-to-cars'])(
  'a heart tapped on and off stays off when %s is slow',
  async (path) => {
    const app = await launch();
    // Only the first request is slow. If the removal overtook it, the late one would put the car
    // back at the backend.
    await backend.fault({ path, delayMs: 300, times: 1 });

    void app.favorites.addCarToFavorites(10_020, social, listing(10_020));
    void app.favorites.removeCarFromFavorites(10_020);
    await app.dispatch(app.actions.fetchUserFavoriteCars());
    await backend.received(path);

    expect(await atBackend(app)).toEqual({ fav_cars: [], track_price_cars: [] });
    expect(app.favorites.favoritesCarArray).toEqual([]);
  },
);

/**
 * The first of the account's favourites is the one whose heart is emptied; the others have to
 * stay.
 */
const [emptied = 0, ...others] = buyer.favourites;

// After a failure or a maintenance page both changes survive: 10020 is in and the emptied car is
// out. After a refusal both are undone, so the account's own list comes back.
test.each([
  ['misses are told again after a restart', { status: 500 }, [10_020, ...others]],
  ['misses under maintenance are told again too', { body: '<!doctype html>' }, [10_020, ...others]],
  ['refuses are given up', { status: 400 }, buyer.favourites],
])('hearts that the backend %s', async (_, fault, favourites) => {
  const app = await launch();
  await app.signIn(backend.origin, buyer);
  // The device takes over the account's favourites while the backend still answers, so that there
  // is a heart to empty.
  await app.dispatch(app.actions.getFavoriteCars());
  await backend.fault(fault);
  void app.favorites.addCarToFavorites(10_020, social, listing(10_020));
  void app.favorites.removeCarFromFavorites(emptied);
  await Promise.all([backend.received('remove-car-from-favs'), backend.received('unsubscribe-from-cars')]);
  await backend.clearFaults();

  const restarted = await launch();
  // The user has to be known again before the sync, which otherwise would run as a guest's.
  await restarted.auth.getUserInfo();
  await restarted.dispatch(restarted.actions.getFavoriteCars());

  const ids = favourites.map(String).sort();
  expect([...restarted.favorites.favoritesCarArray].sort()).toEqual(ids);
  expect([...restarted.favorites.getPriceDropNotificationArray()].sort()).toEqual(ids);
  expect((await atBackend(restarted))?.fav_cars?.sort()).toEqual(ids);
});

test('favourites that were stored as numbers are found, and can be removed', async () => {
  // Both lists are stored as numbers, since removing a favourite has to find the car in each of
  // them.
  for (const key of [
    'kUserDefaultsFavouritesArrayKey',
    'kUserDefaultsPriceDropNotificationsArrayKey',
  ] as const)
    await storage.setItems(AppConstants[key], [10_019, 10_020]);
  const { favorites } = await launch();
  expect(favorites.isCarFavorited(10_019)).toBe(true);

  await favorites.removeCarFromFavorites(10_019);
  expect(favorites.favoritesCarArray).toEqual(['10020']);
  expect(favorites.getPriceDropNotificationArray()).toEqual(['10020']);
});

test('an unreadable stored favourite does not keep the others from the backend', async () => {
  // Only the first entry is a usable id. The backend must get it together with the new heart,
  // without the other three.
  await storage.setItems(AppConstants.kUserDefaultsFavouritesArrayKey, ['10019', 'undefined', { id: 1 }, '']);
  const app = await launch();

  await app.favorites.addCarToFavorites(10_020, social, listing(10_020));
  await backend.received('add-favs');

  expect((await atBackend(app))?.fav_cars).toEqual(['10020', '10019']);
});

test('a price alert that is answered after a sign-out is not kept for the next user', async () => {
  const app = await launch();
  await app.signIn(backend.origin, buyer);
  await backend.fault({ path: 'subscribe-to-cars', delayMs: 300 });

  const request = { carID: 10_020, name: 'Layla', phone: '500000101', payment: 'Cash', price: 20_000 };
  const result = app.favorites.subscribeToPriceDropNotificationWith(request);
  await backend.arrived('subscribe-to-cars');
  await app.auth.logoutUser();

  // The reply comes after the sign-out, so it counts as a failure and neither the id nor the
  // request is kept.
  expect(await result).toMatchObject({ success: false });
  expect(app.favorites.getPriceDropNotificationArray()).toEqual([]);
  expect(app.favorites.getPriceDropDataArray()).toEqual([]);
});

test('a price alert counts once the backend has it, and a new amount replaces it', async () => {
  const { favorites } = await launch();
  const request = { carID: 10_020, name: 'Layla', phone: '500000101', payment: 'Cash', price: '' };
  // The fault holds for one request, so the same alert fails first and succeeds when it is sent
  // again.
  await backend.fault({ path: 'subscribe-to-cars', status: 500, times: 1 });

  expect(await favorites.subscribeToPriceDropNotificationWith(request)).toMatchObject({ success: false });
  expect(favorites.shouldShowNotificationFor(10_020)).toBe(false);
  expect(favorites.getPriceDropDataArray()).toEqual([]);

  expect(await favorites.subscribeToPriceDropNotificationWith(request)).toMatchObject({ success: true });
  expect(favorites.shouldShowNotificationFor(10_020)).toBe(true);

  // The id is now text where it was a number. It is still the same car, so the new request takes
  // the place of the old one instead of joining it.
  const lower = { ...request, carID: '10020', price: 20_000 };
  expect(await favorites.subscribeToPriceDropNotificationWith(lower)).toMatchObject({ success: true });
  expect(favorites.getPriceDropDataArray()).toEqual([lower]);
  expect(favorites.getPriceDropNotificationArray()).toEqual(['10020']);
  expect((await backend.requests('subscribe-to-cars')).at(-1)?.body).toMatchObject({ price: 20_000 });

  await favorites.unsubscribeFromPriceDropNotification(10_020);
  expect(favorites.getPriceDropDataArray()).toEqual([]);
});

// The heart starts in the opposite state each time and changes while the alert is on its way. The
// later tap decides, whatever the alert's reply says.
test.each([
  ['filled', [], true],
  ['emptied', ['10020'], false],
])('a heart that is %s while an alert below an amount is sent stays so', async (_, hearts, isFilled) => {
  const app = await launch();
  await app.favorites.updateFavoriteCarsIDArray(hearts);
  await backend.fault({ path: '/subscribe-to-cars', delayMs: 300, times: 1 });
  const request = { carID: 10_020, name: 'Layla', phone: '500000101', payment: 'Cash', price: 20_000 };

  const result = app.favorites.subscribeToPriceDropNotificationWith(request);
  await backend.arrived('/subscribe-to-cars');
  if (isFilled) void app.favorites.addCarToFavorites(10_020, social, listing(10_020));
  else void app.favorites.removeCarFromFavorites(10_020);
  expect(await result).toMatchObject({ success: true });
  // Lets outstanding messages reach the backend before its lists are compared.
  await app.favorites.tellWhatWasMissed();

  // Filling the heart follows the price as well, but that must not replace the alert with one that
  // lacks the amount.
  expect((await backend.requests('/subscribe-to-cars')).at(-1)?.body).toMatchObject({ price: 20_000 });
  expect(await atBackend(app)).toMatchObject({ track_price_cars: isFilled ? ['10020'] : [] });
  expect(app.favorites.shouldShowNotificationFor(10_020)).toBe(isFilled);
  expect(app.favorites.getPriceDropDataArray()).toEqual(isFilled ? [request] : []);
});

test('the latest offer on each car is kept', async () => {
  const { favorites } = launchStore();
  const offer = (carID: number, price: number) => ({
    name: 'Layla',
    phone: '5',
    carID,
    price,
    inspectionID: 1,
  });

  // The three saves overlap, and each has to build on the one before. The second offer on car 1
  // replaces the first and moves ahead of car 2.
  await Promise.all(
    [offer(1, 10), offer(2, 20), offer(1, 30)].map((one) => favorites.saveMakeAnOfferRequest(one)),
  );

  // Read after a relaunch, so the offers must have come from storage.
  expect((await launch()).favorites.getOffers()).toEqual([offer(1, 30), offer(2, 20)]);
});
