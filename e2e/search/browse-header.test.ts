/*
 * Covers what stands above and around the list of cars: badge chips, the banner and tier logos,
 * the way in from Home's search bar, and the rating popup. The journeys act through the visible
 * controls and compare the outcome with the search service's own answer, the recorded queries and
 * events, or the values in storage. Several of them prepare storage or a backend fault first,
 * because the behaviour depends on what the app finds when it starts or returns.
 */
import assert from 'node:assert/strict';
import { eventsNamed } from '../support/app.ts';
import { eventually, journey } from '../support/journey.ts';
import { cards, carsInSight, openBuy, pageQueries, SEARCH, scrollUntil } from '../support/list.ts';
import { findCars } from '../support/market.ts';
import type { Phone } from '../support/phone.ts';
import { NOT_YET_RATED } from '../support/undisturbed.ts';

const BANNER = 'Your choice, your type';

/**
 * Asks the service directly for the first used car under the same filters and waits until the list
 * begins with it. Retrying is needed because the old cars can still be in sight just after a tap.
 */
async function seeFirstCarOf(phone: Phone, filters: string) {
  const [first] = await findCars(phone, `used_car = 1 AND country_id=1 AND ${filters}`, 1);
  await eventually(async () => assert.equal((await carsInSight(phone))[0], first?.carID));
}

journey('a badge chip narrows the list, a second widens it, and the filter button counts', async (phone) => {
  await openBuy(phone);
  // Reads the labels of everything pressed at that moment, so it has to be called anew after each
  // tap.
  const chosen = () => phone.page.locator('[aria-pressed="true"]').allInnerTexts();

  await phone.tap('Price dropped');
  await seeFirstCarOf(phone, 'price_dropped=1');
  assert.equal(await phone.role('button', 'Filters').innerText(), '1');
  assert.equal(await phone.role('switch').count(), 0, 'a badge alone is not worth an alert');

  await phone.tap('Negotiable');
  await seeFirstCarOf(phone, 'price_dropped=1 OR negotiable=1');
  assert.deepEqual(await chosen(), ['Price dropped', 'Negotiable']);

  await phone.tap('Price dropped');
  await phone.tap('Negotiable');
  // One load for opening the list and four for the taps make five.
  await eventually(async () => assert.equal((await pageQueries(phone)).length, 5, 'one load for each tap'));
  assert.deepEqual(await chosen(), []);
  assert.equal(await phone.role('button', 'Filters').innerText(), '');
});

journey('without an answer about the badges there are no chips until the next return', async (phone) => {
  // In place before the start, so the very first answer fails.
  await phone.backend.fault({ path: SEARCH, status: 500 });
  await phone.start();
  await phone.openRoute('Browse');
  await phone.see('Try again');
  await phone.backend.clearFaults();
  await phone.tap('Try again');

  await cards(phone).first().waitFor();
  // The retry has brought the cars, but not the chips.
  assert.equal(await phone.role('button', 'Top condition').count(), 0);

  // Leaving the tab and returning is what brings the chips.
  await phone.tap('Home', 'tab');
  await phone.tap('Buy', 'tab');
  await phone.role('button', 'Top condition').waitFor();
});

journey(
  'the banner and the logos explain the tiers, and the banner goes with the next start',
  async (phone) => {
    await openBuy(phone);
    const sheet = phone.page.getByRole('dialog');

    await phone.tap(BANNER);
    await sheet.getByText(BANNER).waitFor();
    await phone.page.goBack();
    // The sheet must be gone before the next tap, or it would cover the logo.
    await sheet.waitFor({ state: 'hidden' });

    for (const tier of ['Vettora Cars', 'Dealer Cars', 'Autarko Cars']) {
      const logo = phone.role('button', tier).first();
      // A tier's first logo can be further down the list, and is drawn only when the list gets
      // there.
      await scrollUntil(phone, () => logo.isVisible());
      await logo.tap();
      await sheet.getByText(tier, { exact: true }).waitFor();
      await phone.page.goBack();
      await sheet.waitFor({ state: 'hidden' });
    }
    // The banner gives the first event and the three logos give the rest, in the order they were
    // tapped.
    assert.deepEqual(
      (await eventsNamed(phone, 'Ad_Type_Explanation_Viewed')).map(({ Type }) => Type),
      ['Combined', 'Inspected', 'Dealer', 'Self-listed'],
    );

    await openBuy(phone);
    // A banner that came late would slip past a count taken at once, so the page is left to finish
    // loading.
    await phone.page.waitForLoadState('networkidle');
    assert.equal(await phone.role('button', BANNER).count(), 0);
  },
);

journey("Home's search bar leads through Browse to the search screen, once", async (phone) => {
  await openBuy(phone);
  await phone.tap('Home', 'tab');
  // Written while Home is open, so that the following tap on Buy is the one that finds it.
  await phone.page.evaluate(() => localStorage.setItem('OPEN_SEARCH_SCREEN_FOR_MAKE', '1'));
  await phone.tap('Buy', 'tab');
  await phone.role('searchbox').waitFor();

  await phone.page.goBack();
  await cards(phone).first().waitFor();
  // The flag is reset once used, so the next visit to the list stays there.
  assert.equal(await phone.stored('OPEN_SEARCH_SCREEN_FOR_MAKE'), '0');
});

journey('in Arabic the chips start at the right', { edition: 'ksa' }, async (phone) => {
  await openBuy(phone, { language: 'ar' });
  // Hearts on the cards have a pressed state too; asking for toggles without a label leaves the
  // chips.
  const chips = phone.page.locator('[aria-pressed]:not([aria-label])');
  await chips.first().waitFor();

  const [first, second] = [await chips.nth(0).boundingBox(), await chips.nth(1).boundingBox()];
  // The second chip lies left of the first, whose right edge is beyond 360. A chip at x 300 that
  // is 80 wide ends at 380 and passes.
  assert.ok(first && second && second.x < first.x && first.x + first.width > 360);
});

journey(
  'the second heart brings the rating popup, and so does coming back from the second car',
  async (phone) => {
    const question = 'Enjoying the Rovendix Experience?';
    // Starting from a stored count of one makes the next heart the second.
    await openBuy(phone, { stored: { ...NOT_YET_RATED, FAVOURITES_COUNT: '1' } });
    await cards(phone).first().locator('[aria-pressed]').tap();
    await phone.see(question);

    // Removes the time noted for the first popup, so that it cannot hold back the second.
    await phone.page.evaluate(() => localStorage.removeItem('RATE_APP_DIALOG_SHOWN_TIME'));
    await openBuy(phone, { stored: { ...NOT_YET_RATED, AD_DETAIL_VIEWS_COUNT: '1' } });
    await cards(phone).first().getByRole('button').first().tap();
    // The view has to be counted before going back, since the popup depends on the count at the
    // return.
    await eventually(async () => assert.equal(await phone.stored('AD_DETAIL_VIEWS_COUNT'), '2'));
    await phone.page.goBack();
    await phone.see(question);
  },
);
