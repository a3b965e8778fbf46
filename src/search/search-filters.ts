import { FirebaseManager } from '@/config/firebase-manager';
import { AppConstants } from '@/constants/app-constants';
import { isKSA } from '@/constants/edition';

/** One of the buyer's own lists, used as a filter. */
export type GroupTag = {
  label: string;
  tagKey: string;
  ids: readonly (string | number)[];
  /** The ids as the index tags its cars: "c-" before each. */
  tags: readonly string[];
};

export const MIN_MILEAGE = AppConstants.MILEAGE_MIN * 1000;
export const MIN_PRICE = AppConstants.PRICE_MIN * 1000;

// At its maximum a range means "and above".
export const MAX_MILEAGE = AppConstants.MILEAGE_MAX * 1000;
export const MAX_PRICE = AppConstants.PRICE_MAX * 1000;

export const getMaxYear = () =>
  Number(FirebaseManager.sharedInstance.remoteConfig.max_year) || AppConstants.YEAR_MAX;

export const getAllCitiesLabel = () => (isKSA() ? 'All cities in KSA' : 'All cities in UAE');

/** What the buyer is looking for; a new one looks for everything. Lists are replaced, never changed. */
export class SearchFilters {
  currentCity: string = getAllCitiesLabel();
  currentCityId: readonly string[] = [];

  yearMinValue: number = AppConstants.YEAR_MIN;
  yearMaxValue: number = getMaxYear();
  mileageMinValue = MIN_MILEAGE;
  mileageMaxValue = MAX_MILEAGE;
  priceMinValue = MIN_PRICE;
  priceMaxValue = MAX_PRICE;

  badges: readonly string[] = [];
  priceGuidanceBadge: readonly string[] = [];
  /** 0 lets cars without any price guidance match the chosen levels too. */
  hasPriceGuidance = 1;

  /** Empty, or an entry of `kFiltersTransmissionNamesArray`. */
  transmissionType = '';
  /** Empty, or an id of `kFiltersSellerType`. */
  sellerType = '';
  carOptions: readonly string[] = [];
  bodyTypes: readonly string[] = [];
  colors: readonly string[] = [];
  colorsIds: readonly number[] = [];
  /** Search clauses, such as "seats>=7". */
  features: readonly string[] = [];
  fuelType: readonly string[] = [];

  /** Lower case: "toyota", "toyota land-cruiser". */
  makeModelTags: readonly string[] = [];
  /** Only the first one counts. */
  groupTags: readonly GroupTag[] = [];
  selectedSearchSuggestion = '';

  isFinanceSelected = false;
  /** The zero-down badge stands for a down payment of 0, and was not chosen as such. */
  isZeroDownByFinance = false;
  loanPeriodYears: number = AppConstants.DEFAULT_LOAN_PERIOD_YEARS;
  // In thousands
  downPayment: number = AppConstants.DEFAULT_DOWN_PAYMENT;
  emiSelectedMinValue: number = AppConstants.DEFAULT_EMI_MIN;
  emiSelectedMaxValue: number = AppConstants.DEFAULT_EMI_MAX;

  isSaved = false;
  alert = false;
}

/** The search manager itself, or a copy of its filters that a screen is editing. */
export type FilterState = SearchFilters & { currentFilters?: string; emiMaxValue?: number };

export const isYearRangeChanged = (filters: SearchFilters) =>
  filters.yearMinValue > AppConstants.YEAR_MIN || filters.yearMaxValue < getMaxYear();

export const isMileageRangeChanged = (filters: SearchFilters) =>
  filters.mileageMinValue > MIN_MILEAGE || filters.mileageMaxValue < MAX_MILEAGE;

export const isPriceRangeChanged = (filters: SearchFilters) =>
  filters.priceMinValue > MIN_PRICE || filters.priceMaxValue < MAX_PRICE;

/** The terms that every buyer starts with, amounts in thousands. */
export type FinanceTerms = Record<
  'emiMinValue' | 'emiMaxValue' | 'downPaymentDefaultValue' | 'loanPeriodYearsDefaultValue',
  number
>;

export const isInstalmentChanged = (filters: SearchFilters, usual: FinanceTerms) =>
  filters.emiSelectedMinValue !== usual.emiMinValue || filters.emiSelectedMaxValue !== usual.emiMaxValue;

export const isDownPaymentChanged = (filters: SearchFilters, usual: FinanceTerms) =>
  filters.downPayment !== usual.downPaymentDefaultValue;

export const isLoanPeriodChanged = (filters: SearchFilters, usual: FinanceTerms) =>
  filters.loanPeriodYears !== usual.loanPeriodYearsDefaultValue;

/** False when a tag is a bare whole number, such as a year: no alert can be made of that. */
export function checkForNumberAlgoliaSearch({ makeModelTags }: Pick<SearchFilters, 'makeModelTags'>) {
  return !makeModelTags.some((tag) => Number(tag) === Number.parseInt(tag, 10));
}

export function getColorIdsFromColors(colors: readonly string[]): number[] {
  return AppConstants.kFilterScreenColorsArray
    .filter(({ color }) => colors.includes(color))
    .map(({ id }) => id);
}
