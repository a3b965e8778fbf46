/*
 * Checks the control addresses from outside: a test orders a fault, a dialect or a change of
 * configuration, and then looks at what ordinary requests get back. Most of the tests share one
 * backend and steer it over HTTP; the one on codes builds the control routes alone to fake the
 * caller's address, and the last starts a server of its own to send chosen headers. Several end
 * with a reset and check what it forgets and what it keeps.
 */
import assert from 'node:assert/strict';
import { once } from 'node:events';
import { get, type IncomingMessage } from 'node:http';
import { test } from 'node:test';
import { Endpoints } from '../../src/network/endpoints.ts';
import { demoAccounts } from '../demo-accounts.ts';
import { expected } from '../expected-settings.ts';
import { demoAds } from '../selling/demo-ads.ts';
import { startBackend } from '../server.ts';
import { useBackend } from '../test-backend.ts';
import { DAY } from '../time.ts';
import { createWorld } from '../world.ts';
import { Dialect } from './dialect.ts';
import { Faults } from './faults.ts';
import { RequestLog } from './request-log.ts';
import { control } from './routes.ts';

const backend = useBackend();
const car = () => backend.get('detailapi/view/50001');
// Earlier days are counted back from the moment of the start.
const withoutSeconds = (body: object) => JSON.stringify(body).replace(/ \d\d:\d\d:\d\d/g, '');
/**
 * An empty path is part of every path, so without an argument the whole log comes back.
 */
const requests = async (path = '') => (await backend.send('GET', '_control/requests', { path })).body;

test('a fault meets as many requests as it says, and only those of its path', async () => {
  await backend.control('faults', { path: 'detailapi/view', status: 500, body: { why: 'test' }, times: 2 });

  // This path does not fit the fault, so it uses up neither of the two times. The third `car()`
  // below finds the count at 0 and gets the real answer.
  assert.equal((await backend.get('api/carousel-list')).status, 200);
  assert.deepEqual(await car(), { status: 500, body: { why: 'test' } });
  assert.equal((await car()).status, 500);
  assert.equal((await car()).status, 200);
});

test('a fault without a count lasts until it is cleared, and its text is sent as it is', async () => {
  await backend.control('faults', { body: '<html>' });
  // A fault with a body but no status is sent with 200.
  assert.deepEqual([await car(), await car()], Array(2).fill({ status: 200, body: '<html>' }));

  await backend.control('faults', { clear: true });
  assert.equal((await car()).body.id, 10_001);
  // The member is called `delayMs`. The strict schema refuses an unknown name, so a misspelt order
  // fails at once and does not become a fault that hits everything.
  assert.equal((await backend.control('faults', { delay: 5 })).status, 400);
});

// With neither status nor body the fault only waits, and then lets the request go on to its
// handler.
test('a delay alone holds back the real answer', async () => {
  await backend.control('faults', { path: 'view/50001', delayMs: 150 });
  const started = performance.now();
  assert.equal((await car()).body.id, 10_001);
  // The 5 ms of slack allow for a timer that ends slightly early by this clock.
  assert.ok(performance.now() - started >= 145);
});

test('the requests of both editions are listed oldest first, the control addresses not', async () => {
  await backend.send('POST', 'site/page-view?from=list', { carID: 10_001 }, { headers: { 'X-Test': 'yes' } });
  // Refused with 403, and still logged: the log stands before the handlers and takes the status
  // whatever it is.
  await backend.send('GET', 'detailapi/view/60001', {}, { region: 'ksa' });

  const [first, ...rest] = await requests();
  assert.partialDeepStrictEqual(first, {
    method: 'POST',
    path: '/site/page-view',
    query: { from: 'list' },
    headers: { 'x-test': 'yes' },
    body: { carID: 10_001 },
    status: 200,
  });
  // Were the calls to `_control/requests` logged, they would turn up in `rest` and not in the
  // filtered list.
  assert.deepEqual(rest, await requests('detailapi'));
  assert.partialDeepStrictEqual(rest, [{ status: 403 }]);
});

test('the loose dialect rewrites flags, numbers and empty values until a reset, and no refusal', async () => {
  // Taken while the dialect is strict, which leaves the count of turns for this path at 0.
  const { body: strict } = await car();
  await backend.control('dialect', { loose: true });
  const replies: (typeof strict)[] = [];
  // Twelve turns are enough for every expected form to come up. The choice is seeded by path and
  // turn, so this does not vary from run to run.
  for (let turn = 0; turn < 12; turn++) replies.push((await car()).body);

  const formsOf = (read: (body: typeof strict) => unknown) => new Set(replies.map(read));
  assert.deepEqual(
    formsOf(({ id }) => id),
    new Set([10_001, '10001']),
  );
  assert.deepEqual(
    formsOf(({ car }) => car.is_sold),
    new Set([false, 0, '0']),
  );
  // This name is among the fixed ones, so its 0 never becomes '0', as the `id` above may.
  assert.deepEqual(
    formsOf(({ car }) => car.certified_dealer_id),
    new Set([0]),
  );
  // A text that is not bare digits has no form but itself.
  assert.deepEqual(
    formsOf(({ car }) => car.info.price),
    new Set([strict.car.info.price]),
  );

  const applyBadge = async (authToken: string) =>
    (await backend.post(Endpoints.APPLE_BADGE, { authToken, carId: 10_001, type: '', days: '' })).body;
  // 401 is not a success, so this reply can't be swapped for an empty one, and its `status` keeps
  // its value.
  assert.equal(Number((await applyBadge('over')).status), 401);
  const authToken = await backend.tokenOf(demoAccounts.uae.seller);
  const memberCounts = new Set<number>();
  for (let turn = 0; turn < 12; turn++) memberCounts.add(Object.keys(await applyBadge(authToken)).length);
  // A mere yes comes either with its two members or as {}, [] or '', which all count 0 keys.
  assert.deepEqual(memberCounts, new Set([0, 2]));

  await backend.control('reset');
  assert.equal(withoutSeconds((await car()).body), withoutSeconds(strict));
});

