/*
 * Models the inside of a car as a list of parts, each a pair of a distance function and a function
 * that picks the finish. A point's distance is that of the nearest part, and its finish is asked
 * of that same part. Values below 0 lie in solid material. Taking the absolute value of z lets one
 * description serve both sides, and some parts first move a point into axes of their own, for
 * distance and finish alike.
 */
import { abs, box, ease, join, length2, max, meet, min, rectangle, repeat, square } from './fields.ts';
import { type Field, type Finish, finishes, type Solid } from './finishes.ts';

// The inside of a car. x runs back from the dashboard's face; the driver sits on the left, at +z.

const DRIVER = 0.37;
/**
 * The windows begin here. The walls lean inwards from this height, and the door panels end 0.015
 * above it.
 */
const WAIST = 0.96;

/**
 * The finish function runs only for a point nearest to its own part, so it need not check whether
 * the point belongs to it.
 */
type Part = [Field, (x: number, y: number, z: number) => Finish];

/**
 * The factors 0.85 and 0.52 are close to a unit vector, so the result is nearly a distance. The
 * square of z bends the glass backwards at the sides.
 */
const windscreen: Field = (x, y, z) => (y - WAIST) * 0.85 - (x + 0.62 - 0.22 * z * z) * 0.52;
const ceiling: Field = (_x, y, z) => y - 1.48 + 0.08 * z * z;
const wall: Field = (_x, y, z) => abs(z) - 0.8 + 0.3 * max(y - WAIST, 0);

const shell: Part = [
  (x, y, z) =>
    -max(meet(meet(windscreen(x, y, z), ceiling(x, y, z), 0.1), wall(x, y, z), 0.08), 0.28 - y, x - 2.3),
  (x, y, z) => {
    // Up to just under the waist there is no glass, so the window outlines below matter only above
    // it.
    if (y < WAIST - 0.02) return finishes.carpet;
    const top = ceiling(x, y, z) + 0.07;
    const front = meet(wall(x, y, z) + 0.075, top, 0.06);
    // The side window is interrupted by a pillar 0.14 wide at x = 1.12 and ends at x = 2.
    const side = meet(meet(windscreen(x, y, z) + 0.075, top, 0.08), max(0.07 - abs(x - 1.12), x - 2), 0.05);
    const edge = min(front, side);
    // The outermost 0.012 of a window is its plastic rim, and what lies outside is lined with
    // cloth.
    return edge < -0.012 ? finishes.pane : edge < 0 ? finishes.plastic : finishes.cloth;
  },
];

const doors: Part = [
  (x, y, z) => {
    const panel = rectangle(abs(z) - 0.82, y - 0.6, 0.075, WAIST - 0.585, 0.05);
    // The armrest flows into the panel over 0.04 instead of meeting it at an edge.
    return join(panel, box(x - 0.55, y - 0.68, abs(z) - 0.74, 0.32, 0.025, 0.06, 0.024), 0.04);
  },
  (x, y) => {
    if (abs(x - 1.12) < 0.06) return finishes.plastic;
    if (rectangle(x - 0.27, y - 0.83, 0.07, 0.014, 0.012) < 0 || abs(y - 0.875) < 0.005)
      return finishes.alloy;
    if (length2(x - 0.2, y - 0.56) < 0.07) return finishes.mesh;
    return y > 0.64 && y < 0.87 ? finishes.leather : finishes.dash;
  },
];

/**
 * Folding z twice makes four vents from one, at 0.095 and 0.64 on both sides of the middle.
 */
const ventAt = (y: number, z: number) =>
  rectangle(min(abs(abs(z) - 0.095), abs(abs(z) - 0.64)), y - 0.835, 0.082, 0.022, 0.012);

const dashboard: Part = [
  (x, y, z) => {
    const back = x - 0.09 * z * z;
    const upper = rectangle(back + 0.45, y - 0.915 + 0.02 * z * z, 0.45, 0.045, 0.035);
    const lower = rectangle(back + 0.46 + 0.5 * max(0.76 - y, 0), y - 0.74, 0.44, 0.16, 0.05);
    // Raising the value inside a vent sinks it 0.01 into the dashboard.
    return join(upper, lower + 0.01 * ease(0.003, -0.005, ventAt(y, z)), 0.01);
  },
  (_x, y, z) => {
    // The bands run from top to bottom and test only their lower edge, so their order matters. The
    // vents come before the glossy band because they lie within it.
    if (y > 0.872) return finishes.dash;
    const vent = ventAt(y, z);
    if (vent < 0)
      return vent > -0.004 ? finishes.chrome : repeat(y, 0.011) < 0.002 ? finishes.steel : finishes.void;
    if (y > 0.8) return finishes.piano;
    if (y > 0.796) return finishes.screenBlue;
    if (y > 0.786) return finishes.alloy;
    return z < -0.22 && abs(rectangle(z + 0.44, y - 0.6, 0.2, 0.12, 0.02)) < 0.002
      ? finishes.seam
      : finishes.leather;
  },
];

