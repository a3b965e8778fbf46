/*
 * Runs the cars of interest against a launched store and a local backend. Each test starts from
 * the same list, filled through the manager, and then reads the store, since the manager keeps no
 * list of its own.
 */
import { idsOf, launchStore, listing } from '@test/launch-store';
import { useLocalBackend } from '@test/local-backend';
import { demoAccounts } from '../../../local-backend/demo-accounts.ts';

const backend = useLocalBackend();

async function launch() {
  const app = await launchStore().configure();
  const module: typeof import('./cars-of-interest-manager') = require('./cars-of-interest-manager');
  const manager = module.CarsOfInterestManager.sharedInstance;
  // Car 1 comes back as text, so the third call moves it ahead of 2 and adds no entry.
  for (const id of [1, 2, '1']) await manager.addCarToCarsOfInterest(id, listing(Number(id)));
  return { app, manager };
}

test('a car acted on again moves to the front', async () => {
  const { app } = await launch();

  expect(idsOf(app.buyer().listCarsOfInterest)).toEqual([1, 2]);
  expect(app.buyer().listCarsOfInterestIds).toEqual(['1', '2']);
});

test("the backend's list replaces it for a signed-in user, and nothing does for anybody else", async () => {
  const { app, manager } = await launch();
  await manager.fetchCarsOfInterest();
  expect(manager.isNotEmpty()).toBe(false);

  await app.signIn(backend.origin, demoAccounts.uae.buyer);
  // No car is found for 99, so its id is missing from the expected list while the backend's order
  // stays.
  const response = { status: 'success', data: { car_ids: [10_022, 99, 10_021] } };
  await backend.fault({ path: 'cars-of-interest', status: 200, body: { response } });
  await manager.fetchCarsOfInterest();
  await app.until(({ buyerProps }) => !buyerProps.loadinglistCarsOfInterest);

  expect(app.buyer().listCarsOfInterestIds).toEqual(['10022', '10021']);
});

test('a list that arrives after the sign-out is dropped', async () => {
  const { app, manager } = await launch();
  await app.signIn(backend.origin, demoAccounts.uae.buyer);
  const response = { status: 'success', data: { car_ids: [10_022] } };
  // The delay keeps the reply on its way until the sign-out is over, when the token no longer
  // matches the one that asked.
  await backend.fault({ path: 'cars-of-interest', status: 200, body: { response }, delayMs: 200 });

  const fetched = manager.fetchCarsOfInterest();
  await app.auth.logoutUser();
  manager.clearCarsOfInterestData();
  await fetched;

  expect(app.buyer()).toMatchObject({ loadinglistCarsOfInterest: false, listCarsOfInterest: [] });
});
