/*
 * Keeps the counts that decide when to ask for a rating, stored as text on the device. All writes
 * go through one promise chain, and reads wait for it, so callers need not await an increment
 * before asking for its result.
 */
import { AppConstants } from '@/constants/app-constants';
import { logData } from '@/helpers/debug-helpers';
import { storage } from '@/platform/device/storage';

const { AD_DETAIL_VIEWS_COUNT, FAVORITES_COUNT, TEST_DRIVE_REQUEST_COUNT } = AppConstants;

// One write after the other, so that two hearts in quick succession count twice.
let writes: Promise<unknown> = Promise.resolve();

function enqueue(write: () => Promise<unknown>) {
  // The catch leaves the chain resolved, so one failed write is logged and the next ones still
  // run.
  writes = writes.then(write).catch((error) => logData('A rating counter was not stored', error));
}

/**
 * A key with no number behind it parses to NaN, which becomes 0.
 */
const read = async (key: string) => Number.parseInt(await storage.get(key), 10) || 0;

/**
 * The read happens inside the queued step. From a stored 1, two quick calls give 2 and then 3;
 * reading before queueing would give 2 twice.
 */
const increment = (key: string) => enqueue(async () => storage.set(key, String((await read(key)) + 1)));

export const incrementTestDrive = () => increment(TEST_DRIVE_REQUEST_COUNT);
export const incrementFavoritesCount = () => increment(FAVORITES_COUNT);
export const incrementAdDetailView = () => increment(AD_DETAIL_VIEWS_COUNT);

export const readCounter = (key: string) => writes.then(() => read(key));

/**
 * Zeroed and removed keys both read back as 0. Being queued, the reset also clears increments
 * requested before it and leaves later ones.
 */
export function resetCounters() {
  enqueue(async () => {
    await storage.multiSet({ [TEST_DRIVE_REQUEST_COUNT]: '0', [FAVORITES_COUNT]: '0' });
    await storage.remove(AD_DETAIL_VIEWS_COUNT);
  });
}
