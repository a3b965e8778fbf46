/**
 * Defines the sort choices, their words in web addresses and the words reported to analytics. A
 * choice is identified by sortType and sortOrder together, since each sortType in the list serves
 * two options.
 */
export type SortOrder = 'asc' | 'desc';

export type SortOption = {
  label: string;
  sortType: string;
  /** 0 ascending, 1 descending. */
  selectedIndex: 0 | 1;
  sortOrder: SortOrder;
  /** The sort value in the web site's addresses. */
  urlMapping: string;
};

/**
 * Derives selectedIndex from the order, so the two cannot disagree: "asc" gives 0 and "desc" gives
 * 1.
 */
function option(label: string, sortType: string, sortOrder: SortOrder, urlMapping: string): SortOption {
  return { label, sortType, selectedIndex: sortOrder === 'asc' ? 0 : 1, sortOrder, urlMapping };
}

/**
 * The tuple type promises at least one entry, so code may take the first as a default without
 * checking for undefined.
 */
const sortOptions: readonly [SortOption, ...SortOption[]] = [
  option('filter_trending', 'trending_latest', 'asc', ''),
  option('filter_latest', 'trending_latest', 'desc', 'published'),
  option('most_recent', 'discount', 'asc', 'recent+discount'),
  option('highest_discount', 'discount', 'desc', 'price+drop+percentage'),
  option('filter_price_low_to_high', 'Price', 'asc', 'price+ASC'),
  option('filter_price_high_to_low', 'Price', 'desc', 'price+DESC'),
  option('filter_mileage_low_to_high', 'Mileage', 'asc', 'KMs+ASC'),
  option('filter_mileage_high_to_low', 'Mileage', 'desc', 'KMs+DESC'),
  option('filter_year_low_to_high', 'Year', 'asc', 'Year+ASC'),
  option('filter_year_high_to_low', 'Year', 'desc', 'Year+DESC'),
];

const kSortFilterOptions: Readonly<Record<string, string>> = {
  filter_trending: 'Trending',
  filter_latest: 'Most Recent',
  highest_discount: 'Highest discount',
  recent_discount: 'Recent discount',
  filter_label_8: 'Price',
  filter_label_22: 'Mileage',
  filter_label_21: 'Year',
  filter_label_23: 'Body types',
  filter_low_to_high: 'Low to High',
  filter_high_to_low: 'High to Low',
  discount: 'discount',
  vettora_tm_first: 'vettora_tm_first',
  trending_latest: 'trending_latest',
};

/** The words in which a sort choice is reported to analytics. */
function sortIndexes(sortType: string, sortOrder = 'asc'): string {
  // Only the exact text "asc", or leaving the order out, counts as ascending; "ASC" would be
  // reported as descending.
  const isAscending = sortOrder === 'asc';
  switch (sortType) {
    case 'trending_latest':
      return isAscending ? 'Trending' : 'Most Recent';
    // The order plays no part here, both directions give the same words.
    case 'vettora_tm_first':
      return 'Inspected first';
    case 'discount':
      return isAscending ? 'discount Recent discount' : 'discount Highest discount';
    // Other types keep their own name in front, so "Price" with "desc" becomes "Price High to
    // Low".
    default:
      return `${sortType} ${isAscending ? 'Low to High' : 'High to Low'}`;
  }
}

export const sorting = {
  TRENDING_SORT_TYPE: 'filter_trending',
  TRENDING_LATEST_SORT_TYPE: 'trending_latest',
  DISCOUNT: 'discount',
  VETTORA_FIRST: 'vettora_tm_first',
  sortOptions,
  kSortFilterOptions,
  sortIndexes,
} as const;
