import { hasScrolledOn } from './rules';

const list = { contentSize: { width: 390, height: 5000 }, layoutMeasurement: { width: 390, height: 1000 } };

test.each([
  ['on towards the end', 3500, 3540, true],
  ['a little, as it comes to rest', 3500, 3510, false],
  ['back up', 4000, 3600, false],
  ['down, but far from the end', 1000, 3200, false],
])('a list scrolled %s, from %d to %d, asks for a failed page again: %s', (_, from, y, isAskedAgain) => {
  expect(hasScrolledOn(from, { ...list, contentOffset: { x: 0, y } })).toBe(isAskedAgain);
});
