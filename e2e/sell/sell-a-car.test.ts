/*
 * Follows a seller from the description of a car to a paid inspection, and covers the ways in
 * which the lead can be turned down or fail. The signed-in journeys begin with a buyer's stored
 * session, while the others meet the sign-in after Continue and pass it there. The lead is sent
 * before the fees are shown, so what happens to it decides whether the seller sees the fees, a
 * refusal, an alert or the update prompt.
 */
import assert from 'node:assert/strict';
import { eventNames, eventsNamed, isOnTop, isTold, tapInDialog } from '../support/app.ts';
import { asBuyer } from '../support/buyer.ts';
import { OOPS } from '../support/failures.ts';
import { bodiesSentTo, NEWCOMER, passGate } from '../support/gate.ts';
import { journey } from '../support/journey.ts';
import type { Phone } from '../support/phone.ts';
import { book, describeCamry, payWith } from '../support/sell.ts';

const REFUSAL = 'We’re sorry, your request was not accepted';

/**
 * Stops on the last step of the wizard with nothing sent yet; the caller taps Continue when its
 * faults are in place.
 */
async function startSignedIn(phone: Phone, city?: string) {
  await phone.start({ stored: await asBuyer(phone) });
  await describeCamry(phone, city);
}

async function payAndReturn(phone: Phone) {
  await phone.tap('Continue to payment');
  await payWith(phone, 'accepted');
  // The day depends on when the journey runs, so only its shape is matched, as in "Mon March 3,
  // 2025", while the hour is fixed. \w takes Latin letters alone, so the Arabic journey expects
  // this sentence in English too.
  await phone.see(/^Your appointment for\s\w{3}\s\w+\s\d+,\s\d{4}\sat 9 am is confirmed!$/);
  await phone.tap(/^Go back to my portal$/);
  await isOnTop(phone, { name: 'SellerAdsList' });
}

journey(
  'a signed-in user describes a car, books its inspection, pays, and finds it among the ads',
  async (phone) => {
    await startSignedIn(phone);
    await phone.see('Toyota Camry 2020 in Dubai');
    await phone.tap('Continue');

    await phone.see('AED 399 + VAT');
    assert.partialDeepStrictEqual(await bodiesSentTo(phone, 'sell-lead'), [
      {
        make: 'Toyota',
        model: 'Camry',
        year: 2020,
        isOlder: false,
        gccSpecs: 1,
        bodyType: 'sedan',
        trim: 'SE',
        city: 'Dubai',
        mileage_metric: 'km',
        phone: '500000101',
      },
    ]);
    // deepEqual compares the order as well, so the steps must be logged as they were taken, with
    // the lead before the phone.
    assert.deepEqual(
      (await eventNames(phone)).filter((name) => /^Sell_\w+_Submitted$/.test(name)),
      ['Make', 'Model', 'Year', 'Trim', 'City', 'Price', 'Lead', 'Phone'].map(
        (step) => `Sell_${step}_Submitted`,
      ),
    );
    assert.ok(await phone.stored('LAST_SENT_SELL_ABANDONMENT'));

    await book(phone);
    // The fee of 399 with 5 % VAT: 399 × 1.05 = 418.95. The payment request must carry the same
    // sum.
    await phone.see('AED 418.95');
    await phone.see('Layla Haddad');
    await payAndReturn(phone);
    await phone.see(/Toyota Camry/);
    await phone.see('Awaiting car inspection');
    assert.partialDeepStrictEqual(await bodiesSentTo(phone, 'api/payment'), [{ price: 418.95 }]);
    assert.deepEqual(await eventsNamed(phone, 'ADMIN_FEE_PAID'), []);
  },
);

journey('a newcomer does the same through the sign-in, in Arabic', { edition: 'ksa' }, async (phone) => {
  await phone.start({ language: 'ar' });
  await describeCamry(phone, 'Riyadh');
  await phone.tap('Continue');
  await passGate(phone, 'ar');

  // 399 with 15 % on top is 458.85, so this edition's tax has to be in the button already.
  await phone.role('button', 'Schedule & Pay SAR 458.85').waitFor();
  assert.partialDeepStrictEqual(await bodiesSentTo(phone, 'sell-lead'), [{ model: 'Camry', ...NEWCOMER }]);
  // The partial comparison above would let further bodies pass, so the count is what shows that
  // the sign-in did not send the lead twice.
  assert.equal((await bodiesSentTo(phone, 'sell-lead')).length, 1);
  await book(phone, 'العليا');
  await phone.see('Al Olaya');
  await payAndReturn(phone);
  await phone.see(/كامري/);
});

journey('under the fees of a new ad lie its portal and the list of ads', async (phone) => {
  await phone.start();
  await describeCamry(phone);
  await phone.tap('Continue');
  await passGate(phone);

  await phone.see('Fees breakdown');
  await phone.tap('Go back');
  // The first step back uses the app's button and the second the browser's history; both must lead
  // down the same stack.
  await isOnTop(phone, { name: 'BasePrePublishPortalScreen' });
  await phone.see(/^Schedule inspection & pay fee/);
  await phone.page.goBack();
  await isOnTop(phone, { name: 'SellerAdsList' });
  await phone.page.getByRole('tab', { name: 'Seller center', selected: true }).waitFor();
});

for (const isSignedIn of [true, false]) {
  journey(`a car in another city is refused, signed ${isSignedIn ? 'in' : 'out'}`, async (phone) => {
    await phone.start({ stored: isSignedIn ? await asBuyer(phone) : {} });
    await describeCamry(phone, 'Fujairah');
    await phone.tap('Continue');
    // Signed out, the refusal can be seen only after the sign-in; signed in, it follows Continue
    // directly.
    if (!isSignedIn) await passGate(phone);

    await phone.see(REFUSAL);
    await phone.see(/older than 2010 or driven more than 300k km \(186k miles\)/);
    await tapInDialog(phone, 'Go back');
    await isOnTop(phone, { name: 'HomeScreen' });
  });
}

journey('a lead that fails at the sign-in can be sent again from its step', async (phone) => {
  await phone.backend.fault({ path: 'sell-lead', status: 500, times: 2 });
  await phone.start();
  await describeCamry(phone);
  await phone.tap('Continue');
  await passGate(phone);

  await isTold(phone, OOPS);
  // No answer is given again: the wizard must have kept the car, so that Continue alone is enough
  // to reach the fees.
  await phone.tap('Continue');
  await phone.see('Fees breakdown');
});

journey('a failed lead gives the alert, and an app that is too old the update prompt', async (phone) => {
  await startSignedIn(phone);
  // Three kinds of failure: an error told in the body, a body that claims '200' but holds nothing
  // else, and a plain HTTP error. All must end in the same alert and leave Continue usable for the
  // next round.
  for (const fault of [{ body: { status: '500' } }, { body: { status: '200' } }, { status: 503 }]) {
    await phone.backend.fault({ path: 'sell-lead', times: 1, ...fault });
    await phone.tap('Continue');
    await isTold(phone, OOPS);
  }

  await phone.backend.fault({ path: 'sell-lead', status: 401, body: { app_update_required: true } });
  await phone.tap('Continue');
  await phone.role('button', 'Update App').waitFor();
  // count() does not wait, so it is read after the update button has appeared, when an alert would
  // have had its chance to show.
  assert.equal(await phone.text(OOPS).count(), 0);
});
