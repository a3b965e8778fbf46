/*
 * Registers journeys with node:test and runs the steps of each on a phone borrowed from one pool,
 * which closes after the last test. The crash check follows the steps, and a failure of either is
 * recorded and then rethrown, so that the test still fails.
 */
import assert from 'node:assert/strict';
import { after, type TestContext, test } from 'node:test';
import type { Phone } from './phone.ts';
import { openPool, type PhoneWish } from './pool.ts';
import { withSecondTry } from './second-try.ts';

type Options = Partial<PhoneWish>;
type Steps = (phone: Phone) => Promise<void>;

const pool = openPool(process.env.WEB_BUILD ?? '.build/web');
after(pool.close);

/** One test with a backend and a phone of its own. An uncaught error in the app fails it. */
export function journey(name: string, ...rest: [Steps] | [Options, Steps]) {
  const [options, steps] = rest.length === 1 ? [{}, rest[0]] : rest;

  const walk = (t: TestContext) =>
    pool.withPhone({ edition: 'uae', ...options }, async (phone) => {
      try {
        await steps(phone);
        assert.deepEqual(phone.crashes, []);
      } catch (failure) {
        // Must happen inside this callback, because the pool closes the phone's page once it
        // returns.
        await phone.page.screenshot({ path: `.build/failures/${name.replace(/\W+/g, '-')}.png` });
        for (const crash of phone.crashes) t.diagnostic(String(crash.stack));
        throw failure;
      }
    });

  test(name, { timeout: 240_000 }, (t) => withSecondTry(t, () => walk(t)));
}

export { eventually } from './eventually.ts';
