import { defaultSettings } from '../../src/platform/default-settings.ts';
import { type RunningBackend, spawnBackend } from '../../test/spawn-backend.ts';
import { steer } from '../../test/steer.ts';
import { crashReports, flawsOfTexts, refusedRequests } from '../tour/flaws.ts';
import { stops } from '../tour/stops.ts';
import { beginVisit, MAIN_VARIANTS, variantFor } from '../tour/visit.ts';
import { openPhone } from './phone-device.ts';

const SHARES = 8;

// As in the browser; with an empty cache the compiler can hold up a request past its time limit.
if (process.env.SECOND_TRY) jest.retryTimes(1, { logErrorsBeforeRetry: true });

const [english, arabic] = MAIN_VARIANTS;

/**
 * Jest runs the tests of one file in turn, and keeps the app of each until the file ends: the stops are dealt out to
 * several files.
 */
export function walkShare(share: number) {
  const ownStops = stops
    .filter((stop) => !stop.browserOnly)
    .filter((_, place) => place % SHARES === share - 1);

  let running: RunningBackend;
  beforeAll(async () => {
    running = await spawnBackend();
  });
  afterAll(() => running.stop());

  for (const stop of ownStops) {
    test(stop.name, async () => {
      const variant = variantFor(stop, process.env.EXPO_OS === 'ios' ? english : arabic);
      const backend = steer(() => running[variant.edition]);
      const phone = openPhone(defaultSettings(variant.edition, backend.origin));
      try {
        await backend.reset();
        const { visitor, texts } = await beginVisit(stop, variant, backend, phone.device);
        for (const step of stop.steps) await step(visitor);
        await visitor.see(stop.shows);
        await backend.settled();

        expect([
          ...phone.warnings,
          ...crashReports(stop, phone.crashJournal()),
          ...refusedRequests(stop, await backend.requests('')),
          ...flawsOfTexts(phone.texts(), texts),
        ]).toEqual([]);
      } finally {
        await phone.close();
      }
    });
  }
}
