import { setTimeout as pause } from 'node:timers/promises';
import type { BrowserContext, Locator, Page } from 'playwright-core';
import type { Backend } from '../../test/steer.ts';
import { noteTaps, tapAtRest } from './tap.ts';
import { UNDISTURBED } from './undisturbed.ts';

export type Start = {
  /** The language chosen on an earlier start; "none" for a first start. English by default. */
  language?: 'en' | 'ar' | 'none';
  /** What the device has stored already. */
  stored?: Record<string, string>;
  /** The link that opens the app. */
  link?: string;
  offline?: boolean;
};

type Point = { x: number; y: number };
type Name = string | RegExp;
type Role = Parameters<Page['getByRole']>[0];

/** Chained to a locator, it leaves out what the screen on top covers. */
export const UNCOVERED = 'xpath=self::*[not(ancestor::*[@aria-hidden="true"])]';

export const SCREEN = { width: 390, height: 844 };
/** What a browser's context needs to be a phone. */
export const PHONE = { viewport: SCREEN, hasTouch: true };

function storedFor(language: NonNullable<Start['language']>): Record<string, string> {
  if (language === 'none') return {};
  return { LANGUAGE_FLAG: language, RTL_FIRST_TIME: '1', layoutDirection: language === 'ar' ? 'rtl' : 'ltr' };
}

/** A pattern's blank also finds the no-break space of an amount, as a plain text's does. */
const withAnyBlank = (name: Name) =>
  name instanceof RegExp ? new RegExp(name.source.replaceAll(' ', '\\s'), name.flags) : name;

/** A browser of a phone's size, used as a person would: by role and visible text, on the screen on top. */
export async function openPhone(context: BrowserContext, backend: Backend) {
  const page = await context.newPage();
  page.setDefaultTimeout(15_000);
  await page.addInitScript(() =>
    Object.defineProperty(navigator, 'onLine', { get: () => sessionStorage.getItem('offline') !== 'true' }),
  );
  await page.addInitScript(noteTaps);
  const touch = await context.newCDPSession(page);
  const crashes: Error[] = [];
  page.on('pageerror', (error) => crashes.push(error));

  const text = (name: Name): Locator =>
    page.getByText(withAnyBlank(name), { exact: true }).locator(UNCOVERED);
  const role = (kind: Role, name?: Name): Locator =>
    page.getByRole(kind, { name: name && withAnyBlank(name), exact: true });
  const setOffline = (isOffline: boolean) =>
    page.evaluate((value) => sessionStorage.setItem('offline', String(value)), isOffline);

  return {
    page,
    backend,
    crashes,
    text,
    role,
    setOffline,
    see: (name: Name) => text(name).first().waitFor(),
    seeNo: (name: Name) => text(name).first().waitFor({ state: 'hidden' }),
    tap: (name: Name, kind: Role = 'button') => tapAtRest(role(kind, name).first()),

    /** Starts the app. It does not wait for the splash to end. */
    async start({ language = 'en', stored, link, offline = false }: Start = {}) {
      await page.goto(`${backend.origin}mark.svg`);
      await page.evaluate(
        (entries) => {
          for (const [key, value] of Object.entries(entries)) localStorage.setItem(key, value);
        },
        { ...storedFor(language), ...UNDISTURBED, ...stored },
      );
      await setOffline(offline);
      await page.goto(link ? `${backend.origin}?link=${encodeURIComponent(link)}` : backend.origin);
    },

    /** A finger that lifts at speed flings, and the browser takes a tap right after that as the fling's stop. */
    async swipe(from: Point, to: Point, { rests = false } = {}) {
      const steps = 12;
      await touch.send('Input.dispatchTouchEvent', { type: 'touchStart', touchPoints: [from] });
      for (let step = 1; step <= steps; step++) {
        const point = {
          x: from.x + ((to.x - from.x) * step) / steps,
          y: from.y + ((to.y - from.y) * step) / steps,
        };
        await touch.send('Input.dispatchTouchEvent', { type: 'touchMove', touchPoints: [point] });
        await pause(16);
      }
      if (rests) await pause(200);
      await touch.send('Input.dispatchTouchEvent', { type: 'touchEnd', touchPoints: [] });
    },

    stored: (key: string) => page.evaluate((name) => localStorage.getItem(name), key),

    /** What a service without a key was told. */
    journal: <Entry>(name: string) => page.evaluate<Entry[]>(`standIns[${JSON.stringify(name)}]`),

    /** Opens a route that nothing on screen leads to. */
    async openRoute(name: string, params?: object) {
      await page.waitForFunction('globalThis.standIns?.navigation?.isReady()');
      await page.evaluate(`standIns.userActs.note();
        standIns.navigation.navigate(${JSON.stringify(name)}, ${JSON.stringify(params)})`);
    },
  };
}

export type Phone = Awaited<ReturnType<typeof openPhone>>;
