/*
 * Runs loadRecord against a local backend and checks its three outcomes: the record, GONE for a
 * removed car, and undefined when the answer settles nothing. Faults are set before the call and
 * last for one request.
 */
import { useLocalBackend } from '@test/local-backend';
import { runAs } from '@test/run-as';
import { settings } from '@/platform/settings';
import { AlgoliaManager } from '@/search/algolia-manager';
import { GONE, loadRecord } from './load-record';

const backend = useLocalBackend();

const LISTED = { carID: 10_031, inspectionID: 50_031 };
const REMOVED = { carID: 99_999, inspectionID: 99_999 };

// The promise is returned so that the tests wait until the search is set up.
beforeAll(() => {
  const { ALGOLIA_APPLICATION_ID, ALGOLIA_API_KEY } = settings;
  runAs({ config: { ALGOLIA_APPLICATION_ID, ALGOLIA_API_KEY } });
  return AlgoliaManager.sharedInstance.initialize();
});

// An error in the body for a removed car still gives GONE, while an empty body or a status of 500
// for a listed one gives undefined and not GONE.
test.each([
  { car: LISTED, came: 'record' },
  { car: { carID: LISTED.carID }, came: 'record' },
  { car: REMOVED, came: GONE },
  { car: { carID: REMOVED.carID }, came: GONE },
  { car: { carID: 10_199, inspectionID: 50_199 }, came: GONE },
  { car: REMOVED, fault: { body: { error: 'No such car' } }, came: GONE },
  { car: LISTED, fault: { body: {} }, came: undefined },
  { car: LISTED, fault: { status: 500 }, came: undefined },
])('of $car with $fault comes: $came', async ({ car, fault, came }) => {
  if (fault) await backend.fault({ path: 'detailapi/view', times: 1, ...fault });

  const reply = await loadRecord(car);

  if (came === 'record') expect(reply).toMatchObject({ car: { id: LISTED.carID } });
  else expect(reply).toBe(came);
});

// Both requests fail here, so nothing confirms the removal, and even a car that is gone comes back
// as undefined.
test('while the search fails too, a car is not taken for removed', async () => {
  await backend.fault({ path: 'detailapi/view', status: 500, times: 1 });
  await backend.fault({ path: 'queries', status: 400, times: 1 });

  expect(await loadRecord(REMOVED)).toBeUndefined();
});
