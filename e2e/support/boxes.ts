/*
 * Gives viewport coordinates, so centreOf scrolls first: a box measured before the scroll would
 * point to the old place.
 */
import assert from 'node:assert/strict';
import type { Locator } from 'playwright-core';

export const boxOf = async (element: Locator) =>
  (await element.boundingBox()) ?? assert.fail('It is not drawn');

export async function centreOf(element: Locator) {
  await element.scrollIntoViewIfNeeded();
  const { x, y, width, height } = await boxOf(element);
  return { x: x + width / 2, y: y + height / 2 };
}
