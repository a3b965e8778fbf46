/**
 * Replaces the global `fetch` in tests, records each request in a readable form and answers with a
 * reply the test can set. `useFakeFetch` registers Jest hooks, so it is called at the top level of
 * a test file and not inside a test.
 */
export type FetchedRequest = {
  method?: string;
  url: URL;
  query: Record<string, string>;
  headers: Record<string, string>;
  body: Record<string, unknown>;
};

type Reply = { status?: number; body?: unknown };

/** Answers every request of this test file without a server: with `{}` until the test says otherwise. */
export function useFakeFetch() {
  const requests: FetchedRequest[] = [];
  let reply: Reply = {};

  beforeEach(() => {
    // Emptied in place, because tests hold this same array through the returned object.
    requests.length = 0;
    reply = {};
    jest.spyOn(globalThis, 'fetch').mockImplementation(async (address, { method, headers, body } = {}) => {
      const url = new URL(String(address));
      requests.push({
        method,
        url,
        query: Object.fromEntries(url.searchParams),
        headers: { ...(headers as Record<string, string>) },
        body: body instanceof FormData ? Object.fromEntries(body) : JSON.parse(String(body ?? '{}')),
      });
      // A string is sent as it stands, so a test can answer with broken JSON.
      const { status = 200, body: content = {} } = reply;
      return new Response(typeof content === 'string' ? content : JSON.stringify(content), { status });
    });
  });
  afterEach(() => {
    jest.useRealTimers();
    jest.restoreAllMocks();
  });

  return {
    requests,
    to: (path: string) => requests.filter(({ url }) => url.pathname.endsWith(path)),
    // Read anew at each access and throws while nothing was sent, so use `server.last` and do not
    // destructure it early.
    get last() {
      const request = requests.at(-1);
      if (!request) throw new Error('Nothing was sent');
      return request;
    },
    answer(next: Reply) {
      reply = next;
    },
  };
}

/** Lets work that nobody waits for come to its end. */
export const settle = () => new Promise((resolve) => setTimeout(resolve, 20));
