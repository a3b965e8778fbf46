/*
 * Journeys in which a buyer moves to another screen while the backend still owes a reply. They
 * fill in a form, put a delay on the reply that matters, send, leave at once, and then check what
 * the buyer is told and which screen is on top. The delay has to be set before the tap or the code
 * that starts the request, and it has to outlast the way back. Signed-in buyers start with stored
 * data; guests pass the gate first, and there it is the code check that is slow.
 */
import assert from 'node:assert/strict';
import { demoCars } from '../../local-backend/demo-cars.ts';
import { goBack, isOnTop, isTold } from '../support/app.ts';
import { asBuyer } from '../support/buyer.ts';
import { WENT_WRONG } from '../support/failures.ts';
import { gateOf } from '../support/gate.ts';
import { journey } from '../support/journey.ts';
import { openCar } from '../support/market.ts';
import type { Phone } from '../support/phone.ts';

const ENQUIRY = 'site/enquiry';
/**
 * The delay gives the buyer time to leave before the reply comes. With times at 1 it is spent by
 * one request, so a later one to the same path is answered at its normal speed.
 */
const SLOW = { delayMs: 2500, times: 1 };
const OFFER = 'price-offers/create';
const RECEIVED = 'We have received your test drive request';

/**
 * Goes as far as the screen with the "Submit request" button and stops there, so that a journey
 * can still set its fault before anything is sent.
 */
async function fillTestDrive(phone: Phone) {
  await openCar(phone, `carID=${demoCars.uae.inspected}`, { subScreen: 'test-drive' });
  await phone.role('radio', /, /).first().tap();
  // The patterns take whatever day and time are on offer, such as "Mon 07" and "9:30", so the
  // journey does not depend on the date it runs on.
  await phone.tap(/^\w{3} \d\d$/, 'radio');
  await phone.tap(/^\d+:\d\d/, 'radio');
  await phone.tap('Continue');
}

async function lowerPrice(phone: Phone) {
  await phone.role('slider').press('ArrowDown');
}

/**
 * Goes back once for each name and checks the screen before going on. The names therefore run from
 * the nearest screen to the farthest, and a step that is swallowed fails at its own name.
 */
async function leave(phone: Phone, ...to: string[]) {
  for (const name of to) {
    await goBack(phone);
    await isOnTop(phone, { name });
  }
}

journey('a test drive that is taken after its buyer went back is told, and shows', async (phone) => {
  await phone.start({ stored: await asBuyer(phone) });
  await fillTestDrive(phone);
  await phone.backend.fault({ path: ENQUIRY, ...SLOW });
  await phone.tap('Submit request');
  await leave(phone, 'TestDriveFreeScreen', 'CarDetail');

  await phone.see(RECEIVED);
  await phone.see(/^Test drive appointment/);
  // The buyer stays on the car's page: the late success is told there and does not open
  // TestDriveSuccess, as it does for a buyer who waits in the form.
  await isOnTop(phone, { name: 'CarDetail' });
});

journey('a form that is opened again waits for the request that is under way', async (phone) => {
  await phone.start({ stored: await asBuyer(phone) });
  await fillTestDrive(phone);
  await phone.backend.fault({ path: ENQUIRY, ...SLOW });
  await phone.tap('Submit request');
  await leave(phone, 'TestDriveFreeScreen');
  await phone.tap('Continue');
  // Playwright would wait for a disabled button to be enabled again, and by then the first request
  // could be over. With force the tap lands while that request is still under way.
  await phone.role('button', 'Submit request').tap({ force: true });

  await isOnTop(phone, { name: 'TestDriveSuccess' });
  // Two taps on the button, one enquiry: the second form ends on the success of the first request.
  assert.equal((await phone.backend.requests(ENQUIRY)).length, 1);
});

