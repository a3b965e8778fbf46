/** The backend sends amounts and counters now as numbers, now as text. */
type Amount = number | string;
type Flag = 0 | 1;
type Shown = { text: string };

export type TestDriveAvailability = {
  weekAvailability?: string[];
  weekEndAvailability?: string[];
  weekEndAddress?: string;
  address?: string;
};

/** What the portal of a published ad shares with the steps that create an ad. */
export type AdOtherDetails = TestDriveAvailability & {
  serviceContractVerified?: boolean;
  serviceHistoryVerified?: boolean;
  warrantyVerified?: boolean;
  contractImages?: unknown[];
  warrantyImages?: unknown[];
  loanInsurance?: unknown;
  city?: string | number;
};

export type AdDetails = TestDriveAvailability & {
  makeModel: Shown;
  trim: Shown;
  year: Shown;
  mileage: Shown;
  bodyType: Shown;
  city: Shown;
  advertisingPrice: Shown;
  showInspection?: boolean | Flag;
  inspectionScore?: Amount;
};

export type SellerBadge = {
  status: 'active' | 'inactive';
  days?: number;
  active_before?: boolean | Flag;
  eligible?: boolean | Flag;
};

type Listing = {
  carId: number | string;
  inspectionId: number | string;
  carType: number | string;
  /** All of the seller's listings. A reply without them is no record at all. */
  cars: unknown[];
  total_cars: number;
  adDetailsData?: AdDetails;
  adExpiryDate: string;
  URL: string;
  bannerImage: string;
  GCCspecs: number | string;
  carOption: string;
  translations?: Record<string, { en: string; ar: string }>;
  notification?: Record<string, unknown>;
  otherDetails: AdOtherDetails & { pricing?: { dealerOffer: Amount; maxPrice: Amount } };
};

type Prices = {
  price: Amount;
  oldPrice?: Amount;
  highestPrice: Amount;
  droppedRange: Amount;
  /** The highest price that still earns the price-dropped badge. */
  droppedPrice: Amount;
  lastPrice?: Amount;
  /** The highest last price that still earns the negotiable badge. */
  negotiablePrice: Amount;
  guidance: Record<'min' | 'good_min' | 'fair_min' | 'fair_max' | 'max', number>;
  priceSummary: {
    range: Record<string, { lowest: number; highest: number }>;
    explanation: { en: string; ar: string };
  };
  showRecommendPrice?: Amount;
  pricing: { feeCalculationRanges: unknown[] };
  flatFee: Amount;
  feePercentage: Amount;
  adminFee: Amount;
  dealerOffer?: Amount;
};

type Counter =
  | `${'totalViews' | 'totalEnquiries' | 'leadsCount'}${'' | 'LastSevenDays'}`
  | `totalPrice${'Drops' | 'Offers'}LastSevenDays`
  | `total_${'phone' | 'whatsapp'}_number_viewed${'' | '_last_week'}`
  | 'total_unique_tracking_price'
  | 'total_unique_offers_received';

type Performance = Partial<Record<Counter, Amount>> & {
  buyerOffers: unknown[];
  offersWithoutPrice: unknown[];
  archivedOffers: unknown[];
  /** "up" for a rising trend. */
  viewsThumb: string;
  callsThumb: string;
  leadsThumb: string;
};

type Promotion = {
  badges: Partial<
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
  trims?: unknown[];
  customerTrim?: string;
  customerTrimPrice?: Amount;
  originalTrim?: string;
  originalTrimPrice?: Amount;
  regionalSpec?: string;
  originalRegionalSpec?: string;
};

/** A published ad, as its seller sees it. */
export type SellerPortalData = Listing & Prices & Performance & Promotion & TrimNotice;

export type SellerOffer = {
  offerId: number | string;
  price: number;
  counterPrice?: number;
  timestamp: string;
  offerStatus?: string;
  offerStatusIcon: string;
  dealStatus?: string;
  dealStatusIcon: string;
  history: { groupBy: string; historyItems: { tText: string; actionBy: string }[] }[];
};
