import type { Listings } from '../results/rules';

export const FIRST_LOAD: Listings = { cars: [], nextPage: 0, pageCount: 0, status: 'loading' };

/** One request at a time. The list ends with the empty page after the last one, which confirms the end. */
export function canLoadMore({ status, nextPage, pageCount }: Listings): boolean {
  return status !== 'loading' && nextPage <= pageCount;
}
