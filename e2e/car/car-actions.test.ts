/*
 * Follows a car's page to what a buyer can do from it: offer, test drive, question, reservation,
 * chat, call and the actions carried by a link. A journey opens a car, starts an action from the
 * sheet, from a button or from the link, and checks the screen on top together with the parameters
 * handed to it. Where an action leaves a trace, the journey also reads the phone's storage, the
 * recorded events and the requests the backend received. Going back to the car between two actions
 * matters, since the next one starts from there.
 */
import assert from 'node:assert/strict';
import { demoDeals } from '../../local-backend/deals/demo-deals.ts';
import { demoCars } from '../../local-backend/demo-cars.ts';
import { eventsNamed, goBack, isOnTop } from '../support/app.ts';
import { asBuyer } from '../support/buyer.ts';
import { chooseAction, withCommas } from '../support/car-page.ts';
import { eventually, journey } from '../support/journey.ts';
import { findCar, openCar } from '../support/market.ts';
import type { Phone } from '../support/phone.ts';

const { uae, ksa } = demoCars;
const OWN_DEALS = 'car-appointments-and-offers';

/**
 * Reads the texts of the buttons in the open sheet, from top to bottom. A button without text
 * gives an empty string, which the caller has to filter out.
 */
const sheetRows = (phone: Phone) => phone.role('dialog').getByRole('button').allInnerTexts();

journey("each row of the sheet opens its screen with the page's car", async (phone) => {
  await phone.start();
  const car = await openCar(phone, `carID=${uae.inspected}`, { eventID: '7' });
  // Where the page was reached from travels on to all three screens, with the event id that was
  // given at the opening.
  const origin = { source: 'Listing', eventID: '7', algoliaData: { carID: car.carID } };
  // Two shapes of the same car follow. This one writes carId and a price as text, such as
  // "85,000", while the next writes carID and keeps the price a number. Screens rely on one, the
  // other or both, so the spelling of the keys matters.
  const summary = { carId: car.carID, inspectionId: car.inspectionID, price: withCommas(car.salePrice) };
  const data = { carID: car.carID, salePrice: car.salePrice, showCallButton: 1, car: { id: car.carID } };

  await chooseAction(phone, 'Make an offer');
  await isOnTop(phone, {
    name: 'MakeAnOffer',
    params: { ...origin, data: summary, monthlyPrice: car.monthly_price },
  });
  assert.equal(await phone.stored('makeAnOfferViewed'), '1');
  await goBack(phone);

  await chooseAction(phone, 'Test drive the car');
  await isOnTop(phone, {
    name: 'TestDriveFreeScreen',
    params: { ...origin, data, inspectionId: car.inspectionID },
  });
  assert.equal(await phone.stored('TEST_DRIVE_REQUEST_COUNT'), '1');
  await goBack(phone);

  // This question is a button on the page itself and does not go through the sheet.
  await phone.tap('Ask a question');
  await isOnTop(phone, {
    name: 'CarGptInquiry',
    params: { ...origin, data: { ...data, isDealerListing: false }, localData: summary },
  });

  // Three actions were tapped, but two of them came from the sheet, hence three events here and
  // two of the other kind below.
  assert.equal((await eventsNamed(phone, 'Detail_CTA_Tapped')).length, 3);
  assert.equal((await eventsNamed(phone, 'Multichoice_CTA_Tapped')).length, 2);
  assert.partialDeepStrictEqual(await eventsNamed(phone, 'Test_Drive_Opened_CarDetail'), [
    { carName: 'Toyota Land Cruiser', show_call: 'No' },
  ]);
});

