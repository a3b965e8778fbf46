/*
 * Measures what the app's start costs. One run weighs the scripts, those needed for the splash and
 * all that are loaded until the tabs show. Further runs load the app over a slowed connection and
 * time the tabs from the splash's end.
 */
import { gzipSync } from 'node:zlib';
import type { Phone } from '../../../e2e/support/phone.ts';
import { SPLASH_MS } from '../../../src/app/splash/rules.ts';
import type { Figure } from '../figure.ts';
import { timeLoading } from '../instruments/stopwatch.ts';
import { SPLASH, TABS } from '../places.ts';
import type { Rig } from '../rig.ts';

/**
 * The browser wants bytes, so 10 Mbit/s becomes 1,250,000.
 */
const BYTES_A_SECOND = 10_000_000 / 8;

/** The splash has to appear while every script that the page does not name itself is held back. */
async function weighScripts({ page, backend, start }: Phone) {
  const html = await (await fetch(backend.origin)).text();
  const splashDrawn = Promise.withResolvers<void>();
  const size = { splash: 0, all: 0 };
  await page.route('**/*.js', async (route) => {
    const url = new URL(route.request().url());
    // Fetched a second time, apart from the browser's own request, to get the gzipped size
    // whatever the server sends.
    const kB = gzipSync(await (await fetch(url)).arrayBuffer()).length / 1000;
    size.all += kB;
    // If the splash needed one of the held scripts, each would wait for the other, and the wait
    // for the splash below would time out.
    if (html.includes(url.pathname)) size.splash += kB;
    else await splashDrawn.promise;
    await route.continue();
  });
  await start();
  await page.locator(SPLASH).waitFor();
  splashDrawn.resolve();
  await page.locator(TABS).waitFor();
  // Waits for handlers that are still at work, so that their scripts are not missing from the
  // total.
  await page.unrouteAll({ behavior: 'wait' });
  return size;
}

async function startOnSlowLink(phone: Phone) {
  const devTools = await phone.page.context().newCDPSession(phone.page);
  await devTools.send('Network.enable');
  await devTools.send('Network.emulateNetworkConditions', {
    offline: false,
    latency: 40,
    downloadThroughput: BYTES_A_SECOND,
    uploadThroughput: BYTES_A_SECOND,
  });
  const shown = await timeLoading(phone, { from: SPLASH, until: [{ css: TABS }] }, phone.start);
  // The time starts when the splash appears, so the time it stays by design is subtracted.
  return { tabs: shown - SPLASH_MS };
}

export async function start(rig: Rig): Promise<Figure[]> {
  const scripts = await rig.once(weighScripts);
  const { tabs } = await rig.medians(startOnSlowLink);
  return [
    {
      name: 'script before the splash is drawn, gzipped',
      unit: 'kB',
      value: scripts.splash,
      limit: 380,
      reference: { of: 'with every screen', value: scripts.all },
    },
    { name: "the splash's end to the tabs, at 10 Mbit/s and 40 ms", unit: 'ms', value: tabs, limit: 200 },
  ];
}
