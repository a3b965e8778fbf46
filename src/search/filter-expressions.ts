import { AppConstants } from '@/constants/app-constants';
import { isKSA } from '@/constants/edition';
import { lookup } from '@/constants/lookup';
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

// The `…Part` functions return what is appended to the filter string, or "".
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

const and = (clauses: string) => clauses && ` AND ${clauses}`;

/** Rounded first, or 1.005 thousand would come out as 1004. */
const fromThousands = (thousands: number) => Math.trunc(Number((thousands * 1000).toFixed(6)));

/** In finance mode the down payment decides about the zero-down badge, and the price is no filter. */
export function applyFinanceMode(filters: SearchFilters) {
  const { ZERO_DOWN_BADGE } = AppConstants;
  const isZeroDown = filters.downPayment === 0;
  if (isZeroDown !== filters.badges.includes(ZERO_DOWN_BADGE)) {
    const others = filters.badges.filter((badge) => badge !== ZERO_DOWN_BADGE);
    filters.badges = isZeroDown ? [...others, ZERO_DOWN_BADGE] : others;
  }
  filters.priceMinValue = MIN_PRICE;
  filters.priceMaxValue = MAX_PRICE;
}

function financeClauses({ emiSelectedMinValue, emiSelectedMaxValue }: SearchFilters, emiMaxValue: number) {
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

export function sliderPart(filters: SearchFilters, emiMaxValue: number): string {
  const clauses = filters.isFinanceSelected ? financeClauses(filters, emiMaxValue) : [];
  if (isYearRangeChanged(filters)) {
    clauses.push(rangeClause('year', filters.yearMinValue, filters.yearMaxValue));
  }
  if (isMileageRangeChanged(filters)) {
    clauses.push(rangeClause('mileage', filters.mileageMinValue, filters.mileageMaxValue, MAX_MILEAGE));
  }
  if (isPriceRangeChanged(filters)) {
    clauses.push(rangeClause('salePrice', filters.priceMinValue, filters.priceMaxValue, MAX_PRICE));
  }
  return and(clauses.join(' AND '));
}

export function badgesPart({ badges }: SearchFilters): string {
  const clauses = badges.flatMap((badge) => badgeFilterClauses[badge] ?? []);
  return and(clauses.map((clause, position) => (position === 0 ? clause : `(${clause})`)).join(' OR '));
}

export function fuelTypePart({ fuelType }: SearchFilters): string {
  // A name may come from a link, and more than a word could add clauses of its own.
  const names = fuelType.filter((name) => /^\w+$/.test(name));
  return and(names.map((name) => `fuelType:${name}`).join(' OR '));
}

export function priceGuidancePart({ priceGuidanceBadge, hasPriceGuidance }: SearchFilters): string {
  const clauses = priceGuidanceBadge.flatMap((level) => priceGuidanceFilterClauses[level] ?? []);
  if (clauses.length === 0) return '';
  if (hasPriceGuidance === 0) clauses.push('hasPriceGuidance=0');
  return and(`(${clauses.join(' OR ')})`);
}

export function facetFiltersOf(filters: SearchFilters): FilterList {
  const anyOf = (attribute: string, values: readonly string[]) =>
    values.map((value) => `${attribute}:${value}`);
  const transmission = AppConstants.kUrlTransmissionNameArray[filters.transmissionType];
  const sellerType = Number(filters.sellerType);
  const dealerCategory = sellerType === 1 ? 'simple' : 'certified_pre_owned';

  return [
    anyOf('carOption', filters.carOptions),
    anyOf('bodyType', filters.bodyTypes),
    anyOf('colorPaint', filters.colors),
    transmission ? `transmissionType:${transmission}` : '',
    ...FACET_FEATURES.filter((feature) => filters.features.includes(feature)),
    sellerType >= 1 ? `dealer_category:${dealerCategory}` : '',
    anyOf('city', filters.currentCityId),
  ].filter((entry) => entry.length > 0);
}

export function numericFiltersOf({ features, sellerType }: SearchFilters, countryId: string): FilterList {
  const eitherSpecs = isKSA() && features.includes(GCC_SPECS) ? [GCC_SPECS, KSA_SPECS] : [];
  return [
    ...features.filter((feature) => !FACET_FEATURES.includes(feature) && !eitherSpecs.includes(feature)),
    eitherSpecs,
    sellerType === '0' ? 'certified_dealer_id=0' : '',
    `country_id=${countryId}`,
  ].filter((entry) => entry.length > 0);
}

/** An empty inner list is no constraint. */
export function tagFiltersOf({ makeModelTags, groupTags }: SearchFilters): FilterList {
  return [makeModelTags.map((tag) => tag.toLowerCase().replace('-', ' ')), [...(groupTags[0]?.tags ?? [])]];
}
