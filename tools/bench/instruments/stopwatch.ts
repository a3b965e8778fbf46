/*
 * Measures inside the page how long it takes from a tap, or from the drawing of an element, until
 * every awaited sight is shown. The stopwatch must be in place before what it times: for a tap it
 * is set up once the target has been located, and for a load it is an init script, which runs
 * ahead of the page's own scripts. It leaves its result on the window, where it is polled for from
 * outside.
 */
import type { Locator } from 'playwright-core';
import type { Phone } from '../../../e2e/support/phone.ts';
import { aimAt } from './finger.ts';

/** Something within the window. A picture counts once it has loaded. */
export type Sight = { css: string; text?: string; otherThan?: string };

type Course = { from?: string; until: Sight[] };

/** Runs in the page. Times from the drawing of `from`, or the next tap, to the first frame with every sight. */
function startStopwatch({ from, until }: Course) {
  const stopwatch: { started?: number; elapsed?: number } = {};
  Object.assign(window, { stopwatch });
  if (from) {
    new MutationObserver((_, observer) => {
      if (!document.querySelector(from)) return;
      stopwatch.started = performance.now();
      observer.disconnect();
    }).observe(document, { childList: true, subtree: true });
  } else {
    // An event's timeStamp has the same origin as performance.now(), so the two can be subtracted,
    // and any time the event waited behind a busy script is counted.
    const onLift = ({ timeStamp }: Event) => Object.assign(stopwatch, { started: timeStamp });
    addEventListener('pointerup', onLift, { capture: true, once: true });
  }

  function isShown(element: Element) {
    // A picture that failed to load is complete as well, but its natural width is 0.
    if (element instanceof HTMLImageElement && !(element.complete && element.naturalWidth)) return false;
    if (!element.checkVisibility({ visibilityProperty: true, opacityProperty: true })) return false;
    const { top, bottom, left, right } = element.getBoundingClientRect();
    // One visible pixel is enough, but touching the edge is not: in a window 800 high, a top of
    // 799 counts and a top of 800 does not.
    return bottom > 0 && top < innerHeight && right > 0 && left < innerWidth;
  }

  const isInSight = ({ css, text = '', otherThan }: Sight) =>
    [...document.querySelectorAll(css)].some(
      (element) =>
        element.textContent.includes(text) && element.textContent !== otherThan && isShown(element),
    );

  // A sight that is there before the start would give a time that says nothing about the tap or
  // the load.
  if (until.every(isInSight)) throw new Error('What the stopwatch waits for is there already');
  requestAnimationFrame(function look() {
    if (stopwatch.started === undefined || !until.every(isInSight)) requestAnimationFrame(look);
    else stopwatch.elapsed = performance.now() - stopwatch.started;
  });
}

async function readStopwatch({ page }: Phone) {
  // Polling five times a second spares the page a check from outside in every frame. It does not
  // coarsen the result, which the page has worked out by itself.
  const elapsed = await page.waitForFunction('globalThis.stopwatch?.elapsed', null, { polling: 200 });
  return Number(await elapsed.jsonValue());
}

/** From the finger leaving the target to the sights. */
export async function timeTap(phone: Phone, target: Locator, ...until: Sight[]) {
  const { x, y } = await aimAt(phone, target);
  await phone.page.evaluate(startStopwatch, { until });
  await phone.page.touchscreen.tap(x, y);
  return readStopwatch(phone);
}

/** A course within the page that `load` opens. */
export async function timeLoading(phone: Phone, course: Required<Course>, load: () => Promise<unknown>) {
  await phone.page.addInitScript(startStopwatch, course);
  await load();
  return readStopwatch(phone);
}
