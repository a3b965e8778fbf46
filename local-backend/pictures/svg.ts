/**
 * Builds SVG pictures out of strings: the helpers each return a piece of markup, and this function
 * wraps the joined pieces in a root element whose units equal its pixels. Later pieces are painted
 * over earlier ones.
 */
export const svg = (width: number, height: number, ...parts: string[]) =>
  `<svg xmlns="http://www.w3.org/2000/svg" width="${width}" height="${height}" viewBox="0 0 ${width} ${height}">${parts.join('')}</svg>`;

export const rect = (x: number, y: number, width: number, height: number, fill: string, radius = 0) =>
  `<rect x="${x}" y="${y}" width="${width}" height="${height}" rx="${radius}" fill="${fill}"/>`;

export const ellipse = (x: number, y: number, radiusX: number, radiusY: number, fill: string) =>
  `<ellipse cx="${x}" cy="${y}" rx="${radiusX}" ry="${radiusY}" fill="${fill}"/>`;

export const path = (outline: string, fill: string) => `<path d="${outline}" fill="${fill}"/>`;

export const line = (course: string, colour: string, width: number) =>
  `<path d="${course}" fill="none" stroke="${colour}" stroke-width="${width}" stroke-linecap="round" stroke-linejoin="round"/>`;

/**
 * The parts are scaled about their own origin and then moved, so `x` and `y` stay in outer units:
 * at 100 with scale 2, a part's 10 lands on 120.
 */
export const placed = (x: number, y: number, scale: number, ...parts: string[]) =>
  `<g transform="translate(${x} ${y}) scale(${scale})">${parts.join('')}</g>`;

export const times = (count: number, draw: (place: number) => string) =>
  Array.from({ length: count }, (_, place) => draw(place)).join('');

/**
 * Spreads the colours evenly, three of them at 0, 0.5 and 1. It needs at least two, as one would
 * divide by zero.
 */
const stops = (colours: string[]) =>
  colours
    .map((colour, place) => `<stop offset="${place / (colours.length - 1)}" stop-color="${colour}"/>`)
    .join('');

/** Draws a shape with a fill that runs through `colours`. */
export function shaded(
  way: 'down' | 'across' | 'outward',
  colours: string[],
  draw: (fill: string) => string,
) {
  // Named after its content, so equal ids within a picture stand for equal gradients. The # goes
  // because it would upset the reference in `url(#…)`.
  const id = way + colours.join('').replaceAll('#', '');
  const gradient =
    way === 'outward'
      ? `<radialGradient id="${id}">${stops(colours)}</radialGradient>`
      : `<linearGradient id="${id}" x2="${way === 'across' ? 1 : 0}" y2="${way === 'down' ? 1 : 0}">${stops(colours)}</linearGradient>`;
  return gradient + draw(`url(#${id})`);
}

/** A soft patch of light; `colour` has six digits. */
export const glow = (
  x: number,
  y: number,
  radiusX: number,
  radiusY: number,
  colour: string,
  strength = 'ff',
) => shaded('outward', [colour + strength, `${colour}00`], (fill) => ellipse(x, y, radiusX, radiusY, fill));
