/*
 * Checks AlgoliaManager against a local backend, both in the queries that it sends and in the cars
 * that it returns. A fresh manager is started before each test, and the recorded requests are read
 * back afterwards. Each filter example states its rule twice, as an expected query and as a
 * predicate over the market, so a query that looks right but finds other cars fails as well.
 * Further tests cover the order of results, the labels on requests, and what faulty or late
 * replies leave behind.
 */
import { useLocalBackend } from '@test/local-backend';
import { FirebaseManager } from '@/config/firebase-manager';
import { AppConstants } from '@/constants/app-constants';
import { connectivity } from '@/platform/device/connectivity';
import { storage } from '@/platform/device/storage';
import type { SearchQuery } from '@/platform/services/search-client';
import { settings } from '@/platform/settings';
import { AlgoliaManager } from './algolia-manager';
import type { ListingHit } from './listing-hit';
import { SearchFilters } from './search-filters';

const QUERIES = '1/indexes';
// The market's cars are as old in every year.
const YEAR = new Date().getFullYear();
const backend = useLocalBackend();

let search: AlgoliaManager;

/**
 * Replaces search with a manager for the region. The settings and the configuration must be in
 * place before the manager is initialized, and the defaults are read from the configuration last.
 */
async function startIn(region: 'uae' | 'ksa') {
  Object.assign(settings, { region, countryId: region === 'uae' ? '1' : '2' });
  const { ALGOLIA_APPLICATION_ID, ALGOLIA_API_KEY } = settings;
  // With max_year at YEAR, a year range without a chosen top is expected to end at YEAR.
  FirebaseManager.sharedInstance.remoteConfig = { ALGOLIA_APPLICATION_ID, ALGOLIA_API_KEY, max_year: YEAR };
  search = new AlgoliaManager();
  await search.initialize();
  search.initializeDefaultValuesFromRemoteConfig();
}

beforeEach(() => startIn('uae'));
afterEach(() => jest.restoreAllMocks());

/**
 * A body may be recorded as text or as an object, so both are taken. One request can carry several
 * queries.
 */
async function sent() {
  const requests = await backend.requests(QUERIES);
  return requests.map(({ headers, body }) => ({
    headers,
    queries: (typeof body === 'string' ? JSON.parse(body) : body).requests as SearchQuery[],
  }));
}

/**
 * Gives the first query of the latest request, so call it right after the search in question.
 */
const lastQuery = async () => (await sent()).at(-1)?.queries[0];
const idsOf = (cars: ListingHit[]) => cars.map((car) => car.carID);
/**
 * A buyer's list carries its cars twice: 99 gives the id "99" and the tag "c-99".
 */
const listOf = (ids: number[]) => ({
  label: '',
  tagKey: '',
  ids: ids.map(String),
  tags: ids.map((id) => `c-${id}`),
});

