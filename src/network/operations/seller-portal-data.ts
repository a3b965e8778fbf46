import type { FeeCalculationRange } from '@/helpers/market/fees';
import {
  isYes,
  listOf,
  mapOf,
  recordOf,
  toCount,
  toId,
  toList,
  toNumber,
  toRecord,
  toText,
} from '@/helpers/reply-values';
import type { Flag, Id, Localized, Numeric, PriceText } from '../wire';
import { type PriceSummary, readPriceSummary } from './car-detail';

type Shown = { text: string };

export type TestDriveAvailability = {
  /** This and the weekend's are JSON inside a text: '["9am-12pm","4pm-7pm"]'. */
  weekAvailability?: string;
  weekEndAvailability?: string;
  weekEndAddress?: string;
  address?: string;
};

export type AdPhoto = { url: string; id: Id; approved?: Flag };

export type LoanSettlement = 'canSettle' | 'needsToTransfer';

/** What the portal of a published ad shares with the steps that create an ad. */
export type AdOtherDetails = TestDriveAvailability & {
  serviceContractVerified?: boolean;
  serviceHistoryVerified?: boolean;
  warrantyVerified?: boolean;
  overAllImages?: AdPhoto[];
  serviceHistoryImages?: AdPhoto[];
  contractImages?: AdPhoto[];
  warrantyImages?: AdPhoto[];
  warrantyTransfer?: 'yes' | 'no' | '';
  /** 1 for an outstanding loan; missing until the seller has said. */
  isFinanced?: Numeric | null;
  loanSettlement?: LoanSettlement | '';
  outstandingLoan?: string;
  loanInsurance?: unknown;
  city?: Id;
};

export type AdDetails = TestDriveAvailability & {
  makeModel: Shown;
  trim: Shown;
  year: Shown;
  mileage: Shown;
  bodyType: Shown;
  city: Shown;
  advertisingPrice: Shown;
  showInspection?: Flag;
  inspectionScore?: Numeric;
};

export type SellerBadge = {
  status: 'active' | 'inactive';
  days?: number;
  active_before?: Flag;
  eligible?: Flag;
};

/** As in the list of ads: "post" is one that waits for our check. */
type OwnAd = { carId: Id; adType?: string };

/** What dealers offer for such a car, and the most that it has brought. */
type Market = { dealerOffer: Numeric; maxPrice: Numeric };

type Listing = {
  carId: Id;
  inspectionId: Id;
  carType: Numeric;
  /** All of the seller's listings. A reply without them is no record at all. */
  cars: OwnAd[];
  total_cars: number;
  adDetailsData?: AdDetails;
  /** In kilometres. */
  mileage?: Numeric;
  /** The names of the city and its area, in the reader's language. */
  locationId?: string;
  area?: string;
  adExpiryDate: string;
  URL: string;
  bannerImage: string;
  GCCspecs: Numeric;
  carOption: string;
  isFinance?: Numeric;
  firstOwner?: Numeric;
  translations?: Record<string, Localized>;
  otherDetails: AdOtherDetails & { pricing?: Market };
};

type Prices = {
  price: Numeric;
  oldPrice?: Numeric;
  highestPrice: Numeric;
  droppedRange: Numeric;
  /** The highest price that still earns the price-dropped badge. */
  droppedPrice: Numeric;
  lastPrice?: Numeric;
  /** The highest last price that still earns the negotiable badge. */
  negotiablePrice: Numeric;
  /** Missing for a car without market figures. */
  guidance?: Partial<Record<'min' | 'good_min' | 'fair_min' | 'fair_max' | 'max', number>>;
  priceSummary?: PriceSummary;
  showRecommendPrice?: Numeric;
  pricing?: { feeCalculationRanges?: FeeCalculationRange[] };
  feeCalculationRanges?: FeeCalculationRange[];
  flatFee: Numeric;
  feePercentage: Numeric;
  adminFee: Numeric;
};

type Counter =
  | `${'totalViews' | 'totalEnquiries' | 'leadsCount'}${'' | 'LastSevenDays'}`
  | `totalPrice${'Drops' | 'Offers'}LastSevenDays`
  | `total_${'phone' | 'whatsapp'}_number_viewed${'' | '_last_week'}`
  | 'total_unique_offers_received';

/** A buyer who asked to be told of a lower price. */
export type PriceWatcherOffer = {
  id: Id;
  /** Missing for one who waits for any drop. */
  offeredPrice?: PriceText;
  /** "Mar 3, 2024" */
  createdAt?: string;
  /** Why an archived request no longer holds: the word, and the key of its text. */
  status?: string;
  status_t_key?: string;
};

type Performance = Partial<Record<Counter, Numeric>> & {
  buyerOffers: PriceWatcherOffer[];
  offersWithoutPrice: PriceWatcherOffer[];
  archivedOffers: PriceWatcherOffer[];
  /** "up" for a rising trend. */
  viewsThumb: string;
  callsThumb: string;
  leadsThumb: string;
};

