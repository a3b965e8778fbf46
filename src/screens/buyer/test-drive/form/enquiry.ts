/*
 * Turns the form's params and answers into the data that describes a test drive request, without
 * sending anything itself. signedInEnquiry and describeTestDrive both build on requestOf, so car,
 * note, slot and payment agree between them, and each adds its own fields. atStandingPlace has to
 * be applied before them, as they take the area from bookingData as they find it.
 */
import type { EnquiryInfo } from '@/network/operations/buyer-actions';
import type { SimilarCarEntry } from '@/network/operations/car-extras';
import { AlgoliaManager } from '@/search/algolia-manager';
import type { TestDriveEnquiry } from '@/store/buyer-actions/test-drive';
import { type FinanceEligibilityData, toEligibilityResult } from '@/store/finance-eligibility';
import type { UserInfo } from '@/store/user/user';
import type { BookTestDriveParams } from '../params';
import { addressOptions, placeOf, standingAddress } from '../slots/rules';

/** What the buyer has entered. */
export type Answers = { note: string; paymentMode: string; downPaymentPaying?: number };

/** A car that has moved is seen at its new place, unless there are several to choose from. */
export function atStandingPlace(params: BookTestDriveParams): BookTestDriveParams {
  const { data, bookingData } = params;
  const address = standingAddress(addressOptions(data.car?.location), bookingData.area);
  // The params come back untouched when there is no standing address or the booking is simplified;
  // otherwise a copy is made, so the caller's object keeps its area.
  if (!address || bookingData.simplified_test_drive) return params;
  return { ...params, bookingData: { ...bookingData, area: placeOf(address) } };
}

/** In thousands. */
function maxDownPayment({ data }: BookTestDriveParams, { downPaymentPaying }: Answers) {
  // 45,500 gives 46. An amount of 0 counts as none and falls through to the next line.
  if (downPaymentPaying) return Math.round(downPaymentPaying / 1000);
  // A missing or non-numeric selectedDownPayment becomes 0 here, as NaN would make the whole
  // Math.max NaN.
  return Math.max(AlgoliaManager.sharedInstance.downPayment, Number(data.selectedDownPayment) || 0);
}

/**
 * payment_mode and max_downpayment stand after the spread, so they win over fields of the same
 * name in bookingData.
 */
const requestOf = (params: BookTestDriveParams, answers: Answers) => ({
  carID: params.data.carID,
  question: answers.note,
  ...params.bookingData,
  payment_mode: answers.paymentMode,
  max_downpayment: maxDownPayment(params, answers),
});

export function signedInEnquiry(
  params: BookTestDriveParams,
  answers: Answers,
  { name, email, phone }: Pick<UserInfo, 'name' | 'email' | 'phone'>,
  eligibility: FinanceEligibilityData | undefined,
): EnquiryInfo {
  // Without eligibility the spread adds nothing, so the eligibility_answers key is absent and not
  // merely undefined.
  return {
    ...requestOf(params, answers),
    name,
    email,
    phone,
    ...(eligibility && {
      eligibility_answers: { answers: eligibility.answers, result: toEligibilityResult(eligibility) },
    }),
  };
}

export function describeTestDrive(
  params: BookTestDriveParams,
  answers: Answers,
  similarCars: SimilarCarEntry[],
): TestDriveEnquiry {
  const { data, bookingData, source, eventID, callingScreen } = params;
  const { inspectionID, displayMake: make, displayModel: model, bodyType } = data;

  // The last property must stay after requestOf, whose spread of bookingData may already carry
  // simplified_test_drive; here it is replaced by 1 or 0.
  return {
    ...requestOf(params, answers),
    title: `${make} ${model}`,
    fireBaseParams: {
      source,
      eventID,
      time: bookingData.booking_time,
      date: bookingData.booking_date,
      listing_mode: AlgoliaManager.sharedInstance.isFinanceSelected ? 'Finance' : 'Cash',
    },
    trackingParams: { inspectionID, make, model, bodyType },
    callingScreen,
    data,
    similarCars,
    simplified_test_drive: bookingData.simplified_test_drive ? 1 : 0,
  };
}
