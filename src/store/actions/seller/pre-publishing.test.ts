/*
 * Tests the loading, refreshing and saving of an ad under creation on the shared store. The ad
 * request is answered by answerWith, while inspection reports wait until a test answers them by
 * hand. Most cases are about order: replies that arrive late, or for an ad that is no longer the
 * one shown.
 */
import { setImmediate as settled } from 'node:timers/promises';
import { ApiService } from '@/network/api-service';
import type { CarInspectionReport } from '@/network/operations/car-extras';
import type { PrePublishingCarData } from '@/network/operations/pre-publishing-data';
import { noteReturn } from '@/platform/device/next-return';
import { StateStore } from '../../state-store';
import {
  currentDraft,
  fetchPrepublishingCarData,
  keepInDraft,
  resetPrepublishingCarData,
  updatePrePublishingData,
} from './pre-publishing';

const { dispatch } = StateStore;
const slice = () => StateStore.getState().prePublishing;
const ad = { adDetailsData: {}, reviewAndPublishSection: {}, inspectionID: 5 };

/**
 * Holds one answering function per report request, in the order of the requests: reports[0]
 * belongs to the first, reports[1] to the second.
 */
const reports: ((report: object) => void)[] = [];
jest
  .spyOn(ApiService.sharedInstance, 'getCarDetailInspection')
  .mockImplementation(
    () => new Promise((answer) => reports.push((report) => answer(report as CarInspectionReport))),
  );

const answerWith = (data: PrePublishingCarData) =>
  jest.spyOn(ApiService.sharedInstance, 'getPrePublishedCarDetails').mockResolvedValue({ status: 200, data });

// The reset cancels the load of the test before, so a report still open from there cannot reach
// this one's state.
beforeEach(() => {
  reports.length = 0;
  dispatch(resetPrepublishingCarData());
  answerWith(ad);
});

test("an ad keeps its own inspection report through a refresh, and never gets an earlier ad's", async () => {
  await dispatch(fetchPrepublishingCarData('token', 1));
  await dispatch(fetchPrepublishingCarData('token', 2));
  // Answered in reverse, so the report of car 1 comes last. It must still be ignored, since the
  // load of car 2 has made it outdated.
  reports[1]?.({ inspection: 'of car 2', scratches: ['door'] });
  reports[0]?.({ inspection: 'of car 1' });
  await settled();

  // This reply has an empty reviewAndPublishSection, so the report expected below can only come
  // from what the store already held.
  answerWith({ ...ad, name: 'Omar' });
  await dispatch(updatePrePublishingData('token', 2));

  expect(slice()).toMatchObject({
    isLoading: false,
    carId: 2,
    prePublishingCarData: {
      name: 'Omar',
      reviewAndPublishSection: { inspection: 'of car 2', scratches: ['door'] },
    },
  });
});

test('an inspection report that fails comes when the seller returns', async () => {
  // The one-time rejection goes before the waiting mock, so the first request adds nothing to
  // reports. The retry that noteReturn sets off is therefore reports[0].
  jest.spyOn(ApiService.sharedInstance, 'getCarDetailInspection').mockRejectedValueOnce(new Error('busy'));
  await dispatch(fetchPrepublishingCarData('token', 1));
  await settled();

  await noteReturn();
  reports[0]?.({ inspection: 'of car 1' });
  await settled();

  expect(slice().prePublishingCarData.reviewAndPublishSection?.inspection).toBe('of car 1');
});

test.each(['adDetailsData', 'reviewAndPublishSection'])('a load without %s is an error', async (field) => {
  await dispatch(fetchPrepublishingCarData('token', 1));
  answerWith({ ...ad, [field]: undefined });

  await dispatch(fetchPrepublishingCarData('token', 2));

  // The failed load's payload has no carId, which is why 1 remains although car 2 was asked for.
  // The single report request is that of car 1.
  expect(slice()).toMatchObject({ isLoading: false, isApiError: true, carId: 1 });
  expect(slice().prePublishingCarData).toEqual({});
  expect(reports).toHaveLength(1);
});

test('a refresh of an ad that was never loaded is dropped', async () => {
  const before = slice();

  await dispatch(updatePrePublishingData('token', 1));

  // Compares by identity: the very same state object shows that nothing was changed in the slice.
  expect(slice()).toBe(before);
});

test('of two refreshes the newer one counts, whichever is answered first', async () => {
  await dispatch(fetchPrepublishingCarData('token', 1));
  // Resolves with this reply only after a turn of the event loop. The first refresh gets it, the
  // second gets the newer reply sooner, so the older one arrives last and has to be dropped.
  const late = settled({ status: 200, data: { ...ad, name: 'older' } });
  answerWith({ ...ad, name: 'newer' }).mockReturnValueOnce(late);

  await Promise.all([
    dispatch(updatePrePublishingData('token', 1)),
    dispatch(updatePrePublishingData('token', 1)),
  ]);

  expect(slice().prePublishingCarData.name).toBe('newer');
});

test('what was saved is there at once, and outlasts a reload that fails', async () => {
  await dispatch(fetchPrepublishingCarData('token', 1));
  answerWith(ad).mockRejectedValueOnce(new Error('No connection'));
  const saved = { adDetailsData: { advertisingPrice: { text: '76500' } } };
  dispatch(keepInDraft(1, saved));
  // Must be served from the store. A request here would use up the one-time rejection meant for
  // the refresh below, and throw.
  expect(await dispatch(currentDraft('token', 1))).toMatchObject(saved);
  await dispatch(updatePrePublishingData('token', 1));
  expect(slice().prePublishingCarData).toMatchObject(saved);

  // For a request that still waits when another ad has been opened.
  await dispatch(fetchPrepublishingCarData('token', 2));
  answerWith({ ...ad, name: 'Omar' });
  expect((await dispatch(currentDraft('token', 1))).name).toBe('Omar');
});

// Each row names the car the change was saved for and the name expected on ad 1. Without a car the
// change holds for every ad; one for car 2 leaves the reply's Aisha as it is.
test.each([
  ['the ad', 1, 'Omar'],
  ['all of the seller’s ads', undefined, 'Omar'],
  ['another ad', 2, 'Aisha'],
])('a first load that is answered after a change of %s was saved', async (_, carId, name) => {
  answerWith({ ...ad, name: 'Aisha' });
  const load = dispatch(fetchPrepublishingCarData('token', 1));
  // Saved while the load is open, so the reply still has the old name and the change must be laid
  // over it.
  dispatch(keepInDraft(carId, { name: 'Omar' }));
  await load;
  expect(slice().prePublishingCarData.name).toBe(name);
});
