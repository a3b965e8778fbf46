import { setTimeout as pause } from 'node:timers/promises';
import type { Locator } from 'playwright-core';

const STILL_MS = 120;
const MOST_LOOKS = 60;

/**
 * Taps as a person would, once the control has come to rest. A sliding sheet, or a page whose sections are
 * still arriving, may stand still for the two frames that Playwright waits.
 */
export async function tapAtRest(control: Locator) {
  let last: string | undefined;
  for (let look = 0; look < MOST_LOOKS; look++) {
    const box = (await control.isEnabled()) ? JSON.stringify(await control.boundingBox()) : undefined;
    if (box && box === last) break;
    last = box;
    await pause(STILL_MS);
  }
  await outwaitLastTap(control);
  await control.tap();
}

/** Of two taps on a button within 300 ms only the first counts. */
async function outwaitLastTap(control: Locator) {
  const waitMs = await control.evaluate((element: Element & { tappedAt?: number }) => {
    const since = performance.now() - (element.tappedAt ?? Number.NEGATIVE_INFINITY);
    element.addEventListener('click', () => Object.assign(element, { tappedAt: performance.now() }), {
      once: true,
    });
    return 350 - since;
  });
  if (waitMs > 0) await pause(waitMs);
}
