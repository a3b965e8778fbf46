/*
 * Measures a car's page in three ways: the frames while it scrolls to its end, the time from a
 * similar car's card to that car's title and price, and the frames while photos are swiped. The
 * three share a phone within a run and follow each other in a fixed order. Frames are reduced to
 * their 99th percentile within a run, and the rig takes the medians over the runs.
 */
import { seePhoto, titleOf, withCommas } from '../../../e2e/support/car-page.ts';
import { openBuy } from '../../../e2e/support/list.ts';
import { findCar, openCar } from '../../../e2e/support/market.ts';
import type { Phone } from '../../../e2e/support/phone.ts';
import { demoCars } from '../../../local-backend/demo-cars.ts';
import { type Figure, percentile } from '../figure.ts';
import { drag, glance } from '../instruments/finger.ts';
import { recordFrames, scrollerOf } from '../instruments/frames.ts';
import { timeTap } from '../instruments/stopwatch.ts';
import type { Rig } from '../rig.ts';

const CAR = `carID=${demoCars.uae.inspected}`;
const LAST_PHOTO = 6;
const GLIDE_MS = 400;

const similarCars = (phone: Phone) => phone.role('group', 'Other Similar Cars');

/** Runs in the page. */
async function scrollToEnd(page: Element) {
  const PIXELS_A_FRAME = 25;
  // The height is read again at each step, so parts that appear on the way are scrolled through
  // too. The spare pixel allows for fractional positions, which may never add up to the full
  // height.
  while (page.scrollTop + page.clientHeight < page.scrollHeight - 1) {
    page.scrollTop += PIXELS_A_FRAME;
    await new Promise(requestAnimationFrame);
  }
}

async function scrollPage(phone: Phone) {
  const page = await scrollerOf(similarCars(phone));
  await glance(phone);
  return percentile(await recordFrames(phone, () => page.evaluate(scrollToEnd)), 0.99);
}

async function openSimilarCar(phone: Phone) {
  const card = similarCars(phone).getByRole('button').first();
  const photo = await card.locator('img[src*="/cars/"]').first().getAttribute('src');
  // The photo's address names the car, as 123 in /cars/123/. Looking it up before the tap tells
  // which title and price to wait for.
  const similar = await findCar(phone, `carID=${photo?.match(/\/cars\/(\d+)\//)?.[1]}`);
  return timeTap(
    phone,
    card,
    { css: '[role="heading"]', text: titleOf(similar) },
    { css: '[dir="auto"]', text: withCommas(similar.salePrice) },
  );
}

async function swipePhotos(phone: Phone) {
  await openCar(phone, CAR);
  await phone.tap(/ 1\/\d+$/);
  // A label that ends in 1/20, say, is tapped on the car's page and again on this screen. Without
  // the wait the second tap could hit the first label again.
  await phone.page.waitForFunction('standIns.currentRoute().name === "ImageListModal"');
  await phone.tap(/ 1\/\d+$/);
  await seePhoto(phone, 1);
  await glance(phone);

  async function swipe() {
    await drag(phone, { x: 350, y: 470 }, -300, 200);
    // The photo moves on after the finger has gone, and those frames are recorded as well.
    await phone.page.waitForTimeout(GLIDE_MS);
  }
  const frames: number[] = [];
  for (let number = 2; number <= LAST_PHOTO; number++) {
    // Five swipes lead from photo 1 to photo 6. Each is checked after its recording, so a swipe
    // that turned nothing fails the run and the check adds no frames.
    frames.push(...(await recordFrames(phone, swipe)));
    await seePhoto(phone, number);
  }
  return percentile(frames, 0.99);
}

export async function car(rig: Rig): Promise<Figure[]> {
  const { scroll, similar, swipe } = await rig.medians(async (phone) => {
    await openBuy(phone);
    await openCar(phone, CAR);
    // These run from top to bottom. The second leaves for another car's page, which is why
    // swipePhotos opens the first car anew.
    return {
      scroll: await scrollPage(phone),
      similar: await openSimilarCar(phone),
      swipe: await swipePhotos(phone),
    };
  });
  return [
    { name: 'scrolling the whole page, 99 of 100 frames', unit: 'ms', value: scroll, limit: 25 },
    { name: 'a similar car to its title and price', unit: 'ms', value: similar, limit: 150 },
    { name: 'swiping in the photo browser, 99 of 100 frames', unit: 'ms', value: swipe, limit: 25 },
  ];
}
