import { getLoanPeriodYearsForDetailScreen } from '@/helpers/market/finance';
import { multipleOfCloses } from '@/helpers/numbers';
import { AlgoliaManager } from '@/search/algolia-manager';
import type { TestDriveParams } from '@/search/car/buyer-action-params';
import { isCarInFinancingRange } from '@/search/car/car-detail-helper';
import type { EligibilityInfo } from '@/store/slices/explore';

export type CarLoan = { salePrice: number; carEMI: number; years: number };

/** Why the buyer does not pre-qualify: the questionnaire failed, or the car's instalment is too high. */
export type Shortfall =
  | { isEligible: false }
  | {
      isEligible: true;
      maxEMI: number;
      /** What brings the instalment down to `maxEMI`, raised to the next hundred. */
      downPayment: number;
    };

/** Flat, whatever rate is configured. */
const YEARLY_RATE = 0.035;

/** On the terms that the buyer searches with if those can buy the car, else on the usual ones. */
export function loanFor({ data: { salePrice, year }, textGenerator }: TestDriveParams): CarLoan {
  const inRange = isCarInFinancingRange(salePrice, year);
  const instalment = inRange ? textGenerator.emiText() : textGenerator.emiTextWithDefaultValues();
  return {
    salePrice,
    carEMI: Number(instalment.replaceAll(',', '').match(/\d+/)?.[0] ?? 0),
    years: inRange ? AlgoliaManager.sharedInstance.loanPeriodYears : getLoanPeriodYearsForDetailScreen(year),
  };
}

/** Nothing for a buyer who pre-qualifies, or who never took the questionnaire. */
export function checkForFinanceAvailability(
  { eligibleForFinance, maxEMI: outcome }: EligibilityInfo,
  { salePrice, carEMI, years }: CarLoan,
): Shortfall | undefined {
  if (!eligibleForFinance) return { isEligible: false };
  const maxEMI = Number(outcome);
  if (!maxEMI || maxEMI > carEMI) return undefined;

  const largestLoan = (maxEMI * years * 12) / (1 + YEARLY_RATE * years);
  const needed = Math.max(0, Math.trunc(salePrice - largestLoan));
  return { isEligible: true, maxEMI, downPayment: multipleOfCloses(needed, 100) };
}
