/*
 * Checks the portal of a single ad: the rows it shows, the sections and web pages it leads to, and
 * how it closes when its record fails or its ad is gone. Journeys enter through the list, a link
 * or a notification, since each way in has to end at the right car. Replies are delayed or broken
 * on purpose, to fix which of two competing events comes first. The ads share one demo set, in
 * which each journey picks the ad whose state it needs.
 */
import assert from 'node:assert/strict';
import { demoCars } from '../../local-backend/demo-cars.ts';
import { demoAds } from '../../local-backend/selling/demo-ads.ts';
import { eventsNamed, isOnTop, isTold, noteCalls, tapInDialog } from '../support/app.ts';
import { OOPS, WENT_WRONG } from '../support/failures.ts';
import { EXPIRED, signInAgain } from '../support/gate.ts';
import { eventually, journey } from '../support/journey.ts';
import { findCar } from '../support/market.ts';
import { removeAd } from '../support/others.ts';
import type { Phone } from '../support/phone.ts';
import { startAsSeller, startInPortal, startOnAds } from '../support/seller.ts';
import { fill, press, seePage, TEST_CARD } from '../support/web-page.ts';

const RECORD = 'seller-api/login';
const GONE = 'This ad is no longer online';
const ads = demoAds.uae;

/**
 * A row's accessible name holds its title and its value, so one anchored pattern checks both. A
 * pattern that ends right after the title therefore demands a row without a value.
 */
const seeRow = (phone: Phone, name: RegExp) => phone.role('button', name).waitFor();

journey(
  'the portal counts its own car’s offers and trackers, and leads to the buyers’ page',
  async (phone) => {
    // Without the permission the page could not read back the link that Share copied.
    await phone.page.context().grantPermissions(['clipboard-read', 'clipboard-write']);
    await startOnAds(phone);
    await phone.tap(/Toyota Prado/);
    await seeRow(phone, /^Offers received 2\s+Active$/);
    await seeRow(phone, /^Price trackers 5$/);
    await seeRow(phone, /^Set car price Above the recommended price$/);

    await phone.tap('Share');
    await phone.see('Link copied');
    assert.match(
      await phone.page.evaluate(() => navigator.clipboard.readText()),
      /^Check out this car.*10001$/,
    );

    // Makes the car's page fail until the faults are cleared. The portal must stay usable after
    // the message, so the same tap works afterwards.
    await phone.backend.fault({ path: 'indexes', status: 400 });
    await phone.tap(/^Toyota Prado/);
    await phone.see('We couldn’t load this car’s details. Please try again.');
    await tapInDialog(phone, 'OK');
    await phone.backend.clearFaults();
    await phone.tap(/^Toyota Prado/);
    await isOnTop(phone, { name: 'CarDetail', params: { source: 'Seller_Portal' } });
    await phone.tap('Go back');
    await phone.see('Get badges');
    // Coming back from the car's page must not count as another view of the portal.
    assert.equal((await eventsNamed(phone, 'Portal_viewed')).length, 1);

    await phone.tap('Go back');
    // When the offers can't be counted, the row stays and shows no number, rather than a zero.
    await phone.backend.fault({ path: 'get-all-offers', status: 500 });
    await phone.tap(/Toyota Camry/);
    await seeRow(phone, /^Offers received$/);
  },
);

journey('an ad that is still being checked has no page to open or share, and says so', async (phone) => {
  await startOnAds(phone);
  await phone.tap(/Toyota Fortuner/);
  await phone.see('Get badges');
  await phone.tap(/^Toyota Fortuner/);
  await phone.see('Ad will go live soon');
  // Waits for the first message to go. Otherwise the check after Share could be met by the message
  // left from the earlier tap.
  await phone.seeNo('Ad will go live soon');
  await phone.tap('Share');
  await phone.see('Ad will go live soon');
  await isOnTop(phone, { name: 'BaseSeller' });
});

journey('a featured ad is bought, and the portal says until when', async (phone) => {
  await startInPortal(phone, ads.bargaining);
  await phone.tap('Feature ad');
  await seePage(phone, 'Feature your ad');
  await fill(phone, { 'Card number': TEST_CARD });
  await press(phone, /^Pay /);
  await seePage(phone, 'Your ad is featured');
  await phone.tap('Go back');

  // The date must be a three-letter month and two digits, as in 'Jan 05'.
  await phone.see(/^Your ad is featured till \w{3} \d\d$/);
  await phone.seeNo('Sell 4x faster');
  assert.partialDeepStrictEqual(await eventsNamed(phone, 'Feature_Ad_CTA_Tapped'), [{ carType: 'Vettora' }]);
});

