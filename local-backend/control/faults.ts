import { setTimeout as pause } from 'node:timers/promises';
import type { MiddlewareHandler } from 'hono';
import { z } from 'zod';
import { refusal } from '../http.ts';

export const faultSchema = z.strictObject({
  path: z.string().default(''),
  status: z.int().min(200).max(599).optional(),
  /** A text is sent as it is, anything else as JSON. */
  body: z.unknown().optional(),
  delayMs: z.number().nonnegative().optional(),
  times: z.int().positive().default(Infinity),
});

type Fault = z.infer<typeof faultSchema>;

const STATUSES_WITHOUT_BODY = [204, 205, 304];

function replyOf({ status = 200, body = { message: 'A fault was asked for' } }: Fault) {
  if (STATUSES_WITHOUT_BODY.includes(status)) return new Response(null, { status });
  return typeof body === 'string' ? new Response(body, { status }) : Response.json(body, { status });
}

/** Failures and delays that a test has ordered. A request meets the oldest that fits it. */
export class Faults {
  #waiting: Fault[] = [];
  #delays = new AbortController();

  add(fault: Fault) {
    this.#waiting.push(fault);
  }

  clear() {
    this.#waiting = [];
  }

  /** Ends the delays too: what they hold back must not reach what comes after a reset. */
  reset() {
    this.clear();
    this.#delays.abort();
    this.#delays = new AbortController();
  }

  readonly middleware: MiddlewareHandler = async (c, next) => {
    const fault = this.#waiting.find(({ path, times }) => times > 0 && c.req.path.includes(path));
    if (!fault) return next();

    fault.times--;
    // Without `ref`, a long delay would keep a closed backend alive.
    const ending = { ref: false, signal: this.#delays.signal };
    if (fault.delayMs) await pause(fault.delayMs, undefined, ending).catch(() => {});
    if (ending.signal.aborted) throw refusal(503, 'The backend was reset');
    return fault.status === undefined && fault.body === undefined ? next() : replyOf(fault);
  };
}