function dial(across: number, up: number) {
  const radius = length2(across, up);
  // 0 points straight up, and the scale reaches 2.3 radians to either side.
  const turn = Math.atan2(across, up);
  if (radius > 0.052 || abs(turn) > 2.3) return finishes.screen;
  if (radius > 0.048) return finishes.screenBlue;
  if (radius > 0.039 && repeat(turn, 0.38) < 0.035) return finishes.led;
  // Multiplying the angle by the radius gives a width, so the needle is equally thick along its
  // length.
  return radius < 0.04 && abs(turn - 1.1) * radius < 0.0016 ? finishes.redLed : finishes.screen;
}

function map(across: number, up: number) {
  if (across > 0.07) {
    const tile = rectangle(across - 0.118, repeat(up, 0.04), 0.038, 0.016, 0.005);
    if (length2(across - 0.14, repeat(up, 0.04)) < 0.008) return finishes.screenBlue;
    return tile < 0 ? finishes.screenTile : finishes.screen;
  }
  if (length2(across + 0.04, up + 0.03) < 0.008) return finishes.led;
  const route = -0.04 - 0.06 * ease(-0.01, 0.03, up);
  if (up > -0.03 && abs(across - route) < 0.005) return finishes.screenBlue;
  // Two slanted sets of parallel lines cross to form the streets. The marker and the route are
  // tested earlier and so lie on top.
  const street = min(repeat(across + up * 0.4, 0.045), repeat(up - across * 0.25, 0.032));
  return street < 0.0016 ? finishes.screenTile : finishes.screen;
}

const displays: Part = [
  (x, y, z) => box(x - 0.005 + 0.15 * (y - 0.95), y - 0.955, z - 0.18, 0.012, 0.078, 0.37, 0.011),
  (x, y, z) => {
    const up = y - 0.955;
    if (x < 0 || rectangle(z - 0.18, up, 0.358, 0.066, 0.008) > 0 || abs(z - 0.18) < 0.018)
      return finishes.piano;
    // The board splits at z = 0.18. On the driver's side the two dials are centred 0.07 to either
    // side of the driver, at 0.30 and 0.44.
    return z > 0.18 ? dial(z - DRIVER - (z > DRIVER ? 0.07 : -0.07), up) : map(z, up);
  },
];

/**
 * Tilts a point by about 20 degrees into the wheel's own axes around its hub. Distance and finish
 * both go through here, so the markings stay on the shape.
 */
function onSteeringWheel<Result>(ask: (depth: number, up: number, across: number) => Result) {
  return (x: number, y: number, z: number) =>
    ask((x - 0.26) * 0.94 + (y - 0.87) * 0.34, (y - 0.87) * 0.94 - (x - 0.26) * 0.34, abs(z - DRIVER));
}

const steeringWheel: Part = [
  onSteeringWheel((depth, up, across) => {
    // A ring of radius 0.17 whose rim is 0.018 thick from its core.
    const rim = length2(length2(up, across) - 0.17, depth) - 0.018;
    const arms = box(depth + 0.012, up + 0.003, across, 0.011, 0.028, 0.165, 0.01);
    const foot = box(depth + 0.012, up + 0.1, across - 0.022, 0.01, 0.07, 0.01, 0.008);
    const boss = box(depth + 0.1, up + 0.01, across, 0.115, 0.06, 0.066, 0.042);
    return join(join(rim, min(arms, foot), 0.018), boss, 0.008);
  }),
  onSteeringWheel((_depth, up, across) => {
    const badge = length2(up + 0.008, across);
    // From the middle outwards: a chrome dot, a glossy ring, and a chrome ring from 0.015 to
    // 0.021.
    if (badge < 0.021) return badge > 0.015 || badge < 0.007 ? finishes.chrome : finishes.piano;
    if (length2(up, across) > 0.146 || rectangle(up + 0.01, across, 0.062, 0.068, 0.042) < 0)
      return finishes.dash;
    if (up < -0.023) return finishes.alloy;
    const isKey = across > 0.085 && length2(repeat(across, 0.024), repeat(up - 0.01, 0.02)) < 0.0035;
    return isKey ? finishes.white : finishes.piano;
  }),
];