describe('the filters', () => {
  /** With the attributes that only filters read. */
  type Car = Required<ListingHit> & Record<string, unknown>;
  type Example = {
    name: string;
    /**
     * Left out, the example runs in the UAE, where beforeEach has started.
     */
    region?: 'ksa';
    chosen: Partial<SearchFilters>;
    /**
     * Names just the members that differ from a query without filters.
     */
    query: Partial<SearchQuery>;
    matches(car: Car): unknown;
  };

  // Both ends are included, as in "salePrice:50000 TO 100000".
  const between = (value: number, min: number, max: number) => value >= min && value <= max;
  // The lower bound is excluded and the upper one included, as in the query's > and <=. A car for
  // cash only is out whatever its monthly price.
  const isFinanced = (car: Car, above: number, upTo = Infinity) =>
    car.monthly_price > above && car.monthly_price <= upTo && car.cashOnly === '0';
  const isGreen = (car: Car) => car.fuelType === 'Hybrid' || car.fuelType === 'Electric';

  const examples: Example[] = [
    { name: 'nothing', chosen: {}, query: {}, matches: () => true },
    {
      name: 'a badge',
      chosen: { badges: ['priceDropped'] },
      query: { filters: 'used_car = 1 AND price_dropped=1' },
      matches: (car) => car.price_dropped,
    },
    {
      name: 'a price range',
      chosen: { priceMinValue: 50000, priceMaxValue: 100000 },
      query: { filters: 'used_car = 1 AND salePrice:50000 TO 100000' },
      matches: (car) => between(car.salePrice, 50000, 100000),
    },
    {
      name: 'ranges that are open at the top',
      chosen: { yearMinValue: YEAR - 7, mileageMinValue: 50000, priceMinValue: 150000 },
      query: {
        filters: `used_car = 1 AND year:${YEAR - 7} TO ${YEAR} AND mileage>=50000 AND salePrice>=150000`,
      },
      // With no maximum chosen, mileage and price turn into ">=" clauses, while the year still
      // names its top.
      matches: (car) => car.year >= YEAR - 7 && car.mileage >= 50000 && car.salePrice >= 150000,
    },
    {
      name: 'nearly new cars',
      chosen: {
        yearMinValue: YEAR - 2,
        mileageMaxValue: 50000,
        badges: ['topCondition'],
        features: ['serviceContract:1', 'manufacturerWarranty:1'],
      },
      query: {
        filters: `used_car = 1 AND year:${YEAR - 2} TO ${YEAR} AND mileage:0 TO 50000 AND top_condition=1`,
        facetFilters: ['manufacturerWarranty:1', 'serviceContract:1'],
      },
      // The order of the facets is part of the expectation: the warranty comes first in the query,
      // although the service contract was chosen first.
      matches: (car) =>
        car.year >= YEAR - 2 &&
        car.mileage <= 50000 &&
        car.top_condition &&
        car.manufacturerWarranty &&
        car.serviceContract,
    },
    {
      name: 'alternatives of three kinds',
      chosen: {
        badges: ['negotiable', 'topCondition'],
        fuelType: ['Hybrid', 'Electric'],
        priceGuidanceBadge: ['greatDeal', 'goodDeal'],
      },
      query: {
        filters:
          'used_car = 1 AND negotiable=1 OR (top_condition=1) AND fuelType:Hybrid OR fuelType:Electric AND (great_deal=1 OR good_deal=1)',
      },
      // Choices of one kind are alternatives, and the kinds add up. The query leaves some of its
      // OR groups without brackets, so the brackets here spell out the grouping that the backend
      // must apply.
      matches: (car) =>
        (car.negotiable || car.top_condition) && isGreen(car) && (car.great_deal || car.good_deal),
    },
    {
      name: 'finance as it comes',
      chosen: { isFinanceSelected: true, badges: ['zeroDownPayment'] },
      query: { filters: 'used_car = 1 AND  monthly_price>100 AND cashOnly = 0' },
      // The zeroDownPayment badge adds no clause. Where zero_downpayment=1 is expected further
      // down, it comes with a downPayment of 0 and without this badge.
      matches: (car) => isFinanced(car, 100),
    },
    {
      name: 'instalments, which replace the price',
      chosen: {
        isFinanceSelected: true,
        emiSelectedMinValue: 1.5,
        emiSelectedMaxValue: 4,
        priceMaxValue: 100000,
      },
      query: { filters: 'used_car = 1 AND  monthly_price>1500 AND monthly_price<=4000 AND cashOnly = 0' },
      // Instalments are chosen in thousands, so 1.5 and 4 become 1500 and 4000. The priceMaxValue
      // of 100000 must leave no trace in the query.
      matches: (car) => isFinanced(car, 1500, 4000),
    },
    {
      name: 'finance without a down payment',
      chosen: { isFinanceSelected: true, emiSelectedMaxValue: 2.5, downPayment: 0, badges: ['negotiable'] },
      query: {
        filters:
          'used_car = 1 AND  monthly_price>100 AND monthly_price<=2500 AND cashOnly = 0 AND negotiable=1 OR (zero_downpayment=1)',
      },
      // With only a maximum chosen, the lower bound stays at 100. The missing down payment joins
      // the badges as an alternative, so a negotiable car passes without it.
      matches: (car) => isFinanced(car, 100, 2500) && (car.negotiable || car.zero_downpayment),
    },
    {
      name: 'facets and features',
      chosen: {
        carOptions: ['2', '3'],
        bodyTypes: ['suv', 'pick-up'],
        colors: ['Black', 'White', 'Grey'],
        transmissionType: 'transmission_1',
        features: ['GPS=1', 'roofType:Sunroof', 'seats>=7'],
        sellerType: '2',
        currentCityId: ['3', '1'],
      },
      query: {
        facetFilters: [
          ['carOption:2', 'carOption:3'],
          ['bodyType:suv', 'bodyType:pick-up'],
          ['colorPaint:Black', 'colorPaint:White', 'colorPaint:Grey'],
          'transmissionType:Automatic',
          'roofType:Sunroof',
          'dealer_category:certified_pre_owned',
          ['city:3', 'city:1'],
        ],
        numericFilters: ['GPS=1', 'seats>=7', 'country_id=1'],
      },
      // Entries in an inner list are alternatives, and the outer ones must hold together. Features
      // are split by their operator: "roofType:Sunroof" is a facet, while "GPS=1" and "seats>=7"
      // are numeric.
      matches: (car) =>
        ['2', '3'].includes(car.carOption) &&
        ['suv', 'pick-up'].includes(car.bodyType) &&
        ['Black', 'White', 'Grey'].includes(car.colorPaint) &&
        car.transmissionType === 'Automatic' &&
        car.GPS &&
        car.roofType === 'Sunroof' &&
        Number(car.seats) >= 7 &&
        car.dealer_category === 'certified_pre_owned' &&
        [3, 1].includes(car.city),
    },
    {
      name: 'private sellers in Riyadh, with either code for GCC specifications',
      region: 'ksa',
      chosen: {
        features: ['GCCspecs=1', 'GPS=1', 'GCCspecs=6'],
        sellerType: '0',
        currentCityId: ['9'],
        makeModelTags: ['toyota land-cruiser', 'nissan'],
      },
      query: {
        facetFilters: [['city:9']],
        numericFilters: ['GPS=1', ['GCCspecs=1', 'GCCspecs=6'], 'certified_dealer_id=0', 'country_id=2'],
        tagFilters: [['toyota land cruiser', 'nissan'], []],
      },
      // The two codes for specifications are gathered into one inner list, so either will do. Left
      // as separate entries they would both have to hold, and no car has two codes.
      matches: (car) =>
        [1, 6].includes(car.GCCspecs) &&
        car.GPS &&
        !car.certified_dealer_id &&
        car.city === 9 &&
        (car.make === 'Nissan' || car.model === 'Land Cruiser'),
    },
    {
      name: 'names with hyphens',
      chosen: { makeModelTags: ['mercedes-e-class', 'bmw 3-series'] },
      query: { tagFilters: [['mercedes e-class', 'bmw 3 series'], []] },
      // Hyphens cannot simply be replaced: "mercedes-e-class" keeps the one inside the model's
      // name, while "bmw 3-series" loses its own.
      matches: (car) => ['E-Class', '3 Series'].includes(car.model),
    },
    {
      name: 'nearly everything at once',
      chosen: {
        isFinanceSelected: true,
        emiSelectedMinValue: 1.5,
        emiSelectedMaxValue: 4,
        yearMinValue: YEAR - 10,
        yearMaxValue: YEAR - 1,
        mileageMaxValue: 100000,
        badges: ['negotiable', 'topCondition'],
        fuelType: ['Petrol', 'Electric'],
        priceGuidanceBadge: ['greatDeal'],
        hasPriceGuidance: 0,
      },
      query: {
        filters: `used_car = 1 AND  monthly_price>1500 AND monthly_price<=4000 AND cashOnly = 0 AND year:${YEAR - 10} TO ${YEAR - 1} AND mileage:0 TO 100000 AND negotiable=1 OR (top_condition=1) AND fuelType:Petrol OR fuelType:Electric AND (great_deal=1 OR hasPriceGuidance=0)`,
      },
      // A hasPriceGuidance of 0 widens the choice: cars without guidance pass beside the great
      // deals.
      matches: (car) =>
        isFinanced(car, 1500, 4000) &&
        between(car.year, YEAR - 10, YEAR - 1) &&
        car.mileage <= 100000 &&
        (car.negotiable || car.top_condition) &&
        ['Petrol', 'Electric'].includes(car.fuelType) &&
        (car.great_deal || !car.hasPriceGuidance),
    },
    {
      name: 'values that try to add clauses',
      chosen: { badges: ['constructor'], fuelType: ['Diesel', 'Petrol OR used_car=1'] },
      query: { filters: 'used_car = 1 AND fuelType:Diesel' },
      // "constructor" is a name that plain objects inherit, so a bare lookup in a table would find
      // something. Neither it nor the fuel with a clause inside may reach the query, while Diesel
      // still does.
      matches: (car) => car.fuelType === 'Diesel',
    },
  ];

  test.each(examples)('$name', async ({ region, chosen, query, matches }) => {
    if (region) await startIn(region);
    const edition = `used_car = 1 AND country_id=${settings.countryId}`;
    // Reads the region's cars as one large page before the choices are applied. The country is
    // written into the filter text, since the two lists passed here are empty.
    const market = (await search.makeRequestWithFilters(0, edition, [], [], 1000)) as Car[];
    const expected = market.filter(matches);

    // The choices are plain fields, and addFilters then builds the query from them.
    Object.assign(search, chosen).addFilters();
    const firstPage = await search.makeRequest(0);

    // The example's members replace the defaults whole. One that sets numericFilters must
    // therefore name the country_id itself.
    expect(await lastQuery()).toEqual({
      indexName: settings.ALGOLIA_INDEX,
      page: 0,
      hitsPerPage: 14,
      filters: 'used_car = 1',
      facetFilters: [],
      numericFilters: ['country_id=1'],
      tagFilters: [[], []],
      ...query,
    });
    // Without a single match, the comparisons below would pass on empty lists.
    expect(expected.length).toBeGreaterThan(0);
    // The ids must also agree in order, so filtering may not disturb the ranking.
    expect(idsOf(firstPage)).toEqual(idsOf(expected.slice(0, 14)));
    // A last page that is partly filled counts as well: 30 matches would give 3 pages of 14.
    expect(search.nPages).toBe(Math.ceil(expected.length / 14));
    expect((await search.makeRequestForFiltersCount(search)).nbHits).toBe(expected.length);
  });

  test('a copy that is being edited is counted as it would be listed, and the search stays as it is', async () => {
    // The copy's maximum equals this limit and so counts as open, which is why no
    // "monthly_price<=" clause is expected.
    search.emiMaxValue = 8;
    const copy = { ...new SearchFilters(), isFinanceSelected: true, emiSelectedMaxValue: 8 };

    await search.makeRequestForFiltersCount(copy);

    expect((await lastQuery())?.filters).toBe('used_car = 1 AND  monthly_price>100 AND cashOnly = 0');
    // The copy chose finance, so a count that wrote to the manager would show up here.
    expect(search.currentFilters).toBe('used_car = 1');
  });
});

