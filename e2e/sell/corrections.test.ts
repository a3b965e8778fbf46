/*
 * Checks that the sell wizard holds on to the latest answers when replies come late, when the
 * seller goes back, and when the session ends. Delays keep a lead or an estimate pending while an
 * answer is changed, and the journeys then compare the route parameters with the bodies sent. The
 * order matters: a fault is set before the request it should delay, and the wait for its arrival
 * comes before the next action, so that the two really overlap.
 */
import assert from 'node:assert/strict';
import { goBack, isOnTop, tapInDialog } from '../support/app.ts';
import { asBuyer } from '../support/buyer.ts';
import { bodiesSentTo, EXPIRED, endSession, gateOf, NEWCOMER, signInAgain } from '../support/gate.ts';
import { eventually, journey } from '../support/journey.ts';
import type { Phone } from '../support/phone.ts';
import { answer, chooseSlot, describeCamry } from '../support/sell.ts';
import { tapAtRest } from '../support/tap.ts';

const slider = (phone: Phone, name: string) => phone.role('slider', name);

/**
 * Gives mileage and price in this fixed order, which the destructuring below relies on. The values
 * are attribute strings, so they compare directly with route parameters and request bodies.
 */
const readings = (phone: Phone) =>
  Promise.all(
    ['Mileage (approx)', 'Set your price'].map((name) => slider(phone, name).getAttribute('aria-valuenow')),
  );

journey('a city that is corrected while the lead is under way is the one that counts', async (phone) => {
  await phone.start({ stored: await asBuyer(phone) });
  await describeCamry(phone);

  await phone.backend.fault({ path: 'sell-lead', delayMs: 2000, times: 1 });
  await phone.tap('Continue');
  // Only a lead that has already reached the backend makes Back a correction under way; its answer
  // is still two seconds off.
  await phone.backend.arrived('sell-lead');
  await goBack(phone);
  // The answer to the abandoned lead is told, but it must not carry the seller on from the city
  // question.
  await phone.see('We’ve received your request');
  await isOnTop(phone, { name: 'SellFlow14' });

  await phone.backend.fault({ path: 'sell-lead', delayMs: 2000, times: 1 });
  await answer(phone, 'Abu Dhabi', 'Continue');
  await phone.backend.arrived('sell-lead', 2);
  // This time the city is changed before the second answer is in, so that answer belongs to a city
  // that no longer counts.
  await goBack(phone);
  await answer(phone, 'Sharjah', 'Continue');
  await isOnTop(phone, { name: 'schedulePricing', params: { sellLeadcarData: { city: 'Sharjah' } } });
  const cities = (await bodiesSentTo(phone, 'sell-lead', 3)).map(({ city }) => city);
  assert.deepEqual(cities, ['Dubai', 'Abu Dhabi', 'Sharjah']);
});

journey('a price outlives a slow estimate and a corrected city, but not another year', async (phone) => {
  await phone.start();
  await describeCamry(phone);
  // The first estimate came with the description of the car, so this delay hits the one that the
  // mileage change asks for. The price is moved while it is pending.
  await phone.backend.fault({ path: 'get-fair-value', delayMs: 1500, times: 1 });
  await slider(phone, 'Mileage (approx)').press('ArrowRight');
  await phone.backend.arrived('get-fair-value', 2);
  await slider(phone, 'Set your price').press('ArrowRight');
  const chosen = await readings(phone);
  await phone.backend.received('get-fair-value', 2);
  // The late estimate has to be fully handled before the comparison, otherwise the price would be
  // compared too early to notice an overwrite.
  await phone.backend.settled();
  assert.deepEqual(await readings(phone), chosen);

  await goBack(phone);
  await phone.tap('Sharjah');
  await slider(phone, 'Set your price').waitFor();
  assert.deepEqual(await readings(phone), chosen);

  // Four steps back lead to the year. Another year makes it a different car to value, so both
  // sliders must leave the earlier readings.
  for (let steps = 0; steps < 4; steps++) await goBack(phone);
  await phone.see('Select Year');
  await answer(phone, '2018', 'GCC', 'SE', 'Sharjah');
  await slider(phone, 'Set your price').waitFor();
  const [mileage, price] = await readings(phone);
  assert.ok(mileage !== chosen[0] && price !== chosen[1]);
});

