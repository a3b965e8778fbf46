/*
 * Shows sellers their own ads. sellerAdOf gives the short entry for a list, and sellerPortalOf the
 * full view of one ad, which includes such an entry for each of the seller's cars. The full view
 * gathers prices, badges, further details and performance from helpers and spreads some of them
 * into its top level. Nothing is stored here: each value is worked out from the car, the reader
 * and the world at the time of the call.
 */
import type { SellerAdItem } from '../../src/network/operations/seller-account.ts';
import type { SellerBadge, SellerPortalData } from '../../src/network/operations/seller-portal-data.ts';
import { helplines } from '../expected-settings.ts';
import {
  AD_LIFETIME,
  type Car,
  isFeatured,
  isPublic,
  kilometresOf,
  mainPhotoOf,
  mileageOf,
  specsCodes,
  titleOf,
} from '../market/car.ts';
import {
  dealerOfferOf,
  droppedRangeOf,
  isFinanced,
  negotiablePriceOf,
  priceBandsOf,
  priceLevelOf,
} from '../market/pricing.ts';
import { pagePaths } from '../page-paths.ts';
import { daysLeftOf, INSPECTION_FEE, type SellerBadgeName } from '../selling/ad.ts';
import { feeCalculationRanges, feeTermsOf } from '../selling/success-fee.ts';
import { flag, shortDate } from '../wording.ts';
import type { World } from '../world.ts';
import { otherDetailsOf } from './ad-details.ts';
import { performanceOf } from './ad-performance.ts';
import { priceSummaryOf } from './car-facts.ts';
import type { Reader } from './reader.ts';

/**
 * Any tier but the inspected one gets the second name.
 */
const tierNameOf = (car: Car) => (car.tier === 'inspected' ? 'Vettora' : 'Autarko');

/**
 * Every status besides draft and in-review counts as published.
 */
const adTypeOf = ({ status }: Car) =>
  status === 'draft' ? 'pre' : status === 'in-review' ? 'post' : 'published';

/** Empty while the ad has no photo. */
export const bannerImageOf = (car: Car, origin: string) => mainPhotoOf(car) && origin + mainPhotoOf(car);

/**
 * While an ad has a creation record, that record decides whether the car is inspected and paid
 * for. Without one, the tier answers the first question and the second is taken as yes.
 */
export function sellerAdOf(car: Car, { language, origin }: Reader): SellerAdItem {
  // The level becomes part of a field name below: "great" adds great_deal. A pricey car, or one
  // without a level, adds no field, as spreading false or undefined does nothing.
  const level = priceLevelOf(car);

  return {
    adType: adTypeOf(car),
    carId: car.id,
    inspectionId: car.inspectionId,
    ListingType: tierNameOf(car),
    is_under_creation: flag(!isPublic(car)),
    is_inspected: flag(car.creation?.isInspected ?? car.tier === 'inspected'),
    paidOnline: flag(car.creation?.isPaid ?? true),
    featured_ad: flag(isFeatured(car)),
    name: titleOf(car, language),
    displayTrim: car.trim,
    year: car.year,
    mileage: car.mileage,
    GCCspecs: specsCodes[car.specs],
    bannerImage: bannerImageOf(car, origin),
    ...(level && level !== 'pricey' && { [`${level}_deal`]: '1' }),
  };
}

function pricesOf(car: Car, { language }: Reader) {
  const bands = priceBandsOf(car);
  const { highestPrice } = car;
  // The terms hold either a flat sum or a percentage. The "in" checks tell which, and the other
  // field is sent as 0.
  const fee = feeTermsOf(car);
  // This is an amount to take off and not a price: a highest price of 80,000 and a range of 5,000
  // give a dropped price of 75,000.
  const droppedRange = droppedRangeOf(car);

  // The guidance lists the edges of the price bands in rising order, from the bottom of the great
  // band to the top of the one above fair.
  return {
    price: car.price,
    oldPrice: car.priceDrop?.from ?? car.price,
    lastPrice: car.lastPrice,
    highestPrice,
    droppedRange,
    droppedPrice: highestPrice - droppedRange,
    negotiablePrice: negotiablePriceOf(car),
    dealerOffer: dealerOfferOf(car),
    showRecommendPrice: car.marketValue,
    guidance: {
      min: bands.great.lowest,
      good_min: bands.good.lowest,
      fair_min: bands.fair.lowest,
      fair_max: bands.fair.highest,
      max: bands.above.highest,
    },
    priceSummary: priceSummaryOf(car, language, 'seller'),
    adminFee: INSPECTION_FEE,
    flatFee: 'flat' in fee ? fee.flat : 0,
    feePercentage: 'percent' in fee ? fee.percent : 0,
    feeCalculationRanges,
    pricing: { feeCalculationRanges },
  };
}

