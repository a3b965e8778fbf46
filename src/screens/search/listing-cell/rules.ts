/*
 * Works out what a car's card in the list shows: its title, photo, seller tier, the facts at its
 * foot and its badges. The functions keep no state; they read the hit together with the remote
 * config, the language and the edition. Badges take the longest path: those the hit carries are
 * gathered, joined by the deal type, sorted, cut to the room there is and then put in display
 * order.
 */
import { AnalyticsEventNames } from '@/analytics/analytics-event-names';
import { FirebaseManager } from '@/config/firebase-manager';
import { getFlatListOrientation, isRTL } from '@/config/language';
import { translate } from '@/config/translate';
import { AppConstants } from '@/constants/app-constants';
import { AppIcons } from '@/constants/app-icons';
import { getKsaNationalDay, isKSA } from '@/constants/edition';
import type { ImageAsset } from '@/constants/image-asset';
import { IMAGE_TYPE } from '@/constants/image-types';
import { StaticTexts } from '@/constants/static-texts';
import { checkBadgeIsActiveOnAppSide, sortBadgesArray } from '@/helpers/badges';
import { getRegionalSpecs, getSourceBasedOnListForListingScreen, isCarSold } from '@/helpers/listings';
import { PhotoImageURL } from '@/helpers/photo-image-url';
import { DealTypeHelper, type DealTypeInfo } from '@/search/deal-type-helper';
import { isDealerCar, isInspectedCar, isSet, type ListingHit } from '@/search/listing-hit';
import type { GroupTag } from '@/search/search-filters';

const iconOf = (source: ImageAsset, width: number, height: number) => ({
  source,
  imageStyle: { width, height },
});

export type Tier = 'dealer' | 'inspected' | 'sellerManaged';

export type SellerBadge = {
  type: string;
  text: string;
  icon: ReturnType<typeof iconOf>;
};
/**
 * The deal badge carries its deal in place of a text and an icon, so code that draws badges must
 * check `type` first.
 */
export type ListingBadge = SellerBadge | { type: typeof AppConstants.DEAL_TYPE_BADGE; deal: DealTypeInfo };

export function getListingItemTitle(car: ListingHit): string {
  const names = isRTL() ? [car.make_ar, car.model_ar] : [car.displayMake, car.displayModel];
  return [...names, car.displayTrim].join(' ');
}

/** A sold car's photo is grey, and comes from the build's own image server. */
export function getPhotoUrl(car: ListingHit): string {
  const config = FirebaseManager.sharedInstance.remoteConfig;
  const isSold = isCarSold(car.is_sold);
  return PhotoImageURL.photoInstance.getImageURL({
    type: IMAGE_TYPE.IMAGE,
    name: car.photo,
    prefix: isSold ? undefined : config.main_image_server,
    dimensions: config.listing_screen_images_dimensions || config.detail_screen_images_dimensions,
    isSold,
  });
}

/**
 * The dealer check comes first, so an inspected car that a dealer sells is still 'dealer'.
 */
export function getTier(car: ListingHit): Tier {
  if (isDealerCar(car)) return 'dealer';
  return isInspectedCar(car) ? 'inspected' : 'sellerManaged';
}

/** A dealer without a logo counts as any other seller, and an inspection shows only once it is rated. */
export function getLogoTier(car: ListingHit): Tier | undefined {
  // A dealer without a logo falls through to the inspection check. An inspected car rated 4.5
  // gives 'inspected'; one rated 0, or without a rating, gives undefined.
  if (isDealerCar(car) && car.dealership_info?.logo_small) return 'dealer';
  if (!isInspectedCar(car)) return 'sellerManaged';
  return Number(car.rate) > 0 ? 'inspected' : undefined;
}

/** What the strip at the card's foot says; a dot stands between two facts. */
export function getTierFacts(car: ListingHit): string[] {
  // Empty facts are dropped here, so the helpers may return blanks and no dot is left beside a
  // missing fact.
  return (isKSA() ? getTrimFacts(car) : getSpecsFacts(car)).filter(Boolean);
}

