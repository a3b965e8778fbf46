import { AppConstants } from '@/constants/app-constants';
import { isKSA } from '@/constants/edition';
import { GCC_SPECS, KSA_SPECS } from './filter-expressions';
import { getDefaultFinanceChoices } from './finance-preferences';
import { getMaxYear, MAX_MILEAGE, MAX_PRICE, MIN_MILEAGE, MIN_PRICE, SearchFilters } from './search-filters';

type Id = string | number;

/** An alert that comes back from the backend names a single city by its id alone, and none by 0. */
type CityIds = Id | readonly Id[];

/** The filters as they are kept: the last search, a recent one, or one saved with its alert. */
export type SavedSearch = Partial<Omit<SearchFilters, 'currentCityId' | 'colorsIds'>> & {
  currentCityId?: CityIds;
  cityId?: CityIds;
  colorsIds?: readonly Id[];
  currentCityTranslationKey?: string;
  isLocalSearch?: boolean;
  /** The backend's id of the alert. */
  criteriaId?: Id;
  /** 1 for the alert that the app created by itself. */
  auto_created?: number;
};

/** What the store decides on whether the current search can be saved. */
export type AlertStatus = SavedSearch & { nPages: number; isSaved: boolean; filtersCount: number };

/** Has `source` itself hold both codes too, so that it stays equal to its snapshot. */
function completeKsaSpecs(source: SavedSearch) {
  const { features = [] } = source;
  if (isKSA() && features.includes(GCC_SPECS) && !features.includes(KSA_SPECS)) {
    source.features = [...features, KSA_SPECS];
  }
}

export function takeSnapshot(source: SavedSearch): SavedSearch {
  completeKsaSpecs(source);
  const names = Object.keys(new SearchFilters()) as (keyof SearchFilters)[];
  const fields = names.map((name) => [name, Array.isArray(source[name]) ? [...source[name]] : source[name]]);
  const snapshot: SavedSearch = Object.fromEntries(fields);
  return {
    ...snapshot,
    cityId: snapshot.currentCityId,
    carOptions: snapshot.carOptions ?? [],
    isLocalSearch: true,
  };
}

/** The backend gives a seller type back under its web name. */
function toSellerTypeId(sellerType: string) {
  const names = Object.entries(AppConstants.kUrlSellerTypeNameArray);
  return names.find(([, name]) => name === sellerType)?.[0] ?? sellerType;
}

/** A kept search in the form that the manager works with; what it lacks does not filter. */
export function toFilters(search: SavedSearch): SearchFilters {
  const filters = { ...new SearchFilters(), ...getDefaultFinanceChoices() };
  for (const [name, unset] of Object.entries(filters)) {
    const value = search[name as keyof SearchFilters] ?? unset;
    Object.assign(filters, { [name]: typeof unset === 'number' ? Number(value) : value });
  }
  filters.currentCityId = [search.currentCityId].flat().filter(Number).map(String);
  filters.colorsIds = filters.colorsIds.map(Number);
  filters.sellerType = toSellerTypeId(filters.sellerType);
  return filters;
}

/** What makes two searches the same. Only ever compared, never stored or sent. */
export function createAlgoliaObject(saved?: SavedSearch | null) {
  const search = saved ?? {};
  return {
    currentCityId: search.currentCityId || 0,
    yearMinValue: search.yearMinValue || AppConstants.YEAR_MIN,
    yearMaxValue: search.yearMaxValue || getMaxYear(),
    mileageMinValue: Number(search.mileageMinValue) || MIN_MILEAGE,
    mileageMaxValue: Number(search.mileageMaxValue) || MAX_MILEAGE,
    priceMinValue: search.priceMinValue || MIN_PRICE,
    priceMaxValue: search.priceMaxValue || MAX_PRICE,
    carOptions: search.carOptions || [],
    fuelType: search.fuelType || [],
    badges: search.badges || [],
    priceGuidanceBadge: search.priceGuidanceBadge || [],
    hasPriceGuidance: search.hasPriceGuidance || 0,
    transmissionType: search.transmissionType || '',
    sellerType: search.sellerType || '',
    bodyTypes: search.bodyTypes || [],
    colorsIds: (search.colorsIds || []).map(Number),
    features: search.features || [],
    makeModelTags: search.makeModelTags || [],
    groupTags: search.groupTags || [],
    isFinanceSelected: search.isFinanceSelected || false,
    loanPeriodYears: search.loanPeriodYears || AppConstants.DEFAULT_LOAN_PERIOD_YEARS,
    downPayment: search.downPayment || AppConstants.DEFAULT_DOWN_PAYMENT,
    emiSelectedMinValue: search.emiSelectedMinValue || AppConstants.DEFAULT_EMI_MIN,
    emiSelectedMaxValue: search.emiSelectedMaxValue || AppConstants.DEFAULT_EMI_MAX,
  };
}

export type SearchCriteria = ReturnType<typeof createAlgoliaObject>;
