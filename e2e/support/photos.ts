import sharp from 'sharp';
import type { Phone } from './phone.ts';

const COLOURS = ['teal', 'tomato', 'gold', 'slateblue'];

/** As large as a camera makes them. */
async function photoFile(place: number) {
  const background = COLOURS[place % COLOURS.length] ?? 'teal';
  const picture = sharp({ create: { width: 2000, height: 1000, channels: 3, background } });
  return { name: `${place}.png`, mimeType: 'image/png', buffer: await picture.png().toBuffer() };
}

/** Picks photos from the gallery, on a step that has an uploader. It does not wait for the uploads. */
export async function pickPhotos(phone: Phone, count: number) {
  const files = await Promise.all(Array.from({ length: count }, (_, place) => photoFile(place)));
  const chooser = phone.page.waitForEvent('filechooser');
  await phone.tap(/^(\+ Add photos|Add more photos)$/);
  await phone.tap('Upload from gallery');
  await (await chooser).setFiles(files);
}

/** Picks photos, and waits until the step shows `total` and the backend has them all. */
export async function addPhotos(phone: Phone, count: number, total = count) {
  await pickPhotos(phone, count);
  await phone.role('button', `Remove photo ${total}`).waitFor();
  await phone
    .role('button', /^Retry photo/)
    .first()
    .waitFor({ state: 'detached' });
}
