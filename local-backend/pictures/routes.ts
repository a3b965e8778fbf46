/*
 * Serves car photos, spin frames, scratch close-ups, uploads and artwork as JPEG or PNG. A route
 * first checks with the world that the picture exists, then passes on a subject and a function
 * that draws it. The wish read from the query and the subject together form the cache key, so a
 * subject must hold everything that the drawing depends on. The same cache serves all routes.
 */
import { type Context, Hono } from 'hono';
import { etag } from 'hono/etag';
import sharp, { type Sharp } from 'sharp';
import { refusal } from '../http.ts';
import { chanceOf } from '../market/car.ts';
import { scratchesOf } from '../market/inspection/findings.ts';
import { SPIN_STEPS } from '../picture-paths.ts';
import type { World } from '../world.ts';
import { artwork } from './artwork.ts';
import { createCache, MEGABYTE } from './cache.ts';
import { tierLogo } from './logos.ts';
import { drawPhoto, drawSpinFrame, lookOf } from './photo.ts';
import { drawScratch } from './scratch.ts';

const LONGEST_SIDE = 2400;

const files = createCache(64 * MEGABYTE);

type Wish = { width?: number; height?: number; isGrey: boolean };

/** A side that is no positive number counts as not asked for; a size too large shrinks, keeping its proportions. */
function wishOf(c: Context): Wish {
  const [width = 0, height = 0] = ['w', 'h'].map((name) => {
    const side = Number(c.req.query(name));
    return Number.isFinite(side) && side > 0 ? side : 0;
  });
  // Without sizes this divides by 0, and the resulting Infinity is cut to 1. A width of 4800 with
  // a height of 1200 gives 0.5, so 2400 by 600.
  const scale = Math.min(LONGEST_SIDE / Math.max(width, height), 1);
  // A side that was asked for stays at least 1 pixel, because sharp refuses 0. One that was not
  // asked for becomes undefined, which lets sharp derive it from the other.
  const inPixels = (side: number) => (side > 0 ? Math.max(Math.round(side * scale), 1) : undefined);
  return { width: inPixels(width), height: inPixels(height), isGrey: c.req.query('sat') === '-100' };
}

/** Photos are cropped to the size, artwork is fitted into it. */
const fitted = (picture: Sharp, { width, height, isGrey }: Wish, fit: 'cover' | 'contain') =>
  picture.resize({ width, height, fit, background: '#0000' }).greyscale(isGrey);

async function send(c: Context, type: string, subject: unknown, encode: (wish: Wish) => Promise<Buffer>) {
  const wish = wishOf(c);
  // The wish is already rounded here, so widths of 392.7 and 393 share one entry.
  const file = await files(JSON.stringify([subject, wish]), () => encode(wish));
  // The new array is a copy, so the response does not hold the cached buffer itself.
  return c.body(new Uint8Array(file), 200, { 'Content-Type': type, 'Cache-Control': 'public, max-age=3600' });
}

const sendPhoto = (c: Context, subject: unknown, draw: () => Promise<Sharp>) =>
  send(c, 'image/jpeg', subject, async (wish) =>
    fitted(await draw(), wish, 'cover')
      .jpeg({ quality: 86 })
      .toBuffer(),
  );

/** Pays what only the first pictures cost (code to compile, faces to read) before an app asks for them. */
export async function warmUpPictures() {
  // The pictures made here are thrown away and do not enter the cache.
  const look = lookOf({ id: 0, model: '', bodyType: 'suv', colour: 'White' });
  await (await drawPhoto(look, 'front-quarter')).resize(500).jpeg().toBuffer();
  await sharp(Buffer.from(tierLogo('vettora', 'live', 'en')))
    .png()
    .toBuffer();
}

/** The image server. Staging builds ask for the same pictures under `internal/`. */
export function pictures(world: World) {
  const app = new Hono();

  app.get('/cars/:id/:angle', etag(), (c) => {
    const car = world.market.onRecord(Number(c.req.param('id')));
    // Taking the angle from the car's own list refuses both unknown names and angles that this car
    // lacks.
    const angle = car?.photoAngles.find((each) => each === c.req.param('angle'));
    if (!car || !angle) throw refusal(404, 'There is no such photo');
    const look = lookOf(car);
    // Keyed by look and not by id, so cars that look the same share their photos.
    return sendPhoto(c, [look, angle], () => drawPhoto(look, angle));
  });

  app.get('/cars/:id/around/:step{[0-9]+}', etag(), (c) => {
    const car = world.market.onRecord(Number(c.req.param('id')));
    const step = Number(c.req.param('step'));
    // Steps count from 0, so SPIN_STEPS itself is already out of range.
    if (!car?.has3dView || step >= SPIN_STEPS) throw refusal(404, 'There is no such photo');
    const look = lookOf(car);
    // The step is a number and an angle is text, which keeps these keys apart from those of the
    // photos.
    return sendPhoto(c, [look, step], () => drawSpinFrame(look, step));
  });

  app.get('/cars/:id/scratches/:area/:number{[1-9]}', etag(), (c) => {
    const car = world.market.onRecord(Number(c.req.param('id')));
    const number = Number(c.req.param('number'));
    const found = car && scratchesOf(car).find(({ area }) => area === c.req.param('area'));
    if (!car || !found || number > found.photos) throw refusal(404, 'There is no such photo');
    const look = lookOf(car);
    // The chance depends on the car, the area and the number ('doors2' for the second photo of the
    // doors), so the key needs the id besides the look.
    return sendPhoto(c, [look, car.id, found.area, number], () =>
      drawScratch(look, found.area, chanceOf(car, found.area + number)),
    );
  });

  app.get('/uploads/:id', etag(), (c) => {
    const upload = world.uploads.byId(c.req.param('id'));
    if (!upload) throw refusal(404, 'There is no such photo');
    return sendPhoto(c, upload.id, async () => sharp(upload.jpeg));
  });

  for (const [path, draw] of artwork) {
    app.get(`/${path}`, etag(), (c) =>
      send(c, 'image/png', path, async (wish) =>
        fitted(sharp(Buffer.from(await draw())), wish, 'contain')
          .png()
          .toBuffer(),
      ),
    );
  }

  // Both prefixes lead to the same handlers, and so to the same cache entries.
  return new Hono().route('/', app).route('/internal', app);
}
