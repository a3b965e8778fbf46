// Solids are distance fields: below 0 inside, above 0 outside.

export const { abs, max, min, sqrt } = Math;

export const clamp = (value: number, low = 0, high = 1) => min(max(value, low), high);
export const mix = (from: number, to: number, share: number) => from + (to - from) * share;
export const square = (value: number) => value * value;
export const length2 = (x: number, y: number) => sqrt(x * x + y * y);
export const length3 = (x: number, y: number, z: number) => sqrt(x * x + y * y + z * z);

/** 0 at `from`, 1 at `to`, eased between. */
export function ease(from: number, to: number, value: number) {
  const share = clamp((value - from) / (to - from));
  return share * share * (3 - 2 * share);
}

/** What two solids share, its edge rounded. */
export function meet(a: number, b: number, rounding: number) {
  const overlap = max(rounding - abs(a - b), 0);
  return max(a, b) + (overlap * overlap) / (4 * rounding);
}

/** Both solids, with a fillet between them. */
export const join = (a: number, b: number, rounding: number) => -meet(-a, -b, rounding);

/** A rectangle around the origin, by its half sizes. */
export function rectangle(x: number, y: number, halfX: number, halfY: number, radius: number) {
  const overX = abs(x) - halfX + radius;
  const overY = abs(y) - halfY + radius;
  return length2(max(overX, 0), max(overY, 0)) + min(max(overX, overY), 0) - radius;
}

/** A box around the origin, by its half sizes. */
export function box(x: number, y: number, z: number, hx: number, hy: number, hz: number, radius: number) {
  const overX = abs(x) - hx + radius;
  const overY = abs(y) - hy + radius;
  const overZ = abs(z) - hz + radius;
  return length3(max(overX, 0), max(overY, 0), max(overZ, 0)) + min(max(overX, overY, overZ), 0) - radius;
}

/** The distance to the nearest multiple of `pitch`. */
export const repeat = (value: number, pitch: number) => abs(value - pitch * Math.round(value / pitch));
