import { formatNumber } from '@/helpers/numbers';
import type { EligibilityInfo } from '@/store/slices/explore';

/** `highestEmi` is in thousands, `maxEMI` in units of the currency. */
export function getEligibilityHint({ eligibleForFinance, maxEMI }: EligibilityInfo, highestEmi: number) {
  if (!eligibleForFinance) return 'Consider cash instead';
  const limit = Number(maxEMI) / 1000;
  return limit > 0 && highestEmi > limit ? 'You might not qualify' : '';
}

export function describeEligibility({ eligibleForFinance, maxEMI }: EligibilityInfo) {
  if (!eligibleForFinance) return 'You might be ineligible for finance : (';
  return Number(maxEMI)
    ? `Max EMI you might qualify for: AED ${formatNumber(maxEMI)}`
    : 'Get finance pre-approval';
}
