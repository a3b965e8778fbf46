/*
 * Checks the arithmetic of a track: from a place to an allowed value, from a value back to a
 * place, and the moving of one thumb beside another. Each case builds its own scale, so the order
 * of the cases does not matter.
 */
import { createScale, moveThumb, type ScaleOptions } from './scale';

/**
 * The gaps are uneven so that counting and measuring differ: halfway is the third entry, 25, not
 * 42.5.
 */
const LIST = { min: 17, max: 68, optionsArray: [17, 20, 25, 40, 68] };

// The steps from 0 to 1100 give stops at 0, 500, 1000 and 1100, the last one cut short.
test.each<[string, ScaleOptions, number, number]>([
  ['tenths stay tenths', { min: 0, max: 1, step: 0.1 }, 0.31, 0.3],
  ['a step of 0 counts as 1', { min: 2006, max: 2026, step: 0 }, 0.52, 2016],
  ['steps count from the minimum', { min: 3, max: 23, step: 5 }, 0.3, 8],
  ['the end is reached even when no whole step leads there', { min: 0, max: 1100, step: 500 }, 1, 1100],
  ['beyond the start is the start', { min: 5, max: 9 }, -2, 5],
  ['listed values stand evenly', LIST, 0.5, 25],
  ['a track without length has one value', { min: 7, max: 7 }, 0.5, 7],
])('%s', (_, options, fraction, value) => {
  const scale = createScale(options);
  expect(scale.valueAt(scale.stopAt(fraction))).toBe(value);
});

// 38 lies nearest to 40, the fourth of five values, hence 3 / 4.
test('a value off the track is drawn at its nearest place', () => {
  expect([-5, 50, Number.NaN].map(createScale({ min: 0, max: 10 }).fractionOf)).toEqual([0, 1, 0]);
  expect(createScale({ min: 7, max: 7 }).fractionOf(7)).toBe(0);
  expect(createScale(LIST).fractionOf(38)).toBe(0.75);
});

// In the case with 57, the nearest stop is 60, but the other thumb's exact value is the limit.
// With both thumbs at 0 and no overlap there is no free stop, so the thumb stays.
test.each([
  { from: [20, 60], thumb: 0, stop: 9, overlap: true, to: [60, 60] },
  { from: [20, 60], thumb: 0, stop: 9, overlap: false, to: [50, 60] },
  { from: [20, 60], thumb: 1, stop: -4, overlap: false, to: [20, 30] },
  { from: [20, 57], thumb: 0, stop: 9, overlap: true, to: [57, 57] },
  { from: [0, 0], thumb: 0, stop: 3, overlap: false, to: [0, 0] },
  { from: [20], thumb: 0, stop: 99, overlap: true, to: [100] },
])(
  'thumb $thumb of $from sent to stop $stop, overlap $overlap: $to',
  ({ from, thumb, stop, overlap, to }) => {
    expect(moveThumb(createScale({ min: 0, max: 100, step: 10 }), from, thumb, stop, overlap)).toEqual(to);
  },
);
