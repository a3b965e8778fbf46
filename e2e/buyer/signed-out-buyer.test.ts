/*
 * Journeys of guests whose request has to pass the sign-in gate. The request goes out as soon as
 * the gate's form is submitted, before the code is entered, and the journeys check what follows
 * once the code is accepted: a request that got through is not repeated, while one that failed,
 * was refused or carried a wrong number is sent again. The backend's list of received requests is
 * therefore checked along with the screens. Faults and settings are put in place before the step
 * that should meet them.
 */
import assert from 'node:assert/strict';
import { demoCars } from '../../local-backend/demo-cars.ts';
import { demoAds } from '../../local-backend/selling/demo-ads.ts';
import { eventsNamed, isOnTop } from '../support/app.ts';
import { storedFavourites } from '../support/buyer.ts';
import { chooseAction, withCommas } from '../support/car-page.ts';
import { WENT_WRONG } from '../support/failures.ts';
import { bodiesSentTo, gateOf, NEWCOMER, passGate } from '../support/gate.ts';
import { journey } from '../support/journey.ts';
import { openCar } from '../support/market.ts';
import { removeAd } from '../support/others.ts';
import type { Phone } from '../support/phone.ts';

const { uae, ksa } = demoCars;
const ENQUIRY = 'site/enquiry';
const OFFER = 'price-offers/create';
const ALERT = '/subscribe-to-cars';
const THANKS = 'Thank you! We will call you with the answer shortly.';
const CAPTURED = /we’ve captured your request/;

async function lowerPrice(phone: Phone) {
  // A dialog that is still closing would lie over the slider, so the keys wait until it is gone.
  await phone.page.locator('[aria-modal]').waitFor({ state: 'detached' });
  for (let step = 0; step < 4; step++) await phone.role('slider').press('ArrowDown');
}

/**
 * Ends when the countdown is shown again, so the next step starts after the new code has been
 * asked for.
 */
async function resend(phone: Phone) {
  await gateOf(phone).stayAway(70);
  await phone.tap('Resend SMS');
  await phone.see(/Resend OTP in/);
}

/**
 * Stops at the gate with the offer filled in but not yet sent, so a journey can still set a fault
 * for the first send.
 */
async function beginOffer(phone: Phone) {
  await phone.start();
  await openCar(phone, `carID=${uae.inspected}`);
  await chooseAction(phone, 'Make an offer');
  await lowerPrice(phone);
  await phone.tap(/^Offer AED/);
  await phone.role('heading', 'Login/Signup to submit your offer').waitFor();
}

/**
 * Uses the car without the assistant, because the form for a buyer's own question is reached from
 * there. A fault for the enquiry has to be set before passGate.
 */
async function beginQuestion(phone: Phone) {
  await phone.start();
  await openCar(phone, `carID=${uae.withoutAssistant}`);
  await phone.tap('Ask a question');
  await phone.tap('Send us your question');
  await phone.role('textbox').fill('Is there a spare key?');
  await phone.tap('Submit');
}

journey('a test drive is sent though an unfinished sign-in lies under the car’s page', async (phone) => {
  // With this setting the form can be submitted without choosing a place, a day or a time. It is
  // set before the start so that the app begins with it.
  await phone.backend.configure({ simplified_test_drive: '1' });
  await phone.start();
  await phone.openRoute('LoginScreen', { login_otp_category: 'CATEGORY_LOGIN', screenOrigin: 'Home' });
  // Opens the car as a tap on a push notification would, on top of the sign-in screen. The void
  // drops the result, so evaluate has nothing to wait for.
  await phone.page.evaluate(`void standIns.push.tap({ screenName: 'Detail', car: ${uae.inspected} })`);
  await chooseAction(phone, 'Test drive the car');
  await phone.tap('Submit request');
  await passGate(phone);

  await isOnTop(phone, { name: 'TestDriveSuccess' });
  assert.equal((await phone.backend.requests(ENQUIRY)).length, 1);
  await phone.tap('Go back');
  await isOnTop(phone, { name: 'CarDetail' });
  await phone.tap('Go back');
  // From the car's page one step leads home: the unfinished sign-in is no longer in between.
  await isOnTop(phone, { name: 'HomeScreen' });
});

