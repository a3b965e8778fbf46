/*
 * Opens cars so that similar ones get recommended, then checks the strip that shows them: inside
 * the list, under 'No results', and in Arabic. lookAtCars has to run first in each journey, after
 * the Buy list is open, because the strip is built from what those visits store. The strip's cars
 * are read from its markup and compared with the list that 'View all' opens. A search for
 * 'zeppelin' serves to bring up the empty result.
 */
import assert from 'node:assert/strict';
import { eventually, journey } from '../support/journey.ts';
import { cards, carsInSight, followLink, openBuy, pageQueries, scrollUntil } from '../support/list.ts';
import { findCars } from '../support/market.ts';
import type { Phone } from '../support/phone.ts';

const strip = (phone: Phone, name = 'Recommended for you') => phone.role('list', name).first();

/**
 * Finds ids in the image or link paths of the markup, so '/cars/123/' gives 123. The order is that
 * of the strip; a car named twice is given twice, and cards outside the screen are included.
 */
const carsOfStrip = (phone: Phone) =>
  strip(phone).evaluate((list) =>
    [...list.innerHTML.matchAll(/\/cars\/(\d+)\//g)].map((match) => Number(match[1])),
  );

/** Opens some cars, whose similar cars are then recommended. */
async function lookAtCars(phone: Phone, count: number, countryId = 1) {
  const cars = await findCars(phone, `inspectionStatus=8 AND country_id=${countryId}`, count);
  for (const data of cars) {
    await phone.openRoute('CarDetail', { data });
    // The id may be stored as a number or as text, hence the optional quote. Going back before the
    // entry is written could leave the car without recommendations.
    const entry = RegExp(`"pId":"?${data.carID}`);
    await eventually(async () => assert.match((await phone.stored('SIMILAR_FOR_RECOMMENDED')) ?? '', entry));
    await phone.page.goBack();
    await cards(phone).first().waitFor();
  }
}

journey('opened cars bring a strip into the list, whose last card lists them all', async (phone) => {
  await openBuy(phone);
  await lookAtCars(phone, 4);
  // The strip follows the last car a moment after the way back.
  await phone.backend.settled();
  await scrollUntil(phone, () => strip(phone).isVisible());
  await strip(phone).scrollIntoViewIfNeeded();
  const [first] = await carsOfStrip(phone);

  const heart = strip(phone).getByRole('listitem').first().locator('[aria-pressed]');
  await heart.tap();
  await eventually(async () => assert.equal(await heart.getAttribute('aria-pressed'), 'true'));

  // Remembers how many queries there were, so that the slice below looks only at those sent after
  // this point.
  const asked = (await pageQueries(phone)).length;
  await phone.role('button', 'View all recommendations').first().scrollIntoViewIfNeeded();
  // The strip holds more cars once its end is scrolled into view. The Set removes repeated ids
  // before the ten are counted.
  await eventually(async () => assert.equal(new Set(await carsOfStrip(phone)).size, 10));
  await phone.tap('View all recommendations');

  await eventually(async () => assert.equal((await carsInSight(phone))[0], first));
  await phone.page.waitForLoadState('networkidle');
  // Further pages may follow, but the first page must be asked for exactly once: a second query
  // for page 0 would land in more.
  const [query, ...more] = (await pageQueries(phone)).slice(asked).filter(({ page }) => page === 0);
  assert.equal(query?.tagFilters[1]?.[0], `c-${first}`);
  assert.deepEqual(more, []);
  // Both counts are zero only if the full list has neither a strip of its own nor a switch to save
  // it as a search.
  assert.equal((await strip(phone).count()) + (await phone.role('switch').count()), 0);
});

journey('under "No results" the recommended cars can be opened, or viewed all', async (phone) => {
  await openBuy(phone);
  await lookAtCars(phone, 1);
  await followLink(phone, 'uae/used-cars/zeppelin');
  await phone.see('No results');
  const [first] = await carsOfStrip(phone);

  await strip(phone).getByRole('button').first().tap();
  await phone.seeNo('No results');
  await eventually(async () =>
    assert.match((await phone.stored('SEEN_CARS_ID_LIST')) ?? '', RegExp(`${first}`)),
  );
  await phone.page.goBack();

  await phone.tap('View all');
  await cards(phone).first().waitFor();
  // The empty first list shows that 'zeppelin' is not carried into the list of recommendations,
  // where it would again match nothing.
  assert.deepEqual((await pageQueries(phone)).at(-1)?.tagFilters[0], []);
});

journey('in Arabic a strip starts at the right, in KSA too', { edition: 'ksa' }, async (phone) => {
  await openBuy(phone, { language: 'ar' });
  // Country 2 goes with the ksa edition; the default of 1 is used by the journeys in the other
  // edition.
  await lookAtCars(phone, 1, 2);
  await followLink(phone, 'ksa/used-cars/zeppelin');

  const items = phone.role('listitem');
  await phone.page.locator('img[src*="no-results"]').waitFor();
  const [first, second] = [await items.nth(0).boundingBox(), await items.nth(1).boundingBox()];
  // From right to left, the second card lies left of the first, and the first one's right edge is
  // beyond 360, near the right side of the screen.
  assert.ok(first && second && second.x < first.x && first.x + first.width > 360);
});
