/*
 * Checks what a buyer or seller learns about a price: its rating, the market value, similar sales,
 * price alerts, finance offers and related searches. Cars come from the demo data, either by a
 * fixed ID or by a query, and what the pages show is compared with that record. Faults are set on
 * the backend just before the step that should meet them and are used up by count, so the order of
 * requests matters. Most journeys end by checking the requests or events that their taps caused.
 */
import assert from 'node:assert/strict';
import { demoCars } from '../../local-backend/demo-cars.ts';
import { eventsNamed, goBack, isOnTop } from '../support/app.ts';
import { withCommas } from '../support/car-page.ts';
import { WENT_WRONG } from '../support/failures.ts';
import { eventually, journey } from '../support/journey.ts';
import { cards, openBuy, pageQueries } from '../support/list.ts';
import { findCar, openCar } from '../support/market.ts';
import type { Phone } from '../support/phone.ts';

const INSPECTED = `carID=${demoCars.uae.inspected}`;
const SALES = 'get-similar-sold-cars';
const SOLD_CAR = 'get-similar-sold-car-info';
const OPINION = /Expert opinion on market value/;
const HINT = 'Click here for more information';

/**
 * Finds the rows of sales by the bullet in their names, whichever cars they show.
 */
const sales = (phone: Phone) => phone.role('button', / • /);

for (const [language, captions] of [
  ['en', { great_deal: 'Great', fair_deal: 'Fair', pricey_deal: 'Premium' }],
  ['ar', { great_deal: 'ممتاز', fair_deal: 'عادل', pricey_deal: 'مرتفع' }],
] as const) {
  journey(`in ${language} the pin stands over the band of the car's price`, async (phone) => {
    await phone.start({ language });
    const middles: number[] = [];
    // Entries keep the order in which they are written, from cheapest band to dearest, and the
    // comparison of `middles` below relies on that.
    for (const [deal, caption] of Object.entries(captions)) {
      const car = await findCar(phone, `country_id=1 AND is_sold=0 AND ${deal}=1`);
      await phone.openRoute('CarDetail', { data: car });
      await phone.see(`#${car.inspectionID}`);
      const pin = await phone.page.getByTestId('price-pin').boundingBox();
      const band = await phone.text(caption).boundingBox();
      // A box is null while its element isn't visible, and the sums below need both.
      assert.ok(pin && band);
      middles.push(pin.x + pin.width / 2);
      // A price at the edge of its band may put the pin's middle just over the next one.
      if (deal !== 'pricey_deal') assert.ok(pin.x < band.x + band.width && pin.x + pin.width > band.x, deal);
    }
    // `toSorted` works on a copy, so the pins are compared with their own sorted order: rising x
    // in English, such as 80, 190, 300, and falling x in Arabic.
    assert.deepEqual(
      middles,
      middles.toSorted((one, other) => (language === 'en' ? one - other : other - one)),
    );
  });
}

journey('a buyer compares the price with the market, down to one sold car', async (phone) => {
  await phone.start();
  const car = await openCar(phone, INSPECTED);
  await phone.tap(/^(Great|Good|Fair) price$/);
  await phone.role('heading', 'Rovendix price rating').waitFor();
  await phone.tap('Go back');

  await phone.tap(OPINION);
  await phone.see('Estimated market value');
  await phone.see(`AED ${withCommas(car.salePrice)}`);
  await phone.tap('Similar recent transactions');
  await phone.see(HINT);
  // The row's text is split into lines; the second is skipped, and title and price are kept to
  // recognise the same sale on its own page.
  const [title, , price] = (await sales(phone).nth(1).innerText()).split('\n');

  // An answer without content must be shown as a failure too. It is given once, so "Try again"
  // gets the real one.
  await phone.backend.fault({ path: SOLD_CAR, body: {}, times: 1 });
  await sales(phone).nth(1).tap();
  await phone.see(WENT_WRONG);
  await phone.tap('Try again');
  await phone.see('Sold on');
  await phone.tap('Go back');
  // Opening a sale puts the hint away for good, which the stored flag records.
  await phone.seeNo(HINT);
  assert.equal(await phone.stored('selling_price_tooltip'), '1');

  // This second opening, after the failed and retried one, is why two clicks are expected below.
  await sales(phone).nth(1).tap();
  await phone.see('Sold on');
  await phone.see(title ?? '');
  await phone.see(price ?? '');
  await phone.tap('Days on sale');
  await phone
    .role('dialog', 'Days on sale')
    .getByText(/^From the day the ad was published/)
    .waitFor();

  const told = { source: 'car detail', carID: car.carID };
  for (const [event, count] of [
    ['Price_Summary_Clicked', 1],
    ['Transactions_Viewed', 1],
    ['Transactions_Clicked', 2],
  ] as const) {
    const sent = await eventsNamed(phone, event);
    // Comparing with a filled array checks the number of events and the content of each in one go.
    assert.deepEqual(
      sent.map(({ source, carID }) => ({ source, carID })),
      Array(count).fill(told),
    );
  }
  // Coming back from a sold car must not fetch the list again.
  assert.equal((await phone.backend.requests(SALES)).length, 1);
});

