/*
 * Drives the seller portal in a browser against the local backend: editing mileage, city and area,
 * setting test-drive times, and removing an ad. A journey opens a portal, sets a fault for a
 * request that is still to come, taps as a seller would, then checks the body the backend received
 * and what portal, list and market show. A fault therefore has to be in place before the tap that
 * sends its request, and the counts given to lastBody include requests that were refused. Expected
 * ids, mileages and areas come from the demo ads.
 */
import assert from 'node:assert/strict';
import { demoAds } from '../../local-backend/selling/demo-ads.ts';
import { ArabicTranslations as ar } from '../../src/config/texts/arabic.ts';
import { goBack, isOnTop, isTold, tapInDialog } from '../support/app.ts';
import { withCommas } from '../support/car-page.ts';
import { OOPS } from '../support/failures.ts';
import { journey } from '../support/journey.ts';
import { followLink } from '../support/list.ts';
import { findCar, findCars } from '../support/market.ts';
import { offline } from '../support/offline.ts';
import { moveCar, removeAd as removeElsewhere, returnToApp } from '../support/others.ts';
import type { Phone } from '../support/phone.ts';
import { startAsSeller, startInPortal } from '../support/seller.ts';

const EDIT = 'update-info';
const TIMES = 'update-test-drive-availibility';
const REMOVAL = 'remove-listing';
const RECORD = 'seller-api/login';
const WHY = 'update-delist-feedback';
const ads = demoAds.uae;

/**
 * Asks for count requests to the path and returns the body of the last one. Where a first save is
 * refused, the count has to be 2, or the refused body could be taken for the accepted one.
 */
const lastBody = async ({ backend }: Phone, path: string, count = 1) =>
  (await backend.received(path, count)).at(-1)?.body;

/**
 * Also passes when no dialog exists, since a hidden wait accepts a missing element. Used between a
 * choice in a sheet and the next tap, so that the tap doesn't land on a sheet that is still
 * closing.
 */
const dialogsGone = (phone: Phone) => phone.role('dialog').first().waitFor({ state: 'hidden' });

/**
 * Leaves the confirmation sheet to close by itself. After a failure the sheet is still there, and
 * a second try taps its button directly instead of calling this again.
 */
async function removeAd(phone: Phone) {
  await phone.tap('Remove');
  await tapInDialog(phone, 'Yes, remove it');
}

/**
 * The Accord is awaited first because the absence of the Prado would also hold for a list that has
 * not loaded. Any faked list of ads must have run out by then, or the Accord is missing.
 */
async function seeAdsWithoutPrado(phone: Phone) {
  await isOnTop(phone, { name: 'SellerAdsList' });
  await phone.see(/^Honda Accord/);
  await phone.seeNo(/^Toyota Prado/);
}

journey('mileage and place are changed, and show in portal, list and the car’s page', async (phone) => {
  // The expected value is one step above what buyers see now. The form below goes two steps up
  // and, after the refusal, one down: 99,400 to 101,400 to 100,400.
  const mileage = (await findCar(phone, `carID=${ads.bargaining}`)).mileage + 1000;
  const shown = new RegExp(`${withCommas(mileage)} km`, 'i');
  await startInPortal(phone, ads.bargaining);
  await phone.tap(/^Toyota Prado/);
  await isOnTop(phone, { name: 'CarDetail' });
  await phone.tap('Go back');

  await phone.tap('Edit');
  // At the saved mileage there is nothing to take back, so the first Decrease only brings the
  // explanation.
  await phone.tap('Decrease');
  await phone.see(/^You can only increase mileage/);
  await phone.tap('Increase');
  await phone.tap('Increase');
  await phone.tap('Abu Dhabi');
  // Choosing another city loads its areas, and that one load fails. The address is now empty, so
  // saving asks for one, and the sheet offers another try when it is opened again.
  await phone.backend.fault({ path: 'get-areas', status: 500, times: 1 });
  await phone.tap('Dubai', 'radio');
  await dialogsGone(phone);
  await phone.tap('Save changes');
  await phone.see('Please select an address.');
  await phone.tap('Your location');
  await phone.see('Select your location');
  // The browser's Back closes the sheet only; the form below it keeps the chosen city and mileage.
  await phone.page.goBack();
  await dialogsGone(phone);
  await phone.tap('Your location');
  await phone.tap('Try again');
  await phone.tap('Deira', 'radio');
  await dialogsGone(phone);

  // After a refusal the mileage can still be taken back.
  await phone.backend.fault({ path: EDIT, body: { status: '403', response: 'Not now.' }, times: 1 });
  await phone.tap('Save changes');
  await isTold(phone, 'Not now.');
  await phone.tap('Decrease');
  await phone.tap('Save changes');
  await phone.see('Ad details have been updated');
  // Mileage travels as a string and city as a number; 3 is Dubai. Only these three fields are
  // compared, so others may be present in the body.
  const sent = { mileage: String(mileage), city: 3, address: 'Deira' };
  assert.partialDeepStrictEqual(await lastBody(phone, EDIT, 2), sent);

  await phone.see('Get badges');
  await phone.see(shown);
  await phone.tap(/^Toyota Prado/);
  await isOnTop(phone, { name: 'CarDetail', params: { data: { mileage } } });
  await phone.see(/Deira/);
  await phone.tap('Go back');
  await phone.see('Get badges');
  await phone.tap('Go back');
  await phone.see('Live ads');
  await phone.see(shown);
});

