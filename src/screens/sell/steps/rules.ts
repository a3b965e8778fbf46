/*
 * Says which screen follows a step of the sell flow, and under which label, from what is already
 * verified for the ad.
 */
import { appScreens } from '@/constants/app-screens';
import type { AdOtherDetails } from '@/network/operations/seller-portal-data';

const STEPS = {
  history: { route: appScreens.service_history, label: 'Service history' },
  contract: { route: appScreens.service_contract, label: 'Service contract' },
  availability: { route: appScreens.test_drive_availability_screen, label: 'Availability' },
  warranty: { route: appScreens.manufacturer_warranty_screen, label: 'Warranty' },
  review: { route: appScreens.review_and_publish_ad_screen, label: 'Review & Publish ad' },
};

/**
 * It takes the ad's details because the same step can lead to different screens as proofs get
 * verified.
 */
export type NextStep = (details: AdOtherDetails) => (typeof STEPS)[keyof typeof STEPS];

// A step whose proof is verified is passed over.

export const afterContract: NextStep = () => STEPS.availability;

export const afterHistory: NextStep = (details) =>
  details.serviceContractVerified ? afterContract(details) : STEPS.contract;

/**
 * The rules chain, so proofs verified in a row are all passed over: with history and contract both
 * verified, the photos lead to afterHistory, then afterContract, and so to Availability.
 */
export const afterPhotos: NextStep = (details) =>
  details.serviceHistoryVerified ? afterHistory(details) : STEPS.history;

export const afterWarranty: NextStep = () => STEPS.review;

export const afterLoan: NextStep = (details) =>
  details.warrantyVerified ? afterWarranty(details) : STEPS.warranty;
