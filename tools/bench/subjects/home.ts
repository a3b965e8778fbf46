/*
 * Measures Home from its start and in use. One series of runs times the first banner after the
 * splash, then a tap on a search card until a car's photo shows. A separate single run scrolls
 * Home up and down while the banners turn, and reports the 99th percentile of its frames.
 */
import { asBuyer } from '../../../e2e/support/buyer.ts';
import type { Phone } from '../../../e2e/support/phone.ts';
import { SPLASH_MS } from '../../../src/app/splash/rules.ts';
import { type Figure, percentile } from '../figure.ts';
import { glance } from '../instruments/finger.ts';
import { recordFrames, scrollerOf } from '../instruments/frames.ts';
import { timeLoading, timeTap } from '../instruments/stopwatch.ts';
import { LIST_PHOTO, SPLASH } from '../places.ts';
import type { Rig } from '../rig.ts';

const FIRST_BANNER = '[aria-label^="Banner 1"] img';
/** Long enough for the banners to turn twice. */
const SCROLL_MS = 12_000;

/** Runs in the page. Scrolls down and up again, over and over. */
async function scrollAbout(page: Element, ms: number) {
  const PIXELS_A_FRAME = 30;
  const until = performance.now() + ms;
  for (let step = PIXELS_A_FRAME; performance.now() < until; await new Promise(requestAnimationFrame)) {
    const before = page.scrollTop;
    page.scrollTop += step;
    // At either end the position no longer changes, and that turns the direction for the next
    // frame.
    if (page.scrollTop === before) step = -step;
  }
}

async function startAndSearch(phone: Phone) {
  const shown = await timeLoading(phone, { from: SPLASH, until: [{ css: FIRST_BANNER }] }, phone.start);
  const photo = await timeTap(phone, phone.role('button', 'SUV'), { css: LIST_PHOTO });
  // The clock runs from the moment the splash appears, so its fixed stay is taken off: a banner at
  // SPLASH_MS + 120 counts as 120.
  return { banner: shown - SPLASH_MS, photo };
}

async function scrollHome(phone: Phone) {
  await phone.start({ stored: await asBuyer(phone) });
  const favourites = phone.role('heading', 'Your Favorites');
  const page = await scrollerOf(favourites);
  await glance(phone);
  const frames = await recordFrames(phone, () => page.evaluate(scrollAbout, SCROLL_MS));
  // Waits for a later banner, so that a Home whose banners stand still does not pass for one where
  // they play.
  await phone.role('button', /^Banner [23]/).waitFor();
  return percentile(frames, 0.99);
}

export async function home(rig: Rig): Promise<Figure[]> {
  const { banner, photo } = await rig.medians(startAndSearch);
  // At 60 frames a second, 12 seconds give some 720 frames, of which about 7 may be slower than
  // the figure.
  const frames = await rig.once(scrollHome);
  return [
    { name: "the splash's end to Home with its first banner", unit: 'ms', value: banner, limit: 300 },
    { name: "a tap on a search-by card to the first car's photo", unit: 'ms', value: photo, limit: 300 },
    { name: 'scrolling while the banners play, 99 of 100 frames', unit: 'ms', value: frames, limit: 25 },
  ];
}
