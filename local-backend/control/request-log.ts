/*
 * Records the requests that pass its middleware and fills in the status once the rest of the chain
 * has answered. The promise that writes an entry also stays in a set until it ends, which is how
 * `settle` knows what is still under way.
 */
import type { Context, HonoRequest, MiddlewareHandler, Next } from 'hono';

export type LoggedRequest = {
  method: string;
  path: string;
  query: Record<string, string>;
  headers: Record<string, string>;
  body: unknown;
  /** Null until it is answered. */
  status: number | null;
};

/**
 * Beyond this the oldest entry drops out, which bounds the memory of a long run.
 */
const KEPT_REQUESTS = 10_000;

async function bodyOf(request: HonoRequest) {
  if (request.method === 'GET') return null;
  if (request.header('content-type')?.startsWith('multipart/')) {
    const fields = Object.entries(await request.parseBody());
    return Object.fromEntries(
      fields.map(([name, value]) => [name, value instanceof File ? value.name : value]),
    );
  }
  // Hono keeps the body it has read, so the handlers can read it again. Text that is not JSON is
  // logged as it came.
  const text = await request.text();
  try {
    return JSON.parse(text);
  } catch {
    return text;
  }
}

/** What the app sent, oldest first. */
export class RequestLog {
  #requests: LoggedRequest[] = [];
  readonly #underWay = new Set<Promise<void>>();

  find(path: string) {
    return this.#requests.filter((request) => request.path.includes(path));
  }

  clear() {
    this.#requests = [];
  }

  /** Completes once all requests that have come in are answered. */
  settle = () => Promise.allSettled(this.#underWay);

  readonly middleware: MiddlewareHandler = async (c, next) => {
    const answered = this.#log(c, next);
    this.#underWay.add(answered);
    await answered.finally(() => this.#underWay.delete(answered));
  };

  async #log(c: Context, next: Next) {
    const { method, path } = c.req;
    const body = await bodyOf(c.req);
    const request: LoggedRequest = {
      method,
      path,
      query: c.req.query(),
      headers: c.req.header(),
      body,
      status: null,
    };
    // Listed before it is answered, so that a test can see a request that is still held back.
    if (this.#requests.push(request) > KEPT_REQUESTS) this.#requests.shift();

    await next();
    request.status = c.res.status;
  }
}
