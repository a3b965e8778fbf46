/*
 * Records how long the page's frames last during an action, and finds the element that scrolls a
 * given one. The recorder stays in the page behind a handle, so its callback and the final read
 * share one state object.
 */
import type { Locator } from 'playwright-core';
import type { Phone } from '../../../e2e/support/phone.ts';

/** The length of each frame while the action runs. */
export async function recordFrames({ page }: Phone, action: () => Promise<unknown>) {
  const recording = await page.evaluateHandle(() => {
    const state = { isOn: true, frames: [] as number[] };
    let last: number | undefined;
    requestAnimationFrame(function note(now) {
      // The first callback only sets the starting point: callbacks at 0, 16 and 50 ms give the
      // frames 16 and 34.
      if (last !== undefined) state.frames.push(now - last);
      last = now;
      if (state.isOn) requestAnimationFrame(note);
    });
    return state;
  });
  await action();
  return recording.evaluate((state) => Object.assign(state, { isOn: false }).frames);
}

/** What scrolls this element up and down. */
export const scrollerOf = (content: Locator) =>
  content.evaluateHandle((element) => {
    let scroller: Element = element;
    while (!/auto|scroll/.test(getComputedStyle(scroller).overflowY)) {
      scroller = scroller.parentElement as Element;
    }
    return scroller;
  });
