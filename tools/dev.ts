import { spawn } from 'node:child_process';
import { once } from 'node:events';
import type { AddressInfo } from 'node:net';
import { createServer } from 'node:net';
import { setTimeout as pause } from 'node:timers/promises';

async function findFreePort() {
  const server = createServer();
  await once(server.listen(0, '127.0.0.1'), 'listening');
  const { port } = server.address() as AddressInfo;
  await once(server.close(), 'close');
  return port;
}

// With `CI` it would not watch the files.
const { CI, ...env } = process.env;
const port = await findFreePort();
const expo = spawn(
  process.execPath,
  ['node_modules/expo/bin/cli', 'start', '--localhost', '--port', String(port)],
  // At a terminal it would show a code to scan and keys to press, which open nothing here.
  { stdio: ['ignore', 'pipe', 'inherit'], env: { ...env, EXPO_OFFLINE: '1', EXPO_NO_TELEMETRY: '1' } },
);
expo.stdout.pipe(process.stdout);
expo.once('exit', (code) => process.exit(code ?? 1));
for (const signal of ['SIGINT', 'SIGTERM', 'SIGHUP']) process.once(signal, () => process.exit());
process.once('exit', () => expo.kill());

const devServer = `http://127.0.0.1:${port}/`;
while (!(await fetch(devServer).catch(() => undefined))) await pause(200);

process.env.DEV_SERVER = devServer;
console.log('\nOpen the app here, not at the address of the bundler:');
await import('../local-backend/main.ts');
