import { setImmediate } from 'node:timers/promises';
import sharp from 'sharp';
import type { Car, Colour } from '../market/car.ts';
import { createRandom } from '../market/random.ts';
import { type PhotoAngle, SPIN_STEPS, spinAngles } from '../picture-paths.ts';
import { createCache, MEGABYTE } from './cache.ts';
import {
  type Backdrop,
  backdropFile,
  backdrops,
  daylights,
  isInside,
  PAINT_RANGE,
  PLATE,
  plateFile,
} from './plate.ts';
import { type ShapeName, shapeOf } from './shapes.ts';

const paints: Record<Colour, string[]> = {
  Black: ['#131417', '#171a22'],
  White: ['#f6f6f6', '#f6f3ec'],
  Grey: ['#62666c', '#4c5056', '#7a7e82'],
  Silver: ['#b4b8be', '#a8abae'],
  Red: ['#c20f18', '#a80d1a'],
  Orange: ['#e8620f'],
  Yellow: ['#f2be10'],
  Brown: ['#5d4030', '#74553c'],
  Green: ['#1f4d3a', '#566348'],
  Blue: ['#1548a8', '#1a2f62', '#2c6ab4'],
  Purple: ['#4c2a78'],
  Burgundy: ['#661426'],
  Gold: ['#bfa370', '#c4b391'],
};

const leathers = ['#b9784a', '#d9c6a5', '#45464b', '#93362f', '#8a5a3c'];

const LAYER = PLATE.width * PLATE.height * 3;
const PHOTO = { width: PLATE.width, height: PLATE.height, channels: 3 } as const;
const decoded = createCache(64 * MEGABYTE);

export type Look = {
  shape: ShapeName;
  paint: string;
  leather: string;
  backdrop: Backdrop;
  isMirrored: boolean;
};

/** The same for all photos of a car, as if they were taken in one go. */
export function lookOf(car: Pick<Car, 'id' | 'model' | 'bodyType' | 'colour'>): Look {
  const random = createRandom(car.id);
  return {
    shape: shapeOf(car),
    paint: random.pick(paints[car.colour]),
    leather: random.pick(leathers),
    backdrop: random.pick(backdrops),
    // An open car would show its steering wheel on the wrong side.
    isMirrored: car.bodyType !== 'convertible' && random.chance(0.4),
  };
}

const lightOf = (colour: string, channel: number) =>
  (Number.parseInt(colour.slice(1 + channel * 2, 3 + channel * 2), 16) / 255) ** 2;

/** Bright light rolls off instead of clipping, as on film. */
const rollOff = (light: number) => (light < 0.6 ? light : 1 - 0.16 / (light - 0.2));

/** Above this the backdrop counts as uncovered; compression leaves a little noise in a plate. */
const UNCOVERED = 252;

async function develop(plate: Buffer, scenery: Buffer, colour: string, daylight: string) {
  const photo = new Uint8ClampedArray(scenery);
  for (let channel = 0; channel < 3; channel++) {
    // Other requests get their turn in between.
    await setImmediate();
    const exposure = lightOf(daylight, channel) / 255 ** 2;
    const pigment = lightOf(colour, channel) * PAINT_RANGE;
    for (let at = channel; at < LAYER; at += 3) {
      const passing = plate[2 * LAYER + at] ?? 0;
      if (passing > UNCOVERED) continue;
      const own = plate[at] ?? 0;
      const paint = plate[LAYER + at] ?? 0;
      const behind = (passing * (scenery[at] ?? 0)) / (255 * UNCOVERED);
      const car = rollOff((own * own + paint * paint * pigment) * exposure);
      photo[at] = 255 * Math.sqrt(car + behind * behind);
    }
  }
  return photo;
}

const pixelsOf = (file: string) => decoded(file, () => sharp(file).raw().toBuffer());

export async function drawPhoto({ shape, paint, leather, backdrop, isMirrored }: Look, angle: PhotoAngle) {
  const [plate, scenery] = await Promise.all([
    pixelsOf(plateFile(shape, angle)),
    pixelsOf(backdropFile(backdrop)),
  ]);
  const photo = await develop(plate, scenery, isInside(angle) ? leather : paint, daylights[backdrop.scene]);
  return sharp(photo, { raw: PHOTO }).flop(isMirrored && !isInside(angle));
}

/** One step of the way around a car. The backdrop stands still while the car turns its nose to the right. */
export async function drawSpinFrame({ shape, paint, backdrop }: Look, step: number) {
  const isMirrored = step > 0 && step < SPIN_STEPS / 2;
  const angle = spinAngles[Math.min(step, SPIN_STEPS - step)] ?? 'front';
  const [plate, scenery] = await Promise.all([
    sharp(plateFile(shape, angle)).flop(isMirrored).raw().toBuffer(),
    pixelsOf(backdropFile(backdrop)),
  ]);
  return sharp(await develop(plate, scenery, paint, daylights[backdrop.scene]), { raw: PHOTO });
}

/** Below this a pixel of the paint layer is trim, glass or deep shade. */
const LIT_PAINT = 50;

/** Tells of a spot in a photo whether it shows paintwork. */
export async function paintMaskOf(shape: ShapeName, angle: PhotoAngle) {
  const plate = await pixelsOf(plateFile(shape, angle));
  return ({ x, y }: { x: number; y: number }) => {
    const isInPhoto = x >= 0 && x < PLATE.width - 1 && y >= 0 && y < PLATE.height - 1;
    return isInPhoto && (plate[LAYER + (Math.round(y) * PLATE.width + Math.round(x)) * 3] ?? 0) > LIT_PAINT;
  };
}

/** A car with its shadow and nothing around it, as a PNG file. */
export async function drawCutOut(shape: ShapeName, paint: string, width: number) {
  const plate = await pixelsOf(plateFile(shape, 'front-quarter'));
  const onBlack = await develop(plate, Buffer.alloc(LAYER), paint, '#ffffff');
  const cutOut = new Uint8ClampedArray((LAYER / 3) * 4);
  for (let pixel = 0; pixel < LAYER / 3; pixel++) {
    const column = pixel % PLATE.width;
    // The shadow runs out of the plate: let it end softly.
    const fade = Math.min(Math.min(column, PLATE.width - column) / 60, 1);
    const cover = fade * (1 - (plate[2 * LAYER + pixel * 3] ?? 0) / 255);
    for (let channel = 0; channel < 3; channel++)
      cutOut[pixel * 4 + channel] = onBlack[pixel * 3 + channel] ?? 0;
    cutOut[pixel * 4 + 3] = 255 * cover;
  }
  const raw = { width: PLATE.width, height: PLATE.height, channels: 4 } as const;
  return sharp(cutOut, { raw }).resize(width).png({ compressionLevel: 1 }).toBuffer();
}
