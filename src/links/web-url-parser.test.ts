/*
 * Checks how site addresses become filters, sort orders, stored finance choices and single values.
 * The larger tables go through `filtersFrom`, which resets the shared search, applies an address
 * and returns only what changed. Expected objects therefore list the complete effect, and `{}`
 * means that the address changed none of the compared filters. The remaining tests call the
 * parser's small readers directly or check the table of names it depends on.
 */
import { runAs } from '@test/run-as';
import { normalizeName } from '@/config/make-model-names';
import { AppConstants } from '@/constants/app-constants';
import { MAKES_MODELS_TRANSLATIONS } from '@/constants/makes-models';
import { storage } from '@/platform/device/storage';
import { AlgoliaManager } from '@/search/algolia-manager';
import { SearchFilters } from '@/search/search-filters';
import { WebUrlParser } from './web-url-parser';

const search = AlgoliaManager.sharedInstance;

// The name translations are supplied before each test, because the Arabic rows need them to find
// the English make and model.
beforeEach(() => runAs({ config: { translations: MAKES_MODELS_TRANSLATIONS } }));

/** The filters that differ from those of a new search. */
async function filtersFrom(path: string) {
  const fresh = new SearchFilters();
  // The search is one shared object, so the filters and sort order of the previous row have to be
  // put back before the next address is applied.
  Object.assign(search, fresh).clearSortOrder();
  await WebUrlParser.setUsedCarsFiltersFromUrl(`https://site/${path}`);
  const names = Object.keys(fresh) as (keyof SearchFilters)[];
  // Compared as JSON, so that two lists with the same content count as equal although they are
  // different arrays.
  const changed = names.filter((name) => JSON.stringify(search[name]) !== JSON.stringify(fresh[name]));
  return Object.fromEntries(changed.map((name) => [name, search[name]]));
}

const dubai = { currentCity: 'Dubai', currentCityId: ['3'] };
const camry2020 = { makeModelTags: ['toyota camry'], yearMinValue: 2020, yearMaxValue: 2020 };

// Rows cover the path and how the query joins it. "uae" and the unknown "atlantis" set no city,
// and "-anything" is refused because of its leading hyphen. Arabic digits give the same year as
// Latin ones. A "best-price" or "search" inside a campaign value must not change how the path is
// read. With `cities=1,6` the ids from the query replace Dubai's "3" while the name stays. The
// last row has "---", "___" and "_-_" in place of "?", "&" and "#".
test.each([
  ['dubai/used-cars/toyota/camry', { ...dubai, makeModelTags: ['toyota camry'] }],
  ['abu-dhabi/used-cars', { currentCity: 'Abu Dhabi', currentCityId: ['1'] }],
  ['uae/used-cars/Toyota/', { makeModelTags: ['toyota'] }],
  ['uae/used-cars/peugeot/3008', { makeModelTags: ['peugeot 3008'] }],
  ['uae/حراج-السيارات/تويوتا/لاند-كروزر', { makeModelTags: ['toyota land-cruiser'] }],
  ['atlantis/حراج-السيارات', {}],
  ['uae/used-cars?minprice=20', { priceMinValue: 20_000 }],
  ['uae/used-cars/-anything', {}],
  ['dubai/used-cars/toyota/camry/2020-price', { ...dubai, ...camry2020 }],
  ['uae/حراج-السيارات/تويوتا/كامري/٢٠٢٠-السعر', camry2020],
  ['uae/used-cars/toyota/camry/best-price', { makeModelTags: ['toyota camry'] }],
  ['uae/used-cars/toyota?utm_source=search&utm_term=best-price', { makeModelTags: ['toyota'] }],
  ['uae/used-cars/toyota?keyword=Nissan,كيا', { makeModelTags: ['nissan', 'kia'] }],
  ['dubai/used-cars/search?cities=1,6', { ...dubai, currentCityId: ['1', '6'] }],
  [
    'uae/used-cars/search---minyear=2018___bodystyle=suv,sedan_-_top',
    { yearMinValue: 2018, bodyTypes: ['suv', 'sedan'] },
  ],
])('the listings address %s', async (path, filters) => {
  expect(await filtersFrom(path)).toEqual(filters);
});

// Unusable values are dropped one at a time, but a malformed query is dropped whole:
// `minprice=20&odd` loses its valid price too. Of two `minprice` values the last counts, giving
// 20,000. "automatic,manual" matches no single transmission. Words like "constructor" and
// "__proto__" are there because a plain object would find something under them.
test.each([
  ['minyear=2015&maxyear=2019x', { yearMinValue: 2015, yearMaxValue: 2019 }],
  ['minprice=10&minprice=20&maxprice=50', { priceMinValue: 20_000, priceMaxValue: 50_000 }],
  ['minmileage=5&maxmileage=80', { mileageMinValue: 5000, mileageMaxValue: 80_000 }],
  ['trim=1,3&dealer=0&empty=', { carOptions: ['1', '3'], sellerType: '0' }],
  ['colorPaint=black,gold', { colors: ['Black', 'Gold'], colorsIds: [1, 12] }],
  ['transmission=automatic', { transmissionType: 'transmission_1' }],
  ['transmission=automatic,manual', {}],
  ['features=sun-roof,wings,constructor,family-sized', { features: ['roofType:Sunroof', 'seats>=7'] }],
  ['badges=urgent-sale,shiny,top-condition', { badges: ['urgentSale', 'topCondition'] }],
  ['pricey_deal=1&good_deal=0&great_deal=1', { priceGuidanceBadge: ['greatDeal', 'priceyDeal'] }],
  ['fuelType=Diesel,steam,Petrol OR used_car:0', { fuelType: ['Diesel'] }],
  ['minEMI=0.5&maxEMI=2.5', { isFinanceSelected: true, emiSelectedMinValue: 0.5, emiSelectedMaxValue: 2.5 }],
  ['minprice=abc&maxprice=-5&minyear=99999999999999999999999&loanYears=0&maxEMI=x', {}],
  ['bodystyle=-suv,&cities=all&dealer=NaN&keyword=&list=__proto__', {}],
  ['minprice=20&odd', {}],
  ['minprice=20&a=b=c', {}],
  ['minprice=20&keyword=%E0', {}],
  ['list=favorites', {}],
])('the query %s', async (query, filters) => {
  expect(await filtersFrom(`uae/used-cars/search?${query}`)).toEqual(filters);
});

