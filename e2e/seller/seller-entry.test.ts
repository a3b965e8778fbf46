/*
 * Journeys through the Sell tab as a guest, a buyer and a seller meet it: the site's page in a
 * frame, or the native list of ads. Steps on the phone and steps inside the frame alternate, and
 * the local backend carries the state between them, so an ad begun on the site turns up in the
 * list once the tab is entered again. Faults set on the backend must precede the step that sends
 * the request. Request counts and stored values then show what the screen alone cannot.
 */
import assert from 'node:assert/strict';
import { demoAccounts } from '../../local-backend/demo-accounts.ts';
import { inspectionIdOf } from '../../local-backend/market/car.ts';
import { demoAds } from '../../local-backend/selling/demo-ads.ts';
import { eventsNamed, goBack, isOnTop, seeTitle, tapInDialog } from '../support/app.ts';
import { asBuyer } from '../support/buyer.ts';
import { WENT_WRONG } from '../support/failures.ts';
import { EXPIRED, signInAgain } from '../support/gate.ts';
import { eventually, journey } from '../support/journey.ts';
import type { Phone } from '../support/phone.ts';
import { startAsSeller, startOnAds } from '../support/seller.ts';
import { DECLINED_CARD, fill, frameOf, pageOf, press, seePage, TEST_CARD } from '../support/web-page.ts';

/**
 * Serves both to set faults and to count requests, so the expected totals below are loads of the
 * list, failed ones included.
 */
const MY_ADS = 'seller-api/my-ads';
const ads = demoAds.uae;

/**
 * A count is read at once, without waiting for the list to load, hence the repeated attempt.
 */
const countOf = (phone: Phone, text: string, count: number) =>
  eventually(async () => assert.equal(await phone.text(text).count(), count));

/**
 * Returns before the outcome is known; the card decides it, so callers wait for the page they
 * expect next.
 */
async function pay(phone: Phone, card: string) {
  await fill(phone, { 'Card number': card });
  await press(phone, /^Pay /);
}

/**
 * The list loads on a return to the tab, so another tab has to be visited first. The label depends
 * on who is signed in: after a sign-out it is "Sell", which the caller must pass.
 */
async function comeBackToSell(phone: Phone, tab = 'Seller center') {
  await phone.tap('Notifications', 'tab');
  await phone.tap(tab, 'tab');
}

journey(
  'a guest’s Sell tab shows the seller page, anew at each return',
  { edition: 'ksa' },
  async (phone) => {
    await phone.start({ language: 'ar' });
    await phone.tap('بيع', 'tab');
    await seePage(phone, 'بِع سيارتك دون عناء');
    assert.equal(
      frameOf(phone).url(),
      `${phone.backend.origin}saudi/used-car/sell?&apply_top_margin=true&platform=ANDROID&app_version=1.0.0`,
    );
    // Typed merely to leave a trace: if the old page were kept, the number would still be there
    // after the return.
    await fill(phone, { 'رقم الجوال': '501234567' });

    await phone.tap('شراء', 'tab');
    // Waiting until the frame is gone proves that leaving the tab drops the page, and keeps the
    // later lookup from finding the old one.
    await phone.page.locator('iframe').waitFor({ state: 'detached' });
    await phone.tap('بيع', 'tab');
    assert.equal(await pageOf(phone).getByLabel('رقم الجوال').inputValue(), '');
    // The tab has been entered twice by now, yet a single event is expected.
    assert.equal((await eventsNamed(phone, 'Sell_Webview_Opened')).length, 1);
  },
);

journey('a buyer asks for an inspection, is a seller from then on, and resumes the ad', async (phone) => {
  await phone.start({ stored: await asBuyer(phone) });
  await phone.tap('Sell', 'tab');
  await seePage(phone, `Welcome, ${demoAccounts.uae.buyer.firstName}`);
  await pageOf(phone).getByRole('link', { name: 'Sell a car' }).click();
  await pageOf(phone).getByLabel('Make and model').selectOption('Toyota Camry');
  await fill(phone, { 'Mileage (km)': '41000' });
  await press(phone, 'Request an inspection');
  await seePage(phone, 'We have your request');

  // The tab already bears the seller's label, though the buyer has not signed in again.
  await comeBackToSell(phone);
  await phone.see('41,000 km');
  await phone.seeNo('Live ads');
  await phone.tap('Resume Ad Creation');
  await pay(phone, TEST_CARD);
  await seePage(phone, 'Your inspection is booked');
  await press(phone, 'Back to the app');
  await phone.see('Awaiting car inspection');

  // An ad that still awaits its inspection answers a tap with a dialog instead of opening its
  // portal.
  await phone.tap(/Toyota Camry/);
  await phone.see(/^Once ad is live/);
  await tapInDialog(phone, 'Got it');
  await phone.seeNo(/^Once ad is live/);
});

