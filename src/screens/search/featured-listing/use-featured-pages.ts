/*
 * Holds the cars of a featured list and adds further pages on demand. Page loads and records that
 * arrive from elsewhere both go through `show`, which writes the ref and the state together, so
 * each change builds on the newest listings and not on those of an older render.
 */
import { useEffect, useEffectEvent, useRef, useState } from 'react';
import { AppConstants } from '@/constants/app-constants';
import type { CarDetailResponse } from '@/network/operations/car-detail';
import { AlgoliaManager } from '@/search/algolia-manager';
import { onRecordLoaded } from '@/search/car/loaded-records';
import { algoliaRequestOriginMapper } from '@/search/request-labels';
import { type Listings, withPage, withRecord } from '../results/rules';
import type { FeaturedList } from './params';
import { filterOf } from './rules';

/** The opener's first page and those after it: one at a time, and a failed one again. */
export function useFeaturedPages(list: FeaturedList) {
  const filter = filterOf(list);
  // The first page came with the list, so asking starts at 1. With a `pageCount` of 3, page 2 may
  // still be asked for and page 3 may not; without a filter the count is 0 and nothing is asked.
  const [listings, setListings] = useState<Listings>({
    cars: list.hits,
    nextPage: 1,
    pageCount: filter ? list.noOfPages : 0,
    status: 'ready',
  });
  const held = useRef(listings);

  function show(next: Listings) {
    held.current = next;
    setListings(next);
  }

  const follow = useEffectEvent((record: CarDetailResponse) => show(withRecord(held.current, record)));
  useEffect(() => onRecordLoaded((record) => follow(record)), []);

  async function onRefine() {
    const before = held.current;
    // The check reads the ref, so a second call before the next render already sees 'loading'. A
    // 'failed' status passes, which lets the same page be asked for again.
    if (!filter || before.status === 'loading' || before.nextPage >= before.pageCount) return;

    show({ ...before, status: 'loading' });
    const { HITS_PER_PAGE, BASIC_INDEX_NAME } = AppConstants;
    const origin = algoliaRequestOriginMapper.FEATURED_LISTING;
    const cars = await AlgoliaManager.sharedInstance
      .makeRequestWithFilters(
        before.nextPage,
        filter,
        undefined,
        undefined,
        HITS_PER_PAGE,
        BASIC_INDEX_NAME,
        origin,
      )
      .catch(() => null);
    // Read again after the wait: a record may have changed the cars meanwhile, and building on
    // `before` would undo that.
    const now = held.current;
    show(cars ? withPage(now, cars, now.pageCount) : { ...now, status: 'failed' });
  }

  return { listings, onRefine };
}
