/*
 * Builds list states with withPage, starting from FIRST_LOAD, and checks when canLoadMore allows a
 * request and for which page.
 */
import type { ListingHit } from '@/search/listing-hit';
import { type Listings, withPage } from '../results/rules';
import { canLoadMore, FIRST_LOAD } from './rules';

const cars = (...ids: number[]) => ids.map((carID) => ({ carID }) as ListingHit);

const firstOfTwo = withPage(FIRST_LOAD, cars(1, 2), 2);
/**
 * Both pages are in and nextPage is 2, equal to the page count, so one more request is still
 * allowed.
 */
const secondOfTwo = withPage(firstOfTwo, cars(3), 2);

test('pages are appended in order', () => {
  expect(secondOfTwo.cars).toEqual(cars(1, 2, 3));
});

test.each<[string, Listings, nextPage: number | false]>([
  ['the first page is under way', FIRST_LOAD, false],
  ['the first page has failed', { ...FIRST_LOAD, status: 'failed' }, 0],
  ['nothing was found', withPage(FIRST_LOAD, [], 0), false],
  ['the first page has come', firstOfTwo, 1],
  ['a further page is under way', { ...firstOfTwo, status: 'loading' }, false],
  ['a further page has failed', { ...firstOfTwo, status: 'failed' }, 1],
  ['the last page has come', secondOfTwo, 2],
  ['the empty page after it has come', withPage(secondOfTwo, [], 2), false],
])('when %s', (_, listings, nextPage) => {
  // Gives false or the page number, so one column covers both answers. toBe is strict and keeps
  // page 0 apart from false.
  expect(canLoadMore(listings) && listings.nextPage).toBe(nextPage);
});
