import type { AdDetails, AdOtherDetails } from './seller-portal-data';

type Amount = number | string;

/** The share of the inspection report that the app keeps with the ad. */
export type InspectionFindings = { inspection?: unknown; scratches?: unknown };

export type ReviewAndPublishSection = InspectionFindings & {
  otherDetails?: AdOtherDetails & {
    serviceHistoryImages?: unknown[];
    overAllImages?: unknown[];
    inspectionApproved?: boolean | number;
    parking_type?: string | number;
    street_no?: string;
    villa_no?: string;
    instructions?: string;
  };
  /** Which steps the seller may skip. */
  skippableHash?: Record<string, unknown>;
  pricing?: unknown;
};

/** An ad under creation; empty until it has loaded. */
export type PrePublishingCarData = Partial<{
  prePublishing: boolean | number;
  workflow: unknown;
  successSteps: unknown;
  workflowLastText: string;
  reviewAndPublishSection: ReviewAndPublishSection;
  adDetailsData: Partial<AdDetails>;
  adDetailsText: string;
  adDetailsInfo: unknown;
  bodyTypes: unknown[];
  pricing: unknown;
  successFee: Amount;
  successFeePercentage: Amount;
  admin_fee: Amount;
  fairValue: Amount;
  instantCash: Amount;
  recommendedWarning: unknown;
  show_price_error: boolean | number;
  inspectionCompleted: boolean | number;
  inspectionID: number | string;
  faq: unknown[];
  ins_Faqs: unknown[];
  name: string;
  email: string;
  phone: string;
  whatsapp: string;
  cars: unknown[];
  bannerImage: string;
  analyticsData: Record<string, unknown>;
}>;
