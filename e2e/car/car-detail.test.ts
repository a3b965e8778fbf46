/*
 * Checks a car's page from the tap that opens it to the way back: what is shown before the record
 * arrives, what the record adds, and what remains when it fails or comes late. Cars are picked by
 * filter, so a journey depends on the properties it names and not on a fixed car. The estimated
 * monthly price serves as the sign that the record has landed, since it is missing without one.
 * Delays and failures are set just before the load they are meant for, and the backend's list of
 * requests shows how often the page really asked.
 */
import assert from 'node:assert/strict';
import { eventsNamed } from '../support/app.ts';
import { seePhoto, titleOf, withCommas } from '../support/car-page.ts';
import { eventually, journey } from '../support/journey.ts';
import { findCar, openCar } from '../support/market.ts';
import { offline } from '../support/offline.ts';
import type { Phone } from '../support/phone.ts';

const RECORD = 'detailapi/view';
const PAGE_VIEW = 'site/page-view';
/**
 * Asks for a monthly price as well, because many journeys wait for the estimate and would hang on
 * a car without one.
 */
const ON_SALE = 'is_sold=0 AND monthly_price>0';
const IN_UAE = `country_id=1 AND ${ON_SALE}`;
const ESTIMATE = /^Monthly: AED [\d,]+ \(estimated\)$/;

/**
 * A drag of 320 pixels straight down the middle of a screen 390 wide, which refreshes the page.
 */
const pullDown = (phone: Phone) => phone.swipe({ x: 195, y: 320 }, { x: 195, y: 640 });
const placeholder = (phone: Phone) => phone.role('progressbar', 'Loading...');
/** The car's own, not that of a card in a strip. */
const heart = (phone: Phone) =>
  phone.role('button', 'My Favourites').and(phone.page.locator(':not([role="group"] *, [role="list"] *)'));

/**
 * The wheel acts on whatever lies under the mouse, so the mouse is first moved over the content.
 */
async function scrollBy(phone: Phone, distance: number) {
  await phone.page.mouse.move(195, 250);
  await phone.page.mouse.wheel(0, distance);
}

journey('a tap opens the car, and Back returns to the list where it was', async (phone) => {
  await phone.start();
  await phone.openRoute('Browse');
  const cards = phone.role('article');
  await cards.first().waitFor();
  await scrollBy(phone, 900);
  // Lets the scrolling come to rest, or the position remembered below would be out of date by the
  // time of the tap.
  await phone.page.waitForTimeout(500);
  // Finds the card at a fixed point of the screen, takes the car's id from the path of its photo,
  // and notes how far down the card begins. Called before and after the visit, it tells whether
  // the list is back where it was.
  const cardUnderFinger = () =>
    phone.page.evaluate(() => {
      const card = document.elementFromPoint(195, 420)?.closest('article');
      return {
        id: /\/cars\/(\d+)\//.exec(card?.innerHTML ?? '')?.[1],
        top: card?.getBoundingClientRect().top,
      };
    });
  const before = await cardUnderFinger();
  const car = await findCar(phone, `carID=${before.id}`);

  // Taps 150 pixels below the card's upper edge: a card that begins at 300 is tapped at 450.
  await phone.page.touchscreen.tap(195, (before.top ?? 0) + 150);
  await phone.role('heading', titleOf(car)).waitFor();
  await seePhoto(phone, 1);

  const [view] = await phone.backend.received(PAGE_VIEW);
  assert.deepEqual([view?.body.carID, view?.body.inspectionID], [car.carID, car.inspectionID]);
  // Both lists keep ids as text, so the number is expected in quotes.
  for (const list of ['RECENT_CARS_STORAGE_KEY', 'SEEN_CARS_ID_LIST']) {
    assert.equal(await phone.stored(list), `["${car.carID}"]`);
  }
  const opened = await eventsNamed(phone, 'Car_Detail_Screen_Viewed');
  assert.deepEqual(
    opened.map((params) => [params.source, params.carID]),
    [['Listing', car.carID]],
  );

  await phone.tap('Go back');
  // Compares the position as well as the car, so a list that came back a few pixels off would
  // fail. It may take a moment to scroll, hence the repetition.
  await eventually(async () => assert.deepEqual(await cardUnderFinger(), before));
});

