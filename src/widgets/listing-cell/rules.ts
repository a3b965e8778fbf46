/*
 * Decides what a listing card says about a car, leaving the drawing to the components. The
 * functions keep no state, but their answers depend on the current language, region, remote config
 * and date, so they have to be asked again when one of these changes. Badges take the longest way:
 * createBadgesArray gathers and sorts them, and getShownBadges cuts the row to its length.
 */
import { AnalyticsEventNames } from '@/analytics/analytics-event-names';
import { type BadgeIcon, getBadgeIcon, getDiscountText } from '@/components/tags/badge-looks';
import { FirebaseManager } from '@/config/firebase-manager';
import { isRTL } from '@/config/language';
import type { TranslationKey } from '@/config/texts/translation-key';
import { translate } from '@/config/translate';
import { AppConstants } from '@/constants/app-constants';
import { getKsaNationalDay, isKSA } from '@/constants/edition';
import { StaticTexts } from '@/constants/static-texts';
import { checkBadgeIsActiveOnAppSide, sortBadgesArray } from '@/helpers/market/badges';
import { getRegionalSpecs, getSourceBasedOnListForListingScreen, isCarSold } from '@/helpers/market/listings';
import { toBoolien } from '@/helpers/numbers';
import type { Numeric } from '@/network/wire';

import { DealTypeHelper, type DealTypeInfo } from '@/search/deal-type-helper';
import { isDealerCar, isInspectedCar, type ListingHit } from '@/search/listing-hit';
import type { GroupTag } from '@/search/search-filters';
import { getTier, type Tier } from '@/search/tier';

export type SellerBadge = {
  type: string;
  text: string;
  icon: BadgeIcon;
};
/**
 * The two shapes are told apart by the presence of `deal`, which takes the place of text and icon.
 */
export type ListingBadge = SellerBadge | { type: typeof AppConstants.DEAL_TYPE_BADGE; deal: DealTypeInfo };

export function getListingItemTitle(car: ListingHit): string {
  // Make and model follow the app's language, while the trim is the same in both. A missing name
  // still leaves its space, because join writes undefined as an empty text.
  const names = isRTL() ? [car.make_ar, car.model_ar] : [car.displayMake, car.displayModel];
  return [...names, car.displayTrim].join(' ');
}

export const getListingTier = (car: ListingHit) => getTier(isDealerCar(car), isInspectedCar(car));

/** A dealer without a logo counts as any other seller, and an inspection shows only once it is rated. */
export function getRatingOrLogo(car: ListingHit): Tier | undefined {
  // This has to come first: an inspected car of a dealer with a logo gets the dealer's logo,
  // whatever its rating.
  if (isDealerCar(car) && car.dealership_info?.logo_small) return 'dealer';
  if (!isInspectedCar(car)) return 'sellerManaged';
  // The rate may come as text, hence Number. A missing rate gives NaN, which is not above 0, so it
  // counts as unrated.
  return Number(car.rate) > 0 ? 'inspected' : undefined;
}

export type TierFactFields = { carOption?: string } & Partial<
  Record<'GCCspecs' | 'isFinance' | 'firstOwner', Numeric>
>;

/** What the strip at the card's foot says; a dot stands between two facts. */
export function getTierFacts(car: TierFactFields, defaultTrimKey?: TranslationKey): string[] {
  // Empty texts are dropped here, so the strip can put a dot between neighbours without checking
  // them. The default trim key has an effect in KSA only.
  return (isKSA() ? getTrimFacts(car, defaultTrimKey) : getSpecsFacts(car)).filter(Boolean);
}

function getTrimFacts({ carOption = '', firstOwner }: TierFactFields, defaultKey?: TranslationKey) {
  // An option that is missing or unknown to the config ends as undefined, and the caller's default
  // key takes its place.
  const trimKey = FirebaseManager.sharedInstance.remoteConfig.carOptions?.[carOption]?.strapi_key;
  return [translate(trimKey || defaultKey), toBoolien(firstOwner) ? translate('first_owner_listing') : ''];
}

function getSpecsFacts({ GCCspecs, isFinance }: TierFactFields) {
  const title = getRegionalSpecs(GCCspecs)?.title ?? '';
  // The word for specs is needed only when the title stands alone: "GCC specs", but "GCC" beside
  // "Auto loan available".
  return toBoolien(isFinance)
    ? [title, translate('loan_available')]
    : [`${title} ${translate('specs_label')}`.trim()];
}

export function getPriceDroppedLabel() {
  const { PRICE_DROP_CAMPAIGN_ACTIVE_LABEL, PRICE_DROPPED_LABEL } = StaticTexts;
  return translate(getKsaNationalDay() ? PRICE_DROP_CAMPAIGN_ACTIVE_LABEL : PRICE_DROPPED_LABEL);
}

/**
 * Falls back to the words when there is no percentage to show, as for a drop from 90100 to 90000.
 */
const getPriceDropText = ({ oldPrice, salePrice }: ListingHit) =>
  getDiscountText(oldPrice, salePrice) ?? getPriceDroppedLabel();

function createBadgesArray(car: ListingHit): ListingBadge[] {
  // The car's flag is not enough: the app's own check for that badge has to agree as well.
  const carried = AppConstants.ACTIVE_BADGES.filter(
    ({ key }) => toBoolien(car[key]) && checkBadgeIsActiveOnAppSide(key),
  );
  const badges: ListingBadge[] = carried.map(({ badge, key, label }) => ({
    type: badge,
    text: key === 'price_dropped' ? getPriceDropText(car) : translate(label),
    icon: getBadgeIcon(key),
  }));

  const deal = DealTypeHelper.getDealTypeInfo(car);
  // A deal without a label has no level to show. The badge is added last, but the sorting below
  // decides where it stands.
  if (deal.label !== undefined) badges.push({ type: AppConstants.DEAL_TYPE_BADGE, deal });
  return sortBadgesArray(badges);
}

/** The badges that there is room for, from the start of the row. */
export function getShownBadges(car: ListingHit): ListingBadge[] {
  if (isCarSold(car.is_sold)) return [];
  // The cut comes after the sorting, so the order decides which badges survive, and before the
  // reversal, so a dealer's car keeps the same ones in the opposite order. slice returns a new
  // array, which reverse may then change in place.
  const badges = createBadgesArray(car).slice(0, toBoolien(car.featured_ad) ? 1 : 2);
  if (isDealerCar(car)) badges.reverse();
  return badges;
}

/** Where analytics is told that the car's page was opened from. */
export function getDetailSource([list]: readonly GroupTag[]): string {
  // Only the first list counts; an empty array leaves it undefined and gives the general listing
  // source.
  return list
    ? getSourceBasedOnListForListingScreen(list.label)
    : AnalyticsEventNames.DETAIL_SOURCE_HASH.listing;
}
