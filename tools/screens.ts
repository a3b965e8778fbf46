// Makes the README's picture from stops of the tour.
import sharp from 'sharp';
import { SCREEN } from '../e2e/support/phone.ts';
import { openPool } from '../e2e/support/pool.ts';
import { walk } from '../e2e/tour/browser-walk.ts';
import { makeSheet, takePicture } from '../e2e/tour/pictures.ts';
import { stops } from '../e2e/tour/stops.ts';
import { MAIN_VARIANTS } from '../e2e/tour/visit.ts';
import { buildForBrowser } from './build.ts';

/**
 * Taken by position: the first main variant has to be the English one and the second the Arabic
 * one.
 */
const [english, arabic] = MAIN_VARIANTS;
const screens = [
  { name: 'home-carousels', variant: english },
  { name: 'car-page-inspected', variant: english },
  { name: 'market-value', variant: english },
  { name: 'offers-list', variant: english },
  { name: 'car-page-inspected', variant: arabic },
  { name: 'portal', variant: arabic },
];
/** This height cuts through no line of text. */
const size = { ...SCREEN, height: 832 };
/**
 * A mask for the corners: `dest-in` keeps the screenshot only where this rectangle is opaque,
 * which leaves the corners clear for the sheet's background.
 */
const rounded = Buffer.from(`<svg><rect width="${size.width}" height="${size.height}" rx="32"/></svg>`);

const pool = openPool(buildForBrowser(process.env.WEB_BUILD));
const pictures: Buffer[] = [];
// One stop at a time, so `pictures` keeps the order of `screens`, and that is the order handed to
// the sheet.
for (const { name, variant } of screens) {
  const stop = stops.find((each) => each.name === name);
  // Names are matched whole, so a stop renamed in the tour ends the run here.
  if (!stop) throw new Error(`The tour has no stop "${name}"`);
  await pool.withPhone(variant, async (phone) => {
    await walk(stop, variant, phone);
    // The whole page first: it scrolls back to the top, and loads every photo.
    await takePicture(phone);
    // The screenshot below takes just the viewport, so this sets the height of the picture.
    await phone.page.setViewportSize(size);
    await phone.page.waitForTimeout(400);
    const picture = sharp(await phone.page.screenshot()).composite([{ input: rounded, blend: 'dest-in' }]);
    pictures.push(await picture.png().toBuffer());
  });
}
await pool.close();
await makeSheet(pictures, 'docs/screens.webp', { gap: 28, background: '#d6e4fb' });
