import type { FeeCalculationRange } from '@/helpers/market/fees';
import { isYes, listOf, mapOf, recordOf, toList, toNumber, toRecord, toText } from '@/helpers/reply-values';
import type { Flag, Id, Numeric } from '../wire';
import type { CarInspectionReport } from './car-extras';
import type { SuccessFeeFaqs } from './sell';
import { type AdOtherDetails, readFeeRanges, readOtherDetails, readShown } from './seller-portal-data';

/** The share of the inspection report that the app keeps with the ad. */
export type InspectionFindings = Pick<CarInspectionReport, 'inspection' | 'scratches'>;

/** A value under its label. */
export type AdDetail = { title?: string; text?: string };

/** `specifications` reads "1" for GCC and "0" for any other. It and `bodyType` are empty until chosen. */
export type DraftAdDetails = Partial<
  Record<
    | 'makeModel'
    | 'trim'
    | 'mileage'
    | 'year'
    | 'city'
    | 'cardetailsWrong'
    | 'bodyType'
    | 'specifications'
    | 'advertisingPrice',
    AdDetail & { text: string }
  >
>;

export type WorkflowStep = {
  title: string;
  /** May hold paragraph tags. */
  desc?: string;
  duration?: string;
  state: 'success' | 'warning' | 'default';
  /** "true" opens the row. */
  expanded?: string;
  actionButton?: 'complete_setup' | 'review_ad_one' | 'schedule_ins' | 'call_reschedule' | '';
  /** The inspection's day. This and `paid` say no with the text "false". */
  date?: string;
  time?: string;
  paid?: string;
};

/** The car's market figures; 0 or missing where there are none. */
export type FairValuePricing = { dealerOffer?: number; fairValue?: number; maxPrice?: number };

export type ReviewPricing = {
  advertisingPrice?: Numeric;
  lastPrice?: Numeric;
  feeCalculationRanges?: FeeCalculationRange[];
  /** "0" where there is no such band. */
  recommended?: { min?: Numeric; max?: Numeric };
  trimYearMismatch?: string;
};

/** `icon` is a path on the backend. */
export type CarFeature = { key: string; icon?: string };

export type ReviewCarDetails = {
  adDetailsData?: AdDetail[];
  featuresMain?: CarFeature[];
  featuresNew?: CarFeature[];
  features?: CarFeature[];
};

export type ReviewAndPublishSection = InspectionFindings & {
  otherDetails?: AdOtherDetails & {
    inspectionApproved?: Flag;
    parking_type?: string;
    street_no?: string;
    villa_no?: string;
    instructions?: string;
  };
  /** Which steps the seller may skip. */
  skippableHash?: Record<string, unknown>;
  pricing?: ReviewPricing;
  carDetails?: ReviewCarDetails;
};

/** An ad under creation; empty until it has loaded. */
export type PrePublishingCarData = Partial<{
  prePublishing: Flag;
  /** The completed steps come first. */
  workflow: WorkflowStep[];
  successSteps: number;
  workflowLastText: string;
  reviewAndPublishSection: ReviewAndPublishSection;
  adDetailsData: DraftAdDetails;
  adDetailsText: string;
  adDetailsInfo: unknown;
  bodyTypes: string[];
  pricing: FairValuePricing;
  successFee: Numeric;
  successFeePercentage: Numeric;
  admin_fee: Numeric;
  fairValue: Numeric;
  instantCash: Numeric;
  recommendedWarning: unknown;
  show_price_error: Flag;
  inspectionCompleted: Flag;
  inspectionID: Id;
  ins_Faqs: SuccessFeeFaqs;
  name: string;
  email: string;
  phone: string;
  whatsapp: string;
  cars: unknown[];
  bannerImage: string;
  analyticsData: Partial<Record<'sellRequests' | 'buyers' | 'adView' | 'priceWatchers', AdDetail>>;
  /** Questions and their answers, in the same order. */
  faq: { q?: string[]; a?: string[] };
}>;

const readDetail = (value: unknown) => ({
  ...toRecord<AdDetail>(value),
  ...readShown(value),
});

/** "true" or "false", however it was written. */
const toWord = (value: unknown) => String(isYes(value));

const readReview = recordOf<ReviewAndPublishSection>({
  otherDetails: (value) => ({
    ...readOtherDetails(value),
    inspectionApproved: isYes(toRecord(value)?.inspectionApproved),
  }),
  skippableHash: mapOf(isYes),
  pricing: recordOf<ReviewPricing>({ feeCalculationRanges: readFeeRanges, trimYearMismatch: toText }),
  carDetails: recordOf<ReviewCarDetails>({
    adDetailsData: listOf(readDetail),
    featuresMain: toList,
    featuresNew: toList,
    features: toList,
  }),
});

export const readDraftAd = recordOf<PrePublishingCarData>({
  prePublishing: isYes,
  workflow: listOf(
    recordOf<WorkflowStep>({ desc: toText, expanded: toWord, date: toText, time: toText, paid: toWord }),
  ),
  successSteps: toNumber,
  reviewAndPublishSection: readReview,
  adDetailsData: recordOf<DraftAdDetails>({
    makeModel: readDetail,
    trim: readDetail,
    mileage: readDetail,
    year: readDetail,
    city: readDetail,
    bodyType: readDetail,
    specifications: readDetail,
    advertisingPrice: readDetail,
  }),
  bodyTypes: toList,
  pricing: recordOf<FairValuePricing>({ dealerOffer: toNumber, fairValue: toNumber, maxPrice: toNumber }),
  show_price_error: isYes,
  inspectionCompleted: isYes,
  ins_Faqs: toRecord,
  name: toText,
  email: toText,
  phone: toText,
  whatsapp: toText,
  cars: toList,
  analyticsData: mapOf(readDetail),
  faq: recordOf<{ q?: string[]; a?: string[] }>({ q: toList, a: toList }),
});
