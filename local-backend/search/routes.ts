/*
 * Answers the search client's batched queries from indexes in memory. A request has to pass the
 * credential check and then the schema before its queries run, in their order, against the
 * market's current cars. An error in one query fails the whole batch.
 */
import { type Context, Hono } from 'hono';
import { z } from 'zod';
import { expected } from '../expected-settings.ts';
import { checked, jsonBody, originOf, refusal } from '../http.ts';
import type { Car } from '../market/car.ts';
import type { World } from '../world.ts';
import { readFilters } from './filters.ts';
import { indexNamed, wordsOf } from './indexes.ts';

const filterList = z.array(z.union([z.string(), z.array(z.string())])).optional();

const querySchema = z.strictObject({
  indexName: z.string(),
  type: z.literal('default').optional(),
  query: z.string().default(''),
  page: z.int().nonnegative().default(0),
  hitsPerPage: z.int().min(0).max(1000).default(20),
  filters: z.string().optional(),
  facetFilters: filterList,
  numericFilters: filterList,
  tagFilters: filterList,
  // Accepted, but no typo is forgiven here.
  typoTolerance: z.union([z.boolean(), z.enum(['min', 'strict'])]).optional(),
});

const batchSchema = z.strictObject({ requests: z.array(querySchema) });

function search(request: z.infer<typeof querySchema>, cars: readonly Car[], origin: string) {
  const { indexName, query, page, hitsPerPage } = request;
  const index = indexNamed(indexName, cars);
  if (!index) throw refusal(404, `Index ${indexName} does not exist`);

  const passes = readFilters(request);
  const beginnings = wordsOf(query);
  // Every word of the query must begin some word of the entry, in any order; a query without words
  // excludes nothing.
  const found = index.filter(
    ({ record, words }) =>
      passes(record) && beginnings.every((start) => words.some((word) => word.startsWith(start))),
  );

  // 850 hits at 100 a page make 9 pages, and page 9, past the end, slices to an empty list. With
  // hitsPerPage 0 the && gives 0 pages instead of dividing by zero.
  return {
    index: indexName,
    query,
    page,
    hitsPerPage,
    nbHits: found.length,
    nbPages: hitsPerPage && Math.ceil(found.length / hitsPerPage),
    hits: found.slice(page * hitsPerPage, (page + 1) * hitsPerPage).map((entry) => entry.hit(origin)),
  };
}

/** The client puts its credentials into the query in a browser, into the headers elsewhere. */
const credential = (c: Context, name: string) => c.req.query(name) ?? c.req.header(name);

/** The hosted search service, as far as its client's `search` uses it. */
export function searchService(world: World) {
  // Built now, so that the first list does not wait for it.
  indexNamed(expected.ALGOLIA_INDEX, world.market.cars);

  // The client's path holds a literal asterisk, which the pattern has to match as such, since a
  // bare one is a wildcard in Hono.
  return new Hono().post('/1/indexes/:all{\\*}/queries', async (c) => {
    const isKnown =
      credential(c, 'x-algolia-application-id') === expected.ALGOLIA_APPLICATION_ID &&
      credential(c, 'x-algolia-api-key') === expected.ALGOLIA_API_KEY;
    if (!isKnown) throw refusal(403, 'Unknown application id or API key');

    const { requests } = checked(batchSchema, await jsonBody(c));
    return c.json({ results: requests.map((request) => search(request, world.market.cars, originOf(c))) });
  });
}