// Case does not matter and a space stands for "+", but the name must match in full: "price" alone
// chooses nothing and leaves the cleared order.
test.each([
  ['Price+desc', 'Price', 'desc'],
  ['kms ASC', 'Mileage', 'asc'],
  ['published', 'trending_latest', 'desc'],
  ['price', '', ''],
  ['', '', ''],
])('sort=%s', async (sort, sortType, sortOrder) => {
  // Called for its effect on the search; the returned filters are not needed here.
  await filtersFrom(`uae/used-cars?sort=${sort}`);
  expect([search.sortType, search.sortOrder]).toEqual([sortType, sortOrder]);
});

test('finance values turn finance mode on and are kept on the device', async () => {
  // A down payment of 0 has to survive as a choice, so a check for truthiness in the parser would
  // break this test.
  expect(await filtersFrom('uae/used-cars?downPayment=0&loanYears=4')).toMatchObject({
    isFinanceSelected: true,
    downPayment: 0,
    loanPeriodYears: 4,
  });
  // The preference for the lowest instalment was not in the address, so it must still read as
  // null; the other two come back as texts.
  const { DOWN_PAYMENT_USER_PREFERENCE, LOAN_PERIOD_USER_PREFERENCE, EMI_MIN_USER_PREFERENCE } = AppConstants;
  expect(
    await storage.multiGet([
      DOWN_PAYMENT_USER_PREFERENCE,
      LOAN_PERIOD_USER_PREFERENCE,
      EMI_MIN_USER_PREFERENCE,
    ]),
  ).toEqual(['0', '4', null]);
});

test("one of the buyer's lists becomes a filter", async () => {
  // One id is a text and one a number, to show that both end up as texts.
  await storage.setItems(AppConstants.RECENT_CARS_STORAGE_KEY, ['7', 9]);
  expect(await filtersFrom('uae/used-cars?list=recent')).toEqual({
    groupTags: [
      {
        label: 'filter_recently_viewed',
        tagKey: 'recently_viewed_tag',
        ids: ['7', '9'],
        tags: ['c-7', 'c-9'],
      },
    ],
  });
});

/**
 * The last segment holds two numbers: 195983 is read as the inspection id and 199704 as the car
 * id.
 */
const CAR = 'dubai/used-car/toyota/land-cruiser/2017/195983-199704';

// The first column names the method to call; `as const` keeps those names as literal types, so a
// misspelt one does not compile. Some rows fix less obvious results: `utm_source` wins over
// `source`, a text without "?" falls back to "deep_link", and a slash before the query leaves the
// seller sub-screen empty.
test.each([
  ['getCarIdFromUrl', `${CAR}?utm=a-b`, '199704'],
  ['getCarIdFromUrl', 'dubai/used-car/toyota/2017-5', ''],
  ['getInspectionIDFromUrl', `${CAR}/checkout`, '195983'],
  ['getSubScreenFromDetail', `${CAR}/checkout`, 'checkout'],
  ['getSubScreenFromDetail', `${CAR}/ask?utm=1`, 'ask?utm=1'],
  ['getSubScreenFromDetail', CAR, ''],
  ['getSellerPortalSubScreen', 'seller/offers?id=5', 'offers'],
  ['getSellerPortalSubScreen', 'seller/offers/?id=5', ''],
  ['getCardId', 'seller/offers?id=5&utm_source=x', '5'],
  ['getMagicLinkTokenFrom', 'seller/login?t=abc&utm=1', 'abc'],
  ['getMagicLinkTokenFrom', 'seller/ads', ''],
  ['getAttributionSource', 'x?source=a&utm_source=b', 'b'],
  ['getAttributionSource', 'source=a', 'deep_link'],
  ['getAttributionSiteAndCreativeId', 'x?site_id=12&creative_id=99', ['12', '99']],
  ['getAttributionSiteAndCreativeId', 'x?a=1', ['deep_link', '']],
  ['checkIfSellPageUrl', 'uae/used-car/sell', true],
  ['checkIfSellGenericPage', 'uae/used-car/sell/toyota', true],
  ['checkIfSellGenericPage', 'uae/used-car/sell/2020', false],
] as const)('%s of %s', (name, path, result) => {
  expect(WebUrlParser[name](`https://site/${path}`)).toEqual(result);
});

test('a link of thousands of words is read at once', async () => {
  const started = performance.now();
  // About 25,000 characters, enough to expose a pattern or loop whose time grows much faster than
  // its input.
  await filtersFrom(`uae/used-cars/toyota/${'word '.repeat(5000)}`);
  expect(performance.now() - started).toBeLessThan(1500);
});

test('no two models share an Arabic name', () => {
  const models = Object.values(MAKES_MODELS_TRANSLATIONS.models);
  const countOf = (language: 'en' | 'ar') =>
    new Set(models.map((names) => normalizeName(names[language]))).size;
  // Counts of distinct names are compared. Two models with different English names but one Arabic
  // name would make the Arabic count smaller, and an Arabic address could then not be traced to a
  // single model.
  expect(countOf('ar')).toBe(countOf('en'));
});