describe('the order', () => {
  test.each([
    ['Price', 0, 'salePrice'],
    ['Price', 1, 'salePrice'],
    ['Year', 1, 'year'],
    ['Mileage', 0, 'mileage'],
    ['Inspection Rating', 1, 'rate'],
  ] as const)('%s, %d sorts by %s', async (sortType, order, attribute) => {
    search.sortOrderSelected(sortType, order);
    // Pages count from 0, so this is the fourth one.
    const values = (await search.makeRequest(3)).map((car) => Number(car[attribute]));

    expect(values).toHaveLength(14);
    // Order 0 is ascending and 1 descending. The spread makes a copy, as sort works in place and
    // would otherwise change the values it is compared with.
    expect(values).toEqual([...values].sort((a, b) => (order === 0 ? a - b : b - a)));
  });

  test("one of the buyer's lists comes whole and in its own order, until a sort is chosen", async () => {
    // No car has the id 99, so four ids are asked for in one page of 4 and three cars come back.
    search.setGroupTagFilters([listOf([10007, 99, 10003, 10009])]);

    expect(idsOf(await search.makeRequest(0))).toEqual([10007, 10003, 10009]);
    expect((await lastQuery())?.hitsPerPage).toBe(4);
    // A look at one of the buyer's lists is not kept as a recent search.
    expect(await storage.getItems(AppConstants.RECENT_SEARCHES_LOCAL_STORAGE_KEY)).toEqual([]);

    search.sortOrderSelected('Price', 0);
    const prices = (await search.makeRequest(0)).map((car) => car.salePrice);
    expect(prices).toEqual([...prices].sort((a, b) => a - b));
    // Once a sort is chosen, the page returns to its usual size.
    expect((await lastQuery())?.hitsPerPage).toBe(14);
  });

  test('cars asked for by id come as asked; no ids, or unknown ones, are no cars', async () => {
    expect(idsOf(await search.fetchCarsForObjectIds(['10005', '10002']))).toEqual([10005, 10002]);
    // The same two ids the other way round show that the order is the caller's and not the
    // backend's.
    expect(idsOf(await search.fetchCarsForObjectIds(['10002', '10005']))).toEqual([10002, 10005]);
    expect(await search.getListingObjectWithCarIds(['99'])).toEqual([]);
    // An empty list must not become a query without ids, which would match the whole market.
    expect(await search.fetchCarsForObjectIds([], 'FavoriteCars')).toEqual([]);
  });
});

