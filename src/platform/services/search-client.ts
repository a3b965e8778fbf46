import { liteClient } from 'algoliasearch/lite';
import { system } from '../device/system';
import { settings } from '../settings';

/** Entries are joined by AND, the texts of an inner list by OR. */
export type FilterList = (string | string[])[];

export type SearchQuery = {
  indexName: string;
  query?: string;
  page?: number;
  hitsPerPage?: number;
  filters?: string;
  facetFilters?: FilterList;
  numericFilters?: FilterList;
  tagFilters?: FilterList;
  typoTolerance?: 'strict';
};

export type SearchReply<Hit> = { hits: Hit[]; nbHits?: number; nbPages: number };

export type SearchClient = {
  /** One reply for each query, without empty hits, or a failure. `identifier` names the caller in the service's logs. */
  search<Hit>(queries: SearchQuery[], identifier: string): Promise<SearchReply<Hit>[]>;
  clearCache(): void;
};

type SearchClientOptions = { appId: string; apiKey: string; userAgent: string; referer: string };

const TIMEOUT_MS = 10_000;

/** Without a `SEARCH_HOST` the client finds the hosted service by the application id. */
function ownHost() {
  if (!settings.SEARCH_HOST) return {};
  const { host, protocol } = new URL(settings.SEARCH_HOST);
  return {
    hosts: [{ url: host, protocol: protocol === 'http:' ? 'http' : 'https', accept: 'readWrite' } as const],
  };
}

const hasHits = <Hit>(reply: unknown): reply is SearchReply<Hit> =>
  Array.isArray((reply as { hits?: unknown } | null)?.hits);

export function createSearchClient({ appId, apiKey, userAgent, referer }: SearchClientOptions): SearchClient {
  const client = liteClient(appId, apiKey, {
    ...ownHost(),
    timeouts: { connect: TIMEOUT_MS, read: TIMEOUT_MS, write: TIMEOUT_MS },
    // A browser sends its own referer and refuses any other.
    baseHeaders: { 'X-Custom-User-Agent': userAgent, ...(system.isBrowser ? {} : { Referer: referer }) },
  });

  return {
    async search<Hit>(queries: SearchQuery[], identifier: string) {
      const headers = { 'X-Custom-Identifier': identifier };
      const results: unknown[] | undefined = (await client.search({ requests: queries }, { headers }))
        ?.results;
      if (results?.length === queries.length && results.every(hasHits<Hit>)) {
        return results.map((reply) => ({ ...reply, hits: reply.hits.filter(Boolean) }));
      }

      // Kept in the cache, the broken reply would answer every retry.
      await client.clearCache();
      throw new Error('The search service sent a reply without results');
    },
    clearCache: () => void client.clearCache(),
  };
}