journey('in KSA the question is a row, and a test drive needs no slot', { edition: 'ksa' }, async (phone) => {
  await phone.start({ language: 'ar' });
  await openCar(phone, `carID=${ksa.withoutAssistant}`);

  // The last argument names the page's button that opens the sheet, as its text is Arabic here.
  await chooseAction(phone, 'اطرح سؤالًا', 'أنا مهتم');
  await isOnTop(phone, { name: 'BuyerInquiry', params: { localData: { model: 'كامري' } } });
  await goBack(phone);

  await chooseAction(phone, 'جرّب قيادة السيارة', 'أنا مهتم');
  // The edition leads to the booking screen directly, with the mark for a test drive without
  // slots, where the UAE car opened TestDriveFreeScreen.
  await isOnTop(phone, { name: 'BookTestDrive', params: { bookingData: { simplified_test_drive: 1 } } });
});

journey(
  'a reservation that is paid leaves the car sold; one that is given up changes nothing',
  async (phone) => {
    // A frame locator is looked up anew at each use, so this one serves both openings of the
    // checkout.
    const checkout = phone.page.frameLocator('iframe');
    await phone.start({ stored: await asBuyer(phone) });
    await openCar(phone, `carID=${uae.partner}`);

    await chooseAction(phone, /^Reserve Car AED 1,000$/);
    await checkout.getByRole('heading', { name: 'Reserve this car' }).waitFor();
    // Leaves without paying. That the same row can be chosen again right after shows that the car
    // is still on offer.
    await phone.tap('Go back');

    await chooseAction(phone, 'Reserve Car');
    const fields = {
      'Full name': 'Sara Ali',
      Email: 'sara@a.example',
      'Mobile number': '501234567',
      'Card number': '4242424242424242',
    };
    for (const [label, text] of Object.entries(fields)) await checkout.getByLabel(label).fill(text);
    await checkout.getByRole('button', { name: /^Pay a deposit/ }).click();
    await checkout.getByRole('heading', { name: 'The car is reserved for you' }).waitFor();
    // The first frame is the page itself and the second the checkout. Waiting for it to finish
    // loading keeps Back from cutting off the navigation that follows the payment.
    await phone.page.frames()[1]?.waitForLoadState();
    await phone.tap('Go back');

    // Waits for the sold page before counting. A count does not wait, so taken too early it could
    // be read from a page that has not settled.
    await phone.role('button', 'Browse more cars').waitFor();
    assert.equal(await phone.role('button', "I'm interested").count(), 0);
  },
);

journey('a seller without us is written to and called, and the car becomes a favourite', async (phone) => {
  // The seller's number is built from the car's id: an id of 10031 would give 971500010031.
  const number = `9715000${uae.sellerManaged}`;
  await phone.start();
  const car = await openCar(phone, `carID=${uae.sellerManaged}`);
  // Has to run after the page has loaded, since a new load would bring back the browser's own
  // open, and before the chat is tapped.
  await phone.page.evaluate('opened = []; open = (url) => void opened.push(url)');

  await chooseAction(phone, 'WhatsApp');
  // With this seller the sheet holds two rows and none for an offer, a test drive or a
  // reservation.
  assert.deepEqual((await sheetRows(phone)).filter(Boolean), ['Call', 'WhatsApp']);
  const [chat = ''] = await phone.page.evaluate<string[]>('opened');
  // The greeting is encoded, with its comma as %2C, and the message must end with the car's id.
  assert.match(chat, new RegExp(`^https://wa\\.me/${number}\\?text=Hello%2C.*${car.carID}$`));
  const [written] = await phone.backend.received('log-whatsapp-event');
  // The chat is logged through the query, where ids are text. The call further down goes in a body
  // and keeps them as numbers.
  assert.partialDeepStrictEqual(written?.query, {
    carId: `${car.carID}`,
    inspectionId: `${car.inspectionID}`,
  });
  // Read before the call is tapped, so the chat alone is enough to make the car a favourite.
  assert.equal(await phone.stored('userDefaultsFavouritesArray'), `["${car.carID}"]`);

  await phone.tap('Call');
  await phone.see(`+${number}`);
  const [called] = await phone.backend.received('site/call-now');
  assert.partialDeepStrictEqual(called?.body, { carId: car.carID, inspectionId: car.inspectionID });
  assert.partialDeepStrictEqual(await eventsNamed(phone, 'Call_Initiated'), [
    { source: 'Listing', show_call: 'No' },
  ]);
  // The contact is also reported as a purchase, under the inspection id and not the car's id.
  assert.partialDeepStrictEqual(await eventsNamed(phone, 'ecommerce_purchase'), [
    { item_id: car.inspectionID },
  ]);
});

