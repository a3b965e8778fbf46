/*
 * Checks how a tag's location is read: language prefixes and hosts are dropped, the city stands
 * before "used-cars", and a location with a query is kept whole, with no make or model beside it.
 */
import { runAs } from '@test/run-as';
import { readTagLocation } from './rules';

beforeEach(() => runAs());

test.each([
  ['/en/dubai/used-cars/toyota', 'dubai', 'toyota', undefined],
  ['/ar/abu-dhabi/used-cars/nissan/armada', 'abu-dhabi', 'nissan armada', undefined],
  ['/sharjah/used-cars/nissan/armada', 'sharjah', 'nissan armada', undefined],
  ['https://example.com/ar/dubai/used-cars/toyota/land%20cruiser', 'dubai', 'toyota land cruiser', undefined],
  ['/dubai/used-cars/toyota---minyear=2018', 'dubai', '', '/dubai/used-cars/toyota?minyear=2018'],
  ['/uae/used-cars/search---a=1___b=2_-_top', 'uae', '', '/uae/used-cars/search?a=1&b=2#top'],
  ['/used-cars/search', '', '', undefined],
])('%s', (location, city, makeModel, query) => {
  const search = readTagLocation(location);
  expect({ ...search, makeModel: search?.makeModel.toLowerCase() }).toEqual({ city, makeModel, query });
});

// The last one is a malformed escape: decoding it throws, which leaves an empty address without a
// "used-cars" part.
test.each(['', '/dubai/new-cars/toyota', '/dubai/used-cars/100%'])('"%s" is no search', (location) => {
  expect(readTagLocation(location)).toBeUndefined();
});
