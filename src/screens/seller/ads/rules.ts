import { isRTL } from '@/config/language';
import type { TranslationKey } from '@/config/texts/translation-key';
import { translate } from '@/config/translate';
import { formatDistance } from '@/helpers/amounts';
import type { SellerAdItem } from '@/network/operations/seller-account';

/** With a `flow` it is a button, which goes on with the ad on the web site. */
export type AdStatus = { label: TranslationKey; flow?: 'resume_ad_creation' | 'continue_posting_ad' };

export const liveAds = (ads: SellerAdItem[]) => ads.filter(({ adType }) => adType === 'published');

export const adsUnderCreation = (ads: SellerAdItem[]) =>
  ads.filter(({ adType }) => adType === 'pre' || adType === 'post');

const isBeingCreated = (ad: SellerAdItem) => ad.adType === 'pre' && Boolean(ad.is_under_creation);

/** The tier whose logo the ad shows. Before the payment or the inspection it is not settled. */
export function tierOf(ad: SellerAdItem) {
  const isUnpaid = isBeingCreated(ad) && !ad.paidOnline;
  if (isUnpaid && !ad.is_inspected) return undefined;
  return ad.ListingType === 'Autarko' && !isUnpaid ? 'sellerManaged' : 'inspected';
}

export function statusOf(ad: SellerAdItem): AdStatus | undefined {
  if (!isBeingCreated(ad)) return undefined;
  const isInspectedTier = ad.ListingType === 'Vettora';
  if (isInspectedTier && ad.is_inspected) return { label: 'ad_will_go_live_soon' };
  if (!ad.paidOnline) return { label: 'resume_ad_creation', flow: 'resume_ad_creation' };
  if (isInspectedTier) return { label: 'awaiting_car_inspection' };
  return { label: 'continue_posting_ad', flow: 'continue_posting_ad' };
}

/** What a tap on the ad's card opens. */
export function targetOf({ adType, ListingType }: SellerAdItem) {
  if (adType !== 'pre') return 'portal';
  return ListingType === 'Autarko' ? undefined : 'steps';
}

/** Year and mileage, in the order of reading. */
export function factsOf({ year, mileage, GCCspecs }: SellerAdItem) {
  const isInMiles = String(GCCspecs) === '0';
  const latinUnit = isInMiles ? 'mi' : 'km';
  const unit = isRTL() ? translate(isInMiles ? 'miles_tag' : 'km_tag') : latinUnit;
  const facts = [year && String(year), mileage && formatDistance(mileage, unit)];
  return (isRTL() ? facts.reverse() : facts).filter((fact) => typeof fact === 'string' && fact !== '');
}
