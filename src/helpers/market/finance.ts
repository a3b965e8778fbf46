import { translate } from '@/config/translate';
import { AppConstants } from '@/constants/app-constants';
import { DateHelper } from '@/constants/date-helper';
import { isKSA } from '@/constants/edition';
import { LOAN_ENDS_AT_AGE, LOAN_TERMS, LONGEST_LOAN_YEARS } from '@/constants/loan-terms';
import { storage } from '@/platform/device/storage';
import { formatPriceRange, formatThousands } from '../amounts';
import { formatNumber } from '../numbers';
import { fillTokens } from '../text';

// Down payments and instalments come in thousands, as the search state holds them. Rates are flat,
// in percent a year.

const LOWEST_DOWN_PAYMENT_SHARE = 0.2;
const SMALLEST_LOAN = 17_000;
const SMALLEST_LOAN_ADVERTISED = 22_000;

/** Nothing for a car too old for a loan of even one year. */
export function instalmentOf(years: number, downPayment: number, price: number, rate: number) {
  if (years <= 0) return undefined;
  const principal = price - downPayment * 1000;
  const interest = principal * (rate / 100) * years;
  return Math.round((principal + interest) / (years * 12));
}

/** The same as text. */
export function calculateEMI(...loan: Parameters<typeof instalmentOf>) {
  const instalment = instalmentOf(...loan);
  return instalment === undefined ? undefined : String(formatNumber(instalment));
}

/** What banks usually ask for, in thousands. */
export const getUsualDownPayment = (price: number) =>
  (price * LOAN_TERMS[isKSA() ? 'ksa' : 'uae'].usualDownPayment) / 1000;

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

type Selection = [
  years: number,
  downPayment: number | string,
  highestEmi: number,
  rate: number,
  lowestEmi: number,
];

function advertisedPrices(...[years, downPayment, highestEmi, rate, lowestEmi]: Selection) {
  return priceRange({ lowestEmi, highestEmi, years, rate, downPayment }, SMALLEST_LOAN_ADVERTISED);
}

export function buysAnyCar(...selection: Selection) {
  const [lowest, highest] = advertisedPrices(...selection);
  return lowest <= highest;
}

export function getfinanceBottomSheetText(...selection: Selection) {
  const [years, downPayment] = selection;
  const [lowest, highest] = advertisedPrices(...selection);
  if (lowest > highest) return translate('finance_buys_no_cars');

  const terms = Number(downPayment)
    ? fillTokens(translate('finance_with_down_payment'), { amount: formatThousands(downPayment) })
    : translate('finance_without_down_payment');
  return fillTokens(translate('finance_buys_cars'), {
    terms,
    year: getAlgoliaMinYearForFilters(years),
    prices: formatPriceRange({ from: Math.round(lowest / 1000), to: Math.round(highest / 1000) }, 'sentence'),
  });
}

/** The oldest model year that a loan of this length can buy. */
export function getAlgoliaMinYearForFilters(years: number) {
  return DateHelper.getCurrentYear() - (LOAN_ENDS_AT_AGE - 1 - years);
}

/** The longest loan for a car of this model year; 0 or less when there is none. */
export function getLoanPeriodYearsForDetailScreen(modelYear: number) {
  const age = DateHelper.getCurrentYear() - modelYear;
  return Math.min(LOAN_ENDS_AT_AGE - age, LONGEST_LOAN_YEARS);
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
