import type { TestContext } from 'node:test';

/**
 * Among many hundred walks through a real browser one may miss its moment on a busy machine. With `SECOND_TRY`
 * set, as in CI, a walk that fails starts once more from nothing, and its first failure is printed.
 */
export async function withSecondTry(t: TestContext, walk: () => Promise<void>) {
  if (!process.env.SECOND_TRY) return walk();
  try {
    await walk();
  } catch (failure) {
    t.diagnostic(`FAILED ONCE, tried again: ${t.name}\n${failure}`);
    await walk();
  }
}
