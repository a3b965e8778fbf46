/*
 * Runs the published-ad thunks against a local backend and checks the postPublishing slice they
 * leave. openAd signs the demo seller in, loads CAR once and hands back short wrappers round the
 * thunks, so a test begins with a filled record and with 'data' already in calls. The first tests
 * bend the backend's answer with a fault and compare what a load, a refresh and a quiet look make
 * of it. The later ones let requests overlap, or come after another ad was opened, and check which
 * reply may still write to the slice.
 */
import { launchStore } from '@test/launch-store';
import { useLocalBackend } from '@test/local-backend';
import { AppConstants } from '@/constants/app-constants';
import { storage } from '@/platform/device/storage';
import { demoAccounts } from '../../../../local-backend/demo-accounts.ts';

const backend = useLocalBackend();
const PATH = 'seller-api/login';
const CAR = 10_001;

async function openAd() {
  const app = launchStore();
  await app.signIn(backend.origin, demoAccounts.uae.seller);
  const { token } = app.auth;
  const calls: string[] = [];
  // Gives a callback that logs its name, so calls shows which callbacks ran and in what order.
  const note = (call: string) => () => void calls.push(call);
  const {
    fetchPostPublishingCarData,
    keepInPublishedAd,
    noteOwnRemoval,
    refreshPublishedAd,
    updatePostPublishingData,
  } = app.actions;

  const load = (carId = CAR) =>
    app.dispatch(fetchPostPublishingCarData(token, carId, false, 'Ads', 'Portal', note('data')));
  // Asks for CAR whatever ad is open, which the tests that open 10_002 rely on.
  const refresh = () =>
    app.dispatch(updatePostPublishingData(token, CAR, false, note('success'), note('failure')));

  const look = () => app.dispatch(refreshPublishedAd());
  const removeHere = () => app.dispatch(noteOwnRemoval(true));

  const savePrice = (price: number) => app.dispatch(keepInPublishedAd(CAR, { price }));

  await load();
  return { load, refresh, look, removeHere, savePrice, calls, slice: () => app.state().postPublishing };
}

test('a seller loads and refreshes a published ad', async () => {
  const { refresh, calls, slice } = await openAd();
  await refresh();

  expect(calls).toEqual(['data', 'success']);
  expect(slice()).toMatchObject({ isLoading: false, isError: false, carId: CAR, originScreen: 'Ads' });
  expect(slice().postPublishingCarData).toMatchObject({ total_cars: 7, adDetailsData: expect.anything() });
});

test.each(['load', 'refresh'])('a %s with a bad session empties the record', async (action) => {
  const { load, refresh, calls, slice } = await openAd();
  // The thunks still pass the token that openAd read at sign-in; what changes here is the stored
  // one.
  await storage.set(AppConstants.kUserDefaultsToken, 'expired');

  await (action === 'load' ? load() : refresh());

  // The single 'data' comes from openAd. A refused load leaves without a callback, whereas a
  // refused refresh empties the record and also calls onFailure.
  expect(calls).toEqual(['data', ...(action === 'load' ? [] : ['failure'])]);
  expect(slice().isError).toBe(true);
  expect(slice().postPublishingCarData).toEqual({});
});

// The last row does count as an ad, since an empty array is truthy: onData runs and the record is
// stored, but isError is set because adDetailsData is missing. In the other rows there is no ad,
// so the record becomes {}.
test.each([
  [{ status: 500 }, [], {}],
  [{ body: { status: 404 } }, [], {}],
  [{ body: { status: '404' } }, [], {}],
  [{ body: { response: { cars: [] } } }, ['data'], { cars: [] }],
])('a load answered with %j is an error', async (fault, called, record) => {
  const { load, calls, slice } = await openAd();
  // The spread comes last, so the 500 of the first row replaces the default 200.
  await backend.fault({ path: PATH, status: 200, ...fault });

  await load();

  expect(calls).toEqual(['data', ...called]);
  // The payload of a load without an ad has no carId, so CAR is still there from openAd's load.
  expect(slice()).toMatchObject({ isLoading: false, isError: true, carId: CAR });
  expect(slice().postPublishingCarData).toEqual(record);
});