journey('a guest who leaves while the code is checked gets the test drive all the same', async (phone) => {
  await phone.start();
  await fillTestDrive(phone);
  await phone.tap('Submit request');
  const gate = gateOf(phone);
  await gate.submitForm();
  // Here the check of the code is slow, not the enquiry, so the guest has left the gate before the
  // sign-in is complete.
  await phone.backend.fault({ path: 'verify-otp', ...SLOW });
  await gate.enterCode();
  await leave(phone, 'BookTestDrive', 'TestDriveFreeScreen', 'CarDetail');

  await phone.see(RECEIVED);
  await phone.see(/^Test drive appointment/);
  assert.equal((await phone.backend.requests(ENQUIRY)).length, 1);
});

journey('a guest who leaves the gate finds the call-back under way in the chat', async (phone) => {
  await phone.start();
  await openCar(phone, `carID=${demoCars.uae.inspected}`, { subScreen: 'ask' });
  await phone.role('textbox').fill('Can you deliver to Muscat?');
  await phone.tap('Send');
  await phone.tap('Get a call back');
  const gate = gateOf(phone);
  await gate.submitForm();
  await phone.backend.fault({ path: 'verify-otp', ...SLOW });
  await gate.enterCode();
  await leave(phone, 'CarGptInquiry');

  // isDisabled reads the state at that moment and does not wait, so this has to run before the
  // delayed code check is over.
  assert.ok(await phone.role('button', 'Get a call back').isDisabled());
  await phone.see(/^Thank you! We will call you/);
});

journey('a second request is back in its form once the code of the first is accepted', async (phone) => {
  await phone.start();
  await openCar(phone, `carID=${demoCars.uae.inspected}`, { subScreen: 'make-offer' });
  await lowerPrice(phone);
  await phone.tap(/^Offer AED/);
  const gate = gateOf(phone);
  await gate.submitForm();
  // Longer than SLOW, because a whole second form is opened, filled in and sent before the first
  // code is accepted.
  await phone.backend.fault({ path: 'verify-otp', delayMs: 6000, times: 1 });
  await gate.enterCode();
  await leave(phone, 'MakeAnOffer', 'CarDetail');

  await phone.tap('Track price');
  await phone.tap('Price drops below', 'radio');
  await lowerPrice(phone);
  await phone.tap('Notify Me');
  await phone.see(/^We have sent your offer to the seller/);
  // The confirmation seen is that of the offer. The alert has not been confirmed: its form is on
  // top again, and the buyer sends it with a second tap.
  await isOnTop(phone, { name: 'PriceDropScreen' });
  await phone.tap('Notify Me');
  await phone.see(/^We will send you a push notification/);
});

journey("the buyer's other forms tell their outcome on whatever is on top", async (phone) => {
  const refusal = { status: 0, message: 'This car is no longer for sale.' };
  await phone.start({ stored: await asBuyer(phone) });

  // Fills in the form before the fault is set, then submits and opens another screen straight
  // away. The fault is spread after SLOW, so it adds a path, a status or a body to the delay and
  // could also replace the delay.
  async function send(subScreen: string, submit: string | RegExp, fault: object, fill?: () => Promise<void>) {
    await openCar(phone, `carID=${demoCars.uae.withoutAssistant}`, { subScreen });
    await fill?.();
    await phone.backend.fault({ ...SLOW, ...fault });
    await phone.tap(submit);
    await phone.openRoute('MoreInitial');
  }
  const ask = async () => {
    await phone.tap('Send us your question');
    await phone.role('textbox').fill('Is there a spare key?');
  };

  // The refusal is used up by this one request, so the same offer, sent again below, gets through.
  await send('make-offer', /^Offer AED/, { path: OFFER, body: refusal }, () => lowerPrice(phone));
  await isTold(phone, refusal.message);
  await send('make-offer', /^Offer AED/, { path: OFFER }, () => lowerPrice(phone));
  await phone.see(/^We have sent your offer to the seller/);
  await send('track-price', 'Notify Me', { path: 'subscribe-to-cars' });
  await phone.see(/^We will send you a push notification/);
  await send('ask', 'Submit', { path: ENQUIRY, status: 500 }, ask);
  await isTold(phone, WENT_WRONG);
  await send('ask', 'Submit', { path: ENQUIRY }, ask);
  await phone.see(/^Thank you! We will call you/);
  await isOnTop(phone, { name: 'MoreInitial' });
});
