// Makes the files in plates/ anew: `npm run plates`, or `npm run plates -- van.side` for those with that in their name.
import { availableParallelism } from 'node:os';
import { basename } from 'node:path';
import { isMainThread, Worker, workerData } from 'node:worker_threads';
import sharp, { type Sharp } from 'sharp';
import { photoAngles, spinAngles } from '../../picture-paths.ts';
import { backdropFile, backdrops, PLATE, plateFile } from '../plate.ts';
import { type ShapeName, shapes } from '../shapes.ts';
import { drawScenery } from './scenery.ts';
import { shotOf } from './shots.ts';
import { trace } from './tracer.ts';

// JPEG, because the smaller WebP takes ten times as long to read.
const raw = { width: PLATE.width, height: PLATE.height * PLATE.layers, channels: 3 } as const;
const recipes = new Map<string, () => Sharp>();

for (const shape of Object.keys(shapes) as ShapeName[]) {
  for (const angle of [...photoAngles, ...spinAngles]) {
    recipes.set(plateFile(shape, angle), () =>
      sharp(trace(shotOf(shapes[shape], angle)), { raw }).jpeg({ quality: 87, overshootDeringing: true }),
    );
  }
}
for (const backdrop of backdrops) {
  // A little out of focus, as behind a real lens.
  recipes.set(backdropFile(backdrop), () =>
    sharp(Buffer.from(drawScenery(backdrop)))
      .blur(1.6)
      .jpeg({ quality: 90 }),
  );
}

if (isMainThread) {
  const wanted = process.argv.slice(2);
  const files = [...recipes.keys()].filter(
    (file) => wanted.length === 0 || wanted.some((text) => basename(file).includes(text)),
  );
  const hands = Math.min(availableParallelism(), files.length);
  for (let hand = 0; hand < hands; hand++) {
    new Worker(new URL(import.meta.url), { workerData: files.filter((_, place) => place % hands === hand) });
  }
} else {
  for (const file of workerData as string[]) {
    await recipes.get(file)?.().toFile(file);
    console.log(basename(file));
  }
}
