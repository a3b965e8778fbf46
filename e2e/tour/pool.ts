/*
 * Gives each walk a fresh phone in one shared browser, and lends it a backend that serves again
 * afterwards. A backend is spawned only when none is idle, so walks that overlap never share one.
 */
import { type RunningBackend, spawnBackend } from '../../test/spawn-backend.ts';
import { steer } from '../../test/steer.ts';
import { launchBrowser } from '../support/browser.ts';
import { openPhone, type Phone, SCREEN } from '../support/phone.ts';
import type { Variant } from './visit.ts';

/** A new phone for each walk. The backends are passed on, with the photos that they have drawn. */
export async function openPool(webRoot: string) {
  const browser = await launchBrowser();
  const idle: RunningBackend[] = [];

  return {
    async withPhone(
      { edition, width = SCREEN.width }: Variant & { width?: number },
      use: (phone: Phone) => Promise<void>,
    ) {
      const backend = idle.pop() ?? (await spawnBackend(webRoot));
      const phone = await openPhone(
        browser,
        steer(() => backend[edition]),
        { ...SCREEN, width },
      );
      try {
        await use(phone);
      } finally {
        // The phone goes first, so that it sends nothing more to a backend that the next walk may
        // hold.
        await phone.page.context().close();
        idle.push(backend);
      }
    },
    // Stops the idle backends only, so call it once every `withPhone` has ended.
    close: () => Promise.all([browser.close(), ...idle.map((backend) => backend.stop())]),
  };
}
