/*
 * Pins the limits of the inspection rules and the placement of the bubble with plain numbers,
 * without rendering.
 */
import { placeBubble } from './place-bubble';
import { categoriesOf, hasFindings, popoverHeight } from './rules';

test('a category that is missing, or has no counts, has no findings', () => {
  const categories = categoriesOf({
    tiresAndBrakes: { stats: { yes: 0, wrong: 2 } },
    carBody: { stats: { yes: 3, wrong: 0 } },
    roadTest: { stats: { yes: 0, wrong: 0 } },
    electronicDiagnostic: { heading: 'Electronics' },
  });

  // The engine category is absent from the input and still counts. The order is that of the fixed
  // list, so `exterior` precedes `tiresBrakes`.
  expect(categories).toHaveLength(5);
  expect(categories.filter(hasFindings).map(({ iconLabel }) => iconLabel)).toEqual([
    'exterior',
    'tiresBrakes',
  ]);
});

test('a longer explanation gets a higher popover', () => {
  // Lengths of 130 and 220 still belong to the lower step.
  expect([130, 131, 220, 221].map((length) => popoverHeight('x'.repeat(length)))).toEqual([
    90, 130, 130, 170,
  ]);
});

test.each([
  ['over the trigger', 150, 300, { start: 60, top: 203, isAbove: true, pointerStart: 93 }],
  ['clear of the start', 30, 300, { start: 8, pointerStart: 25 }],
  ['clear of the end', 300, 300, { start: 112, pointerStart: 179 }],
  ['under a trigger near the status bar', 150, 130, { top: 157, isAbove: false }],
])('the bubble stands %s', (_, x, y, place) => {
  // In the first row the middle is 150 + 10 = 160, so `start` is 160 - 100 = 60 and `top` is 300 -
  // 7 - 90 = 203.
  const trigger = { x, y, width: 20, height: 20 };
  expect(placeBubble(trigger, { width: 200, height: 90 }, { width: 320, height: 568 }, 44)).toMatchObject(
    place,
  );
});
