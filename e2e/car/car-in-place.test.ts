/*
 * Covers what happens when a car on the page gives way to another, chosen from the strips of
 * similar and recommended cars. The page stays the same one in the navigation, so anything
 * belonging to the last car has to be dropped: its title, its scroll position, replies still on
 * their way and the action of its link. To provoke a mix-up, journeys hold back replies for the
 * first car and let those for the second through. Others open two pages at once, or leave one
 * early, and check that events and views stay with the right car.
 */
import assert from 'node:assert/strict';
import { demoDeals } from '../../local-backend/deals/demo-deals.ts';
import { demoCars } from '../../local-backend/demo-cars.ts';
import { eventsNamed, isOnTop } from '../support/app.ts';
import { asBuyer } from '../support/buyer.ts';
import { chooseAction, titleOf, withCommas } from '../support/car-page.ts';
import { eventually, journey } from '../support/journey.ts';
import { findCar, openCar } from '../support/market.ts';
import type { Phone } from '../support/phone.ts';

const SIMILAR = 'detailapi/similar/';
const OWN_DEALS = 'car-appointments-and-offers';
const OWN_OFFER = /^You offered/;

const otherCars = (phone: Phone, title = 'Other Similar Cars') => phone.role('group', title);

/** Taps the first card of a strip that is of the kind asked for, and gives its car. */
async function tapCard(phone: Phone, strip: ReturnType<Phone['role']>, filters = 'is_sold=0') {
  // Listing the cards does not wait for them, so without this the loop could run over an empty
  // strip.
  await strip.locator('img[src*="/cars/"]').first().waitFor();
  for (const card of await strip.getByRole('button').all()) {
    const id = /\/cars\/(\d+)\//.exec(await card.innerHTML())?.[1];
    const car = id && (await findCar(phone, `carID=${id} AND ${filters}`).catch(() => undefined));
    if (!car) continue;
    await card.tap();
    return car;
  }
  return assert.fail(`No card with ${filters}`);
}

journey('a similar car takes the place of the page, with nothing of the last one', async (phone) => {
  await phone.start({ language: 'ar' });
  await phone.openRoute('Browse');
  const first = await openCar(phone, `carID=${demoCars.uae.inMiles}`);
  await phone.backend.received(SIMILAR);
  // Set after the first car has loaded, so the delay falls on the record of the one that replaces
  // it.
  await phone.backend.fault({ path: 'detailapi/view', delayMs: 1500, times: 1 });

  const strip = phone.role('group').last();
  const car = await tapCard(phone, strip, 'is_sold=0 AND rate>0 AND GCCspecs=1');
  const title = phone.role('heading', `${car.make_ar} ${car.model_ar} ${car.displayTrim}`);
  // The strip lies further down, so the page was scrolled when the card was tapped. A title below
  // 280 pixels shows that it is back at the top. A missing title counts as -1 and is tried again.
  await eventually(async () => assert.ok(((await title.boundingBox())?.y ?? -1) > 280));
  await phone.see(`${withCommas(car.mileage)} كم`);
  assert.ok(await phone.role('progressbar').first().isVisible());

  await chooseAction(phone, 'قدّم عرضًا', 'أنا مهتم');
  await isOnTop(phone, {
    name: 'MakeAnOffer',
    params: {
      source: 'Listing',
      data: { carId: car.carID },
      monthlyPrice: car.monthly_price,
    },
  });
  const views = await eventsNamed(phone, 'Car_Detail_Screen_Viewed');
  assert.deepEqual(
    views.map(({ carID, source }) => [carID, source]),
    [
      [first.carID, 'Listing'],
      [car.carID, 'Detail_Similar_Make_Model'],
    ],
  );
  // The newest car comes first.
  assert.equal(await phone.stored('RECENT_CARS_STORAGE_KEY'), `["${car.carID}","${first.carID}"]`);

  // One step leaves the offer and one the car. Had the second car been opened as a page of its
  // own, two steps would end on the first car and not on the list.
  await phone.page.evaluate('standIns.navigation.goBack(); standIns.navigation.goBack()');
  await isOnTop(phone, { name: 'Browse' });
});

journey('the similar cars become recommendations, which open in place too', async (phone) => {
  await phone.start();
  const first = await openCar(phone, `carID=${demoCars.uae.dealer}`);
  const car = await tapCard(phone, phone.role('list', 'Recommended for you'));

  await phone.role('heading', titleOf(car)).waitFor();
  await phone.backend.received(SIMILAR, 2);
  assert.partialDeepStrictEqual(await eventsNamed(phone, 'Car_Detail_Screen_Viewed'), [
    { source: 'Detail_Recommended' },
  ]);
  await eventually(async () => {
    // This journal names cars by inspection id, while the page's own events above use the car's
    // id. Both cars must appear, in the order they were opened.
    const told = await phone.journal<{ name?: string; attributes?: { id: number } }>('engagement');
    const viewed = told.filter(({ name }) => name === 'Car_Detail_Screen_Viewed');
    assert.deepEqual(
      viewed.map(({ attributes }) => attributes?.id),
      [first.inspectionID, car.inspectionID],
    );
  });
});

