import type { Locator } from 'playwright-core';
import type { Phone } from '../../../e2e/support/phone.ts';
import { aimAt } from './finger.ts';

const SLOWDOWN = 4;
const WATCHED_MS = 2000;

/** Runs in the page. Adds up what the tasks take beyond 50 ms each, from the next touch on. */
function watchTasks(watchedMs: number) {
  const tasks: PerformanceEntry[] = [];
  const observer = new PerformanceObserver((entries) => tasks.push(...entries.getEntries()));
  observer.observe({ type: 'longtask' });

  const blocked = new Promise<number>((resolve) => {
    function addUp() {
      tasks.push(...observer.takeRecords());
      observer.disconnect();
      resolve(tasks.reduce((sum, { duration }) => sum + duration - 50, 0));
    }
    addEventListener('pointerup', () => setTimeout(addUp, watchedMs), { capture: true, once: true });
  });
  return { blocked };
}

/** How long the script blocks after a tap, on the processor of a cheap phone. */
export async function timeBlocking(phone: Phone, target: Locator) {
  const { page } = phone;
  const { x, y } = await aimAt(phone, target);
  const devTools = await page.context().newCDPSession(page);
  await devTools.send('Emulation.setCPUThrottlingRate', { rate: SLOWDOWN });
  const watch = await page.evaluateHandle(watchTasks, WATCHED_MS);
  await page.touchscreen.tap(x, y);
  const blocked = await watch.evaluate((watching) => watching.blocked);
  await devTools.send('Emulation.setCPUThrottlingRate', { rate: 1 });
  return blocked;
}
