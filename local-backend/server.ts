import { once } from 'node:events';
import { createServer, type Server } from 'node:http';
import type { AddressInfo } from 'node:net';
import { networkInterfaces } from 'node:os';
import { getRequestListener } from '@hono/node-server';
import type { Region } from '../src/platform/default-settings.ts';
import { createApp } from './app.ts';
import { Dialect } from './control/dialect.ts';
import { Faults } from './control/faults.ts';
import { RequestLog } from './control/request-log.ts';
import { LOOPBACK_NAME } from './control/routes.ts';
import { passOnWebSockets } from './site/dev-server.ts';
import type { AppSource } from './site/routes.ts';
import { createWorld } from './world.ts';

export type BackendOptions = AppSource & {
  /** The UAE edition's; the KSA edition takes the next. With 0, any two that are free. */
  port: number;
};

export type RunningBackend = Record<Region, string> & {
  /** The UAE edition's address on this machine, which alone may steer it. Missing where only a network's is served. */
  own?: string;
  close(): Promise<void>;
};

const LOOPBACK = '127.0.0.1';
const EVERY_ADDRESS = ['0.0.0.0', '::'];
// With Node's five seconds, a busy client sends its next request into a connection that has just closed.
const KEEP_ALIVE_MS = 120_000;

export class PortTakenError extends Error {
  constructor(port: number) {
    super(`Port ${port} is taken.`);
  }
}

/** The name under which others reach a server that listens on `host`. */
function publicName(host: string) {
  if (!EVERY_ADDRESS.includes(host)) return host.includes(':') ? `[${host}]` : host;
  const addresses = Object.values(networkInterfaces()).flat();
  return addresses.find((each) => each?.family === 'IPv4' && !each.internal)?.address ?? LOOPBACK;
}

async function listen(server: Server, host: string, port: number) {
  try {
    await once(server.listen(port, host), 'listening');
  } catch (error) {
    throw (error as NodeJS.ErrnoException).code === 'EADDRINUSE' ? new PortTakenError(port) : error;
  }
  return `http://${publicName(host)}:${(server.address() as AddressInfo).port}/`;
}

async function stop(server: Server) {
  const closed = new Promise((resolve) => server.close(resolve));
  server.closeAllConnections();
  await closed;
}

/** Serves both editions from one world. Only this machine can reach them, unless `HOST` says otherwise. */
export async function startBackend({ port, ...appSource }: BackendOptions): Promise<RunningBackend> {
  const host = process.env.HOST || LOOPBACK;
  const shared = {
    world: createWorld(Date.now()),
    faults: new Faults(),
    dialect: new Dialect(),
    requestLog: new RequestLog(),
    ...appSource,
  };
  function serverOf(region: Region) {
    const app = createApp({ ...shared, region });
    const server = createServer({ keepAliveTimeout: KEEP_ALIVE_MS }, getRequestListener(app.fetch));
    if (appSource.devServer) passOnWebSockets(server, appSource.devServer);
    return server;
  }
  const servers = { uae: serverOf('uae'), ksa: serverOf('ksa') };

  async function close() {
    await Promise.all(Object.values(servers).map(stop));
  }

  try {
    const uae = await listen(servers.uae, host, port);
    const ksa = await listen(servers.ksa, host, port === 0 ? 0 : port + 1);
    const own = new URL(uae);
    if (EVERY_ADDRESS.includes(host)) own.hostname = LOOPBACK;
    return { uae, ksa, own: LOOPBACK_NAME.test(own.hostname) ? own.href : undefined, close };
  } catch (error) {
    await close();
    throw error;
  }
}
