import { after, before, beforeEach } from 'node:test';
import type { Region } from '../src/platform/default-settings.ts';
import { type DemoAccount, openSession } from './demo-accounts.ts';
import { expected } from './expected-settings.ts';
import { type RunningBackend, startBackend } from './server.ts';

type Fields = Record<string, unknown>;
type Options = { headers?: Record<string, string>; region?: Region };

/** In every place where an operation may look for it. */
const secret = { secretKey: expected.REQUEST_SECRET, secretkey: expected.REQUEST_SECRET };

/** Runs a backend for this test file and resets it before each test. */
export function useBackend() {
  let running: RunningBackend;

  async function send(method: 'GET' | 'POST', path: string, fields: Fields, options: Options = {}) {
    const { headers = { secretKey: secret.secretKey }, region = 'uae' } = options;
    const url = new URL(path, running[region]);
    if (method === 'GET') {
      for (const [name, value] of Object.entries(fields)) url.searchParams.set(name, String(value));
    }
    const reply = await fetch(url, {
      method,
      headers,
      body: method === 'POST' ? JSON.stringify(fields) : null,
    });
    const text = await reply.text();
    const isJson = reply.headers.get('content-type')?.includes('json');
    return { status: reply.status, body: isJson ? JSON.parse(text) : text };
  }

  before(async () => {
    running = await startBackend({ port: 0 });
  });
  beforeEach(() => send('POST', '_control/reset', {}));
  // Nothing has started where no test has the wanted name.
  after(() => running?.close());

  return {
    origin: (region: Region = 'uae') => running[region],
    /** With nothing but what is given. */
    send,
    /** Of a new session. */
    tokenOf: async (account: DemoAccount, region: Region = 'uae') =>
      (await openSession(running[region], account)).token,
    control: (path: string, fields: Fields = {}) => send('POST', `_control/${path}`, fields),
    get: (path: string, fields: Fields = {}, options?: Options) =>
      send('GET', path, { ...secret, ...fields }, options),
    post: (path: string, fields: Fields = {}) => send('POST', path, { ...secret, ...fields }),
  };
}
