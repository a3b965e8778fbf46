/*
 * Checks the search service from the outside. All tests but the last send real requests with the
 * Algolia client to the local backend; the last asks an index directly, in a world of its own. For
 * order and filters, a test fetches the full list of the UAE's cars, works out the expected result
 * from those records with plain functions, and compares. This depends on the list fitting into one
 * answer of 1000 hits, the most that the service accepts.
 */
import assert from 'node:assert/strict';
import { test } from 'node:test';
import { liteClient, type SearchForHits } from 'algoliasearch/lite';
import { makeModelIndexes, sellIndexes, sortedIndexes } from '../../src/constants/search-indexes.ts';
import type { MakeModelHit } from '../../src/search/listing-hit.ts';
import type { SellMakeHit, SellModelHit } from '../../src/search/sell-catalogue.ts';
import { expected } from '../expected-settings.ts';
import { useBackend } from '../test-backend.ts';
import type { listingHitOf } from '../views/listing-hit.ts';
import { createWorld } from '../world.ts';
import { indexNamed } from './indexes.ts';

type Hit = ReturnType<typeof listingHitOf>;
type Query = Partial<SearchForHits>;

const backend = useBackend();
const inUae = { filters: 'used_car = 1', numericFilters: ['country_id=1'], hitsPerPage: 1000 };

function client(apiKey = expected.ALGOLIA_API_KEY, authMode?: 'WithinQueryParameters') {
  const hosts = [{ url: new URL(backend.origin()).host, protocol: 'http', accept: 'readWrite' } as const];
  return liteClient(expected.ALGOLIA_APPLICATION_ID, apiKey, { hosts, authMode });
}

/**
 * The query is spread last, so it can name another index than the main one. The default client is
 * made anew at each call, so the backend's origin is read when a test searches and not while the
 * module loads.
 */
async function search<Found = Hit>(query: Query, through = client()) {
  const requests = [{ indexName: expected.ALGOLIA_INDEX, ...query }];
  const [result] = (await through.searchForHits<Found>({ requests })).results;
  assert.ok(result);
  return result;
}

const idsOf = (hits: Hit[]) => hits.map((hit) => hit.carID);

test('pages follow each other without a gap, featured cars first and sold ones last', async () => {
  const { hits, nbHits = 0 } = await search(inUae);
  const pageCount = Math.ceil(nbHits / 100);
  // Asks for one page more than there are. With 850 cars that is pages 0 to 9, where page 8 holds
  // the last 50 and page 9 lies past the end.
  const pages = await Promise.all(
    Array.from({ length: pageCount + 1 }, (_, page) => search({ ...inUae, hitsPerPage: 100, page })),
  );

  assert.ok(nbHits > 800);
  assert.deepEqual(
    pages.flatMap((page) => idsOf(page.hits)),
    idsOf(hits),
  );
  assert.partialDeepStrictEqual(pages.at(-1), { nbHits, nbPages: pageCount });
  assert.equal(pages.at(-1)?.hits.length, 0);
  // Gives -1 to a featured car, 0 to an ordinary one and 1 to a sold one, so in the right order
  // the numbers never fall.
  const ranks = hits.map((hit) => hit.is_sold - hit.featured_ad);
  assert.deepEqual(
    ranks,
    ranks.toSorted((one, other) => one - other),
  );
  // Both extremes must occur, or a list of nothing but zeros would pass the check above.
  assert.deepEqual([ranks[0], ranks.at(-1)], [-1, 1]);
});

test('each sorted index holds the same cars in its own order', async () => {
  // Each function turns a hit into a number that must not fall along its index, so descending
  // orders are negated. The Record type demands a function for every sorted index.
  const rising: Record<keyof typeof sortedIndexes, (hit: Hit) => number> = {
    MOST_RECENT_INDEX_NAME: (hit) => -hit.published_at,
    VETTORA_FIRST_INDEX: (hit) => -hit.showInspection.length,
    // The share of the old price that is still asked: 80,000 after 100,000 gives 0.8 and stands
    // before 0.9, the smaller discount.
    HIGHEST_DISCOUNT_INDEX_NAME: (hit) => hit.salePrice / hit.oldPrice,
    RECENT_DISCOUNT_INDEX_NAME: (hit) => -(hit.discounted_at ?? 0),
    PRICE_ASC_INDEX_NAME: (hit) => hit.salePrice,
    PRICE_DESC_INDEX_NAME: (hit) => -hit.salePrice,
    YEAR_ASC_INDEX_NAME: (hit) => hit.year,
    YEAR_DESC_INDEX_NAME: (hit) => -hit.year,
    MILEAGE_ASC_INDEX_NAME: (hit) => hit.mileage,
    MILEAGE_DESC_INDEX_NAME: (hit) => -hit.mileage,
    RATE_ASC_INDEX_NAME: (hit) => hit.rate,
    RATE_DESC_INDEX_NAME: (hit) => -hit.rate,
  };
  const all = new Set(idsOf((await search(inUae)).hits));

  for (const name of Object.keys(rising) as (keyof typeof rising)[]) {
    const { hits } = await search({ ...inUae, indexName: sortedIndexes[name] });
    const values = hits.map(rising[name]);
    assert.deepEqual(
      values,
      values.toSorted((one, other) => one - other),
      name,
    );
    assert.deepEqual(new Set(idsOf(hits)), all, name);
  }
});

