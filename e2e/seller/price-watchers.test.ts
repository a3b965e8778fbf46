/*
 * Follows a price cut made from the screen of buyers who watch the price. Choosing a watcher's
 * price or moving the slider sets the new price, and saving it can tell buyers, ask about a large
 * cut, and apply or remove badges. The journeys compare the requests in the order the backend got
 * them, because price and badges are saved separately.
 */
import assert from 'node:assert/strict';
import { demoAds } from '../../local-backend/selling/demo-ads.ts';
import { eventsNamed, goBack, isOnTop, seeTitle, tapInDialog } from '../support/app.ts';
import { WENT_WRONG } from '../support/failures.ts';
import { bodiesSentTo } from '../support/gate.ts';
import { journey } from '../support/journey.ts';
import { findCar } from '../support/market.ts';
import type { Phone } from '../support/phone.ts';
import { lower, openPricing } from '../support/pricing.ts';
import { startInPortal } from '../support/seller.ts';
import { holdTimer } from '../tour/in-page.ts';

const UPDATE = 'Update ad price & notify buyers';
const SAVE = 'update-listing-price';
const { bargaining, withBadges, sellerManaged } = demoAds.uae;

/**
 * Waits for the heading of the active watchers, so that the slider exists before a key is pressed
 * on it. It suits only ads that still have such watchers.
 */
async function openWatchers(phone: Phone, carId: number) {
  await startInPortal(phone, carId);
  await phone.tap(/^Price trackers/);
  await phone.see('Reduce ad price to notify these buyers');
}

journey(
  "from the stats to a watcher's price: a refusal keeps it, a save tells who was reached",
  async (phone) => {
    await startInPortal(phone, bargaining);
    await phone.tap(/^Ad stats/);
    await phone.see('5 offers received');
    await phone.tap('Take Action: 5 watching price');
    await seeTitle(phone, 'Price trackers (5)');
    // No price has been chosen yet, so there is nothing to save.
    assert.ok(await phone.role('button', UPDATE).isDisabled());

    // Three of the five watchers are reached at this price. The fee is 2,625, which leaves 97,500
    // − 2,625 = 94,875.
    await phone.tap(/^AED 97,500/);
    await phone.see('Great! Update Ad price to notify 3 buyers');
    await phone.see(/you get: AED 94,875$/);
    // A status of '200' alone is no success: with this response text the save counts as failed.
    // The chosen price survives, so the button can be tapped again without a new choice.
    await phone.backend.fault({ path: SAVE, body: { status: '200', response: 'No.' }, times: 1 });
    await phone.tap(UPDATE);
    await phone.see(WENT_WRONG);
    await phone.tap('OK');
    await phone.seeNo('OK');

    await phone.page.evaluate(holdTimer, 5000);
    await phone.tap(UPDATE);
    await phone.see('Great! 3 buyers have been notified about the change in your ad price.');
    assert.partialDeepStrictEqual(await eventsNamed(phone, 'Price_updated'), [
      { source: 'Price_Watchers', Buyers: 3 },
    ]);
    await goBack(phone);
    await isOnTop(phone, { name: 'BaseSeller' });
    await phone.see(/97,500/);
  },
);

journey('a cut waits for the price that is still being saved, and stands', async (phone) => {
  await openPricing(phone);
  // Four steps of 500 down from 100,000.
  assert.equal(await lower(phone, 'Advertising Price', 4), 98_000);
  await phone.backend.fault({ path: SAVE, delayMs: 4000, times: 1 });
  await phone.tap('Update Advertising Price');
  // The first save has reached the backend but stays unanswered for four seconds. The second cut
  // is made within that time from another screen.
  await phone.backend.arrived(SAVE);
  await goBack(phone);

  await phone.tap(/^Price trackers/);
  await phone.tap(/^AED 97,500/);
  await phone.tap(UPDATE);
  await phone.see('Ad price has been updated');
  await phone.see('Great! 3 buyers have been notified about the change in your ad price.');
  // One screen sends the price as a string and the other as a number, so both are converted before
  // comparing. The order matters: if 98,000 were saved last, it would undo the cut to 97,500.
  const prices = (await bodiesSentTo(phone, SAVE, 2)).map(({ price }) => Number(price));
  assert.deepEqual(prices, [98_000, 97_500]);
  assert.equal((await findCar(phone, `carID=${bargaining}`)).salePrice, 97_500);
});

