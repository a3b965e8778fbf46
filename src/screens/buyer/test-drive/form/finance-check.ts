import {
  getLoanPeriodYearsForDetailScreen,
  getUsualDownPayment,
  instalmentOf,
} from '@/helpers/market/finance';
import { multipleOfCloses } from '@/helpers/numbers';
import { AlgoliaManager } from '@/search/algolia-manager';
import type { TestDriveParams } from '@/search/car/buyer-action-params';
import { isCarInFinancingRange } from '@/search/car/car-detail-helper';
import type { EligibilityInfo } from '@/store/slices/explore';

export type CarLoan = {
  salePrice: number;
  /** Over the longest loan that the car's age allows, as on its page. */
  carEMI: number;
  /** What the needed down payment is reckoned over. */
  years: number;
};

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

/** With the down payment that the buyer has chosen for this car or for the search, else with the usual one. */
export function loanFor({ salePrice, year, selectedDownPayment }: TestDriveParams['data']): CarLoan {
  const search = AlgoliaManager.sharedInstance;
  const longest = getLoanPeriodYearsForDetailScreen(year);
  const isSearched =
    selectedDownPayment === undefined &&
    search.hasChosenDownPayment() &&
    isCarInFinancingRange(salePrice, year);

  const years = isSearched ? Math.min(search.loanPeriodYears, longest) : longest;
  const usual = getUsualDownPayment(salePrice);
  const downPayment = isSearched ? search.downPayment : Number(selectedDownPayment ?? usual);
  const carEMI = instalmentOf(longest, downPayment, salePrice, search.interestRate) ?? 0;
  return { salePrice, carEMI, years };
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
