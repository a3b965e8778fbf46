/*
 * Checks the recommended cars from the stored lists of similar cars to what the store shows, with
 * a launched store and a local backend. A test first prepares the device's storage, above all the
 * time of the last refresh, which decides whether the backend is asked for similar cars. It then
 * runs the actions and polls the store with until, because a load ends before its search is
 * answered.
 */
import { idsOf, launchStore } from '@test/launch-store';
import { useLocalBackend } from '@test/local-backend';
import { AppConstants } from '@/constants/app-constants';
import { storage } from '@/platform/device/storage';
import type { ListingHit } from '@/search/listing-hit';

const backend = useLocalBackend();
const { SIMILAR_FOR_RECOMMENDED: ENTRIES, LAST_TIME_SIMILAR_SYNCED: STAMP } = AppConstants;

/**
 * Negative minutes put the stamp in the future: -60 means an hour from now.
 */
const refreshedAgo = (minutes: number) => storage.set(STAMP, String(Date.now() - minutes * 60_000));
const similar = (...ids: number[]) => ids.map((id) => ({ id, use_for_recommendation: '1' }));

test('the similar cars of opened cars are recommended, but neither sold nor left-out ones', async () => {
  // 479 minutes is one short of the interval, so the stored lists count as fresh and no
  // similar-multi request may go out.
  await refreshedAgo(8 * 60 - 1);
  await storage.setItems(AppConstants.CARS_TO_REMOVE_FROM_RECOMMENDED, ['18']);
  const app = launchStore();
  // The status equals the id, so the id alone decides whether a car counts as sold.
  jest
    .spyOn(app.search, 'fetchCarsForObjectIds')
    .mockImplementation(async (ids) =>
      ids.map((id) => ({ carID: Number(id), inspectionStatus: Number(id) }) as ListingHit),
    );
  const { saveSimilarDataForRecommended: opened } = app.actions;

  await Promise.all([
    app.dispatch(opened(1, [...similar(12, 13, 17), { id: 20, use_for_recommendation: 0 }])),
    app.dispatch(opened(2, similar(16, 17, 18))),
  ]);
  await app.until(({ buyerProps }) => buyerProps.listRecommended.length);

  // Car 17 is similar to both opened cars and comes first. Car 18 is on the left-out list and car
  // 20 has its flag at 0.
  expect(idsOf(app.buyer().listRecommended)).toEqual([17, 12]);
  expect(await backend.requests('similar-multi')).toEqual([]);
});

// Exactly 480 minutes is due already, since only a shorter time than the interval skips the
// refresh.
test.each([
  ['after eight hours', 8 * 60],
  ['after a refresh in the future', -60],
])('%s the lists are refreshed in one request, and unknown cars drop out', async (_, minutes) => {
  await refreshedAgo(minutes);
  await storage.setItems(ENTRIES, [
    { pId: 10_020, similar: [1] },
    { pId: 99, similar: [2] },
  ]);
  const { getRecommendedList } = (await launchStore().configure()).actions;

  // Two calls at once must share a single refresh; the request count below proves it.
  const [{ listRecommendedIds }] = await Promise.all([getRecommendedList(), getRecommendedList()]);

  // The device held only car 1 for this entry, so an id of this form can come only from the
  // refreshed list.
  expect(listRecommendedIds[0]).toMatch(/^10\d{3}$/);
  // The backend has no list for car 99, so its entry is removed and not kept with old data.
  expect(await storage.getItems(ENTRIES)).toMatchObject([{ pId: 10_020 }]);
  expect(await backend.requests('similar-multi')).toMatchObject([{ query: { carIds: '10020,99' } }]);
});

// No stamp is set here, which makes the refresh due. It is stamped before the request goes out, so
// the second call finds it recent although the request failed.
test('a failed refresh ranks what the device holds, and is not tried again at once', async () => {
  await storage.setItems(ENTRIES, [{ pId: 10_020, similar: [10_002, 10_001] }]);
  await backend.fault({ path: 'similar-multi', status: 500 });
  const app = await launchStore().configure();

  await app.dispatch(app.actions.fetchRecommended());
  await app.until(({ buyerProps }) => !buyerProps.loadingRecommended);
  await app.actions.getRecommendedList();

  expect(app.buyer().listRecommendedIds).toEqual([10_002, 10_001]);
  expect(await backend.requests('similar-multi')).toHaveLength(1);
});

test('the cars outlast a failed search, and Home asks for them again', async () => {
  await refreshedAgo(1);
  await storage.setItems(ENTRIES, [{ pId: 10_020, similar: [10_002, 10_001] }]);
  const app = await launchStore().configure();
  // The cache is cleared so that the second load really reaches the backend and meets the fault.
  const load = async () => {
    app.search.clearCache();
    await app.dispatch(app.actions.fetchRecommended());
    await app.until(({ buyerProps }) => !buyerProps.loadingRecommended);
  };
  await load();
  await backend.fault({ path: 'indexes', status: 400, times: 1 });

  await load();
  expect(idsOf(app.buyer().listRecommended)).toEqual([10_002, 10_001]);
  expect(app.buyer().errorRecommended).toBeTruthy();

  // The fault was good for one request, so this search succeeds and clears the error.
  await app.dispatch(app.actions.refreshCarousels());
  await app.until(({ buyerProps }) => !buyerProps.errorRecommended);
});

test('Home in front keeps its cars when a page that has closed brings others, until the buyer goes on', async () => {
  await refreshedAgo(1);
  await storage.setItems(ENTRIES, [{ pId: 10_020, similar: [10_002] }]);
  const app = await launchStore().configure();
  const {
    NavigationService,
  }: typeof import('@/navigation/navigation-service') = require('@/navigation/navigation-service');
  const {
    noteReturn,
  }: typeof import('@/platform/device/next-return') = require('@/platform/device/next-return');
  const shown = () => idsOf(app.buyer().listRecommended);
  await app.dispatch(app.actions.fetchRecommended());
  await app.until(({ buyerProps }) => buyerProps.listRecommended.length);
  const search = jest.spyOn(app.search, 'fetchCarsForObjectIds');

  // From here on Home counts as the screen in front, which makes a load started by a page hold its
  // cars back.
  jest.spyOn(NavigationService, 'isOnTop').mockImplementation((name) => name === 'HomeScreen');
  await app.dispatch(app.actions.saveSimilarDataForRecommended(10_021, similar(10_001)));
  await app.until(() => search.mock.results.length);
  // Waits for the search's own answer, so the check below proves that the cars were held back and
  // not merely late.
  await search.mock.results[0]?.value;
  expect([app.buyer().loadingRecommended, shown()]).toEqual([false, [10_002]]);

  // Releases what was waiting. Car 10021 was opened last, and its similar car now stands before
  // the earlier one.
  await noteReturn();
  expect(shown()).toEqual([10_001, 10_002]);
});
