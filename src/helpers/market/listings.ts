/*
 * Answers small questions about a listing: which logo its tier shows, whether its status counts as
 * sold or new, and which analytics source or title key belongs to a label or event. Logos and
 * regional specs are read from the remote configuration on each call, so they follow its current
 * values, while the source tables are fixed when the module loads.
 */
import { FirebaseManager } from '@/config/firebase-manager';
import { getPostFixWRTLanguage, isRTL } from '@/config/language';
import { AppConstants } from '@/constants/app-constants';
import { AppIcons } from '@/constants/app-icons';
import {
  DETAIL_SOURCE_HASH as sources,
  VIEW_RECOMMENDED_DETAIL,
  VIEW_RECOMMENDED_LISTING,
} from '@/constants/detail-sources';
import type { ImageAsset } from '@/constants/image-asset';
import { lookup } from '@/constants/lookup';
import { toBoolien } from '../numbers';
import { PhotoImageURL } from './photo-image-url';

const ON_SALE = 8;
const NOT_YET_PUBLISHED = [1, 6];

const TIER_LOGO_KEYS = {
  dealer: { onSale: AppConstants.MERCANTA, sold: AppConstants.MERCANTA_SOLD },
  selfManaged: { onSale: AppConstants.AUTARKO, sold: AppConstants.AUTARKO_SOLD },
  inspected: { onSale: AppConstants.VETTORA, sold: AppConstants.VETTORA_SOLD },
};

/**
 * The same label leads to a different source on Home than on the listing screen, hence two tables.
 * A label missing from a table yields an empty string.
 */
const HOME_LIST_SOURCES = lookup({
  [AppConstants.RECOMMENDED_TAG_LABEL]: sources.homeRecommended,
  [AppConstants.FAVOURITE_TAGS_LABEL]: sources.homeFavorites,
  [AppConstants.RECENTLY_VIEW_TAG_LABEL]: sources.homeRecentlyViewed,
  [AppConstants.CARS_OF_INTEREST_LABEL]: sources.homeCarsOfInterestViewed,
  [VIEW_RECOMMENDED_LISTING]: sources.listingRecommendedCarousel,
  [VIEW_RECOMMENDED_DETAIL]: sources.detailRecommended,
});

const LISTING_LIST_SOURCES = lookup({
  [AppConstants.RECOMMENDED_TAG_LABEL]: sources.listingRecommended,
  [AppConstants.FAVOURITE_TAGS_LABEL]: sources.listingFavorites,
  [AppConstants.RECENTLY_VIEW_TAG_LABEL]: sources.listingRecentlyViewed,
});

type Tier = { autarko?: boolean; isDealer?: boolean; isSold?: boolean };

/** The configured logo of a listing's tier, or the built-in one. */
export function getSafeORAutarkoLogo({ autarko, isDealer, isSold }: Tier = {}): ImageAsset {
  // Matters only for a listing that is not a dealer's, as `isDealer` takes precedence on the next
  // line.
  const privateTier = autarko ? 'selfManaged' : 'inspected';
  const key = TIER_LOGO_KEYS[isDealer ? 'dealer' : privateTier][isSold ? 'sold' : 'onSale'];
  // The key carries a language suffix, as in `mercanta_sold_ar`, so each language needs its own
  // configured logo.
  const path = FirebaseManager.sharedInstance.remoteConfig[getPostFixWRTLanguage(key)];

  // Any path containing "svg" is passed over. The built-in logo depends on the reading direction
  // alone, not on tier or sale state.
  if (path && !path.includes('svg')) return { uri: PhotoImageURL.photoInstance.baseUrlPrefix(path) };
  return isRTL() ? AppIcons.IC_AUTARKO_AR : AppIcons.IC_AUTARKO_EN;
}

export function getRegionalSpecs(key: number | string | null | undefined) {
  return FirebaseManager.sharedInstance.remoteConfig.regional_specs?.[String(key)];
}

export const isCarSold = toBoolien;

export function checkSoldCar(reply: { car?: { is_sold?: unknown } | null } | null | undefined) {
  return isCarSold(reply?.car?.is_sold);
}

/**
 * Everything but 8 counts as sold, including a missing or unreadable status, which turns into NaN.
 */
export function isSoldForDeepLinkAndNotification(inspectionStatus: unknown) {
  return Number(inspectionStatus) !== ON_SALE;
}

/** What a link or message wants done on a car's page. The page itself sees to a car that the search does not know. */
export function subScreenFor(inspectionStatus: unknown, wanted: string) {
  // An undefined status must be told apart first, because the sold check would take it for sold
  // and drop the wanted screen. Thus 8 and undefined keep `wanted`, while 11 gives an empty
  // string.
  const isKnown = inspectionStatus !== undefined;
  return isKnown && isSoldForDeepLinkAndNotification(inspectionStatus) ? '' : wanted;
}

/**
 * Both of these statuses also pass the sold check above, so a caller that tells new from sold has
 * to ask this first.
 */
export function isNewForDeepLinkAndNotification(inspectionStatus: unknown) {
  return NOT_YET_PUBLISHED.includes(Number(inspectionStatus));
}

/** The analytics source of a car opened from a list on Home. */
export function getSourceBasedOnList(label: string) {
  return HOME_LIST_SOURCES[label] ?? '';
}

export function getSourceBasedOnListForListingScreen(label: string) {
  return LISTING_LIST_SOURCES[label] ?? '';
}

export function getFeaturedListingScreenTitle(eventId: number | string | undefined) {
  // The id may be text: '45' and 86 share one title, and any other or missing id gets the other.
  return [45, 86].includes(Number(eventId)) ? 'event_86_title' : 'event_57_title';
}
