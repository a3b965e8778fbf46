import type { ListingHit } from '@/search/listing-hit';
import type { ResultsStatus } from '../results/rules';

export type Listings = {
  cars: readonly ListingHit[];
  /** The page to ask for next. It moves on only when a page has arrived, so that none is skipped. */
  nextPage: number;
  pageCount: number;
  status: ResultsStatus;
};

export const FIRST_LOAD: Listings = { cars: [], nextPage: 0, pageCount: 0, status: 'loading' };

export function withPage(listings: Listings, cars: readonly ListingHit[], pageCount: number): Listings {
  return { cars: [...listings.cars, ...cars], nextPage: listings.nextPage + 1, pageCount, status: 'ready' };
}

/** One request at a time. The list ends with the empty page after the last one, which confirms the end. */
export function canLoadMore({ status, nextPage, pageCount }: Listings): boolean {
  return status !== 'loading' && nextPage <= pageCount;
}
