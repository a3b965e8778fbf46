/*
 * Photographs a phone's page and lays pictures in a row on one sheet. `takePicture` makes the
 * window higher instead of scrolling, and leaves it at that height afterwards.
 */
import sharp from 'sharp';
import { eventually } from '../support/eventually.ts';
import { type Phone, SCREEN } from '../support/phone.ts';
import { dialogsOf } from './browser-device.ts';
import { readPage } from './in-page.ts';

const LONGEST_PAGE = 7000;
const MOTION_MS = 400;

/** The page at its whole length; of a list of cars, or under a dialog, what a first look shows. */
export async function takePicture(phone: Phone, path?: string) {
  const { page } = phone;
  const { lengthBelow } = await page.evaluate(readPage);
  if (lengthBelow > 0 && !(await dialogsOf(phone).count())) {
    const isList = (await phone.role('article').count()) > 1 && lengthBelow > 3 * SCREEN.height;
    // With a screen 800 high and 3000 below it, a list gives 1600 and another page 3800.
    const height = Math.min(SCREEN.height + lengthBelow, isList ? 2 * SCREEN.height : LONGEST_PAGE);
    // The present size goes over `SCREEN`, so a phone of another width keeps it.
    await page.setViewportSize({ ...SCREEN, ...page.viewportSize(), height });
    await phone.backend.settled();
  }
  // Rejecting makes it look again. After 5 seconds the picture is taken even if an image is still
  // loading.
  await eventually(
    async () => (await page.evaluate(readPage)).arePicturesLoaded || Promise.reject(),
    5000,
  ).catch(() => {});
  await page.waitForTimeout(MOTION_MS);
  await page.screenshot({ path });
}

/** Puts the pictures side by side. */
export async function makeSheet(
  pictures: (string | Buffer)[],
  path: string,
  { gap = 16, background = '#6b7280' } = {},
) {
  const placed = [];
  // `width` is also the next picture's left edge: widths of 100 and 200 with a gap of 16 stand at
  // 16 and 132, on a sheet 348 wide.
  let [width, height] = [gap, 0];
  for (const input of pictures) {
    const size = await sharp(input).metadata();
    placed.push({ input, left: width, top: gap });
    width += size.width + gap;
    height = Math.max(height, size.height + 2 * gap);
  }
  await sharp({ create: { width, height, channels: 3, background } })
    .composite(placed)
    .toFile(path);
}