journey('an edit takes back nothing that was saved on another device', async (phone) => {
  await startInPortal(phone, ads.bargaining);
  await phone.see('Get badges');
  // The move happens after the portal has loaded its record, so the portal holds an outdated city
  // when Edit is tapped. Seeing Sharjah shows that the form took up the newer one.
  await moveCar(phone, ads.bargaining);
  await phone.tap('Edit');
  await phone.see('Sharjah');
  await phone.tap('Increase');
  await phone.tap('Save changes');
  // One step on top of the moved car's 300,000 km. The old mileage or the old city here would mean
  // that the edit had overwritten the other device's save.
  const sent = { mileage: '301000', city: 6, address: 'Al Majaz' };
  // Save is tapped once, yet two requests are expected, as the move counts as the first.
  assert.partialDeepStrictEqual(await lastBody(phone, EDIT, 2), sent);
});

journey('an ad that was moved can be edited again before its record has come back', async (phone) => {
  await startInPortal(phone, ads.bargaining);
  await phone.see('Get badges');
  await phone.tap('Edit');
  await phone.tap('Abu Dhabi');
  await phone.tap('Dubai', 'radio');
  await dialogsGone(phone);
  await phone.tap('Your location');
  await phone.tap('Deira', 'radio');
  await dialogsGone(phone);
  // Holds the fresh record back for a minute, longer than the rest of the steps should take. The
  // second edit must then start from what was just saved, not from a reloaded record.
  await phone.backend.fault({ path: RECORD, delayMs: 60_000 });
  await phone.tap('Save changes');
  await phone.see('Ad details have been updated');

  await phone.tap('Edit');
  await phone.see('Deira');
  await phone.tap('Increase');
  await phone.tap('Save changes');
  // City and address weren't touched in the second edit, so they prove that the first one was
  // remembered. Only the mileage moves, from 99,400 to 100,400.
  const sent = { mileage: '100400', city: 3, address: 'Deira' };
  assert.partialDeepStrictEqual(await lastBody(phone, EDIT, 2), sent);
  await phone.see('100,400 km');
});

journey('a car in a city that is not offered stays there', async (phone) => {
  const dubai = { index: 3, id: 3, country_id: 1, name: 'Dubai', trans: 'city_3' };
  // Dubai becomes the one city on offer, while the car stands in Abu Dhabi. The form must neither
  // switch to Dubai nor block the save.
  await phone.backend.configure({ new_allowed_cities: [dubai] });
  await startInPortal(phone, ads.bargaining);
  await phone.tap('Edit');
  await phone.see('Abu Dhabi');
  await phone.tap('Save changes');
  await phone.see('Ad details have been updated');
  // Strict equality, so the string '0' has to arrive, not a number and not Dubai's 3.
  assert.equal((await lastBody(phone, EDIT))?.city, '0');
});

