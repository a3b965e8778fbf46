/*
 * Checks which points around a round hole the boxes of `boxesAround` cover, with a hole that runs
 * past the window's right edge.
 */
import { boxesAround } from './hole';

const boxes = boxesAround(
  { x: 265, y: 600, width: 200, height: 200, borderRadius: 100 },
  { width: 390, height: 844 },
);

// At (275, 610) the band inset is 40, so the left box ends at 305 and takes the touch. At (298,
// 633) the inset is 20, the box ends at 285, and the touch passes.
test.each([
  ['far from the hole', 20, 20, true],
  ['beside it', 255, 700, true],
  ['below it', 380, 810, true],
  ["in the corner of the hole's box", 275, 610, true],
  ['in its middle', 365, 700, false],
  ['just inside its edge', 298, 633, false],
])('a touch %s (%i, %i) is taken: %s', (_, x, y, isTaken) => {
  const isInside = (box: (typeof boxes)[number]) =>
    x >= box.x && x < box.x + box.width && y >= box.y && y < box.y + box.height;
  expect(boxes.some(isInside)).toBe(isTaken);
});
