/*
 * Checks the form's rules as plain functions, without rendering a component. The cases cover
 * turning a search into a draft, toggling features and badges, ordering tags, refreshing the
 * buyer's lists, falling back to a sort order and wording the count.
 */
import { runAs } from '@test/run-as';
import type { SavedSearch } from '@/search/saved-search';
import {
  describeCount,
  findSortOption,
  refreshGroupTags,
  toDraft,
  toggleBadge,
  toggleFeature,
  withTagFirst,
} from './rules';

// Runs before each test because one of them switches to KSA midway, and the others should not
// depend on that.
beforeEach(() => runAs());

test.each<[SavedSearch, SavedSearch]>([
  [{ fuelType: ['hybrid', 'Hybrid', 'Steam'] }, { fuelType: ['Hybrid', 'Steam'] }],
  [{ colorsIds: ['9', '3'] }, { colors: ['Grey', 'Blue'], colorsIds: [9, 3] }],
  [{ colors: ['white', 'Teal'] }, { colors: ['White', 'Teal'], colorsIds: [2] }],
  [
    { sellerType: 'simple_dealer', transmissionType: 'manual' },
    { sellerType: '1', transmissionType: 'transmission_2' },
  ],
  [{ currentCityId: 3 }, { currentCityId: ['3'] }],
  [{ badges: ['zeroDownPayment'], downPayment: 20 }, { downPayment: 0 }],
])('the search %j is edited as %j', (search, draft) => {
  // `toMatchObject` checks only the fields a row names. In the first row 'hybrid' takes the chip's
  // spelling and merges with 'Hybrid', while 'Steam', which no chip has, stays. In the third,
  // 'Teal' stays as a name but adds no id.
  expect(toDraft(search)).toMatchObject(draft);
});

test('in KSA the two codes of GCC specifications come and go together', () => {
  expect(toggleFeature([], 'GCCspecs=1')).toEqual(['GCCspecs=1']);
  runAs({ region: 'ksa' });
  expect(toggleFeature(['GPS=1'], 'GCCspecs=1')).toEqual(['GPS=1', 'GCCspecs=1', 'GCCspecs=6']);
  // Switching off removes both codes, even with another feature between them.
  expect(toggleFeature(['GCCspecs=1', 'GPS=1', 'GCCspecs=6'], 'GCCspecs=1')).toEqual(['GPS=1']);
});

test('without the zero-down badge the earlier down payment is back, or else the usual one', () => {
  // With the badge on, the draft's own down payment is already 0, so the earlier amount has to
  // come in as the third argument.
  const draft = toDraft({ badges: ['zeroDownPayment'] });
  expect(toggleBadge(draft, 'zeroDownPayment', 25)).toEqual({ badges: [], downPayment: 25 });
  // A backup of 0 counts as none, so the default of 10 applies.
  expect(toggleBadge(draft, 'zeroDownPayment', 0)).toEqual({ badges: [], downPayment: 10 });
});

test('a make that is chosen again moves to the front, however it is written', () => {
  expect(withTagFirst(['kia', 'toyota prado'], 'Toyota Prado')).toEqual(['toyota prado', 'kia']);
  // The old tag is dropped and the new spelling takes its place, so the hyphen disappears.
  expect(withTagFirst(['bmw 3-series'], 'bmw 3 series')).toEqual(['bmw 3 series']);
});

test("a buyer's list is searched with its present cars; any other group stays as it is", () => {
  // Lists made here differ only in key and id, so id 2 in a result shows that the present list
  // replaced the chosen one.
  const list = (tagKey: string, id: number) => ({ label: '', tagKey, ids: [id], tags: [`c-${id}`] });
  const myLists = [list('favourites', 2)];

  expect(refreshGroupTags([list('favourites', 1)], myLists)).toEqual(myLists);
  expect(refreshGroupTags([list('recently_viewed_tag', 1)], myLists)).toEqual([]);
  expect(refreshGroupTags([list('similar', 1)], myLists)).toEqual([list('similar', 1)]);
});

test('an order that the form does not offer shows as the usual one', () => {
  expect(findSortOption({ sortType: 'vettora_tm_first', sortOrder: 'asc' }).label).toBe('filter_trending');
});

// 1000 is the last count shown exactly and 1001 the first that is not; 1 checks the singular.
test.each([
  [undefined, 'Apply'],
  [0, 'None'],
  [1, 'Show 1 Result'],
  [1000, 'Show 1000 Results'],
  [1001, 'Show 1,000+ Results'],
])('a count of %s reads "%s"', (count, title) => {
  const words = {
    apply: 'Apply',
    none: 'None',
    show: 'Show',
    overThousand: '1,000+',
    result: 'Result',
    results: 'Results',
  };
  expect(describeCount(count, words)).toBe(title);
});
