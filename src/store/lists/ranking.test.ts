/*
 * Checks the ranking of similar cars from tally to sorted list, one tie-break after another.
 */
import { createRecommendedAdsObj, createRecommendedList } from './ranking';

test.each([
  ['more often first', [[1, 2], [2]], [], ['2', '1']],
  ['then earlier in the lists', [[1, 2], [3]], [], ['1', '3', '2']],
  ['then similar to a more recent car', [[9], [4]], [], ['9', '4']],
  [
    'then the smaller id',
    [
      [10, 9],
      [9, 10],
    ],
    [],
    ['9', '10'],
  ],
  ['a car left out keeps the next in its place', [[1, 2], [3]], ['1'], ['3', '2']],
])('ranking: %s', (_, lists, leftOut, ranked) => {
  // Ids start at 100 to stay apart from the similar cars; the index serves as recency, 0 being the
  // newest.
  const entries = lists.map((similar, at) => ({ pId: 100 + at, similar }));
  const list = createRecommendedList(createRecommendedAdsObj(entries, leftOut));

  expect(list.map(({ parent }) => parent)).toEqual(ranked);
});

test('position and recency are means', () => {
  const entries = [
    { pId: 100, similar: [1, 2] },
    { pId: 101, similar: [3, 4, '2'] },
  ];

  // Car 2 stands at 1 in entry 0 and at 2 in entry 1, so the means are 3 / 2 and 1 / 2. The text
  // '2' counts as the same car.
  expect(createRecommendedAdsObj(entries, [])[2]).toEqual({ count: 2, position: 1.5, recency: 0.5 });
});
