/*
 * Walks a buyer and then a seller through their longest tasks while the backend varies how it
 * writes its values. Each journey switches the backend to loose answers before the app starts, so
 * the first screens are already built from them. The checks rest on what the user reads and, for
 * the badge, on the request the app sends back.
 */
import assert from 'node:assert/strict';
import { demoDeals } from '../../local-backend/deals/demo-deals.ts';
import { demoAds } from '../../local-backend/selling/demo-ads.ts';
import { isOnTop } from '../support/app.ts';
import { asBuyer } from '../support/buyer.ts';
import { chooseAction, withCommas } from '../support/car-page.ts';
import { journey } from '../support/journey.ts';
import { cards, openBuy } from '../support/list.ts';
import { openCar } from '../support/market.ts';
import { startOnAds } from '../support/seller.ts';

// The main roads, while the backend writes flags, numbers and empty values now this way, now that.

journey('a buyer finds a car, makes an offer and books a test drive from a loose backend', async (phone) => {
  const stored = await asBuyer(phone);
  await phone.backend.speakLoosely();
  await openBuy(phone, { stored });
  await cards(phone).first().tap();
  await isOnTop(phone, { name: 'CarDetail' });
  await phone.see('Track price');

  await openCar(phone, `carID=${demoDeals.uae.contested}`);
  await chooseAction(phone, 'Make an offer');
  // The slider is used only after the modal element has left the page.
  await phone.page.locator('[aria-modal]').waitFor({ state: 'detached' });
  await phone.role('slider').press('PageDown');
  // The amount is read back from the slider after the key press, so the test need not know its
  // step, and the same figure must appear on the button and in the confirmation.
  const offered = withCommas(Number(await phone.role('slider').getAttribute('aria-valuenow')));
  await phone.tap(`Offer AED ${offered}`);
  await phone.see(`You offered AED ${offered}`);

  await chooseAction(phone, 'Test drive the car');
  await phone.role('radio', /, /).first().tap();
  await phone
    .role('radio', /^\w{3} \d\d$/)
    .first()
    .tap();
  await phone
    .role('radio', /^\d+:\d\d/)
    .first()
    .tap();
  await phone.tap('Continue');
  await phone.tap('Submit request');
  await phone.see('We have received your test drive request');
});

journey('a seller answers an offer, changes the ad and earns a badge at a loose backend', async (phone) => {
  await phone.backend.speakLoosely();
  await startOnAds(phone);
  await phone.tap(/Toyota Prado/);
  await phone.tap(/^Offers received/);
  await phone.tap('Action: AED 84,000');
  await phone.tap('Dismiss offer');
  await phone.see('Your offer has been dismissed');
  await phone.tap('Go back');

  await phone.tap('Edit');
  await phone.tap('Increase');
  await phone.tap('Save changes');
  await phone.see('Ad details have been updated');

  await phone.tap(/^Negotiable/);
  await phone.tap('Update & get badge');
  await phone.see(/Negotiable/);
  const [badge] = await phone.backend.received('apply-badge');
  // The request must name the right badge and car, and Number accepts the id as text or as a
  // number.
  assert.equal(badge?.body.type, 'negotiable');
  assert.equal(await phone.text(/^Oops/).count(), 0);
  assert.equal(demoAds.uae.bargaining, Number(badge?.body.carId));
});
