import assert from 'node:assert/strict';
import { setTimeout as pause } from 'node:timers/promises';
import type { Locator } from 'playwright-core';
import type { Phone } from '../../../e2e/support/phone.ts';

type Point = { x: number; y: number };

const FRAME_MS = 16;

/** About as long as a person looks at a screen before the next move. */
export const glance = ({ page }: Phone) => page.waitForTimeout(1100);

/** Looking for a control is work for the page, so it is done before any instrument runs. */
export async function aimAt(phone: Phone, target: Locator): Promise<Point> {
  await target.scrollIntoViewIfNeeded();
  await glance(phone);
  const box = (await target.boundingBox()) ?? assert.fail(`${target} is gone`);
  return { x: box.x + box.width / 2, y: box.y + box.height / 2 };
}

/** Moves a finger sideways, with a new position in every frame whether or not the page keeps up. */
export async function drag({ page }: Phone, { x, y }: Point, distance: number, durationMs: number) {
  const devTools = await page.context().newCDPSession(page);
  const touch = (type: 'touchStart' | 'touchMove' | 'touchEnd', ...touchPoints: Point[]) =>
    devTools.send('Input.dispatchTouchEvent', { type, touchPoints });

  const steps = Math.round(durationMs / FRAME_MS);
  const sent = [touch('touchStart', { x, y })];
  for (let step = 1; step <= steps; step++) {
    await pause(FRAME_MS);
    sent.push(touch('touchMove', { x: x + (distance * step) / steps, y }));
  }
  await Promise.all([...sent, touch('touchEnd')]);
}
