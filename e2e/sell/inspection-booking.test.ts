/*
 * Covers the booking of an inspection from the fee screen through time, address and review to the
 * payment by card. Two helpers build on each other: one opens the fees of a draft that is not
 * booked, the other goes on until the card form is ready. The journeys then change, delay or
 * refuse a step and check that the booking keeps its own car, address and time, and that a
 * payment's outcome is told once and in the right place. Bookings are counted from the one made on
 * the way to the review.
 */
import assert from 'node:assert/strict';
import { demoCars } from '../../local-backend/demo-cars.ts';
import { demoAds } from '../../local-backend/selling/demo-ads.ts';
import type { CardKind } from '../../local-backend/selling/gateway.ts';
import { eventsNamed, goBack, isOnTop, isTold, tapInDialog } from '../support/app.ts';
import { startInDraft } from '../support/draft.ts';
import { OOPS } from '../support/failures.ts';
import { bodiesSentTo, EXPIRED, endSession, signInAgain } from '../support/gate.ts';
import { journey } from '../support/journey.ts';
import type { Phone } from '../support/phone.ts';
import { book, cardPage, chooseSlot, DAY_BOX, feeSummaryOf, payWith } from '../support/sell.ts';
import { tapAtRest } from '../support/tap.ts';

const BOOKING = 'submit-bookings';

/**
 * The locator is resolved anew at each use, so it also finds the bank's frame of a later attempt.
 */
const bankPage = (phone: Phone) => phone.page.frameLocator('iframe[title="Your bank"]');

async function openFees(phone: Phone) {
  await startInDraft(phone, 'unbooked');
  await phone.tap('Schedule Inspection');
}

async function openCardPage(phone: Phone) {
  await openFees(phone);
  await book(phone);
  await phone.tap('Continue to payment');
  // The card page loads in its own time. Waiting for its field makes sure that a journey which
  // pays or delays a payment starts with a usable form.
  await cardPage(phone).getByLabel('Card number').waitFor();
}

journey('a changed address stays when the time is changed afterwards', async (phone) => {
  await openFees(phone);
  await book(phone);
  const { carId } = feeSummaryOf('uae').sellLeadcarData;

  // From its portal the ad comes with the address that was just saved.
  await phone.openRoute('SellerAdsList');
  await phone.openRoute('BasePrePublishPortalScreen', { carId });
  await phone.tap('Schedule Inspection');
  await phone.tap(/^Schedule & Pay/);
  await chooseSlot(phone, 0, '9 am - 12 pm');
  await phone.see('Al Barsha');

  await phone.tap('Change the address');
  await phone.tap('Al Barsha');
  await tapAtRest(phone.text('Deira'));
  await phone.tap('Villa', 'radio');
  await phone.tap('Save');
  await phone.tap('Change the time');
  // The same weekday as the day that is chosen.
  await chooseSlot(phone, 7, '4 pm - 7 pm');
  await phone.tap('Continue to payment');
  await isOnTop(phone, { name: 'PaymentScreen' });

  // The first body comes from the original booking and the last from the tap on payment; the
  // changed address must survive the change of time that followed it.
  const [first, , last] = await bodiesSentTo(phone, BOOKING, 3);
  assert.partialDeepStrictEqual(last, {
    carId,
    address: 'Deira',
    parking_type: 'Villa',
    slot_id: 3,
    status: 0,
  });
  // The two days lie one week apart, 604,800,000 ms. A missing date would parse to NaN and fail
  // the comparison.
  assert.equal(Date.parse(String(last?.date)) - Date.parse(String(first?.date)), 7 * 86_400_000);
});

