/*
 * Models a wheel as a solid: `distance` tells how far a point is from the nearest part, and
 * `finishAt` names the finish of a point on the surface. Both use the same distance functions for
 * spokes, disc and caliper, so a change of shape moves the finish with it. Most parts are
 * described by the distance `r` from the axle and the depth `z` alone.
 */
import type { Shape } from '../shapes.ts';
import { abs, ease, join, length2, max, meet, min, rectangle, repeat, square } from './fields.ts';
import { finishes, type Solid } from './finishes.ts';

export const TYRE_WIDTH = 0.25;

const TURN = 2 * Math.PI;

/** From the distance to a spoke's middle line and the way out to the rim (0 to 1): the distance to its edge. */
const spokeStyles: Record<Shape['wheel'][2], [count: number, edge: (aside: number, out: number) => number]> =
  {
    twin: [5, (aside, out) => abs(aside - 0.016 - 0.024 * out) - 0.0105],
    fan: [14, (aside, out) => aside - 0.007 - 0.003 * out],
    fork: [7, (aside, out) => abs(aside - 0.095 * max(out - 0.42, 0)) - 0.013 + 0.005 * out],
    six: [6, (aside, out) => aside - 0.024 - 0.008 * out],
  };

/** Around the z axis, its face at z = 0 and looking towards +z. */
export function createWheel([radius, rim, style]: Shape['wheel']): Solid {
  const [count, edgeOf] = spokeStyles[style];
  const wall = (radius - rim) / 2;

  const tyre = (r: number, z: number) =>
    rectangle(r - rim - wall, z + TYRE_WIDTH / 2, wall, TYRE_WIDTH / 2, 0.036);
  const barrel = (r: number, z: number) => rectangle(r - rim, z + 0.11, 0.009, 0.106, 0.006);
  // The front is dished: it lies at z = -0.008 by the rim and at -0.043 in the middle.
  const face = (r: number, z: number) => z + 0.008 + 0.035 * square(1 - r / rim);
  const disc = (r: number, z: number) => max(r - rim * 0.76, abs(z + 0.11) - 0.015);
  const caliper = (x: number, y: number, r: number, z: number) =>
    max(rectangle(r - rim * 0.7, z + 0.1, 0.035, 0.035, 0.015), abs(y - 0.02) - 0.075, -x);

  function spokeEdge(x: number, y: number, r: number) {
    // Folds the whole turn into one spoke's sector, then turns the angle into a distance from its
    // middle line.
    const aside = r * Math.sin(repeat(Math.atan2(y, x) + 0.35, TURN / count));
    return join(edgeOf(aside, r / rim), r - 0.062, 0.02);
  }

  const spokes = (x: number, y: number, r: number, z: number) =>
    max(meet(spokeEdge(x, y, r), face(r, z), 0.005), -face(r, z) - 0.035, r - rim);

  return {
    distance(x, y, z) {
      const r = length2(x, y);
      const outline = rectangle(r, z + TYRE_WIDTH / 2, radius, TYRE_WIDTH / 2, 0.036);
      // The parts lie within this plain cylinder, so far away it will do and their cost is spared.
      if (outline > 0.06) return outline;
      const outer = min(tyre(r, z), barrel(r, z));
      if (r > rim + 0.01) return outer;
      // The last term is a sheet behind the disc with no radius of its own; only the return above
      // keeps it inside the rim.
      return min(outer, spokes(x, y, r, z), disc(r, z), caliper(x, y, r, z), abs(z + 0.18) - 0.02);
    },

    finishAt(x, y, z) {
      const r = length2(x, y);
      if (r > rim + 0.009) {
        const isGroove = r > radius - 0.004 && repeat(z + 0.05, 0.05) < 0.005;
        const isSipe = r > radius - 0.022 && repeat(Math.atan2(y, x), TURN / 64) < 0.009;
        const isRib = abs(r - rim - wall * 0.6) < 0.002;
        return isGroove || isSipe || isRib ? finishes.void : finishes.rubber;
      }
      if (r > rim - 0.011) return z > -0.02 ? finishes.alloy : finishes.gunmetal;
      // The 0.003 admits points that land just off the surface. Spokes come first because they
      // stand in front of the caliper and the disc.
      if (spokes(x, y, r, z) < 0.003) {
        if (r < 0.03) return r < 0.023 ? finishes.piano : finishes.chrome;
        const isNut = length2(r - 0.048, r * repeat(Math.atan2(y, x) + 1, TURN / 5)) < 0.008;
        // Only the front skin of a spoke is alloy; its sides, deeper in, are gunmetal.
        return isNut || ease(-0.008, -0.004, face(r, z)) < 0.5 ? finishes.gunmetal : finishes.alloy;
      }
      if (caliper(x, y, r, z) < 0.003) return rim > 0.27 ? finishes.caliper : finishes.gunmetal;
      return disc(r, z) < 0.003 && r > rim * 0.42 ? finishes.steel : finishes.void;
    },
  };
}
