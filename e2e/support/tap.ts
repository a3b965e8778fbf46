import type { Locator } from 'playwright-core';

/**
 * A sliding sheet, or a page whose sections are still arriving, may stand still for the two frames that Playwright
 * waits. Looked at inside the page: each question from outside searches it again.
 */
async function untilAtRest(control: Locator) {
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

/** Taps as a person would, once the control has come to rest. */
export async function tapAtRest(control: Locator) {
  await untilAtRest(control);
  await outwaitLastTap(control);
  await control.tap();
}

/** Of two taps on a button within 300 ms only the first counts. */
const outwaitLastTap = (control: Locator) =>
  control.evaluate(async (element: Element & { tappedAt?: number }) => {
    const since = performance.now() - (element.tappedAt ?? Number.NEGATIVE_INFINITY);
    element.addEventListener('click', () => Object.assign(element, { tappedAt: performance.now() }), {
      once: true,
    });
    if (since < 350) await new Promise((resolve) => setTimeout(resolve, 350 - since));
  });