journey("the seller's market page never shows the sales fetched for another car", async (phone) => {
  await phone.start({ stored: { selling_price_tooltip: '1' } });
  await openCar(phone, INSPECTED);
  // The first car's sales have to be asked for before the fault is set, or they would use up one
  // of its two failures.
  await phone.backend.received(SALES);

  await phone.backend.fault({ path: SALES, status: 500, times: 2 });
  await phone.openRoute('MarketPriceDetails', {
    carDetail: { carId: demoCars.uae.inMiles, title: 'Ford Mustang', value: 90_000, hideImage: true },
    prices: { good: { lowest: 80_000, highest: 100_000, title: 'ps_good_price' } },
    firebaseEventParams: { source: 'seller portal' },
  });
  await phone.see('Your car');
  // Counts run over the whole journey: request 1 was the first car's, 2 is this page's opening and
  // 3 the retry. Both of the latter fail.
  await phone.backend.received(SALES, 2);
  await phone.tap('Try again');
  await phone.backend.received(SALES, 3);
  await phone.see(WENT_WRONG);
  // With nothing loaded for this car, the page must show no value at all, since one could only be
  // left from the car before.
  assert.equal(await phone.text('Estimated market value').count(), 0);

  // "Try again" isn't tapped this time; leaving for another page and returning is enough for the
  // fourth request, which succeeds.
  await phone.openRoute('DealTypeDetail');
  await phone.role('heading', 'Rovendix price rating').waitFor();
  await goBack(phone);
  await phone.tap('Similar recent transactions');
  await sales(phone).first().tap();
  await phone.see('Sold on');

  const asked = (await phone.backend.received(SALES, 4)).at(-1);
  assert.deepEqual(
    [asked?.path, asked?.query.page],
    [`/api/${SALES}/${demoCars.uae.inMiles}`, 'seller_portal'],
  );
  for (const event of ['Portal_Transactions_Viewed', 'Portal_Transactions_Clicked']) {
    assert.partialDeepStrictEqual(await eventsNamed(phone, event), [{ source: 'seller portal' }]);
  }
});

journey('the price pill follows the alert, and asks before it ends it', async (phone) => {
  await phone.start();
  const car = await openCar(phone, INSPECTED);
  await phone.tap('Track price');
  await isOnTop(phone, { name: 'PriceDropScreen', params: { data: { carId: car.carID } } });
  await goBack(phone);

  // The pill reads "Tracking price" once the car is a favourite.
  await phone.tap('My Favourites');
  await phone.tap('Tracking price');
  await phone.tap('Keep Alerts');
  // While the dialog is still closing it could catch the next tap on the pill.
  await phone.role('dialog').waitFor({ state: 'hidden' });
  await phone.tap('Tracking price');
  await phone.tap('Disable Alerts');
  await phone.see('Track price');
  // Exactly one request shows that "Keep Alerts" sent none.
  assert.equal((await phone.backend.received('unsubscribe-from-cars')).length, 1);
  assert.equal((await eventsNamed(phone, 'Price_Alerts_Off')).length, 1);
});

journey('the finance rows open their screens with this car', async (phone) => {
  await phone.start();
  const { carID, inspectionID, salePrice, year, photo } = await openCar(phone, INSPECTED);

  await phone.tap(/^Monthly: /);
  await isOnTop(phone, {
    name: 'LoanAndEMICalculatorScreen',
    params: { data: { carID, inspectionID, salePrice, year, photo, zeroDown: true, isSingleBtnShown: true } },
  });
  await goBack(phone);

  await phone.page.locator('img[src*="/banks/"]').filter({ visible: true }).first().tap();
  await isOnTop(phone, { name: 'FinancePreApprovalNewScreen', params: { bannerImage: photo } });

  await openCar(phone, `carID=${demoCars.uae.sellerManaged}`);
  await phone.tap(/^Monthly: /);
  await phone.see('Get pre-approval');
  // Counted only after "Get pre-approval" is seen, so a screen not yet drawn can't pass for one
  // without the button.
  assert.equal(await phone.role('button', 'Book Test Drive').count(), 0);
});

journey('a related tag replaces the search and opens the list', async (phone) => {
  await openBuy(phone);
  const { make, model, year, city } = await findCar(phone, INSPECTED);
  // Each row holds the tag's label, the text it should search for and a pattern for the whole
  // query as JSON. The first pattern refuses any mention of a year; in the others `\W+` steps over
  // quotes and signs, so `city":3` fits city 3, while `\b` keeps out 31.
  const tags = [
    [`${make} ${model}`, `${make} ${model}`.toLowerCase(), /^(?!.*year)/],
    [new RegExp(`^${make} in `), make.toLowerCase(), new RegExp(`city\\W+${city}\\b`)],
    [`${make} ${year} and newer`, make.toLowerCase(), new RegExp(`year\\W+${year}`)],
  ] as const;

  for (const [label, searched, filter] of tags) {
    await openCar(phone, INSPECTED);
    // Queries before the tap are cut off by this count. Until a new one arrives `query` is
    // undefined, so the checks fail and are repeated.
    const earlier = (await pageQueries(phone)).length;
    await phone.tap(label);
    await isOnTop(phone, { name: 'Browse' });
    await eventually(async () => {
      const [query] = (await pageQueries(phone)).slice(earlier);
      assert.deepEqual(query?.tagFilters.flat(), [searched]);
      assert.match(JSON.stringify(query), filter);
    });
    await cards(phone).filter({ hasText: make }).first().waitFor();
  }
  assert.partialDeepStrictEqual((await eventsNamed(phone, 'Related_Tag_Tapped'))[0], {
    Name: 'Tag_Name',
    Value: `${make} ${model}`,
  });
});
