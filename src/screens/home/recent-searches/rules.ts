import { FirebaseManager } from '@/config/firebase-manager';
import { translate } from '@/config/translate';
import { AppConstants } from '@/constants/app-constants';
import { isKSA } from '@/constants/edition';
import { formatPriceRange, formatYearRange } from '@/helpers/amounts';
import { getCityDetailByCityId } from '@/helpers/market/cities';
import { filterKindsOf } from '@/search/filter-query';
import type { FilterKind } from '@/search/filter-table';
import { getFinanceLimits } from '@/search/finance-preferences';
import { type SavedSearch, toFilters } from '@/search/saved-search';
import {
  isPriceRangeChanged,
  isYearRangeChanged,
  MAX_PRICE,
  type SearchFilters,
} from '@/search/search-filters';

const { DEFAULT_EMI_MIN, DEFAULT_EMI_MAX } = AppConstants;

/** One city is named. None and several stand for the country. */
function placeKeyOf(search: SavedSearch) {
  const [cityId, ...others] = toFilters(search).currentCityId;
  const city = others.length === 0 ? getCityDetailByCityId(cityId).trans : undefined;
  return city ?? (isKSA() ? 'label_ksa' : 'label_country');
}

export function getTopLine(search: SavedSearch) {
  const [tag] = search.makeModelTags ?? [];
  if (tag) return FirebaseManager.sharedInstance.getMakeModelLabel(tag);
  return `${translate('used_car').trim()} ${translate(placeKeyOf(search))}`;
}

function priceText(filters: SearchFilters) {
  const { priceMinValue, priceMaxValue, emiSelectedMinValue: least, emiSelectedMaxValue: most } = filters;
  if (filters.isFinanceSelected && most && (least > DEFAULT_EMI_MIN || most < DEFAULT_EMI_MAX)) {
    return formatPriceRange({
      from: least.toFixed(1),
      to: most.toFixed(1),
      isOpen: most === DEFAULT_EMI_MAX,
    });
  }
  if (!priceMaxValue || !isPriceRangeChanged(filters)) return '';
  return formatPriceRange({
    from: priceMinValue / 1000,
    to: priceMaxValue / 1000,
    isOpen: priceMaxValue === MAX_PRICE,
  });
}

function yearText(filters: SearchFilters) {
  const { yearMinValue, yearMaxValue } = filters;
  return isYearRangeChanged(filters) ? formatYearRange(yearMinValue, yearMaxValue) : '';
}

/** One text, or two that stand on either side of a dot. */
export function getDetailLine(search: SavedSearch) {
  const filters = toFilters(search);
  const texts = [priceText(filters), yearText(filters)].filter(Boolean);
  return texts.length > 0 ? texts : [`${translate('any_price')} & ${translate('year_label')}`];
}

/** Shown by one of the lines, or too small a matter for a card. */
const UNCOUNTED: FilterKind[] = ['makeModelTags', 'price', 'year', 'fuelType', 'carOptions'];

/** The kinds of filter that neither line shows. */
export function getRemainingFiltersCount(search: SavedSearch) {
  const filters = toFilters(search);
  const kinds = filterKindsOf(filters, getFinanceLimits());
  // Without a make, the top line speaks of the place.
  if (filters.makeModelTags.length === 0) kinds.delete('currentCityId');
  return [...kinds].filter((kind) => !UNCOUNTED.includes(kind)).length;
}
