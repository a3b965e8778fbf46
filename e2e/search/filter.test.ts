/*
 * Works the search field, the sort screen, the filter form and the finance sheet, and checks each
 * choice against the cars in sight and the last page query sent. The form and the sheet show a
 * running count on their main button, and most journeys read that count, apply it and compare the
 * list with it. Faults set on the search path affect suggestions, counts and list pages alike, so
 * each is limited by times or cleared before the next step that needs a real answer. Links
 * followed in the middle of a journey check that a new search also takes hold while a form or
 * sheet is open.
 */
import assert from 'node:assert/strict';
import { eventsNamed } from '../support/app.ts';
import { centreOf } from '../support/boxes.ts';
import { WENT_WRONG } from '../support/failures.ts';
import { eventually, journey } from '../support/journey.ts';
import { cards, carsInSight, followLink, openBuy, pageQueries, SEARCH, scrollBy } from '../support/list.ts';
import { findCars, openCar } from '../support/market.ts';
import type { Phone } from '../support/phone.ts';

const FIELD = 'Search for make or model';
/**
 * Matches 'Show 1 Result' and 'Show 25 Results', but neither 'Show 1,000+ Results' nor 'No
 * results'. readCount therefore works only while the button shows an exact number.
 */
const COUNT = /^Show \d+ Results?$/;

/**
 * Gives the newest query, which may still be the one from before the last tap. Callers that expect
 * a change wrap it in eventually.
 */
const lastQuery = async (phone: Phone) =>
  (await pageQueries(phone)).at(-1) ?? assert.fail('No page was asked');
const seeFirstCar = (phone: Phone, words: RegExp) =>
  eventually(async () => assert.match(await cards(phone).first().innerText(), words));
const tapChip = (phone: Phone, name: string) => phone.tap(name, 'checkbox');
const chosenChips = (phone: Phone) => phone.page.getByRole('checkbox', { checked: true }).allInnerTexts();

async function readCount(phone: Phone) {
  return Number(/\d+/.exec(await phone.role('button', COUNT).innerText()));
}

async function openForm(phone: Phone) {
  // The button's name carries the number of chosen filters once there are some, as in 'Filters,
  // 3', so both forms are accepted.
  await phone.tap(/^Filters(, \d+)?$/);
  return readCount(phone);
}

/** Drags a thumb by a finger, and gives the value it comes to rest on. */
async function drag(phone: Phone, name: string, distance: number) {
  const thumb = phone.role('slider', name);
  // Waits until the track is in sight and stands still.
  await thumb.locator('..').tap({ trial: true });
  // Measured only after the trial tap above, because a centre taken while the form is still moving
  // would make the finger miss the thumb.
  const from = await centreOf(thumb);
  await phone.swipe(from, { ...from, x: from.x + distance }, { rests: true });
  return Number(await thumb.getAttribute('aria-valuenow'));
}

journey('a typed make or model leads to its cars, and "all" back to every car', async (phone) => {
  await openBuy(phone);
  const firstOfAll = await carsInSight(phone);

  await phone.tap(FIELD);
  await phone.see('Audi');
  // One search is held back for 800 ms while the typing goes on, so its answer arrives after those
  // to the longer text.
  await phone.backend.fault({ path: SEARCH, delayMs: 800, times: 1 });
  await phone.page.keyboard.type('mercedes e', { delay: 15 });
  await phone.see('Mercedes E-Class');
  // Waits until every search has a status, the delayed one included. Checked earlier, the absence
  // of Mazda would prove nothing.
  await eventually(async () =>
    assert.ok((await phone.backend.requests(SEARCH)).every(({ status }) => status)),
  );
  assert.equal(await phone.text(/^(Mazda|Mercedes C-Class)/).count(), 0, 'an older text has no say');
  await phone.page.keyboard.press('Enter');
  await phone.tap('Mercedes E-Class');
  await seeFirstCar(phone, /^Mercedes E.Class/m);
  assert.equal((await eventsNamed(phone, 'Search_Suggested')).length, 1);

  await phone.tap(FIELD);
  await phone.tap('Clear the text');
  // Without times the fault holds for every search until it is cleared, so 'Try again' succeeds
  // only because clearFaults comes first.
  await phone.backend.fault({ path: SEARCH, status: 500 });
  await phone.page.keyboard.type('ki');
  await phone.see(WENT_WRONG);
  await phone.backend.clearFaults();
  await phone.tap('Try again');
  await phone.see('Kia');
  await phone.role('searchbox', FIELD).fill('zeppelin');
  await phone.see('No results');
  await phone.role('searchbox', FIELD).fill('2020');
  await phone.page.keyboard.press('Enter');
  // The text searched for stands in the first of the two lists of tags; a year that is typed goes
  // there like any other word.
  await eventually(async () => assert.deepEqual((await lastQuery(phone)).tagFilters, [['2020'], []]));
  await seeFirstCar(phone, /2020/);

  await phone.tap(FIELD);
  await phone.tap('Search all makes & models');
  // Polled, because the cars of 2020 may still be in sight just after the tap.
  await eventually(async () => assert.deepEqual(await carsInSight(phone), firstOfAll));
});

