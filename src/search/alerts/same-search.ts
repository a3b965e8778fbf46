import { normalizeName } from '@/config/make-model-names';
import { deepEqual, objectComparisonHelper } from '@/helpers/collections';
import { GCC_SPECS, KSA_SPECS } from '../filter-expressions';
import { createAlgoliaObject, type SavedSearch, toFilters } from '../saved-search';

/** The criteria without what an alert loses or respells on its way to the backend and back. */
function comparable(search: SavedSearch) {
  const criteria = createAlgoliaObject(toFilters(search));
  const { features, isFinanceSelected } = criteria;
  const { hasPriceGuidance, loanPeriodYears, downPayment, ...unset } = createAlgoliaObject();
  const { priceMinValue, priceMaxValue } = isFinanceSelected ? unset : criteria;
  const { emiSelectedMinValue, emiSelectedMaxValue } = isFinanceSelected ? criteria : unset;

  return {
    ...criteria,
    ...{ hasPriceGuidance, loanPeriodYears, downPayment, priceMinValue, priceMaxValue },
    emiSelectedMinValue: Math.round(emiSelectedMinValue * 1000),
    emiSelectedMaxValue: Math.round(emiSelectedMaxValue * 1000),
    features: features.includes(GCC_SPECS) ? features.filter((feature) => feature !== KSA_SPECS) : features,
    bodyTypes: criteria.bodyTypes.map((body) => body.toLowerCase()),
    fuelType: criteria.fuelType.map((fuel) => fuel.toLowerCase()),
    makeModelTags: criteria.makeModelTags.map(normalizeName),
    groupTags: criteria.groupTags.map(({ tagKey, ids }) => `${tagKey}:${ids}`),
  };
}

export const hasSameCriteria = (a: SavedSearch, b: SavedSearch) => deepEqual(comparable(a), comparable(b));

/** Like `hasSameCriteria`, but a search is the same with full and with monthly prices. */
export const isSameSearch = (a: SavedSearch, b: SavedSearch) =>
  objectComparisonHelper(comparable(a), comparable(b));

/** The saved search that is this one. An unsaved entry in front is the search in progress, and does not count. */
export function findAlert(recentSearches: readonly SavedSearch[], search: SavedSearch) {
  const saved = recentSearches[0]?.isSaved ? recentSearches : recentSearches.slice(1);
  return saved.find((entry) => isSameSearch(entry, search));
}
