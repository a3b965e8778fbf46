import type { Size } from '@/constants/dimensions';

/** A box in the window, counted from its top left corner in either direction of writing. */
export type Box = Size & { x: number; y: number };
export type Hole = Box & { borderRadius: number };

const RING_WIDTH = 20;
const BAND_HEIGHT = 10;

export const defaultHole = ({ width, height }: Size): Hole => ({
  width: 150,
  height: 150,
  x: width - 110,
  y: height - 110,
  borderRadius: 75,
});

export const ringAround = ({ x, y, width, height, borderRadius }: Hole): Hole => ({
  x: x - RING_WIDTH,
  y: y - RING_WIDTH,
  width: width + 2 * RING_WIDTH,
  height: height + 2 * RING_WIDTH,
  borderRadius: borderRadius + 2 * RING_WIDTH,
});

const radiusOf = ({ width, height, borderRadius }: Hole) => Math.min(borderRadius, width / 2, height / 2);

/** As a closed SVG path. */
export function outlineOf(hole: Hole) {
  const radius = radiusOf(hole);
  const [across, down] = [hole.width - 2 * radius, hole.height - 2 * radius];
  const corner = (dx: number, dy: number) => `a${radius} ${radius} 0 0 1 ${dx * radius} ${dy * radius}`;
  return (
    `M${hole.x + radius} ${hole.y}h${across}${corner(1, 1)}v${down}${corner(-1, 1)}` +
    `h${-across}${corner(-1, -1)}v${-down}${corner(1, -1)}z`
  );
}

/** Only boxes take touches. These fill the window but for the hole, whose round edge they follow in steps. */
export function boxesAround(hole: Hole, window: Size): Box[] {
  const radius = radiusOf(hole);
  const bottom = hole.y + hole.height;
  const boxes = [
    { x: 0, y: 0, width: window.width, height: hole.y },
    { x: 0, y: bottom, width: window.width, height: window.height - bottom },
  ];

  for (let y = hole.y; y < Math.min(bottom, window.height); y += BAND_HEIGHT) {
    const height = Math.min(BAND_HEIGHT, bottom - y);
    const intoCorner = Math.max(0, hole.y + radius - (y + height), y - (bottom - radius));
    const inset = radius - Math.sqrt(radius ** 2 - intoCorner ** 2);
    const right = hole.x + hole.width - inset;
    boxes.push(
      { x: 0, y, width: hole.x + inset, height },
      { x: right, y, width: window.width - right, height },
    );
  }
  return boxes.filter(({ width, height }) => width > 0 && height > 0);
}
