import type { NativeScrollEvent } from 'react-native';
import type { CarDetailResponse } from '@/network/operations/car-detail';
import { destructerArraytoString, type MakeModels } from '@/search/alerts/alert-criteria';
import { atPriceOfRecord } from '@/search/car/known-car';
import type { ListingHit } from '@/search/listing-hit';
import { isYearRangeChanged, type SearchFilters } from '@/search/search-filters';

/** Of the page that was last asked for. */
export type ResultsStatus = 'loading' | 'ready' | 'failed';

export type Listings = {
  cars: readonly ListingHit[];
  /** The page to ask for next. It moves on only when a page has arrived, so that none is skipped. */
  nextPage: number;
  pageCount: number;
  status: ResultsStatus;
};

export function withPage(listings: Listings, cars: readonly ListingHit[], pageCount: number): Listings {
  return { cars: [...listings.cars, ...cars], nextPage: listings.nextPage + 1, pageCount, status: 'ready' };
}

/** A card follows its car's own page. */
export function withRecord(listings: Listings, record: CarDetailResponse): Listings {
  const carId = Number(record.car?.id);
  return {
    ...listings,
    cars: listings.cars.map((car) => (car.carID === carId ? atPriceOfRecord(car, record) : car)),
  };
}

/** More is asked for when the end is this share of the visible length away. */
export const END_THRESHOLD = 0.7;

/** Enough to tell a person scrolling on from a list coming to rest. */
const SCROLL_ON_DISTANCE = 40;

type Scroll = Pick<NativeScrollEvent, 'contentOffset' | 'contentSize' | 'layoutMeasurement'>;

/** Whether the user has scrolled down from the offset `from`, and is now near the end. */
export function hasScrolledOn(from: number, { contentOffset, contentSize, layoutMeasurement }: Scroll) {
  const remaining = contentSize.height - layoutMeasurement.height - contentOffset.y;
  return (
    contentOffset.y - from >= SCROLL_ON_DISTANCE && remaining <= layoutMeasurement.height * END_THRESHOLD
  );
}

/** The kind of car that the search is after, for the ads between its results. */
export function getAdTargeting(search: SearchFilters, makeModels: MakeModels) {
  const [tag] = search.makeModelTags;
  const [make = '', model = ''] =
    tag && makeModels.length > 0 ? destructerArraytoString(makeModels, tag).split(':') : [];
  return {
    make,
    model,
    bodyType: search.bodyTypes[0] ?? '',
    year: isYearRangeChanged(search) ? search.yearMaxValue : '',
  };
}
