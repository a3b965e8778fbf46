/*
 * Journeys through the offer form and the price alert form, from the slider to what the car's page
 * shows afterwards. An amount is set by dragging the thumb and read back from the slider, and that
 * number is then looked for in the button, in the request and on the page. Other journeys open
 * cars whose offer already has an answer: rejected, countered or accepted. Faults are set just
 * before the step that should meet them, so that a refusal and a failure can be followed by a send
 * that succeeds.
 */
import assert from 'node:assert/strict';
import { demoDeals } from '../../local-backend/deals/demo-deals.ts';
import { demoCars } from '../../local-backend/demo-cars.ts';
import { ArabicTranslations as ar } from '../../src/config/texts/arabic.ts';
import { eventsNamed, isOnTop, tapInDialog } from '../support/app.ts';
import { centreOf } from '../support/boxes.ts';
import { asBuyer, storedFavourites } from '../support/buyer.ts';
import { chooseAction, withCommas } from '../support/car-page.ts';
import { OOPS, WENT_WRONG } from '../support/failures.ts';
import { journey } from '../support/journey.ts';
import { openCar } from '../support/market.ts';
import type { Phone } from '../support/phone.ts';

const OFFER = 'price-offers/create';
const ALERT = 'pushapi/subscribe-to-cars';
const SENT = 'We have sent your offer to the seller. You’ll hear back soon.';
const TRACKED = 'We will send you a push notification when there is a price drop';

/**
 * Gives the body of the last request to a path, or undefined if there is none. A count of 2 is
 * asked for where a failed attempt went before, so that the body is that of the second attempt.
 */
const lastBody = async ({ backend }: Phone, path: string, count = 1) =>
  (await backend.received(path, count)).at(-1)?.body;

/** Drags the thumb along its track, and gives the amount at which it stands. */
async function drag(phone: Phone, distance: number, name = 'Make offer') {
  const thumb = phone.role('slider', name);
  // The swipe starts at the middle of the thumb and keeps its height: with the centre at x 300, a
  // distance of -80 ends at x 220.
  const from = await centreOf(thumb);
  await phone.swipe(from, { ...from, x: from.x + distance });
  // The browser takes a tap right after a swipe for the end of that swipe.
  await phone.page.waitForTimeout(500);
  return Number(await thumb.getAttribute('aria-valuenow'));
}

journey("an offer is sent, and stands on the car's page afterwards", async (phone) => {
  await phone.start({ stored: await asBuyer(phone) });
  const car = await openCar(phone, `carID=${demoCars.uae.inspected}`);
  await chooseAction(phone, 'Make an offer');
  // The choice that was just tapped has the same words as the form's button, so it has to be gone
  // before that button is looked up.
  await phone.seeNo('What would you like to do?');
  // Until the thumb is moved there is no offer to send: the button is disabled and names no
  // amount. After the drag it carries the price.
  assert.ok(await phone.role('button', 'Make an offer').isDisabled());

  const price = await drag(phone, -80);
  // The slider moves in steps of 500, so 61,500 would pass and 61,250 would not.
  assert.ok(price < car.salePrice && price % 500 === 0);
  await phone.tap('Bank finance', 'radio');
  await phone.tap(`Offer AED ${withCommas(price)}`);

  await phone.see(SENT);
  // The name and the phone number are not typed in this journey; they come from the stored buyer.
  // Fields of the body that are not listed here are not compared.
  assert.partialDeepStrictEqual(await lastBody(phone, OFFER), {
    id: car.inspectionID,
    price,
    payment: 'finance',
    name: 'Layla Haddad',
    phone: '500000101',
  });
  await isOnTop(phone, { name: 'CarDetail' });
  await phone.see(`You offered AED ${withCommas(price)}`);
  await phone.see('Waiting for the seller to respond');
  assert.partialDeepStrictEqual(await eventsNamed(phone, 'Offer_Made'), [{ Outcome: 'Accepted' }]);

  await phone.tap("I'm interested");
  // The form, opened again, also knows the offer, so the buyer sees the last amount before making
  // a new one.
  await phone.see(new RegExp(`You last offered AED ${withCommas(price)}`));
});

