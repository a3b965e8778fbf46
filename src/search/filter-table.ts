/*
 * Describes every field of the search in one table, from which queries, filter counts, comparisons
 * and alerts are worked out. A row says how its field is counted, what it adds to a query, and how
 * it goes into an alert and comes back; null means that it has no part in that. The record type
 * demands a row for each key of `SearchFilters`, so a new field without one does not compile. Some
 * rows depend on each other: the ends of a range share one clause, and finance mode decides
 * whether the instalment or the price rows fill an alert's price limits.
 */
import { AppConstants } from '@/constants/app-constants';
import { toBoolien } from '@/helpers/numbers';
import { capitalizeFirstLetter, makeTitleCase } from '@/helpers/text';
import type { AlertCriteria } from '@/network/operations/alerts';
import type { FilterList } from '@/platform/services/search-client';
import {
  cityOf,
  isMonthly,
  monthlyAmount,
  type ReadableAlert,
  tagsOf,
  wholeNumber,
} from './alerts/alert-values';
import {
  badgeClauses,
  completeSpecs,
  dealerFacet,
  featureFacets,
  featureNumbers,
  financeClauses,
  fuelTypeClauses,
  mileageClauses,
  oneOf,
  priceClauses,
  priceGuidanceClauses,
  transmissionFacet,
  yearClauses,
} from './filter-expressions';
import type { SavedSearch } from './saved-search';
import {
  type FinanceTerms,
  getMaxYear,
  isDownPaymentChanged,
  isInstalmentChanged,
  isLoanPeriodChanged,
  isMileageRangeChanged,
  isPriceRangeChanged,
  isYearRangeChanged,
  MAX_MILEAGE,
  MAX_PRICE,
  MIN_MILEAGE,
  MIN_PRICE,
  type SearchFilters,
} from './search-filters';

/**
 * Names of the fields whose value has a length, that is lists and texts. The others map to
 * `never`, which drops out of the union, so `filled` can read `length` without a check.
 */
type ListField = {
  [Name in keyof SearchFilters]: SearchFilters[Name] extends { length: number } ? Name : never;
}[keyof SearchFilters];

/** Filters are counted by kind: both ends of a range are one. */
export type FilterKind =
  ListField | 'year' | 'mileage' | 'price' | 'instalment' | 'downPayment' | 'loanPeriod';

type FilterField = {
  /** What it is counted as, and when. */
  filter: {
    /**
     * Fields with the same kind count once, because the kinds are gathered in a set.
     */
    kind: FilterKind;
    isSet: (filters: SearchFilters, usual: FinanceTerms) => boolean;
  } | null;
  /** What it adds to a query for cars. */
  query: {
    /**
     * Parts of the filter string, joined with AND. `emiMaxValue` is the top of the instalment
     * range; a selection that reaches it is searched without an upper limit.
     */
    clauses?: (filters: SearchFilters, emiMaxValue: number) => string[];
    /**
     * An inner list holds alternatives, while the outer entries must all match. Empty inner lists
     * are dropped before the search.
     */
    facets?: (filters: SearchFilters) => FilterList;
    numbers?: (filters: SearchFilters) => FilterList;
    tags?: (filters: SearchFilters) => FilterList;
  } | null;
  /** Whether searches that differ in it are different searches. */
  isCompared: boolean;
  /** What an alert holds of it. */
  toAlert: ((filters: SearchFilters, nameOf: (tag: string) => string) => Partial<AlertCriteria>) | null;
  /** How it is read back from one. */
  fromAlert: ((alert: ReadableAlert) => SavedSearch) | null;
};

const { YEAR_MIN, ZERO_DOWN_BADGE, DEFAULT_DOWN_PAYMENT, DEFAULT_EMI_MIN, DEFAULT_EMI_MAX } = AppConstants;

/** A list or a text filters unless it is empty. */
const filled = (name: ListField, kind: FilterKind = name) => ({
  kind,
  // `kind` does not affect what is measured. That lets `colorsIds` be tested by its own length and
  // still count as "colors".
  isSet: (filters: SearchFilters) => filters[name].length > 0,
});

/**
 * This and the next three are shared by the two rows of a range, so changing both ends still
 * counts as one filter.
 */
const year = { kind: 'year', isSet: isYearRangeChanged } as const;
const mileage = { kind: 'mileage', isSet: isMileageRangeChanged } as const;
const price = { kind: 'price', isSet: isPriceRangeChanged } as const;
const instalment = {
  kind: 'instalment',
  // Outside finance mode a changed instalment is kept but not counted.
  isSet: (filters: SearchFilters, usual: FinanceTerms) =>
    filters.isFinanceSelected && isInstalmentChanged(filters, usual),
} as const;

