/*
 * Checks what `startUpdate` does when the store does not start an update: it opens the store's
 * page for one already in progress, and otherwise reports a failure to the listeners.
 */
import { storeUpdates } from './store-updates.native';

/**
 * Shared by both cases: each sets `updateInProgress` before it starts the update.
 */
const mockStore = { updateAvailable: true, updateInProgress: false };
const mockOpenURL = jest.fn();

jest.mock('expo-in-app-updates', () => ({
  addUpdateListener() {},
  checkForUpdate: async () => mockStore,
  // Resolving with false, not rejecting, is what leads `startUpdate` into its fallback.
  startUpdate: async () => false,
}));
jest.mock('../device/other-apps/open-url', () => ({ openURL: async (url: string) => mockOpenURL(url) }));

test.each([
  ['one that was begun earlier goes on in the store', true, ['market://details?id=com.example.rovendix'], []],
  ['any other has failed', false, [], [{ status: 5 }]],
])('of updates that do not start, %s', async (_, isBegun, pages, events) => {
  mockStore.updateInProgress = isBegun;
  mockOpenURL.mockClear();
  const listener = jest.fn();
  const stop = storeUpdates.addStatusListener(listener);

  await storeUpdates.startUpdate(true);

  // The listeners outlive a case, so each one removes its own.
  stop();
  expect(mockOpenURL.mock.calls.flat()).toEqual(pages);
  expect(listener.mock.calls.flat()).toEqual(events);
});
