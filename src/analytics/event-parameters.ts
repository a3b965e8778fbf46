/*
 * Builds the parameters that events carry: user and car fields for analytics, `fb_` fields for the
 * social network, and a short summary of the search filters. The social builders are layered: each
 * starts from a base with content type and currency, adds the content id through
 * `createFBPurchaseEventParameters`, and then its own fields. City names and currency depend on
 * remote configuration and edition, and are looked up at each call.
 */
import { FirebaseManager } from '@/config/firebase-manager';
import { AppConstants } from '@/constants/app-constants';
import { isKSA } from '@/constants/edition';
import { hashValue } from '@/helpers/hash';
import { formatString } from '@/helpers/numbers';
import { capitalizeFirstLetter } from '@/helpers/text';
import type { CarDetailResponse } from '@/network/operations/car-detail';
import type { SimilarCarEntry } from '@/network/operations/car-extras';
import type { Id, Numeric } from '@/network/wire';
import { AlgoliaManager } from '@/search/algolia-manager';
import type { ListingHit } from '@/search/listing-hit';
import { AnalyticsEventNames as Events } from './analytics-event-names';
import { getEventUser } from './holders';

export type EventParameters = Record<string, unknown>;

export type FBAppEventParameters = {
  fb_content_type: string;
  fb_currency: string;
  fb_content_id?: string;
  fb_price?: Numeric;
  fb_body_style?: string;
  fb_make?: string;
  fb_model?: string;
  fb_exterior_color?: string;
  fb_year?: Numeric;
  _valueToSum?: number;
};

/** What the social network is told of a listing. */
export type SocialListing = Pick<ListingHit, 'bodyType' | 'displayMake' | 'displayModel' | 'colorPaint'> & {
  inspectionID?: Id;
  salePrice?: Numeric;
  year?: Numeric;
};

/** These always name every car key, so that their reports have the same columns. */
const CONVERSION_EVENTS: string[] = [
  Events.OFFER_MADE,
  Events.BOOK_TEST_DRIVE_BOOKING_TAPPED_EVENT,
  Events.RESERVE_CAR_SUCCESS,
  Events.SELL_CAR_PHONE_SUBMITTED_EVENT,
  Events.CAR_DETAIL_SCREEN_VIEW_EVENT,
  Events.Car_Listing_Viewed,
  Events.DETAIL_CTA_TAPPED,
  Events.INTERESTED_BUYER,
];

/**
 * The keys of `getEventCarParameters` plus `backend_id`. A car key added there belongs here too,
 * or the conversion events without it would lack that column.
 */
const NO_CAR = {
  ProductID: null,
  Car_Year: null,
  Car_Make: null,
  Car_Model: null,
  item_city: null,
  mileage: null,
  Car_Body_Type: null,
  Car_Price: null,
  Car_Color: null,
  Car_Transmission: null,
  backend_id: null,
};

/**
 * Phone and email leave only as hashes, while the user id goes as it is. For an event outside the
 * list the spread of `false` adds nothing.
 */
export function getEventDefaultParameters(eventName: string): EventParameters {
  const { userId, phone, email } = getEventUser();
  return {
    user_id: userId,
    buyer_phone: hashValue(phone),
    email: hashValue(email),
    ...(CONVERSION_EVENTS.includes(eventName) && NO_CAR),
  };
}

/** The English name of the city with this search index. */
export function getCityName(index: Numeric | undefined) {
  const cities = FirebaseManager.sharedInstance.getRemoteConfigValueFor(AppConstants.CITIES);
  // Both sides are made numbers, so '3' finds index 3. A missing index parses to NaN, which equals
  // nothing, and the result is undefined.
  return cities?.find((city) => Number(city.index) === Number.parseInt(String(index), 10))?.name;
}

export function getEventCarParameters(hit: Partial<ListingHit>) {
  return {
    ProductID: hit.inspectionID,
    Car_Year: hit.year,
    Car_Make: hit.make,
    Car_Model: hit.model,
    item_city: getCityName(hit.city) || hit.city,
    mileage: hit.mileage,
    Car_Body_Type: hit.bodyType,
    Car_Price: hit.salePrice,
    Car_Color: hit.colorPaint,
    Car_Transmission: hit.transmissionType,
  };
}

export const getCurrencyCode = () => (isKSA() ? 'SAR' : 'AED');

/**
 * A function and not a constant, so that each event gets a fresh object and the currency that
 * applies at that moment.
 */
const socialBase = (): FBAppEventParameters => ({
  fb_content_type: 'vehicle',
  fb_currency: getCurrencyCode(),
});

