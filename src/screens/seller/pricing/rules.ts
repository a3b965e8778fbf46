/*
 * Works out the numbers and decisions behind the seller's price forms: slider ends, objections to
 * a price, and the badge steps after a save. Market bands set the slider's ends where they are
 * shown and present; otherwise the minimum comes from the fee floor and the maximum from a
 * spectrum. Nothing is stored here, so results depend on the ad passed in, the remote
 * configuration and the language.
 */
import { FirebaseManager } from '@/config/firebase-manager';
import { isRTL } from '@/config/language';
import { translate } from '@/config/translate';
import { AppConstants } from '@/constants/app-constants';
import { formatPrice } from '@/helpers/amounts';
import { priceFloorOf } from '@/helpers/market/fees';
import { earnsPriceDropped, isBadgeActive, isBadgeInactive } from '@/helpers/market/seller-badges';
import { getAdvertisingPriceRanges } from '@/helpers/market/seller-pricing';
import { multipleOfCloses } from '@/helpers/numbers';
import type { SellerPortalData } from '@/network/operations/seller-portal-data';
import type { Numeric } from '@/network/wire';
import type { MarketPriceCarDetail } from '@/widgets/price-bar/market-price-car-detail';
import type { Bounds } from '../price-forms/bounds';

type Ad = Partial<SellerPortalData>;

const STEP = AppConstants.ROUND_OF_VALUE;
const STARTING_SPECTRUM_TOP = 200_500;
const LOWEST_SPECTRUM_TOP = 200_000;

/** The market's bands, while the configuration shows them. */
export function getPriceBands(ad: Ad) {
  // A missing setting becomes NaN and "0" becomes 0; both count as hidden.
  const isShown = Number(FirebaseManager.sharedInstance.remoteConfig.price_summaries_section_show);
  return isShown ? ad.priceSummary?.range : undefined;
}

function getSpectrumTop({ otherDetails }: Ad) {
  const { maxPrice, dealerOffer } = otherDetails?.pricing ?? {};
  const [, top] = getAdvertisingPriceRanges(Number(maxPrice), Number(dealerOffer));
  // Missing prices reach the calculation as NaN, and a top that is not finite gives way to the
  // starting value.
  return Number.isFinite(top) ? top : STARTING_SPECTRUM_TOP;
}

/**
 * A lowest price of 0 falls through to the fee floor just as a missing one does. A floor of 2,625
 * becomes 3,000 in steps of 500.
 */
const getMinValueOfSlider = (ad: Ad) =>
  getPriceBands(ad)?.great?.lowest || multipleOfCloses(priceFloorOf(ad), STEP);

/**
 * Without a pricey band, a spectrum that ends below 200,000 is stretched to it.
 */
const getMaxValueOfSlider = (ad: Ad, spectrumTop: number) =>
  getPriceBands(ad)?.pricey?.highest || Math.max(spectrumTop, LOWEST_SPECTRUM_TOP);

export function getAdvertisingPriceBounds(ad: Ad, spectrumTop = getSpectrumTop(ad)): Bounds {
  return { min: getMinValueOfSlider(ad), max: getMaxValueOfSlider(ad, spectrumTop) };
}

/**
 * Leaves the ad's own spectrum out: an ad whose spectrum reaches 365,000 is still judged against
 * 200,500, unless a pricey band sets the top.
 */
export const getOpeningBounds = (ad: Ad) => getAdvertisingPriceBounds(ad, STARTING_SPECTRUM_TOP);

/** What the form says against a price before it is sent. */
export function getPriceObjection(ad: Ad, price: Numeric) {
  const amount = Number(price);
  // Comes before the floor check, so a saved price that is now below the floor draws no objection
  // until it is changed. When the ad has no price, both comparisons with NaN are false and just
  // the floor applies.
  if (amount === Number(ad.price)) return undefined;
  if (amount > Number(ad.price)) return translate('price_validation');

  const floor = priceFloorOf(ad);
  return amount > floor ? undefined : `${translate('price_must_higher')} ${formatPrice(floor)}`;
}

export function getLastPriceBounds(advertisingPrice: Numeric | undefined): Bounds {
  const price = Number(advertisingPrice) || 0;
  // A price of 85,300 gives 43,000 (half is 42,650) to 85,500. Truncating first keeps a fraction
  // from pushing the maximum up a whole step. With no price the minimums apply, giving 500 to
  // 1,000.
  return {
    min: Math.max(multipleOfCloses(price / 2, 1000), STEP),
    max: Math.max(multipleOfCloses(Math.trunc(price), STEP), 2 * STEP),
  };
}

/** What follows a saved advertising price, from the ad as it was before. */
export function getBadgeFollowUp(ad: Ad, price: Numeric) {
  const asksAboutNegotiable = isBadgeActive(ad.badges?.negotiable);
  // A qualifying cut renews a badge that is active or sends the seller back to switch on one that
  // is inactive. The question about the negotiable badge comes first, so it rules out returning.
  const qualifies = earnsPriceDropped(ad, price);
  return {
    asksAboutNegotiable,
    renewsPriceDropped: qualifies && isBadgeActive(ad.badges?.price_dropped),
    /** The portal is where the badge that the cut has earned is switched on. */
    returnsToOpener: !asksAboutNegotiable && qualifies && isBadgeInactive(ad.badges?.price_dropped),
  };
}

export function getCarPropsForMarketPrice(ad: Ad): MarketPriceCarDetail {
  const details = ad.adDetailsData;
  // The price is formatted from the record's text, while value carries the ad's raw price. The
  // explanation is picked by writing direction: Arabic for right to left, English otherwise.
  return {
    carId: ad.carId,
    title: details?.makeModel?.text ?? '',
    year: `${details?.year?.text ?? ''} `,
    price: formatPrice(details?.advertisingPrice?.text),
    mileageUnit: '',
    mileage: details?.mileage?.text ?? '',
    value: ad.price,
    imageUrl: ad.bannerImage,
    hideImage: true,
    explanation: ad.priceSummary?.explanation?.[isRTL() ? 'ar' : 'en'],
  };
}