journey(
  'an offer below a rejected one is held back; a refusal and a failure keep the amount',
  async (phone) => {
    await phone.start({ stored: await asBuyer(phone) });
    await openCar(phone, `carID=${demoDeals.uae.contested}`, { subScreen: 'make-offer' });
    // The drag has to end below the amount that the seller rejected, or the warning would not come
    // up.
    const price = await drag(phone, -200);
    const submit = `Offer AED ${withCommas(price)}`;
    // The first tap brings up the warning, and the second confirms it. Both buttons have the same
    // label, so the second is looked for inside the dialog.
    async function insist() {
      await phone.tap(submit);
      await tapInDialog(phone, submit);
    }

    await phone.tap(submit);
    await phone.see(/^The seller rejected an offer of AED [\d,]+ 3 days ago/);
    await phone.tap('Improve offer');
    await phone.seeNo('Improve offer?');
    // Choosing to improve the offer closes the warning without sending anything.
    assert.deepEqual(await phone.backend.requests(OFFER), []);

    // This reply arrives normally but says no in its body, with a reason that is shown to the
    // buyer. The later fault is an HTTP 500, which gets the general message instead.
    await phone.backend.fault({ path: OFFER, body: { status: 0, message: 'Not today.' }, times: 1 });
    await insist();
    await phone.see('Not today.');
    await phone.tap('Make another offer');

    await phone.backend.fault({ path: OFFER, status: 500, times: 1 });
    // The label still holds the first price, so this tap also proves that the refusal did not move
    // the slider.
    await insist();
    await phone.see(WENT_WRONG);
    await phone.tap('OK');
    // Neither the refusal nor the failure may leave a record, or the car's page could show an
    // offer that the seller does not have.
    assert.equal(await phone.stored('kUserMakeAnOfferRecords'), null);

    await insist();
    await phone.see(SENT);
    // The first and the last amount are equal, because the slider was not touched between the
    // attempts.
    assert.partialDeepStrictEqual(await eventsNamed(phone, 'Offer_Made'), [
      { Outcome: 'Rejected' },
      { Outcome: 'Accepted', initial_offer: price, final_offer: price },
    ]);
  },
);

journey(
  'in Arabic a counter offer is answered by dragging the other way',
  { edition: 'ksa' },
  async (phone) => {
    await phone.start({ language: 'ar', stored: await asBuyer(phone, 'ksa') });
    await openCar(phone, `carID=${demoDeals.ksa.counter}`);
    await phone.tap(/^أنت عرضت/);
    await phone.role('button', ar.bj_test_drive_the_car).waitFor();
    const thumb = phone.role('slider', ar.make_offer);
    // The slider ends at the seller's counter offer, so its maximum gives the amount to expect in
    // the texts.
    const counter = Number(await thumb.getAttribute('aria-valuemax'));
    // Seen in its place is the invitation to move.
    assert.equal(await thumb.getAttribute('aria-valuetext'), `${withCommas(counter)}\u00a0ريال`);
    await phone.see(new RegExp(`^عرض مقابل من البائع: ${withCommas(counter)}`));

    // The layout runs from right to left, so moving 20 to the right lowers the price, where the
    // English journeys move to the left.
    const price = await drag(phone, 20, ar.make_offer);
    assert.ok(price < counter);
    await phone.tap(ar.update_offer);
    await phone.see(ar.offer_sent_message);
    await isOnTop(phone, { name: 'CarDetail' });
    await phone.see(ar.waiting_for_the_seller_to_respond);
    await phone.see(new RegExp(`^أنت عرضت ${withCommas(price)}`));
  },
);

journey('an accepted offer leads to a test drive and to the reservation', async (phone) => {
  await phone.start({ stored: await asBuyer(phone) });
  await openCar(phone, `carID=${demoDeals.uae.accepted}`);
  await phone.tap(/Seller accepted your offer/);
  await phone.see(/you have secured a deal for AED [\d,]+ \(valid for 48 hrs\)/);
  assert.equal(await phone.role('slider').count(), 0);

  await phone.tap('Test drive');
  await isOnTop(phone, { name: 'TestDriveFreeScreen' });
  await phone.tap('Go back');
  await phone.tap('Reserve');
  await isOnTop(phone, { name: 'WebViewComponent', params: { type: 'offer_reserve_car' } });
});