journey('a model typed in Arabic is searched for in English', { edition: 'ksa' }, async (phone) => {
  await openBuy(phone, { language: 'ar' });

  await phone.tap(/^ابحث/);
  // Only part of the model is typed. The suggestion and the cards carry the full Arabic name,
  // while the query below must carry the English one.
  await phone.role('searchbox').fill('لاند كر');
  await phone.tap('تويوتا لاند كروزر');

  await seeFirstCar(phone, /^تويوتا لاند كروزر/m);
  assert.deepEqual((await lastQuery(phone)).tagFilters, [['toyota land cruiser'], []]);
});

journey("the number on a car's page finds it, and Home names the city of a search", async (phone) => {
  await openBuy(phone);
  const { carID, inspectionID } = await openCar(phone, 'inspectionStatus=8');
  await phone.see(`#${inspectionID}`);
  await phone.tap('Go back');

  await phone.tap(FIELD);
  await phone.see('Audi');
  await phone.page.keyboard.type(`#${inspectionID}`);
  // Audi is among the suggestions for the empty field, so its disappearance shows that the typed
  // number has taken effect.
  await phone.seeNo('Audi');
  // count() looks once and does not wait, so the answers must be in before the absence of 'No
  // results' means anything.
  await phone.backend.settled();
  assert.equal(await phone.text('No results').count(), 0);
  await phone.page.keyboard.press('Enter');
  await eventually(async () => assert.deepEqual(await carsInSight(phone), [carID]));

  await openForm(phone);
  // The number is a filter too. Left in place, it would be combined with Dubai, and Home would
  // have more than a city to name.
  await phone.tap(`Remove ${inspectionID}`);
  await tapChip(phone, 'Dubai');
  await phone.tap(COUNT);
  await phone.tap('Home', 'tab');
  await phone.see('Used cars in Dubai');
});

journey('the sort screen and the form sort the list, and show the same order', async (phone) => {
  await openBuy(phone);
  const trending = await carsInSight(phone);
  // The limit has to exceed the number of cars in the market. Otherwise the highest price or the
  // earliest year could be missing from the cars compared with.
  const all = await findCars(phone, 'used_car = 1 AND country_id=1', 1000);
  const firstCar = async () => {
    const [id] = await carsInSight(phone);
    return all.find(({ carID }) => carID === id);
  };

  await phone.tap('Sort');
  await phone.role('radiogroup', 'Price').getByText('High to Low').tap();
  const highestPrice = Math.max(...all.map(({ salePrice }) => salePrice));
  // Compares prices and not ids, as several cars may share the highest price and any of them may
  // come first.
  await eventually(async () => assert.equal((await firstCar())?.salePrice, highestPrice));
  assert.equal((await eventsNamed(phone, 'Sorting_Event'))[0]?.selection, 'Price High to Low');

  await openForm(phone);
  // The form names the order chosen on the sort screen in its own words, which shows that both
  // work on the same choice.
  await phone.tap('Price (High to Low)');
  await phone.tap('Year (Low to High)', 'radio');
  await phone.tap(COUNT);
  const firstYear = Math.min(...all.map(({ year }) => year));
  await eventually(async () => assert.equal((await firstCar())?.year, firstYear));

  await phone.tap('Sort');
  assert.ok(await phone.role('radiogroup', 'Year').getByRole('radio').first().isChecked());
  await phone.tap('Clear all');
  await eventually(async () => assert.deepEqual(await carsInSight(phone), trending));
});