journey('who becomes a seller on the page reaches the new ad with a tap on the tab', async (phone) => {
  await phone.start();
  await phone.tap('Sell', 'tab');
  await fill(phone, { 'Mobile number': '500000101' });
  await press(phone, 'Get started');
  await seePage(phone, 'Confirm your number');
  // The field takes the number without its country code, while the backend files the code under
  // the full one: 500000101 becomes 971500000101.
  await fill(phone, { 'One-time code': await phone.backend.codeFor('971500000101') });
  await press(phone, 'Confirm');
  await pageOf(phone).getByRole('link', { name: 'Sell a car' }).click();
  await fill(phone, { 'Mileage (km)': '41000' });
  await press(phone, 'Request an inspection');
  await seePage(phone, 'We have your request');

  // No detour by another tab here, unlike comeBackToSell: a tap on the tab already open must be
  // enough to swap the page for the list.
  await phone.tap('Seller center', 'tab');
  await phone.see('41,000 km');
});

journey('a seller-managed ad is finished on the site, and goes live', async (phone) => {
  await startOnAds(phone);
  // Until it is published the car is no button, which gives the tap on it further down its
  // meaning.
  assert.equal(await phone.role('button', /Hyundai Elantra/).count(), 0);
  await phone.tap('Continue Posting Ad');
  await seePage(phone, 'Finish your ad');
  // The closing ampersand ends the id, so a longer id that begins with the same digits does not
  // match.
  assert.match(
    frameOf(phone).url(),
    RegExp(`/create-ad\\?insp_id=${inspectionIdOf(ads.sellerManagedPaid)}&`),
  );
  await press(phone, 'Publish');
  await seePage(phone, 'Your ad is live');
  await phone.tap('Go back');

  await phone.seeNo('Continue Posting Ad');
  await phone.tap(/Hyundai Elantra/);
  await isOnTop(phone, {
    name: 'BaseSeller',
    params: { carId: ads.sellerManagedPaid, fromAdsListing: true },
  });
  assert.equal(await phone.stored('LAST_OPENED_CAR_INFO'), `${ads.sellerManagedPaid},published`);
});

journey('a failed list can be asked again, and a later failure keeps it', async (phone) => {
  // Fails the first load alone, so that "Try again" succeeds.
  await phone.backend.fault({ path: MY_ADS, status: 500, times: 1 });
  await startAsSeller(phone);
  await phone.tap('Seller center', 'tab');
  await phone.tap('Try again');
  await countOf(phone, 'Resume Ad Creation', 2);

  // Without a limit the fault holds for later requests too; the two ads seen afterwards can
  // therefore only be the ones loaded before.
  await phone.backend.fault({ path: MY_ADS, status: 500 });
  await comeBackToSell(phone);
  await phone.see(WENT_WRONG);
  await countOf(phone, 'Resume Ad Creation', 2);
  // The failed first load, the retry and the failed return make three.
  assert.equal((await phone.backend.requests(MY_ADS)).length, 3);
});

journey(
  'without a connection a portal that does not open is told once, and the list stays',
  async (phone) => {
    await startOnAds(phone);
    await phone.setOffline(true);
    await phone.tap(/Toyota Prado/);
    await tapInDialog(phone, 'Ok');
    await isOnTop(phone, { name: 'SellerAdsList' });
    // Gives a second dialog time to show up; without the pause a late one could slip past the
    // check at the end.
    await phone.page.waitForTimeout(1000);

    // This ad is not live, so its dialog opens even without a connection.
    await phone.tap(/Toyota RAV4/);
    await phone.see(/^Once ad is live/);
    await phone.seeNo('Connection error');
  },
);

