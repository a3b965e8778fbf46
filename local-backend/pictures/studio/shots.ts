/*
 * Turns the name of an angle into a camera and a solid for the tracer. Interior views use fixed
 * places in a shared cabin, the wheel view is set by the wheel's radius, and the others circle the
 * car at a distance of 1.9 lengths with a focal length chosen to fill the frame.
 */
import type { Angle } from '../../picture-paths.ts';
import type { Shape } from '../shapes.ts';
import { cabin } from './cabin.ts';
import { createCar } from './car.ts';
import type { Shot, Vector } from './tracer.ts';

const DEGREE = Math.PI / 180;

/** Where the photographer stands, in degrees from the nose; how much of the picture's width the car may fill. */
const stands = {
  'front-quarter': { bearing: 40, fill: 0.84, steering: 20 },
  side: { bearing: 90, fill: 0.86, steering: 0 },
  'rear-quarter': { bearing: 140, fill: 0.84, steering: 0 },
  'near-front': { bearing: 20, fill: 0.64, steering: 10 },
  'front-side': { bearing: 65, fill: 0.86, steering: 10 },
  'rear-side': { bearing: 115, fill: 0.86, steering: 0 },
  'near-rear': { bearing: 160, fill: 0.64, steering: 0 },
  front: { bearing: 0, fill: 0.52, steering: 0 },
  rear: { bearing: 180, fill: 0.52, steering: 0 },
};

export function shotOf(shape: Shape, angle: Angle): Shot {
  const [length, width, height] = shape.size;
  if (angle === 'dashboard')
    return { solid: cabin, eye: [1.02, 1.14, 0.06], target: [0, 0.9, 0.1], focalLength: 0.72 };
  if (angle === 'seats')
    return { solid: cabin, eye: [0.02, 1.14, -0.64], target: [0.85, 0.87, 0.02], focalLength: 0.6 };
  if (angle === 'wheel') {
    const [radius] = shape.wheel;
    const target: Vector = [shape.axles[0] - 0.28, radius * 1.45, width / 2];
    const eye: Vector = [target[0] - 1.7, radius * 2.3, target[2] + 2.9];
    // A larger radius shortens the focal length, so wheels of different sizes fill a similar part
    // of the picture.
    return { ...createCar(shape, 18 * DEGREE), eye, target, focalLength: 0.74 / radius };
  }

  const { bearing, fill, steering } = stands[angle];
  const [sine, cosine] = [Math.sin(bearing * DEGREE), Math.cos(bearing * DEGREE)];
  const distance = length * 1.9;
  // Depth of the part of the car that sets its apparent width, nearer than its middle.
  const nearness =
    distance - (Math.abs(cosine) * length + sine * width) * (sine * Math.abs(cosine) > 0.1 ? 0.14 : 0.4);
  const breadth = (sine * length + Math.abs(cosine) * width) * (sine * Math.abs(cosine) > 0.1 ? 0.93 : 1);
  // The width to be seen at that depth, enlarged for tall cars so their height stays near 0.4 of
  // it. A side view 4.5 long and 1.8 wide gives 4.5 / 0.86 = 5.23, and a focal length of 7.83 /
  // 5.23, about 1.5.
  const frame = Math.max(breadth / fill, height / 0.4);
  const middle = length / 2 - cosine * length * 0.045;
  return {
    ...createCar(shape, steering * DEGREE),
    eye: [middle - cosine * distance, 0.5 * height + 0.55, sine * distance],
    target: [middle, frame * 0.165, 0],
    focalLength: nearness / frame,
  };
}
