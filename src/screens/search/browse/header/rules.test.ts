/*
 * Checks the header's rules at their edges: when the second search bar comes and goes, which sorts
 * count as chosen, and which badges get a chip.
 */
import { SearchState } from '@/search/search-state';
import { getFeaturedChips, isCollapsingBarShown, isSortChosen } from './rules';

// The limit for leaving is 135 here, so these cases need isIOS() to be false; with 130, offset 134
// would still show the bar.
test.each([
  [false, 195, false],
  [false, 196, true],
  [true, 135, true],
  [true, 134, false],
])('the second search bar, shown: %s, is at offset %i shown: %s', (wasShown, offset, isShown) => {
  expect(isCollapsingBarShown(wasShown, offset)).toBe(isShown);
});

test.each([
  ['', '', false],
  ['trending_latest', 'asc', false],
  ['trending_latest', 'desc', true],
  ['Price', 'asc', true],
])('the sort "%s" "%s" puts a dot on its button: %s', (sortType, sortOrder, hasDot) => {
  expect(isSortChosen(Object.assign(new SearchState(), { sortType, sortOrder }))).toBe(hasDot);
});

// The empty middle reply must not shift the third one onto its badge.
test('a badge that no car carries gets no chip, and the others keep their own', () => {
  const chips = getFeaturedChips([{ hits: [{}] }, { hits: [] }, { hits: [{}] }]);

  expect(chips).toMatchObject([
    { badgeType: 'priceDropped', title: 'car_badges_2' },
    { badgeType: 'topCondition', title: 'car_badges_5' },
  ]);
});
