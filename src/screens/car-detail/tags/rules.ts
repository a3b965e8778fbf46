import { AppConstants } from '@/constants/app-constants';
import { pageOf } from '@/links/address';
import { parseMakeModelUrl } from '@/links/address-parts';
import { undoSiteEscapes } from '@/links/listing-filters';
import { isMakeModelUrl, isSearchedQuery } from '@/links/page-kinds';

export type RelatedSearch = {
  /** Empty for all cities. */
  city: string;
  makeModel: string;
  /** The address, where it has a query. That alone then says what to look for, the make too. */
  query: string | undefined;
};

const LANGUAGES: readonly string[] = AppConstants.SUPPORTED_LANGUAGES;

function decoded(location: string) {
  try {
    return undoSiteEscapes(decodeURIComponent(location));
  } catch {
    return '';
  }
}

/** The search of a related tag, whose location is a path or a whole address. None unless it names a list of cars. */
export function readTagLocation(location: string): RelatedSearch | undefined {
  const address = decoded(location);
  const segments = pageOf(address)
    .split('/')
    .filter((segment) => !LANGUAGES.includes(segment));
  const listings = segments.indexOf('used-cars');
  if (listings < 0) return undefined;

  const path = segments.join('/');
  const query = isSearchedQuery(address) ? address : undefined;
  return {
    city: segments[listings - 1] ?? '',
    makeModel: !query && isMakeModelUrl(path) ? parseMakeModelUrl(path) : '',
    query,
  };
}
