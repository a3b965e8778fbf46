/*
 * Exercises the list of cars as a buyer scrolls, searches, loses the connection and comes back.
 * The cars in sight are compared with the order the search service gives for the same query, and
 * the recorded page queries show how often and with which filters the app asked. Faults are set on
 * the backend and cleared again within a journey, so their order relative to the taps and scrolls
 * matters. The last journeys look at the layout of a card on a narrow screen, in Arabic and in the
 * KSA edition.
 */
import assert from 'node:assert/strict';
import { eventNames } from '../support/app.ts';
import { WENT_WRONG } from '../support/failures.ts';
import { eventually, journey } from '../support/journey.ts';
import {
  cards,
  carsInSight,
  followLink,
  openBuy,
  pageQueries,
  SEARCH,
  scrollBy,
  scrollUntil,
} from '../support/list.ts';
import { findCars } from '../support/market.ts';
import type { Phone } from '../support/phone.ts';

const OFFLINE = /It appears to be offline/;
const PAGE_SIZE = 14;

/**
 * Pages are numbered from 0, in the order in which they were asked for.
 */
const pagesAsked = async (phone: Phone) => (await pageQueries(phone)).map(({ page }) => page);

/** Comes to rest at the very end, where no further scrolling can ask for the page again. */
async function scrollToFailure(phone: Phone) {
  await scrollUntil(phone, () => phone.text(WENT_WRONG).isVisible());
  await scrollBy(phone, 3000);
  // Leaves time for a request set off by the last scroll to end, so that the message seen next is
  // the lasting one.
  await phone.page.waitForTimeout(500);
  await phone.see(WENT_WRONG);
}

/** Scrolls down and compares the cars that come by with the search service's own order. */
async function assertListsInOrder(phone: Phone, count: number, countryId = 1) {
  // Fetches one page more than needed, because the last screen can show cars beyond the count.
  const cars = await findCars(phone, `used_car = 1 AND country_id=${countryId}`, count + PAGE_SIZE);
  const order = cars.map(({ carID }) => carID);

  let reached = 0;
  await scrollUntil(phone, async () => {
    reached = await eventually(async () => {
      const inSight = await carsInSight(phone);
      const first = order.indexOf(inSight[0] ?? 0);
      // The cars in sight must overlap or directly follow those already seen. With 6 reached, a
      // screen starting at place 4 with three cars is fine and makes it 7; one starting at place 7
      // has skipped place 6.
      assert.ok(first >= 0 && first <= reached, `cars were skipped before ${inSight}`);
      assert.deepEqual(inSight, order.slice(first, first + inSight.length));
      return first + inSight.length;
    });
    return reached >= count;
  });
}

const pullDown = (phone: Phone) => phone.swipe({ x: 195, y: 200 }, { x: 195, y: 520 });

journey('cars come page after page, each once, and Back returns to the same place', async (phone) => {
  await openBuy(phone);
  assert.deepEqual(await pagesAsked(phone), [0]);
  // The s flag lets the dots run across the lines of the card.
  assert.match(await cards(phone).first().innerText(), /AED\s[\d,]+.*20\d\d.*[\d,]+\s(km|mi)/s);

  // 31 cars take in the third page, as two pages hold 28; hence the pages 0, 1 and 2 below.
  await assertListsInOrder(phone, 2 * PAGE_SIZE + 3);
  assert.deepEqual(await pagesAsked(phone), [0, 1, 2]);
  assert.ok((await cards(phone).count()) < PAGE_SIZE, 'only the cards near the screen are drawn');

  // Taken just before the tap, to be compared after the return.
  const before = await carsInSight(phone);
  // One point could lie in the gap between two cards.
  const isOnCard = await phone.page.evaluate(() => !!document.elementFromPoint(195, 400)?.closest('button'));
  await phone.page.touchscreen.tap(195, isOnCard ? 400 : 500);
  await cards(phone).first().waitFor({ state: 'hidden' });
  await phone.page.goBack();
  // The mark on the visited car shows that the list has been redrawn, so the comparison does not
  // come too early.
  await phone.see('Seen');
  assert.deepEqual(await carsInSight(phone), before);
});

journey('a further page that fails is asked again by a tap or by scrolling on', async (phone) => {
  await openBuy(phone);

  // An answer with status 200 but no results in it has to count as a failure too.
  await phone.backend.fault({ path: SEARCH, status: 200, body: {} });
  await scrollToFailure(phone);
  await phone.backend.clearFaults();
  await phone.tap('Try again');
  await phone.seeNo(WENT_WRONG);
  await scrollBy(phone, 400);
  // The page asked for by the retry must have arrived before the next fault is set, or the fault
  // could not be told apart from the first.
  await phone.role('progressbar').waitFor({ state: 'hidden' });

  await phone.backend.fault({ path: SEARCH, status: 500 });
  await scrollToFailure(phone);
  await phone.backend.clearFaults();
  // The list rests at its very end, so it has to move away and back before scrolling can ask
  // again.
  await scrollBy(phone, -200);
  await scrollBy(phone, 200);
  await phone.seeNo(WENT_WRONG);

  await scrollBy(phone, -20000);
  // Going through 42 cars from the top shows that neither failure left a gap or a repetition.
  await assertListsInOrder(phone, 3 * PAGE_SIZE);
});

