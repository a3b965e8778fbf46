import { AppConstants } from '@/constants/app-constants';

const FILTER_FIELDS = [
  'currentCity',
  'currentCityId',
  'yearMinValue',
  'yearMaxValue',
  'mileageMinValue',
  'mileageMaxValue',
  'priceMinValue',
  'priceMaxValue',
  'badges',
  'priceGuidanceBadge',
  'hasPriceGuidance',
  'transmissionType',
  'sellerType',
  'bodyTypes',
  'carOptions',
  'fuelType',
  'colors',
  'colorsIds',
  'features',
  'makeModelTags',
  'groupTags',
  'isFinanceSelected',
  'loanPeriodYears',
  'downPayment',
  'emiSelectedMinValue',
  'emiSelectedMaxValue',
  'alert',
  'isSaved',
] as const;

export type FilterField = (typeof FILTER_FIELDS)[number];

/** A snapshot of the fields by which two searches are compared. */
export function getAlgoliaObject<Search extends Partial<Record<FilterField, unknown>>>(search: Search) {
  return Object.fromEntries(FILTER_FIELDS.map((field) => [field, search[field]])) as Pick<
    Search,
    FilterField
  >;
}

/** False when a tag is a bare whole number, such as a year: no alert can be made of that. */
export function checkForNumberAlgoliaSearch({ makeModelTags }: { makeModelTags: readonly string[] }) {
  return !makeModelTags.some((tag) => Number(tag) === Number.parseInt(tag, 10));
}

export function getColorIdsFromColors(colors: readonly string[]): number[] {
  return AppConstants.kFilterScreenColorsArray
    .filter(({ color }) => colors.includes(color))
    .map(({ id }) => id);
}
