/*
 * Exercises the portal of an ad that is not published yet: its progress card, the saving of price
 * and choices, loading and giving way to other screens, and the video. Saves go through one path,
 * so the journeys count its requests in order and look at what each body carries along. The slider
 * shows the price being considered, which may differ from the saved one, and several checks rest
 * on that difference. Faults without a count stay in force for the rest of their journey.
 */
import assert from 'node:assert/strict';
import { helplines } from '../../local-backend/expected-settings.ts';
import { demoAds } from '../../local-backend/selling/demo-ads.ts';
import { eventsNamed, goBack, isOnTop, isTold, noteCalls, tapInDialog } from '../support/app.ts';
import { startInDraft, underCreation } from '../support/draft.ts';
import { WENT_WRONG } from '../support/failures.ts';
import { bodiesSentTo, EXPIRED } from '../support/gate.ts';
import { eventually, journey } from '../support/journey.ts';
import type { Phone } from '../support/phone.ts';
import { lower } from '../support/pricing.ts';
import { startOnAds } from '../support/seller.ts';

const PORTAL = 'BasePrePublishPortalScreen';
const LOAD = 'seller-api/pre-publishing-portal';
const SAVE = 'update-pre-publishing-ad';
const UPDATE = 'Update advertising price';
/**
 * One pattern for two places: the refusal of a rise appears in a dialog first and as an alert on
 * the portal afterwards.
 */
const RISE = /^Looks like you are trying to increase the price/;

const slider = (phone: Phone) => phone.role('slider', 'Advertising price');
/**
 * A slider without a current value would read as 0 here, since Number(null) is 0, so the portal
 * has to be loaded before this is called.
 */
const priceOf = async (phone: Phone) => Number(await slider(phone).getAttribute('aria-valuenow'));

journey('the progress card leads through the set-up, and opens the booking of its own car', async (phone) => {
  const carId = await startInDraft(phone, 'unbooked');
  await phone.see('20%');
  await phone.tap('Complete your set-up');
  await isOnTop(phone, { name: 'ProfileInfoSetup', params: { mode: 2, data: { name: 'Omar Nasser' } } });
  await phone.tap('Account password');
  for (const field of ['New password', 'Retype password'])
    await phone.page.getByLabel(field, { exact: true }).fill('first1');
  await phone.tap('Finish');
  await phone.see('2 steps completed');

  await phone.tap('Schedule Inspection');
  // The inspection id is derived from the car id: car 5 would get 40005. This ties the booking to
  // the portal's own car.
  const sellLeadcarData = { carId, city: 'Dubai', inspectionID: carId + 40_000 };
  await isOnTop(phone, { name: 'schedulePricing', params: { sellLeadcarData, adminFee: 399 } });
  await goBack(phone);

  // The calls have to be noted before the button is tapped, as the tap is what starts one.
  const calls = await noteCalls(phone);
  await phone.tap('Call helpline');
  await eventually(async () => assert.deepEqual(await calls(), [`tel:${helplines.uae.seller}`]));

  await phone.tap('Edit');
  // Edit scrolls to the details, so the position is read again until the heading's top lies
  // between 90 and 140 pixels. A heading that is not visible has no box and fails the attempt.
  await eventually(async () => {
    const heading = await phone.role('heading', 'Your ad details').boundingBox();
    assert.ok(heading && heading.y > 90 && heading.y < 140);
  });
});

