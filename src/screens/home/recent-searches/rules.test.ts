/*
 * Checks the texts and the filter count of a search card against tables of saved searches. The
 * cases cover both countries and both languages, and show which stored forms of a city or a price
 * are understood.
 */
import { runAs } from '@test/run-as';
import type { SavedSearch } from '@/search/saved-search';
import { getDetailLine, getRemainingFiltersCount, getTopLine } from './rules';

/**
 * Closes an open year range: a search from 2018 reads 2018-2026.
 */
const config = { max_year: 2026 };
/**
 * With untouched instalment limits the price is shown, 20k-300k+. A least instalment of 1.5
 * replaces it by 1.5k-10.0k+.
 */
const monthly = { isFinanceSelected: true, priceMinValue: 20_000 };

// Sets region and language anew, so a KSA or Arabic case doesn't reach the next test.
beforeEach(() => runAs({ config }));

// A city may be stored as a number, a text or a list. City 0 and two cities both read as the
// country.
test.each<[SavedSearch, string]>([
  [{ makeModelTags: ['50031', 'kia'] }, '50031'],
  [{ currentCityId: 3, currentCityTranslationKey: 'city_3' }, 'Used cars in Dubai'],
  [{ currentCityId: '0', currentCityTranslationKey: 'city_3' }, 'Used cars in UAE'],
  [{ currentCityId: ['3'], currentCity: 'All cities in UAE' }, 'Used cars in Dubai'],
  [{ currentCityId: ['3', '6'] }, 'Used cars in UAE'],
  [{}, 'Used cars in UAE'],
])('the top line of %j is "%s"', (search, line) => {
  expect(getTopLine(search)).toBe(line);
});

test('in KSA the top line names that country', () => {
  runAs({ region: 'ksa', config });
  expect(getTopLine({})).toBe('Used cars in KSA');
});

test.each<[SavedSearch, string[], string[]]>([
  [{}, ['Any price & Year'], ['أي سعر & سنة']],
  [{ priceMaxValue: 25_500 }, ['AED\u00a00k-25.5k'], ['0 - 25.5\u00a0ألف\u00a0درهم']],
  [
    { priceMinValue: 150_000, yearMinValue: 2018 },
    ['AED\u00a0150k-300k+', '2018-2026'],
    ['150 - 300+\u00a0ألف\u00a0درهم', '\u200f2018 - 2026'],
  ],
  [{ ...monthly, emiSelectedMinValue: 1.5 }, ['AED\u00a01.5k-10.0k+'], ['1.5 - 10.0+\u00a0ألف\u00a0درهم']],
  [monthly, ['AED\u00a020k-300k+'], ['20 - 300+\u00a0ألف\u00a0درهم']],
])('the detail line of %j is %j', (search, english, arabic) => {
  expect(getDetailLine(search)).toEqual(english);
  runAs({ config, language: 'ar' });
  expect(getDetailLine(search)).toEqual(arabic);
});

// Colours and their ids count as one kind, and the city adds a second because a make takes the top
// line. Loan details count only with finance selected: period, down payment and instalment range
// make 3.
test.each<[SavedSearch, number]>([
  [{ fuelType: ['Hybrid'], carOptions: ['1'], yearMinValue: 2020, currentCityId: 3 }, 0],
  [{ badges: ['negotiable', 'hotDeal'], mileageMaxValue: 50_000 }, 2],
  [{ colors: ['Red'], colorsIds: [4], makeModelTags: ['kia'], currentCityId: ['3'] }, 2],
  [{ loanPeriodYears: 2, downPayment: 33, emiSelectedMinValue: 1 }, 0],
  [{ ...monthly, loanPeriodYears: 2, downPayment: 33, emiSelectedMinValue: 1, emiSelectedMaxValue: 2 }, 3],
])('%j has %i further filters', (search, count) => {
  expect(getRemainingFiltersCount(search)).toBe(count);
});
