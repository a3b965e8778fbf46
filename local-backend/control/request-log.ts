import type { HonoRequest, MiddlewareHandler } from 'hono';

export type LoggedRequest = {
  method: string;
  path: string;
  query: Record<string, string>;
  headers: Record<string, string>;
  body: unknown;
  /** Null until it is answered. */
  status: number | null;
};

const KEPT_REQUESTS = 10_000;

async function bodyOf(request: HonoRequest) {
  if (request.method === 'GET') return null;
  if (request.header('content-type')?.startsWith('multipart/')) {
    const fields = Object.entries(await request.parseBody());
    return Object.fromEntries(
      fields.map(([name, value]) => [name, value instanceof File ? value.name : value]),
    );
  }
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

  find(path: string) {
    return this.#requests.filter((request) => request.path.includes(path));
  }

  clear() {
    this.#requests = [];
  }

  readonly middleware: MiddlewareHandler = async (c, next) => {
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
    if (this.#requests.push(request) > KEPT_REQUESTS) this.#requests.shift();

    await next();
    request.status = c.res.status;
  };
}
