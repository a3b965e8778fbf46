/*
 * Checks how similar cars are split into two capped lists, and how their names are built in
 * English and in Arabic.
 */
import { runAs } from '@test/run-as';
import { cardName, pluralName, splitSimilarCars } from './rules';

// Sets up the run anew for each test, as the last one switches to Arabic.
beforeEach(() => runAs());

test('cars of queries 1 and 2 are of the same model, and each kind has twenty cards at most', () => {
  // The position becomes the id, so the ids expected below also prove that order is kept. The
  // others are 3, undefined and 21 fours, 23 cars in all, of which 20 stay.
  const cars = [3, 1, undefined, '2', ...Array(21).fill(4)].map((QuerySet, id) => ({ id, QuerySet }));
  const { sameModel, others } = splitSimilarCars(cars);

  expect(sameModel.map(({ id }) => id)).toEqual([1, 3]);
  expect(others.slice(0, 3).map(({ id }) => id)).toEqual([0, 2, 4]);
  expect(others).toHaveLength(20);
});

test.each([
  ['Nissan', 'Patrol', 'Nissan Patrols'],
  ['Mercedes-Benz', 'G-Class', 'Mercedes-Benz G-Classes'],
  ['Lexus', 'LX', 'Lexus LXs'],
  ['Lexus', undefined, 'Lexuses'],
])('several of a %s %s are %s', (make, model, name) => {
  expect(pluralName({ id: 1, make, model })).toBe(name);
});

test('Arabic names take no ending, and a car without them goes by its title', () => {
  runAs({ language: 'ar' });
  const car = { id: 1, make_ar: 'نيسان', model_ar: 'باترول', title: 'Nissan Patrol', trim: 'SE' };

  expect(pluralName(car)).toBe('نيسان باترول');
  expect(cardName(car)).toBe('نيسان باترول SE');
  expect(cardName({ ...car, model_ar: undefined })).toBe('Nissan Patrol SE');
});
