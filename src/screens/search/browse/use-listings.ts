import { Image } from 'expo-image';
import { useCallback, useEffect, useRef, useState } from 'react';
import { useLatest } from '@/helpers/use-latest';
import { connectivity } from '@/platform/device/connectivity';
import { AlgoliaManager } from '@/search/algolia-manager';
import { onRecordLoaded } from '@/search/car/loaded-records';
import type { ListingHit } from '@/search/listing-hit';
import { getListingPhotoUrl } from '@/search/listing-photo-url';
import { algoliaRequestOriginMapper } from '@/search/request-labels';
import { type Listings, withPage, withRecord } from '../results/rules';
import { logPageReceived } from './events';
import { canLoadMore, FIRST_LOAD } from './rules';

/** It is then on its way while the cards are drawn. */
function prefetchPhotoOf(car: ListingHit | undefined) {
  const url = car && getListingPhotoUrl(car);
  if (url) Image.prefetch(url).catch(() => {});
}

/** The cars of the current search, page after page. */
export function useListings() {
  const [listings, setListings] = useState(FIRST_LOAD);
  const [isConnected, setIsConnected] = useState(true);
  const latest = useLatest();

  // The list can report its end twice before it is drawn again, so decisions are made on this copy.
  const held = useRef(listings);
  const show = useCallback((next: Listings) => {
    held.current = next;
    setListings(next);
  }, []);
  useEffect(() => onRecordLoaded((record) => show(withRecord(held.current, record))), [show]);

  const fetchListingData = useCallback(async () => {
    const search = AlgoliaManager.sharedInstance;
    const isCurrent = latest.join();
    const before = held.current;
    show({ ...before, status: 'loading' });
    connectivity.isConnected().then((answer) => isCurrent() && setIsConnected(answer));

    const cars = await search
      .makeRequest(before.nextPage, true, algoliaRequestOriginMapper.LISTING)
      .catch(() => null);
    if (!isCurrent()) return;
    if (!cars) return show({ ...held.current, status: 'failed' });

    if (before.cars.length === 0) prefetchPhotoOf(cars[0]);
    const after = withPage(held.current, cars, search.nPages);
    show(after);
    logPageReceived({ page: before.nextPage, cars, allCars: after.cars });
  }, [latest, show]);

  /** Empties the list, and drops what is on its way to it. */
  const clear = useCallback(() => {
    latest.cancel();
    show(FIRST_LOAD);
    setIsConnected(true);
  }, [latest, show]);

  const loadFromStart = useCallback(() => {
    clear();
    AlgoliaManager.sharedInstance.addFilters();
    AlgoliaManager.sharedInstance.clearCache();
    fetchListingData();
  }, [clear, fetchListingData]);

  /** Asks for the next page, or again for the one that failed. */
  const loadMore = useCallback(() => {
    if (canLoadMore(held.current)) fetchListingData();
  }, [fetchListingData]);

  // Cars that have come stay on the screen; the list's foot then offers the page that failed.
  const isOffline = !isConnected && listings.cars.length === 0;
  return { listings, isOffline, clear, loadFromStart, loadMore };
}
