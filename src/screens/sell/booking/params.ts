import type { SellCarObject, SuccessFeeFaqs } from '@/network/operations/sell';
import type { Id, Numeric } from '@/network/wire';

/** Both fees are before VAT. */
export type FeeSummaryParams = {
  /** The booking reads its `city`, `carId` and `inspectionID`. */
  sellLeadcarData?: SellCarObject;
  faqs?: SuccessFeeFaqs;
  adminFee?: Numeric;
  successFee?: Numeric;
  carId?: Id;
};

/** Present when the seller has come to change something, and goes straight back to the review. */
type Revisit = { originScreen?: string };

declare module '@/navigation/route-params' {
  interface RouteParams {
    schedulePricing: FeeSummaryParams | undefined;
    scheduleAppointment: (Revisit & { inspectionFee?: Numeric; carId?: Id }) | undefined;
    AddressSelection: Revisit | undefined;
    ReviewAndCheckout: undefined;
  }
}