journey('a large cut is confirmed, earns the price-dropped badge and closes the screen', async (phone) => {
  await openWatchers(phone, bargaining);
  // Home jumps to the lowest price of the slider, 50,000, half of the present one. A cut that
  // large has to be confirmed first.
  await phone.role('slider').press('Home');
  await phone.tap(UPDATE);
  await phone.see('Reduce Ad Price to AED 50,000?');
  await tapInDialog(phone, 'Yes, Update');

  assert.partialDeepStrictEqual(await bodiesSentTo(phone, SAVE), [{ price: 50_000 }]);
  // The screen closes by itself after the save; the badge request is checked once the portal is
  // back on top.
  await phone.page.waitForFunction('standIns.currentRoute().name === "BaseSeller"');
  assert.partialDeepStrictEqual(await bodiesSentTo(phone, 'apply-badge'), [
    { type: 'price_dropped', days: 7 },
  ]);
  await phone.tap(/^Price trackers/);
  // At 50,000 no watcher is still waiting for a lower price, so all have moved to the archive.
  await phone.see('Oops! You’re running empty on active price watchers.');
  await phone.see('Archived (6)');
});

journey('with the negotiable badge on, a cut asks whether it stays', async (phone) => {
  await openWatchers(phone, withBadges);
  await phone.role('slider').press('PageDown');
  await phone.tap(UPDATE);
  await phone.tap('Remove the badge');

  await isOnTop(phone, { name: 'BaseSeller' });
  // Both requests are needed: giving up the negotiable badge does not replace applying the
  // price-dropped one.
  assert.partialDeepStrictEqual(await bodiesSentTo(phone, 'remove-badge'), [{ type: 'negotiable' }]);
  assert.partialDeepStrictEqual(await bodiesSentTo(phone, 'apply-badge'), [{ type: 'price_dropped' }]);
});

journey('keeping the negotiable badge shows the price-dropped one, switched on', async (phone) => {
  await startInPortal(phone, bargaining);
  // The ad starts without the negotiable badge. Accepting 88,000 as the last price earns it, which
  // sets up the question asked by the later cut.
  await phone.tap(/^Offers received/);
  await phone.tap('Action: AED 88,000');
  await phone.tap('Accept offer');
  await phone.tap('Accept & Update Last Price');
  await phone.tap('Activate “Negotiable” badge');
  await phone.seeNo('You’ve qualified for a badge');
  await goBack(phone);

  await phone.tap(/^Price trackers/);
  await phone.tap(/^AED 95,000/);
  await phone.tap(UPDATE);
  await phone.tap('Keep “Negotiable” badge');
  await phone.see('Awesome, your badge is active');
  // Keeping the badge sends nothing for it; the two entries are its activation earlier and the new
  // price-dropped one.
  const applied = (await bodiesSentTo(phone, 'apply-badge', 2)).map(({ type }) => type);
  assert.deepEqual(applied, ['negotiable', 'price_dropped']);
  await tapInDialog(phone, 'Go back');
  await isOnTop(phone, { name: 'BaseSeller' });
});

journey('a seller-managed ad counts its numbers’ views, and names no fee', async (phone) => {
  await startInPortal(phone, sellerManaged);
  await phone.tap(/^Ad stats/);
  await phone.see(/^\d+ viewed WhatsApp number$/);
  await phone.seeNo(/offers received$/);
  await phone.tap(/^Take Action/);
  // Awaited first, so that the missing fee is judged on a loaded screen.
  await phone.see('Any price drop');
  await phone.seeNo(/success fee/);
});
