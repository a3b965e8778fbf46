/*
 * Pins down how values are compared, reordered and patched. The strict comparison tells 1 from
 * '1', while the one for searches does not. The rest shows that a caller's list keeps its order
 * and that a partial record merges into a full one.
 */
import { deepEqual, moveElementToStart, objectComparisonHelper, withChanges } from './collections';

// Ignored names count at the top level only: "alert" inside `a` still makes two records differ,
// because the recursion does not pass the names on.
test.each([
  [[1, 1, 2], [2, 2, 1], true],
  [[1, 1, 2], [2, 1], false],
  [{ a: 1 }, { a: '1' }, false],
  [{ x: null }, { x: null }, false],
  [{ a: 1, alert: true }, { a: 1 }, true],
  [{ a: { alert: true } }, { a: {} }, false],
])('deepEqual of %j and %j, ignoring "alert", is %p', (a, b, expected) => {
  expect(deepEqual(a, b, ['alert'])).toBe(expected);
});

test.each([
  [{ year: 2020, tags: ['b', 'a'] }, { year: '2020', tags: ['a', 'b'] }, true],
  [{ a: 1, currentCityTranslationKey: 'city_1' }, { a: 1 }, true],
  [{ isSaved: true }, { isSaved: false }, true],
  [{ tags: [{ id: 1 }] }, { tags: [{ id: 2 }] }, false],
  [{ ids: [1, 2] }, { ids: [1, 2, 3] }, false],
  [{ a: 1 }, { a: 1, b: 2 }, false],
  [{ a: { b: 1 } }, { a: { b: 1, c: 2 } }, false],
  [{ a: [] }, { b: [] }, false],
])('the searches %j and %j are alike: %p', (a, b, expected) => {
  expect(objectComparisonHelper(a, b)).toBe(expected);
});

test("comparing and moving leave the caller's list in its order", () => {
  const ids = [30, 4, 100];
  expect(objectComparisonHelper({ ids }, { ids: [4, 30, 100] })).toBe(true);
  expect(moveElementToStart(2, ids)).toEqual([100, 30, 4]);
  // Nothing stands at -1, so a copy in the old order comes back.
  expect(moveElementToStart(-1, ids)).toEqual(ids);
  expect(ids).toEqual([30, 4, 100]);
});

test('changes take their places in a record, and leave what is beside them', () => {
  const ad = {
    id: 7,
    details: { price: { title: 'Price', text: '900' }, tags: ['a', 'b'] },
    review: undefined,
  };
  // `id: undefined` keeps the 7, and `review`, having no record to merge into, starts from an
  // empty one.
  const changes = {
    id: undefined,
    details: { price: { text: '800' }, tags: ['c'] },
    review: { isDone: true },
  };
  expect(withChanges<object>(ad, changes)).toEqual({
    id: 7,
    details: { price: { title: 'Price', text: '800' }, tags: ['c'] },
    review: { isDone: true },
  });
});
