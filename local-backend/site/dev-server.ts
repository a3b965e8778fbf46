/*
 * Stands between the browser and Expo's dev server, so that both seem to be one site. Plain
 * requests go through a Hono handler; web sockets, which never reach Hono, are caught on the Node
 * server and joined to a raw TCP connection.
 */
import type { IncomingMessage, Server } from 'node:http';
import { connect } from 'node:net';
import type { Duplex } from 'node:stream';
import type { Handler } from 'hono';
import { proxy } from 'hono/proxy';

/** Answers from Expo's dev server, as if the request had been its own. */
export const fromDevServer =
  (devServer: string): Handler =>
  async (c) => {
    const { pathname, search } = new URL(c.req.url);
    const hasBody = !['GET', 'HEAD'].includes(c.req.method);
    // Host and origin are left out so that the dev server does not see this backend's own.
    return proxy(new URL(pathname + search, devServer), {
      method: c.req.method,
      headers: { ...c.req.header(), host: undefined, origin: undefined },
      body: hasBody ? await c.req.arrayBuffer() : undefined,
    });
  };

/** By web sockets it tells the page of every change. */
export function passOnWebSockets(server: Server, devServer: string) {
  const { hostname, port, host, origin } = new URL(devServer);
  server.on('upgrade', ({ url, headers }: IncomingMessage, socket: Duplex, head: Buffer) => {
    const upstream = connect(Number(port), hostname);
    const lines = Object.entries({ ...headers, host, origin }).map(([name, value]) => `${name}: ${value}`);
    // The two empty strings end the request head with a blank line.
    upstream.write([`GET ${url} HTTP/1.1`, ...lines, '', ''].join('\r\n'));
    upstream.write(head);
    socket.pipe(upstream).pipe(socket);
    for (const [one, other] of [
      [socket, upstream],
      [upstream, socket],
    ] as const) {
      // pipe passes on neither errors nor an abrupt close, and an unheard 'error' would end the
      // process.
      one.on('error', () => other.destroy()).on('close', () => other.destroy());
    }
  });
}