journey("each of a link's actions opens its screen over the car", async (phone) => {
  await phone.start();
  await phone.openRoute('HomeScreen');
  const { car_url } = await findCar(phone, `carID=${uae.inspected}`);

  // Pairs the last part of a link with the screen it must open.
  for (const [action, name] of Object.entries({
    'make-offer': 'MakeAnOffer',
    'test-drive': 'TestDriveFreeScreen',
    'track-price': 'PriceDropScreen',
    ask: 'CarGptInquiry',
    reserve: 'WebViewComponent',
  })) {
    // Hands the link to the app while it is running, in contrast to the next journey, which starts
    // the app with one.
    await phone.page.evaluate((link) => window.postMessage({ link }), `${car_url}/${action}`);
    await isOnTop(phone, { name });
    await goBack(phone);
    // The car's page has to lie beneath the opened screen and know the action it came with, which
    // also shows that a further link replaces the action of the one before.
    await isOnTop(phone, { name: 'CarDetail', params: { subScreen: action } });
  }
});

journey("a link's offer waits for the buyer's own, and opens once", async (phone) => {
  const { car_url } = await findCar(phone, `carID=${demoDeals.uae.counter}`);
  // Set before the start, because the link takes effect at launch. The status "counter" belongs to
  // the buyer's own deals, so the offer screen can show it just when it has waited for this slow
  // reply.
  await phone.backend.fault({ path: OWN_DEALS, delayMs: 1500, times: 1 });
  await phone.start({ stored: await asBuyer(phone), link: `${car_url}/make-offer` });
  await isOnTop(phone, { name: 'MakeAnOffer', params: { userFeedbackSelectedData: { status: 'counter' } } });

  // Calls what the offer screen would call after an offer, which makes the page load the deals
  // again.
  await phone.page.evaluate('standIns.currentRoute().params.onOfferMade()');
  await goBack(phone);
  await phone.backend.received(OWN_DEALS, 2);
  await phone.backend.received('detailapi/similar/', 2);
  // The reload must not replay the link's action. If it did, the offer screen would be on top and
  // not the car.
  await phone.tap("I'm interested");
  await isOnTop(phone, { name: 'CarDetail' });
  await eventually(async () =>
    assert.equal((await eventsNamed(phone, 'Car_Detail_Screen_Viewed')).length, 3),
  );
});

journey("a link's action is dropped for a car that is no longer on sale", async (phone) => {
  await phone.start();
  await openCar(phone, `carID=${uae.sold}`, { subScreen: 'make-offer' });
  // Lets the page finish loading first, so that an action wrongly kept would have had its chance
  // to open.
  await phone.backend.received('detailapi/similar/');
  await phone.role('button', 'Browse more cars').waitFor();
  await isOnTop(phone, { name: 'CarDetail' });
});

journey('a car that a notification hardly knows gets its tier and options from the record', async (phone) => {
  await phone.start();
  const { carID, inspectionID, displayMake, monthly_price } = await findCar(phone, `carID=${uae.inspected}`);
  // The route gets two ids and the make, with neither price nor tier.
  await phone.openRoute('CarDetail', { data: { carID, inspectionID, displayMake } });

  await phone.tap('Vettora Cars');
  // The explanation has to be closed before the sheet can be opened from the page.
  await phone.tap('Close');
  await chooseAction(phone, 'Make an offer');
  // The monthly price was not in the route, so it must have come from the record.
  await isOnTop(phone, { name: 'MakeAnOffer', params: { monthlyPrice: monthly_price, source: 'Deep_Link' } });
  assert.partialDeepStrictEqual(await eventsNamed(phone, 'Ad_Type_Explanation_Viewed'), [
    { Type: 'Inspected' },
  ]);
});
