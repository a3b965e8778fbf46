/*
 * Renders a shot by marching a ray per pixel through the solid's distance field, then shading the
 * point it hits. A first pass stores one sample for each pixel; a second finds edges in it and
 * averages in four more samples there. The car's own colour, the light on its paint and the
 * visible share of the backdrop stay separate to the end, so paint and scenery can be applied
 * later.
 */
import { PAINT_RANGE, PLATE } from '../plate.ts';
import { abs, clamp, ease, length3, max, min, mix, sqrt } from './fields.ts';
import type { Field, Solid } from './finishes.ts';

export type Vector = readonly [number, number, number];

export type Shot = {
  solid: Solid;
  eye: Vector;
  target: Vector;
  /** In widths of the picture. */
  focalLength: number;
  /** Missing inside a car, where no road is seen. */
  lightOnRoad?: (x: number, z: number) => number;
};

/** The car's own red, green and blue, the light on its paint, and the share of the backdrop. */
type Sample = [number, number, number, number, number];

const CHANNELS = 5;
const REACH = 16;
// biome-ignore format: four points of a turned grid
const SUBPIXELS = [[-0.125, -0.375], [0.375, -0.125], [0.125, 0.375], [-0.375, 0.125]] as const;

const dot = (a: Vector, b: Vector) => a[0] * b[0] + a[1] * b[1] + a[2] * b[2];
const along = (from: Vector, way: Vector, far: number): Vector => [
  from[0] + way[0] * far,
  from[1] + way[1] * far,
  from[2] + way[2] * far,
];
const unit = (v: Vector) => along([0, 0, 0], v, 1 / length3(v[0], v[1], v[2]));
const cross = (a: Vector, b: Vector): Vector => [
  a[1] * b[2] - a[2] * b[1],
  a[2] * b[0] - a[0] * b[2],
  a[0] * b[1] - a[1] * b[0],
];

function march(distance: Field, from: Vector, way: Vector) {
  // The road is the plane y = 0, so a falling ray need not go beyond it.
  const end = way[1] < 0 ? min(-from[1] / way[1], REACH) : REACH;
  let far = 0;
  for (let step = 0; step < 400; step++) {
    const gap = distance(from[0] + way[0] * far, from[1] + way[1] * far, from[2] + way[2] * far);
    if (gap < 0.0005) return along(from, way, far);
    // Bent and blended fields are not exact distances; stepping only 85% of the gap lowers the
    // risk of jumping through a thin part.
    far += gap * 0.85;
    if (far > end) break;
  }
  return undefined;
}

function normalAt(distance: Field, [x, y, z]: Vector) {
  const e = 0.0008;
  // Four samples at the corners of a tetrahedron give the slope along all three axes, where
  // central differences would need six.
  const a = distance(x + e, y - e, z - e);
  const b = distance(x - e, y - e, z + e);
  const c = distance(x - e, y + e, z - e);
  const d = distance(x + e, y + e, z + e);
  return unit([a - b - c + d, c + d - a - b, b + d - a - c]);
}

/** 1 in the open, less in a corner. */
function openness(distance: Field, point: Vector, normal: Vector) {
  let closed = 0;
  for (const far of [0.015, 0.04, 0.09, 0.18]) {
    // A probe adds nothing if the field has grown by at least 0.8 of its distance from the
    // surface; less means something else is near.
    closed += clamp(1 - distance(...along(point, normal, far)) / (far * 0.8));
  }
  return clamp(1 - closed * 0.33) ** 1.5;
}

/** The brightness that a mirror shows: a pale road, a dark skyline, a bright sky with two long lamps in it. */
function surroundings(height: number, bearing: number, rough: number) {
  const blur = 0.012 + rough * 0.5;
  const skyline = 0.02 + 0.018 * Math.sin(bearing * 5) + 0.007 * Math.sin(bearing * 13 + 1);
  // The limits run downwards, so the road turns paler the more steeply the reflection looks down.
  const ground = mix(0.04, 0.95, ease(-0.04, -0.45, height));
  const sky = mix(3.6, 0.55, ease(-0.1, 0.5, height)) * (0.85 + 0.4 * Math.cos(bearing * 2 + 1));
  const band = ease(0.12 + blur * 2, 0.12 - blur * 2, abs(height - 0.7));
  const lamps = 5.5 * band * ease(-0.3, 0.6, Math.sin(bearing * 2 + 2.2)) * (1 - rough * 0.6);
  return mix(ground, sky, ease(-blur, blur, height - skyline)) + lamps;
}

