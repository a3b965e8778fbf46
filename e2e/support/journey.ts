import assert from 'node:assert/strict';
import { after, type TestContext, test } from 'node:test';
import type { Browser } from 'playwright-core';
import { spawnBackend } from '../../test/spawn-backend.ts';
import { steer } from '../../test/steer.ts';
import { launchBrowser } from './browser.ts';
import { openPhone, type Phone, SCREEN } from './phone.ts';
import { withSecondTry } from './second-try.ts';

type Options = { edition?: 'uae' | 'ksa'; webRoot?: string; viewport?: typeof SCREEN };
type Steps = (phone: Phone) => Promise<void>;

let browser: Promise<Browser> | undefined;
after(async () => (await browser)?.close());

/** One test with a backend and a phone of its own. An uncaught error in the app fails it. */
export function journey(name: string, ...rest: [Steps] | [Options, Steps]) {
  const [options, steps] = rest.length === 1 ? [{} as Options, rest[0]] : rest;
  const { edition = 'uae', webRoot = process.env.WEB_BUILD ?? '.build/web', viewport = SCREEN } = options;

  async function walk(t: TestContext) {
    const running = await spawnBackend(webRoot);
    t.after(running.stop);
    browser ??= launchBrowser();
    const phone = await openPhone(
      await browser,
      steer(() => running[edition]),
      viewport,
    );
    try {
      await steps(phone);
      assert.deepEqual(phone.crashes, []);
    } catch (failure) {
      await phone.page.screenshot({ path: `.build/failures/${name.replace(/\W+/g, '-')}.png` });
      for (const crash of phone.crashes) t.diagnostic(String(crash.stack));
      throw failure;
    } finally {
      await phone.page.context().close();
    }
  }

  test(name, { timeout: 240_000 }, (t) => withSecondTry(t, () => walk(t)));
}

export { eventually } from './eventually.ts';