journey('a featured ad whose payment lost its reply is not paid for again', async (phone) => {
  await startInPortal(phone, ads.bargaining);
  await phone.tap('Feature ad');
  await seePage(phone, 'Feature your ad');
  await phone.page.route(/feature-ad/, async (route) => {
    // The payment reaches the server, and only its answer is replaced by a 503. Redirects aren't
    // followed, so the page that confirms the payment is not requested here.
    await route.fetch({ maxRedirects: 0 });
    await route.fulfill({ status: 503 });
  });
  await fill(phone, { 'Card number': TEST_CARD });
  await press(phone, /^Pay /);
  await phone.see(WENT_WRONG);
  await phone.page.unrouteAll();

  // The first 'Try again' asks for the record and fails; the second gets it and finds the ad
  // featured. It leads to the portal and not to the card form, where the seller would pay twice.
  await phone.backend.fault({ path: RECORD, status: 503, times: 1 });
  await phone.tap('Try again');
  await phone.tap('Try again');
  await phone.see(/^Your ad is featured till/);
  await isOnTop(phone, { name: 'BaseSeller' });
});

journey('a seller-managed ad is edited on the site, and the portal follows', async (phone) => {
  await startInPortal(phone, ads.sellerManaged);
  // Seen first, because the rows below would also be missing from a portal that has not loaded.
  await phone.see('Sell hassle-free');
  for (const hidden of ['Offers received', 'Set test drive times', 'Negotiable', 'Call to renew']) {
    await phone.seeNo(hidden);
  }

  await phone.tap('Edit');
  // For this kind of ad Edit opens a page of the site instead of the app's own form. The portal
  // has to pick up the new mileage once that page is left.
  await seePage(phone, 'Edit your ad');
  await fill(phone, { 'Mileage (km)': '123000' });
  await press(phone, 'Save');
  await seePage(phone, 'Your ad is up to date');
  await phone.tap('Go back');
  await phone.see('123,000 km');
});

journey('a link opens its section, also for another car over an open portal', async (phone) => {
  await startAsSeller(phone);
  await phone.openRoute('SellerPortalBottom', {
    carId: String(ads.sellerManaged),
    subScreenName: 'featuredAd',
  });
  await phone.see('Get this by paying AED 399 + VAT.');
  // Starts before the tap so that the call is caught. The number is then polled for, as dialling
  // follows the tap with some delay.
  const dialled = await noteCalls(phone);
  await tapInDialog(phone, 'Schedule inspection');
  await eventually(async () => assert.match((await dialled()).join(), /^tel:\+971\d+$/));
  // The section was opened by the link, so no tap on the feature button may be logged.
  assert.deepEqual(await eventsNamed(phone, 'Feature_Ad_CTA_Tapped'), []);
  await phone.role('dialog').waitFor({ state: 'hidden' });

  // A different car while a portal is still open: the route must show the new car's pricing, not
  // the old car's portal.
  await phone.openRoute('BaseSeller', { carId: ads.bargaining, subScreenName: 'pricing' });
  await isOnTop(phone, { name: 'PricingComponentScreen', params: { isAutarko: false } });
});

journey('a notification opens its car, though a section opens by itself meanwhile', async (phone) => {
  await startAsSeller(phone);
  await phone.openRoute('BaseSeller', { carId: ads.bargaining, subScreenName: 'performance' });
  await phone.see('Get badges');
  // Four seconds keep the notification's car loading while the performance section opens. The two
  // checks below must pass in this order: first the section, then the car on top of it.
  await phone.backend.fault({ path: 'indexes', delayMs: 4000 });
  const message = { screenName: 'Detail', car: demoCars.uae.dealer };
  // The void makes the evaluation return at once; otherwise Playwright would wait for a promise
  // from the tap and could miss the section in between.
  await phone.page.evaluate(`void standIns.push.tap(${JSON.stringify(message)})`);
  await isOnTop(phone, { name: 'AdPerformanceComponentScreen' });
  await isOnTop(phone, { name: 'CarDetail' });
});

journey('two portals in two tabs each keep their own car, and no form changes the other’s', async (phone) => {
  await startInPortal(phone, ads.eligible);
  await phone.tap('Edit');
  await phone.tap('Increase');
  await phone.openRoute('HomeScreen');
  // No carId is given, while the first tab holds an unsaved edit of the Camry. Two offers are what
  // the Prado's portal counts, so the new portal did not take over the car being edited.
  await phone.openRoute('BaseSeller');
  await seeRow(phone, /^Offers received 2/);

  await phone.tap('Go back');
  await phone.tap('Seller center', 'tab');
  await isOnTop(phone, { name: 'BaseSeller' });
  await phone.see(/^Toyota Camry/);
});

