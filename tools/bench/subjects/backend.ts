/*
 * Sends search queries to the phone's backend one after another and reports the 99th percentile of
 * their times. The same queries then go to a local server that answers each with the last real
 * reply, so the reference shows what fetching and reading such a body costs without any search.
 */
import { createServer } from 'node:http';
import type { AddressInfo } from 'node:net';
import { type Figure, percentile } from '../figure.ts';
import { listRequest } from '../places.ts';
import type { Rig } from '../rig.ts';

const FILTERS = ['used_car = 1', 'used_car = 1 AND year:2018 TO 2024 AND negotiable=1 OR (top_condition=1)'];
const WARM_UP = 100;
const QUERIES = 1000;

async function timeQueries(origin: string) {
  const times: number[] = [];
  let reply = '';
  // The first 100 times are dropped below, so 1000 count. Two filters and pages 0 to 6 make 14
  // different queries, which come round in turn.
  for (let count = 0; count < WARM_UP + QUERIES; count++) {
    const query = { filters: FILTERS[count % FILTERS.length], page: count % 7, hitsPerPage: 14 };
    const { url, request } = listRequest(origin, query);
    const started = performance.now();
    reply = await (await fetch(url, request)).text();
    times.push(performance.now() - started);
  }
  return { usual: percentile(times.slice(WARM_UP), 0.99), reply };
}

export async function backend(rig: Rig): Promise<Figure[]> {
  const real = await rig.once((phone) => timeQueries(phone.backend.origin));
  const canned = createServer((_, response) => response.end(real.reply)).listen(0);
  const bare = await timeQueries(`http://localhost:${(canned.address() as AddressInfo).port}/`);
  // Connections that fetch keeps alive would otherwise hold the server open.
  canned.close().closeAllConnections();

  const reference = { of: 'a canned reply', value: bare.usual };
  return [{ name: '99 of 100 search queries', unit: 'ms', value: real.usual, limit: 10, reference }];
}
