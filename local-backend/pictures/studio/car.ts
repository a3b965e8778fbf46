/*
 * Models a car as one distance field, built from the shape's measures, and a lookup that names the
 * finish of a surface point. Each part is a field of its own; `solid.distance` blends hull and
 * cabin and takes the minimum with the rest, while `finishAt` asks the same fields again, in a
 * fixed order, to learn which one was hit. Most fields expect z already folded to its absolute
 * value, so one side serves for both; wheels and the steering wheel need the signed side.
 * `lightOnRoad` works apart from the solid, from the footprint and the axles.
 */
import type { Shape } from '../shapes.ts';
import { createBody } from './body.ts';
import { abs, box, ease, join, length2, max, meet, min, rectangle } from './fields.ts';
import { type Field, finishes, type Solid } from './finishes.ts';
import { createTrim } from './trim.ts';
import { createWheel, TYRE_WIDTH } from './wheel.ts';

/**
 * Wider than the gap of 0.0005 at which the tracer stops, so a hit point still counts as lying on
 * its part.
 */
const TOUCH = 0.003;
/**
 * The answer for a part this car lacks: it loses in `min`, and negated in `hull` it cuts nothing
 * away.
 */
const FAR = 9;

/** A whole car, its nose at x = 0, its front wheels turned by `steering` radians. */
export function createCar(shape: Shape, steering: number) {
  const body = createBody(shape);
  const { hullFinish, cabinFinish, firstSeam } = createTrim(body);
  const wheel = createWheel(shape.wheel);
  const { half, has } = body;
  const [length, , height] = shape.size;
  const [floor, , belt, tail] = shape.levels;
  const [cowl, roofStart, roofEnd, deck] = shape.cabin;
  const [radius] = shape.wheel;
  const [isOpen, hasBed, hasRails, hasSpare] = [has('open'), has('bed'), has('rails'), has('spare')];
  const hasSpoiler = deck > length - 0.2 && deck - roofEnd > 0.25;
  const seatX = (shape.doors[0] ?? roofStart) - 0.1;
  const [sine, cosine] = [Math.sin(steering), Math.cos(steering)];

  // Moves a point into a wheel's own coordinates and hands it to `ask`. Distance and finish share
  // this mapping, so colours stay on the tread and rim while the wheel is steered.
  function onWheel<Result>(
    x: number,
    y: number,
    z: number,
    ask: (x: number, y: number, z: number) => Result,
  ) {
    // Swapping x and z turns the spare's axis along the car. Behind this plane the road wheels are
    // not asked at all.
    if (hasSpare && x > length - 0.1) return ask(z, y - tail + 0.2, x - length - 0.2);
    const axle = body.nearestAxle(x);
    const along = x - axle;
    const out = abs(z) - half + 0.012 + TYRE_WIDTH / 2;
    const up = y - radius + 0.008;
    if (axle !== shape.axles[0]) return ask(along, up, out - TYRE_WIDTH / 2);
    // The far side is mirrored by `abs(z)`, so its angle changes sign to turn both front wheels
    // the same way.
    const turn = z > 0 ? sine : -sine;
    return ask(along * cosine + out * turn, up, out * cosine - along * turn - TYRE_WIDTH / 2);
  }

  const hollow: Field = (x, y, z) => {
    if (hasBed)
      return box(x - (deck + length) / 2, y - tail, z, (length - deck) / 2 - 0.13, 0.45, half - 0.17, 0.05);
    if (!isOpen) return FAR;
    return box(x - (cowl + deck) / 2 - 0.22, y - belt, z, (deck - cowl) / 2 - 0.22, 0.5, half - 0.2, 0.18);
  };

  // Meeting a negated field subtracts it, here with an edge rounded by 0.02.
  const hull: Field = (x, y, z) => meet(body.hull(x, y, z), -hollow(x, y, z), 0.02);

  const screenEdge: Field = (x, y, z) => meet(body.cabinSide(x, y, z), y - height + 0.04 + 0.06 * z * z, 0.1);
  // An open car keeps only a pane 0.04 thick behind the windscreen's surface, trimmed by
  // `screenEdge` and cut off 0.1 under the belt.
  const cabin: Field = isOpen
    ? (x, y, z) =>
        max(meet(abs(body.windscreen(x, y, z) + 0.02) - 0.02, screenEdge(x, y, z), 0.02), belt - 0.1 - y)
    : body.cabin;

  const mirrorX = firstSeam + 0.2 + 0.1 * shape.round;
  const mirror: Field = (x, y, z) => {
    // Far from the mirror a plain bound along x is enough; at 0.4 away it gives 0.25, and the
    // boxes below are skipped.
    if (abs(x - mirrorX) > 0.4) return abs(x - mirrorX) - 0.15;
    const out = z - half - 0.025;
    const shell = box(
      x - mirrorX - 0.25 * out,
      y - belt - 0.075,
      out,
      0.052,
      0.06 - 0.08 * out,
      0.105,
      0.048,
    );
    return join(shell, box(x - mirrorX, y - belt - 0.005, out + 0.1, 0.03, 0.018, 0.07, 0.015), 0.02);
  };

  const handles: Field = (x, y, z) => {
    const away = max(abs(y - belt + 0.1) - 0.12, half - 0.15 - z, z - half - 0.03);
    if (away > 0.15) return away;
    const up = y - body.beltAt(x) + 0.16;
    // Folds all handles into one box, each centred 0.2 ahead of its door edge. Without doors
    // `along` stays at FAR and no handle appears.
    let along = FAR;
    for (const edge of shape.doors) along = min(along, abs(x - edge + 0.2));
    return box(along, up, body.flank(x, y, z) - 0.012, 0.095, 0.015, 0.014, 0.013);
  };

  const rails: Field = (x, y, z) => {
    if (!hasRails || y < height - 0.4) return FAR;
    // The bar sits at -0.022 in the roof's field at both ends and climbs to 0.023 within 0.25, so
    // its ends sink into the roof.
    const lift = 0.045 * ease(0, 0.25, min(x - roofStart - 0.25, roofEnd - 0.12 - x)) - 0.022;
    const bar = rectangle(body.roof(x, y, z) - lift, body.cabinSide(x, y, z) + 0.11, 0.016, 0.018, 0.012);
    return max(bar, roofStart + 0.25 - x, x - roofEnd + 0.12);
  };

  const spoiler: Field = (x, y, z) => {
    if (!hasSpoiler || y < height - 0.35) return FAR;
    const blade = rectangle(x - roofEnd - 0.02 + 0.15 * z * z, body.roof(x, y, z) + 0.026, 0.19, 0.022, 0.02);
    return meet(blade, body.cabinSide(x, y, z) + 0.03, 0.04);
  };

  const seats: Field = (x, y, z) => {
    // The point itself picks the row: more than 0.5 behind `seatX` it is measured against a seat
    // 0.88 further back.
    const isBackRow = shape.doors.length > 1 && x > seatX + 0.5;
    const along = x - seatX - (isBackRow ? 0.88 : 0) - 0.25 * (y - belt);
    const shoulder = belt + (height - belt) * 0.14;
    const backrest = box(along, y - shoulder + 0.35, z - 0.37, 0.07, 0.35, 0.23, 0.068);
    return join(backrest, box(along, y - shoulder - 0.1, z - 0.37, 0.05, 0.085, 0.115, 0.048), 0.03);
  };

  const steeringWheel: Field = (x, y, z) =>
    length2(length2(y - belt + 0.07, z - 0.37) - 0.17, x - seatX + 0.62 + 0.3 * (y - belt)) - 0.018;

  function withoutCabin(x: number, y: number, side: number) {
    const z = abs(side);
    const fittings = min(mirror(x, y, z), handles(x, y, z), rails(x, y, z), spoiler(x, y, z));
    const cockpit = isOpen ? min(seats(x, y, z), steeringWheel(x, y, side)) : FAR;
    return min(fittings, cockpit, onWheel(x, y, side, wheel.distance));
  }

  function finishAt(x: number, y: number, side: number) {
    const z = abs(side);
    if (onWheel(x, y, side, wheel.distance) < TOUCH) return onWheel(x, y, side, wheel.finishAt);
    if (mirror(x, y, z) < TOUCH) {
      if (y < belt + 0.045) return finishes.plastic;
      if (x - mirrorX - 0.25 * (z - half) > 0.038) return finishes.lens;
      return has('black-roof') ? finishes.piano : finishes.paint;
    }
    if (handles(x, y, z) < TOUCH) return has('chrome') ? finishes.chrome : finishes.paint;
    if (rails(x, y, z) < TOUCH) return has('chrome') ? finishes.alloy : finishes.plastic;
    if (spoiler(x, y, z) < TOUCH) return has('black-roof') ? finishes.piano : finishes.paint;
    if (isOpen && seats(x, y, z) < TOUCH) return finishes.tan;
    // Lines the bed or cockpit. It must come before the hull test, since these walls belong to the
    // hull too; the cabin test leaves the windscreen its own finish.
    if (hollow(x, y, z) < 0.02 && (hasBed || y < belt + 0.12) && cabin(x, y, z) > TOUCH)
      return finishes.plastic;
    // The smaller distance owns the surface, so a cabin further away than the hull means the point
    // is on the hull.
    if (cabin(x, y, z) > hull(x, y, z)) return hullFinish(x, y, z);
    if (isOpen) return screenEdge(x, y, z) > -0.05 ? finishes.piano : finishes.windscreen;
    return cabinFinish(x, y, z);
  }

  const openCockpit: Solid = {
    distance: (x, y, z) => min(hull(x, y, abs(z)), withoutCabin(x, y, z)),
    finishAt,
  };

  const closedCabin: Solid = {
    distance: (x, y, z) => {
      // The floor steps down from 0.03 to 0.14 below the belt behind the cowl.
      const tub = y - belt + 0.03 + 0.11 * ease(cowl + 0.55, cowl + 0.75, x);
      // Negating the cabin makes its inside open space. The extra 0.012 gives a ray that starts on
      // the glass a gap to move through; without it the march would stop at once.
      return min(0.012 - body.cabin(x, max(y, belt), abs(z)), tub, seats(x, y, abs(z)));
    },
    finishAt: (x, y, z) => {
      if (seats(x, y, abs(z)) < TOUCH) return finishes.steel;
      const lining = y > belt && cabinFinish(x, y, abs(z));
      // With nothing behind this solid, the tracer reads a clear finish as a view out to the
      // backdrop, so the far windows show the scene.
      return lining && lining.clear > 0 ? finishes.windscreen : finishes.shade;
    },
  };

  const solid: Solid = {
    distance(x, y, side) {
      const z = abs(side);
      const outline = box(
        x - length / 2 - 0.1,
        y - height / 2,
        z,
        length / 2 + 0.14,
        height / 2 + 0.05,
        half + 0.15,
        0,
      );
      // Spares rays well outside the car the cost of every part; closer in, the real fields take
      // over.
      if (outline > 0.25) return outline;
      return min(join(hull(x, y, z), cabin(x, y, z), 0.02), withoutCabin(x, y, side));
    },
    finishAt,
    behindGlass: isOpen ? openCockpit : closedCabin,
  };

  /** The share of daylight that reaches the road at this point. */
  function lightOnRoad(x: number, z: number) {
    const under = rectangle(x - length / 2, z, length / 2 - 0.06, half - 0.04, 0.45);
    const tyre = rectangle(x - body.nearestAxle(x), abs(z) - half + 0.14, 0.13, 0.115, 0.06);
    // A higher floor widens the fade: at 0.2 it runs from 0.3 outside the footprint to 0.38 inside
    // it.
    const core = 1 - 0.975 * ease(0.16 + floor * 0.7, -0.2 - floor * 0.9, under);
    const halo = 1 - 0.62 * ease(1.1, -0.4, under);
    return core * core * halo * (1 - 0.95 * ease(0.16, 0, tyre));
  }

  return { solid, lightOnRoad };
}
