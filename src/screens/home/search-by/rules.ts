/*
 * Turns an entry of the tables into the filters of a search. The field that an entry carries
 * decides the case. Presets are functions, so the configuration and the year are read when a
 * filter is asked for and not when the module loads.
 */
import { FirebaseManager } from '@/config/firebase-manager';
import { AppConstants } from '@/constants/app-constants';
import type { SearchFilters } from '@/search/search-filters';
import type { Entry, Preset } from './tables';

type Filters = Partial<SearchFilters>;

function configuredTags(key: 'luxury_filters_make' | 'small_but_mighty_makes' | 'family_sized_makes') {
  const config = FirebaseManager.sharedInstance;
  // A key without a value counts as an empty list.
  return (config.getValueFromConfig(key) ?? []).map(({ Make, Model }) => {
    const make = config.getTranslatedValue(Make, 'makes');
    // A space parts make from model, so the first space within the model becomes a hyphen: `land
    // cruiser` gives `land-cruiser`.
    return Model ? `${make} ${config.getTranslatedValue(Model, 'models').replace(' ', '-')}` : make;
  });
}

/**
 * `oldest` is an age in years, subtracted from the device's current year.
 */
const inTopCondition = (oldest: number, mileageMaxValue: number): Filters => ({
  badges: [AppConstants.TOP_CONDITION_BADGE],
  yearMinValue: new Date().getFullYear() - oldest,
  mileageMaxValue,
});

const PRESETS: Record<Preset, () => Filters> = {
  likeNew: () => ({
    ...inTopCondition(2, 50_000),
    features: ['manufacturerWarranty:1', 'serviceContract:1'],
  }),
  somewhatPicky: () => inTopCondition(5, 100_000),
  'electric/hybrid': () => ({ fuelType: ['Electric', 'Hybrid'] }),
  luxury: () => ({ makeModelTags: configuredTags('luxury_filters_make') }),
  thrils: () => ({ bodyTypes: ['coupe', 'convertible'] }),
  smallButMighy: () => ({
    makeModelTags: configuredTags('small_but_mighty_makes'),
    bodyTypes: ['coupe', 'hatchback', 'sedan'],
  }),
  familySized: () => ({
    makeModelTags: configuredTags('family_sized_makes'),
    bodyTypes: ['suv', 'wagon', 'sedan', 'minivan'],
  }),
  familySizedExtra: () => ({ features: ['seats>=7'] }),
};

/**
 * An entry in the tables has one of `type`, `min`, `fKey` and `filterKey`, so whatever passes the
 * three checks is a badge.
 */
export function filtersOf(entry: Entry): Filters {
  if ('type' in entry) return { bodyTypes: [entry.type] };
  if ('min' in entry) return { priceMinValue: entry.min, priceMaxValue: entry.max };
  if ('fKey' in entry) return PRESETS[entry.fKey]();
  return { badges: [entry.filterKey] };
}