journey('test-drive times are saved once they differ, and a refusal says why', async (phone) => {
  await startInPortal(phone, ads.bargaining);
  await phone.tap('Set test drive times');
  const save = phone.role('button', 'Save');
  await phone.tap('9 am - 12 pm', 'checkbox');
  assert.ok(await save.isEnabled());
  // Ticking and unticking the same slot ends where it began, and Save is disabled again: the form
  // compares with the saved times instead of noting that something was touched.
  await phone.tap('9 am - 12 pm', 'checkbox');
  assert.ok(await save.isDisabled());
  await phone.tap('12 pm - 4 pm', 'checkbox');

  await phone.tap('Yas Island');
  // Choosing the area that is already selected clears it. That is why the home placeholder appears
  // and homeLocation is sent as an empty string.
  await phone.tap('Yas Island', 'radio');
  await phone.see('Select home area');

  await phone.backend.fault({ path: 'get-areas', status: 500, times: 1 });
  await phone.tap('Select office area');
  await phone.tap('Try again');
  await phone.see('Business Bay');
  // Capitals find Masdar City too, so the search ignores case.
  await phone.role('searchbox').fill('CITY');
  await phone.seeNo('Business Bay');
  await phone.tap('Masdar City', 'radio');

  await phone.backend.fault({ path: TIMES, body: { status: '403', response: 'Not today.' }, times: 1 });
  await phone.tap('Save');
  await isTold(phone, 'Not today.');
  await phone.tap('Save');
  await phone.see('Test drive availability has been updated');
  const body = await lastBody(phone, TIMES, 2);
  // The order counts in this comparison: the slot that was saved before comes first, the newly
  // ticked one after it. The morning slot was unticked and must not appear.
  assert.deepEqual(body?.weekdaySelectedSlots, ['4pm-7pm', '12pm-4pm']);
  assert.partialDeepStrictEqual(body, { homeLocation: '', officeLocation: 'Masdar City', city: 1 });

  await phone.see('Get badges');
  // Waits for the record to be asked for again after the save. The reopened form then has the new
  // times to compare with, and its Save is disabled.
  await phone.backend.received('seller-api/login', 2);
  await phone.tap('Set test drive times');
  await phone.see('Masdar City');
  assert.ok(await save.isDisabled());
});

journey('in Arabic the areas show in Arabic and travel in English', { edition: 'ksa' }, async (phone) => {
  await startInPortal(phone, demoAds.ksa.bargaining, { edition: 'ksa', language: 'ar' });
  // The three failures are used up in order: opening the test-drive form, its retry, and opening
  // the edit form. The retry in the edit form is the first load that succeeds.
  await phone.backend.fault({ path: 'get-areas', status: 500, times: 3 });
  await phone.tap(ar.test_drive_heading_new);
  await phone.tap(ar.ins_sch_try);
  // Without this wait the retry button of the first failure could be mistaken for that of the
  // second.
  await phone.backend.received('get-areas', 2);
  await phone.role('button', ar.ins_sch_try).waitFor();
  assert.ok(await phone.role('button', ar.save).isDisabled());
  await goBack(phone);

  await phone.tap(ar.edit_ad);
  await phone.tap(ar.ins_sch_try);
  await phone.see('جدة');
  // Nothing was changed, yet the edit form sends its data; unlike the test-drive form, it does not
  // wait for a difference.
  await phone.tap(ar.save_changes);
  assert.partialDeepStrictEqual(await lastBody(phone, EDIT), { city: 10, address: 'Al Salamah' });

  await phone.tap(ar.test_drive_heading_new);
  await phone.see('السلامة');
  await phone.tap(ar.select_office_placeholder);
  await phone.tap('كورنيش جدة', 'radio');
  await phone.tap(ar.save);
  // The home area is the untouched one and the office area was picked by its Arabic name; both
  // must arrive under their English names.
  const areas = { homeLocation: 'Al Salamah', officeLocation: 'Jeddah Corniche', city: 10 };
  assert.partialDeepStrictEqual(await lastBody(phone, TIMES), areas);
});

