/*
 * Checks that useless answers, or no connection at all, neither leave a list loading nor destroy
 * what the app already has. Lists are stored, the seller is signed in and an ad is loaded while
 * the backend still answers properly. Then the fault is set, a dozen actions run together, and the
 * store and the device storage are compared with what was there before.
 */
import { launchStore, listing } from '@test/launch-store';
import { useLocalBackend } from '@test/local-backend';
import type { FBAppEventParameters } from '@/analytics/event-parameters';
import { AppConstants } from '@/constants/app-constants';
import { storage } from '@/platform/device/storage';
import { demoAccounts } from '../../local-backend/demo-accounts.ts';
import { demoAds } from '../../local-backend/selling/demo-ads.ts';

const backend = useLocalBackend();
const { seller } = demoAccounts.uae;
const ownCar = demoAds.uae.bargaining;

const STORED = {
  [AppConstants.RECENT_LIST_SEARCHES_LOCAL_STORAGE_KEY]: [{ makeModelTags: ['kia'], criteriaId: 1 }],
  [AppConstants.SIMILAR_FOR_RECOMMENDED]: [{ pId: 10_020, similar: [10_021] }],
  [AppConstants.RECENT_CARS_STORAGE_KEY]: ['10020'],
};

// Removes the property that the offline row puts on navigator, so that the browser's own value
// counts again. That works because it was defined as configurable.
afterEach(() => void Reflect.deleteProperty(navigator, 'onLine'));

test.each([
  ['a page of text', { status: 200, body: '<html>Maintenance</html>' }],
  ['an empty body', { status: 200, body: '' }],
  ['null', { status: 200, body: 'null' }],
  ['a server error', { status: 500 }],
  ['no connection', undefined],
])('with %s for every answer, all loading ends and nothing is lost', async (_, fault) => {
  for (const [key, items] of Object.entries(STORED)) await storage.setItems(key, items);
  const app = await launchStore().configure();
  const { actions, dispatch, favorites } = app;
  await app.signIn(backend.origin, seller);
  // Gives the later refresh a good record to lose.
  await dispatch(actions.fetchPostPublishingCarData(app.auth.token, ownCar));

  // A fault without a path is meant for whatever is requested; the row without a fault goes
  // offline instead.
  if (fault) await backend.fault(fault);
  else Object.defineProperty(navigator, 'onLine', { value: false, configurable: true });
  // Closes an alert as soon as it is shown, so that none stays open during the run.
  app.alert.subscribe(() => app.alert.current() && app.alert.close());

  // Promise.all rejects with the first failure, so this also shows that none of these actions
  // rejects on a bad answer.
  await Promise.all([
    favorites.addCarToFavorites(10_020, {} as FBAppEventParameters, listing(10_020)),
    dispatch(actions.fetchUserFavoriteCars()),
    dispatch(actions.fetchFavouritesData()),
    dispatch(actions.fetchRecentCars()),
    dispatch(actions.fetchRecommended()),
    dispatch(actions.fetchAlerts()),
    dispatch(actions.fetchAllMakeModel()),
    dispatch(actions.checkForNewNotifications()),
    dispatch(actions.calculateResultsCount(app.search)),
    dispatch(actions.fetchRecentTransactions({ screen: 'detail', car_id: 10_020 })),
    dispatch(actions.updatePostPublishingData(app.auth.token, ownCar)),
    dispatch(actions.loginWithMagicLink('link')),
  ]);
  // Some list actions, such as fetchRecentCars, resolve before their search is answered, so their
  // loading flags need a wait of their own.
  await app.until(
    ({ buyerProps: lists }) => !(lists.loadingFav || lists.loadingRecent || lists.loadingRecommended),
  );

  // A failed refresh leaves the ad and its isError alone, unlike a failed load, which would
  // replace the record.
  expect(app.state()).toMatchObject({
    authReducer: { userState: 'Seller' },
    explore: { loadingResults: false },
    postPublishing: { isError: false, postPublishingCarData: { carId: ownCar, cars: expect.any(Array) } },
  });
  // The favourite stays on the device although no answer confirmed it, with its id stored as text.
  expect(await storage.getItems(AppConstants.kUserDefaultsFavouritesArrayKey)).toEqual(['10020']);
  for (const [key, items] of Object.entries(STORED)) expect(await storage.getItems(key)).toEqual(items);
});
