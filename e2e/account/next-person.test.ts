/*
 * Checks which traces of one person remain on a phone when the next one uses it. A logout must
 * clear favourites, offers, filters, questions and finance answers but keep saved searches, while
 * a guest's work must survive signing in. The journeys first leave such traces through storage and
 * the screens, then change the user, and look at the same screens again. Some replies are held
 * back on purpose, so that they land after the user has changed.
 */
import assert from 'node:assert/strict';
import { demoAccounts } from '../../local-backend/demo-accounts.ts';
import { demoCars } from '../../local-backend/demo-cars.ts';
import { goBack, isOnTop, tapInDialog } from '../support/app.ts';
import { asBuyer, questionnaireGave, storedFavourites } from '../support/buyer.ts';
import { passGate } from '../support/gate.ts';
import { eventually, journey } from '../support/journey.ts';
import { followLink, openBuy } from '../support/list.ts';
import { openCar } from '../support/market.ts';
import type { Phone } from '../support/phone.ts';

const CAR = `carID=${demoCars.uae.inspected}`;
const QUESTION = 'Can I afford it with a salary of 5,000?';

/**
 * Leaves a question in the assistant and returns to the car's page. It waits for the question to
 * show up before going back, since leaving earlier could mean that nothing was recorded.
 */
async function askAssistant(phone: Phone) {
  await openCar(phone, CAR);
  await phone.tap('Ask a question');
  await phone.role('textbox', 'Type your question here').fill(QUESTION);
  await phone.tap('Send');
  await phone.see(QUESTION);
  await goBack(phone);
  await isOnTop(phone, { name: 'CarDetail' });
}

/**
 * Polls, because the switch may turn on only after the backend has confirmed the search.
 */
const isSearchSaved = (phone: Phone) =>
  eventually(async () => assert.ok(await phone.role('switch', 'Save search').isChecked()));

journey('after a logout the phone knows nothing of its last user but the saved searches', async (phone) => {
  // Placed in storage as an earlier offer on the car that CAR opens. Its price of 19_500 comes
  // back on screen as "AED 19,500".
  const offer = {
    carID: demoCars.uae.inspected,
    inspectionID: 50_031,
    price: 19_500,
    name: 'Layla',
    phone: '500000101',
  };
  await openBuy(phone, {
    stored: {
      ...(await asBuyer(phone)),
      ...questionnaireGave(3500),
      kUserMakeAnOfferRecords: JSON.stringify([offer]),
    },
  });
  await followLink(phone, 'uae/used-cars/toyota');
  await phone.tap('Save search', 'switch');
  await isSearchSaved(phone);
  // The limit in this link is one of the traces: after the logout the monthly price must show its
  // full range again.
  await followLink(phone, 'uae/used-cars/kia?maxEMI=3.5');
  await askAssistant(phone);
  await phone.tap("I'm interested");
  await phone.see('You last offered AED 19,500');
  await phone.tap('Close');

  // Holds the reply for five seconds, so that it arrives when the user who made the offer has
  // already logged out. This offer is for another car than the stored one.
  await phone.backend.fault({ path: 'price-offers/create', delayMs: 5000, times: 1 });
  await openCar(phone, `carID=${demoCars.uae.sellerManaged}`, { subScreen: 'make-offer' });
  await phone.role('slider').press('ArrowDown');
  await phone.tap(/^Offer AED/);
  await phone.openRoute('UserProfile');
  await phone.tap('Log out');
  await tapInDialog(phone, 'Log out');
  await phone.see('You have successfully logged out');
  // The last offer is taken only now.
  await phone.backend.received('price-offers/create');
  await phone.backend.settled();
  // Read after the late reply, since that is the moment at which old data could be written back.
  assert.deepEqual(await storedFavourites(phone), []);

  await phone.tap('Home', 'tab');
  await phone.tap(/^Kia /);
  await phone.tap('Monthly price', 'checkbox');
  await phone.see('AED 0-10k+/mo');
  await followLink(phone, 'uae/used-cars/toyota');
  // Saved searches are the exception and outlive the logout.
  await isSearchSaved(phone);
  await openCar(phone, CAR);
  await phone.tap("I'm interested");
  await phone.see('Make an offer');
  assert.equal(await phone.text(/^You last offered/).count(), 0);
  await phone.tap('Close');
  await phone.tap('Ask a question');
  // The assistant has to be open before the question is counted, or zero would be found on a
  // screen that has not loaded.
  await phone.role('textbox', 'Type your question here').waitFor();
  assert.equal(await phone.text(QUESTION).count(), 0);
  assert.equal(await phone.stored('FINANCE_ELIGIBILTY_DATA'), null);
});

// Each row gives the journey's name, the backend path, the screen, its button and the confirming
// answer, so that both ways of ending an account's session run through the same steps.
for (const [name, path, route, button, answer] of [
  ['log-out', 'user/logout', 'UserProfile', 'Log out', 'Log out'],
  ['deletion', 'account-deletion', 'DeleteAccountScreen', 'Yes, delete my account', 'Yes, Delete'],
] as const) {
  journey(`a ${name} that ends late leaves the phone to whoever has signed in since`, async (phone) => {
    const { seller } = demoAccounts.uae;
    const next = Promise.withResolvers<void>();
    // The backend handles the request at once, but the app gets the answer only when "next" is
    // resolved. That leaves time for someone else to sign in.
    await phone.page.route(`**/${path}*`, async (request) => {
      const response = await request.fetch();
      await next.promise;
      await request.fulfill({ response });
    });
    await phone.start({ stored: await asBuyer(phone) });
    await phone.role('button', 'My Profile').waitFor();
    await phone.openRoute(route);
    await phone.tap(button);
    await tapInDialog(phone, answer);
    await phone.backend.received(path);

    // The seller signs in by link, which needs no screen of the gate while the buyer's request is
    // still pending.
    const { url } = await phone.backend.control<{ url: string }>('magic-links', { phone: seller.phone });
    await phone.page.evaluate((link) => window.postMessage({ link }), url);
    await isOnTop(phone, { name: 'SellerAdsList' });
    next.resolve();
    // The right outcome is that nothing happens, and nothing on screen announces that. The pause
    // gives a wrong clean-up or message time to appear.
    await phone.page.waitForTimeout(1000);
    await phone.backend.settled();
    assert.equal(await phone.stored('userId'), seller.id);
    assert.equal(await phone.text(/Account Deleted|logged out/).count(), 0);
  });
}

journey('what a guest did is still there after the sign-in', async (phone) => {
  // There is no token among the stored values, so the app starts as a guest who has already
  // answered the questionnaire.
  await phone.start({ stored: questionnaireGave(2500) });
  await askAssistant(phone);
  await phone.openRoute('LoginScreen');
  await passGate(phone);
  // After the sign-in the guest is back on the car's page, not on Home.
  await isOnTop(phone, { name: 'CarDetail' });

  await phone.tap('Ask a question');
  await phone.see(QUESTION);
  assert.ok(await phone.stored('FINANCE_ELIGIBILTY_DATA'));
});
