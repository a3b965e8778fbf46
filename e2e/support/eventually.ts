import { setTimeout as pause } from 'node:timers/promises';

/** Repeats a check until it passes or its time is up. */
export async function eventually<Result>(check: () => Promise<Result>, timeMs = 10_000): Promise<Result> {
  const deadline = Date.now() + timeMs;
  while (Date.now() < deadline) {
    try {
      return await check();
    } catch {
      await pause(50);
    }
  }
  return check();
}
