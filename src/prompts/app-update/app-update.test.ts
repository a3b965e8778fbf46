/*
 * Checks the update prompt, the handling of install events, the launch state and the log of a
 * bundle sync. The first table sets the remote configuration, the stored store answer and the time
 * of postponement, runs `appUpdate`, and compares the state in the store and the calls of
 * `onNoUpdate`. The others call their functions directly and read what was reported, shown or
 * logged.
 */
import { FirebaseManager } from '@/config/firebase-manager';
import { alert } from '@/platform/device/alert';
import { storage } from '@/platform/device/storage';
import { bundleUpdatesStandIn } from '@/platform/services/bundle-updates';
import { LAUNCH, setAppUpdateLoadingState, setAppUpdateState } from '@/store/app-update-state';
import { StateStore } from '@/store/state-store';
import { appUpdate, appUpdateDownloadStatus, postponeUpdate } from './app-update-helper';
import { CodePushManager } from './code-push-manager';

/**
 * A function, so that each check reads the state as it is after the action and not an older
 * snapshot.
 */
const slice = () => StateStore.getState().appUpdateReducer;
const HARD = { updateType: 1, visible: true };
const SOFT = { updateType: 0, visible: true };

afterEach(() => jest.useRealTimers());

// The list is matched by whole strings: '1.0.0' gives the hard prompt, while '1.0' does not match
// and gives the soft one. A hard prompt ignores a postponement. An undefined list makes the check
// throw, so the app goes on.
test.each([
  { store: 'available', listed: ['1.0.0'], prompt: HARD, goesOn: false },
  { store: 'available', listed: ['1.0.0'], postponedHoursAgo: 0.1, prompt: HARD, goesOn: false },
  { store: 'available', listed: ['1.0'], prompt: SOFT, goesOn: false },
  { store: 'available', listed: [], postponedHoursAgo: 23.9, prompt: {}, goesOn: false },
  { store: 'available', listed: [], postponedHoursAgo: 24, prompt: SOFT, goesOn: false },
  { store: 'available', listed: [], postponedHoursAgo: -48, prompt: SOFT, goesOn: false },
  { store: 'available', listed: undefined, prompt: {}, goesOn: true },
  { store: 'nothing new', listed: ['1.0.0'], prompt: {}, goesOn: true },
  { store: 'failing', listed: ['1.0.0'], prompt: {}, goesOn: true },
])('store $store, required $listed, postponed $postponedHoursAgo h ago', async (given) => {
  setAppUpdateState();
  FirebaseManager.sharedInstance.remoteConfig = { hard_update_versions: given.listed };
  await storage.set('storeUpdate', given.store);
  if (given.postponedHoursAgo) {
    // The clock is faked before `postponeUpdate` writes its time, so that the stored time and the
    // later jump share one clock.
    jest.useFakeTimers();
    await postponeUpdate();
    // 23.9 hours are 86,040,000 ms, below the limit of 86,400,000, so no prompt comes; at 24 hours
    // the strict comparison lets it through. With -48 the stored time lies in the future, and the
    // prompt still comes.
    jest.setSystemTime(Date.now() + given.postponedHoursAgo * 3_600_000);
  }
  const onNoUpdate = jest.fn();

  await appUpdate(onNoUpdate);

  expect(slice().updateState).toEqual(given.prompt);
  expect(onNoUpdate).toHaveBeenCalledTimes(given.goesOn ? 1 : 0);
});

// `told` lists the arguments of each `setLoading` call: status 1 reports true once, status 2 stays
// silent because loading is already true, and status 0 reports false along with an alert.
test.each([
  { status: 1, loading: false, told: [[true]], alerts: false },
  { status: 2, loading: true, told: [], alerts: false },
  { status: 4, loading: true, told: [], alerts: false },
  { status: 0, loading: true, told: [[false]], alerts: true },
  { status: undefined, loading: false, told: [], alerts: false },
])('install status $status while loading is $loading', ({ status, loading, told, alerts }) => {
  const setLoading = jest.fn();
  appUpdateDownloadStatus({ status }, loading, setLoading);
  expect(setLoading.mock.calls).toEqual(told);
  expect(alert.current() !== undefined).toBe(alerts);
  alert.close();
});

test('a start from a link stays one for the whole run', () => {
  setAppUpdateLoadingState(LAUNCH.fromLinkOrPush);
  setAppUpdateLoadingState(LAUNCH.plain);
  expect(slice().isAppUpdateLoading).toBe(2);
});

test('a bundle sync writes its course into the log, and fails when it fails', async () => {
  bundleUpdatesStandIn.course = ['checking', { receivedBytes: 1_048_576, totalBytes: 3_145_728 }, 'failed'];
  await expect(CodePushManager.sharedInstance.startCodePushHook()).rejects.toThrow();
  expect(StateStore.getState().errorLoggingReducer.logs.map((line) => line.tagline)).toEqual([
    '[CodePush] Checking for updates',
    '[CodePush] Progress: 1.00 MB / 3.00 MB',
    '[CodePush] An unknown error occurred.',
  ]);
});