const cupAt = (x: number, z: number) => length2(x - 0.4, abs(z) - 0.045) - 0.036;

const tunnel: Part = [
  (x, y, z) => {
    const base = box(x - 0.45, y - 0.4 - 0.15 * ease(0.25, -0.1, x), z, 0.6, 0.22, 0.125, 0.03);
    const lever = box(x - 0.25, y - 0.66, z, 0.035, 0.035, 0.022, 0.02);
    const armrest = box(x - 0.78, y - 0.64, z, 0.24, 0.045, 0.115, 0.04);
    // The cup holders are cut out of the base down to a height of 0.56, which makes them 0.06 deep
    // under a top at 0.62.
    return min(meet(base, -max(cupAt(x, z), 0.56 - y), 0.005), lever, armrest);
  },
  (x, y, z) => {
    if (x > 0.535 || abs(z) > 0.108) return finishes.leather;
    if (abs(z) > 0.098 || abs(cupAt(x, z)) < 0.004 || (abs(x - 0.25) < 0.04 && y > 0.665))
      return finishes.alloy;
    if (x < 0.13 && x > 0.07 && abs(z) < 0.085 && repeat(z, 0.034) < 0.012) return finishes.steel;
    return finishes.piano;
  },
];

/**
 * Folds four seats onto one. Points behind x = 1.33 belong to the second row, and the seats'
 * middles lie 0.39 from the car's middle.
 */
function onSeat<Result>(ask: (along: number, y: number, across: number) => Result) {
  return (x: number, y: number, z: number) =>
    ask(x - (x > 1.33 ? 1.85 : 0.92), y, abs(abs(z) - DRIVER - 0.02));
}

/**
 * A groove 0.005 deep at intervals of 0.075, fading out within 0.012 and kept off the bolsters.
 */
const pleat = (at: number, across: number) =>
  across < 0.13 ? 0.005 * square(1 - min(repeat(at, 0.075) / 0.012, 1)) : 0;

const seats: Part = [
  onSeat((along, y, across) => {
    // The second term presses in a line at 0.135, the place where the finish below draws the seam.
    const bolster = 0.05 * ease(0.12, 0.22, across) + 0.005 * (ease(0, 0.012, abs(across - 0.135)) - 1);
    const cushion = box(
      along + 0.25,
      y - 0.47 + 0.12 * along - bolster * 0.8,
      across,
      0.28,
      0.07,
      0.245,
      0.06,
    );
    const lean = along - 0.28 * (y - 0.55);
    const halfWidth = 0.25 - 0.06 * ease(0.85, 1.12, y);
    const back = box(
      lean - 0.04 + bolster * ease(1.15, 0.8, y),
      y - 0.8,
      across,
      0.065,
      0.32,
      halfWidth,
      0.06,
    );
    const headrest = box(lean - 0.01, y - 1.225, across, 0.055, 0.085, 0.115, 0.052);
    const post = max(length2(lean - 0.03, across - 0.05) - 0.007, abs(y - 1.13) - 0.05);
    return min(cushion + pleat(along, across), back + pleat(y, across), headrest, post) * 0.85;
  }),
  onSeat((_along, y, across) => {
    // The gap between the back's top at 1.12 and the headrest's foot at 1.14, where the posts
    // show.
    if (y > 1.121 && y < 1.139 && across < 0.06) return finishes.chrome;
    return y < 1.12 && abs(across - 0.135) < 0.0025 ? finishes.seam : finishes.leather;
  }),
];

const mirror: Part = [
  (x, y, z) =>
    min(
      box(x - 0.08, y - 1.285, z, 0.015, 0.032, 0.115, 0.015),
      box(x - 0.06, y - 1.35, z, 0.012, 0.05, 0.014, 0.01),
    ),
  (_x, y, z) => (rectangle(z, y - 1.285, 0.106, 0.024, 0.014) < 0 ? finishes.chrome : finishes.plastic),
];

/**
 * A new part has to be added here to be seen. Where two are equally near, the earlier one gives
 * the finish.
 */
const parts = [shell, doors, dashboard, displays, steeringWheel, tunnel, seats, mirror];

export const cabin: Solid = {
  // Starts from Infinity, so the first part's distance replaces it.
  distance: (x, y, z) => parts.reduce((nearest, [field]) => min(nearest, field(x, y, z)), Infinity),
  finishAt(x, y, z) {
    const [, finishAt] = parts.reduce((a, b) => (a[0](x, y, z) <= b[0](x, y, z) ? a : b));
    return finishAt(x, y, z);
  },
};
