import { AppConstants } from '@/constants/app-constants';
import { isKSA } from '@/constants/edition';
import { lookup } from '@/constants/lookup';
import { toggled } from '@/helpers/collections';
import type { FilterList } from '@/platform/services/search-client';
import {
  isMileageRangeChanged,
  isPriceRangeChanged,
  isYearRangeChanged,
  MAX_MILEAGE,
  MAX_PRICE,
  MIN_PRICE,
  type SearchFilters,
} from './search-filters';

// The `…Clauses` functions give clauses of the filter string, which are joined with AND.
// In that string OR binds tighter than AND, so alternatives need no brackets.

const badgeFilterClauses = lookup({
  topCondition: 'top_condition=1',
  hotDeal: 'hottestDeal=1',
  negotiable: 'negotiable=1',
  urgentSale: 'urgent_sales=1',
  priceDropped: 'price_dropped=1',
  zeroDownPayment: 'zero_downpayment=1',
});

const priceGuidanceFilterClauses = lookup({
  greatDeal: 'great_deal=1',
  goodDeal: 'good_deal=1',
  fairDeal: 'fair_deal=1',
  priceyDeal: 'pricey_deal=1',
});

/** The other features are numeric filters. */
const FACET_FEATURES = ['roofType:Sunroof', 'manufacturerWarranty:1', 'serviceContract:1'];

export const GCC_SPECS = 'GCCspecs=1';
/** In the KSA edition these count as GCC specifications too. */
export const KSA_SPECS = 'GCCspecs=6';

const LOWEST_INSTALMENT = 100;
const HIGHEST_BOUNDED_INSTALMENT = 9999;

/** Rounded first, or 1.005 thousand would come out as 1004. */
const fromThousands = (thousands: number) => Math.trunc(Number((thousands * 1000).toFixed(6)));

/** In finance mode the down payment decides about the zero-down badge, and the price is no filter. */
export function applyFinanceMode(filters: SearchFilters) {
  const { ZERO_DOWN_BADGE } = AppConstants;
  const isZeroDown = filters.downPayment === 0;
  const hasBadge = filters.badges.includes(ZERO_DOWN_BADGE);
  if (isZeroDown !== hasBadge) filters.badges = toggled(filters.badges, ZERO_DOWN_BADGE);
  filters.isZeroDownByFinance = isZeroDown && (filters.isZeroDownByFinance || !hasBadge);
  filters.priceMinValue = MIN_PRICE;
  filters.priceMaxValue = MAX_PRICE;
}

/** Takes out what finance mode has put in. A badge that the buyer chose himself stays. */
export function leaveFinanceMode({ badges, isZeroDownByFinance }: SearchFilters): Partial<SearchFilters> {
  const others = badges.filter((badge) => badge !== AppConstants.ZERO_DOWN_BADGE);
  return {
    isFinanceSelected: false,
    isZeroDownByFinance: false,
    badges: isZeroDownByFinance ? others : badges,
  };
}

export function financeClauses(filters: SearchFilters, emiMaxValue: number): string[] {
  if (!filters.isFinanceSelected) return [];
  const { emiSelectedMinValue, emiSelectedMaxValue } = filters;
  const highest = fromThousands(emiSelectedMaxValue);
  const isBounded = emiSelectedMaxValue !== emiMaxValue && highest <= HIGHEST_BOUNDED_INSTALMENT;
  return [
    ` monthly_price>${fromThousands(emiSelectedMinValue) || LOWEST_INSTALMENT}`,
    ...(isBounded ? [`monthly_price<=${highest}`] : []),
    'cashOnly = 0',
  ];
}

function rangeClause(attribute: string, min: number, max: number, openEnd?: number) {
  return max === openEnd ? `${attribute}>=${min}` : `${attribute}:${min} TO ${max}`;
}

export const yearClauses = (filters: SearchFilters) =>
  isYearRangeChanged(filters) ? [rangeClause('year', filters.yearMinValue, filters.yearMaxValue)] : [];

export const mileageClauses = (filters: SearchFilters) =>
  isMileageRangeChanged(filters)
    ? [rangeClause('mileage', filters.mileageMinValue, filters.mileageMaxValue, MAX_MILEAGE)]
    : [];

export const priceClauses = (filters: SearchFilters) =>
  isPriceRangeChanged(filters)
    ? [rangeClause('salePrice', filters.priceMinValue, filters.priceMaxValue, MAX_PRICE)]
    : [];

const anyOf = (clauses: string[]) => (clauses.length > 0 ? [clauses.join(' OR ')] : []);

export function badgeClauses({ badges }: SearchFilters) {
  const clauses = badges.flatMap((badge) => badgeFilterClauses[badge] ?? []);
  return anyOf(clauses.map((clause, position) => (position === 0 ? clause : `(${clause})`)));
}

export function fuelTypeClauses({ fuelType }: SearchFilters) {
  // A name may come from a link, and more than a word could add clauses of its own.
  const names = fuelType.filter((name) => /^\w+$/.test(name));
  return anyOf(names.map((name) => `fuelType:${name}`));
}

export function priceGuidanceClauses({ priceGuidanceBadge, hasPriceGuidance }: SearchFilters) {
  const clauses = priceGuidanceBadge.flatMap((level) => priceGuidanceFilterClauses[level] ?? []);
  if (clauses.length > 0 && hasPriceGuidance === 0) clauses.push('hasPriceGuidance=0');
  return anyOf(clauses).map((clause) => `(${clause})`);
}

// A list within a list of filters is one of its values. An empty one is no constraint.

export const oneOf = (attribute: string, values: readonly string[]) =>
  values.map((value) => `${attribute}:${value}`);

export function transmissionFacet({ transmissionType }: SearchFilters) {
  const name = AppConstants.kUrlTransmissionNameArray[transmissionType];
  return name ? [`transmissionType:${name}`] : [];
}

export const featureFacets = ({ features }: SearchFilters) =>
  FACET_FEATURES.filter((feature) => features.includes(feature));

export function featureNumbers({ features }: SearchFilters): FilterList {
  const eitherSpecs = isKSA() && features.includes(GCC_SPECS) ? [GCC_SPECS, KSA_SPECS] : [];
  return [
    ...features.filter((feature) => !FACET_FEATURES.includes(feature) && !eitherSpecs.includes(feature)),
    eitherSpecs,
  ];
}

export function dealerFacet({ sellerType }: SearchFilters) {
  if (!(Number(sellerType) >= 1)) return [];
  return [`dealer_category:${Number(sellerType) === 1 ? 'simple' : 'certified_pre_owned'}`];
}

/** In KSA a search for Gulf specifications takes in the Saudi ones. */
export function completeSpecs(features: readonly string[]) {
  const lacksSaudiSpecs = isKSA() && features.includes(GCC_SPECS) && !features.includes(KSA_SPECS);
  return lacksSaudiSpecs ? [...features, KSA_SPECS] : features;
}
