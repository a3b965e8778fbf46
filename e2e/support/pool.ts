import type { Browser, BrowserContext, CDPSession } from 'playwright-core';
import type { Region } from '../../src/platform/default-settings.ts';
import { steer } from '../../test/steer.ts';
import { shareBackends } from './backends.ts';
import { launchLeanBrowser } from './browser.ts';
import { openPhone, PHONE, type Phone, type SCREEN } from './phone.ts';

export type PhoneWish = {
  edition: Region;
  viewport?: typeof SCREEN;
  /** What the backend serves instead of the app. */
  webRoot?: string;
  /** The browser may hold the app's files from an earlier start, as that of most users does. */
  hasBeenHere?: boolean;
};

type Place = {
  browser: Browser;
  context: BrowserContext;
  devTools: CDPSession;
  backend: Record<Region, string>;
};

async function openPlace(starting: Promise<Place['backend']>): Promise<Place> {
  const [browser, backend] = await Promise.all([launchLeanBrowser(), starting]);
  const context = await browser.newContext(PHONE);
  // This page stays: a browser of one process ends with its last one.
  const devTools = await context.newCDPSession(await context.newPage());
  return { browser, context, devTools, backend };
}

/** Leaves nothing of what the last phone stored, was allowed or has opened. */
async function forget({ context, devTools, backend }: Place) {
  const [first, ...opened] = context.pages();
  const isClockSet = await first?.evaluate(() => !/native code/.test(Function.prototype.toString.call(Date)));
  if (isClockSet) throw new Error('A clock that was set stays as long as its context');
  await Promise.all(opened.map((page) => page.close()));
  await context.setOffline(false);
  await context.clearPermissions();
  await context.clearCookies();
  await devTools.send('HeapProfiler.collectGarbage');
  for (const origin of [backend.uae, backend.ksa])
    await devTools.send('Storage.clearDataForOrigin', { origin, storageTypes: 'all' });
}

/**
 * A new phone for each use, and a backend as it is after its start. To start a browser and a backend takes longer
 * than many a use, so both are passed on, always to one phone at a time, and forget what was.
 */
export function openPool(appRoot: string) {
  const backends = shareBackends();
  const idle: Place[] = [];
  // One after the other: a dozen at once would hold up each other's first phone.
  let opening: Promise<unknown> = Promise.resolve();

  function open(root: string) {
    const place = opening.then(() => openPlace(backends.open(root)));
    opening = place.catch(() => {});
    return place;
  }

  return {
    async withPhone(wish: PhoneWish, use: (phone: Phone) => Promise<void>) {
      const { edition, viewport, webRoot = appRoot, hasBeenHere } = wish;
      const place = (webRoot === appRoot && idle.pop()) || (await open(webRoot));
      const backend = steer(() => place.backend[edition]);
      try {
        await backend.reset();
        if (!hasBeenHere) await place.devTools.send('Network.clearBrowserCache');
        const phone = await openPhone(place.context, backend);
        if (viewport) await phone.page.setViewportSize(viewport);
        await use(phone);
      } finally {
        const isAsNew = await forget(place).then(
          () => true,
          () => false,
        );
        if (isAsNew && webRoot === appRoot) idle.push(place);
        else await place.browser.close();
      }
    },
    async close() {
      await Promise.all(idle.map(({ browser }) => browser.close()));
      backends.close();
    },
  };
}
