/*
 * Checks the recent and the seen cars both in the store and in what is kept on the device. The
 * first test launches a second store to read back what the first one saved. The others put ids
 * into storage before the launch, then look at how a carousel load ends when a car is opened
 * meanwhile or the search fails.
 */
import { idsOf, launchStore, listing } from '@test/launch-store';
import { useLocalBackend } from '@test/local-backend';
import { AppConstants } from '@/constants/app-constants';
import { storage } from '@/platform/device/storage';

const backend = useLocalBackend();

test('cars opened at once all count; the recent ones are capped, the seen ones are not', async () => {
  const app = await launchStore().configure();
  app.firebase.remoteConfig.max_recent_ads_count = 3;
  const { addToRecentCars, addToSeenCars } = app.actions;

  // Newest first and without duplicates, the ids become 10_024, 10_021, 10_023, 10_022. The cap of
  // 3 drops 10_022 from the recent ones.
  await Promise.all(
    [10_021, 10_022, 10_023, 10_021, 10_024].flatMap((id) => [
      app.dispatch(addToSeenCars(id)),
      app.dispatch(addToRecentCars(id, listing(id))),
    ]),
  );

  expect(idsOf(app.buyer().listRecent)).toEqual([10_024, 10_021, 10_023]);

  const restarted = await launchStore().configure();
  // Limits the cars shown, not the ids kept: listRecent gets two cars while listIdsRecent still
  // has three.
  restarted.firebase.remoteConfig.ads_to_show_in_carousel_home = 2;
  await restarted.dispatch(restarted.actions.initializeSeenCars());
  await restarted.dispatch(restarted.actions.fetchRecentCars());
  await restarted.until(({ buyerProps }) => !buyerProps.loadingRecent);

  expect(restarted.buyer()).toMatchObject({
    seenCarsIdlist: ['10024', '10021', '10023', '10022'],
    listIdsRecent: ['10024', '10021', '10023'],
    listRecent: [{ carID: 10_024 }, { carID: 10_021 }],
  });
});

test('a car opened while the carousel loads stays in front of it', async () => {
  await storage.setItems(AppConstants.RECENT_CARS_STORAGE_KEY, ['10021', '10022']);
  const app = await launchStore().configure();

  // Resolves once the search has started, so the next line adds its car while the answer is still
  // due.
  await app.dispatch(app.actions.fetchRecentCars());
  await app.dispatch(app.actions.addToRecentCars(10_022, listing(10_022)));
  await app.until(({ buyerProps }) => !buyerProps.loadingRecent);

  // The opened car goes before the loaded 10_021 and 10_022, and its second appearance is dropped.
  expect(idsOf(app.buyer().listRecent)).toEqual([10_022, 10_021]);
});

test('a failed search ends the loading and keeps the ids', async () => {
  await storage.setItems(AppConstants.RECENT_CARS_STORAGE_KEY, ['10021']);
  const app = await launchStore().configure();
  await backend.fault({ path: 'indexes', status: 400, body: { message: 'Refused' } });

  await app.dispatch(app.actions.fetchRecentCars());
  await app.until(({ buyerProps }) => !buyerProps.loadingRecent);

  expect(app.buyer()).toMatchObject({ listRecent: [], listIdsRecent: ['10021'] });
  expect(app.buyer().errorRecent).toMatchObject({ message: 'Refused' });
});
