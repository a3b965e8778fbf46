import { fileURLToPath } from 'node:url';
import type { Angle } from '../picture-paths.ts';
import type { ShapeName } from './shapes.ts';

// A plate is a car without its colour and its surroundings, traced ahead of time by studio/bake.ts.
// It has three layers, one under the other, each holding the square root of an amount of light:
// what the car gives off whatever its colour, what its paint receives, and what passes from the backdrop.

export const PLATE = { width: 900, height: 600, layers: 3 } as const;

/** The amount of light that white stands for in the paint layer. */
export const PAINT_RANGE = 1.6;

const inPlates = (name: string) => fileURLToPath(new URL(`plates/${name}`, import.meta.url));

export const isInside = (angle: Angle) => angle === 'dashboard' || angle === 'seats';

/** All cars share the plates of the cabin. */
export function plateFile(shape: ShapeName, angle: Angle) {
  const name = `${isInside(angle) ? 'cabin' : shape}.${angle}`;
  return inPlates(`${name}.jpg`);
}

/** The scenes that cars stand in, each with the colour of its light. */
export const daylights = {
  showroom: '#ffffff',
  studio: '#ffffff',
  dusk: '#faeeee',
  dunes: '#fffaf0',
  corniche: '#fdfeff',
  villas: '#fffdf8',
};

export type Backdrop = { scene: keyof typeof daylights; view: number };

export const backdrops = (Object.keys(daylights) as Backdrop['scene'][]).flatMap((scene) =>
  [0, 1, 2, 3].map((view): Backdrop => ({ scene, view })),
);

export const backdropFile = ({ scene, view }: Backdrop) => inPlates(`backdrop.${scene}-${view}.jpg`);
