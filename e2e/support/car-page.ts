import assert from 'node:assert/strict';
import type { ListingHit } from '../../src/search/listing-hit.ts';
import { tapInDialog } from './app.ts';
import { eventually } from './eventually.ts';
import type { Phone } from './phone.ts';

export const withCommas = (amount = 0) => amount.toLocaleString('en-US');

export const titleOf = (car: ListingHit) => `${car.displayMake} ${car.displayModel} ${car.displayTrim}`;

/** Opens the action sheet and presses one of its rows. */
export async function chooseAction(phone: Phone, row: string | RegExp, button = "I'm interested") {
  await phone.tap(button);
  await tapInDialog(phone, row);
}

/** Waits until the photo with this number has loaded and fills the screen's width. */
export async function seePhoto(phone: Phone, number: number) {
  const photo = phone.role('img', new RegExp(` ${number}/\\d+$`)).and(phone.page.locator('[src*="/cars/"]'));
  await eventually(async () => {
    assert.equal(Math.abs(Math.round((await photo.boundingBox())?.x ?? Number.NaN)), 0);
    assert.ok(await photo.evaluate((image: HTMLImageElement) => image.naturalWidth > 0));
  });
}
