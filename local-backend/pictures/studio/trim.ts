/*
 * Decides which finish a point on a car body shows, from its coordinates alone. Regions are
 * measured as signed distances, with values above zero lying outside, and a helper that has
 * nothing at a point returns undefined. The order of the tests is therefore the layering: the
 * first part to claim a point hides those asked later. `hullFinish` asks `face` near the nose and
 * `back` near the tail before it falls through to seams and paint, while `cabinFinish` splits the
 * upper body into side windows and end glass. All of them share the measures taken once from the
 * body, and none changes them.
 */
import type { Body } from './body.ts';
import { abs, ease, length2, length3, max, meet, min, mix, rectangle, repeat, square } from './fields.ts';
import { type Finish, finishes } from './finishes.ts';

/**
 * Half the width of a seam, since it is compared with an absolute distance: the line comes out
 * 0.0076 wide.
 */
const SEAM = 0.0038;

/** The dealer's plate: no lettering, so that a photo can be mirrored. */
function numberPlate(y: number, z: number) {
  // `y` and `z` count from the plate's own middle, so callers shift them first.
  const edge = rectangle(z, y, 0.235, 0.052, 0.012);
  if (edge > 0) return undefined;
  if (edge > -0.006) return finishes.alloy;
  if (length2(z, y) < 0.02) return finishes.coral;
  return rectangle(z - 0.115, y, 0.07, 0.007, 0.007) < 0 ? finishes.white : finishes.plate;
}

/**
 * Two sets of slanted lines cross into diamonds; a point within 0.0055 of either line is wire.
 */
const honeycomb = (y: number, z: number) =>
  min(repeat(z * 0.55 + y, 0.042), repeat(z * 0.55 - y, 0.042)) < 0.0055 ? finishes.mesh : finishes.void;

