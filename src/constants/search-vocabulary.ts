import { settings } from '@/platform/settings';
import { DateHelper } from './date-helper';
import { isDev } from './edition';
import { LONGEST_LOAN_YEARS } from './loan-terms';
import { lookup } from './lookup';
import { makeModelIndexes, sortedIndexes } from './search-indexes';

const NEWLY_ADDED_DAYS = 7;

/** The featured lists that a push message can name. */
const FILTER_STRING_DICTIONARY = lookup({
  'Hottest Deals': 'inspectionStatus=8 AND deal=1 AND rate:4.5 TO 5',
  'Best Priced': 'deal=1 AND inspectionStatus=8 AND rate:0 TO 4.4',
  'Top Condition': 'top_condition=1',
});

// Worked out at each read, since the app may have been open for days when the message arrives.
Object.defineProperty(FILTER_STRING_DICTIONARY, 'Newly Added', {
  enumerable: true,
  get() {
    const { from, to } = DateHelper.getLastDays(NEWLY_ADDED_DAYS);
    return `inspectionStatus=8 AND ${settings.PUBLISHED_AT_ATTRIBUTE}:${from} TO ${to}`;
  },
});

export const searchVocabulary = {
  BASIC_INDEX_NAME: settings.ALGOLIA_INDEX,
  ...sortedIndexes,
  MAKES_MODELS_TRIMS_INDEX_NAME: isDev() ? makeModelIndexes.staging : makeModelIndexes.production,

  HITS_PER_PAGE: 14,
  TYPO_TOLERANCE: 'strict',
  HITS_KEY: 'hits',
  PAGES_KEY: 'nbPages',
  FILTER_STRING_DICTIONARY,

  // The buyer's own lists
  RECOMMENDED_TAG: 'recommended_tag',
  RECENTLY_VIEWED_TAG: 'recently_viewed_tag',
  FAVOURITES_TAG: 'favourites',
  RECOMMENDED_TAG_LABEL: 'Recommended',
  RECENTLY_VIEW_TAG_LABEL: 'Recently Viewed',
  FAVOURITE_TAGS_LABEL: 'Favourites',
  CARS_OF_INTEREST_LABEL: 'filter_cars_of_interest',

  // The filter groups of the home screen
  LIFE_STYLE_FILTER_TYPE: 'lifeStyle',
  BUDGET_FILTER_TYPE: 'budgetFilter',
  BODY_TYPE_FILTER: 'bodyTypeFilter',
  AD_TYPE_FILTER: 'adTypeFilter',
  CONDITION_FILTER_TYPE: 'condition',

  // Slider bounds; mileage and price in thousands
  YEAR_MIN: 2006,
  YEAR_MAX: DateHelper.getCurrentYear(),
  MILEAGE_MIN: 0,
  MILEAGE_MAX: 200,
  PRICE_MIN: 0,
  PRICE_MAX: 300,

  // Finance defaults; amounts in thousands, the rate in percent a year
  DEFAULT_LOAN_PERIOD_MIN_YEARS: 1,
  DEFAULT_LOAN_PERIOD_MAX_YEARS: LONGEST_LOAN_YEARS,
  DEFAULT_LOAN_PERIOD_YEARS: 5,
  DEFAULT_DOWN_PAYMENT: 10,
  DOWN_PAYMENT_MIN: 5,
  DOWN_PAYMENT_MAX: 200,
  DEFAULT_EMI_MIN: 0,
  DEFAULT_EMI_MAX: 10,
  DEFAULT_INTEREST_RATE: 3.5,
} as const;