journey("the last car's late replies are dropped, and so is its link's action", async (phone) => {
  await phone.start({ stored: await asBuyer(phone) });
  // Each delay applies once, so it holds the first car's replies while the second car gets its own
  // without waiting.
  for (const path of [OWN_DEALS, 'detailapi/features'])
    await phone.backend.fault({ path, delayMs: 8000, times: 1 });
  // The buyer has an offer on this car, so its late reply would put a card on the wrong page if it
  // were not dropped.
  await openCar(phone, `carID=${demoDeals.uae.counter}`, { subScreen: 'test-drive' });

  const car = await tapCard(phone, otherCars(phone), 'is_sold=0 AND carID>10030');
  // Both cars' replies have to be in before the page is checked, or a card could still appear
  // afterwards.
  await phone.backend.received(OWN_DEALS, 2);
  await phone.backend.received('detailapi/features', 2);
  await phone.tap("I'm interested");
  await phone.tap('Close');

  await phone.see(`#${car.inspectionID}`);
  assert.equal(await phone.text(OWN_OFFER).count(), 0);
  // The link asked for a test drive of the first car. That the car's page is on top shows the
  // action did not open for the second.
  await isOnTop(phone, { name: 'CarDetail' });
});

journey('failed similar cars come back with the next load', async (phone) => {
  await phone.start();
  await phone.backend.fault({ path: SIMILAR, status: 500, times: 1 });
  await openCar(phone, `carID=${demoCars.uae.inspected}`);
  await phone.backend.received(SIMILAR);
  assert.equal(await otherCars(phone).count(), 0);

  // A pull loads the whole page again, similar cars included.
  await phone.swipe({ x: 195, y: 320 }, { x: 195, y: 640 });
  await otherCars(phone).waitFor();
});

journey('own cards and attributes stay with their car when two pages are open', async (phone) => {
  // Collects the similar cars reported with each view of a car, in the order of the views, and
  // skips other entries.
  const similarCarsTold = async () => {
    const told = await phone.journal<{ name?: string; attributes?: { similar_cars: number[] } }>(
      'engagement',
    );
    return told.flatMap(({ name, attributes }) =>
      name === 'Car_Detail_Screen_Viewed' && attributes ? [attributes.similar_cars] : [],
    );
  };
  await phone.start({ stored: await asBuyer(phone) });
  const lower = await openCar(phone, `carID=${demoDeals.uae.counter}`);
  await phone.see(OWN_OFFER);

  const upper = await findCar(phone, `carID=${demoCars.uae.inspected}`);
  // Pushes a second page on top of the first, unlike a tap in a strip, so both are alive at the
  // same time.
  await phone.page.evaluate(`standIns.navigation.push('CarDetail', ${JSON.stringify({ data: upper })})`);
  await phone.backend.received(OWN_DEALS, 2);
  await phone.see(`#${upper.inspectionID}`);
  assert.equal(await phone.text(OWN_OFFER).count(), 0);
  await eventually(async () => assert.equal((await similarCarsTold()).length, 2));

  await phone.tap('Go back');
  await phone.see(OWN_OFFER);
  await phone.tap("I'm interested");
  // The first entry belongs to the lower page. Its button must report these cars, even though the
  // upper page reported its own in the meantime.
  const [similar_cars] = await similarCarsTold();
  assert.partialDeepStrictEqual(await eventsNamed(phone, 'Detail_CTA_Tapped'), [
    { id: lower.inspectionID, similar_cars },
  ]);
});

journey('a car that is left before its record has come counts at the next return to Home', async (phone) => {
  const strip = phone.text('Recommended for you');
  await phone.start();
  await phone.backend.fault({ path: 'detailapi/view', delayMs: 4000, times: 1 });
  await openCar(phone, `carID=${demoCars.uae.inspected}`);
  // Leaves once the request is with the backend but still unanswered. Going back earlier might
  // mean that no record was asked for at all.
  await phone.backend.arrived('detailapi/view');
  await phone.tap('Go back');
  await phone.backend.received('detailapi/similar');
  await phone.page.waitForLoadState('networkidle');
  // The late record alone does not change Home while it is showing. It takes the way through
  // another tab and back.
  assert.equal(await strip.count(), 0);

  await phone.tap('Sell', 'tab');
  await phone.tap('Home', 'tab');
  await strip.first().waitFor();
  assert.equal((await phone.backend.requests('page-view')).length, 1);
  // The record counts as a view, but the rest of the page's data is not fetched for a car that has
  // been left.
  assert.deepEqual(await phone.backend.requests('detailapi/features'), []);
});
