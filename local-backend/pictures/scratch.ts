/*
 * Makes a close-up of a scratch by cutting a piece out of the car's photo, enlarging it to full
 * size and drawing grooves and a ring on top. An aim within the painted area becomes a spot in
 * plate pixels, the spot decides the crop, and the zoom converts it to pixels of the finished
 * picture. The passed source of chance is drawn from in a fixed order, so an added or moved draw
 * changes the scratches that follow.
 */
import sharp from 'sharp';
import type { BodyArea } from '../market/inspection/checklist.ts';
import type { Random } from '../market/random.ts';
import type { PhotoAngle } from '../picture-paths.ts';
import { drawPhoto, type Look, paintMaskOf } from './photo.ts';
import { PLATE } from './plate.ts';
import { line, svg, times } from './svg.ts';

/**
 * Holds parts from 0 to 1 in the aims, and pixels once a place has been found.
 */
type Spot = { x: number; y: number };

/** Where each area lies, in parts of the painted body's width and height, and how close the inspector goes. */
const aims: Record<BodyArea, Spot & { angle: PhotoAngle; zoom: number }> = {
  'front-bumper': { angle: 'wheel', x: 0.3, y: 0.62, zoom: 2 },
  'front-wing': { angle: 'wheel', x: 0.62, y: 0.3, zoom: 2 },
  doors: { angle: 'side', x: 0.48, y: 0.66, zoom: 3 },
  'rear-wing': { angle: 'side', x: 0.84, y: 0.48, zoom: 3 },
  'rear-bumper': { angle: 'rear', x: 0.25, y: 0.78, zoom: 3 },
};

const STEP = 6;
/** Half a scratch, in pixels of the finished photo. */
const REACH = { x: 66, y: 24 };

/** The place nearest to the aim at which a whole scratch lies on paint. */
function paintedSpotNear(aim: Spot, isPaint: (spot: Spot) => boolean, zoom: number) {
  const painted: Spot[] = [];
  for (let y = 0; y < PLATE.height; y += STEP) {
    for (let x = 0; x < PLATE.width; x += STEP) if (isPaint({ x, y })) painted.push({ x, y });
  }
  const along = (axis: keyof Spot) => {
    const places = painted.map((spot) => spot[axis]);
    const first = Math.min(...places);
    // If paint runs from 120 to 780, an aim of 0.48 lands at 120 + 0.48 * 660 = 436.8.
    return first + aim[axis] * (Math.max(...places) - first);
  };
  const target = { x: along('x'), y: along('y') };
  const distance = ({ x, y }: Spot) => (x - target.x) ** 2 + (y - target.y) ** 2;
  // Tests fifteen points over the scratch's extent. REACH is in finished pixels, so at zoom 3 it
  // covers 22 by 8 pixels of the plate to either side.
  const hasRoom = ({ x, y }: Spot) =>
    [-1, -0.5, 0, 0.5, 1].every((across) =>
      [-1, 0, 1].every((down) =>
        isPaint({ x: x + (across * REACH.x) / zoom, y: y + (down * REACH.y) / zoom }),
      ),
    );
  // Sorted nearest first, so the first spot with room is the closest. If none has room, the target
  // serves even where it is not on paint.
  return painted.toSorted((one, other) => distance(one) - distance(other)).find(hasRoom) ?? target;
}

/** A few grooves side by side, each with a shadow so that it shows on any paint, in the inspector's ring. */
function scratchAt({ x, y }: Spot, random: Random) {
  const slope = random.between(-0.25, 0.25);

  function groove(place: number) {
    // The first groove has full length and sits in the middle; the others are shorter and
    // scattered around it.
    const half = REACH.x * (place === 0 ? 1 : random.between(0.3, 0.75));
    const [midX, midY] = place === 0 ? [x, y] : [x + random.between(-14, 14), y + random.between(-13, 13)];
    const points = times(9, (step) => {
      // Steps 0 to 8 run from -half to +half, for the main groove 16.5 pixels apart.
      const along = half * (step / 4 - 1);
      return `${step === 0 ? 'M' : 'L'}${midX + along} ${midY + along * slope + random.between(-1.4, 1.4)}`;
    });
    const width = place === 0 ? 3 : random.between(1, 2);
    return line(points, '#2a2a2eb0', width + 2) + line(points, '#f4f1eae6', width - 0.4);
  }

  // Two half ellipses, because a single arc cannot end where it starts.
  const ring = `M${x - 104} ${y}a104 74 0 1 0 208 0a104 74 0 1 0 -208 0`;
  return times(random.whole(3, 5), groove) + line(ring, '#00000040', 10) + line(ring, '#ffc400', 6);
}

/** A close-up of the car's own paintwork. */
export async function drawScratch(look: Look, area: BodyArea, random: Random) {
  const { angle, zoom, ...aim } = aims[area];
  const jittered = { x: aim.x + random.between(-0.07, 0.07), y: aim.y + random.between(-0.06, 0.06) };
  const spot = paintedSpotNear(jittered, await paintMaskOf(look.shape, angle), zoom);

  // The crop must be whole pixels for sharp, so the plate's sides have to divide evenly by the
  // zooms in use.
  const [width, height] = [PLATE.width / zoom, PLATE.height / zoom];
  const within = (start: number, most: number) => Math.round(Math.min(Math.max(start, 0), most));
  // Near an edge the crop is held inside the plate, which puts the scratch off centre. The marks
  // are therefore placed from the final left and top.
  const left = within(spot.x - width / 2, PLATE.width - width);
  const top = within(spot.y - height / 2, PLATE.height - height);
  const marks = scratchAt({ x: (spot.x - left) * zoom, y: (spot.y - top) * zoom }, random);

  // The paint mask is found without regard to mirroring, so the photo has to be unmirrored for the
  // spot to fall on the same paint.
  const { data, info } = await (await drawPhoto({ ...look, isMirrored: false }, angle))
    .extract({ left, top, width, height })
    .resize(PLATE.width, PLATE.height)
    .composite([{ input: Buffer.from(svg(PLATE.width, PLATE.height, marks)) }])
    .raw()
    .toBuffer({ resolveWithObject: true });
  // Starting again from raw pixels lets the caller resize once more; in the same pipeline a second
  // resize would replace the first.
  return sharp(data, { raw: info });
}
