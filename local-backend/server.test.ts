/*
 * Starts real backends on local ports and checks how they take, refuse and release them, which
 * address is offered for control, and how the command fails. Each test hands the close of what it
 * started to t.after, so a failed assertion leaves no server running.
 */
import assert from 'node:assert/strict';
import { execFile } from 'node:child_process';
import { join } from 'node:path';
import { test } from 'node:test';
import { promisify } from 'node:util';
import { startBackend } from './server.ts';

test('the editions take a port and the next; a taken one is said plainly and nothing is left open', async (t) => {
  // Below the ports that the system hands out by itself.
  const port = 20_000 + (process.pid % 3000) * 3;
  // Holds the second port of the pair, so the start below gets its first port and fails on the
  // next.
  const neighbour = await startBackend({ port: port + 1 });
  t.after(neighbour.close);
  await assert.rejects(startBackend({ port }), { message: `Port ${port + 1} is taken.` });

  // Starting on the same pair now also proves that the refused start let go of its first port.
  await neighbour.close();
  const backend = await startBackend({ port });
  t.after(backend.close);
  assert.deepEqual(
    [backend.uae, backend.ksa],
    [`http://127.0.0.1:${port}/`, `http://127.0.0.1:${port + 1}/`],
  );
});

test('the address for steering is one that this machine is let in by', async (t) => {
  // Defaults to '' because process.env would store undefined as the text 'undefined'; an empty
  // HOST means loopback.
  const { HOST = '' } = process.env;
  t.after(() => Object.assign(process.env, { HOST }));
  async function startAt(host: string) {
    process.env.HOST = host;
    const running = await startBackend({ port: 0 });
    t.after(running.close);
    return running;
  }
  const { uae, own } = await startAt('0.0.0.0');
  assert.equal((await fetch(`${own}_control/requests`)).status, 200);

  const { hostname } = new URL(uae);
  // Without an outside IPv4 address the public name is loopback itself, and there is nothing to
  // compare.
  if (hostname !== '127.0.0.1') assert.equal((await startAt(hostname)).own, undefined);
});

test('the command ends with one line when it cannot have its port', async (t) => {
  const neighbour = await startBackend({ port: 0 });
  t.after(neighbour.close);
  const run = (PORT: string) =>
    promisify(execFile)(process.execPath, [join(import.meta.dirname, 'main.ts')], {
      env: { ...process.env, PORT },
    });

  await assert.rejects(run(new URL(neighbour.uae).port), { code: 1, stderr: /^Port \d+ is taken\..*\n$/ });
  await assert.rejects(run('forty'), { code: 1, stderr: /^PORT must be a whole number.*\n$/ });
});