function getTrimFacts({ carOption = '', firstOwner }: ListingHit) {
  // An option that the remote config doesn't list gives no key, and so a blank fact.
  const trimKey = FirebaseManager.sharedInstance.remoteConfig.carOptions?.[carOption]?.strapi_key;
  return [trimKey ? translate(trimKey) : '', isSet(firstOwner) ? translate('first_owner_listing') : ''];
}

function getSpecsFacts({ GCCspecs, isFinance }: ListingHit) {
  const title = getRegionalSpecs(GCCspecs)?.title ?? '';
  // A car with finance shows its specs title and the loan as two facts; another shows one fact
  // with the specs label added. Trimming removes the leading space when there is no title.
  return isSet(isFinance)
    ? [title, translate('loan_available')]
    : [`${title} ${translate('specs_label')}`.trim()];
}

function getPriceDropText({ oldPrice, salePrice }: ListingHit, isNationalDay: boolean) {
  // From 50,000 to 45,000 gives 10. From 100,000 to 99,700 gives 0.3, which rounds to 0 and gets
  // the plain label, as does a price that rose. Without an old price there is no division.
  const percent = oldPrice ? Math.round(((oldPrice - salePrice) * 100) / oldPrice) : 0;
  if (percent > 0) return `${percent}% ${translate(isNationalDay ? 'ksa_day_price_off' : 'price_off')}`;
  return translate(
    isNationalDay ? StaticTexts.PRICE_DROP_CAMPAIGN_ACTIVE_LABEL : StaticTexts.PRICE_DROPPED_LABEL,
  );
}

function createBadgesArray(car: ListingHit): ListingBadge[] {
  const isNationalDay = getKsaNationalDay();
  const priceDropIcon = isNationalDay ? AppIcons.IC_PRICE_DROP_CAMPAIGN_ACTIVE : AppIcons.IC_HOT_DEALS_TAG;
  // Keyed by the hit's own fields, like the entries of `ACTIVE_BADGES`, so that `icons[key]` finds
  // the icon below. A badge added there needs an icon here.
  const icons = {
    price_dropped: iconOf(priceDropIcon, 10, 16),
    zero_downpayment: iconOf(AppIcons.IC_ZERO_DOWN_PAYMENT, 13, 16),
    negotiable: iconOf(AppIcons.IC_NEGOTIATION_TAG, 13, 13),
    top_condition: iconOf(AppIcons.IC_TOP_CONDITION_TAG, 14, 13),
  };

  // A badge needs both: the field set on the hit and the badge switched on in the app.
  const carried = AppConstants.ACTIVE_BADGES.filter(
    ({ key }) => isSet(car[key]) && checkBadgeIsActiveOnAppSide(key),
  );
  const badges: ListingBadge[] = carried.map(({ badge, key, label }) => ({
    type: badge,
    text: key === 'price_dropped' ? getPriceDropText(car, isNationalDay) : translate(label),
    icon: icons[key],
  }));

  const deal = DealTypeHelper.getDealTypeInfo(car);
  if (deal.label !== undefined) badges.push({ type: AppConstants.DEAL_TYPE_BADGE, deal });
  // The order matters beyond looks, since `getShownBadges` keeps the first ones and drops the
  // rest.
  return sortBadgesArray(badges);
}

/** The badges that there is room for, from the start of the row. */
export function getShownBadges(car: ListingHit): ListingBadge[] {
  if (isCarSold(car.is_sold)) return [];
  // Cut before any reversal, so that the badges sorted first survive. Sorted A, B, C gives A, B; a
  // dealer's car turns that into B, A, and the list orientation can turn it back to A, B. `slice`
  // makes a copy, so reversing in place leaves the sorted array alone.
  const badges = createBadgesArray(car).slice(0, isSet(car.featured_ad) ? 1 : 2);
  if (isDealerCar(car)) badges.reverse();
  if (getFlatListOrientation()) badges.reverse();
  return badges;
}

/** Where analytics is told that the car's page was opened from. */
export function getDetailSource([list]: readonly GroupTag[]): string {
  // The first tag group alone decides; without one the source is the plain listing.
  return list
    ? getSourceBasedOnListForListingScreen(list.label)
    : AnalyticsEventNames.DETAIL_SOURCE_HASH.listing;
}
