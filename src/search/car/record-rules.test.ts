/*
 * Holds four separate checks of the inspection flag to one answer, whatever form the flag arrives
 * in, and then pins the one case where they differ: a flag that is absent.
 */
import { isAutarkoAd } from '@/helpers/market/seller';
import { isInspectedCar } from '../listing-hit';
import { isInspectionShown, isKnownAsInspected } from './record-rules';

test.each<[unknown, boolean]>([
  [true, true],
  [1, true],
  ['1', true],
  ['true', true],
  [['engine'], true],
  [false, false],
  [0, false],
  ['0', false],
  ['', false],
  [[], false],
])('with %j for the inspection a car is inspected everywhere: %p', (value, expected) => {
  // The cast lets strings, booleans and arrays through a field typed as a number.
  const car = { showInspection: value as number };
  expect([
    isInspectedCar(car),
    isKnownAsInspected(car),
    isInspectionShown({ car }),
    !isAutarkoAd({ adDetailsData: car }),
  ]).toEqual(Array(4).fill(expected));
});

test('a car that says nothing of it is inspected for lists and records, not for its page', () => {
  expect([isInspectedCar({}), isInspectionShown({ car: {} }), isKnownAsInspected({})]).toEqual([
    true,
    true,
    false,
  ]);
});