journey('the form counts while it is filled in, and the list has that many cars', async (phone) => {
  await openBuy(phone);
  let count = await openForm(phone);
  // Makes a change and polls until the count is lower than before, leaving the new value in count
  // for the next step. A step from 300 to 300 fails, so it suits only changes that really remove
  // cars.
  async function narrow(change: () => Promise<unknown>) {
    const before = count;
    await change();
    await eventually(async () => {
      count = await readCount(phone);
      assert.ok(count < before);
    });
  }

  await narrow(() => phone.tap('toyota'));
  await phone.tap('Car make/model');
  await phone.role('searchbox').fill('nis');
  await phone.tap('Nissan');
  // A second make widens the search, so here the count has to rise and narrow cannot be used.
  await eventually(async () => assert.ok((await readCount(phone)) > count));
  count = await readCount(phone);
  // Kept outside the callback because the chip checked after the list is reopened must show the
  // year the thumb came to rest on.
  let year = 0;
  await narrow(async () => {
    year = await drag(phone, 'Year, from', 130);
  });
  await narrow(() => tapChip(phone, 'SUV'));
  await narrow(() => tapChip(phone, 'GCC Specifications'));
  await narrow(() => tapChip(phone, 'Private sellers'));
  await tapChip(phone, 'Automatic');
  count = await readCount(phone);
  // With 14 cars or fewer, the scrolling below would never need a second page.
  assert.ok(count > 14, 'more than a page');
  await phone.tap(COUNT);

  await seeFirstCar(phone, /^(Toyota|Nissan) /m);
  const listed = new Set<number>();
  // Pages count from 0, so this is the page after the last one with cars: 30 cars fill pages 0 to
  // 2, and the result is 3. The loop thus goes on until the list has also asked past its end.
  const lastPage = Math.ceil(count / 14);
  // The bound keeps a list that never completes from looping forever; the comparison after the
  // loop then fails with the number found.
  for (let step = 0; step < 200; step++) {
    for (const id of await carsInSight(phone)) if (id) listed.add(id);
    if (listed.size >= count && (await lastQuery(phone)).page === lastPage) break;
    await scrollBy(phone, 400);
  }
  assert.equal(listed.size, count);

  await scrollBy(phone, -100_000);
  assert.equal(await openForm(phone), count);
  // This is the order of the chips in the form, not the order they were tapped in: 'Private
  // sellers' came before 'Automatic'.
  const chosen = ['Full price', 'SUV', 'GCC Specifications', 'Automatic', 'Private sellers'];
  assert.deepEqual(await chosenChips(phone), chosen);
  assert.equal(await phone.role('button', /^Remove (Nissan|Toyota)$/).count(), 2);
  assert.equal(await phone.role('button', 'toyota').count(), 0, 'a chosen make leaves the strip');
  // Only the lower end was dragged, so the upper one may be any year from 2000 to 2099.
  await phone.see(new RegExp(`^${year}-20\\d\\d$`));

  // Takes SUV away and leaves by the arrow. Had that been applied, the form would open with a
  // different count.
  await tapChip(phone, 'SUV');
  await phone.tap('Go back');
  assert.equal(await openForm(phone), count, 'the arrow applies nothing');

  await phone.tap('Clear all');
  assert.ok((await openForm(phone)) > 500);
  assert.deepEqual(await chosenChips(phone), ['Full price']);
});

journey("a link's search opens with its chips chosen, and what has no chip survives", async (phone) => {
  await openBuy(phone);
  // The form is open when the link arrives, so the link has to take hold from there and not just
  // from the list.
  await openForm(phone);

  const query = 'fuelType=hybrid,petrol&transmission=automatic&colorPaint=white,black&bodystyle=SUV,sedan';
  await followLink(phone, `dubai/used-cars?${query}&good_deal=1&pricey_deal=1&minprice=20&maxprice=450`);
  // pricey_deal occurs in the link alone, so finding it shows that the link's own query has gone
  // out.
  await eventually(async () => assert.match((await lastQuery(phone)).filters, /pricey_deal/));
  await openForm(phone);

  const chips = ['SUV', 'Sedan', 'Dubai', 'Automatic', 'Petrol', 'Hybrid', 'Good price', 'Black', 'White'];
  assert.deepEqual(await chosenChips(phone), ['Full price', ...chips]);
  await phone.role('checkbox', 'Hybrid').press('Space');
  await phone.tap(COUNT);
  // The link's prices are in thousands: 20 and 450 become 20000 and 450000. They and pricey_deal
  // have no chip, yet must still be there after Hybrid is taken away, which leaves Petrol as the
  // one fuel.
  const filters = 'salePrice:20000 TO 450000 AND fuelType:Petrol AND (good_deal=1 OR pricey_deal=1)';
  await eventually(async () => assert.equal((await lastQuery(phone)).filters, `used_car = 1 AND ${filters}`));
});

