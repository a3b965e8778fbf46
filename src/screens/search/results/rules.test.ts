/*
 * Checks two pure rules of the result list: when a scroll asks again for a failed page, and which
 * car the ads between the results aim at.
 */
import { SearchFilters } from '@/search/search-filters';
import { getAdTargeting, hasScrolledOn } from './rules';

/**
 * The greatest offset is 5000 - 1000 = 4000. At a threshold of 0.7 the end is near with 700 or
 * less remaining, so from offset 3300 on; 3200 leaves 800.
 */
const list = { contentSize: { width: 390, height: 5000 }, layoutMeasurement: { width: 390, height: 1000 } };

test.each([
  ['on towards the end', 3500, 3540, true],
  ['a little, as it comes to rest', 3500, 3510, false],
  ['back up', 4000, 3600, false],
  ['down, but far from the end', 1000, 3200, false],
])('a list scrolled %s, from %d to %d, asks for a failed page again: %s', (_, from, y, isAskedAgain) => {
  expect(hasScrolledOn(from, { ...list, contentOffset: { x: 0, y } })).toBe(isAskedAgain);
});

test.each([
  [{}, { make: '', model: '', bodyType: '', year: '' }],
  [{ makeModelTags: ['nissan', 'kia'] }, { make: 'nissan', model: '' }],
  [
    { makeModelTags: ['toyota land-cruiser'], bodyTypes: ['suv', 'van'], yearMaxValue: 2020 },
    { make: 'toyota', model: 'land cruiser', bodyType: 'suv', year: 2020 },
  ],
])('the ads of the search %j aim at %j', (filters, targeting) => {
  // Must not be empty, or the tags would be ignored.
  const makeModels = [{ make: 'Toyota', motherModel: 'Land Cruiser' }];
  expect(getAdTargeting({ ...new SearchFilters(), ...filters }, makeModels)).toMatchObject(targeting);
});
