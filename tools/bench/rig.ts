import type { Browser } from 'playwright-core';
import { openPhone, PHONE, type Phone } from '../../e2e/support/phone.ts';
import { spawnBackend } from '../../test/spawn-backend.ts';
import { steer } from '../../test/steer.ts';
import { percentile } from './figure.ts';

const RUNS = Number(process.env.RUNS ?? 3);

type Use<Result> = (phone: Phone) => Promise<Result>;

export type Rig = ReturnType<typeof createRig>;

export function createRig(browser: Browser, webRoot: string) {
  /** Every use is a first one: the backend has drawn no photo yet, and the browser has cached nothing. */
  async function once<Result>(use: Use<Result>) {
    const backend = await spawnBackend(webRoot);
    const phone = await openPhone(
      await browser.newContext(PHONE),
      steer(() => backend.uae),
    );
    try {
      const result = await use(phone);
      if (phone.crashes[0]) throw phone.crashes[0];
      return result;
    } finally {
      await phone.page.context().close();
      await backend.stop();
    }
  }

  /** The median of each reading over a few first uses. */
  async function medians<Name extends string>(use: Use<Record<Name, number>>) {
    const first = await once(use);
    const runs = [first];
    while (runs.length < RUNS) runs.push(await once(use));

    const medianOf = (name: Name) =>
      percentile(
        runs.map((run) => run[name]),
        0.5,
      );
    const names = Object.keys(first) as Name[];
    return Object.fromEntries(names.map((name) => [name, medianOf(name)])) as Record<Name, number>;
  }

  return { once, medians };
}
