/*
 * Drives the steps between a draft ad and a live one, and checks the outcome from both the
 * seller's screens and the buyers' market. Each journey puts a car into a known draft state, acts
 * through the phone, and then compares what is shown with the requests that the local backend has
 * recorded. The backend keeps its state for the length of a journey, so faults and inspections
 * have to be set just before the tap they are meant for. Several journeys depend on one request
 * still being under way when the next tap comes.
 */
import assert from 'node:assert/strict';
import { demoAds } from '../../local-backend/selling/demo-ads.ts';
import { goBack, isOnTop, isTold, tapInDialog } from '../support/app.ts';
import { startInDraft } from '../support/draft.ts';
import { bodiesSentTo } from '../support/gate.ts';
import { eventually, journey } from '../support/journey.ts';
import { cards, openBuy } from '../support/list.ts';
import { findCar, findCars } from '../support/market.ts';
import type { Phone } from '../support/phone.ts';
import { addPhotos } from '../support/photos.ts';
import { describeCamry } from '../support/sell.ts';

const PUBLISH = 'Publish ad on Rovendix';
const QUESTION = 'Have you confirmed that the ad is accurate?';

/**
 * Returns once the question has gone, whatever became of the request. The caller has to check the
 * outcome itself, be it the live screen, an alert or the absence of a request.
 */
async function publish(phone: Phone, answer = 'Yes') {
  await phone.tap(PUBLISH);
  await tapInDialog(phone, answer);
  await phone.seeNo(QUESTION);
}

/**
 * The rest tuple borrows the type of the draft state from startInDraft, so a new state there is
 * accepted here too. The options object stays optional.
 */
async function startInReview(phone: Phone, ...start: [Parameters<typeof startInDraft>[1], object?]) {
  const carId = await startInDraft(phone, ...start);
  await phone.openRoute('ReviewAndPublishAdScreen');
  return carId;
}

journey(
  "an inspected car goes through its steps, is published, and a buyer finds it with the seller's photos",
  async (phone) => {
    // The type that an earlier visit has left must not send the steps to that car.
    const stored = { LAST_OPENED_CAR_INFO: `${demoAds.uae.bargaining},published` };
    const carId = await startInDraft(phone, 'inspected', { stored });
    // The market must not list the car yet, or finding it at the end would prove nothing about
    // publishing.
    assert.deepEqual(await findCars(phone, `carID=${carId}`, 1), []);

    await phone.tap('Review your ad');
    await addPhotos(phone, 2);
    for (const next of ['Service history', 'Service contract', 'Availability']) await phone.tap(next);
    await phone.tap('4 pm - 7 pm', 'checkbox');
    await phone.tap('Loan & insurance');
    await phone.tap('No', 'radio');
    await phone.tap('Warranty');
    await isOnTop(phone, { name: 'ManufacturerWarrantyScreen' });
    await phone.tap('No', 'radio');
    await phone.tap('Review & Publish ad');

    await publish(phone);
    await phone.see(/^Your ad is now live/);
    await phone.page.goBack();
    await phone.tap('Go to my Seller Portal');
    await isOnTop(phone, { name: 'BaseSeller', params: { carId } });
    await phone.see('Get badges');
    // The value seeded at the start named another car, so this shows that publishing has replaced
    // both the id and what follows it.
    assert.equal(await phone.stored('LAST_OPENED_CAR_INFO'), `${carId},published`);
    assert.equal(await phone.stored('userDefaultsIsPrePublishPortalLogin'), null);
    await goBack(phone);
    await isOnTop(phone, { name: 'SellerAdsList' });

    // The picture names come from the request that linked them, so the buyer's list is compared
    // with what this seller sent. The default object keeps the destructuring from throwing when
    // there is no body.
    const [{ images } = {}] = await bodiesSentTo(phone, 'link-pics');
    // Drops what the seller's visit has stored, so the search below starts without it.
    await phone.page.evaluate('localStorage.clear()');
    await openBuy(phone);
    await phone.tap('Search for make or model');
    await phone.role('searchbox').fill(String(carId));
    await phone.page.keyboard.press('Enter');
    const photo = cards(phone)
      .locator(`img[src*="${(images as string[])[0]}"]`)
      .first();
    // An img element can be on the page with a broken source. naturalWidth stays 0 until the
    // picture has loaded, hence the repeated check for a width above 0.
    await eventually(async () =>
      assert.ok(await photo.evaluate((image: HTMLImageElement) => image.naturalWidth)),
    );
  },
);

