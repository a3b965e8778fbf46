/*
 * Rewrites successful JSON replies into other forms of the same values while the loose mode is on.
 * It acts after the handler has answered, and a count per path goes into the seed of each choice,
 * so the same sequence of requests gets the same forms after every `set`.
 */
import type { MiddlewareHandler } from 'hono';
import { z } from 'zod';
import type { Region } from '../../src/platform/default-settings.ts';
import { createRandom } from '../market/random.ts';
import { type Choose, loosenBody, loosenHits } from './loose-forms.ts';

export const dialectSchema = z.strictObject({ loose: z.boolean() });

/**
 * Wraps to 32 bits at each letter; "a" gives 7 * 31 + 97 = 314.
 */
const seedOf = (text: string) =>
  [...text].reduce((seed, letter) => (Math.imul(seed, 31) + letter.charCodeAt(0)) | 0, 7);

/** Writes every reply as loosely as the real backend may. The forms change from reply to reply, in a fixed order. */
export class Dialect {
  #isLoose = false;
  #replies = new Map<string, number>();

  set(isLoose: boolean) {
    this.#isLoose = isLoose;
    this.#replies.clear();
  }

  middlewareOf(region: Region): MiddlewareHandler {
    return async (c, next) => {
      await next();
      if (!this.#isLoose || !c.res.ok || !c.res.headers.get('content-type')?.includes('json')) return;

      const { path } = c.req;
      const turn = this.#replies.get(path) ?? 0;
      this.#replies.set(path, turn + 1);
      // Within one reply, members of the same name draw from the same seed.
      const choose: Choose = (name, forms) =>
        createRandom(seedOf(`${region} ${path} ${turn} ${name}`)).pick(forms);

      const body = await c.res.json();
      const isSearch = path.endsWith('/queries');
      c.res = Response.json(isSearch ? loosenHits(body, choose) : loosenBody(body, path, choose), c.res);
    };
  }
}
