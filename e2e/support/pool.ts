import type { Browser } from 'playwright-core';
import { type RunningBackend, spawnBackend } from '../../test/spawn-backend.ts';
import { steer } from '../../test/steer.ts';
import { launchBrowser } from './browser.ts';
import { openPhone, type Phone, SCREEN } from './phone.ts';

export type PhoneWish = {
  edition: 'uae' | 'ksa';
  viewport?: typeof SCREEN;
  /** What the backend serves instead of the app. */
  webRoot?: string;
};

type Place = { browser: Browser; backend: RunningBackend };

async function openPlace(webRoot: string): Promise<Place> {
  const [browser, backend] = await Promise.all([launchBrowser(), spawnBackend(webRoot)]);
  return { browser, backend };
}

const closePlace = ({ browser, backend }: Place) => Promise.all([browser.close(), backend.stop()]);

/**
 * A new phone for each use, and a backend as it is after its start. To start a browser and a backend takes longer
 * than many a use, so both are passed on, always to one phone at a time.
 */
export function openPool(appRoot: string) {
  const idle: Place[] = [];
  // One after the other: a dozen at once would hold up each other's first phone.
  let opening: Promise<unknown> = Promise.resolve();

  function open(root: string) {
    const place = opening.then(() => openPlace(root));
    opening = place.catch(() => {});
    return place;
  }

  return {
    async withPhone(wish: PhoneWish, use: (phone: Phone) => Promise<void>) {
      const { edition, viewport = SCREEN, webRoot = appRoot } = wish;
      const place = (webRoot === appRoot && idle.pop()) || (await open(webRoot));
      const backend = steer(() => place.backend[edition]);
      try {
        await backend.reset();
        const phone = await openPhone(place.browser, backend, viewport);
        await use(phone).finally(() => phone.page.context().close());
      } finally {
        if (webRoot === appRoot && place.browser.isConnected()) idle.push(place);
        else await closePlace(place);
      }
    },
    close: () => Promise.all(idle.map(closePlace)),
  };
}