journey('an ad is removed, the seller says why, and nobody finds it any more', async (phone) => {
  await startInPortal(phone, ads.bargaining);
  // A reply with an empty body counts as a failed removal, although no error status is set.
  await phone.backend.fault({ path: REMOVAL, body: {}, times: 1 });
  await removeAd(phone);
  await isTold(phone, OOPS);
  await phone.tap('Yes, remove it');

  await phone.see('Why are you removing your ad?');
  assert.ok(await phone.role('button', 'Submit').isDisabled());
  await phone.tap('Sold the car on my own', 'radio');
  // The second choice belongs to the first: both are sent, as the reason and its explanation.
  await phone.tap('Trade-in for another car', 'radio');
  // Arabic-Indic digits for 95000; they have to arrive as the number 95,000.
  await phone.role('textbox', 'Enter price').fill('٩٥٠٠٠');
  // A submission made offline never reaches the backend, so it adds nothing to the count of three
  // below: the refused reason, the accepted reason, and the feedback.
  await offline(phone, () => phone.tap('Submit'));
  await phone.backend.fault({ path: WHY, body: { status_code: 500 }, times: 1 });
  await phone.tap('Submit');
  await isTold(phone, 'Unable to Process !');
  await phone.tap('Submit');

  await phone.tap('5 of 5 stars', 'radio');
  await phone.role('textbox', 'Tell us more').fill('Quick and fair');
  await phone.see('14/400');
  await offline(phone, () => phone.tap('Give feedback'));
  await phone.tap('Give feedback');
  await phone.see('Thank you for using Rovendix');
  // The last request repeats reason and price along with the rating. The comparison is exact, so
  // an extra field in delist_reason would fail.
  assert.deepEqual((await lastBody(phone, WHY, 3))?.delist_reason, {
    reason_for_delist: 'feedback_op_1',
    reason_for_delist_explained: 'feedback_op_sub_1',
    selling_price: 95_000,
    rating: 5,
    feedback: 'Quick and fair',
  });

  await seeAdsWithoutPrado(phone);
  assert.equal(await phone.stored(`EVENT_ID ${ads.bargaining}`), null);
  assert.deepEqual(await findCars(phone, `carID=${ads.bargaining}`, 1), []);
});

journey(
  'the Buy list and Home follow a change and a removal by themselves',
  { edition: 'ksa' },
  async (phone) => {
    const carId = demoAds.ksa.bargaining;
    const car = await findCar(phone, `carID=${carId}`);
    // Built from the mileage at the start, so mileage(0) matches the car before the edit and
    // mileage(1000) the same car one step later.
    const mileage = (more: number) => new RegExp(`${withCommas(car.mileage + more)} km`, 'i');
    async function openPortal() {
      await phone.tap('Seller center', 'tab');
      await phone.tap(/Toyota Prado/);
      await phone.see('Get badges');
    }
    async function backToAds() {
      await phone.see('Get badges');
      await phone.tap('Go back');
      await phone.see('Live ads');
    }

    // The stored id puts the car among the recent ones, which gives Home a card that has to follow
    // the change.
    await startAsSeller(phone, {
      edition: 'ksa',
      stored: { RECENT_CARS_STORAGE_KEY: JSON.stringify([String(carId)]) },
    });
    await phone.see(mileage(0));
    // The price range narrows the list to this car, so its removal must leave 'No results'.
    await followLink(phone, 'saudi/used-cars/toyota/prado?minprice=100&maxprice=100');
    await isOnTop(phone, { name: 'Browse' });
    await phone.see(mileage(0));

    await openPortal();
    await phone.tap('Edit');
    await phone.tap('Increase');
    await phone.tap('Save changes');
    await backToAds();
    for (const tab of ['Buy', 'Home']) {
      await phone.tap(tab, 'tab');
      await phone.see(mileage(1000));
    }

    await openPortal();
    await removeAd(phone);
    await seeAdsWithoutPrado(phone);
    await phone.tap('Home', 'tab');
    // Home has to be drawn before the missing card means anything.
    await phone.see('Search by Budget');
    await phone.seeNo(mileage(1000));
    await phone.tap('Buy', 'tab');
    await phone.see('No results');
  },
);

journey('refused feedback is not thanked for', async (phone) => {
  await startInPortal(phone, ads.bargaining);
  await removeAd(phone);
  await phone.tap('Rovendix sold the car', 'radio');
  await phone.tap('Submit');
  await phone.tap('1 of 5 stars', 'radio');
  // Set only after the reason was accepted, so the rating alone is refused. The seller is told,
  // and still ends up at the list of ads.
  await phone.backend.fault({ path: WHY, body: { status_code: 403 } });
  await phone.tap('Give feedback');
  await isTold(phone, 'Unable to share feedback !!');
  await seeAdsWithoutPrado(phone);
});

