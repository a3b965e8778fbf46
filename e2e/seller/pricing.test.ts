/*
 * Tests the two sliders of the pricing section, advertising price and last price, and what follows
 * a save: messages, badge offers, and a return to the portal after a deep cut. Most journeys start
 * at 100,000 with steps of 500, change a price, save it, and then read the car back from the
 * market to see what buyers get. Refusals, lost replies and delays are placed before the save they
 * should hit. The helpers cut, listed and earnNegotiable carry the repeated steps.
 */
import assert from 'node:assert/strict';
import type { Route } from 'playwright-core';
import { demoAds } from '../../local-backend/selling/demo-ads.ts';
import { ArabicTranslations as ar } from '../../src/config/texts/arabic.ts';
import { eventNames, eventsNamed, isOnTop, isTold, tapInDialog } from '../support/app.ts';
import { centreOf } from '../support/boxes.ts';
import { OOPS } from '../support/failures.ts';
import { bodiesSentTo, EXPIRED } from '../support/gate.ts';
import { eventually, journey } from '../support/journey.ts';
import { findCar } from '../support/market.ts';
import type { Phone } from '../support/phone.ts';
import { BADGE, inPortal, LAST_PRICE, lower, openPricing, PRICE } from '../support/pricing.ts';
import { startInPortal } from '../support/seller.ts';

const UPDATE = 'Update Advertising Price';
const UPDATE_LAST = 'Update Last Price';
const UPDATED = 'Ad price has been updated';
const OFFER = 'You’ve qualified for a badge';
const ACTIVATE = 'Activate “Negotiable” badge';
const KEEP = 'Keep “Negotiable” badge';

/**
 * Moves the advertising price down by that many steps and returns the price reached, so a caller
 * can check its starting point and the step size at once.
 */
const cut = (phone: Phone, steps: number) => lower(phone, 'Advertising Price', steps);
/**
 * Reads the car as buyers find it, so it shows what was really saved and not what the slider
 * displays.
 */
const listed = (phone: Phone, kind: 'bargaining' | 'withBadges' = 'bargaining') =>
  findCar(phone, `carID=${demoAds.uae[kind]}`);

/**
 * Ends with the badge on offer but not yet activated. The check of 90,000 guards the premise:
 * another starting price could leave the ad short of the badge.
 */
async function earnNegotiable(phone: Phone) {
  await openPricing(phone);
  assert.equal(await lower(phone, 'Your last price', 4), 90_000);
  await phone.tap(UPDATE_LAST);
  await phone.see(OFFER);
}

journey(
  'a slight cut stays on the screen, a deep one returns to the portal, and buyers see both',
  async (phone) => {
    await openPricing(phone);
    assert.ok(await phone.role('button', UPDATE).isDisabled());
    assert.equal(await cut(phone, 4), 98_000);
    // 98,000 less the fee of 2,625.
    await phone.see(/success fee, you get: AED 95,375$/);
    await phone.tap(UPDATE);
    await phone.see(UPDATED);
    // Once the save is done, the slider's price equals the saved one and the button is disabled
    // again. That takes a moment, and isDisabled doesn't wait, hence the polling.
    await eventually(async () => assert.ok(await phone.role('button', UPDATE).isDisabled()));
    assert.partialDeepStrictEqual(await listed(phone), {
      salePrice: 98_000,
      oldPrice: 100_000,
      fair_deal: 1,
    });
    assert.partialDeepStrictEqual(await eventNames(phone), ['Price_Changed_Portal', 'Updated_Listing_Price']);

    // Ten more steps of 500 lead from 98,000 to 93,000. This cut closes the section, yet it brings
    // no price-dropped badge.
    await cut(phone, 10);
    await phone.tap(UPDATE);
    await inPortal(phone);
    assert.partialDeepStrictEqual(await listed(phone), { salePrice: 93_000, good_deal: 1, price_dropped: 0 });
  },
);

journey('an offer above the new price comes down to it, and can be accepted', async (phone) => {
  await openPricing(phone);
  // 26 steps of 500 are 13,000. An offer of 88,000 would now exceed the price, so it is shown as
  // 87,000.
  assert.equal(await cut(phone, 26), 87_000);
  await phone.tap(UPDATE);
  await inPortal(phone);
  await phone.tap(/^Offers received/);
  await phone.tap('Action: AED 87,000');
  await phone.tap('Accept offer');
  await phone.tap(/^Accept/);
  // Accepting also saves a last price; its request is awaited before the offer is looked for among
  // the others.
  await phone.backend.received(LAST_PRICE);
  await phone.seeNo('Accept offer');
  await phone.tap(/^Other offers/);
  await phone.see('You accepted the offer');
});

