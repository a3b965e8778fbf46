/*
 * Follows one search through the filter form and times its three taps: opening the form, choosing
 * a chip and applying it. They build on each other within a run, and each time ends when the
 * expected result is on the page.
 */
import { openBuy } from '../../../e2e/support/list.ts';
import type { Phone } from '../../../e2e/support/phone.ts';
import type { Figure } from '../figure.ts';
import { timeTap } from '../instruments/stopwatch.ts';
import { LIST_PHOTO, RESULTS_BUTTON } from '../places.ts';
import type { Rig } from '../rig.ts';

const COUNT = { css: '[role="button"]', text: ' Result' };

async function narrowSearch(phone: Phone) {
  await openBuy(phone);
  const apply = phone.role('button', RESULTS_BUTTON);
  const form = await timeTap(phone, phone.role('button', 'Filters'), { css: '[role="slider"]' }, COUNT);

  const otherThan = await apply.innerText();
  // The button already shows a count, so only a text other than the old one ends the time.
  const count = await timeTap(phone, phone.role('checkbox', 'Coupe'), { ...COUNT, otherThan });

  // New cars are told by their photos. With a.jpg and b.jpg on the old list, the selector becomes
  // LIST_PHOTO:not([src="a.jpg"],[src="b.jpg"]).
  const oldPhotos = await phone.page
    .locator(LIST_PHOTO)
    .evaluateAll((photos) => photos.map((photo) => `[src="${photo.getAttribute('src')}"]`));
  const cars = await timeTap(phone, apply, { css: `${LIST_PHOTO}:not(${oldPhotos.join()})` });
  return { form, count, cars };
}

export async function filter(rig: Rig): Promise<Figure[]> {
  const { form, count, cars } = await rig.medians(narrowSearch);
  return [
    { name: 'the filter button to the form with its count', unit: 'ms', value: form, limit: 200 },
    { name: 'a chip to its new count', unit: 'ms', value: count, limit: 150 },
    { name: 'Apply to the first new car with its photo', unit: 'ms', value: cars, limit: 300 },
  ];
}
