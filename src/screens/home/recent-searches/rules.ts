import { FirebaseManager } from '@/config/firebase-manager';
import { isRTL } from '@/config/language';
import { translate } from '@/config/translate';
import { AppConstants } from '@/constants/app-constants';
import { getCurrency } from '@/helpers/units';
import { getFinanceLimits } from '@/search/finance-preferences';
import { type SavedSearch, toFilters } from '@/search/saved-search';
import {
  isMileageRangeChanged,
  isPriceRangeChanged,
  isYearRangeChanged,
  MAX_PRICE,
  type SearchFilters,
} from '@/search/search-filters';

const { DEFAULT_EMI_MIN, DEFAULT_EMI_MAX } = AppConstants;

/** A search made on the device keeps its city's id only, and so names the country. */
function cityKeyOf(search: SavedSearch) {
  const hasCity = toFilters(search).currentCityId.length > 0;
  const record: unknown = search.currentCity;
  const key = search.currentCityTranslationKey || (record as { trans?: string } | undefined)?.trans;
  return hasCity && key ? key : 'label_country';
}

export function getTopLine(search: SavedSearch) {
  const [tag] = search.makeModelTags ?? [];
  if (tag) return FirebaseManager.sharedInstance.getMakeModelLabel(tag);
  return `${translate('used_car').trim()} ${translate(cityKeyOf(search))}`;
}

function amountRange(from: string | number, to: string | number, isOpen: boolean) {
  const [currency, plus] = [translate(getCurrency()), isOpen ? '+' : ''];
  return isRTL() ? `${plus}${to}k-${from}k ${currency}` : `${currency} ${from}k-${to}k${plus}`;
}

function priceText(filters: SearchFilters) {
  const { priceMinValue, priceMaxValue, emiSelectedMinValue: least, emiSelectedMaxValue: most } = filters;
  if (filters.isFinanceSelected && most && (least > DEFAULT_EMI_MIN || most < DEFAULT_EMI_MAX)) {
    return amountRange(least.toFixed(1), most.toFixed(1), most === DEFAULT_EMI_MAX);
  }
  if (!priceMaxValue || !isPriceRangeChanged(filters)) return '';
  return amountRange(priceMinValue / 1000, priceMaxValue / 1000, priceMaxValue === MAX_PRICE);
}

function yearText(filters: SearchFilters) {
  const years = [filters.yearMinValue, filters.yearMaxValue];
  return isYearRangeChanged(filters) ? (isRTL() ? years.reverse() : years).join('-') : '';
}

/** One text, or two that stand on either side of a dot. */
export function getDetailLine(search: SavedSearch) {
  const filters = toFilters(search);
  const texts = [priceText(filters), yearText(filters)].filter(Boolean);
  return texts.length > 0 ? texts : [`${translate('any_price')} & ${translate('year_label')}`];
}

/** The kinds of filter that neither line shows. */
export function getRemainingFiltersCount(search: SavedSearch) {
  const filters = toFilters(search);
  const usual = getFinanceLimits();
  const financeTerms = [
    filters.loanPeriodYears !== usual.loanPeriodYearsDefaultValue,
    filters.downPayment !== usual.downPaymentDefaultValue,
    filters.emiSelectedMinValue !== usual.emiMinValue || filters.emiSelectedMaxValue !== usual.emiMaxValue,
  ];
  return [
    filters.badges.length,
    filters.colors.length || filters.colorsIds.length,
    filters.priceGuidanceBadge.length,
    filters.bodyTypes.length,
    filters.transmissionType,
    filters.sellerType,
    isMileageRangeChanged(filters),
    filters.features.length,
    filters.makeModelTags.length && filters.currentCityId.length,
    ...(filters.isFinanceSelected ? financeTerms : []),
  ].filter(Boolean).length;
}
