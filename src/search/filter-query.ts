import type { FilterList } from '@/platform/services/search-client';
import { filterTable } from './filter-table';
import type { FinanceTerms, SearchFilters } from './search-filters';

const fields = Object.values(filterTable);

/** An empty list within a list of filters is no constraint. */
const withoutEmpty = (list: FilterList) => list.filter((entry) => entry.length > 0);

/** The clauses of the given fields, as they are appended to a filter string. */
export function clausesOf(
  filters: SearchFilters,
  emiMaxValue: number,
  names: readonly (keyof SearchFilters)[],
) {
  const clauses = names.flatMap((name) => filterTable[name].query?.clauses?.(filters, emiMaxValue) ?? []);
  return clauses.map((clause) => ` AND ${clause}`).join('');
}

export const facetFiltersOf = (filters: SearchFilters) =>
  withoutEmpty(fields.flatMap(({ query }) => query?.facets?.(filters) ?? []));

export const numericFiltersOf = (filters: SearchFilters, countryId: string) => [
  ...withoutEmpty(fields.flatMap(({ query }) => query?.numbers?.(filters) ?? [])),
  `country_id=${countryId}`,
];

export const tagFiltersOf = (filters: SearchFilters) =>
  fields.flatMap(({ query }) => query?.tags?.(filters) ?? []);

/** The kinds of filter that a search has; those of finance only in finance mode. */
export const filterKindsOf = (filters: SearchFilters, usual: FinanceTerms) =>
  new Set(fields.flatMap(({ filter }) => (filter?.isSet(filters, usual) ? filter.kind : [])));