journey('a booking stays with its car, whatever another tab begins meanwhile', async (phone) => {
  await openFees(phone);
  await book(phone);
  const own = feeSummaryOf('uae');
  // In the Home tab a second car gets as far as the address, so two unfinished bookings exist side
  // by side.
  await phone.openRoute('HomeScreen');
  await phone.openRoute('schedulePricing', {
    ...own,
    sellLeadcarData: { ...own.sellLeadcarData, carId: demoAds.uae.inspected },
  });
  await phone.tap(/^Schedule & Pay/);
  await chooseSlot(phone, 0, '4 pm - 7 pm');
  await isOnTop(phone, { name: 'AddressSelection' });
  await phone.openRoute('HomeScreen');
  await phone.tap('Seller center', 'tab');

  await isOnTop(phone, { name: 'schedulePricing' });
  await phone.tap(/^Schedule & Pay/);
  await chooseSlot(phone, 1, '9 am - 12 pm');
  await phone.tap('Continue to payment');
  await isOnTop(phone, { name: 'PaymentScreen' });
  const { carId } = own.sellLeadcarData;
  // The later booking must carry the first car's id and its address, although the other car's time
  // was the last one chosen before returning to this tab.
  for (const sent of await bodiesSentTo(phone, BOOKING, 2))
    assert.partialDeepStrictEqual(sent, { carId, address: 'Al Barsha' });
});

journey('a time that is changed while the booking is sent is booked before it is paid for', async (phone) => {
  await openFees(phone);
  await book(phone);
  // Four seconds leave room to choose another time before the answer to the first booking arrives.
  await phone.backend.fault({ path: BOOKING, delayMs: 4000, times: 1 });
  await phone.tap('Continue to payment');
  await phone.tap('Change the time');
  await chooseSlot(phone, 7, '4 pm - 7 pm');
  // The late answer is told but must not open the payment, because the booking it confirms has the
  // old time.
  await phone.see('We’ve received your request');
  await isOnTop(phone, { name: 'ReviewAndCheckout' });

  await phone.tap('Continue to payment');
  await isOnTop(phone, { name: 'PaymentScreen' });
  // The second tap on payment sends the booking again, now with slot 3, the one from 4 pm to 7 pm.
  assert.equal((await bodiesSentTo(phone, BOOKING, 3)).at(-1)?.slot_id, 3);
});

journey('a booking that fails can be sent again, and a refused one returns to the times', async (phone) => {
  await openFees(phone);
  await phone.backend.fault({ path: 'get-available-slots', status: 500, times: 1 });
  await phone.tap(/^Schedule & Pay/);
  await phone.tap('Try again');
  await tapAtRest(phone.role('radio', DAY_BOX).first());
  assert.ok(await phone.role('radio', /Unavailable/).isDisabled());
  // A day alone is not enough to go on; a time has to be chosen as well.
  assert.ok(await phone.role('button', 'Continue').isDisabled());
  await phone.tap('Go back');
  await book(phone);

  // A server error, an answer with nothing but a status, and a failed save of the contact details
  // are all told alike, and each leaves the seller where the same button can be tapped again.
  for (const fault of [
    { path: BOOKING, status: 500 },
    { path: BOOKING, body: { status: 200 } },
    { path: 'update-pre-publishing-profile', status: 500 },
  ]) {
    await phone.backend.fault({ ...fault, times: 1 });
    await phone.tap('Continue to payment');
    await isTold(phone, OOPS);
  }

  // Unlike the failures above, this refusal brings a text of its own. That text is shown, and the
  // seller returns to the times instead of staying at the review.
  await phone.backend.fault({
    path: BOOKING,
    times: 1,
    body: { status: '400', msg: 'Just taken' },
  });
  await phone.tap('Continue to payment');
  await isTold(phone, 'Just taken');
  // The day stays, with its times as they are now.
  await phone.backend.received('get-available-slots', 4);
  await phone.tap('4 pm - 7 pm', 'radio');
  await phone.tap('Continue');
  await isOnTop(phone, { name: 'ReviewAndCheckout' });
  await phone.see('Al Barsha');
});

journey('a seller whose session has ended signs in at the times, and goes on', async (phone) => {
  await openFees(phone);
  // The session ends before the times are requested, so that request is the one that finds out,
  // and after signing in the times have to appear without another tap.
  await endSession(phone);
  await phone.tap(/^Schedule & Pay/);
  await phone.see(EXPIRED);
  await tapInDialog(phone, 'Login');
  await signInAgain(phone);
  await phone.role('radio').first().waitFor();
});

