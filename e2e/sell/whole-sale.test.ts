/*
 * Runs one car through the whole sale in each edition: wizard, sign-in, payment, set-up,
 * inspection, ad details, publishing and a buyer's search. Each stage builds on what the one
 * before has left in the backend, so the order cannot be changed. The id of the car, read from a
 * recorded request, ties the seller's half to the buyer's.
 */
import assert from 'node:assert/strict';
import { isOnTop, seeTitle, tapInDialog } from '../support/app.ts';
import { bodiesSentTo, NEWCOMER, passGate } from '../support/gate.ts';
import { journey } from '../support/journey.ts';
import { cards, openBuy } from '../support/list.ts';
import { findCar } from '../support/market.ts';
import { addPhotos } from '../support/photos.ts';
import { book, describeCamry, payWith } from '../support/sell.ts';
import { tapAtRest } from '../support/tap.ts';

/**
 * City, inspection area and currency for each edition. The city is given in the wizard and must
 * show again on the car's page at the end.
 */
const sales = { uae: ['Dubai', 'Al Barsha', /AED/], ksa: ['Jeddah', 'Al Hamra', /SAR/] } as const;

for (const edition of ['uae', 'ksa'] as const) {
  journey(
    `a newcomer's car goes the whole way, from the wizard to a buyer's list (${edition})`,
    { edition },
    async (phone) => {
      const [city, area, currency] = sales[edition];
      await phone.start();
      await describeCamry(phone, city);
      await phone.tap('Continue');
      await passGate(phone);
      await book(phone, area);
      await phone.tap('Continue to payment');
      await payWith(phone, 'accepted');
      await phone.tap(/^Go back to my portal$/);
      await phone.see('Awaiting car inspection');

      // The list of ads does not open this portal.
      const [load] = await phone.backend.requests('pre-publishing-portal');
      // The id is taken from the query with which the app loaded the portal, as the journey needs
      // it to open that route, to report the inspection and to search.
      const carId = Number(load?.query.id);
      await phone.openRoute('BasePrePublishPortalScreen', { carId });
      await phone.tap('Complete your set-up');
      assert.equal(await phone.role('textbox', 'Name').inputValue(), NEWCOMER.name);
      await phone.tap('Account password');
      // Without exact, getByLabel also takes labels that merely contain the text.
      for (const field of ['New password', 'Retype password'])
        await phone.page.getByLabel(field, { exact: true }).fill('first1');
      // The inspection brings no photos, so the two that the seller adds below are needed.
      await phone.backend.control('inspections', { carId, photos: false });
      await phone.tap('Finish');
      await phone.see('4 steps completed');

      await phone.tap('Review your ad');
      await addPhotos(phone, 2);
      for (const next of ['Service history', 'Service contract', 'Availability']) await phone.tap(next);
      await phone.tap('4 pm - 7 pm', 'checkbox');
      await phone.tap('Loan & insurance');
      await seeTitle(phone, 'Loan & insurance details');
      // The test-drive step has to be saved before going back, or the count below could miss its
      // request.
      await phone.backend.settled();

      // What is saved need not be changed to pass it again.
      await phone.tap('Go back');
      await phone.tap('Loan & insurance');
      await phone.tap('No', 'radio');
      // The step was passed twice but may be sent once, since nothing in it changed the second
      // time.
      assert.equal((await bodiesSentTo(phone, 'update-test-drive')).length, 1);
      await phone.tap('Warranty');
      await phone.tap('Review & Publish ad');
      await phone.tap('Publish ad on Rovendix');
      await tapInDialog(phone, 'Yes');
      await phone.tap('Go to my Seller Portal');
      await isOnTop(phone, { name: 'BaseSeller', params: { carId } });
      await phone.see('Get badges');

      // Makes sure that the market lists the ad before the seller's stored state is cleared and
      // the buyer searches.
      await findCar(phone, `carID=${carId}`);
      await phone.page.evaluate('localStorage.clear()');
      await openBuy(phone);
      await phone.tap('Search for make or model');
      await phone.role('searchbox').fill(String(carId));
      await phone.page.keyboard.press('Enter');
      // Both filters apply to the same card, so a Camry beside another car in the right currency
      // would not do.
      const found = cards(phone).filter({ hasText: /Camry/ }).filter({ hasText: currency });
      await tapAtRest(found.first());
      await phone.see(city);
    },
  );
}
