import { launchStore } from '@test/launch-store';
import type { ListingHit } from '@/search/listing-hit';
import { ActionTypes } from '../action-types';

const SOLD = 13;
const car = (carID: number, more: Partial<ListingHit> = {}) =>
  ({ carID, inspectionStatus: 8, salePrice: 100, ...more }) as ListingHit;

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
  const app = launch(async () => [car(1, { salePrice: 90 }), car(2, { inspectionStatus: SOLD }), car(4)]);
  const untouched = app.buyer().listRecent[1];

  await app.dispatch(app.actions.refreshCarousels());

  expect(app.buyer()).toMatchObject({
    listRecommended: [{ carID: 1, salePrice: 90 }],
    listFav: [{ carID: 2, inspectionStatus: SOLD }],
    listRecent: [{ carID: 4 }],
  });
  expect(app.buyer().listRecent[0]).toBe(untouched);
});

test('a failed refresh leaves them as they are', async () => {
  const app = launch(() => Promise.reject(new Error('offline')));

  await expect(app.dispatch(app.actions.refreshCarousels())).rejects.toThrow('offline');

  expect(app.buyer().listRecent).toHaveLength(2);
});