journey(
  'a refusal and a failure leave the ad unpublished, and the seller free to try again',
  { edition: 'ksa' },
  async (phone) => {
    const carId = await startInReview(phone, 'paid', { edition: 'ksa' });
    await publish(phone, 'No');
    assert.deepEqual(await phone.backend.requests('publish-car'), []);

    await publish(phone);
    await isTold(phone, 'Your ad can be published once the car has been inspected.');
    // Comes after the refused attempt, which needs a car that has not been inspected. From here on
    // just the single 500 stands in the way, and the attempt after it must succeed.
    await phone.backend.control('inspections', { carId });
    await phone.backend.fault({ path: 'publish-car', status: 500, times: 1 });
    await publish(phone);
    await isTold(phone, /^Oops/);

    await publish(phone);
    await phone.see(/^Your ad is now live/);
    await findCar(phone, `carID=${carId}`);
  },
);

journey('an ad goes live with the price that was just set, or not at all', async (phone) => {
  const carId = await startInReview(phone, 'verified');
  await phone.tap('Pricing');
  const price = phone.role('slider', 'Advertising Price');
  await price.press('ArrowDown');
  const lowered = Number(await price.getAttribute('aria-valuenow'));
  // Three seconds leave time to confirm publishing while the price update is still unanswered.
  // Each use lasts for one request, so the second round starts without the first fault.
  const slow = { path: 'update-pre-publishing-ad', delayMs: 3000, times: 1 };

  await phone.backend.fault({ ...slow, status: 500 });
  await phone.tap('Update Advertising Price');
  await publish(phone);
  await isTold(phone, /^Oops/);
  // The failed price update must hold back publishing altogether: an ad that went live here would
  // carry the old price.
  assert.deepEqual(await phone.backend.requests('publish-car'), []);

  // The same overlap without the 500. The slider has not been moved since, so the price found in
  // the market must equal the value read before the first attempt.
  await phone.backend.fault(slow);
  await phone.tap('Update Advertising Price');
  await publish(phone);
  await phone.see(/^Your ad is now live/);
  assert.equal((await findCar(phone, `carID=${carId}`)).salePrice, lowered);
});

journey('the portal of a new ad stays open when another one goes live', async (phone) => {
  await startInReview(phone, 'verified');
  // Holds the publish request in the browser until the journey resolves it. Unlike a fixed delay,
  // this lets the second ad be described in full, however long that takes.
  const reply = Promise.withResolvers<void>();
  await phone.page.route('**/publish-car*', async (request) => {
    await reply.promise;
    await request.continue();
  });
  await publish(phone);
  await describeCamry(phone);
  await phone.tap('Continue');
  await isOnTop(phone, { name: 'schedulePricing' });
  // Released while the second ad is on top, so the news of the first one arrives over a screen
  // that belongs to another car.
  reply.resolve();
  await phone.see('Your ad is now live');
  await phone.tap('Go back');
  await phone.see('Your ad progress');
  // A late answer could still change the screen, so the portal is checked after the backend has
  // come to rest.
  await phone.backend.settled();
  await isOnTop(phone, { name: 'BasePrePublishPortalScreen' });
});

journey(
  'in the review the price can only fall, and the last price says why it was refused',
  async (phone) => {
    await startInReview(phone, 'verified');
    await phone.tap('Pricing');
    const price = phone.role('slider', 'Advertising Price');
    const update = phone.role('button', 'Update Advertising Price');
    const before = Number(await price.getAttribute('aria-valuenow'));

    await price.press('ArrowUp');
    await phone.see(/^Looks like you are trying to increase/);
    assert.ok(await update.isDisabled());
    // One press up and three down must end 1,000 below the opening price, which the request then
    // carries as a string.
    for (let step = 0; step < 3; step++) await price.press('ArrowDown');
    await phone.tap('Update Advertising Price');
    assert.partialDeepStrictEqual(await bodiesSentTo(phone, 'update-pre-publishing-ad'), [
      { estimatedPrice: String(before - 1000), gcc: 1, bodyType: 'SUV', inspectionDone: true },
    ]);
    const last = phone.role('slider', 'Your last price');
    // The new advertising price becomes the upper end of the last price, and may take a moment to
    // get there.
    await eventually(async () =>
      assert.equal(await last.getAttribute('aria-valuemax'), String(before - 1000)),
    );
    assert.ok(await update.isDisabled());

    // The body says '200' and still refuses, so success cannot be read from that status; the
    // response text decides.
    const refusal = { status: '200', response: 'price greater than listing price.' };
    await phone.backend.fault({ path: 'update-last-price', body: refusal, times: 1 });
    await last.press('End');
    await phone.tap('Update Last Price');
    await isTold(phone, /^Oops/);
    await phone.see('Last price cannot be higher than advertising price.');

    await last.press('Home');
    await phone.see('Offers below AED 100,000 will be automatically rejected');
    await phone.tap('Update Last Price');
    await phone.see('Reduce Last Price to AED 100,000?');
    await tapInDialog(phone, 'Yes, Update');
    // The refused attempt is the first body, so the accepted one is at index 1.
    assert.partialDeepStrictEqual((await bodiesSentTo(phone, 'update-last-price', 2))[1], {
      price: '100000',
    });
  },
);
