/*
 * Checks the search state from the outside: tests assign its fields, run one of its methods and
 * compare the filter text, facets, counts or storage that result. The setup builds a new state
 * from a fixed configuration before each test. Later groups add stored finance choices, and
 * searches that are saved and loaded again. Since restoring and storing are asynchronous, several
 * tests depend on what is awaited and when.
 */
import { setImmediate as settled } from 'node:timers/promises';
import { FirebaseManager } from '@/config/firebase-manager';
import { AppConstants } from '@/constants/app-constants';
import { deepEqual } from '@/helpers/collections';
import { storage } from '@/platform/device/storage';
import { settings } from '@/platform/settings';
import { recentSearchListener } from './recent-search';
import { createAlgoliaObject, getAlgoliaObject, type SavedSearch } from './saved-search';
import { checkForNumberAlgoliaSearch, getColorIdsFromColors, type SearchFilters } from './search-filters';
import { SearchState } from './search-state';

/**
 * Shared by the tests of counting, clearing, starting over and loading back. The values differ
 * from the defaults, such as 2022 against a `max_year` of 2023, and the counting test pins their
 * total at 17, so a change here can alter that number.
 */
const everything: Partial<SearchFilters> = {
  badges: ['negotiable'],
  colors: ['Red'],
  colorsIds: [4],
  carOptions: ['1'],
  bodyTypes: ['suv'],
  transmissionType: 'transmission_1',
  priceGuidanceBadge: ['goodDeal'],
  sellerType: '0',
  features: ['GPS=1'],
  yearMaxValue: 2022,
  priceMinValue: 1000,
  mileageMaxValue: 50000,
  currentCityId: ['3'],
  makeModelTags: ['kia'],
  groupTags: [{ label: '', tagKey: '', ids: [], tags: [] }],
  fuelType: ['Diesel'],
  isFinanceSelected: true,
  emiSelectedMinValue: 1,
  downPayment: 20,
  loanPeriodYears: 3,
};

let search: SearchState;

beforeEach(() => {
  settings.region = 'uae';
  // Has to be set before the state is built, because the initial `yearMaxValue` comes from
  // `max_year`. The instalment maximum of 8000 is 8 in the fields, which count in thousands.
  FirebaseManager.sharedInstance.remoteConfig = { max_year: 2023, emi_min_value: 0, emi_max_value: 8000 };
  search = new SearchState();
  search.initializeDefaultValuesFromRemoteConfig();
});

// Several badges count as one filter. A down payment of 20 counts only in finance mode, as the
// rows with and without `isFinanceSelected` show, and finance mode by itself counts as nothing. A
// colour is counted but does not make `isFiltersSelected` true.
test.each<[Partial<SearchFilters>, count: number, isSelected: boolean, isOnlyBadges: boolean]>([
  [{}, 0, false, false],
  [{ yearMaxValue: 2023, downPayment: 20 }, 0, false, false],
  [{ isFinanceSelected: true }, 0, false, false],
  [{ colorsIds: [4] }, 1, false, false],
  [{ badges: ['negotiable', 'priceDropped'], downPayment: 20 }, 1, true, true],
  [{ badges: ['negotiable', 'topCondition'] }, 1, true, false],
  [{ badges: ['negotiable'], isFinanceSelected: true, downPayment: 20 }, 2, true, false],
  [everything, 17, true, false],
])('%j counts as %d', (chosen, count, isSelected, isOnlyBadges) => {
  Object.assign(search, chosen);

  expect(search.getFiltersCount()).toBe(count);
  expect(search.isFiltersSelected()).toBe(isSelected);
  expect(search.isOnlyBadgesSelected({ exemptBadges: ['topCondition'] })).toBe(isOnlyBadges);
});

// 1.005 * 1000 is 1004.9999999999999 in floating point, so the row expecting 1005 catches a
// missing rounding. With 8 of 8 the range is at its maximum, which means "and above" and needs no
// bound.
test.each([
  [9, 15, ' AND monthly_price<=9000'],
  [1.005, 15, ' AND monthly_price<=1005'],
  [12, 15, ''],
  [8, 8, ''],
])('an instalment of up to %d, of at most %d, adds "%s"', (emiSelectedMaxValue, emiMaxValue, bound) => {
  Object.assign(search, { isFinanceSelected: true, emiSelectedMaxValue, emiMaxValue }).addFilters();

  // The text is compared exactly, including the double space after the first AND.
  expect(search.currentFilters).toBe(`used_car = 1 AND  monthly_price>100${bound} AND cashOnly = 0`);
});

