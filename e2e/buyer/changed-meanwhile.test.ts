/*
 * Holds back a reply so that the buyer can change a form between sending it and hearing back. The
 * reply must then confirm what was sent without closing the form or overwriting the newer input,
 * and a form that is sent again has to carry the change. The delay is set before the tap that
 * leads to the request, or it would come too late to hold it.
 */
import assert from 'node:assert/strict';
import { demoCars } from '../../local-backend/demo-cars.ts';
import { demoAds } from '../../local-backend/selling/demo-ads.ts';
import { goBack, isOnTop } from '../support/app.ts';
import { asBuyer } from '../support/buyer.ts';
import { bodiesSentTo, gateOf } from '../support/gate.ts';
import { journey } from '../support/journey.ts';
import { openCar } from '../support/market.ts';
import type { Phone } from '../support/phone.ts';

const ENQUIRY = 'site/enquiry';
const OFFER = 'price-offers/create';
const RECEIVED = 'We have received your test drive request';
const OFFERED = /^We have sent your offer to the seller/;
const DEAL = /you have secured a deal for AED 99,500/;

/**
 * With times at 1 a single request is held, so a resend is answered at its usual pace.
 */
const delay = (phone: Phone, path: string, delayMs = 4000) =>
  phone.backend.fault({ path, delayMs, times: 1 });
const lower = (phone: Phone) => phone.role('slider').press('ArrowDown');

/**
 * day counts from 0 among the radios labelled with a weekday and a two-digit date, so 0 and 1
 * stand for different dates.
 */
async function chooseSlot(phone: Phone, day: number) {
  await phone
    .role('radio', /^\w{3} \d\d$/)
    .nth(day)
    .tap();
  await phone.tap(/^\d+:\d\d/, 'radio');
  await phone.tap('Continue');
}

journey('a test drive moved while the first request is under way is not taken for it', async (phone) => {
  const note = phone.role('textbox', 'Additional information (optional)');
  await phone.start({ stored: await asBuyer(phone) });
  await openCar(phone, `carID=${demoCars.uae.inspected}`, { subScreen: 'test-drive' });
  await phone.role('radio', /, /).first().tap();
  await chooseSlot(phone, 0);
  await note.fill('After work');
  // Nine seconds instead of four, as the day and time have to be chosen anew before this reply
  // arrives.
  await delay(phone, ENQUIRY, 9000);
  await phone.tap('Submit request');
  await phone.tap('Edit');
  await chooseSlot(phone, 1);

  // The first slot is confirmed, yet the form stays open because the second has not been sent.
  await phone.see(RECEIVED);
  await isOnTop(phone, { name: 'BookTestDrive' });
  assert.equal(await note.inputValue(), 'After work');
  await phone.tap('Submit request');
  await isOnTop(phone, { name: 'TestDriveSuccess' });
  // Object() turns a missing personinfo into an empty object, so reading the date cannot throw;
  // two missing dates would then fail below as equal.
  const days = (await bodiesSentTo(phone, ENQUIRY, 2)).map(
    ({ personinfo }) => Object(personinfo).booking_date,
  );
  assert.notEqual(days[0], days[1]);
});

journey("the buyer's other forms keep what was changed since it was sent", async (phone) => {
  const car = `carID=${demoCars.uae.withoutAssistant}`;
  await phone.start({ stored: await asBuyer(phone) });

  await openCar(phone, car, { subScreen: 'make-offer' });
  await lower(phone);
  await delay(phone, OFFER);
  await phone.tap(/^Offer AED/);
  // The slider moves on one step while the first offer is pending, so the second has to be 500
  // lower, such as 99,000 after 99,500.
  await lower(phone);
  await phone.see(OFFERED);
  await isOnTop(phone, { name: 'MakeAnOffer' });
  await phone.tap('Update offer');
  await phone.see(OFFERED);
  const [first, second] = await bodiesSentTo(phone, OFFER, 2);
  assert.equal(Number(first?.price) - Number(second?.price), 500);

  await openCar(phone, car, { subScreen: 'track-price' });
  await delay(phone, 'subscribe-to-cars');
  await phone.tap('Notify Me');
  await phone.tap('Price drops below', 'radio');
  await phone.see(/^We will send you a push notification/);
  await lower(phone);
  // Nothing is changed after this second sending, so now the form may close, and its button goes
  // with it.
  await phone.tap('Notify Me');
  await phone.seeNo('Notify Me');

  await openCar(phone, car, { subScreen: 'ask' });
  await phone.tap('Send us your question');
  await phone.role('textbox').fill('Is there a spare key?');
  await delay(phone, ENQUIRY);
  await phone.tap('Submit');
  await phone.role('textbox').fill('Is there a spare wheel?');
  await phone.see(/^Thank you! We will call you/);
  await isOnTop(phone, { name: 'AskNewQuestionScreen' });
  assert.equal(await phone.role('textbox').inputValue(), 'Is there a spare wheel?');
});

for (const who of ['buyer', 'guest']) {
  journey(`an accepted offer of a ${who} shows the deal over another amount`, async (phone) => {
    const isGuest = who === 'guest';
    await phone.start({ stored: isGuest ? {} : await asBuyer(phone) });
    await openCar(phone, `carID=${demoAds.uae.bargaining}`, { subScreen: 'make-offer' });
    await lower(phone);
    // A guest's offer has to pass the gate first, so the code's check is the slow reply; going
    // back from the gate reaches the form while it is pending.
    await delay(phone, isGuest ? 'verify-otp' : OFFER);
    await phone.tap(/^Offer AED/);
    if (isGuest) {
      const gate = gateOf(phone);
      await gate.submitForm();
      await gate.enterCode();
      await goBack(phone);
    }
    await isOnTop(phone, { name: 'MakeAnOffer' });
    // The offer went out at 99,500. The slider now stands one step lower, but the deal has to name
    // the amount that was accepted.
    await lower(phone);

    await phone.see(OFFERED);
    await phone.see(DEAL);
    await isOnTop(phone, { name: 'MakeAnOffer' });
  });
}
