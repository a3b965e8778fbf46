/*
 * Reads the query of a listings address into filters, finance choices and a sort order.
 * `readQuery` splits it into a map, and the three readers at the end pick their keys from that map
 * through small parsers. A parser gives undefined for a value it cannot use, and `given` then
 * drops the field.
 */
import { AppConstants } from '@/constants/app-constants';
import { isNumeric } from '@/helpers/numbers';
import { makeTitleCase } from '@/helpers/text';
import type { FinanceChoices } from '@/search/finance-preferences';
import type { SearchFilters } from '@/search/search-filters';
import { getColorIdsFromColors } from '@/search/search-filters';
import { queryOf } from './address';
import { englishNameOf } from './address-parts';

// Anybody can write a link. A value that the search cannot take counts as not given.

export type Query = ReadonlyMap<string, string>;

const LARGEST_NUMBER = 1e9;

/** Fails unless every pair is one key and one value. A key given twice counts with its last value. */
export function readQuery(url: string): Query {
  // The fragment goes first, then escapes are decoded, then pairs are split. An escaped "&" or "="
  // therefore separates like a plain one.
  const pairs = queryOf(decodeURIComponent(url.replace(/#.*/s, ''))).split('&');
  return new Map(
    pairs.map((pair) => {
      // `empty=` is accepted with an empty value, while `odd` and `a=b=c` fail the whole query.
      const [key = '', value, ...more] = pair.split('=');
      if (value === undefined || more.length > 0) throw new Error('The query holds an odd pair');
      return [key, value];
    }),
  );
}

function decimal(text = '') {
  // Reads the number at the start and ignores the rest: "2019x" gives 2019. Without a match the
  // result is NaN, which fails the comparison just as a number of 1e9 or more does, so both give
  // undefined.
  const number = Number(/^\d*\.?\d+/.exec(text)?.[0]);
  return number < LARGEST_NUMBER ? number : undefined;
}

/**
 * Cuts at the first character that is not a digit, so "2.5" gives 2 where `decimal` gives 2.5.
 */
export const wholeNumber = (text = '') => decimal(/^\d+/.exec(text)?.[0]);

function thousands(text?: string) {
  const number = wholeNumber(text);
  // Addresses count prices and mileage in thousands: "20" becomes 20000. Both 0 and undefined pass
  // through unchanged.
  return number && number * 1000;
}

/** To the search service a leading "-" means "anything but". */
export const isPlainValue = (value: string) => /^[^-\s]/.test(value);

function listOf(text = '', read: (item: string) => string | false | undefined = (item) => item) {
  // Items that are blank, start with "-" or are unknown to `read` fall out singly:
  // "urgent-sale,shiny,top-condition" keeps two badges. If none is left, the filter counts as not
  // given.
  const items = text.split(',').flatMap((item) => (isPlainValue(item) && read(item)) || []);
  return items.length > 0 ? [...new Set(items)] : undefined;
}

const isFuelType = (name: string) =>
  AppConstants.kFuelTypeOptions.some(({ id }) => id === name.toLowerCase());

/**
 * Dropping undefined fields matters to `Object.assign` in the caller, which would otherwise wipe a
 * filter already set, such as the city from the path.
 */
const given = <Fields extends object>(fields: Fields) =>
  Object.fromEntries(Object.entries(fields).filter(([, value]) => value !== undefined)) as Fields;

export function filtersOf(query: Query): Partial<SearchFilters> {
  const colors = listOf(query.get('colorPaint'), makeTitleCase);
  const dealer = query.get('dealer');
  // The order follows the constant, not the address, and only the value "1" switches a deal on.
  const deals = Object.keys(AppConstants.kUrlPriceBadgesToFilters).filter((key) => query.get(key) === '1');

  return given<Partial<SearchFilters>>({
    yearMinValue: wholeNumber(query.get('minyear')),
    yearMaxValue: wholeNumber(query.get('maxyear')),
    priceMinValue: thousands(query.get('minprice')),
    priceMaxValue: thousands(query.get('maxprice')),
    mileageMinValue: thousands(query.get('minmileage')),
    mileageMaxValue: thousands(query.get('maxmileage')),
    carOptions: listOf(query.get('trim')),
    bodyTypes: listOf(query.get('bodystyle')),
    colors,
    colorsIds: colors && getColorIdsFromColors(colors),
    makeModelTags: listOf(query.get('keyword'), (name) => englishNameOf(name).toLowerCase()),
    transmissionType: AppConstants.kUrlTransmissionToFilters[makeTitleCase(query.get('transmission'))],
    features: listOf(query.get('features'), (word) => AppConstants.kUrlFeaturesToFilter[word]),
    sellerType: AppConstants.kFiltersSellerType.find(({ id }) => id === dealer)?.id,
    badges: listOf(query.get('badges'), (word) => AppConstants.kUrlBadgesToFilters[word]),
    currentCityId: listOf(query.get('cities'), (id) => isNumeric(id) && id),
    priceGuidanceBadge: listOf(deals.join(), (key) => AppConstants.kUrlPriceBadgesToFilters[key]),
    fuelType: listOf(query.get('fuelType'), (name) => isFuelType(name) && name),
  });
}

export function financeChoicesOf(query: Query) {
  // The period must equal one that is offered; other numbers are ignored. A down payment is taken
  // as it comes, 0 included.
  const years = wholeNumber(query.get('loanYears'));
  return given<Partial<FinanceChoices>>({
    loanPeriodYears: AppConstants.loanPeriodYears.find((offered) => offered === years),
    downPayment: wholeNumber(query.get('downPayment')),
    emiSelectedMinValue: decimal(query.get('minEMI')),
    emiSelectedMaxValue: decimal(query.get('maxEMI')),
  });
}

/** The default order has no name, so an address cannot choose it. */
export function sortOf(query: Query) {
  // A space is put back to "+", and case is ignored, so "kms ASC" is compared as "kms+asc".
  const name = query.get('sort')?.replaceAll(' ', '+').toLowerCase();
  return AppConstants.sortOptions.find(({ urlMapping }) => name && urlMapping.toLowerCase() === name);
}