journey(
  'a choice goes out with the saved price, and is undone when it is not saved',
  { edition: 'ksa' },
  async (phone) => {
    await startInDraft(phone, 'unbooked', { edition: 'ksa' });
    // The saved price is read before the slider moves. The step down is never submitted in this
    // journey, so the choices must go out with this price and not with the one on the slider.
    const estimatedPrice = String(await priceOf(phone));
    await slider(phone).press('ArrowDown');

    await phone.backend.fault({ path: SAVE, status: 500, times: 1 });
    await phone.tap('Non-GCC / Imported');
    await isTold(phone, /^Oops/);
    // The failed choice was undone, so the same option is there to be tapped again.
    await phone.tap('Non-GCC / Imported');
    await phone.see('Specification updated successfully!');
    await phone.tap('Coupe');
    await phone.see('Body type changed succesfully!');

    // The third body counts after the failed save and the repeated one: it must hold the body type
    // together with the specification saved just before.
    const sent = await bodiesSentTo(phone, SAVE, 3);
    assert.partialDeepStrictEqual(sent[2], {
      estimatedPrice,
      gcc: '0',
      bodyType: 'coupe',
      inspectionDone: 0,
    });
    await phone.backend.settled();
    await phone.see('Non-GCC / Imported');
    await phone.see('Riyadh');
    assert.equal(await phone.text(/click to update/).count(), 0);
    // Saving the choices must not reset the slider either: it still stands one step of 500 below
    // the saved price.
    assert.equal(await priceOf(phone), Number(estimatedPrice) - 500);
  },
);

journey('a price and the choices made around it all stand, though each is slow', async (phone) => {
  await startInDraft(phone, 'unbooked');
  // No count is given, so all three saves are slow, and each following choice is made while an
  // earlier one is pending.
  await phone.backend.fault({ path: SAVE, delayMs: 1500 });
  await phone.tap('GCC');
  const estimatedPrice = String(await lower(phone, 'Advertising price', 3));
  await phone.tap(UPDATE);
  // While its own price is being saved the slider is locked, but the body type can still be
  // chosen.
  assert.ok(await slider(phone).isDisabled());
  await phone.tap('Coupe');
  // Loads fail from here on, so a fresh load cannot supply the values that the last save has to
  // combine.
  await phone.backend.fault({ path: LOAD, status: 500 });
  await phone.see('Body type changed succesfully!');

  const sent = await bodiesSentTo(phone, SAVE, 3);
  // Each save repeats what was chosen before it: the price goes out with the specification, and
  // the body type with both. Otherwise a later save would take back an earlier one.
  assert.partialDeepStrictEqual(sent[1], { estimatedPrice, gcc: '1', bodyType: '' });
  assert.partialDeepStrictEqual(sent[2], { estimatedPrice, gcc: '1', bodyType: 'coupe' });
});

journey('a typed price has to be above the fee, and a large cut is confirmed', async (phone) => {
  await startInDraft(phone, 'paid');
  await slider(phone).press('End');
  const field = phone.role('textbox', 'Enter price');
  await field.fill('1000');
  await phone.see(/^Your Advertising Price must be higher than AED \d,\d{3}$/);
  assert.ok(await phone.role('button', UPDATE).isDisabled());

  // The fee on 30,000 is 600, and 5% VAT on that is 30, so 630 is deducted and 29,370 remains.
  await field.fill('30000');
  await phone.see('*After success fee of 2% + VAT, you get: AED 29,370');
  await phone.tap(UPDATE);
  await phone.see('Reduce Ad Price to AED 30,000?');
  // Nothing may be sent while the question is open. The save goes out only after the confirmation
  // in the dialog.
  assert.deepEqual(await phone.backend.requests(SAVE), []);
  assert.partialDeepStrictEqual(await eventsNamed(phone, 'Price_Prompt_Shown'), [
    { source: 'advertising_price_pre_publishing' },
  ]);
  await tapInDialog(phone, 'Yes, Update');
  await phone.see('Advertising price changed successfully!');
  assert.partialDeepStrictEqual(await bodiesSentTo(phone, SAVE), [
    { estimatedPrice: '30000', inspectionDone: 1 },
  ]);
});

journey('a refused rise is told as such, a dead session once; both keep the portal', async (phone) => {
  const carId = await startInDraft(phone, 'paid');
  await phone.backend.control('inspections', { carId, photos: false });
  await slider(phone).press('ArrowUp');
  await phone.tap(UPDATE);
  await phone.role('dialog').getByText(RISE).waitFor();
  await tapInDialog(phone, 'OK');
  // The dialog has to be gone first, so that the alert checked next is the one on the portal
  // itself.
  await phone.role('dialog').waitFor({ state: 'detached' });
  await phone.role('alert').getByText(RISE).waitFor();
  await isOnTop(phone, { name: PORTAL });

  await phone.backend.fault({ path: SAVE, body: { status: '401', response: 'Invalid Credentials.' } });
  await phone.tap(UPDATE);
  await phone.role('dialog').getByText(EXPIRED).waitFor();
  // The ended session may be told only once, so exactly one dialog is open, and the portal stays
  // beneath it.
  assert.equal(await phone.role('dialog').count(), 1);
  await isOnTop(phone, { name: PORTAL });
});