journey('a price is typed from the end of the slider on, and a large cut is asked about', async (phone) => {
  await openPricing(phone);
  const field = phone.role('textbox', 'Enter ad price');
  // The field for typing appears only when the slider stands at its end.
  assert.equal(await field.count(), 0);
  await phone.role('slider', 'Advertising Price').press('End');
  await phone.see(/^Looks like you're trying to increase the price/);

  await field.fill('');
  // The lower limit equals the fee, so a price has to leave the seller something. With an empty
  // field the pin of the car disappears as well.
  await phone.see('Your Advertising Price must be higher than AED 2,625');
  await phone.seeNo('Your car');
  assert.ok(await phone.role('button', UPDATE).isDisabled());
  // Arabic-Indic digits are turned into 60000. The next entry contains a comma and is ignored, so
  // the earlier value stays.
  await field.fill('٦٠٠٠٠');
  await field.fill('70,000');
  assert.equal(await field.inputValue(), '60000');

  await phone.tap(UPDATE);
  // Cancelling sends nothing: a single price reaches the backend below, although the question was
  // shown and logged twice.
  await tapInDialog(phone, 'Cancel');
  await phone.seeNo('Reduce Ad Price to AED 60,000?');
  await phone.tap(UPDATE);
  await tapInDialog(phone, 'Yes, Update');
  await inPortal(phone);
  assert.deepEqual(
    (await bodiesSentTo(phone, PRICE)).map(({ price }) => price),
    ['60000'],
  );
  assert.deepEqual(
    await eventsNamed(phone, 'Price_Prompt_Shown').then((all) => all.map(({ source }) => source)),
    ['advertising_price', 'advertising_price'],
  );
});

journey('a refused price says why under its slider, and a failed request keeps the price', async (phone) => {
  await openPricing(phone);
  // The shortened path matches the requests of both sliders, and two refusals give one to each.
  // The status is '200', so the refusal is known by the response text.
  await phone.backend.fault({
    path: 'seller-api/update-l',
    body: { status: '200', response: 'Not today.' },
    times: 2,
  });
  await cut(phone, 1);
  await phone.tap(UPDATE);
  await phone.see('Not today.');
  await cut(phone, 1);
  // Moving the slider clears the reason, as it was about the earlier price.
  await phone.seeNo('Not today.');

  await lower(phone, 'Your last price', 1);
  await phone.tap(UPDATE_LAST);
  await phone.see('Not today.');
  // The refused last price can't be sent again unchanged; another step down is needed first.
  assert.ok(await phone.role('button', UPDATE_LAST).isDisabled());
  await lower(phone, 'Your last price', 1);
  await phone.tap(UPDATE_LAST);
  await phone.see('Your Last price has been updated');

  await phone.backend.fault({ path: PRICE, status: 500, times: 1 });
  await phone.tap(UPDATE);
  await phone.see(OOPS);
  await tapInDialog(phone, 'OK');
  await phone.seeNo(OOPS);
  await phone.tap(UPDATE);
  await phone.see(UPDATED);
  // Two steps below 100,000. Neither the refusal nor the failed request moved the slider back.
  assert.equal((await listed(phone)).salePrice, 99_000);
});

journey('offline or with a session that has ended, a price is kept for another try', async (phone) => {
  await openPricing(phone);
  await cut(phone, 1);
  await phone.setOffline(true);
  await phone.tap(UPDATE);
  await phone.see('Connection error');
  // Any button will do, as the pattern fits every name that isn't empty.
  await tapInDialog(phone, /./);
  await phone.seeNo('Connection error');
  await phone.setOffline(false);
  await phone.see('AED 99,500');

  // Resetting the backend ends the session, so the same save now meets the message about an
  // expired sign-in. The price on the screen must outlast that too, while the market keeps
  // 100,000.
  await phone.backend.reset();
  await phone.tap(UPDATE);
  await phone.see(EXPIRED);
  await phone.see('AED 99,500');
  assert.equal((await listed(phone)).salePrice, 100_000);
});

journey('a low last price brings the negotiable badge, though a first reply is lost', async (phone) => {
  await earnNegotiable(phone);
  assert.partialDeepStrictEqual(await bodiesSentTo(phone, LAST_PRICE), [{ price: 90_000 }]);
  await phone.backend.fault({ path: BADGE, body: { status: '403', response: 'No.' }, times: 1 });
  await phone.tap(ACTIVATE);
  await phone.see('No.');
  await tapInDialog(phone, 'OK');
  await phone.seeNo('No.');
  // A refused activation must not be logged as a badge added.
  assert.deepEqual(await eventsNamed(phone, 'Badge_Added'), []);

  // The request is carried out by the backend and only its answer is dropped. To the app it looks
  // like a failure, although the badge is already on.
  const loseReply = async (request: Route) => {
    await request.fetch();
    await request.abort();
  };
  await phone.page.route('**/apply-badge*', loseReply, { times: 1 });
  await phone.tap(ACTIVATE);
  await isTold(phone, OOPS);
  await phone.backend.settled();

  // The badge is requested a second time from a backend that has already applied it, and this must
  // end in success, not in an error.
  await phone.tap(ACTIVATE);
  await phone.see('Badge applied successfully!');
  await inPortal(phone);
  assert.partialDeepStrictEqual(await eventsNamed(phone, 'Badge_Added'), [{ type: 'Negotiable' }]);
  assert.equal((await listed(phone)).negotiable, 1);
});

journey('an offer of the badge that is left waits in the portal', async (phone) => {
  await earnNegotiable(phone);
  // Leaving the offer doesn't use it up: the badge stays off and can still be had from its row in
  // the portal.
  await tapInDialog(phone, 'Go back');
  await inPortal(phone);
  await phone.seeNo(OFFER);
  assert.equal((await listed(phone)).negotiable, 0);
  await phone.tap(/^Negotiable/);
  await phone.see(OFFER);
});

journey('a cut renews the price-dropped badge, and asks whether the negotiable one stays', async (phone) => {
  await openPricing(phone, 'withBadges');
  await cut(phone, 1);
  await phone.tap(UPDATE);
  await phone.tap(KEEP);
  await phone.seeNo(KEEP);
  // Keeping the negotiable badge sends no request for it; only the price-dropped one is applied,
  // for seven days.
  assert.partialDeepStrictEqual(await bodiesSentTo(phone, BADGE), [{ type: 'price_dropped', days: 7 }]);
  // Lets the first cut finish completely, so that its requests don't mix with those of the second.
  await phone.backend.settled();

  await cut(phone, 1);
  await phone.tap(UPDATE);
  await phone.tap('Remove the badge');
  await phone.see('Badge has been removed');
  assert.partialDeepStrictEqual(await listed(phone, 'withBadges'), { negotiable: 0, price_dropped: 1 });
});

journey(
  'a cut that is answered after the screen was left shows in the portal, and closes nothing',
  async (phone) => {
    await openPricing(phone);
    await phone.backend.fault({ path: PRICE, delayMs: 2000 });
    // 14 steps of 500 lead to 93,000, a cut deep enough to close the section when it is answered.
    await cut(phone, 14);
    await phone.tap(UPDATE);
    // Leaves only after the request is on its way. The late answer must update the portal, but its
    // closing step must not take the portal away as well.
    await phone.backend.arrived(PRICE);
    await phone.page.goBack();
    await phone.seeNo(UPDATE);
    await phone.see(/93,000/);
    await phone.backend.settled();
    await inPortal(phone);
  },
);

journey('a seller-managed ad has no fee and no last price, however it is opened', async (phone) => {
  await startInPortal(phone, demoAds.uae.sellerManaged);
  await phone.see('Price trackers');
  // Opened without parameters, so the screen has to find out by itself that the ad is
  // seller-managed.
  await phone.openRoute('PricingComponentScreen');
  await phone.see(UPDATE);
  // Counts at once and without waiting, which is why the button is awaited first.
  assert.equal(await phone.text(/success fee|Your last price/i).count(), 0);
});

journey("the market's bands lead to the market page", async (phone) => {
  await openPricing(phone);
  await phone.tap(/^Expert opinion on market value/);
  await isOnTop(phone, {
    name: 'MarketPriceDetails',
    params: { carDetail: { carId: demoAds.uae.bargaining, hideImage: true } },
  });
  await phone.see('Your car');
});

journey('in Arabic a drag to the right lowers the price', { edition: 'ksa' }, async (phone) => {
  await startInPortal(phone, demoAds.ksa.bargaining, { edition: 'ksa', language: 'ar' });
  await phone.tap(new RegExp(`^${ar.set_car_price}`));
  const thumb = phone.role('slider', ar.advertising_price);
  // The pin must be drawn before its position can be measured.
  await phone.see(ar.ps_your_car);
  const pinAt = async () => (await centreOf(phone.page.getByTestId('price-pin'))).x;
  const [from, pinBefore] = [await centreOf(thumb), await pinAt()];
  // 80 pixels to the right. With the layout mirrored, this lowers the price, and the pin has to
  // move the same way as the thumb.
  await phone.swipe(from, { ...from, x: from.x + 80 }, { rests: true });

  assert.ok(Number(await thumb.getAttribute('aria-valuenow')) < 100_000);
  assert.ok((await pinAt()) > pinBefore);
});
