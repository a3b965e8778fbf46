/*
 * Reshapes a similar car into a listing and answers two separate questions about loans. One holds
 * a car against the fixed terms of the current edition, the other against the loan set in the
 * shared search manager. Both read their settings at the time of the call, so an answer can change
 * when the edition or the search does.
 */
import { DateHelper } from '@/constants/date-helper';
import { isKSA } from '@/constants/edition';
import { LOAN_TERMS } from '@/constants/loan-terms';
import { getAlgoliaMinYearForFilters, getPriceFilterRangeBasedOnEMI } from '@/helpers/market/finance';
import { formatString, toBoolien } from '@/helpers/numbers';
import { isYes } from '@/helpers/reply-values';
import type { SimilarCarEntry } from '@/network/operations/car-extras';
import type { Flag, Numeric } from '@/network/wire';
import { AlgoliaManager } from '../algolia-manager';
import type { KnownCar } from './known-car';

/**
 * Text without digits, or none at all, gives 0; '12,500 km' gives 12500.
 */
const digitsOf = (text: string | undefined) => Number(String(text ?? '').replace(/\D/g, ''));

/**
 * Keeps undefined apart from 0, so an unknown flag is not taken for a no.
 */
const asFlag = (value: Flag | undefined) => (value === undefined ? undefined : Number(toBoolien(value)));

/** A similar car in the shape of a listing, with which its page can be opened. */
export function createDetailFromSimilar(entry: SimilarCarEntry): KnownCar {
  const { showInspection } = entry;
  // The spread comes first so that the converted fields replace the entry's own text values, such
  // as `mileage`.
  return {
    ...entry,
    carID: Number(entry.id) || 0,
    inspectionID: Number(entry.inspectionId) || 0,
    displayMake: entry.make,
    displayModel: entry.model,
    displayTrim: entry.trim,
    salePrice: digitsOf(entry.price),
    mileage: digitsOf(entry.mileage),
    photos: entry.photo ? [entry.photo] : [],
    city: entry.city === undefined ? undefined : Number(entry.city),
    newCar: isYes(entry.newCar) ? 1 : 0,
    is_sold: asFlag(entry.is_sold),
    showInspection: showInspection === undefined ? undefined : isYes(showInspection) ? '1' : '',
  };
}

/**
 * True as soon as one of the four reasons holds.
 */
export function isBankFinancingNotApplicable(
  price: Numeric | undefined,
  year: Numeric | undefined,
  cashOnly?: Flag,
  monthlyPrice?: Numeric,
) {
  const { oldestAge, lowestPrice } = LOAN_TERMS[isKSA() ? 'ksa' : 'uae'];
  // An unknown price falls back to the limit itself, so it is not too cheap.
  const isTooCheap = (formatString(price) ?? lowestPrice) < lowestPrice;
  // A missing year becomes NaN, which compares as false and so is not too old.
  const isTooOld = Number(year) < DateHelper.getCurrentYear() - oldestAge;
  // Only the number 0 rules a loan out; undefined does not.
  return isTooCheap || isTooOld || toBoolien(cashOnly) || monthlyPrice === 0;
}

/** Whether the loan that the buyer searches with can pay for this car. */
export function isCarInFinancingRange(price: number, year: number) {
  const search = AlgoliaManager.sharedInstance;
  const [lowest, highest] = getPriceFilterRangeBasedOnEMI(
    search.emiSelectedMinValue,
    search.emiSelectedMaxValue,
    search.loanPeriodYears,
    search.interestRate,
    search.downPayment,
  );
  // Both price bounds are inclusive.
  return price >= lowest && price <= highest && year >= getAlgoliaMinYearForFilters(search.loanPeriodYears);
}