journey('a count of none cannot be applied; a failed one can', async (phone) => {
  await openBuy(phone);
  await openForm(phone);

  // A made-up total of 1200 for a single search brings out the rounded label. The chips tapped
  // next get real answers again.
  await phone.backend.fault({ path: SEARCH, body: { results: [{ hits: [], nbHits: 1200 }] }, times: 1 });
  await phone.tap('toyota');
  await phone.see('Show 1,000+ Results');
  await tapChip(phone, 'Pickup');
  await tapChip(phone, 'Electric');
  assert.ok(await phone.role('button', 'No results').isDisabled());

  // The reply succeeds but has no nbHits, which the form must treat as an unknown count and not as
  // zero: the button stays usable under another name.
  await phone.backend.fault({ path: SEARCH, status: 200, body: { results: [{ hits: [] }] }, times: 1 });
  await tapChip(phone, 'Diesel');
  await phone.see('Apply filters');
  // So far choices have only been counted, not applied, and counting must not store a last search.
  assert.equal(await phone.stored('LAST_SEARCH'), null);
  await phone.tap('Apply filters');
  await eventually(async () => assert.match((await lastQuery(phone)).filters, /Electric OR fuelType:Diesel/));
});

journey('the favourites are a filter of their own', async (phone) => {
  await openBuy(phone);
  const [favourite] = await carsInSight(phone);
  await cards(phone).first().locator('[aria-pressed]').tap();

  await openForm(phone);
  await tapChip(phone, 'My Favourites');
  // Also checks the singular, 'Result', for a count of one.
  await phone.tap('Show 1 Result');

  await eventually(async () => assert.deepEqual(await carsInSight(phone), [favourite]));
});

journey('monthly prices: the sheet counts, the list follows, and the choice is kept', async (phone) => {
  const HINT = /^Change this selection at any time/;
  await openBuy(phone);

  await tapChip(phone, 'Monthly price');
  // The count without a bound, needed again at the end to show that Reset removes the bound.
  const all = await readCount(phone);
  const highest = await drag(phone, 'EMI (Instalment), to', -220);
  assert.ok(highest < 4, `the thumb stands at ${highest}`);
  assert.ok((await readCount(phone)) < all);
  await phone.tap('Close');
  // The slider counts in thousands, so 3.5 is looked for as 3500. The space at the end keeps 3500
  // from matching 35000.
  const bounded = new RegExp(`monthly_price<=${highest * 1000} `);
  await eventually(async () => assert.match((await lastQuery(phone)).filters, bounded));
  await seeFirstCar(phone, /\/ mo$/m);
  // Closing the sheet applies the bound to the list but does not store it; the stored value
  // appears after the button with the count is tapped.
  assert.equal(await phone.stored('emi_max_user_preference'), null);

  await phone.see(HINT);
  await phone.tap('OK');
  await tapChip(phone, 'Monthly price');
  const count = await readCount(phone);
  await phone.tap(COUNT);
  await eventually(async () => assert.equal(await phone.stored('emi_max_user_preference'), String(highest)));

  assert.equal(await openForm(phone), count);
  // One decimal is always shown: 3 reads '3.0k' and 3.5 reads '3.5k'.
  await phone.see(`AED 0-${highest.toFixed(1)}k/mo`);
  await phone.tap('Go back');

  await tapChip(phone, 'Monthly price');
  await phone.tap('Get finance pre-approval');
  await phone.role('dialog').waitFor({ state: 'hidden' });
  // Reset belongs to the sheet, so the way back from the finance page has to lead to the open
  // sheet again.
  await phone.page.goBack();
  await phone.tap('Reset');
  await phone.see(`Show ${all} Results`);
  await phone.tap('Close');
  await tapChip(phone, 'Full price');
  await eventually(async () => assert.equal((await lastQuery(phone)).filters, 'used_car = 1'));
  assert.equal(await phone.text(HINT).count(), 0);
  const firstTimes = async (name: string) => (await eventsNamed(phone, name)).map((sent) => sent.first_time);
  // 'Monthly price' was tapped three times, yet one event is expected: reopening the sheet in
  // finance mode is no new selection. The later return to cash is not a first time.
  assert.deepEqual(await firstTimes('Finance_Mode_Selected'), [true]);
  assert.deepEqual(await firstTimes('Cash_Mode_Selected'), [false]);
});

