/*
 * Turns an alert from the backend into a saved search by merging what the fields of filterTable
 * read from it. The three lists are checked in a fixed order, and the first that is missing
 * decides how much is read: nothing without makeModels, the city without fuelType, and without
 * bodyStyles the fields outside READ_AFTER_BODY_STYLE.
 */
import { logData } from '@/helpers/debug-helpers';
import { toBoolien } from '@/helpers/numbers';
import type { StoredAlert } from '@/network/operations/alerts';
import { filterTable } from '../filter-table';
import type { SavedSearch } from '../saved-search';
import type { SearchFilters } from '../search-filters';
import type { ReadableAlert } from './alert-values';

type Field = keyof SearchFilters;

const ALL_FIELDS = Object.keys(filterTable) as Field[];

// An alert that lacks one of its three lists gives a search as far as it could be read, and spoils no other.
const READ_BEFORE_FUEL_TYPE: Field[] = ['currentCity', 'currentCityId'];
const READ_AFTER_BODY_STYLE: Field[] = [
  'bodyTypes',
  'colors',
  'colorsIds',
  'carOptions',
  'features',
  'makeModelTags',
];

/**
 * Object.assign skips undefined, so a field without fromAlert adds nothing. The cast vouches for
 * lists that may be missing, so callers must leave out the fields that need them.
 */
const read = (alert: StoredAlert, fields: readonly Field[]): SavedSearch =>
  Object.assign({}, ...fields.map((name) => filterTable[name].fromAlert?.(alert as ReadableAlert)));

export function createAlgoliaObjectFromFilter(alert: StoredAlert): SavedSearch {
  const { makeModels, fuelType, bodyStyles, criteriaId } = alert;
  const city = read(alert, READ_BEFORE_FUEL_TYPE);
  if (typeof makeModels !== 'string') return incomplete({});
  if (!Array.isArray(fuelType)) return incomplete(city);
  if (typeof bodyStyles !== 'string') {
    const readable = ALL_FIELDS.filter((name) => !READ_AFTER_BODY_STYLE.includes(name));
    return incomplete({ ...read(alert, readable), criteriaId });
  }
  return { ...read(alert, ALL_FIELDS), criteriaId, auto_created: toBoolien(alert.auto_created) ? 1 : 0 };
}

function incomplete(search: SavedSearch) {
  logData('incomplete alert', search);
  return search;
}