journey('what the list knew is there at once, and a slow record adds the rest', async (phone) => {
  await phone.start();
  // Leaves time to look at the page while the record is still on its way.
  await phone.backend.fault({ path: RECORD, delayMs: 2500 });
  // Takes a car that has a lowered price, is negotiable and can be financed, as each of the labels
  // checked below needs one of these.
  const car = await openCar(phone, `${IN_UAE} AND price_dropped=1 AND negotiable=1 AND rate>0`);

  await phone.role('heading', titleOf(car)).waitFor();
  await phone.see(`#${car.inspectionID}`);
  await phone.see(`AED ${withCommas(car.salePrice)}`);
  assert.ok(await placeholder(phone).isVisible());
  // The heart has to wait for the record, and the count after the placeholder has gone shows it
  // arriving.
  assert.equal(await heart(phone).count(), 0);

  await phone.see(ESTIMATE);
  for (const text of [/^\d+% off$/, 'Negotiable', `AED ${withCommas(car.oldPrice)}`, /^Need finance\?/]) {
    await phone.see(text);
  }
  await placeholder(phone).waitFor({ state: 'hidden' });
  assert.equal(await heart(phone).count(), 1);
});

// The last value is the way the finger moves to reach the next photo: -1 is to the left, for
// English, and 1 to the right, for Arabic.
for (const [language, edition, country, forward] of [
  ['en', 'uae', 1, -1],
  ['ar', 'uae', 1, 1],
  ['ar', 'ksa', 2, 1],
] as const) {
  journey(
    `photos turn one by one in the direction of writing (${language}, ${edition})`,
    { edition },
    async (phone) => {
      // Gives the starting point for a swipe in a direction. To move left, -1, it starts at 325,
      // and to move right, 1, at 65, so a swipe between the two covers 260 pixels.
      const from = (direction: number) => ({ x: 195 - 130 * direction, y: 150 });
      await phone.start({ language });
      const car = await openCar(phone, `country_id=${country} AND ${ON_SALE}`);
      const price = withCommas(car.salePrice);
      await phone.see(language === 'en' ? `AED ${price}` : `${price} ${edition === 'ksa' ? 'ريال' : 'درهم'}`);
      await seePhoto(phone, 1);

      const last = car.photos?.length ?? 0;
      // Starts at two because the first photo is already showing. The steps after the loop go back
      // twice from the last one, so the car needs at least three photos.
      for (let number = 2; number <= last; number++) {
        await phone.swipe(from(forward), from(-forward));
        await seePhoto(phone, number);
      }
      // The same swipe with its ends exchanged turns one photo back.
      await phone.swipe(from(-forward), from(forward));
      await seePhoto(phone, last - 1);

      await phone.page.mouse.move(195, 150);
      await phone.page.mouse.down();
      // A mouse drag of 80 pixels must turn the page too, again backwards: in English it goes
      // right, from 195 to 275. The steps make it a movement and not a single jump.
      await phone.page.mouse.move(195 - 80 * forward, 150, { steps: 5 });
      await phone.page.mouse.up();
      await seePhoto(phone, last - 2);
    },
  );
}

// Two ways for a record to be useless: an error status, and a success whose body is not a record.
// Each is paired with a different way to load again, so both are covered.
for (const [failure, fault, way, tryAgain] of [
  ['fails', { status: 500 }, 'pulling down', pullDown],
  ['is no record', { status: 200, body: '<html>' }, 'a button', (phone: Phone) => phone.tap('Try again')],
] as const) {
  journey(
    `when the record ${failure} the page keeps the list's car, and ${way} loads it again`,
    async (phone) => {
      await phone.start({ stored: { userDefaultsBookTestDrivePhoneNumber: '501234567' } });
      await phone.backend.fault({ path: RECORD, times: 1, ...fault });
      const car = await openCar(phone, IN_UAE);

      await heart(phone).waitFor();
      await phone.see(titleOf(car));
      await phone.see(`AED ${withCommas(car.salePrice)}`);
      await seePhoto(phone, 1);
      assert.equal(await phone.text(ESTIMATE).count(), 0);
      // A load without a record does not count as a view of the car.
      assert.deepEqual(await phone.backend.requests(PAGE_VIEW), []);

      await tryAgain(phone);
      await phone.see(ESTIMATE);
      const requests = await phone.backend.received(RECORD, 2);
      // The repeated request carries the phone number that was stored before the start.
      assert.deepEqual(
        requests.map(({ query }) => query.phone),
        ['', '501234567'],
      );
    },
  );
}

journey('a refresh that fails says so, and leaves the page as it was', async (phone) => {
  await phone.start();
  await openCar(phone, IN_UAE);
  await phone.see('Car Details');
  await phone.backend.settled();

  // Set when the first load is over, so its single use falls on the refresh.
  await phone.backend.fault({ path: RECORD, status: 500, times: 1 });
  await pullDown(phone);
  await phone.see('Something went wrong. Please try again');
  await phone.see(ESTIMATE);
  await phone.see('Car Details');

  await offline(phone, () => pullDown(phone));
  await phone.see('Car Details');
  await pullDown(phone);
  // Three requests are the first load, the failed refresh and this last one. The pull while
  // offline did not get through to the backend.
  await phone.backend.received(RECORD, 3);
  await phone.see(ESTIMATE);
});

