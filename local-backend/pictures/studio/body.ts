/*
 * Turns a shape's measurements into functions that tell how far a point lies from each surface,
 * below 0 inside and above 0 outside. The hull is what lies within its end, flank, top and sill at
 * once, less the wheel wells; the cabin is built likewise from its screens, roof and sides.
 * Rounded joints come from `meet`, which blends two limits over the given width. Adding to a
 * surface's value therefore moves that surface inwards, and subtracting pushes it out.
 */
import type { Shape } from '../shapes.ts';
import { abs, clamp, ease, length2, max, meet, min, mix, rectangle, square } from './fields.ts';

/** The surfaces of a body. x runs back from the nose, y up; z is the distance from the middle, never below 0. */
export function createBody(shape: Shape) {
  const { round, grille } = shape;
  const [length, width, height] = shape.size;
  const [floor, nose, belt, tail] = shape.levels;
  const [cowl, roofStart, roofEnd, deck] = shape.cabin;
  const [frontAxle, rearAxle] = shape.axles;
  const [radius] = shape.wheel;
  const has = (extra: NonNullable<Shape['extras']>[number]) => shape.extras?.includes(extra) ?? false;
  const half = width / 2;
  // Sills above 0.17 enlarge the gap: the saloon gets 0.35 + 0.025 = 0.375, the truck 0.44 + 0.025
  // + 0.2 * 0.28 = 0.521.
  const archRadius = radius + 0.025 + max(floor - 0.17, 0) * 0.28;
  const haunch = has('haunches') ? (grille ? 0.045 : 0.09) : 0;
  const faceTop = nose - 0.055 - 0.03 * round;
  const bumper = mix(floor, nose, 0.5);
  // The lower of two limits: clear of the grille, and at most 0.3 above the floor. For the saloon
  // these are 0.473 and 0.47.
  const intakeTop = min(faceTop - (grille?.height ?? 0.06) - 0.075, floor + 0.3);

  const nearestAxle = (x: number) => (x < (frontAxle + rearAxle) / 2 ? frontAxle : rearAxle);

  /** Squarer on a square car. */
  function arch(x: number, y: number) {
    // A `round` of about 0.54 or more gives a full curve; the off-roader's 0.08 gives 0.676 of it.
    const corner = archRadius * min(0.62 + round * 0.7, 1);
    // Below the wheel's centre the height counts as 0, so the arch's sides run straight down.
    return rectangle(x - nearestAxle(x), max(y - radius, 0), archRadius, archRadius, corner);
  }

  function beltAt(x: number) {
    // At the nose this takes off the whole difference, so the line starts at the nose height; it
    // fades out 0.45 behind the cowl.
    const bonnet = (belt - nose) * square(1 - min(x / (cowl + 0.45), 1));
    return belt - bonnet + (tail - belt) * ease(cowl - 0.6, length, x);
  }

  const sillAt = (x: number) => floor + 0.03 * ease(0.6, 0, x) + 0.13 * ease(rearAxle, length + 0.3, x);

  function top(x: number, y: number, z: number) {
    const across = square(z / half);
    const ridge =
      ease(0.05, -0.05, z - 0.3 - 0.17 * x) * ease(0.05, 0.5, x) * ease(cowl + 0.2, cowl - 0.2, x);
    const wings = haunch * ease(0.2, 0.7, across) * ease(1.1, 0, abs(x - nearestAxle(x) + 0.1));
    return y - beltAt(x) + (0.02 + 0.035 * round) * across - 0.016 * ridge - wings;
  }

  function flank(x: number, y: number, z: number) {
    const shoulder = mix(beltAt(x), belt + (tail - belt) * (x / length), 0.35) - 0.2;
    const above = meet(y - shoulder, 0, 0.025);
    const below = max(shoulder - y, 0) / (shoulder - floor);
    const scoopLine = floor + 0.17 + 0.05 * (x - frontAxle);
    const scoop = ease(-0.06, 0, y - scoopLine) * ease(0.34, 0, y - scoopLine);
    const betweenWheels = ease(0.3, 0.9, min(x - frontAxle, rearAxle - x));
    const barrel = 0.1 * square(below - 0.3) - 0.009;
    const tuck = above * (0.16 + 0.22 * round) + barrel + (0.012 + 0.026 * round) * scoop * betweenWheels;
    // Close to an arch this nears 1 and cancels 85% of the tuck, so the flank stands out around
    // the wheels.
    const flare = ease(0.1 + 0.14 * round, 0.02, arch(x, y));
    // A fourth power keeps the middle nearly straight and draws in the ends, by 0.0875 on the
    // saloon.
    const taper = (0.02 + 0.075 * round) * square(square((2 * x) / length - 1));
    return z - half + taper + (0.028 + tuck) * (1 - 0.85 * flare);
  }

  function grilleAt(y: number, z: number) {
    // A positive value means outside, so a car without a grille gets no recess for one.
    if (!grille) return 1;
    const narrowing = grille.taper * (faceTop - y);
    return rectangle(
      z + narrowing,
      y - faceTop + grille.height / 2,
      grille.halfWidth,
      grille.height / 2,
      0.04,
    );
  }

  /** The wide opening under the bumper and the two in its corners. */
  function intakeAt(y: number, z: number) {
    const foot = floor + 0.085;
    const middle = (intakeTop + foot) / 2;
    const wide = rectangle(
      z + 0.55 * (y - foot),
      y - middle,
      half * 0.6,
      max(intakeTop - middle, 0.03),
      0.03,
    );
    const corner = rectangle(z - half * 0.75 + 0.2 * (y - foot), y - foot - 0.1, 0.085, 0.085, 0.03);
    return min(wide, corner + 0.12 * max(y - foot - 0.06, 0) * ease(half * 0.8, half * 0.6, z));
  }

  function front(x: number, y: number, z: number) {
    const sweep = (0.05 + 0.2 * round) * square(z / half);
    const lean = (0.04 + 0.2 * round) * meet(y - bumper, 0, 0.1) + 0.1 * max(bumper - y - 0.05, 0);
    const step = 0.09 * max(0.6 - round, 0) * ease(-0.02, 0.02, y - intakeTop - 0.04);
    const lip = 0.03 * ease(floor + 0.11, floor + 0.05, y);
    // Grille and intakes share one recess, 0.028 deep. Behind 0.6 they are skipped, or they would
    // be evaluated far from the face.
    const recess = x < 0.6 ? 0.028 * ease(0.012, -0.025, min(grilleAt(y, z), intakeAt(y, z))) : 0;
    return sweep + lean + step + recess - lip - x;
  }

  const rearBumper = mix(floor, tail, 0.47);

  function rear(x: number, y: number, z: number) {
    const sweep = (0.03 + 0.13 * round) * square(z / half);
    const lean = 0.035 * ease(-0.03, 0.03, y - rearBumper) + 0.22 * meet(rearBumper - 0.12 - y, 0, 0.1);
    const plateWell = 0.02 * ease(0.02, -0.02, rectangle(z, y - rearBumper - 0.12, 0.4, 0.085, 0.04));
    return x - length + sweep + lean + plateWell + 0.1 * round * meet(y - tail + 0.25, 0, 0.1);
  }

  function hull(x: number, y: number, z: number) {
    // Well above the tail the exact surface does not matter; the value is at least 0.2 here and so
    // stays outside.
    if (y > tail + 0.3) return y - tail - 0.1;
    const end = x < length / 2 ? front(x, y, z) : rear(x, y, z);
    const plan = meet(end, flank(x, y, z), 0.1 + 0.2 * round);
    const shell = meet(meet(plan, top(x, y, z), 0.05 + 0.06 * round), sillAt(x) - y, 0.04);
    // Cuts the wheel wells, which reach 0.42 inwards from the widest point and leave the middle of
    // the car whole.
    return meet(shell, -max(arch(x, y), half - 0.42 - z), 0.014);
  }

  const rise = height - belt;
  // Dividing by the length of the slope turns the screen's plane equation into a distance in
  // metres.
  const screenSlope = length2(roofStart - cowl, rise);
  const backSlope = length2(deck - roofEnd, height - tail);
  const crest = mix(roofStart, roofEnd, 0.36);

  function windscreen(x: number, y: number, z: number) {
    const bow = (0.04 + 0.24 * round) * square(z / half);
    // 0 at the foot and at the roof and negative between them, so the glass bulges outwards.
    const belly = 0.025 * round * (square((2 * (y - belt)) / rise - 1) - 1);
    return ((cowl + bow - x) * rise + (y - belt) * (roofStart - cowl)) / screenSlope + belly;
  }

  function backlight(x: number, y: number, z: number) {
    const bow = (0.03 + 0.17 * round) * square(z / half);
    return ((x + bow - deck) * (height - tail) + (y - tail) * (deck - roofEnd)) / backSlope;
  }

  function roof(x: number, y: number, z: number) {
    const fall = 0.065 * round * square((x - crest) / max(roofEnd - crest, 0.9));
    return y - height + fall + (0.03 + 0.05 * round) * square(z / half);
  }

  function cabinSide(x: number, y: number, z: number) {
    const up = y - belt;
    const taper = 0.13 * round * square(clamp((x - crest) / (length - crest)));
    return (z - half + 0.085 + 0.035 * round + taper + up * (0.1 + 0.2 * round + 0.22 * round * up)) * 0.94;
  }

  // An upright rear window gets a tighter corner: about 0.041 on the off-roader, 0.134 on the
  // saloon.
  const backRounding = 0.04 + 0.11 * round * min(deck - roofEnd, 1);

  /** The cabin seen from the side, with the rear window moved forward by `inset`. */
  function outline(x: number, y: number, z: number, inset = 0) {
    const arc = meet(windscreen(x, y, z), roof(x, y, z), 0.04 + 0.11 * round);
    return meet(arc, backlight(x, y, z) + inset, backRounding);
  }

  function cabin(x: number, y: number, z: number) {
    // The cabin reaches 0.13 below the beltline, so that it sinks into the hull without a gap.
    const under = beltAt(x) - 0.13 - y;
    if (under > 0.15) return under * 0.8;
    const shell = meet(outline(x, y, z), cabinSide(x, y, z), 0.05 + 0.04 * round);
    // Near the tail the cabin is also held 0.015 inside the rear surface. Heights above the tail
    // count as the tail's, so the tail's rounding stops growing there.
    return max(x > length - 0.6 ? meet(shell, rear(x, min(y, tail), z) + 0.015, 0.04) : shell, under);
  }

  return {
    ...{ shape, has, half, faceTop, intakeTop, rearBumper, nearestAxle, beltAt, sillAt },
    ...{ arch, top, flank, front, rear, grilleAt, intakeAt, hull },
    ...{ windscreen, backlight, roof, cabinSide, outline, cabin },
  };
}

export type Body = ReturnType<typeof createBody>;