test('a reset forgets sessions, faults and requests, and keeps the cars', async () => {
  const before = await car();
  const token = await backend.tokenOf(demoAccounts.uae.buyer);
  // Without a path this fault fits every request but those to the control addresses, which are
  // answered before the faults are looked at. That is why the reset below still gets through.
  await backend.control('faults', { status: 500 });

  await backend.control('reset');
  assert.deepEqual(await requests(), []);
  assert.equal(withoutSeconds(await car()), withoutSeconds(before));
  // The token was good before the reset; the new world has no session for it.
  assert.equal((await backend.get('Api/user/get-user-detail', { authToken: token })).body.status, 'fail');
});

test('a reset begins on the present day, however long the backend has run', async (t) => {
  // Only `Date` is mocked, so real timers and the network go on working while the day moves
  // forward by one.
  t.mock.timers.enable({ apis: ['Date'], now: Date.now() + DAY });
  await backend.control('reset');

  const authToken = await backend.tokenOf(demoAccounts.uae.seller);
  const ad = { authToken, carId: demoAds.uae.withBadges, token: expected.SELLER_API_TOKEN };
  const { badges } = (await backend.get(Endpoints.CAR_DETAIL_POST_PUBLISH, ad)).body.response;
  // Zero days shows that the world was made anew from the mocked date and not from the first
  // start.
  assert.partialDeepStrictEqual(badges.price_dropped, { status: 'active', days: 0 });
});

test('a reset does not wait for what is delayed, and nothing that was asked before reaches the new start', async () => {
  await backend.control('faults', { path: 'send-otp', delayMs: 60_000 });
  // Not awaited here: the answer is due only after a minute, or when the reset ends the delay.
  const sending = backend.post('Api/otp/send-otp', { phone: '971501234567' });
  // Asks until the log lists the request. Without this the reset could run before the request came
  // in, and the test would prove nothing about delays.
  while ((await requests('send-otp')).length === 0);

  await backend.control('reset');
  assert.equal((await sending).status, 503);
  // The held request was ended before its handler ran, so no code exists for the phone.
  assert.equal((await backend.send('GET', '_control/code', { phone: '971501234567' })).status, 404);
  assert.deepEqual(await requests(), []);
});

test('changes to the configuration add up, and last until a reset', async () => {
  const config = async () => (await backend.get('external-api/app-config-v1', { token: 'local000' })).body;
  const before = await config();

  await backend.control('config', { enable_finance: '0' });
  // The second change must leave the first in place, since the changes are merged and not
  // replaced.
  await backend.control('config', { enable_fuel_type: '0' });
  assert.deepEqual(await config(), { ...before, enable_finance: '0', enable_fuel_type: '0' });

  await backend.control('reset');
  assert.deepEqual(await config(), before);
});

test('the last code of a phone is told to this machine and to no other', async (t) => {
  const printed = t.mock.method(console, 'log', () => {});
  const world = createWorld(Date.now());
  // The routes are used without a server, because `app.request` lets the test hand in the socket
  // address that the check reads.
  const app = control({ world, faults: new Faults(), dialect: new Dialect(), requestLog: new RequestLog() });
  const askFrom = (remoteAddress: string) =>
    app.request('/code?phone=971501234567', {}, { incoming: { socket: { remoteAddress } } });

  // 404 and not 403: the caller is let in, but no code has been sent yet.
  assert.equal((await askFrom('127.0.0.1')).status, 404);
  // The same phone in another spelling: the plus, the spaces and the 0 after 971 make no
  // difference to the lookup.
  world.accounts.sendCode('+971 050 123 4567');
  // An IPv4 caller looks like this on a socket that listens on IPv6.
  const { code } = await (await askFrom('::ffff:127.0.0.1')).json();
  assert.match(String(printed.mock.calls[0]?.arguments), new RegExp(`: ${code}$`));
  // An address that merely ends in 127 is not a loopback address.
  assert.equal((await askFrom('192.168.1.127')).status, 403);
});

test('a foreign page can neither steer the backend nor read the start page', async (t) => {
  // Port 0 lets the system choose a free one, so the cases below build their hosts from the real
  // port.
  const running = await startBackend({ port: 0, webRoot: 'public' });
  t.after(running.close);
  const { origin, port } = new URL(running.uae);
  async function ask(path: string, headers: Record<string, string>): Promise<IncomingMessage> {
    const [reply] = await once(get(running.uae + path, { headers }), 'response');
    // Discards the body, so that the connection is not left waiting for a reader.
    return reply.resume();
  }

  // A page without an origin of its own sends the text "null", which must not pass for a missing
  // header. The start page refuses a foreign name but accepts a numeric address of the local
  // network, while the control addresses take loopback names only.
  for (const [path, headers, status] of [
    ['_control/requests', { origin }, 200],
    ['_control/requests', { origin: 'https://foreign.example' }, 403],
    ['_control/requests', { origin: 'null' }, 403],
    ['_control/requests', { host: `foreign.example:${port}` }, 403],
    ['', { host: `foreign.example:${port}` }, 403],
    ['', { host: `192.168.1.20:${port}` }, 200],
  ] as const) {
    assert.equal((await ask(path, headers)).statusCode, status, JSON.stringify([path, headers]));
  }
  const { headers } = await ask('', { origin: 'https://foreign.example' });
  assert.equal(headers['access-control-allow-origin'], undefined);
});