journey(
  'a test drive goes out with the first code, once, however often its buyer needs to sign in',
  async (phone) => {
    // With a time it would be another request: the first one has taken that time.
    await phone.backend.configure({ simplified_test_drive: '1' });
    await phone.start();
    await openCar(phone, `carID=${uae.inspected}`);
    await chooseAction(phone, 'Test drive the car');
    await phone.role('textbox').fill('I will bring my brother');
    await phone.tap('Submit request');

    const gate = gateOf(phone);
    // The number is typed with a leading zero, yet the body is expected to hold the plain
    // NEWCOMER.phone.
    await gate.submitForm({ ...NEWCOMER, phone: '0501234567' });
    // No code has been entered at this point, so the form alone is enough to send the enquiry.
    const [sent] = await phone.backend.received(ENQUIRY);
    assert.partialDeepStrictEqual(sent?.body, {
      phone: NEWCOMER.phone,
      personinfo: {
        ...NEWCOMER,
        type: 'test_drive',
        question: 'I will bring my brother',
        max_downpayment: 10,
      },
    });
    await resend(phone);
    // The gate may say this because the enquiry has already been accepted. The journey with a
    // refused offer checks that the words stay away there.
    await phone.see(CAPTURED);
    await gate.enterCode('000000');
    await phone.see('Invalid code');
    // Two steps back: the first leaves the code, the second the gate.
    for (const _ of ['the code', 'the gate']) await phone.tap('Go back');
    // The car is reached by another way this time, with a different source and event. That must
    // not make it a new request, or the buyer would be booked twice.
    await openCar(phone, `carID=${uae.inspected}`, {
      source: 'Favorites',
      eventID: '7',
      subScreen: 'test-drive',
    });
    await phone.tap('Submit request');
    // The gate still has the details typed before, so they are not filled in again.
    await phone.tap('Next');
    await gate.enterCode();

    await phone.see('Here’s what’s next');
    // Two submits, a resend, a wrong code and a right one add up to one enquiry and one event.
    assert.equal((await bodiesSentTo(phone, ENQUIRY)).length, 1);
    assert.equal((await eventsNamed(phone, 'Test_Drive_Triggered')).length, 1);
    assert.deepEqual(await storedFavourites(phone), [`${uae.inspected}`]);
    await phone.tap('Go back');
    await isOnTop(phone, { name: 'CarDetail' });
  },
);

journey('a test drive whose first send failed goes out again (ar)', { edition: 'ksa' }, async (phone) => {
  // Meets the send that goes out with the gate's form. The one after the code finds no fault left.
  await phone.backend.fault({ path: ENQUIRY, status: 500, times: 1 });
  await phone.start({ language: 'ar' });
  await openCar(phone, `carID=${ksa.inspected}`);
  await chooseAction(phone, 'جرّب قيادة السيارة', 'أنا مهتم');
  await phone.tap('أرسل الطلب');
  await passGate(phone, 'ar');

  await isOnTop(phone, { name: 'TestDriveSuccess' });
  // The order matters: the failure comes first, and nothing follows the success.
  assert.deepEqual(
    (await phone.backend.requests(ENQUIRY)).map(({ status }) => status),
    [500, 200],
  );
  // Uses the browser's own back, where other journeys tap the button on the screen.
  await phone.page.goBack();
  await isOnTop(phone, { name: 'CarDetail' });
});

journey(
  "an offer whose reply is later than the code is waited for, and is then the buyer's own",
  async (phone) => {
    await beginOffer(phone);
    // The offer is answered later than the code is accepted. The app has to wait for that reply
    // and not take the silence for a failure, which would send the offer twice.
    await phone.backend.fault({ path: OFFER, delayMs: 4000, times: 1 });
    await passGate(phone);

    await phone.see(/We have sent your offer to the seller/);
    const offers = await bodiesSentTo(phone, OFFER);
    assert.equal(offers.length, 1);
    // The offer was sent before anyone was signed in, but its record carries the name and number
    // of the buyer who then did.
    assert.partialDeepStrictEqual(JSON.parse((await phone.stored('kUserMakeAnOfferRecords')) ?? ''), [
      { name: NEWCOMER.name, phone: NEWCOMER.phone, price: offers[0]?.price },
    ]);
    await isOnTop(phone, { name: 'CarDetail' });
    await phone.see(new RegExp(`^You offered AED ${withCommas(Number(offers[0]?.price))}`));
  },
);