journey(
  'a refused session signs the seller out over the list, which loads after a sign-in',
  async (phone) => {
    await startOnAds(phone);
    // The refusal stands in the body, which the app must read to notice it.
    await phone.backend.fault({ path: MY_ADS, body: { status: '401', response: 'Invalid Credentials.' } });
    await comeBackToSell(phone);
    await phone.see(EXPIRED);
    assert.equal(await phone.stored('userDefaultsToken'), null);
    await phone.see('Live ads');

    // Has to come before the sign-in, or the reload that follows it would be refused as well.
    await phone.backend.clearFaults();
    await tapInDialog(phone, 'Login');
    await signInAgain(phone);
    await isOnTop(phone, { name: 'SellerAdsList' });
    // One load at the start, one refused, one after the sign-in.
    await phone.backend.received(MY_ADS, 3);

    await phone.backend.fault({ path: MY_ADS, body: { status: '401', response: 'Invalid Credentials.' } });
    await comeBackToSell(phone);
    await tapInDialog(phone, 'Cancel');
    await comeBackToSell(phone, 'Sell');
    await seePage(phone, 'Sell your car without the hassle');
  },
);

journey('after a logout elsewhere the Sell tab shows no ads', async (phone) => {
  await startOnAds(phone);
  await phone.tap('Home', 'tab');
  await phone.openRoute('UserProfile');
  await phone.tap(/^Log ?out$/i);
  await tapInDialog(phone, /^Log ?out$/i);
  await phone.tap('Sell', 'tab');
  await seePage(phone, 'Sell your car without the hassle');
  // The one load dates from before the logout, so the guest's visit has asked for no ads.
  assert.equal((await phone.backend.requests(MY_ADS)).length, 1);
});

journey('a stored hand-over opens its car once, at the tab’s door or from the list', async (phone) => {
  const handOver = (car: number) => JSON.stringify({ car: String(car), subScreenName: '' });
  // Stored before the app starts: the first of the two ways in, where the list has not been opened
  // yet.
  await startAsSeller(phone, { stored: { notificationParams: handOver(ads.withBadges) } });
  await phone.tap('Seller center', 'tab');
  await phone.see(/Jeep Wrangler/);
  await isOnTop(phone, { name: 'BaseSeller', params: { carId: String(ads.withBadges) } });
  await goBack(phone);
  await phone.see('Live ads');
  // The entry is used up, so a further visit to the tab would not open the car again.
  assert.equal(await phone.stored('notificationParams'), null);

  await phone.tap('Notifications', 'tab');
  // The function runs inside the page and cannot see this scope, so the text is handed over as an
  // argument.
  await phone.page.evaluate(
    (text) => localStorage.setItem('notificationParams', text),
    handOver(ads.eligible),
  );
  await phone.tap('Seller center', 'tab');
  await isOnTop(phone, { name: 'BaseSeller', params: { carId: String(ads.eligible) } });
  await goBack(phone);
  await phone.see('Live ads');
  assert.equal(await phone.role('button', 'Go back').count(), 0);
});

journey('the featured-ad page tells its opener how it ended, once', async (phone) => {
  await startOnAds(phone);
  // Creates a global in the page, where the callback below can add to it and later reads can find
  // it.
  await phone.page.evaluate('outcomes = []');
  const openPage = async () => {
    await phone.page.evaluate(`standIns.navigation.navigate('FeaturedAdWebview', {
      inspectionId: ${inspectionIdOf(ads.bargaining)}, onGoBack: (outcome) => outcomes.push(outcome) })`);
    await seeTitle(phone, 'Feature ad');
    await seePage(phone, 'Feature your ad');
  };
  // Compares the whole list, so a callback that ran twice for one visit would fail here. Leaving
  // unpaid adds 0, a declined card -1 and a payment 1, which builds up [0, -1, 1].
  const hasReported = (outcomes: number[]) =>
    eventually(async () => assert.deepEqual(await phone.page.evaluate('outcomes'), outcomes));

  await openPage();
  await goBack(phone);
  await hasReported([0]);

  await openPage();
  await pay(phone, DECLINED_CARD);
  await seePage(phone, 'The payment was declined');
  await phone.tap('Go back');
  await hasReported([0, -1]);
  // The declined payment leaves the number of badges at one; the paid visit raises it to two.
  await countOf(phone, 'FEATURED', 1);

  await openPage();
  await pay(phone, TEST_CARD);
  await seePage(phone, 'Your ad is featured');
  await phone.tap('Go back');
  await hasReported([0, -1, 1]);
  await countOf(phone, 'FEATURED', 2);
});

journey(
  'the featured-ad page of a portal in another tab opens over the ads, which were not open yet',
  async (phone) => {
    // Starts without opening the list, so going back from the page has to bring up ads that were
    // not there before.
    await startAsSeller(phone);
    await phone.openRoute('BaseSeller', { carId: ads.bargaining });
    await phone.tap('Feature ad');
    await seePage(phone, 'Feature your ad');
    await phone.tap('Go back');
    await phone.see('Live ads');
  },
);
