import { isKSA } from '@/constants/edition';
import { getLoanPeriodYearsForDetailScreen, getUsualDownPayment } from '@/helpers/market/finance';
import type { SearchState } from '@/search/search-state';
import type { CalculatorCar } from '../params';

/** The down payment is in thousands, the flat rate in per cent a year. */
export type Loan = { downPayment: number; loanPeriodYears: number; interestRate: number };

type Car = Pick<CalculatorCar, 'salePrice' | 'year' | 'zeroDown'>;

const SMALLEST_LOAN = 20_000;
const KSA_CHEAP_CAR = { below: 22_000, downPayment: 2100 };

/** The loan that the buyer searches with counts for a car that it can pay for. */
export function getFirstLoan(car: Car, search: Pick<SearchState, keyof Loan>, isCarInRange: boolean): Loan {
  const longest = getLoanPeriodYearsForDetailScreen(car.year);
  return {
    downPayment: isCarInRange && !car.zeroDown ? search.downPayment : getUsualDownPayment(car.salePrice),
    loanPeriodYears: isCarInRange ? Math.min(search.loanPeriodYears, longest) : longest,
    interestRate: search.interestRate,
  };
}

/** The slider's last stop, one step past the largest down payment. */
export function getLastDownPayment(salePrice: number) {
  const isCheap = isKSA() && salePrice < KSA_CHEAP_CAR.below;
  const largest = isCheap ? KSA_CHEAP_CAR.downPayment : salePrice - SMALLEST_LOAN;
  return Math.max(Math.floor(largest / 100) + 1, 0) / 10;
}

export function getTotalPayable(salePrice: number, { downPayment, loanPeriodYears, interestRate }: Loan) {
  const financed = salePrice - downPayment * 1000;
  return Math.round(salePrice + (financed * interestRate * loanPeriodYears) / 100);
}