function sellerBadgesOf(car: Car): SellerPortalData['badges'] {
  const level = priceLevelOf(car);
  const badge = (name: SellerBadgeName): SellerBadge => {
    const state = car.sellerBadges[name];
    // Undefined means that the badge is not running, whereas 0 still counts as active. The check
    // must therefore compare with undefined and not just test for a falsy value.
    const days = daysLeftOf(state);
    return {
      status: days === undefined ? 'inactive' : 'active',
      days: days ?? 0,
      active_before: flag(state.wasActive),
      eligible: flag(state.isEligible),
    };
  };

  // At most one of the four price fields is set, as they all compare the same level; without a
  // level none is. The level "pricey" goes out as high_price.
  return {
    negotiable: badge('negotiable'),
    price_dropped: badge('price_dropped'),
    urgent_sales: badge('urgent_sales'),
    great_price: flag(level === 'great'),
    good_price: flag(level === 'good'),
    fair_price: flag(level === 'fair'),
    high_price: flag(level === 'pricey'),
  };
}

/** The published ad of `car`, one of the seller's `ownCars`. */
export function sellerPortalOf(
  car: Car,
  ownCars: Car[],
  reader: Reader & { world: World },
): SellerPortalData {
  const { language, origin, world } = reader;
  // Needed only for the maximum price under otherDetails, where the pricing written here replaces
  // any that otherDetailsOf returns.
  const bands = priceBandsOf(car);

  // The prices and the performance are spread last and win over fields of the same name above. The
  // end date of a featured ad is guarded because toISOString throws on an invalid date. The city
  // appears twice, as locationId in the reader's language and under adDetailsData in English.
  return {
    carId: car.id,
    inspectionId: car.inspectionId,
    carType: tierNameOf(car),
    cars: ownCars.map((own) => sellerAdOf(own, reader)),
    total_cars: ownCars.length,
    URL: origin + pagePaths.car(car),
    bannerImage: bannerImageOf(car, origin),
    adExpiryDate: shortDate(car.publishedAt + AD_LIFETIME),
    GCCspecs: specsCodes[car.specs],
    carOption: String(car.trimLevel),
    isFinance: flag(isFinanced(car)),
    firstOwner: flag(car.firstOwner),
    mileage: String(kilometresOf(car)),
    locationId: car.city.name[language],
    area: car.area[language],
    adDetailsData: {
      makeModel: { text: titleOf(car, language) },
      trim: { text: car.trim },
      year: { text: String(car.year) },
      mileage: { text: mileageOf(car, language) },
      bodyType: { text: car.bodyType },
      city: { text: car.city.name.en },
      advertisingPrice: { text: String(car.price) },
      showInspection: car.tier === 'inspected',
      inspectionScore: car.rating,
    },
    otherDetails: {
      ...otherDetailsOf(car, reader),
      pricing: { dealerOffer: dealerOfferOf(car), maxPrice: bands.above.highest },
    },
    badges: sellerBadgesOf(car),
    featured_ad: flag(isFeatured(car)),
    featured_ad_end_date: car.featuredUntil ? new Date(car.featuredUntil).toISOString() : undefined,
    showFeaturedAdScheduleInspectionSheet: flag(car.tier !== 'inspected'),
    inspectionPhoneNumber: helplines[car.region].seller,
    ...pricesOf(car, reader),
    ...performanceOf(car, world, language),
  };
}