journey('pulling down asks again for the photos that failed', async (phone) => {
  await phone.start();
  // Blocks the photos in the browser and leaves the record alone, so the page is complete but for
  // its pictures.
  await phone.page.route('**/cars/*/*?*', (route) => route.abort());
  await openCar(phone, IN_UAE);
  await phone.see(ESTIMATE);

  // The block has to go before the pull, or the second attempt would fail like the first.
  await phone.page.unrouteAll();
  await pullDown(phone);
  await seePhoto(phone, 1);
});

journey('the late failure of an earlier load does not undo a refresh', async (phone) => {
  await phone.start();
  await phone.backend.fault({ path: RECORD, status: 500, delayMs: 3000, times: 1 });
  await openCar(phone, IN_UAE);
  // Shows that the first load is under way and has used up the fault, so the refresh is answered
  // normally.
  await placeholder(phone).waitFor();

  await pullDown(phone);
  await phone.see(ESTIMATE);
  await phone.backend.received(RECORD, 2);
  // Gives the late failure time to reach the page. Checked at once, the estimate would still be
  // there even if the failure were about to remove it.
  await phone.page.waitForTimeout(300);
  assert.ok(await phone.text(ESTIMATE).first().isVisible());
});

journey("one car's late record never lands on another's page, and counts as a view", async (phone) => {
  await phone.start();
  await phone.backend.fault({ path: RECORD, delayMs: 4000, times: 1 });
  // The price ranges of the two cars do not overlap, so a price on the screen tells for certain
  // whose it is.
  const left = await openCar(phone, `${IN_UAE} AND salePrice>200000`);
  await placeholder(phone).waitFor();

  const car = await openCar(phone, `${IN_UAE} AND salePrice<60000`);
  const views = await phone.backend.received(PAGE_VIEW, 2);
  assert.ok(
    await phone
      .text(`AED ${withCommas(car.salePrice)}`)
      .first()
      .isVisible(),
  );
  // The second car comes first, because the record of the first was held back. Its view still
  // counts although its page has been left.
  assert.deepEqual(
    views.map(({ body }) => body.carID),
    [car.carID, left.carID],
  );
});

journey('a sold car is grey and offers nothing but the other cars', async (phone) => {
  await phone.start();
  await phone.openRoute('HomeScreen');
  await openCar(phone, 'country_id=1 AND is_sold=1');

  await phone.role('button', 'Browse more cars').waitFor();
  await phone.role('img', 'Sold').first().waitFor();
  // The photo is requested without colour by its address, so the ending of the address is what
  // shows that it is grey.
  await phone.page.locator('img[src$="?w=780&sat=-100"]').waitFor();
  assert.equal(await heart(phone).count(), 0);
  assert.equal(await phone.text(/^Monthly|^Financing/).count(), 0);

  await pullDown(phone);
  await phone.tap('Browse more cars');
  await phone.role('article').first().waitFor();
  // The pull asked for nothing. Counting after the list has appeared leaves a stray request time
  // to show up.
  assert.equal((await phone.backend.requests(RECORD)).length, 1);
});

journey('a link with only the ids gets the whole car from its record', async (phone) => {
  await phone.start();
  const car = await findCar(phone, IN_UAE);
  await phone.backend.fault({ path: RECORD, delayMs: 1500 });
  // The inspection id comes before the car's id in this form.
  await phone.openRoute('CarDetail', { ids: `${car.inspectionID}-${car.carID}` });

  await phone.see(`#${car.inspectionID}`);
  // Until the record comes, mileage and price are unknown and must not appear as zero.
  assert.equal(await phone.text(/^(0 km|AED 0)$/).count(), 0);

  await phone.role('heading', titleOf(car)).waitFor();
  await phone.see(`AED ${withCommas(car.salePrice)}`);
  await seePhoto(phone, 1);
});

journey(
  'further down a title bar names the car and leads back',
  { viewport: { width: 390, height: 380 } },
  async (phone) => {
    await phone.start();
    await phone.openRoute('Browse');
    const car = await openCar(phone, IN_UAE);
    const yearAndPrice = `${car.year} · AED ${withCommas(car.salePrice)}`;
    await phone.see(ESTIMATE);

    await scrollBy(phone, 220);
    await phone.see(yearAndPrice);
    // The bar is there at 220 pixels and gone at 180, so it must change somewhere between the two,
    // in both directions.
    await scrollBy(phone, -40);
    await phone.seeNo(yearAndPrice);

    await scrollBy(phone, 40);
    // The bar itself is the way back, which is why the list was opened before the car.
    await phone.text(yearAndPrice).tap();
    await phone.role('article').first().waitFor();
  },
);