journey(
  'a record that does not come leads back once; after a new sign-in a refused one comes',
  async (phone) => {
    await startOnAds(phone);
    // Three ways for a record to be missing: the request fails, it names no car, or it names one
    // without usable details. Only the second means that the ad is gone, so only that one says so.
    const replies = [
      [{ status: 500 }, WENT_WRONG],
      [{ body: { response: { cars: [] } } }, GONE],
      [{ body: { response: { cars: [{ id: 1 }] } } }, WENT_WRONG],
    ] as const;
    for (const [place, [reply, words]] of replies.entries()) {
      await phone.backend.fault({ path: RECORD, times: 1, ...reply });
      await phone.tap(/Toyota Prado/);
      // The list is already on top before the tap takes effect, so the check after this would pass
      // too early. Waiting for request 1, 2 and 3 in turn ties each check to its own reply.
      await phone.backend.received(RECORD, place + 1);
      await isOnTop(phone, { name: 'SellerAdsList' });
      // A car that could not be opened must not be remembered as the last one opened.
      assert.equal(await phone.stored('LAST_OPENED_CAR_INFO'), null);
      await phone.see(words);
    }

    await phone.backend.fault({ path: RECORD, body: { response: 'Invalid Credentials.' } });
    await phone.tap(/Toyota Prado/);
    await phone.see(EXPIRED);
    // Must come before the sign-in, as the portal asks for its record again by itself afterwards;
    // the car appears without another tap in the list.
    await phone.backend.clearFaults();
    await tapInDialog(phone, 'Login');
    await signInAgain(phone);
    await phone.see(/^Toyota Prado/);
  },
);

journey('a notification about an ad that has been removed says so, over the list of ads', async (phone) => {
  await startAsSeller(phone);
  await phone.openRoute('Notification', { type: 'SELLER' });
  const news = phone.role('button', /^You have a new offer/).first();
  // The notification must be on the screen before the ad is removed, so that the tap meets an
  // entry that has become outdated.
  await news.waitFor();
  await removeAd(phone, ads.bargaining);
  await news.tap();
  await phone.see(GONE);
  await isOnTop(phone, { name: 'SellerAdsList' });
});

journey('an open portal closes once its ad has been removed elsewhere, and says so', async (phone) => {
  await startOnAds(phone);
  await phone.tap(/Toyota Prado/);
  await phone.tap('Edit');
  await removeAd(phone, ads.bargaining);
  await phone.tap('Save changes');
  // Two messages follow each other: the refusal of the save, then the notice that the ad is gone,
  // over the list.
  await isTold(phone, 'This is not one of your cars.');
  await phone.see(GONE);
  await isOnTop(phone, { name: 'SellerAdsList' });

  await phone.tap(/Honda Accord/);
  await phone.tap(/^Set car price/);
  // One step is enough to enable the button. The removal is then discovered from a section lying
  // over the portal, and both have to close.
  await phone.role('slider', 'Advertising Price').press('ArrowDown');
  await removeAd(phone, ads.sellerManaged);
  await phone.tap('Update Advertising Price');
  await phone.see(GONE);
  await isOnTop(phone, { name: 'SellerAdsList' });
});

journey('the negotiable badge is taken off, for buyers too, and cannot be had again', async (phone) => {
  await startInPortal(phone, ads.withBadges);
  await phone.see('Today is this badge’s last day.');
  await phone.tap(/^Negotiable ON/);

  // A refusal without a reason brings the general message. The sheet stays open behind it, so the
  // second try taps the same button.
  await phone.backend.fault({ path: 'remove-badge', body: { status: '403' }, times: 1 });
  await tapInDialog(phone, 'Remove the badge');
  await phone.see(OOPS);
  await phone.tap('OK');
  // The badge is off, whatever becomes of the new record.
  await phone.backend.settled();
  await phone.backend.fault({ path: RECORD, delayMs: 60_000 });
  await phone.tap('Remove the badge');
  await phone.role('dialog').waitFor({ state: 'hidden' });
  // Counts without waiting, which is sound only because the sheet has already closed.
  assert.equal(await phone.text('Badge has been removed').count(), 0);

  await phone.tap(/^Negotiable OFF/);
  await phone.see('You have already used this badge. It can only be applied once.');
  assert.ok(!(await findCar(phone, `carID=${ads.withBadges}`)).negotiable);
});

journey('an earned badge is offered from its row', async (phone) => {
  await startInPortal(phone, ads.eligible);
  await phone.tap(/^Negotiable OFF/);
  // With the record held back, the ten days shown must come from the activation itself.
  await phone.backend.fault({ path: RECORD, delayMs: 60_000 });
  await tapInDialog(phone, /^Activate/);
  await phone.see('Badge is active for the next 10 days.');
  await phone.role('dialog').waitFor({ state: 'hidden' });

  // This row needs no Activate: the tap applies the badge, and 'Go back' merely leaves the sheet.
  await phone.tap(/^Price dropped OFF/);
  await tapInDialog(phone, 'Go back');
  await phone.see('Badge is active for the next 7 days.');
});
