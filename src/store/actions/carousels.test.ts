/*
 * Tests how Home's carousels are refreshed and filled, on a launched store whose
 * `fetchCarsForObjectIds` search is mocked. The tests put cars or ids into the store, dispatch
 * refreshCarousels and check the lists that remain in the buyer state. A car that the mock leaves
 * out of its answer is one the search did not find.
 */
import { idsOf, type LaunchedStore, launchStore } from '@test/launch-store';
import type { ListingHit } from '@/search/listing-hit';
import { ActionTypes } from '../action-types';

const SOLD = 13;
const car = (carID: number, more: Partial<ListingHit> = {}) =>
  ({ carID, inspectionStatus: 8, salePrice: 100, ...more }) as ListingHit;

/**
 * The lists overlap on purpose: car 2 is both recommended and a favourite, car 3 both a favourite
 * and recent, so one answer has to update two carousels.
 */
function launch(answer: () => Promise<ListingHit[]>) {
  const app = launchStore();
  jest.spyOn(app.search, 'fetchCarsForObjectIds').mockImplementation(answer);
  app.dispatch({
    type: ActionTypes.FETCH_RECENT,
    payload: { listRecommended: [car(1), car(2)], listFav: [car(2), car(3)], listRecent: [car(3), car(4)] },
  });
  return app;
}

test("Home's removed cars leave, a sold one keeps its mark except among the recommended, a price follows", async () => {
  // Car 3 is missing from the answer, so it must leave both lists that hold it.
  const app = launch(async () => [car(1, { salePrice: 90 }), car(2, { inspectionStatus: SOLD }), car(4)]);
  const untouched = app.buyer().listRecent[1];

  await app.dispatch(app.actions.refreshCarousels());

  expect(app.buyer()).toMatchObject({
    listRecommended: [{ carID: 1, salePrice: 90 }],
    listFav: [{ carID: 2, inspectionStatus: SOLD }],
    listRecent: [{ carID: 4 }],
  });
  // Identity matters here, not just equality: a car that comes back unchanged must remain the same
  // object.
  expect(app.buyer().listRecent[0]).toBe(untouched);
});

test('a carousel with room left is filled with the next of its cars, but for those that have gone or left it', async () => {
  const app = launchStore();
  const lists: typeof import('../lists/cars-by-id') = require('../lists/cars-by-id');
  lists.noteWhetherGone(4, true);
  const search = jest.spyOn(app.search, 'fetchCarsForObjectIds').mockImplementation(async (ids) => {
    // Car 7 stops being a favourite while the search is running, so it may no longer be added
    // there, although it is still a recent car.
    app.dispatch({ type: ActionTypes.REMOVE_FROM_FAVORITES, payload: { carID: 7, listIdsFav: ['8'] } });
    return ids.map((id) => car(Number(id)));
  });
  app.dispatch({
    type: ActionTypes.FETCH_RECENT,
    payload: {
      ...{ listFav: [], listIdsFav: ['7', '8'] },
      ...{ listRecent: [car(3)], listIdsRecent: ['3', '4', '5', '6', '7', '8', '9', '10'] },
    },
  });

  await app.dispatch(app.actions.refreshCarousels());

  expect(idsOf(app.buyer().listFav)).toEqual([8]);
  expect(idsOf(app.buyer().listRecent)).toEqual([3, 5, 6, 7, 8, 9]);
  // The car on show comes first, then the favourites 7 and 8, then the recent ones. Car 4 was
  // noted as gone, and 7 and 8 are not asked for twice.
  expect(search.mock.calls[0]?.[0]).toEqual(['3', '7', '8', '5', '6', '9']);
});

test.each<[string, (app: LaunchedStore) => Promise<unknown>]>([
  [
    'behind others that have left the site',
    async ({ favorites, dispatch, actions }) => {
      await favorites.updateFavoriteCarsIDArray(['9', '8', '7', '6', '5', '4', '1']);
      await dispatch(actions.fetchFavouritesData());
    },
  ],
  ['just published and favoured', ({ favorites }) => favorites.addCarToFavorites(1)],
  [
    'just published and opened',
    ({ dispatch, actions }) => dispatch(actions.addToRecentCars(1, undefined, true)),
  ],
])('a car %s that one search did not find comes at one of the next returns', async (_, begin) => {
  const app = launchStore();
  const search = jest.spyOn(app.search, 'fetchCarsForObjectIds').mockResolvedValue([]);
  await begin(app);
  // Lets the promise callbacks that are already waiting run before the mock is checked.
  await new Promise(setImmediate);
  expect(search).toHaveBeenCalled();

  search.mockImplementation(async (ids) => (ids.includes('1') ? [car(1)] : []));
  // Two rounds, because the first need not have asked for car 1.
  for (const _ of ['first', 'second']) await app.dispatch(app.actions.refreshCarousels());

  expect(idsOf([...app.buyer().listFav, ...app.buyer().listRecent])).toEqual([1]);
});

test('cars that have left the site make room for older ones', async () => {
  const app = launchStore();
  const onSale = new Set(['16', '17', '19']);
  jest
    .spyOn(app.search, 'fetchCarsForObjectIds')
    .mockImplementation(async (ids) => ids.filter((id) => onSale.has(`${id}`)).map((id) => car(Number(id))));
  app.firebase.remoteConfig.ads_to_show_in_carousel_home = 2;
  await app.favorites.updateFavoriteCarsIDArray(Array.from({ length: 30 }, (_, at) => `${at + 1}`));

  await app.dispatch(app.actions.fetchFavouritesData());
  // The thunk ends once its search has started, so the test has to wait for the answer separately.
  await app.until(({ buyerProps }) => !buyerProps.loadingFav);
  expect(idsOf(app.buyer().listFav)).toEqual([16, 17]);

  // The first refresh drops 16 but adds nothing, since the carousel was full when it began. The
  // second finds room and passes over 18, which is not on sale, to reach 19.
  onSale.delete('16');
  await app.dispatch(app.actions.refreshCarousels());
  await app.dispatch(app.actions.refreshCarousels());
  expect(idsOf(app.buyer().listFav)).toEqual([17, 19]);
});

test('a failed refresh leaves them as they are', async () => {
  const app = launch(() => Promise.reject(new Error('offline')));

  await expect(app.dispatch(app.actions.refreshCarousels())).rejects.toThrow('offline');

  expect(app.buyer().listRecent).toHaveLength(2);
});
