/*
 * Joins two fields of the explore slice into the object that the eligibility texts take.
 */
import { useAppSelector } from '@/store/hooks';
import type { EligibilityInfo } from '@/store/slices/explore';

/** The last outcome of the finance questionnaire. */
export function useEligibility(): EligibilityInfo {
  const eligibleForFinance = useAppSelector((state) => state.explore.eligibleForFinance);
  const maxEMI = useAppSelector((state) => state.explore.maxEMI);
  // A new object on each render: don't compare it by identity.
  return { eligibleForFinance, maxEMI };
}
