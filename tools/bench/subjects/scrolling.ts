/*
 * Scrolls fast through a long list of cars and measures its frames and how much the heap grows.
 * The app's list is scrolled past 500 cars, twice, and a plain list past 100 in the same way for
 * reference. The app goes first, because the plain list takes over its photo query.
 */
import { openBuy } from '../../../e2e/support/list.ts';
import type { Phone } from '../../../e2e/support/phone.ts';
import { type Figure, percentile } from '../figure.ts';
import { glance } from '../instruments/finger.ts';
import { recordFrames, scrollerOf } from '../instruments/frames.ts';
import { firstCard, openBareList, readPhotoQuery } from '../places.ts';
import type { Rig } from '../rig.ts';

const CARS = 500;
const BARE_CARS = 100;

/** Runs in the page. Scrolls as fast as a hard fling until so many cars have come by, whatever lies between. */
async function scrollPast(list: Element, cars: number) {
  const PIXELS_A_FRAME = 100;
  const MOST_FRAMES_A_CAR = 25;
  const { left, top, width, height } = list.getBoundingClientRect();
  const passed = new Set<string>();

  for (let frame = 0; passed.size < cars; frame++) {
    // For 500 cars it gives up after 12,500 frames, or 1,250,000 pixels. A list that has ended
    // would otherwise keep the loop running for ever.
    if (frame > cars * MOST_FRAMES_A_CAR) throw new Error(`The list ended after ${passed.size} cars`);
    // Looks at whatever lies in the middle of the list. A card stays there for several frames, but
    // the set counts its photo once.
    const card = document.elementFromPoint(left + width / 2, top + height / 2)?.closest('[role="article"]');
    const photo = card?.querySelector<HTMLImageElement>('img[src*="/cars/"]');
    if (photo) passed.add(photo.src);
    list.scrollTop += PIXELS_A_FRAME;
    await new Promise(requestAnimationFrame);
  }
}

async function scrollTwice(phone: Phone, cars: number) {
  const list = await scrollerOf(firstCard(phone));
  const devTools = await phone.page.context().newCDPSession(phone.page);

  async function scroll() {
    await list.evaluate((element) => element.scrollTo(0, 0));
    await glance(phone);
    const frames = await recordFrames(phone, () => list.evaluate(scrollPast, cars));
    await glance(phone);
    // Without this the heap would include garbage that merely waits to be collected.
    await devTools.send('HeapProfiler.collectGarbage');
    return { frames, heap: (await devTools.send('Runtime.getHeapUsage')).usedSize };
  }

  const { frames, heap } = await scroll();
  // Only what the second scroll adds counts, as the first one also fills the list: 50 MB and then
  // 52 MB make 4%.
  const growth = ((await scroll()).heap / heap - 1) * 100;
  return { usual: percentile(frames, 0.99), longest: percentile(frames, 1), growth };
}

export async function scrolling(rig: Rig): Promise<Figure[]> {
  const app = await rig.once(async (phone) => {
    await openBuy(phone);
    return { photoQuery: await readPhotoQuery(phone), ...(await scrollTwice(phone, CARS)) };
  });
  const bare = await rig.once(async (phone) => {
    // The spare cars let the hundredth come up to the middle, where cars are counted, before the
    // list ends.
    await openBareList(phone, BARE_CARS + 10, app.photoQuery);
    return scrollTwice(phone, BARE_CARS);
  });

  // Takes its names from the bare result, since the app's also holds the photo query, which is no
  // measurement.
  const reading = (name: keyof typeof bare) => ({
    value: app[name],
    reference: { of: `a plain list of ${BARE_CARS}`, value: bare[name] },
  });
  return [
    { name: `through ${CARS} cars, 99 of 100 frames`, unit: 'ms', limit: 25, ...reading('usual') },
    { name: 'the longest frame', unit: 'ms', limit: 60, ...reading('longest') },
    { name: "the heap's growth in a second scroll", unit: '%', limit: 5, ...reading('growth') },
  ];
}
