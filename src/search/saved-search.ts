import { AppConstants } from '@/constants/app-constants';
import { toBoolien } from '@/helpers/numbers';
import { completeSpecs } from './filter-expressions';
import { filterTable } from './filter-table';
import { getDefaultFinanceChoices } from './finance-preferences';
import { SearchFilters } from './search-filters';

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

const FIELDS = Object.keys(filterTable) as (keyof SearchFilters)[];
const COMPARED_FIELDS = FIELDS.filter((name) => filterTable[name].isCompared);

export function takeSnapshot(source: SavedSearch): SavedSearch {
  const fields = FIELDS.map((name) => [name, Array.isArray(source[name]) ? [...source[name]] : source[name]]);
  const snapshot: SavedSearch = Object.fromEntries(fields);
  return {
    ...snapshot,
    features: snapshot.features && completeSpecs(snapshot.features),
    cityId: snapshot.currentCityId,
    carOptions: snapshot.carOptions ?? [],
    isLocalSearch: true,
  };
}

/** The fields of a search as they are, without the words by which its cars were found. */
export function getAlgoliaObject<Search extends SavedSearch>(search: Search) {
  const fields = FIELDS.filter((name) => name !== 'selectedSearchSuggestion');
  return Object.fromEntries(fields.map((name) => [name, search[name]])) as Omit<
    Pick<Search, keyof SearchFilters>,
    'selectedSearchSuggestion'
  >;
}

/** The backend gives a seller type back under its web name. */
function toSellerTypeId(sellerType: string) {
  const names = Object.entries(AppConstants.kUrlSellerTypeNameArray);
  return names.find(([, name]) => name === sellerType)?.[0] ?? sellerType;
}

/** Earlier versions and the backend have kept some values in another form, which says nothing. */
function valueLike(unset: unknown, value: unknown) {
  if (Array.isArray(unset)) return Array.isArray(value) ? value : unset;
  if (typeof unset === 'boolean') return toBoolien(value);
  if (typeof unset === 'string') return typeof value === 'string' ? value : unset;
  const number = Number.parseFloat(String(value));
  return Number.isNaN(number) ? unset : number;
}

/** A kept search in the form that the manager works with; what it lacks does not filter. */
export function toFilters(search: SavedSearch): SearchFilters {
  const filters = { ...new SearchFilters(), ...getDefaultFinanceChoices() };
  for (const [name, unset] of Object.entries(filters)) {
    Object.assign(filters, { [name]: valueLike(unset, search[name as keyof SearchFilters]) });
  }
  filters.currentCityId = [search.currentCityId].flat().filter(Number).map(String);
  filters.colorsIds = filters.colorsIds.map(Number);
  filters.sellerType = toSellerTypeId(filters.sellerType);
  return filters;
}

type NeverCompared =
  'alert' | 'colors' | 'currentCity' | 'isSaved' | 'isZeroDownByFinance' | 'selectedSearchSuggestion';

/** What makes two searches the same. Only ever compared, never stored or sent. */
export type SearchCriteria = Omit<SearchFilters, NeverCompared | 'currentCityId'> & {
  currentCityId: CityIds;
};

export function createAlgoliaObject(saved?: SavedSearch | null): SearchCriteria {
  const search = saved ?? {};
  const unset = { ...new SearchFilters(), currentCityId: 0, hasPriceGuidance: 0 };
  const criteria = COMPARED_FIELDS.map((name) => ({ [name]: search[name] || unset[name] }));
  return Object.assign({}, ...criteria, {
    mileageMinValue: Number(search.mileageMinValue) || unset.mileageMinValue,
    mileageMaxValue: Number(search.mileageMaxValue) || unset.mileageMaxValue,
    colorsIds: (search.colorsIds ?? []).map(Number),
  });
}