// Registers one journey for each way into the offer form. The assistant takes one tap; the
// ready-made question takes two, the question and then the button in its answer.
for (const { from, carId, taps } of [
  { from: 'the assistant', carId: demoCars.uae.inspected, taps: ['Offer'] },
  {
    from: 'a ready-made question',
    carId: demoCars.uae.withoutAssistant,
    taps: ['What is the last price?', 'Make an offer'],
  },
]) {
  journey(`from ${from} too, an accepted offer cannot be overwritten by a lower one`, async (phone) => {
    await phone.start({ stored: await asBuyer(phone) });
    const price_offer = { status: 'accepted', price: 90_000, title: 'Accepted' };
    const body = { response: { status: 'success', data: { price_offer } } };
    // Has to be in place before the car is opened, so that the offer is already accepted when the
    // page asks for it. There is no limit on times, so a repeated load gets the same answer.
    await phone.backend.fault({ path: 'car-appointments-and-offers', body });
    await openCar(phone, `carID=${carId}`, { subScreen: 'ask' });

    for (const label of taps) await phone.tap(label);
    await phone.see(/you have secured a deal for AED 90,000/);
    // Without a slider there is no way to set a lower amount over the deal.
    assert.equal(await phone.role('slider').count(), 0);
  });
}

journey('a guest follows any drop of a price without signing in', async (phone) => {
  await phone.start();
  const car = await openCar(phone, `carID=${demoCars.uae.inspected}`, { subScreen: 'track-price' });
  await phone.tap('Notify Me');
  await phone.see(TRACKED);
  // A guest has no name or number to give, so the request carries these fixed words in their
  // place.
  assert.partialDeepStrictEqual(await lastBody(phone, ALERT), {
    name: 'userName',
    phone: 'userPhone',
    price: '',
  });

  await isOnTop(phone, { name: 'CarDetail' });
  // Following the price also puts the car among the favourites, which are stored as strings; hence
  // the conversion of the number.
  assert.deepEqual(await storedFavourites(phone), [String(car.carID)]);
});

journey('a confirmation closes its own screen, not one that was opened over it', async (phone) => {
  await phone.start();
  await openCar(phone, `carID=${demoCars.uae.inspected}`, { subScreen: 'track-price' });
  await phone.tap('Notify Me');
  await phone.see(TRACKED);
  await phone.openRoute('EligibilityCriteria', { from: 'Detail' });

  // While the message is still there, its screen has not been closed yet, and a look at the top
  // screen would prove nothing.
  await phone.page.getByText(TRACKED).waitFor({ state: 'detached' });
  await isOnTop(phone, { name: 'EligibilityCriteria' });
  await phone.tap('Go back');
  // One step back reaches the car's page, so the alert form was taken out from under the screen
  // that was opened over it.
  await isOnTop(phone, { name: 'CarDetail' });
});

journey('a car that is already followed gets a new amount, and a failure is told', async (phone) => {
  // The list is stored as JSON text with the car's number as a string, and it makes this car one
  // that is followed before the form opens.
  const followed = { userDefaultsPriceDropNotificationsArray: '["10001"]' };
  await phone.start({ stored: { ...(await asBuyer(phone)), ...followed } });
  await openCar(phone, 'carID=10001', { subScreen: 'track-price' });
  await phone.tap('Price drops below', 'radio');
  // Choosing the option is not enough: the button waits until an amount has been set with the
  // thumb.
  assert.ok(await phone.role('button', 'Notify Me').isDisabled());
  const price = await drag(phone, -100, 'Price drops below');

  await phone.backend.fault({ path: ALERT, status: 500, times: 1 });
  await phone.tap('Notify Me');
  await phone.see(OOPS);
  await phone.tap('OK');

  await phone.tap('Notify Me');
  await phone.see(TRACKED);
  // The failed attempt was received too, so the successful one is the second. Its price is still
  // the dragged one, though the slider was not touched again.
  assert.partialDeepStrictEqual(await lastBody(phone, ALERT, 2), {
    cars: '10001',
    name: 'Layla Haddad',
    price,
  });
});