journey('from the account’s deletion, Back on the questionnaire ends in the Sell tab', async (phone) => {
  await startAsSeller(phone);
  await phone.tap('My Profile');
  const onlyAd = { carId: ads.bargaining, adType: 'published' };
  // One ad in the reply makes it the one the account's deletion leads to. It is answered once
  // only, because the list checked at the end must show the Accord again.
  await phone.backend.fault({ path: 'my-ads', body: { status: '200', ads: [onlyAd] }, times: 1 });
  await phone.tap('Delete Account');
  await phone.tap('Take me there');
  await tapInDialog(phone, 'Yes, remove it');
  await phone.see('Why are you removing your ad?');
  await phone.page.goBack();

  await seeAdsWithoutPrado(phone);
  // Shows that no questionnaire or portal is left lying over the Home tab.
  await phone.tap('Home', 'tab');
  await isOnTop(phone, { name: 'HomeScreen' });
});

journey('in KSA a removal asks nothing further', { edition: 'ksa' }, async (phone) => {
  await startInPortal(phone, demoAds.ksa.bargaining, { edition: 'ksa' });
  await removeAd(phone);
  await seeAdsWithoutPrado(phone);
});

journey('a removal begun on the closing sheet still leads on', async (phone) => {
  await startInPortal(phone, ads.bargaining);
  await phone.backend.fault({ path: REMOVAL, delayMs: 1500 });
  await phone.tap('Remove');
  await phone.see('Yes, remove it');
  // Both buttons are clicked in one run inside the page, leaving no time for the sheet to go
  // between them. The wait before it is needed, as evaluateAll takes whatever is there at that
  // moment.
  await phone.role('button', /^(No, keep my ad|Yes, remove it)$/).evaluateAll((both: HTMLElement[]) => {
    for (const button of both) button.click();
  });
  await phone.see('Why are you removing your ad?');
});

journey('a removal that ends under a section asks for the reason on the way back', async (phone) => {
  await startInPortal(phone, ads.bargaining);
  // Four seconds leave time to close the sheet and enter the price section before the removal is
  // answered. The question must wait there until the seller comes back to the portal.
  await phone.backend.fault({ path: REMOVAL, delayMs: 4000, times: 1 });
  await removeAd(phone);
  await phone.page.goBack();
  await dialogsGone(phone);
  await phone.tap(/^Set car price/);
  await phone.see('Ad removed');
  await phone.tap('Go back');
  await phone.see('Why are you removing your ad?');
});

journey('a removed ad that is open in two tabs is asked about once', async (phone) => {
  await startAsSeller(phone);
  await phone.openRoute('BaseSeller', { carId: ads.bargaining });
  await phone.see('Get badges');
  // The same ad, once with a number and once with a string as its id. Both portals notice the
  // removal, but only one may ask.
  await phone.openRoute('SellerPortalBottom', { carId: String(ads.bargaining) });
  await removeAd(phone);
  await phone.see('Why are you removing your ad?');
  await phone.page.goBack();
  await seeAdsWithoutPrado(phone);
  await phone.tap('Home', 'tab');
  await isOnTop(phone, { name: 'HomeScreen' });
});

journey('a removal leads on, although the portal learns of it before it has the reply', async (phone) => {
  await startInPortal(phone, ads.bargaining);
  await phone.see('Get badges');
  await phone.backend.fault({ path: REMOVAL, delayMs: 5000, body: { event_id: 1 }, times: 1 });
  await removeAd(phone);
  // The removal is now under way but unanswered. From here the portal can learn from its own
  // record that the ad is gone.
  await phone.backend.arrived(REMOVAL);
  await removeElsewhere(phone, ads.bargaining);
  // Counted before the return to the app, so that one more request proves the portal looked while
  // the reply was pending. It must not close as it does for an ad removed elsewhere.
  const looks = (await phone.backend.requests(RECORD)).length;
  await returnToApp(phone);
  await phone.backend.received(RECORD, looks + 1);
  await phone.see('Why are you removing your ad?');
});