journey('the portal gives way to the list after a failed load, and opens again afterwards', async (phone) => {
  const carId = demoAds.uae.paid;
  await startOnAds(phone, { stored: { ...underCreation, LAST_OPENED_CAR_INFO: `${carId},pre` } });
  await phone.backend.fault({ path: LOAD, status: 500, times: 1 });
  // The screen name given to the portal has to be handed on to the list that replaces it.
  await phone.openRoute(PORTAL, { carId, screenName: 'sellflow' });
  await isOnTop(phone, { name: 'SellerAdsList', params: { screenName: 'sellflow' } });
  await phone.see(WENT_WRONG);
  // The failed load also removes the note of the car opened last, which was set at the start of
  // the journey.
  assert.equal(await phone.stored('LAST_OPENED_CAR_INFO'), null);

  // The id is passed as text this time, so the portal has to accept it both as a number and as a
  // string.
  await phone.openRoute(PORTAL, { carId: String(carId) });
  await phone.see('3 steps completed');
});

journey(
  "without an ad under creation on the device it gives way to the published ad's portal",
  async (phone) => {
    const carId = demoAds.uae.bargaining;
    // Started without the stored state that the journey above uses; the same kind of route then
    // ends at the portal for published ads, with the car id kept.
    await startOnAds(phone);
    await phone.openRoute(PORTAL, { carId });
    await isOnTop(phone, { name: 'BaseSeller', params: { carId } });
    await phone.see('Get badges');
  },
);

journey(
  'the video is fetched when played, pauses when left, plays on from there, and ends',
  async (phone) => {
    const { page } = phone;
    const fetched: string[] = [];
    // Listening starts before the portal opens, so that a video file requested during its loading
    // would be noticed too.
    page.on('request', (request) => fetched.push(request.url()));
    const video = () =>
      page
        .locator('video')
        .evaluate(({ paused, currentTime }: HTMLVideoElement) => ({ paused, currentTime }));
    const playsPast = (seconds: number) =>
      eventually(async () => assert.ok((await video()).currentTime > seconds));
    const setVisibility = (value: string) =>
      page.evaluate((state) => {
        // The property has to stay configurable, because it is defined twice, once as hidden and
        // once as visible, and the second call would throw otherwise.
        Object.defineProperty(document, 'visibilityState', { value: state, configurable: true });
        document.dispatchEvent(new Event('visibilitychange'));
      }, value);

    await startInDraft(phone, 'paid');
    await phone.role('button', 'Play video').scrollIntoViewIfNeeded();
    // Even with the play button scrolled into view, no video file may have been requested.
    assert.ok(!fetched.some((url) => url.endsWith('.mp4')));
    await phone.tap('Play video');
    await phone.see(/^0:0[1-9] \/ 1:00$/);

    // Two ways of leaving the video: another screen on top, and a page that is hidden and shown
    // again. Neither return may start it by itself.
    const interruptions = [
      async () => {
        await phone.openRoute('ServiceHistory');
        await isOnTop(phone, { name: 'ServiceHistory' });
        await goBack(phone);
      },
      async () => {
        await setVisibility('hidden');
        await setVisibility('visible');
      },
    ];
    for (const interrupt of interruptions) {
      await interrupt();
      await eventually(async () => assert.ok((await video()).paused));
      // The position is read only after the pause is confirmed, since it would still be moving
      // before.
      const { currentTime } = await video();
      await phone.tap('Play video');
      await playsPast(currentTime);
    }

    // Jumping to the end finishes the playback: the video element is removed and the play button
    // is back.
    await phone.role('slider', 'Position in the video').press('End');
    await page.locator('video').waitFor({ state: 'detached' });
    await phone.role('button', 'Play video').waitFor();
  },
);