journey(
  "a page that fails, a declined card and the bank's refusal can be tried again; no report holds a card's token",
  async (phone) => {
    await openFees(phone);
    await book(phone);
    await phone.backend.fault({ path: 'payment.html', status: 503, times: 1 });
    await phone.tap('Continue to payment');
    await phone.tap('Try again');
    await payWith(phone, 'declined');
    await phone.tap('Try again');

    await payWith(phone, 'secure');
    await tapAtRest(bankPage(phone).getByRole('button', { name: 'Reject payment' }));
    await phone.role('dialog').waitFor({ state: 'hidden' });
    await phone.see('Payment Failed');
    // This is the browser's own Back, used at the failure message, while the attempt after it
    // leaves the bank through the dialog's button. Both must end at the payment screen.
    await phone.page.evaluate('history.back()');
    await isOnTop(phone, { name: 'PaymentScreen' });

    await payWith(phone, 'secure');
    await tapInDialog(phone, 'Go back');
    await isOnTop(phone, { name: 'PaymentScreen' });

    await payWith(phone, 'secure');
    await tapAtRest(bankPage(phone).getByRole('button', { name: 'Approve payment' }));
    await phone.see(/is confirmed!$/);
    // Of all the attempts only the approved one may count as a paid fee.
    assert.equal((await eventsNamed(phone, 'ADMIN_FEE_PAID')).length, 1);

    const reports = JSON.stringify(await phone.journal('crashes'));
    // The reports must first be shown to contain the bank's refusal; otherwise the search for a
    // token would also pass on an empty journal.
    assert.match(reports, /Payment failed after 3D secure screen/);
    assert.doesNotMatch(reports, /tok_/);
  },
);

journey('a payment that ends under another car is told there, and its screens know', async (phone) => {
  await openCardPage(phone);
  const payUnderAnotherCar = async (card: CardKind) => {
    // The answer is held back for 2500 ms, time enough for a tapped notification to put another
    // car on top.
    await phone.backend.fault({ path: 'api/payment', delayMs: 2500, times: 1 });
    await payWith(phone, card);
    await phone.see('Processing payment...');
    const message = { screenName: 'Detail', car: demoCars.uae.dealer };
    // The message is written into the script as JSON. With void the expression yields nothing, so
    // the call does not wait for a promise that the tap may return.
    await phone.page.evaluate(`void standIns.push.tap(${JSON.stringify(message)})`);
    await isOnTop(phone, { name: 'CarDetail' });
  };

  await payUnderAnotherCar('declined');
  await isTold(phone, /^We could not process your payment/);
  await goBack(phone);
  // The decline was told on the other car's screen, yet the payment screen beneath it must also
  // know and offer another attempt.
  await phone.tap('Try again');

  await payUnderAnotherCar('accepted');
  await phone.see(/is confirmed!$/);
  await isOnTop(phone, { name: 'CarDetail' });
  await goBack(phone);
  // Once the payment is confirmed, Back from the car must not return to the payment but to the
  // seller's list.
  await isOnTop(phone, { name: 'SellerAdsList' });
});

journey('Back leaves a payment under way once, whatever is answered afterwards', async (phone) => {
  await openCardPage(phone);
  // The answer comes after four seconds, long after Back, and says that the appointment already
  // exists.
  await phone.backend.fault({ path: 'api/payment', delayMs: 4000, body: { is_already_scheduled: true } });
  // A page may hand over its token without loading anew.
  await cardPage(phone)
    .locator('body')
    .evaluate(() => location.assign('#card-12-34'));
  await phone.see('Processing payment...');
  await phone.page.evaluate('history.back()');
  await isOnTop(phone, { name: 'SellerAdsList' });

  await phone.openRoute('schedulePricing', feeSummaryOf('uae'));
  // The late answer reaches the seller on the fees opened meanwhile. It may be told there but must
  // not move the screen, and the dialog opened next has to stay usable.
  await isTold(phone, 'Your appointment is already booked');
  await phone.tap('Learn more');
  await phone.see('More about Success Fee');
  await tapInDialog(phone, 'Close');
  await isOnTop(phone, { name: 'schedulePricing' });
  // The token is what follows the prefix in the page's fragment, hyphen included: #card-12-34
  // gives 12-34.
  assert.partialDeepStrictEqual(await bodiesSentTo(phone, 'api/payment'), [{ token: '12-34' }]);
});