/** Traces a shot into the three layers of a plate, as RGB bytes. */
export function trace({ solid, eye, target, focalLength, lightOnRoad }: Shot) {
  const { width, height } = PLATE;
  const ahead = unit(along(target, eye, -1));
  // Fails for a camera looking straight up or down, where the cross product has no length.
  const right = unit(cross(ahead, [0, 1, 0]));
  const up = cross(right, ahead);
  // The sun follows the camera: high, behind the photographer and to the left, so every angle is
  // lit alike.
  const sun = unit(along(along([0, 1.05, 0], ahead, -0.75), right, -0.5));

  function look(at: Solid, from: Vector, way: Vector): Sample {
    const point = march(at.distance, from, way);
    if (!point) {
      const road = way[1] < 0 && along(from, way, -from[1] / way[1]);
      // A miss shows the backdrop, darkened by the car's shadow where the ray meets the road.
      return [0, 0, 0, 0, road && lightOnRoad ? lightOnRoad(road[0], road[2]) : 1];
    }
    const finish = at.finishAt(...point);
    // A clear surface with nothing behind it is an opening: it adds no colour and lets its share
    // of the backdrop through.
    if (finish.clear > 0 && !at.behindGlass) return [0, 0, 0, 0, finish.clear];

    const normal = normalAt(at.distance, point);
    const facing = clamp(-dot(normal, way));
    const bounce = along(way, normal, 2 * facing);
    const open = openness(at.distance, point, normal) * mix(0.62, 1, ease(0, 0.7, point[1]));
    const sheen = max(dot(bounce, sun), 0);
    const daylight = 0.36 + 0.2 * normal[1] + 0.8 * max(dot(normal, sun), 0);
    const lit = finish.glows ? 1 : daylight * open;

    const road = bounce[1] < 0 && along(point, bounce, -point[1] / bounce[1]);
    const shadow = road && lightOnRoad ? lightOnRoad(road[0], road[2]) : 1;
    const bearing = Math.atan2(dot(bounce, right), dot(bounce, ahead));
    const mirrored = (surroundings(bounce[1], bearing, finish.rough) * shadow + 5 * sheen ** 90) * open;
    // Reflection grows towards glancing angles but is capped: for lacquer it goes from 0.042 to
    // about 0.27.
    const share = finish.mirror + finish.gloss * 0.55 * min(1 - facing, 0.82) ** 4;
    const gleam = mirrored * share;
    // Metallic flakes carry the surroundings, softened, in the paint's own colour.
    const flakes =
      finish.rough === 0 ? surroundings(bounce[1], bearing, 0.12) * 0.13 + 0.5 * sheen ** 7 : 0.1;

    const sample: Sample = [
      finish.colour[0] * lit + gleam * 0.9,
      finish.colour[1] * lit + gleam,
      finish.colour[2] * lit + gleam * 1.14,
      finish.paint * (lit * 0.8 + flakes * open) * (1 - share),
      0,
    ];
    if (finish.clear === 0 || !at.behindGlass) return sample;
    // Goes on from the glass in the same direction. The recursion ends at a solid that has no
    // `behindGlass`.
    const behind = look(at.behindGlass, point, way);
    // The backdrop share is dimmed as well: seen straight on, a window of 0.2 before an opening of
    // 0.42 leaves 0.42 * 0.2 * 0.96, about 0.08.
    return sample.map((own, channel) => own + (behind[channel] ?? 0) * finish.clear * (1 - share)) as Sample;
  }

  function sampleAt(column: number, row: number) {
    const aside = (column + 0.5 - width / 2) / width;
    // Divided by the width, not the height, to keep pixels square and match the unit of
    // `focalLength`.
    const above = (height / 2 - row - 0.5) / width;
    const way = unit(along(along(along([0, 0, 0], ahead, focalLength), right, aside), up, above));
    const [red, green, blue, paint, backdrop] = look(solid, eye, way);
    // Limiting each sample before averaging stops one fierce highlight from spoiling a smoothed
    // edge.
    return [min(red, 1), min(green, 1), min(blue, 1), min(paint / PAINT_RANGE, 1), backdrop];
  }

  const rough = new Float32Array(width * height * CHANNELS);
  for (let pixel = 0; pixel < width * height; pixel++) {
    rough.set(sampleAt(pixel % width, Math.floor(pixel / width)), pixel * CHANNELS);
  }
  const level = (pixel: number, channel: number) => rough[pixel * CHANNELS + channel];

  function isOnEdge(pixel: number) {
    for (const channel of [0, 3, 4]) {
      const own = level(pixel, channel) ?? 0;
      for (const step of [1, -1, width, -width]) {
        // Compares square roots, as the bytes are stored, so dark edges count too. Above the first
        // row and below the last there is no neighbour, and the pixel is compared with itself.
        if (abs(sqrt(own) - sqrt(level(pixel + step, channel) ?? own)) > 0.06) return true;
      }
    }
    return false;
  }

  const layer = width * height * 3;
  const bytes = new Uint8ClampedArray(layer * PLATE.layers);
  for (let pixel = 0; pixel < width * height; pixel++) {
    const more = isOnEdge(pixel)
      ? SUBPIXELS.map(([x, y]) => sampleAt((pixel % width) + x, Math.floor(pixel / width) + y))
      : [];
    const byte = (channel: number) => {
      const sum = more.reduce((total, sample) => total + (sample[channel] ?? 0), level(pixel, channel) ?? 0);
      // Samples are averaged as light and only then put through the square root; a mean of 0.25 is
      // stored as 128.
      return 255 * sqrt(sum / (more.length + 1));
    };
    const at = pixel * 3;
    // The layers lie one after another, not interleaved. Paint and backdrop are single values,
    // repeated over three bytes as grey.
    bytes.set([byte(0), byte(1), byte(2)], at);
    bytes.fill(byte(3), layer + at, layer + at + 3);
    bytes.fill(byte(4), 2 * layer + at, 2 * layer + at + 3);
  }
  return bytes;
}