journey('the price that the seller goes on with is the one of the ad', async (phone) => {
  await phone.start({ stored: await asBuyer(phone) });
  await describeCamry(phone);
  await slider(phone, 'Set your price').press('ArrowRight');
  await phone.backend.fault({ path: 'get-fair-value', delayMs: 1500, times: 1 });
  // The lead takes 3000 ms and the estimate 1500 ms, so the estimate comes in while the lead is
  // still pending and must change neither the lead nor the parameters of the next screen.
  await phone.backend.fault({ path: 'sell-lead', delayMs: 3000, times: 1 });
  await slider(phone, 'Mileage (approx)').press('ArrowRight');
  const [mileage, price] = await readings(phone);
  await phone.tap('Continue');
  await phone.backend.received('get-fair-value', 2);

  await isOnTop(phone, { name: 'schedulePricing', params: { sellLeadcarData: { mileage, price } } });
  assert.partialDeepStrictEqual(await bodiesSentTo(phone, 'sell-lead'), [{ mileage, price }]);
  // The partial comparison above would let a second lead pass, so the number of requests is
  // checked separately.
  assert.equal((await phone.backend.requests('sell-lead')).length, 1);
});

journey('a guest who returns from the code to correct an answer gets one ad', async (phone) => {
  await phone.start();
  await describeCamry(phone);
  await phone.tap('Continue');
  const gate = gateOf(phone);
  await gate.submitForm();
  await gate.codeField().waitFor();
  // Back from the code passes the sign-in form, then the price step, and ends at the city, one
  // screen at a time.
  for (const step of ['LoginScreen', 'SellFlow2', 'SellFlow14']) {
    await phone.tap('Go back');
    await isOnTop(phone, { name: step });
  }
  await answer(phone, 'Sharjah', 'Continue');
  assert.equal(await phone.role('textbox', 'Name').inputValue(), NEWCOMER.name);
  await phone.tap('Next');
  await gate.enterCode();
  await isOnTop(phone, { name: 'schedulePricing', params: { sellLeadcarData: { city: 'Sharjah' } } });

  await phone.tap(/^Schedule & Pay/);
  await chooseSlot(phone, 0, '9 am - 12 pm');
  await phone.tap('Select area');
  await tapAtRest(phone.text('Al Majaz'));
  await phone.tap('Go back');
  await phone.tap('Continue');
  // The area was chosen but the address step was left without saving; coming back through the
  // time, it must still be there.
  await phone.see('Al Majaz');
  await phone.tap('Go back');
  await phone.tap('Go back');

  await phone.tap('Go back');
  await phone.tap('Go back');
  await isOnTop(phone, { name: 'SellerAdsList' });
  // The city was corrected during sign-in, yet the list must show exactly one Camry. A second
  // entry would mean that both rounds had made an ad.
  await eventually(async () => assert.equal(await phone.text(/Toyota Camry/).count(), 1));

  // In another city the ad is the same, but the area is not.
  await describeCamry(phone);
  await phone.tap('Continue');
  await phone.tap(/^Schedule & Pay/);
  await chooseSlot(phone, 0, '9 am - 12 pm');
  await phone.see('Select area in Dubai');
  await phone.role('button', 'Select area').waitFor();
  assert.equal(await phone.text('Al Majaz').count(), 0);
});

journey('a session that ends while the lead is under way leaves the wizard as it is', async (phone) => {
  await phone.start({ stored: await asBuyer(phone) });
  await describeCamry(phone);
  const [typical] = await readings(phone);
  const expired = { status: 401, body: { status: 401 } };
  // The estimate fails after 1500 ms, while the lead needs 3000 ms. The session therefore ends on
  // screen first, and the lead's answer arrives behind the dialog.
  await phone.backend.fault({ path: 'get-fair-value', ...expired, delayMs: 1500, times: 1 });
  await phone.backend.fault({ path: 'sell-lead', delayMs: 3000, times: 1 });
  await slider(phone, 'Mileage (approx)').press('ArrowRight');
  await phone.tap('Continue');
  await phone.backend.arrived('sell-lead');
  await endSession(phone);
  await phone.role('dialog').getByText(EXPIRED).waitFor();
  await phone.backend.received('sell-lead');

  await tapInDialog(phone, 'Login');
  await signInAgain(phone);
  // After signing in the seller is still on the price step: the lead's answer did not move the
  // wizard on by itself.
  await isOnTop(phone, { name: 'SellFlow2' });
  await phone.tap('Continue');
  // One press of the right arrow adds 1000, so a reading of 90000 has to reach the next screen as
  // 91000, untouched by the new sign-in.
  const mileage = String(Number(typical) + 1000);
  await isOnTop(phone, { name: 'schedulePricing', params: { sellLeadcarData: { mileage } } });
});