journey('a first page that fails says so, and "Try again" keeps the search', async (phone) => {
  await openBuy(phone);

  await phone.backend.fault({ path: SEARCH, status: 500 });
  await followLink(phone, 'uae/used-cars/nissan');
  await phone.see(WENT_WRONG);
  // A failure must not pass for a search without cars.
  assert.equal(await phone.text('No results').count(), 0);

  await phone.backend.clearFaults();
  await phone.tap('Try again');
  await phone.see(/^Nissan /);
  // The last query still carries the make from the link, so the retry did not fall back to all
  // cars.
  assert.deepEqual((await pageQueries(phone)).at(-1)?.tagFilters, [['nissan'], []]);
});

journey('a search without cars can be reset, and pulling down resets one too', async (phone) => {
  await openBuy(phone);
  const firstOfAll = await cards(phone).first().innerText();
  // The first card's text from before any filter serves as the sign that the list is unfiltered
  // again.
  const seeAllCars = () =>
    eventually(async () => assert.equal(await cards(phone).first().innerText(), firstOfAll));

  await followLink(phone, 'uae/used-cars/zeppelin');
  await phone.see('No results');
  assert.ok((await eventNames(phone)).includes('No_Results_Found_Event'));
  await phone.tap('Reset filters');
  await seeAllCars();

  await followLink(phone, 'uae/used-cars/mazda');
  // The m flag lets the make stand at the start of any line of the card.
  await eventually(async () => assert.match(await cards(phone).first().innerText(), /^Mazda /m));
  await pullDown(phone);
  await seeAllCars();

  // The three are the opening, the reset and the pull; an answer taken from a cache would leave
  // fewer.
  const unfiltered = (await pageQueries(phone)).filter(({ tagFilters }) => tagFilters.flat().length === 0);
  assert.equal(unfiltered.length, 3, 'a reload asks the service, not the cache');
});

journey('without a connection the cars stay, and only a new search shows the offline view', async (phone) => {
  await openBuy(phone);

  // Lets requests under way finish, so that they are not cut off by going offline.
  await phone.page.waitForLoadState('networkidle');
  await phone.setOffline(true);
  await phone.page.context().setOffline(true);
  await scrollUntil(phone, async () => {
    // Whatever else the app was still sending raises the request layer's own alert.
    if (await phone.text('Connection error').isVisible()) await phone.tap('Ok');
    return phone.text(WENT_WRONG).isVisible();
  });
  // Failing to load a further page leaves the cars already there in place.
  assert.ok((await cards(phone).count()) > 0);

  await scrollBy(phone, -20_000);
  // The chip starts a new search, which has no cars of its own to keep.
  await phone.tap('Top condition');
  await phone.see(OFFLINE);
  assert.equal(await cards(phone).count(), 0);
  const picture = phone.page.locator('img[src*="not-loaded"]');
  // naturalWidth stays 0 until a picture has loaded, so this proves that it can be shown without a
  // connection.
  await eventually(async () =>
    assert.ok(await picture.evaluate((image: HTMLImageElement) => image.naturalWidth)),
  );

  await phone.setOffline(false);
  await phone.page.context().setOffline(false);
  await phone.tap('Try again');
  await cards(phone).first().waitFor();
  // The chip tapped while offline is part of the retried search.
  assert.match((await pageQueries(phone)).at(-1)?.filters ?? '', /top_condition=1/);
});

journey(
  'on a narrow phone no price is cut short',
  { viewport: { width: 320, height: 640 } },
  async (phone) => {
    await openBuy(phone);
    await followLink(phone, 'uae/used-cars/bentley?minEMI=0.5');
    // Has to come before the prices are collected, since all() does not wait for anything to
    // appear.
    await phone.see(/^Bentley /);

    const prices = await phone.text(/^AED [\d,]+$/).all();
    // Without this an empty list would pass the loop unchecked.
    assert.ok(prices.length > 0);
    for (const price of prices)
      assert.ok(await price.evaluate((text) => text.scrollWidth <= text.clientWidth));
  },
);

journey('in Arabic a card is in Arabic and reads from the right', async (phone) => {
  await openBuy(phone, { language: 'ar' });
  const card = cards(phone).first();

  const title = await card
    .getByText(/^\p{Script=Arabic}/u)
    .first()
    .boundingBox();
  const price = await card.getByText('درهم').first().boundingBox();
  const heart = await card.locator('[aria-pressed]').boundingBox();
  assert.ok(title && price && heart);
  // Positions are left edges: the title starts further right than the price, and the heart sits
  // near the left side.
  assert.ok(price.x < title.x && heart.x < 100);
  assert.match(await card.innerText(), /[\d,]+\sدرهم/);
});

journey(
  'the KSA edition lists its own cars, in riyals and by trim level',
  { edition: 'ksa' },
  async (phone) => {
    await openBuy(phone);

    assert.match(
      await cards(phone).first().innerText(),
      /SAR\s[\d,]+.*(Base option|Semi loaded|Fully loaded)/is,
    );
    // Fifteen cars reach one into the second page, here from the country with id 2.
    await assertListsInOrder(phone, PAGE_SIZE + 1, 2);
  },
);
