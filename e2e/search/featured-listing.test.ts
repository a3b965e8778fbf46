/*
 * Opens the featured list by its route, with the cars handed over as data, on top of a Buy list
 * that a link has narrowed to Nissan. One journey scrolls through three pages while the second is
 * made to fail for a time, and checks that each car turns up in the expected order. The other
 * hands over a list without further pages and replaces it with the next one. Both read the page
 * queries to see what the list asked of the backend.
 */
import assert from 'node:assert/strict';
import { eventually, journey } from '../support/journey.ts';
import { cards, carsInSight, openBuy, pageQueries, SEARCH, scrollBy, scrollUntil } from '../support/list.ts';
import { findCars } from '../support/market.ts';
import type { Phone } from '../support/phone.ts';

const PAGE_SIZE = 14;

/**
 * Page 0 is falsy and drops out with the missing numbers, which leaves the pages asked for while
 * scrolling.
 */
const furtherPages = async (phone: Phone) =>
  (await pageQueries(phone)).map(({ page }) => page).filter(Boolean);

journey(
  'a featured list goes on with its own filter, in its own edition, past a failed page',
  async (phone) => {
    const filters = 'top_condition=1';
    // Three pages make 42 cars: 14 are handed over with the route, and the other 28 have to come
    // from pages 1 and 2.
    const cars = await findCars(phone, `${filters} AND country_id=1`, 3 * PAGE_SIZE);
    await openBuy(phone, { link: `${phone.backend.origin}uae/used-cars/nissan` });
    await phone.openRoute('FeaturedListing', {
      data: { hits: cars.slice(0, PAGE_SIZE), noOfPages: 3, index: 0, filters },
    });
    await phone.see('Hot deals on wheels 🔥');
    await cards(phone).first().waitFor();
    await phone.tap('Save search', 'switch');
    const [saved] = await phone.backend.received('add-wish-list');
    // An empty makeModels shows that the Nissan of the list underneath has not slipped into the
    // saved search.
    assert.partialDeepStrictEqual(saved?.body.wishlists, [
      { makeModels: '', sellerBadges: ['topCondition'], is_active: 1 },
    ]);

    await phone.backend.fault({ path: SEARCH, status: 500 });
    await scrollUntil(phone, async () => (await furtherPages(phone)).length > 0);
    // The fault must outlast the requests under way. Cleared earlier, it could let one of them
    // succeed, and the failed page would go untested.
    await phone.page.waitForLoadState('networkidle');
    await phone.backend.clearFaults();
    await scrollBy(phone, -20000);

    // A Set keeps the order of first insertion, so cars seen at several scroll positions count
    // once and the comparison below also checks their order. That is why the list is scrolled back
    // to the top first.
    const seen = new Set<number>();
    await scrollUntil(phone, async () => {
      for (const id of await carsInSight(phone)) seen.add(id);
      return seen.size >= cars.length;
    });
    assert.deepEqual(
      [...seen],
      cars.map(({ carID }) => carID),
    );
    // The failed page is asked for more than once, so repeats are dropped before comparing.
    assert.deepEqual([...new Set(await furtherPages(phone))], [1, 2]);
  },
);

journey(
  "a fixed list asks for no more, explains its tiers, and gives way to the next message's",
  async (phone) => {
    const [first, second] = await findCars(
      phone,
      'country_id=1 AND inspectionStatus=8 AND rate>0 AND certified_dealer_id=0',
      2,
    );
    const fixed = { noOfPages: 0, index: 0, isDeepLinked: true };
    await openBuy(phone, { link: `${phone.backend.origin}uae/used-cars/nissan` });
    await phone.openRoute('FeaturedListing', { data: { ...fixed, hits: [first], eventId: '86' } });
    await phone.see('Just for you 🔥');
    assert.equal(await phone.role('switch').count(), 0, 'no search finds these cars');

    await phone.tap('Vettora Cars');
    await phone.page.getByRole('dialog').waitFor();
    await phone.page.goBack();

    await phone.openRoute('FeaturedListing', { data: { ...fixed, hits: [second] } });
    await eventually(async () => assert.deepEqual(await carsInSight(phone), [second?.carID]));
    assert.deepEqual(await furtherPages(phone), []);
  },
);
