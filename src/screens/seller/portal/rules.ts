/*
 * Answers the portal's yes-or-no questions about an ad and builds the attributes of its view
 * event. The functions keep no state: they work from the record, and where needed from a list
 * entry or a clock time passed in.
 */
import dayjs from 'dayjs';
import { formatShortDay, readShortDate } from '@/helpers/dates';
import { isAutarkoAd } from '@/helpers/market/seller';
import { formatString, toBoolien } from '@/helpers/numbers';
import type { SellerAdItem } from '@/network/operations/seller-account';
import type { SellerPortalData } from '@/network/operations/seller-portal-data';

type Ad = Partial<SellerPortalData>;

const NEAR_EXPIRY_DAYS = 5;

/** Until our check buyers cannot see the ad. A link to the portal brings no entry of the ads list. */
export function awaitsCheck({ carId, cars }: Ad, listed?: Partial<SellerAdItem>) {
  // Ids are compared as text, so 12 and '12' match. The ad's own entry wins over the listed one.
  const entry = cars?.find((car) => String(car.carId) === String(carId)) ?? listed;
  return entry?.adType === 'post';
}

export const isFeatured = (ad: Ad) => toBoolien(ad.featured_ad);

export function isAboveRecommendedPrice({ price, showRecommendPrice }: Ad) {
  const recommended = formatString(showRecommendPrice);
  // A recommendation of 0 or none never counts as exceeded, and neither does an equal price.
  return !!recommended && Number(price) > recommended;
}

/** Only a seller-managed ad warns: we call about the others. */
export function warnsOfExpiry(ad: Ad, now = Date.now()) {
  // diff drops the part of a day: 4 days 23 hours counts as 4 and warns, exactly 5 does not.
  return isAutarkoAd(ad) && dayjs(readShortDate(ad.adExpiryDate)).diff(now, 'day') < NEAR_EXPIRY_DAYS;
}

export const featuredUntil = ({ featured_ad_end_date }: Ad) => formatShortDay(featured_ad_end_date ?? '');

export function getViewAttributes(ad: Ad) {
  const { badges = {} } = ad;
  // The first badge set in this order wins, so fair hides good and great.
  const level = (['fair', 'good', 'great'] as const).find((name) => toBoolien(badges[`${name}_price`]));
  return {
    ad_type: ad.carType ?? '',
    currently_featured: isFeatured(ad),
    price_badge: level ?? 'none',
    negotiable: badges.negotiable?.status === 'active',
    price_dropped: badges.price_dropped?.status === 'active',
  };
}
