import type { Id } from '@/network/wire';
import type { ListingHit } from '@/search/listing-hit';

export type FeaturedList = {
  /** The first page. */
  hits: ListingHit[];
  /** 0 for a fixed list of cars. */
  noOfPages: number;
  /** What the first page was asked with, and the further ones are. */
  filters?: string;
  /** Stands in for `filters`: a position in `FEATURED_FILTERS_ARRAY`. */
  index?: number;
  /** A fixed list of cars, without further pages. */
  isDeepLinked?: boolean;
  /** The campaign, which chooses the title. */
  eventId?: Id;
  title?: string;
};

declare module '@/navigation/route-params' {
  interface RouteParams {
    FeaturedListing: { data: FeaturedList } | undefined;
  }
}
