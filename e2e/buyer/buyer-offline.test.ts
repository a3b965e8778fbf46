/*
 * Cuts the connection at the moment of sending, and checks that input is kept and nothing is
 * confirmed too early. What failed inside offline is usually tried again with the connection back,
 * and has to succeed from what the screen still holds. Stored records and the bodies at the
 * backend are checked as well, since the screen alone could claim a success that never happened.
 */
import assert from 'node:assert/strict';
import { demoCars } from '../../local-backend/demo-cars.ts';
import { isOnTop } from '../support/app.ts';
import { asBuyer } from '../support/buyer.ts';
import { WENT_WRONG } from '../support/failures.ts';
import { bodiesSentTo, gateOf } from '../support/gate.ts';
import { eventually, journey } from '../support/journey.ts';
import { openCar } from '../support/market.ts';
import { offline } from '../support/offline.ts';
import type { Phone } from '../support/phone.ts';

const { uae } = demoCars;
const ENQUIRY = 'site/enquiry';
const THANKS = 'Thank you! We will call you with the answer shortly.';

const openAction = (phone: Phone, subScreen: string, carId = uae.inspected) =>
  openCar(phone, `carID=${carId}`, { subScreen });

async function writeQuestion(phone: Phone) {
  await phone.tap('Send us your question');
  await phone.role('textbox').fill('Is there a spare key?');
}

journey('the gate keeps the form and the code while there is no connection', async (phone) => {
  await phone.start();
  await openAction(phone, 'ask', uae.withoutAssistant);
  await writeQuestion(phone);
  await phone.tap('Submit');
  const gate = gateOf(phone);
  await phone.role('textbox', 'Name').waitFor();

  await offline(phone, () => gate.submitForm());
  await phone.tap('Next');
  const code = await gate.sentCode();
  await offline(phone, () => gate.enterCode(code));
  await phone.tap('Verify Code');

  await phone.see(THANKS);
  // The question waited behind the gate through both failed tries, and may go out just once after
  // the code is verified.
  assert.equal((await bodiesSentTo(phone, ENQUIRY)).length, 1);
});

journey('an offer and a price alert are confirmed only once the connection is back', async (phone) => {
  await phone.start({ stored: await asBuyer(phone) });
  await openAction(phone, 'make-offer');
  await phone.role('slider').press('ArrowDown');
  await offline(phone, () => phone.tap(/^Offer AED/));
  // An offer that did not get through must leave no record on the phone.
  assert.equal(await phone.stored('kUserMakeAnOfferRecords'), null);
  await phone.tap(/^Offer AED/);
  await isOnTop(phone, { name: 'CarDetail' });
  await phone.see(/^You offered AED/);

  await openAction(phone, 'track-price', uae.inMiles);
  await phone.see('Notify of');
  await offline(phone, () => phone.tap('Notify Me'));
  // The template turns a missing value into the text 'null', so the match has a string to work on
  // either way.
  assert.doesNotMatch(`${await phone.stored('userDefaultsPriceDropNotificationsArray')}`, /10043/);
  await phone.tap('Notify Me');
  await isOnTop(phone, { name: 'CarDetail' });
  assert.match(`${await phone.stored('userDefaultsPriceDropNotificationsArray')}`, /10043/);
});

journey('questions survive a lost connection, and a late reply opens nothing', async (phone) => {
  await phone.start({ stored: await asBuyer(phone) });
  await openCar(phone, `carID=${uae.withoutAssistant}`);
  await phone.role('button', 'Ask a question').waitFor();
  await offline(phone, () => phone.tap('Ask a question'));
  await phone.see(WENT_WRONG);
  await writeQuestion(phone);
  await offline(phone, () => phone.tap('Submit'));
  assert.equal(await phone.role('textbox').inputValue(), 'Is there a spare key?');

  // The reply is held for four seconds, and the buyer leaves once the request has arrived but
  // before the answer. Waiting for settled gives the late reply its chance to open a screen; only
  // then does finding BuyerInquiry on top prove anything.
  await phone.backend.fault({ path: ENQUIRY, delayMs: 4000 });
  await phone.tap('Submit');
  await phone.backend.arrived(ENQUIRY);
  await phone.tap('Go back');
  await eventually(async () => assert.match(`${await phone.stored('userDefaultsFavouritesArray')}`, /10032/));
  await phone.backend.settled();
  await isOnTop(phone, { name: 'BuyerInquiry' });
});

journey('without a connection the assistant offers a call, and then answers again', async (phone) => {
  await phone.start({ stored: await asBuyer(phone) });
  await openAction(phone, 'ask');
  await phone.role('textbox').waitFor();
  // The failed question leads to the offer of a call, which is tapped offline too: its button has
  // to remain for the second tap.
  await offline(phone, () => phone.tap('Can I buy it on finance?'));
  await offline(phone, () => phone.tap('Get a call back'));
  await phone.tap('Get a call back');
  await phone.see(THANKS);

  await phone.role('textbox').fill('What colour is it?');
  await phone.tap('Send');
  await phone.see(/^It is \w+\.$/);
});
