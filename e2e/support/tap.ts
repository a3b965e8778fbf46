import type { Locator } from 'playwright-core';

/**
 * A sliding sheet, or a page whose sections are still arriving, may stand still for the two frames that Playwright
 * waits. Looked at inside the page: each question from outside searches it again.
 */
export async function untilAtRest(control: Locator) {
  const isAtRest = () =>
    control.evaluate(async (element) => {
      let last: string | undefined;
      for (let look = 0; look < 60 && element.isConnected; look++) {
        const isDisabled = element.closest(':disabled, [aria-disabled="true"]');
        const box = JSON.stringify(element.getBoundingClientRect());
        if (!isDisabled && box === last) return true;
        last = box;
        await new Promise((resolve) => setTimeout(resolve, 120));
      }
      // One that was replaced is looked for anew.
      return element.isConnected;
    });
  while (!(await isAtRest()));
}

// The next two run in the page.
export function noteTaps() {
  addEventListener('click', () => Object.assign(globalThis, { tappedAt: performance.now() }), {
    capture: true,
  });
}

/** Of two taps in one place within 300 ms only the first may count. */
export async function outwaitLastTap() {
  const since = performance.now() - (Reflect.get(globalThis, 'tappedAt') ?? Number.NEGATIVE_INFINITY);
  if (since < 320) await new Promise((resolve) => setTimeout(resolve, 320 - since));
}

/** Taps as a person would, once the control has come to rest. */
export async function tapAtRest(control: Locator) {
  await untilAtRest(control);
  await control.evaluate(outwaitLastTap);
  await control.tap();
}
