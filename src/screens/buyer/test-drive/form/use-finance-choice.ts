/*
 * Holds the buyer's choice between cash and finance and works out whether the car's instalment is
 * beyond them. Eligibility comes from the store and the loan from the car's data; together they
 * give the shortfall that the form can show. From there the buyer can name a down payment, switch
 * to cash, retake the questionnaire or browse cars within the instalment.
 */
import { useState } from 'react';
import { isFinanceEnabled } from '@/components/layout/region-based-access';
import { AppConstants } from '@/constants/app-constants';
import { appScreens } from '@/constants/app-screens';
import { NavigationService } from '@/navigation/navigation-service';
import { AlgoliaManager } from '@/search/algolia-manager';
import type { TestDriveParams } from '@/search/car/buyer-action-params';
import { isBankFinancingNotApplicable } from '@/search/car/car-detail-helper';
import { storeFinanceChoices } from '@/search/finance-preferences';
import { useAppSelector } from '@/store/hooks';
import type { PaymentMode } from '../../parts/payment-buttons';
import { checkForFinanceAvailability, loanFor } from './finance-check';

export type FinanceChoiceState = ReturnType<typeof useFinanceChoice>;

/** Makes the search one for all cars within the instalment, on the buyer's own terms. */
async function searchWithin(maxEMI: number) {
  const search = AlgoliaManager.sharedInstance;
  // The buyer's present terms are handed back unchanged, so that only the upper limit of the
  // instalment differs.
  const { loanPeriodYears, downPayment, emiSelectedMinValue } = search;
  // The search counts instalments in thousands: a `maxEMI` of 1500 is stored as 1.5.
  await storeFinanceChoices({
    loanPeriodYears,
    downPayment,
    emiSelectedMinValue,
    emiSelectedMaxValue: maxEMI / 1000,
  });
  // The order matters: old filters are cleared first, then finance is switched on, and only then
  // are the filters added.
  await search.clearFilters();
  search.isFinanceSelected = true;
  search.addFilters();
}

/** Cash or finance. It follows the store, so a questionnaire taken anew shows on the way back. */
export function useFinanceChoice(params: TestDriveParams) {
  const { salePrice, year, cashOnly, financeMode } = params.data;
  const maxEMI = useAppSelector((state) => state.explore.maxEMI);
  const eligibleForFinance = useAppSelector((state) => state.explore.eligibleForFinance);
  const isFinanceUnavailable = isBankFinancingNotApplicable(salePrice, year, cashOnly, params.monthlyPrice);
  // Only the first render reads this starting value; afterwards the mode changes through
  // `setPaymentMode` or `switchToCash`.
  const [paymentMode, setPaymentMode] = useState<PaymentMode>(
    financeMode && !isFinanceUnavailable ? 'finance' : 'cash',
  );
  const [downPaymentPaying, setDownPaymentPaying] = useState<number>();

  const loan = loanFor(params.data);
  // Once a down payment is set, even one of 0, the shortfall is no longer worked out. Paying cash
  // has the same effect.
  const isInQuestion = isFinanceEnabled() && paymentMode === 'finance' && downPaymentPaying === undefined;
  const shortfall = isInQuestion
    ? checkForFinanceAvailability({ maxEMI, eligibleForFinance }, loan)
    : undefined;

  return {
    paymentMode,
    setPaymentMode,
    isFinanceUnavailable,
    downPaymentPaying,
    shortfall,
    currentCarEMI: loan.carEMI,
    handleDownpayment: setDownPaymentPaying,
    switchToCash: () => setPaymentMode('cash'),
    recheck: () =>
      NavigationService.navigate(appScreens.eligibility_criteria, {
        from: AppConstants.BOOK_TEST_DRIVE_SCREEN,
        source: 'EMI calculator',
      }),
    async navigateToListing() {
      // Awaited before leaving, so the listing opens with the new filters already in place.
      await searchWithin(Number(maxEMI));
      // Emptying the stack first means that going back from the listing does not return to this
      // form.
      NavigationService.popToTop();
      NavigationService.navigate(appScreens.browse, { isFiltersSelected: true, REFRESH_FILTERS: 1 });
    },
  };
}
