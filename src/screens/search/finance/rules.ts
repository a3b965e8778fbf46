/*
 * Turns an eligibility outcome into two texts: a label for the finance row, and a hint for the
 * amount being looked at.
 */
import { translate } from '@/config/translate';
import { translateWithAmounts } from '@/helpers/amounts';
import type { EligibilityInfo } from '@/store/slices/explore';

/** `highestEmi` is in thousands, `maxEMI` in units of the currency. */
export function getEligibilityHint({ eligibleForFinance, maxEMI }: EligibilityInfo, highestEmi: number) {
  if (!eligibleForFinance) return translate('finance_consider_cash');
  // 2500 becomes 2.5, so 2.6 is over the limit. A `maxEMI` of 0 sets no limit.
  const limit = Number(maxEMI) / 1000;
  return limit > 0 && highestEmi > limit ? translate('finance_might_not_qualify') : '';
}

export function describeEligibility({ eligibleForFinance, maxEMI }: EligibilityInfo) {
  if (!eligibleForFinance) return translate('finance_ineligible');
  return Number(maxEMI)
    ? translateWithAmounts('elibigible_for_finance_label1', { price: maxEMI })
    : translate('finance_pre_approval');
}