test('the filters of the app find the cars that they mean', async () => {
  const { hits: all } = await search(inUae);
  const weekAgo = Math.floor(Date.now() / 1000) - 7 * 86_400;
  // Pairs a query with a predicate that says which cars it means. The first case fixes that OR
  // binds tighter than AND: (negotiable or top condition) and (hybrid or electric). The tag cases
  // fix that the entries of an inner list are alternatives, and that an empty inner list excludes
  // nothing.
  const cases: [Query, (hit: Hit) => unknown][] = [
    [
      {
        filters:
          'used_car = 1 AND negotiable=1 OR (top_condition=1) AND fuelType:Hybrid OR fuelType:Electric',
      },
      (hit) => (hit.negotiable || hit.top_condition) && ['Hybrid', 'Electric'].includes(hit.fuelType),
    ],
    [
      { filters: 'used_car = 1 AND  monthly_price>1500 AND monthly_price<=4000 AND cashOnly = 0' },
      (hit) => hit.monthly_price > 1500 && hit.monthly_price <= 4000,
    ],
    [
      { filters: `used_car = 1 AND published_at:${weekAgo} TO 9999999999` },
      (hit) => hit.published_at >= weekAgo,
    ],
    [
      { facetFilters: ['roofType:Sunroof', 'dealer_category:certified_pre_owned', ['city:3', 'city:6']] },
      (hit) => hit.roofType && hit.dealer_category === 'certified_pre_owned' && [3, 6].includes(hit.city),
    ],
    [
      { tagFilters: [['toyota land cruiser', 'kia'], []] },
      (hit) => hit.model === 'Land Cruiser' || hit.make === 'Kia',
    ],
    [{ tagFilters: [['mercedes e class'], []] }, (hit) => hit.model === 'E-Class'],
    [{ tagFilters: [['toyota land-cruiser']] }, (hit) => hit.model === 'Land Cruiser'],
    [{ tagFilters: [['911']] }, (hit) => hit.model === '911'],
    [{ tagFilters: [['c-10003', 'c-10001']] }, (hit) => [10_001, 10_003].includes(hit.carID)],
    [{ query: 'niss PATR' }, (hit) => hit.model === 'Patrol'],
  ];

  for (const [query, isMeant] of cases) {
    // A case with filters of its own replaces those of inUae, which is why such cases repeat
    // used_car = 1. The country stays, as no case sets numericFilters.
    const { hits } = await search({ ...inUae, ...query });
    assert.notEqual(hits.length, 0, JSON.stringify(query));
    assert.deepEqual(idsOf(hits), idsOf(all.filter(isMeant)), JSON.stringify(query));
  }
});

test('several queries are answered in their order, also with the credentials in the address', async () => {
  // Neither rising nor falling, so answers that came back sorted by year would be noticed.
  const years = [2020, 2018, 2022];
  const requests = years.map((year) => ({ indexName: expected.ALGOLIA_INDEX, filters: `year=${year}` }));
  const browser = client(undefined, 'WithinQueryParameters');
  const { results } = await browser.searchForHits<Hit>({ requests });
  assert.deepEqual(
    results.map(({ hits }) => hits[0]?.year),
    years,
  );
});

test('makes and models stand make by make, and are found by the beginnings of words', async () => {
  const find = async (query: string, indexName: string = makeModelIndexes.production) =>
    (await search<MakeModelHit>({ indexName, query, hitsPerPage: 1000 })).hits;

  const makes = (await find('')).map((hit) => hit.make);
  // Keeps a make only where it differs from the one before it. A, A, B gives A, B, but A, B, A
  // stays as it is and no longer equals the list without duplicates.
  const runs = makes.filter((make, place) => make !== makes[place - 1]);
  assert.deepEqual(runs, [...new Set(makes)]);
  assert.equal((await find('', makeModelIndexes.staging)).length, makes.length);

  for (const [query, model] of [
    ['toyota land-cruiser', 'Land Cruiser'],
    ['CRUIS lan', 'Land Cruiser'],
    ['تويوتا لاند', 'Land Cruiser'],
    ['Mercedes-Benz GLC', 'GLC'],
    ['rav 4', 'RAV4'],
  ] as const) {
    assert.deepEqual(
      (await find(query)).map((hit) => hit.motherModel),
      [model],
      query,
    );
  }
});

test('a car to sell is found by the names that people give it', async () => {
  for (const [indexName, query, id] of [
    [sellIndexes.makes, 'mercedes-benz', 'mercedes'],
    [sellIndexes.makes, 'تويوتا', 'toyota'],
    [sellIndexes.models, 'rav 4', 'toyota-rav4'],
  ] as const) {
    const { hits } = await search<SellMakeHit | SellModelHit>({ indexName, query });
    assert.deepEqual(
      hits.map(({ objectID }) => objectID),
      [id],
      query,
    );
  }
});

test('a wrong query is an error, not an empty list', async () => {
  await assert.rejects(search({ filters: 'used_car = 1 AND' }), {
    status: 400,
    message: /filters: unexpected end/,
  });
  await assert.rejects(search({ page: -1 }), { status: 400 });
  // The request schema is strict, so a parameter that the service does not know is refused and not
  // silently ignored.
  await assert.rejects(search({ aroundLatLng: '25,55' }), { status: 400 });
  await assert.rejects(search({ indexName: 'All_Rovendix_Cars-by-mileage-asc' }), { status: 404 });
  await assert.rejects(search({}, client('another key')), { status: 403 });
});

test('a change to a car shows in the indexes at once', () => {
  const { market } = createWorld(Date.now());
  const cheapest = () => indexNamed(sortedIndexes.PRICE_ASC_INDEX_NAME, market.cars)?.[0]?.record;

  // The car must not be the cheapest from the start, or the check after the change would prove
  // nothing.
  assert.notEqual(cheapest()?.carID, 10_002);
  market.update(10_002, { price: 500 });
  assert.partialDeepStrictEqual(cheapest(), { carID: 10_002, salePrice: 500 });
});