journey("an offer that is refused twice shows the backend's reason", async (phone) => {
  // No limit on times, so both sends are refused: the one with the gate's form and the one after
  // the code.
  await phone.backend.fault({ path: OFFER, body: { status: 0, message: 'This car is no longer for sale.' } });
  await beginOffer(phone);
  const gate = gateOf(phone);
  await gate.submitForm();
  await resend(phone);
  // count does not wait, but resend has already seen the gate redrawn, so the words would be there
  // by now.
  assert.equal(await phone.text(CAPTURED).count(), 0);
  await gate.enterCode();

  await phone.see('This car is no longer for sale.');
  assert.equal((await bodiesSentTo(phone, OFFER)).length, 2);
  // The car is loaded again.
  await phone.backend.received('detailapi/view', 2);
  // A refused offer leaves neither an event nor a record behind.
  assert.deepEqual(await eventsNamed(phone, 'Offer_Made'), []);
  assert.equal(await phone.stored('kUserMakeAnOfferRecords'), null);
});

journey(
  'a price alert that went out under a mistyped number goes out again under the right one',
  async (phone) => {
    await phone.start();
    await openCar(phone, `carID=${uae.inspected}`, { subScreen: 'track-price' });
    await phone.tap('Price drops below', 'radio');
    await lowerPrice(phone);
    await phone.tap('Notify Me');
    // The first alert goes out under this number. "Edit" then leads back to the form, where
    // passGate enters the right one.
    await gateOf(phone).submitForm({ ...NEWCOMER, phone: '501234568' });
    await phone.tap('Edit');
    await passGate(phone);

    await phone.see('We will send you a push notification when there is a price drop');
    // The changed number is what makes the second send necessary; with the same number one alert
    // would do.
    assert.deepEqual(
      (await bodiesSentTo(phone, ALERT)).map((body) => body.phone),
      ['501234568', NEWCOMER.phone],
    );
    assert.deepEqual(await storedFavourites(phone), [`${uae.inspected}`]);
    await isOnTop(phone, { name: 'CarDetail' });
  },
);

journey('a price alert that is refused after the sign-in shows its reason', async (phone) => {
  await phone.start();
  await openCar(phone, `carID=${demoAds.uae.eligible}`, { subScreen: 'track-price' });
  await phone.tap('Price drops below', 'radio');
  await lowerPrice(phone);
  // The ad goes after the form has been filled in and before it is sent, so the car can still be
  // opened but the alert is refused.
  await removeAd(phone, demoAds.uae.eligible);
  await phone.tap('Notify Me');
  await passGate(phone);
  await phone.see('This car is no longer on sale.');
});

journey("a question ends on the backend's confirmation", async (phone) => {
  await beginQuestion(phone);
  await passGate(phone);

  await phone.see(THANKS);
  assert.partialDeepStrictEqual(await bodiesSentTo(phone, ENQUIRY), [
    { personinfo: { ...NEWCOMER, type: 'ask_inquiry', question: 'Is there a spare key?' } },
  ]);
  await phone.tap('Go back');
  await isOnTop(phone, { name: 'CarDetail' });
});

journey(
  'a question that fails twice is not confirmed, and can be sent from its form again',
  async (phone) => {
    // One failure for the send with the gate's form and one for the send after the code. The
    // buyer's own third try then gets through.
    await phone.backend.fault({ path: ENQUIRY, status: 500, times: 2 });
    await beginQuestion(phone);
    await passGate(phone);

    await phone.see(WENT_WRONG);
    await phone.tap('OK');
    assert.equal(await phone.role('textbox').inputValue(), 'Is there a spare key?');
    // A question that did not arrive does not make the car a favourite, whereas a confirmed one
    // does.
    assert.deepEqual(await storedFavourites(phone), []);

    await phone.tap('Submit');
    await phone.see(THANKS);
  },
);

journey("the assistant's call-back is confirmed in the chat", async (phone) => {
  await phone.start();
  await openCar(phone, `carID=${uae.inspected}`);
  await phone.tap('Ask a question');
  await phone.role('textbox').fill('Can you deliver to Muscat?');
  await phone.tap('Send');
  await phone.tap('Get a call back');
  await passGate(phone);

  await phone.see(THANKS);
  // The chat is still there after the gate, with the question that led to the call-back.
  await phone.see('Can you deliver to Muscat?');
  assert.partialDeepStrictEqual(await bodiesSentTo(phone, 'send-otp'), [{ category_id: 10 }]);
  assert.deepEqual(await storedFavourites(phone), [`${uae.inspected}`]);
});
