import { setTimeout as pause } from 'node:timers/promises';

type Fault = { path?: string; status?: number; body?: unknown; delayMs?: number; times?: number };

export type SentRequest = {
  method: string;
  path: string;
  query: Record<string, string>;
  headers: Record<string, string>;
  body: Record<string, unknown>;
  status: number;
};

/** The control addresses of a local backend. */
export function steer(origin: () => string) {
  async function control<Reply>(path: string, body?: object): Promise<Reply> {
    const post = {
      method: 'POST',
      headers: { 'content-type': 'application/json' },
      body: JSON.stringify(body),
    };
    const reply = await fetch(`${origin()}_control/${path}`, body && post);
    const text = await reply.text();
    if (!reply.ok) throw new Error(`_control/${path} answered ${reply.status}: ${text}`);
    return text && JSON.parse(text);
  }

  const requests = (path: string) => control<SentRequest[]>(`requests?path=${encodeURIComponent(path)}`);

  return {
    get origin() {
      return origin();
    },
    control,
    requests,
    reset: () => control('reset', {}),
    fault: (fault: Fault) => control('faults', fault),
    /** The last one-time code that was sent to a number with its country's code. */
    codeFor: async (phone: string) => (await control<{ code: string }>(`code?phone=${phone}`)).code,
    clearFaults: () => control('faults', { clear: true }),

    /** From now on, until a reset, flags, numbers and empty values come in every form that they may have. */
    speakLoosely: () => control('dialect', { loose: true }),

    /** Changes values of the app's configuration from its next start on. */
    configure: (changes: object) => control('config', changes),

    /** Completes once this many requests to a path have come in, answered or not. */
    async arrived(path: string, count = 1) {
      for (let attempt = 0; attempt < 1000; attempt++) {
        if ((await requests(path)).length >= count) return;
        await pause(10);
      }
      throw new Error(`Fewer than ${count} requests reached ${path}`);
    },

    /** Waits, for a few seconds at most, until every request is answered and no other follows. */
    async settled() {
      let known = -1;
      for (let round = 0; round < 12; round++) {
        const sent = await requests('');
        if (sent.length === known && sent.every(({ status }) => status)) return;
        known = sent.length;
        await pause(300);
      }
    },

    /** The requests to a path, once at least `count` of them are answered. */
    async received(path: string, count = 1): Promise<SentRequest[]> {
      for (let attempt = 0; attempt < 200; attempt++) {
        const answered = (await requests(path)).filter((request) => request.status);
        if (answered.length >= count) return answered;
        await pause(50);
      }
      throw new Error(`Fewer than ${count} requests reached ${path}`);
    },
  };
}

export type Backend = ReturnType<typeof steer>;