// None of these gives an ad or a refused session: '403' is not the '404' that isInvalidCredentials
// looks for, and 202 fails the test for exactly 200. So the thunk dispatches nothing and calls
// onFailure once.
test.each([
  [{ status: 500 }, ['failure']],
  [{ status: 200, body: { status: '403', response: 'Not allowed.' } }, ['failure']],
  [{ status: 202, body: {} }, ['failure']],
])('a refresh answered with %j keeps the record', async (fault, called) => {
  const { refresh, calls, slice } = await openAd();
  const before = slice();
  await backend.fault({ path: PATH, ...fault });

  await refresh();

  expect(calls).toEqual(['data', ...called]);
  // toBe compares identity, so even an equal copy of the slice would fail.
  expect(slice()).toBe(before);
});

/**
 * The two ways in which requestAd finds an ad gone: a reason in the reply, or a record with no
 * cars.
 */
const notOwn = { body: { status: '403', response: 'This is not one of your cars.' } };
const noneLeft = { body: { status: '200', response: { cars: [] } } };

test.each([
  [notOwn, false, { cars: [], carId: CAR }],
  [noneLeft, false, { cars: [], carId: CAR }],
  [notOwn, true, undefined],
  [noneLeft, true, undefined],
  [{ status: 500 }, false, undefined],
])(
  'a quiet look answered with %j, while removing it here: %s, leaves %j',
  async (fault, isRemoving, left) => {
    const { look, removeHere, slice } = await openAd();
    if (isRemoving) removeHere();
    // Taken after removeHere, so the isBeingRemoved flag belongs to the state that must stay.
    const before = slice();
    await backend.fault({ path: PATH, status: 200, ...fault });

    await look();

    expect(slice()).toEqual(left ? { ...before, isError: true, postPublishingCarData: left } : before);
  },
);

test('a late refresh does not replace the ad that was opened since', async () => {
  const { load, refresh, slice } = await openAd();
  // With times at 1 the delay falls on the refresh, which is started first. The load of 10_002 is
  // answered before it, and its latestAd.begin() makes the late reply stale.
  await backend.fault({ path: PATH, delayMs: 300, times: 1 });

  await Promise.all([refresh(), load(10_002)]);

  expect(Number(slice().postPublishingCarData.carId)).toBe(10_002);
});

test('nor does a refresh that begins only after its ad was left', async () => {
  const { load, refresh, slice } = await openAd();

  await load(10_002);
  // Here the refresh joins the load of 10_002, so isSameLoad alone would let it through. It is
  // dropped because the shown id, 10_002, differs from CAR when it starts.
  await refresh();

  expect(Number(slice().postPublishingCarData.carId)).toBe(10_002);
});

test('of two refreshes the newer one counts, whichever is answered first', async () => {
  const { refresh, slice } = await openAd();
  const stale = { response: { cars: [], total_cars: 0 } };
  await backend.fault({ path: PATH, delayMs: 300, body: stale, times: 1 });

  const older = refresh();
  // The older refresh must have used up the one-time stale answer before the newer one is sent.
  // The count is 2 because openAd has already made a request to this path.
  await backend.arrived(PATH, 2);
  await Promise.all([older, refresh()]);

  expect(slice().postPublishingCarData.total_cars).toBe(7);
});

test.each(['load', 'refresh', 'look'] as const)(
  'what was saved is there at once, and outlasts a %s that began before',
  async (action) => {
    const { savePrice, slice, ...ad } = await openAd();

    const older = ad[action]();
    // A look awaits the connectivity check before it sends anything, and a saved value is laid
    // only over replies whose request is already under way. Saving earlier would let the reply
    // bring the old price back.
    await backend.arrived(PATH, 2);
    savePrice(95_000);
    await older;

    expect(slice().postPublishingCarData).toMatchObject({ price: 95_000, total_cars: 7 });
  },
);
