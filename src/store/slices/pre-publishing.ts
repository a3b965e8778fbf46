/*
 * Holds the ad under creation together with the inspection fees and the booking entered for it.
 * The ad and its inspection findings arrive through different actions, so the reducer joins them
 * in the review section and carries the findings over when the ad is refreshed. A reset drops the
 * ad but keeps the fee and booking parts.
 */
import type { InspectionFindings, PrePublishingCarData } from '@/network/operations/pre-publishing-data';
import type { Faq, InspectionSlot, SellCarObject } from '@/network/operations/sell';
import { type Action, PrePublishingActionTypes } from '../action-types';
import type { CarId } from '../lists/car-id';

export type ScheduleInspection = {
  adminFee?: number | string;
  successFee?: number | string;
  learnMoreFaqs?: Faq[];
  carObj?: SellCarObject;
};

export type InspectionBooking = {
  date?: string;
  selected_slot?: InspectionSlot;
  slot_id?: string | number;
  address?: string;
  city?: string;
  street_no?: string;
  villa_no?: string;
  parking_type?: string;
  instructions?: string;
  authToken?: string;
};

export type PrePublishingState = {
  isLoading: boolean;
  isApiError: boolean;
  carId: CarId;
  originScreen: string;
  screenName: string;
  prePublishingCarData: PrePublishingCarData;
  scheduleInspection: ScheduleInspection;
  scheduleInspectionBookingData: InspectionBooking;
};

export type PrePublishingAction =
  | Action<'FETCH_PRE_PUBLISHING_CAR_DATA', Partial<PrePublishingState>>
  | Action<
      'UPDATE_PRE_PUBLISHING_AD_DATA',
      Pick<PrePublishingState, 'isLoading' | 'isApiError' | 'carId' | 'prePublishingCarData'>
    >
  | Action<'RESET_PREPUBLISHING_AD_DATA'>
  | Action<'SET_SCHEDULE_INSCPECTION_DATA', ScheduleInspection>
  | Action<'SET_SCHEDULE_INSCPECTION_BOOKING_DATA', InspectionBooking>
  | Action<'SET_PRE_PUBLISH_INSPECTION_DATA', InspectionFindings>;

/**
 * carId 0 means that there is no ad yet; useOpenedAd reads it as undefined. isLoading starts as
 * true, so that hook does not take the empty state for a different draft.
 */
const initialState: PrePublishingState = {
  isLoading: true,
  isApiError: false,
  carId: 0,
  originScreen: '',
  screenName: '',
  prePublishingCarData: {},
  scheduleInspection: {},
  scheduleInspectionBookingData: {},
};

/**
 * Takes just the two findings out of its second argument, so a whole former section can be passed
 * in without its other fields overwriting those of the new ad.
 */
const withFindings = (ad: PrePublishingCarData, { inspection, scratches }: InspectionFindings) => ({
  ...ad,
  reviewAndPublishSection: { ...ad.reviewAndPublishSection, inspection, scratches },
});

export function prePublishing(state = initialState, action: PrePublishingAction): PrePublishingState {
  const section = state.prePublishingCarData.reviewAndPublishSection;

  switch (action.type) {
    case PrePublishingActionTypes.FETCH_PRE_PUBLISHING_CAR_DATA:
      return { ...state, ...action.payload };
    case PrePublishingActionTypes.UPDATE_PRE_PUBLISHING_AD_DATA: {
      const ad = action.payload.prePublishingCarData;
      // A refresh needs the section on both sides: the old one supplies the findings, the new one
      // receives them. Otherwise the payload is dropped as a whole, its loading and error flags
      // included, and the same state object is returned.
      if (!section || !ad.reviewAndPublishSection) return state;
      // The inspection report came with a request of its own, so the refreshed ad lacks it.
      return { ...state, ...action.payload, prePublishingCarData: withFindings(ad, section) };
    }
    case PrePublishingActionTypes.SET_PRE_PUBLISH_INSPECTION_DATA:
      // Findings have no place to go before an ad with a review section is stored, for example
      // right after a reset.
      if (!section) return state;
      return { ...state, prePublishingCarData: withFindings(state.prePublishingCarData, action.payload) };
    case PrePublishingActionTypes.RESET_PREPUBLISHING_AD_DATA:
      // The fee summary opens together with the portal, and may have stored its part already.
      return {
        ...initialState,
        scheduleInspection: state.scheduleInspection,
        scheduleInspectionBookingData: state.scheduleInspectionBookingData,
      };
    case PrePublishingActionTypes.SET_SCHEDULE_INSCPECTION_DATA:
      // Replaces the former object: after { adminFee: 1, successFee: 2 }, a payload of { adminFee:
      // 3 } leaves no successFee.
      return { ...state, scheduleInspection: action.payload };
    case PrePublishingActionTypes.SET_SCHEDULE_INSCPECTION_BOOKING_DATA:
      return { ...state, scheduleInspectionBookingData: action.payload };
    default:
      return state;
  }
}