type Promotion = {
  badges?: Partial<
    Record<'urgent_sales' | 'negotiable' | 'price_dropped', SellerBadge> &
      Record<'fair_price' | 'good_price' | 'great_price' | 'high_price', Flag>
  >;
  featured_ad: Flag;
  featured_ad_end_date?: string;
  showFeaturedAdScheduleInspectionSheet?: Flag;
  inspectionPhoneNumber?: string;
};

/** What the seller said of the car, against what the inspection found. */
type TrimNotice = {
  trims?: string[];
  customerTrim?: string;
  customerTrimPrice?: Numeric;
  originalTrim?: string;
  originalTrimPrice?: Numeric;
  regionalSpec?: string;
  originalRegionalSpec?: string;
};

type Notice = { id?: Id; content?: string };

export type SellerNotices = TrimNotice & {
  /** By kind. Of each list only the last entry is shown. */
  notification?: Record<string, Notice[]>;
  dismissed?: Flag;
  dealerOffer?: Numeric;
};

/** A published ad, as its seller sees it. */
export type SellerPortalData = Listing & Prices & Performance & Promotion & SellerNotices;

export type SellerOffer = {
  offerId: Id;
  price: number;
  counterPrice?: number;
  timestamp: string;
  offerStatus?: string;
  offerStatusIcon: string;
  dealStatus?: string;
  dealStatusIcon: string;
  history: OfferHistoryGroup[];
};

/** What happened to an offer on one day, "2024-03-05". */
export type OfferHistoryGroup = { groupBy?: string; historyItems: { tText: string; actionBy?: string }[] };

/** The active offers still take an answer. */
export type SellerOffers = { activeOffers: SellerOffer[]; otherOffers: SellerOffer[] };

export const readFeeRanges = listOf(recordOf<FeeCalculationRange>({ fee: toNumber, percentage: toNumber }));

const readPhotos = listOf(recordOf<AdPhoto>({ id: toText, approved: isYes }));

export const readOtherDetails = recordOf<AdOtherDetails>({
  serviceContractVerified: isYes,
  serviceHistoryVerified: isYes,
  warrantyVerified: isYes,
  overAllImages: readPhotos,
  serviceHistoryImages: readPhotos,
  contractImages: readPhotos,
  warrantyImages: readPhotos,
  warrantyTransfer: (value) => (value === 'yes' || value === 'no' ? value : ''),
  outstandingLoan: toText,
});

/** A value may come without its record. */
export const readShown = (value: unknown): Shown => ({ text: toText(toRecord(value)?.text ?? value) });

const readBadge = recordOf<SellerBadge>({ days: toNumber });

export const readPublishedAd = recordOf<SellerPortalData>({
  carId: toId,
  inspectionId: toId,
  cars: listOf(recordOf<OwnAd>({ adType: toText })),
  total_cars: toCount,
  adDetailsData: recordOf<AdDetails>({
    makeModel: readShown,
    trim: readShown,
    year: readShown,
    mileage: readShown,
    bodyType: readShown,
    city: readShown,
    advertisingPrice: readShown,
  }),
  translations: toRecord,
  otherDetails: (value) => ({
    ...readOtherDetails(value),
    pricing: recordOf<Market>({ dealerOffer: toCount, maxPrice: toCount })(toRecord(value)?.pricing),
  }),
  GCCspecs: toCount,

  guidance: recordOf({
    min: toNumber,
    good_min: toNumber,
    fair_min: toNumber,
    fair_max: toNumber,
    max: toNumber,
  }),
  priceSummary: readPriceSummary,
  pricing: recordOf({ feeCalculationRanges: readFeeRanges }),
  feeCalculationRanges: readFeeRanges,
  price: toCount,
  oldPrice: toNumber,
  highestPrice: toCount,
  droppedRange: toCount,
  droppedPrice: toCount,
  lastPrice: toNumber,
  negotiablePrice: toCount,
  showRecommendPrice: toNumber,
  adminFee: toCount,
  flatFee: toCount,
  feePercentage: toCount,

  buyerOffers: toList,
  offersWithoutPrice: toList,
  archivedOffers: toList,
  badges: recordOf<NonNullable<SellerPortalData['badges']>>({
    urgent_sales: readBadge,
    negotiable: readBadge,
    price_dropped: readBadge,
  }),

  trims: toList,
  dealerOffer: toNumber,
  customerTrimPrice: toNumber,
  originalTrimPrice: toNumber,
  notification: mapOf(toList<Notice>),
  dismissed: isYes,
});

const readOffers = listOf(
  recordOf<SellerOffer>({
    offerId: toId,
    price: toCount,
    counterPrice: toNumber,
    history: listOf(recordOf<OfferHistoryGroup>({ historyItems: toList })),
  }),
);

export const readSellerOffers = recordOf<Partial<SellerOffers>>({
  activeOffers: readOffers,
  otherOffers: readOffers,
});