export function createFBPurchaseEventParameters(
  contentId?: Id,
  asList = false,
  base = socialBase(),
): FBAppEventParameters {
  // A missing id is sent as "0". With `asList` an id of 7 becomes the JSON text '["7"]', not an
  // array.
  const id = String(contentId || 0);
  return { ...base, fb_content_id: asList ? JSON.stringify([id]) : id };
}

export function createFBAddPriceEventParameters(
  price?: number,
  contentId?: Id,
  asList = false,
  base = socialBase(),
): FBAppEventParameters {
  // The price goes out twice, as a property of the car and as the amount to add up. A missing
  // price is 0 in both.
  return {
    ...createFBPurchaseEventParameters(contentId, asList, base),
    fb_price: price || 0,
    _valueToSum: price || 0,
  };
}

export function createFBAppEventsParametersForListing(
  listing: SocialListing,
  asList = false,
  base = socialBase(),
): FBAppEventParameters {
  return {
    ...createFBPurchaseEventParameters(listing.inspectionID, asList, base),
    fb_price: listing.salePrice || 0,
    fb_body_style: listing.bodyType ?? '',
    fb_make: listing.displayMake ?? '',
    fb_model: listing.displayModel ?? '',
    fb_exterior_color: listing.colorPaint ?? '',
    fb_year: String(listing.year || 0),
  };
}

export function createFBAppEventsParameters(
  detail: CarDetailResponse | null | undefined,
  useInspection = false,
  contentId?: Id,
  asList = false,
  base = socialBase(),
): FBAppEventParameters {
  const info = detail?.car?.info;
  // With `useInspection` the given `contentId` is ignored, and a car without an inspection gets
  // "0". The price text is parsed, '90,000' to 90000, but the year stays as it came.
  return {
    ...createFBPurchaseEventParameters(useInspection ? detail?.inspection?.id : contentId, asList, base),
    fb_price: formatString(info?.price) || 0,
    fb_body_style: info?.bodyType ?? '',
    fb_make: info?.make ?? '',
    fb_model: info?.model ?? '',
    fb_exterior_color: info?.colorPaint?.color ?? '',
    fb_year: info?.year ?? '',
  };
}

export function createFBAppEventsParametersForSimilarCars(
  car: Partial<SimilarCarEntry>,
  base = socialBase(),
) {
  const { inspectionId, price, bodyType, make, model, year } = car;
  // Renamed to the shape of a listing so that the builder above can be reused. No colour is passed
  // on, so that field comes out as ''.
  const listing = { inspectionID: inspectionId, bodyType, displayMake: make, displayModel: model, year };
  return createFBAppEventsParametersForListing({ ...listing, salePrice: formatString(price) }, false, base);
}

/** The kinds of filter in use, such as "sort,city,make". */
export function createFiltersParameterForAlgolia(): string {
  const search = AlgoliaManager.sharedInstance;
  if (!search.isFiltersSelected() && !search.isSortFiltersSelected()) return '(none)';

  // The order of the keys is the order of the words in the result. Values may be flags, counts or
  // names, since only their truthiness matters. The loan filters count only in finance mode and
  // the price only outside it.
  const inUse = {
    sort: search.currentIndex !== AppConstants.BASIC_INDEX_NAME,
    city: search.isLocationFilterSelected(),
    make: search.makeModelTags.length,
    emi: search.isFinanceSelected && search.isEmiChanged(),
    down: search.isFinanceSelected && search.isDownPaymentChanged(),
    period: search.isFinanceSelected && search.isLoanPeriodChanged(),
    price: !search.isFinanceSelected && search.isPriceSliderChanged(),
    year: search.isYearSliderChanged(),
    mileage: search.isMileageSliderChanged(),
    lists: search.groupTags.length,
    body: search.bodyTypes.length,
    transmission: search.transmissionType,
    features: search.features.length,
    colours: search.colors.length,
    seller: search.sellerType,
    badges: search.badges.length,
    price_guidance: search.priceGuidanceBadge.length,
  };
  const words = Object.entries(inUse).flatMap(([word, isUsed]) => (isUsed ? word : []));
  // The first check can pass for a filter that has no word here; the fallback then avoids an empty
  // string.
  return words.join(',') || '(none)';
}

export const createCarIDDictionary = (carId?: Id | null) => ({ carId: carId ?? '' });

export const createCarNameDictionary = (carName?: string | null) => ({ carName: carName ?? '' });

/** The ad server's spelling: "land rover" is "Land-Rover". */
export const parseMakeModel = (text?: string | null) =>
  (text ?? '')
    .split(/[-\s]/)
    .map((word) => capitalizeFirstLetter(word))
    .join('-');