test('clearing ends every filter and finance mode, and keeps the sort', () => {
  Object.assign(search, everything, { hasPriceGuidance: 0, isSaved: true }).addFilters();
  search.sortOrderSelected('Price', 1);
  search.sortOrderSelected('Trending', 0);

  // Not awaited on purpose of the check: the filters must already be clear when the call returns,
  // before any stored finance choices are restored.
  search.clearFilters();

  expect(search.getFiltersCount()).toBe(0);
  // Only the listed fields are compared. The index is still the one chosen by price, while type
  // and order are those of the later "Trending" call; `hasPriceGuidance` is 0, not the 1 of new
  // filters.
  expect({ ...search }).toMatchObject({
    currentFilters: 'used_car = 1',
    isFinanceSelected: false,
    isSaved: false,
    hasPriceGuidance: 0,
    currentIndex: 'All_Rovendix_Cars-by-price-desc',
    sortType: 'Trending',
    sortOrder: 'asc',
  });
});

// In the second row `chosen` replaces the whole badge list, which is why "negotiable" is missing
// from what is left.
test.each<[string, Partial<SearchFilters>, string[]]>([
  ['goes if finance mode had put it in', { downPayment: 0 }, ['negotiable']],
  ['stays if the buyer had chosen it', { badges: ['zeroDownPayment'], downPayment: 0 }, ['zeroDownPayment']],
])('on the way back to full prices the zero-down badge %s', (_, chosen, left) => {
  Object.assign(search, { badges: ['negotiable'], ...chosen, isFinanceSelected: true });
  // In the first row this call is what adds the badge, for a down payment of 0 in finance mode.
  // Without it there would be nothing for the reset to take out.
  search.addFilters();
  expect(search.badges).toContain('zeroDownPayment');

  search.resetFinanceValues();
  expect(search.badges).toEqual(left);
});

test('readers are told once a tick, and only of a change', async () => {
  // Lets any notice still queued by the setup go out before the reader subscribes, so that it
  // counts only what follows.
  await settled();
  const reader = jest.fn();
  const unsubscribe = search.subscribe(reader);

  search.badges = ['negotiable'];
  search.addFilters();
  await settled();
  // 2023 is already the value, so this assignment must stay silent. The one expected call belongs
  // to the badge change and `addFilters`, which share a tick.
  search.yearMaxValue = 2023;
  await settled();
  unsubscribe();
  search.clearFilters();
  await settled();

  expect(reader).toHaveBeenCalledTimes(1);
});

test('a record of the search holds its fields alone', () => {
  expect(getAlgoliaObject(Object.assign(search, { currentCity: 'Dubai' }))).toEqual(
    expect.objectContaining({ currentCity: 'Dubai', isSaved: false }),
  );
  expect(getAlgoliaObject(search)).not.toHaveProperty('nPages');
});

test('no alert is made of a number; colours are known by their ids', () => {
  const canBeAlert = (tag: string) => checkForNumberAlgoliaSearch({ makeModelTags: ['bmw', tag] });
  // `Number` ignores the spaces around 12, so that tag is a whole number. "3 series" gives NaN
  // against 3, and "12.5" gives 12.5 against 12, so both pass.
  expect(['2015', ' 12 ', '3 series', '12.5'].map(canBeAlert)).toEqual([false, false, true, true]);
  // "Pink" yields no id and is passed over without an error.
  expect(getColorIdsFromColors(['Silver', 'Pink', 'Black'])).toEqual([1, 13]);
});

describe('the stored finance choices', () => {
  // Each value takes another path through loading: 7.5 is kept, 3.9 is cut to 3, 0 gives way to
  // the default, which is also 0, and "much" is no number, so the default of 8 applies.
  beforeEach(() =>
    storage.multiSet({
      down_payment_user_preference: '7.5',
      loan_period_user_preference: '3.9',
      emi_min_user_preference: '0',
      emi_max_user_preference: 'much',
    }),
  );

  test('are restored, with the defaults for what cannot be used', async () => {
    search.emiSelectedMaxValue = 2;
    await search.initializeNonDefaultFinancingValues();

    expect({ ...search }).toMatchObject({
      downPayment: 7.5,
      loanPeriodYears: 3,
      emiSelectedMinValue: 0,
      emiSelectedMaxValue: 8,
    });
  });

  test('never replace a value that was set after the restore began, even to what it was', async () => {
    // The restore is left running while the next line assigns 10, the value already there.
    // Comparing values would miss that; the assignment itself has to protect the field. The
    // untouched loan period still becomes 3.
    const restored = search.clearFilters();
    search.downPayment = 10;
    await restored;

    expect([search.downPayment, search.loanPeriodYears]).toEqual([10, 3]);
  });

  test('are those of a new search by the same kind of price, whatever the search before had', async () => {
    Object.assign(search, everything, { downPayment: 0, emiSelectedMaxValue: 1.5 });
    await search.startOver();
    search.addFilters();

    // Finance mode survives, but the instalment limit of 1.5 does not: it is back at the maximum
    // of 8, so no upper bound appears.
    expect(search.currentFilters).toBe('used_car = 1 AND  monthly_price>100 AND cashOnly = 0');
    expect(search.downPayment).toBe(7.5);
  });

  test('are overwritten by a reset to the defaults', async () => {
    await search.resetDefaultFinancingValues();
    // Loading again shows that the reset reached storage; otherwise 7.5 and 3 would come back.
    await search.initializeNonDefaultFinancingValues();

    expect([search.downPayment, search.loanPeriodYears]).toEqual([10, 5]);
  });
});

