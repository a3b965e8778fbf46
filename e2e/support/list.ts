/*
 * Drives the list of cars and reads it from two sides: the cards on the screen and the queries
 * that reached the backend. The scrolling helpers load more by turning the wheel in small steps.
 */
import assert from 'node:assert/strict';
import type { Phone } from './phone.ts';

export const SEARCH = '1/indexes';

type Query = { page: number; filters: string; tagFilters: string[][] };

export const cards = (phone: Phone) => phone.role('article');

export async function openBuy(phone: Phone, start?: Parameters<Phone['start']>[0]) {
  await phone.start(start);
  await phone.openRoute('Browse');
  await cards(phone).first().waitFor();
}

/** The list's own queries, oldest first. */
export async function pageQueries(phone: Phone): Promise<Query[]> {
  const requests = await phone.backend.requests(SEARCH);
  // One request can carry several queries, so they are flattened into one list.
  return requests
    .filter(({ headers }) => headers['x-custom-identifier']?.includes('fetchCarsData'))
    .flatMap(({ body }) => body.requests as Query[]);
}

/** The ids of the cars on the screen, from the top, read from their photos. */
export function carsInSight(phone: Phone) {
  // A card partly in sight counts, and one without a photo path gives NaN.
  return cards(phone).evaluateAll((articles) =>
    articles
      .map((article) => ({ article, box: article.getBoundingClientRect() }))
      .filter(({ box }) => box.bottom > 0 && box.top < window.innerHeight)
      .sort((a, b) => a.box.top - b.box.top)
      .map(({ article }) => Number(/\/cars\/(\d+)\//.exec(article.innerHTML)?.[1])),
  );
}

export async function scrollBy(phone: Phone, distance: number) {
  // The wheel acts on what lies under the pointer: 195 is half the width of 390.
  await phone.page.mouse.move(195, 400);
  await phone.page.mouse.wheel(0, distance);
  await phone.page.waitForTimeout(100);
}

export async function scrollUntil(phone: Phone, isDone: () => Promise<boolean>) {
  // Checks before it scrolls, so a condition already met moves nothing; 150 steps of 400 cover at
  // most 60,000 pixels.
  for (let step = 0; step < 150; step++) {
    if (await isDone()) return;
    await scrollBy(phone, 400);
  }
  assert.fail('The list never got that far');
}

export const followLink = (phone: Phone, path: string) =>
  phone.page.evaluate((link) => window.postMessage({ link }), phone.backend.origin + path);
