import assert from 'node:assert/strict';
import { defaultSettings } from '../../src/platform/default-settings.ts';
import type { ListingHit } from '../../src/search/listing-hit.ts';
import type { Phone } from './phone.ts';

/** One query to the search service, ready for `fetch`. */
export function searchRequest(origin: string, query: object) {
  const { ALGOLIA_APPLICATION_ID, ALGOLIA_API_KEY, ALGOLIA_INDEX } = defaultSettings('uae', origin);
  return {
    url: `${origin}1/indexes/*/queries`,
    request: {
      method: 'POST',
      headers: { 'x-algolia-application-id': ALGOLIA_APPLICATION_ID, 'x-algolia-api-key': ALGOLIA_API_KEY },
      body: JSON.stringify({ requests: [{ indexName: ALGOLIA_INDEX, ...query }] }),
    },
  };
}

/** The first cars that the search service finds for these filters. */
export async function findCars(
  phone: Pick<Phone, 'backend'>,
  filters: string,
  hitsPerPage: number,
): Promise<ListingHit[]> {
  const { url, request } = searchRequest(phone.backend.origin, { filters, hitsPerPage });
  const reply = await fetch(url, request);
  const { results } = (await reply.json()) as { results?: [{ hits: ListingHit[] }] };
  return results?.[0].hits ?? [];
}

export async function findCar(phone: Pick<Phone, 'backend'>, filters: string): Promise<ListingHit> {
  const [car] = await findCars(phone, filters, 1);
  return car ?? assert.fail(`No car with ${filters}`);
}

/** Opens a car's page, as a tap on its card would. */
export async function openCar(phone: Phone, filters: string, params: object = {}) {
  const car = await findCar(phone, filters);
  await phone.openRoute('CarDetail', { data: car, source: 'Listing', ...params });
  return car;
}