/** What lies on a body's surfaces: glass, lamps, grilles and seams. */
export function createTrim(body: Body) {
  const { shape, has, half, faceTop, rearBumper } = body;
  const { round, grille, doors, lamps } = shape;
  const [length] = shape.size;
  const [floor, nose, belt, tail] = shape.levels;
  const [cowl, , roofEnd, deck] = shape.cabin;
  const bumper = mix(floor, nose, 0.6);
  const bright = has('chrome') ? finishes.chrome : finishes.piano;
  // The front edge of the first door, shared by the door seams and the side window so that they
  // line up. It lies 0.12 behind the cowl at `round` 0 and 0.28 at `round` 1.
  const firstSeam = cowl + 0.12 + 0.16 * round;
  // The cabin reaches almost to the tail. With a length of 4.6, a deck at 4.5 counts and one at
  // 4.3 does not.
  const isTall = deck > length - 0.2 && !has('bed');
  const [hasCladding, hasBlackRoof, hasBed] = [has('cladding'), has('black-roof'), has('bed')];

  // Rings from the rim inwards. With a radius of 0.108, piano runs down to 0.094, led to 0.082,
  // and the rest is lens with a thin chrome ring between 0.02 and 0.034.
  function roundLamp(distance: number, radius: number) {
    if (distance > radius) return undefined;
    if (distance > radius - 0.014) return finishes.piano;
    if (distance > radius - 0.026) return finishes.led;
    return distance < 0.034 && distance > 0.02 ? finishes.chrome : finishes.lens;
  }

  function headlamp(x: number, y: number, z: number) {
    // The distance ignores x, so without this limit the same disc would show again further back on
    // the hull.
    if (lamps === 'round')
      return x < 0.4 ? roundLamp(length2(z - half * 0.67, y - faceTop + 0.11), 0.108) : undefined;
    // Scaling an axis down stretches the lamp along it: 0.125 reaches about 0.23 in x (divided by
    // 0.55) and 0.14 in y (by 0.9).
    if (lamps === 'oval') {
      return y > bumper
        ? roundLamp(length3(z - half * 0.7, (x - 0.3) * 0.55, (y - nose - 0.04) * 0.9), 0.125)
        : undefined;
    }
    // The lamp starts just outside the grille, or at 0.425 when there is none.
    const start = (grille?.halfWidth ?? 0.4) + 0.025;
    // Along the nose and round its corner.
    const along = z - start + 0.75 * max(x - 0.1 - 0.12 * round, 0);
    const span = half - start + 0.06 + 0.13 * round;
    // Runs from 0 at the grille to 1 at the outer end; the shape and the inner parts are placed by
    // it.
    const share = along / span;
    const depth = lamps === 'block' ? 0.16 : 0.085 + 0.04 * ease(0, 0.5, share);
    // Measured downwards from the upper edge, which climbs towards the outer end on rounder
    // bodies.
    const down = faceTop + 0.004 + 0.035 * round * square(share) - y;
    const foot = down - depth * (1 - 0.65 * round * ease(0.6, 1.05, share));
    const edge = meet(max(-down, foot), max(-along + down * 0.35 * round, along - span), 0.025);
    if (edge > 0) return undefined;
    if (edge > -0.008) return finishes.void;
    if (share > 0.9) return finishes.amber;
    if (down < 0.025 || (edge > -0.02 && share < 0.2)) return finishes.led;
    // Folding `along` gives a row of projectors 0.105 apart; the limits on `share` below leave
    // only those in the middle of the lamp.
    const projector = length2(repeat(along - 0.03, 0.105), down - depth * 0.58);
    if (share < 0.18 || share > 0.68 || projector > 0.028) return finishes.lens;
    return projector < 0.012 ? finishes.led : projector < 0.02 ? finishes.piano : finishes.chrome;
  }

  function grilleFinish(y: number, z: number) {
    const edge = body.grilleAt(y, z);
    if (!grille || edge > 0.006) return undefined;
    // The frame straddles the outline, from 0.006 outside to 0.012 inside, so the patterns start
    // only behind it.
    if (edge > -0.012) return bright;
    // The badge sits halfway down a low grille but at most 0.14 below its top: a height of 0.2
    // gives 0.1, a height of 0.4 gives 0.14.
    const badge = length2(z * 0.8, y - faceTop + min(grille.height / 2, 0.14));
    if (badge < 0.045) return badge > 0.033 || badge < 0.014 ? finishes.chrome : finishes.piano;
    if (grille.pattern === 'mesh') return honeycomb(y, z);
    if (grille.pattern === 'slats')
      return repeat(y - faceTop, 0.036) < 0.006 ? finishes.steel : finishes.void;
    if (grille.pattern === 'bars') {
      return repeat(y - faceTop, grille.height / 4) < grille.height / 26 ? finishes.chrome : honeycomb(y, z);
    }
    // With no pattern named, the lamps decide. The shift by 0.06 puts a slot, not a painted bar,
    // on the middle line.
    if (lamps === 'round') return repeat(z + 0.06, 0.12) < 0.024 ? finishes.paint : finishes.void;
    return repeat(z, 0.062) < 0.007 ? finishes.chrome : finishes.void;
  }

  function face(x: number, y: number, z: number) {
    const lamp = headlamp(x, y, z);
    // Plate, grille and intake are tested on y and z only, so they must be cut off here or they
    // would repeat along the hull.
    if (lamp || x > 0.55) return lamp;
    const fitting = numberPlate(y - body.intakeTop + 0.005, z) ?? grilleFinish(y, z);
    if (fitting) return fitting;
    const intake = body.intakeAt(y, z);
    if (intake < -0.012) {
      if (z < half * 0.62) return honeycomb(y, z);
      return repeat(y - floor, 0.05) < 0.006 ? finishes.mesh : finishes.void;
    }
    if (intake < 0.004) return finishes.piano;
    if (y < floor + 0.075) return floor > 0.24 && z < half * 0.55 ? finishes.alloy : finishes.plastic;
    return undefined;
  }

  function tailLamp(x: number, y: number, z: number) {
    const along = z + 0.8 * max(length - x - 0.1 - 0.12 * round, 0);
    const isUpright = hasBed || round < 0.2 || shape.size[2] > 2;
    const level = tail - (isUpright ? 0.3 : 0.2);
    // Flat lamps taper away from `half - 0.2`: a half height of 0.062 there falls to about 0.03 at
    // the outer end. A thin strip joins left and right, except with block lamps, where the 1
    // counts as far outside.
    const edge = isUpright
      ? rectangle(along - half + 0.08, y - level, 0.1, 0.17, 0.025)
      : min(
          rectangle(
            along - half + 0.15,
            y - level,
            0.33,
            (isTall ? 0.082 : 0.062) - 0.045 * square((along - half + 0.2) / 0.45),
            0.03,
          ),
          lamps === 'block' ? 1 : rectangle(along, y - level - 0.02, half, 0.019, 0.01),
        );
    if (edge > 0) return undefined;
    if (edge > -0.006) return finishes.void;
    return edge < -0.012 && edge > -0.025 ? finishes.redLed : finishes.redLens;
  }

  function back(x: number, y: number, z: number) {
    const lamp = tailLamp(x, y, z);
    if (lamp) return lamp;
    // Above zero below the valance's edge, which climbs by 0.14 towards the tail.
    const valance = body.sillAt(x) + 0.14 * ease(length - 0.7, length - 0.2, x) - y;
    if (x > length - 0.4) {
      const exhaust = rectangle(z - half * 0.6, y - floor - 0.19, 0.085, 0.034, 0.03);
      if (exhaust < 0) return exhaust > -0.011 ? finishes.chrome : finishes.void;
      if (rectangle(z - half * 0.68, valance + 0.045, 0.09, 0.011, 0.008) < 0) return finishes.redLens;
      const plate = numberPlate(y - rearBumper - 0.12, z);
      if (plate) return plate;
      // The lower edge works out at `rearBumper`, while the upper one lies far above the body, so
      // only the sides and the bottom of the lid draw a seam.
      const lid = rectangle(z, y - tail - 1, half * (hasBed ? 0.8 : 0.66), 1 + tail - rearBumper, 0.08);
      if (abs(lid) < SEAM) return finishes.seam;
    }
    return valance > 0 ? finishes.plastic : undefined;
  }

  function isSeam(x: number, y: number, z: number) {
    const bonnet = meet(
      z - half + 0.13 + 0.07 * round,
      0.1 + 0.1 * round + 0.3 * round * square(z) - x,
      0.15,
    );
    if (x < firstSeam && y > faceTop && abs(bonnet) < SEAM * 1.3) return true;
    // The seams below belong to the flanks. This must follow the bonnet test, whose front line
    // crosses the middle of the car.
    if (z < half - 0.25) return false;
    if (hasBed && abs(x - deck - 0.02) < 0.012) return true;
    const fuelFlap = rectangle(x - shape.axles[1] - 0.36, y - tail + 0.27, 0.075, 0.062, 0.04);
    if (abs(fuelFlap) < SEAM * 0.7 && length - shape.axles[1] > 0.9) return true;
    const bow = 0.07 * round * square((y - mix(floor, belt, 0.6)) / 0.45);
    const frame = max(firstSeam - x + bow, floor + 0.1 - y, 0.075 - body.arch(x, y));
    // Each entry is a door's rear edge at belt height, leaning forward further down: 0.5 below the
    // belt it lies 0.06 nearer the nose. `frame` adds the front edge, the bottom and the clearance
    // round the wheel arches.
    if (doors.some((edge) => abs(meet(frame, x - edge - 0.12 * (y - belt), 0.06)) < SEAM)) return true;
    const isOverhang = x < shape.axles[0] || x > shape.axles[1];
    return (
      isOverhang && abs(y - shape.wheel[0] * 1.62 - 0.25 * body.arch(x, y)) < SEAM && body.arch(x, y) < 0.3
    );
  }

  function hullFinish(x: number, y: number, z: number): Finish {
    const arch = body.arch(x, y);
    // Near an arch only points sunk behind the flank turn void, so the outer skin keeps its finish
    // up to the opening.
    if ((arch < 0.012 && body.flank(x, y, z) < -0.02) || y < body.sillAt(x) + 0.004) return finishes.void;
    if (hasCladding && z > half - 0.3 && arch < 0.06) return finishes.plastic;
    const fitting = x < 0.95 ? face(x, y, z) : x > length - 0.8 ? back(x, y, z) : undefined;
    if (fitting) return fitting;
    if (y < floor + (hasCladding ? 0.12 : 0.035)) return finishes.plastic;
    // Hull points that come to lie inside the cabin when shifted slightly back and outwards form
    // the plastic strip at the foot of the windscreen.
    if (y > belt - 0.1 && x < cowl + 0.4 && body.cabin(x + 0.07, y, z + 0.06) < 0) return finishes.plastic;
    return isSeam(x, y, z) ? finishes.seam : finishes.paint;
  }

  function sideWindow(x: number, y: number, z: number) {
    const kick = 0.09 * round * ease(roofEnd - 0.7, roofEnd + 0.3, x);
    const sill = body.beltAt(x) + kick - 0.012 - y;
    const edge = meet(body.outline(x, y, z, shape.rearPillar) + 0.062 + 0.01 * round, sill, 0.03);
    if (edge > 0) return undefined;
    if (edge > -0.015) return bright;
    // The first door's pillar is wide; later ones are narrow unless the car is tall. `place` is
    // the index, so 0 selects the wide one.
    const pillars = doors.some(
      (at, place) => abs(x - at - 0.16 * (y - belt)) < (place && !isTall ? 0.02 : 0.055),
    );
    return pillars || edge > -0.026 || x < firstSeam + 0.27 * round ? finishes.piano : finishes.window;
  }

  function cabinFinish(x: number, y: number, z: number): Finish {
    const frame = body.cabinSide(x, y, z) + 0.075;
    const pillar = hasBlackRoof ? finishes.piano : finishes.paint;
    if (frame > 0) return sideWindow(x, y, z) ?? pillar;
    const roof = body.roof(x, y, z);
    const front = body.windscreen(x, y, z);
    const rear = body.backlight(x, y, z);
    // Inside the cabin the larger distance belongs to the nearer pane. The windscreen gets -1,
    // which means no lower limit, as the glass runs down to the hull.
    const sill = front > rear ? -1 : tail + 0.04 - y;
    const isFastback = deck - roofEnd > 0.7;
    // On a long sloping rear the glass starts by position, 0.05 behind the end of the roof,
    // instead of by depth under the roof.
    const header = front > rear ? roof + 0.045 : isFastback ? (roofEnd + 0.05 - x) / 2 : roof + 0.07;
    const edge = meet(meet(frame, header, 0.04), sill, 0.04);
    if (edge > 0) return pillar;
    if (edge > -0.022) return finishes.piano;
    return front > rear ? finishes.windscreen : finishes.window;
  }

  return { hullFinish, cabinFinish, firstSeam };
}