describe('a kept search', () => {
  const recent = () => storage.getItems<SavedSearch>(AppConstants.RECENT_SEARCHES_LOCAL_STORAGE_KEY);
  const last = () => storage.getItems<SavedSearch>(AppConstants.LAST_SEARCHES_LOCAL_STORAGE_KEY);

  test('is stored and announced only when it has filters, and loads back the same', async () => {
    const announced = jest.fn();
    recentSearchListener.fill(announced);
    await search.saveRecentSearch();
    expect([await recent(), announced.mock.calls]).toEqual([[], []]);

    Object.assign(search, everything, { isSaved: true });
    // With false the search joins the recent ones only, so the list of last searches must still be
    // empty below.
    await search.saveRecentSearch(false);
    const [stored = {}] = await recent();
    expect(announced).toHaveBeenCalledWith(stored);
    expect(await last()).toEqual([]);
    await search.saveRecentSearch();
    expect(await last()).toEqual([stored]);

    const other = new SearchState();
    other.setFiltersObj(stored, true);
    // `isSaved` was true when the search was stored, so false here shows that loading does not
    // carry it over.
    expect({ ...other }).toMatchObject({ ...everything, isSaved: false });
    expect(await storage.get(AppConstants.EMI_MIN_USER_PREFERENCE)).toBe('1');
  });

  test.each([
    ['uae', ['GCCspecs=1']],
    ['ksa', ['GCCspecs=1', 'GCCspecs=6']],
  ] as const)('in %s holds the specifications %j, as the search then does', (region, features) => {
    settings.region = region;
    search.features = ['GCCspecs=1'];

    expect(search.prepareRecentSearchObject().features).toEqual(features);
    // Preparing the record also changes the live search: in "ksa" the added `GCCspecs=6` must
    // appear in its own features.
    expect(search.features).toEqual(features);
  });

  // A web name of a seller type is turned back into its id, a single city becomes a list, and city
  // 0 is dropped. Cities share an inner list, which Algolia reads as "or". In the last row the
  // values have the wrong type and count as unset.
  test.each<[SavedSearch, facets: unknown[]]>([
    [{ sellerType: 'simple_dealer', currentCityId: 3 }, ['dealer_category:simple', ['city:3']]],
    [{ sellerType: 'certified_dealer', currentCityId: 0 }, ['dealer_category:certified_pre_owned']],
    [{ currentCityId: [3, 6] }, [['city:3', 'city:6']]],
    [{}, []],
    [{ priceGuidanceBadge: 1, transmissionType: [] } as unknown as SavedSearch, []],
  ])("in the backend's form %j filters by %j", (alert, facets) => {
    search.setFiltersObj(alert);
    search.addFilters();

    expect(search.createFacetFilters()).toEqual(facets);
    expect(search.currentFilters).toBe('used_car = 1');
  });

  test('takes a finance value that an earlier version has kept as an empty text for the usual one', () => {
    const empty = { downPayment: '', loanPeriodYears: '', emiSelectedMinValue: '', emiSelectedMaxValue: '' };
    search.setFiltersObj({ ...empty, isFinanceSelected: true } as unknown as SavedSearch);
    search.addFilters();

    expect(search.currentFilters).toBe('used_car = 1 AND  monthly_price>100 AND cashOnly = 0');
    expect(search.isFinancingChanged()).toBe(false);
  });

  // In the first row 2023 is the unset year and a down payment of 0 falls back to the default,
  // while `isSaved` and `colors` take no part. In the second, both ids become the number 4.
  test.each<[SavedSearch | undefined, SavedSearch, isSame: boolean]>([
    [undefined, { yearMaxValue: 2023, downPayment: 0, isSaved: true, colors: ['Red'] }, true],
    [{ colorsIds: ['4'] }, { colorsIds: [4] }, true],
    [{ badges: ['negotiable'] }, {}, false],
  ])('%j and %j are the same search: %s', (one, other, isSame) => {
    expect(deepEqual(createAlgoliaObject(one), createAlgoliaObject(other))).toBe(isSame);
  });
});