/**
 * Everything that the app must know about a field of the search. With its row here a new one is counted,
 * searched for, compared, and carried by alerts.
 */
export const filterTable: Record<keyof SearchFilters, FilterField> = {
  isFinanceSelected: {
    filter: null,
    query: { clauses: financeClauses },
    isCompared: true,
    // Tells the reader of the alert whether `minPrice` and `maxPrice` are instalments or prices.
    toAlert: ({ isFinanceSelected }) => ({ monthlyPrice: isFinanceSelected ? 1 : 0 }),
    fromAlert: (alert) => ({ isFinanceSelected: isMonthly(alert) }),
  },
  isZeroDownByFinance: {
    filter: null,
    query: null,
    isCompared: false,
    toAlert: null,
    // In a monthly alert the zero-down badge is taken as put in by finance mode, so leaving that
    // mode removes it again.
    fromAlert: (alert) => ({
      isZeroDownByFinance: isMonthly(alert) && Boolean(alert.sellerBadges?.includes(ZERO_DOWN_BADGE)),
    }),
  },
  emiSelectedMinValue: {
    filter: instalment,
    query: null,
    isCompared: true,
    // Selected in thousands, stored in whole units: 1.5 becomes 1500. Rounding matters, as 1.005
    // times 1000 falls just short of 1005. Outside finance mode nothing is returned, since
    // `priceMinValue` fills the same alert field then.
    toAlert: ({ isFinanceSelected, emiSelectedMinValue }) =>
      isFinanceSelected ? { minPrice: Math.round(emiSelectedMinValue * 1000) } : {},
    // An alert about prices gives false here and an amount of 0 is falsy, so both end at the
    // default.
    fromAlert: (alert) => ({
      emiSelectedMinValue: (isMonthly(alert) && monthlyAmount(alert.minPrice)) || DEFAULT_EMI_MIN,
    }),
  },
  emiSelectedMaxValue: {
    filter: instalment,
    query: null,
    isCompared: true,
    toAlert: ({ isFinanceSelected, emiSelectedMaxValue }) =>
      isFinanceSelected ? { maxPrice: Math.round(emiSelectedMaxValue * 1000) } : {},
    fromAlert: (alert) => ({
      emiSelectedMaxValue: (isMonthly(alert) && monthlyAmount(alert.maxPrice)) || DEFAULT_EMI_MAX,
    }),
  },
  downPayment: {
    filter: {
      kind: 'downPayment',
      // Compared with the usual terms passed in, not with a fixed default.
      isSet: (filters, usual) => filters.isFinanceSelected && isDownPaymentChanged(filters, usual),
    },
    query: null,
    isCompared: true,
    toAlert: null,
    // With any other down payment, finance mode would take the badge out again.
    fromAlert: (alert) => ({
      downPayment:
        isMonthly(alert) && alert.sellerBadges?.includes(ZERO_DOWN_BADGE) ? 0 : DEFAULT_DOWN_PAYMENT,
    }),
  },
  loanPeriodYears: {
    filter: {
      kind: 'loanPeriod',
      isSet: (filters, usual) => filters.isFinanceSelected && isLoanPeriodChanged(filters, usual),
    },
    query: null,
    isCompared: true,
    toAlert: null,
    // An alert does not carry the loan period, so reading one back starts from the default.
    fromAlert: () => ({ loanPeriodYears: AppConstants.DEFAULT_LOAN_PERIOD_YEARS }),
  },
  yearMinValue: {
    filter: year,
    query: { clauses: yearClauses },
    isCompared: true,
    // The clause in this row covers both ends of the range, which is why the next row has no
    // query. Mileage and price are split the same way.
    toAlert: ({ yearMinValue }) => ({ minYear: yearMinValue }),
    fromAlert: ({ minYear }) => ({ yearMinValue: wholeNumber(minYear) || YEAR_MIN }),
  },
  yearMaxValue: {
    filter: year,
    query: null,
    isCompared: true,
    toAlert: ({ yearMaxValue }) => ({ maxYear: yearMaxValue }),
    // The latest year is asked for at each reading, so it is not frozen when the module loads.
    fromAlert: ({ maxYear }) => ({ yearMaxValue: wholeNumber(maxYear) || getMaxYear() }),
  },
  mileageMinValue: {
    filter: mileage,
    query: { clauses: mileageClauses },
    isCompared: true,
    toAlert: ({ mileageMinValue }) => ({ minMileage: mileageMinValue }),
    // A missing or unreadable value becomes NaN, which is falsy, and so the lowest mileage.
    fromAlert: ({ minMileage }) => ({ mileageMinValue: Number(minMileage) || MIN_MILEAGE }),
  },
  mileageMaxValue: {
    filter: mileage,
    query: null,
    isCompared: true,
    toAlert: ({ mileageMaxValue }) => ({ maxMileage: mileageMaxValue }),
    // An upper limit of 0 is also read as no limit.
    fromAlert: ({ maxMileage }) => ({ mileageMaxValue: Number(maxMileage) || MAX_MILEAGE }),
  },
  priceMinValue: {
    filter: price,
    query: { clauses: priceClauses },
    isCompared: true,
    // The counterpart of `emiSelectedMinValue`: of the two rows, exactly one fills `minPrice`.
    toAlert: ({ isFinanceSelected, priceMinValue }) => (isFinanceSelected ? {} : { minPrice: priceMinValue }),
    // Keeps an instalment from being read as a price: a monthly alert with 1500 gives the lowest
    // price here.
    fromAlert: (alert) => ({
      priceMinValue: (!isMonthly(alert) && wholeNumber(alert.minPrice)) || MIN_PRICE,
    }),
  },
  priceMaxValue: {
    filter: price,
    query: null,
    isCompared: true,
    toAlert: ({ isFinanceSelected, priceMaxValue }) => (isFinanceSelected ? {} : { maxPrice: priceMaxValue }),
    fromAlert: (alert) => ({
      priceMaxValue: (!isMonthly(alert) && wholeNumber(alert.maxPrice)) || MAX_PRICE,
    }),
  },
  badges: {
    filter: filled('badges'),
    query: { clauses: badgeClauses },
    isCompared: true,
    // Copied, as are the other lists, so that the alert and the filters do not share an array.
    toAlert: ({ badges }) => ({ sellerBadges: [...badges] }),
    fromAlert: ({ sellerBadges }) => ({ badges: sellerBadges ?? [] }),
  },
  fuelType: {
    filter: filled('fuelType'),
    query: { clauses: fuelTypeClauses },
    isCompared: true,
    toAlert: ({ fuelType }) => ({ fuelType: [...fuelType] }),
    fromAlert: ({ fuelType }) => ({ fuelType: fuelType.map(String).map(capitalizeFirstLetter) }),
  },
  priceGuidanceBadge: {
    filter: filled('priceGuidanceBadge'),
    query: { clauses: priceGuidanceClauses },
    isCompared: true,
    toAlert: ({ priceGuidanceBadge }) => ({ priceGuidanceBadges: [...priceGuidanceBadge] }),
    fromAlert: ({ priceGuidanceBadges }) => ({ priceGuidanceBadge: priceGuidanceBadges ?? [] }),
  },
  hasPriceGuidance: {
    filter: null,
    query: null,
    isCompared: true,
    toAlert: null,
    // Not carried by alerts. The value 1 keeps the extra `hasPriceGuidance=0` alternative out of
    // the query.
    fromAlert: () => ({ hasPriceGuidance: 1 }),
  },
  carOptions: {
    filter: filled('carOptions'),
    query: { facets: ({ carOptions }) => [oneOf('carOption', carOptions)] },
    isCompared: true,
    toAlert: ({ carOptions }) => ({ carOptions: [...carOptions] }),
    fromAlert: ({ carOptions }) => ({ carOptions: carOptions?.map(String) ?? [] }),
  },
  bodyTypes: {
    filter: filled('bodyTypes'),
    query: { facets: ({ bodyTypes }) => [oneOf('bodyType', bodyTypes)] },
    isCompared: true,
    toAlert: ({ bodyTypes }) => ({ bodyStyles: [...bodyTypes] }),
    // Several body types arrive as one text: "a_b" becomes two entries. The empty text needs its
    // own case, because splitting it would give a list with one empty name, which would count as a
    // filter.
    fromAlert: ({ bodyStyles }) => ({
      bodyTypes: bodyStyles === 'all' || bodyStyles === '' ? [] : bodyStyles.split('_'),
    }),
  },
  colors: {
    filter: filled('colors'),
    query: { facets: ({ colors }) => [oneOf('colorPaint', colors)] },
    // Their ids are.
    isCompared: false,
    toAlert: ({ colors }) => ({ colors: [...colors] }),
    fromAlert: ({ colors }) => ({ colors: colors ?? [] }),
  },
  colorsIds: {
    filter: filled('colorsIds', 'colors'),
    query: null,
    isCompared: true,
    toAlert: ({ colorsIds }) => ({ colourIds: [...colorsIds] }),
    fromAlert: ({ colourIds }) => ({ colorsIds: colourIds ?? [] }),
  },
  transmissionType: {
    filter: filled('transmissionType'),
    query: { facets: transmissionFacet },
    isCompared: true,
    // The alert holds the lower-case name, while the search holds a key into the name table. With
    // no choice the field is left out.
    toAlert: ({ transmissionType: type }) =>
      type ? { transmissionType: AppConstants.kUrlTransmissionNameArray[type]?.toLowerCase() } : {},
    // The way back: the name is put in title case to match the table's keys, and an unknown one
    // means no choice.
    fromAlert: ({ transmissionType }) => ({
      transmissionType: AppConstants.kUrlTransmissionToFilters[makeTitleCase(transmissionType)] ?? '',
    }),
  },
  features: {
    filter: filled('features'),
    query: { facets: featureFacets, numbers: featureNumbers },
    isCompared: true,
    toAlert: ({ features }) => ({ features: [...features] }),
    // In the KSA edition an alert with GCC specifications gets the Saudi ones added while it is
    // read.
    fromAlert: ({ features }) => ({ features: completeSpecs(features ?? []) }),
  },
  sellerType: {
    filter: filled('sellerType'),
    query: {
      facets: dealerFacet,
      // "0" asks for cars without a dealer and needs a numeric filter; `dealerFacet` handles 1 and
      // above.
      numbers: ({ sellerType }) => (sellerType === '0' ? ['certified_dealer_id=0'] : []),
    },
    isCompared: true,
    // The text "0" is truthy, so that choice is carried too, and only an empty one is left out.
    toAlert: ({ sellerType: type }) =>
      type ? { sellerType: AppConstants.kUrlSellerTypeNameArray[type] } : {},
    fromAlert: ({ sellerType }) => ({ sellerType: sellerType ?? '' }),
  },
  currentCityId: {
    filter: filled('currentCityId'),
    query: { facets: ({ currentCityId }) => [oneOf('city', currentCityId)] },
    isCompared: true,
    // Left out when no city is chosen, so the alert has no `cityId` rather than an empty list.
    toAlert: ({ currentCityId }) => (currentCityId.length > 0 ? { cityId: [...currentCityId] } : {}),
    fromAlert: ({ cityId }) => ({ currentCityId: cityId ?? 0 }),
  },
  currentCity: {
    filter: null,
    query: null,
    isCompared: false,
    toAlert: null,
    fromAlert: cityOf,
  },
  makeModelTags: {
    filter: filled('makeModelTags'),
    query: {
      // The tags are alternatives within one inner list. They are lower-cased and the first hyphen
      // becomes a space: "Ab-Cd" is searched as "ab cd".
      tags: ({ makeModelTags }) => [makeModelTags.map((tag) => tag.toLowerCase().replace('-', ' '))],
    },
    isCompared: true,
    // The alert holds names, not tags, so the caller supplies `nameOf` to translate them.
    toAlert: ({ makeModelTags }, nameOf) => ({ makeModels: makeModelTags.map(nameOf) }),
    fromAlert: (alert) => ({ makeModelTags: tagsOf(alert) }),
  },
  groupTags: {
    filter: filled('groupTags', 'makeModelTags'),
    query: { tags: ({ groupTags }) => [[...(groupTags[0]?.tags ?? [])]] },
    isCompared: true,
    // An alert cannot carry a list of cars.
    toAlert: null,
    // Starts empty because the alert says nothing about a group.
    fromAlert: () => ({ groupTags: [] }),
  },
  selectedSearchSuggestion: {
    filter: null,
    query: null,
    isCompared: false,
    toAlert: ({ selectedSearchSuggestion }) => ({ selectedSearchSuggestion }),
    fromAlert: null,
  },
  alert: {
    filter: null,
    query: null,
    isCompared: false,
    toAlert: ({ alert }) => ({ alert }),
    fromAlert: ({ is_active }) => ({ alert: toBoolien(is_active) }),
  },
  isSaved: {
    filter: null,
    query: null,
    isCompared: false,
    toAlert: ({ isSaved }) => ({ is_active: isSaved ? 1 : 0 }),
    // A search that comes from an alert is saved by that very fact, whether or not the alert is
    // active.
    fromAlert: () => ({ isSaved: true }),
  },
};
