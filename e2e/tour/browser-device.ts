/*
 * Lets the tour act on a real browser page. An action on a control first finds it by a pattern,
 * then runs `beforeAction`, then acts, so a caller can change the backend between the two. The
 * search goes on for up to 20 seconds and keeps to the last open dialog, or to the body when there
 * is none.
 */
import type { Locator } from 'playwright-core';
import { eventually } from '../support/eventually.ts';
import { type Phone, UNCOVERED } from '../support/phone.ts';
import { tapAtRest } from '../support/tap.ts';
import { holdTimer } from './in-page.ts';
import type { Device } from './visit.ts';

const PRESSED_ROLES = ['button', 'tab', 'link', 'checkbox', 'radio', 'switch', 'option', 'menuitem'] as const;

export const dialogsOf = ({ page }: Phone) => page.locator('[aria-modal="true"]');

/** `beforeAction` runs when the thing to act on has been found. */
export function browserDevice(phone: Phone, beforeAction: () => Promise<void>): Device {
  const { page } = phone;

  /** The first match of the best kind that has one. */
  const find = (pattern: RegExp, kinds: (top: Locator) => Locator[]) =>
    eventually(async () => {
      // `or` gives its matches in document order. A dialog comes after the body that holds it, so
      // `last` is the body only when no dialog is open.
      const top = page.locator('body').or(dialogsOf(phone)).last();
      for (const kind of kinds(top)) {
        // An earlier kind wins even if a later one matches higher up the page. Covered or
        // invisible matches do not count.
        const uncovered = kind.locator(UNCOVERED).filter({ visible: true });
        if (await uncovered.count()) return uncovered.first();
      }
      throw new Error(`Nothing on the screen matches ${pattern}`);
    }, 20_000);

  const named = (pattern: RegExp, top: Locator) => [
    top.getByText(pattern),
    top.getByLabel(pattern),
    top.getByPlaceholder(pattern),
    top.getByTitle(pattern),
  ];

  return {
    async start(language, stored) {
      await phone.start({ language, stored });
      await page.waitForFunction('globalThis.standIns?.navigation?.isReady()', null, { timeout: 40_000 });
    },
    async tap(name) {
      // The roles are joined into one kind, so none goes before another. Plain text, labels and
      // the rest are tried only when no role fits.
      const control = await find(name, (top) => [
        PRESSED_ROLES.map((role) => top.getByRole(role, { name })).reduce((one, other) => one.or(other)),
        ...named(name, top),
      ]);
      // A trial makes Playwright's checks without the tap, so a control that cannot be tapped
      // fails here, before `beforeAction` has changed anything.
      await control.tap({ trial: true });
      await beforeAction();
      await tapAtRest(control);
    },
    async type(name, text) {
      // The label's own text matches as well; `and` leaves only what can be filled.
      const field = await find(name, (top) =>
        named(name, top).map((kind) => kind.and(page.locator('input, textarea'))),
      );
      await beforeAction();
      await field.fill(text);
    },
    async lower(name, steps) {
      const slider = await find(name, (top) => [top.getByRole('slider', { name })]);
      await beforeAction();
      // With -3 it presses ArrowUp three times, with 0 nothing.
      for (let step = 0; step < Math.abs(steps); step++)
        await slider.press(steps < 0 ? 'ArrowUp' : 'ArrowDown');
    },
    see: async (text) => void (await find(text, () => named(text, page.locator('body')))),
    async scrollTo(text) {
      const target = phone.text(text).first();
      // The wheel turns whatever lies under the mouse, so the mouse is put over the page first.
      await page.mouse.move(160, 400);
      await eventually(async () => {
        if (await target.count())
          return target.evaluate((element) => element.scrollIntoView({ block: 'center' }));
        await page.mouse.wheel(0, 300);
        throw new Error(`Scrolling did not bring ${text}`);
      }, 20_000);
    },
    async call(standIn, ...values) {
      await beforeAction();
      // `JSON.stringify(undefined)` gives no string, so the word is written out:
      // `navigation.navigate` with 'A' and undefined runs as
      // `standIns.navigation.navigate("A",undefined)`. `void` keeps the result from being sent
      // back out of the page.
      await page.evaluate(
        `void standIns.${standIn}(${values.map((value) => JSON.stringify(value) ?? 'undefined')})`,
      );
    },
    async followLink(link) {
      await beforeAction();
      await page.evaluate((message) => postMessage(message), { link });
    },
    holdTimer: (ms) => page.evaluate(holdTimer, ms),
  };
}
