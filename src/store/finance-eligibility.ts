import { AppConstants } from '@/constants/app-constants';
import type { EligibilityAnswer, EligibilityResult } from '@/network/operations/buyer-actions';
import { storage } from '@/platform/device/storage';

/** How the last finance questionnaire ended, as the device keeps it. */
export type FinanceEligibilityData = {
  /** In seconds. */
  current_time: number;
  answers: EligibilityAnswer[];
  isEligible: boolean;
  /** Empty after a failure. */
  maxEMI: number | '';
  /** The question at which it ended. */
  q_id: string;
};

export async function readEligibility() {
  const outcome = await storage.getObject<FinanceEligibilityData>(AppConstants.FINANCE_ELIGIBILTY_DATA);
  return outcome?.current_time ? outcome : undefined;
}

export const storeEligibility = (outcome: FinanceEligibilityData) =>
  storage.setObject(AppConstants.FINANCE_ELIGIBILTY_DATA, outcome);

/** The outcome as the backend takes it. */
export const toEligibilityResult = (outcome: FinanceEligibilityData): EligibilityResult => ({
  is_success: outcome.isEligible ? '1' : '0',
  emi: outcome.maxEMI,
  q_id: outcome.q_id,
  current_time: outcome.current_time * 1000,
});