describe('the queries', () => {
  test('name their caller, also when several are under way', async () => {
    jest.spyOn(connectivity, 'getIPAddress').mockResolvedValue('10.0.0.7');
    // startIn has initialized the manager already. It is done again so that the mocked address can
    // reach the labels.
    await search.initialize();

    // The two calls overlap, so a label kept in shared state would carry the wrong caller.
    await Promise.all([search.makeRequest(0, true, 'Listing'), search.fetchMakeModelListings('', 'Home')]);
    await search.makeRequest(2, true, 'Listing');
    // Page 2 is asked for before and after this change. The new tag is what turns the label from
    // pagination into an applied filter.
    search.addToTagFilters('Kia');
    await search.makeRequest(2, true, 'Listing');

    const requests = await sent();
    const page = "module:Listing|-|function:fetchCarsData|-|IP:10.0.0.7|-|extraInfo:''|-|operation:";
    expect(requests[0]?.headers['x-custom-user-agent']).toBe('Rovendix_ANDROID');
    // Sorted, because the arrival order of overlapping requests is not fixed.
    expect(requests.map(({ headers }) => headers['x-custom-identifier']).sort()).toEqual([
      "module:Home|-|function:fetchMakeModel|-|IP:10.0.0.7|-|extraInfo:''|-|operation:undefined",
      `${page}FILTER_APPLIED`,
      `${page}FIRST_LISTING_PAGE_RESULT`,
      `${page}LISTING_PAGE_PAGINATION_RESULT`,
    ]);
  });

  test('ask for the three featured lists at once', async () => {
    const replies = await search.fetchFeaturedListings('FeaturedListing');

    const flags = ['price_dropped', 'negotiable', 'top_condition'] as const;
    // Each reply is counted by the flag in its own position, so replies in another order could
    // fall short of 14.
    expect(flags.map((flag, position) => replies[position]?.hits.filter((car) => car[flag]).length)).toEqual([
      14, 14, 14,
    ]);
    // The three queries travel in a single request.
    expect(await sent()).toHaveLength(1);
  });

  test('find the cars of a push that names the newly added ones', async () => {
    const filters = AppConstants.FILTER_STRING_DICTIONARY['Newly Added'] ?? '';
    const { hits, nbPages } = await search.makeRequestWithFiltersForNotification(0, filters);

    expect(hits.length).toBeGreaterThan(0);
    expect(nbPages).toBeLessThan(45);
  });

  test('for a make leave the search as it is', async () => {
    // Set by hand, so that a lookup which reset the search would be noticed.
    Object.assign(search, { isSaved: true, alert: true });

    expect((await search.fetchMakeModelListings('toy'))[0]?.make).toBe('Toyota');
    expect([search.isSaved, search.alert]).toEqual([true, true]);
  });

  test('cannot start without credentials', async () => {
    // Replaces the configuration that startIn has set, so that a new manager has no credentials to
    // start with.
    FirebaseManager.sharedInstance.updateObjectWithLocal();

    await expect(new AlgoliaManager().initialize()).rejects.toThrow('credentials');
  });

  // The faults are an error status, a good status with a body that is not JSON, and JSON whose
  // result has no hits.
  test.each([{ status: 500 }, { status: 200, body: '<html>' }, { status: 200, body: { results: [{}] } }])(
    'fail on %j, keep the page count, and work when asked again',
    async (fault) => {
      // A good request comes first, so that there is a page count to keep.
      await search.makeRequest(0);
      const { nPages } = search;
      // The fault is used up by one request, so the repeated one gets a real answer.
      await backend.fault({ path: QUERIES, times: 1, ...fault });

      await expect(search.makeRequest(1)).rejects.toThrow();
      expect(search.nPages).toBe(nPages);
      expect(await search.makeRequest(1)).toHaveLength(14);
    },
  );

  test('pass over the empty entries of a reply', async () => {
    // A null among the hits is dropped, and the car after it is kept.
    const results = [{ hits: [null, { carID: 7 }], nbPages: 1 }];
    await backend.fault({ path: QUERIES, times: 1, status: 200, body: { results } });

    expect(await search.makeRequest(0)).toEqual([{ carID: 7 }]);
  });

  test('of an earlier search leave the page count of the new one alone', async () => {
    // The delay applies to one request, so the earlier search is answered after the later one.
    await backend.fault({ path: QUERIES, delayMs: 400, times: 1 });
    const earlier = search.makeRequest(1);
    // Waits until the earlier query has reached the backend. Otherwise the later one could take
    // the delay in its place.
    while ((await backend.requests(QUERIES)).length === 0);

    search.addToTagFilters('no such make');
    await search.makeRequest(0);

    // The late reply still serves its own caller, but the count of 0 pages belongs to the newer
    // search and must not be overwritten.
    expect(await earlier).toHaveLength(14);
    expect(search.nPages).toBe(0);
  });
});