journey(
  'what the configuration switches off is not offered, and a hidden choice still counts',
  async (phone) => {
    // Set before the app is opened, so that it starts with these switches off.
    await phone.backend.configure({ enable_finance: '0', enable_fuel_type: '0', enable_sell_car: '0' });
    await openBuy(phone);
    assert.equal(await phone.text(/Monthly price|\/ mo$/).count(), 0);
    const all = await openForm(phone);
    assert.equal(await phone.role('checkbox', /^(Monthly price|Hybrid|Private sellers)$/).count(), 0);

    // The chip for private sellers is not offered, so a link is the way left to make this choice.
    await followLink(phone, 'uae/used-cars?dealer=0');
    const isPrivate = async () =>
      assert.match(JSON.stringify(await lastQuery(phone)), /certified_dealer_id=0/);
    await eventually(isPrivate);
    assert.ok((await openForm(phone)) < all);
    await tapChip(phone, 'SUV');
    await readCount(phone);
    // The newest search of any kind is the form's count, whereas lastQuery looks at the list's
    // pages. Both must carry the hidden choice.
    const counted = (await phone.backend.requests(SEARCH)).at(-1);
    assert.match(JSON.stringify(counted?.body), /suv.*certified_dealer_id=0/);
    await phone.tap(COUNT);
    await eventually(async () => assert.match(JSON.stringify(await lastQuery(phone)), /bodyType:suv/));
    await isPrivate();
  },
);

journey(
  'on a small screen too, a new search starts at the top, and a link closes the finance sheet',
  { viewport: { width: 320, height: 568 } },
  async (phone) => {
    // Uses the top edge of the first search button as a measure of the scroll position: back at
    // the top it stands at 48.
    const seeTop = () =>
      eventually(async () => assert.equal((await phone.role('button', FIELD).first().boundingBox())?.y, 48));
    await openBuy(phone);
    await scrollBy(phone, 1500);
    // Scrolling down brings a second 'Filters' button; the tap below takes the last one, which is
    // in reach at this position.
    await eventually(async () => assert.equal(await phone.role('button', 'Filters').count(), 2));
    await phone.role('button', 'Filters').last().tap();
    await tapChip(phone, 'SUV');
    await phone.tap(COUNT);
    await cards(phone).first().waitFor();
    await seeTop();
    assert.equal(await phone.role('button', FIELD).count(), 1);

    await tapChip(phone, 'Monthly price');
    await readCount(phone);
    // Followed while the sheet is still open, which the link itself has to close.
    await followLink(phone, 'uae/used-cars/nissan?minEMI=0.5');
    await phone.role('dialog').waitFor({ state: 'hidden' });
    await seeFirstCar(phone, /^Nissan /m);
  },
);

journey(
  'finance mode names the prices of a chosen down payment only, and takes its filter along',
  async (phone) => {
    // A locator is looked up anew at each use, so it can be made before the page is open.
    const sentence = phone.text(/can be financed/);
    await openBuy(phone);
    await tapChip(phone, 'Monthly price');
    const all = await readCount(phone);
    assert.equal(await sentence.count(), 0);
    await phone.tap('Close');

    // 30 in the link stands for AED 30k in the sentence. Before this link no down payment was
    // chosen, and the sentence was absent.
    await followLink(phone, 'used-cars?downPayment=30');
    await tapChip(phone, 'Monthly price');
    await phone.see(/^With AED 30k down, only \d{4}\+ cars priced AED 52k - 150k can be financed$/);
    await phone.tap('Close');

    await followLink(phone, 'used-cars?downPayment=0');
    await eventually(async () => assert.match((await lastQuery(phone)).filters, /zero_downpayment=1/));
    await tapChip(phone, 'Full price');
    await eventually(async () => assert.equal((await lastQuery(phone)).filters, 'used_car = 1'));
    await tapChip(phone, 'Monthly price');
    // The same count as at the start shows that leaving finance mode dropped the down payment and
    // did not just set it aside.
    assert.equal(await readCount(phone), all);
  },
);
