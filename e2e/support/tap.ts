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
  await control.tap();
}
