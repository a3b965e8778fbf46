import type { Flag, Id, Numeric } from '../wire';
import type { SuccessFeeFaqs } from './sell';
import type { AdDetails, AdOtherDetails } from './seller-portal-data';

/** The share of the inspection report that the app keeps with the ad. */
export type InspectionFindings = { inspection?: unknown; scratches?: unknown };

export type ReviewAndPublishSection = InspectionFindings & {
  otherDetails?: AdOtherDetails & {
    inspectionApproved?: Flag;
    parking_type?: Id;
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
  prePublishing: Flag;
  workflow: unknown;
  successSteps: unknown;
  workflowLastText: string;
  reviewAndPublishSection: ReviewAndPublishSection;
  adDetailsData: Partial<AdDetails>;
  adDetailsText: string;
  adDetailsInfo: unknown;
  bodyTypes: unknown[];
  pricing: unknown;
  successFee: Numeric;
  successFeePercentage: Numeric;
  admin_fee: Numeric;
  fairValue: Numeric;
  instantCash: Numeric;
  recommendedWarning: unknown;
  show_price_error: Flag;
  inspectionCompleted: Flag;
  inspectionID: Id;
  faq: unknown[];
  ins_Faqs: SuccessFeeFaqs;
  name: string;
  email: string;
  phone: string;
  whatsapp: string;
  cars: unknown[];
  bannerImage: string;
  analyticsData: Record<string, unknown>;
}>;
