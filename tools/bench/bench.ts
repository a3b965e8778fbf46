import { createServer } from 'node:http';
import type { AddressInfo } from 'node:net';
import { gzipSync } from 'node:zlib';
import { launchBrowser } from '../../e2e/support/browser.ts';
import { searchRequest } from '../../e2e/support/market.ts';
import { openPhone, type Phone } from '../../e2e/support/phone.ts';
import { spawnBackend } from '../../test/spawn-backend.ts';
import { steer } from '../../test/steer.ts';
import { buildForBrowser } from '../build.ts';
import { drawBareList, scrollPast, watchForPhoto } from './in-page.ts';

const RUNS = 5;
const CARS_SCROLLED = 500;
const LIST_PHOTO = '[role="article"] img[src*="/cars/"]';
const PAGE_PHOTO = 'img[src*="/cars/"]:not([role="article"] *)';

const webRoot = buildForBrowser(process.env.WEB_BUILD);
const browser = await launchBrowser();

const percentile = (values: number[], share: number) =>
  values.toSorted((a, b) => a - b)[Math.ceil(values.length * share) - 1] ?? Number.NaN;

/** Each measurement gets a backend that has drawn no photo yet and a browser that has cached nothing. */
async function onNewPhone<Result>(measure: (phone: Phone) => Promise<Result>) {
  const backend = await spawnBackend(webRoot);
  const phone = await openPhone(
    browser,
    steer(() => backend.uae),
  );
  try {
    return await measure(phone);
  } finally {
    await phone.page.context().close();
    backend.stop();
  }
}

const listRequest = (origin: string, query: object) =>
  searchRequest(origin, { filters: 'used_car = 1', numericFilters: ['country_id=1'], ...query });

let photoQuery = '';

async function openApp(phone: Phone) {
  await phone.page.addInitScript(watchForPhoto, { start: '[role="tablist"]', photo: LIST_PHOTO });
  await phone.start();
  photoQuery = new URL(
    await phone.page
      .locator(LIST_PHOTO)
      .first()
      .evaluate((image: HTMLImageElement) => image.src),
  ).search;
}

async function openBareList({ page, backend }: Phone, hitsPerPage = 14) {
  await page.route('**/bare', (route) =>
    route.fulfill({ contentType: 'text/html', body: '<body style="margin:0">' }),
  );
  await page.addInitScript(watchForPhoto, { start: 'main', photo: LIST_PHOTO });
  await page.goto(`${backend.origin}bare`);
  // As long as the splash gives the backend.
  await page.waitForTimeout(2000);
  await page.evaluate(drawBareList, { ...listRequest(backend.origin, { hitsPerPage }), photoQuery });
}

const elapsed = async ({ page }: Phone) =>
  Number(await (await page.waitForFunction('stopwatch.elapsed')).jsonValue());

async function measureOpening(open: (phone: Phone) => Promise<void>) {
  const [lists, pages]: [number[], number[]] = [[], []];
  for (let run = 0; run < RUNS; run++) {
    await onNewPhone(async (phone) => {
      await open(phone);
      lists.push(await elapsed(phone));
      await phone.page.waitForTimeout(1000);
      await phone.page.evaluate(watchForPhoto, { photo: PAGE_PHOTO });
      await phone.page.touchscreen.tap(195, 200);
      pages.push(await elapsed(phone));
    });
  }
  return { list: percentile(lists, 0.5), page: percentile(pages, 0.5) };
}

async function measureScrolling(phone: Phone) {
  const devTools = await phone.page.context().newCDPSession(phone.page);
  const collectedHeap = async () => {
    await phone.page.waitForTimeout(1000);
    await devTools.send('HeapProfiler.collectGarbage');
    return (await devTools.send('Runtime.getHeapUsage')).usedSize;
  };
  const frames = await phone.page.evaluate(scrollPast, CARS_SCROLLED);
  const first = await collectedHeap();
  await phone.page.evaluate(scrollPast, CARS_SCROLLED);
  const growth = ((await collectedHeap()) / first - 1) * 100;
  return { usual: percentile(frames, 0.99), longest: percentile(frames, 1), growth };
}

/** What the splash cannot end without: every script that the page does not name itself is held back. */
async function measureScripts({ page, backend, ...phone }: Phone) {
  const html = await (await fetch(backend.origin)).text();
  const size = { needed: 0, ahead: 0 };
  await page.route('**/*.js', async (route) => {
    const url = new URL(route.request().url());
    const isNeeded = html.includes(url.pathname);
    const script = await (await fetch(url)).arrayBuffer();
    size[isNeeded ? 'needed' : 'ahead'] += gzipSync(script).length / 1000;
    if (isNeeded) await route.continue();
  });
  await phone.start();
  await phone.role('tablist').waitFor();
  return size;
}

async function timeQueries(origin: string) {
  const filters = [
    'used_car = 1',
    'used_car = 1 AND year:2018 TO 2024 AND negotiable=1 OR (top_condition=1)',
  ];
  const times: number[] = [];
  let reply = '';
  for (let count = 0; count < 1100; count++) {
    const { url, request } = listRequest(origin, {
      filters: filters[count % 2],
      page: count % 7,
      hitsPerPage: 14,
    });
    const started = performance.now();
    reply = await (await fetch(url, request)).text();
    times.push(performance.now() - started);
  }
  return { usual: percentile(times.slice(100), 0.99), reply };
}

async function measureSearch({ backend }: Phone) {
  const real = await timeQueries(backend.origin);
  const canned = createServer((_, response) => response.end(real.reply)).listen(0);
  const bare = await timeQueries(`http://localhost:${(canned.address() as AddressInfo).port}/`);
  canned.close().closeAllConnections();
  return { real: real.usual, bare: bare.usual };
}

console.log('Measuring. This takes about four minutes…');
const scripts = await onNewPhone(measureScripts);
const opening = await measureOpening(openApp);
const bareOpening = await measureOpening(openBareList);
const scrolling = await onNewPhone((phone) => openApp(phone).then(() => measureScrolling(phone)));
const bareScrolling = await onNewPhone((phone) =>
  openBareList(phone, CARS_SCROLLED + 10).then(() => measureScrolling(phone)),
);
const search = await onNewPhone(measureSearch);
await browser.close();

const row = (app: number, limit: number, reference: number, of: string) => ({
  app: Number(app.toFixed(1)),
  limit,
  met: app <= limit,
  reference: Number(reference.toFixed(1)),
  of,
});

console.table({
  'script before the splash can end, kB': row(
    scripts.needed,
    450,
    scripts.needed + scripts.ahead,
    'with what is fetched ahead',
  ),
  'Buy to the first photo, ms': row(opening.list, 300, bareOpening.list, 'a bare page'),
  "tap to the car's photo, ms": row(opening.page, 150, bareOpening.page, 'a bare page'),
  '99 of 100 frames, ms': row(scrolling.usual, 25, bareScrolling.usual, 'a plain list'),
  'longest frame, ms': row(scrolling.longest, 60, bareScrolling.longest, 'a plain list'),
  'heap after a second scroll, + %': row(scrolling.growth, 5, bareScrolling.growth, 'a plain list'),
  '99 of 100 search queries, ms': row(search.real, 10, search.bare, 'a canned reply'),
});
