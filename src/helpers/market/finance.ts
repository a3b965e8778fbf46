import { translate } from '@/config/translate';
import { AppConstants } from '@/constants/app-constants';
import { DateHelper } from '@/constants/date-helper';
import { storage } from '@/platform/device/storage';
import { formatPriceRange } from '../amounts';
import { formatNumber } from '../numbers';
import { fillTokens } from '../text';

// Down payments and instalments come in thousands, as the search state holds them. Rates are flat,
// in percent a year.

const LOWEST_DOWN_PAYMENT_SHARE = 0.2;
const SMALLEST_LOAN = 17_000;
const SMALLEST_LOAN_ADVERTISED = 22_000;
const OLDEST_FINANCED_AGE = 10;

/** The monthly instalment as text; nothing for a car too old for a loan of even one year. */
export function calculateEMI(years: number, downPayment: number, price: number, rate: number) {
  if (years <= 0) return undefined;
  const principal = price - downPayment * 1000;
  const interest = principal * (rate / 100) * years;
  return String(formatNumber(Math.round((principal + interest) / (years * 12))));
}

/** The prices that a range of instalments can finance. */
export function getPriceFilterRangeBasedOnEMI(
  lowestEmi: number,
  highestEmi: number,
  years: number,
  rate: number,
  downPayment: number | string,
) {
  return priceRange({ lowestEmi, highestEmi, years, rate, downPayment }, SMALLEST_LOAN);
}

export function getfinanceBottomSheetText(
  years: number,
  downPayment: number | string,
  highestEmi: number,
  rate: number,
  lowestEmi: number,
) {
  const loan = { lowestEmi, highestEmi, years, rate, downPayment };
  const [lowest, highest] = priceRange(loan, SMALLEST_LOAN_ADVERTISED);
  if (lowest > highest) return translate('finance_buys_no_cars');

  return fillTokens(translate('finance_buys_cars'), {
    year: getAlgoliaMinYearForFilters(years),
    prices: formatPriceRange({ from: Math.round(lowest / 1000), to: Math.round(highest / 1000) }, 'sentence'),
  });
}

/** The oldest model year that a loan of this length can buy. */
export function getAlgoliaMinYearForFilters(years: number) {
  return DateHelper.getCurrentYear() - (OLDEST_FINANCED_AGE - 1 - years);
}

/** The longest loan for a car of this model year; 0 or less when there is none. */
export function getLoanPeriodYearsForDetailScreen(modelYear: number) {
  const age = DateHelper.getCurrentYear() - modelYear;
  return Math.min(OLDEST_FINANCED_AGE - age, AppConstants.DEFAULT_LOAN_PERIOD_MAX_YEARS);
}

export function resetFinanceSelectedValues() {
  return storage.multiRemove([AppConstants.EMI_MIN_USER_PREFERENCE, AppConstants.EMI_MAX_USER_PREFERENCE]);
}

type Loan = {
  lowestEmi: number;
  highestEmi: number;
  years: number;
  rate: number;
  downPayment: number | string;
};

function priceRange(loan: Loan, smallestLoan: number): [lowest: number, highest: number] {
  const paidDown = Number(loan.downPayment) * 1000;
  const divider = 1 + (loan.rate / 100) * loan.years;
  const priceFor = (emi: number) => (emi * 1000 * loan.years * 12) / divider + paidDown;

  if (paidDown === 0) return [priceFor(loan.lowestEmi), priceFor(loan.highestEmi)];
  return [
    Math.max(priceFor(loan.lowestEmi), paidDown + smallestLoan),
    Math.min(priceFor(loan.highestEmi), paidDown / LOWEST_DOWN_PAYMENT_SHARE),
  ];
}
