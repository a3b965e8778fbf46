/*
 * Plays a seller completing an ad step by step: photos, service contract, loan, test-drive times,
 * warranty and contact details. A journey brings the phone to a starting state, opens a route by
 * name, works the visible controls and then checks the bodies that reached the backend, the screen
 * on top or the values still shown. Faults are set right before the action they should hit and
 * carry a count of one, so the next attempt goes through. Where a request is counted, the number
 * includes the earlier ones of the same journey, so an added upload or save shifts the later
 * counts.
 */
import assert from 'node:assert/strict';
import sharp from 'sharp';
import { demoAds } from '../../local-backend/selling/demo-ads.ts';
import { goBack, isOnTop, isTold } from '../support/app.ts';
import { startInDraft, underCreation } from '../support/draft.ts';
import { bodiesSentTo } from '../support/gate.ts';
import { eventually, journey } from '../support/journey.ts';
import { offline } from '../support/offline.ts';
import { addPhotos, pickPhotos } from '../support/photos.ts';
import { book, feeSummaryOf } from '../support/sell.ts';
import { startAsSeller, startInPortal, startOnAds } from '../support/seller.ts';

journey(
  'photos are shrunk and uploaded; a refused one is sent again, and only what is left is linked',
  async (phone) => {
    await startInDraft(phone, 'inspected');
    await phone.openRoute('CarPhotosPrePublishing');
    // One photo is deliberately too few, so that the tap on the next step is answered with the
    // minimum of two.
    await addPhotos(phone, 1);
    await phone.tap('Service history');
    await isTold(phone, 'Please add at least 2 photos');

    // The address serves twice: its file is measured here, and at the end it shows that the
    // removed photo is not among the linked ones.
    const address = await phone.role('img', 'Photo 1').getAttribute('src');
    // The test process fetches the picture itself, outside the browser, and measures the decoded
    // file instead of the size at which the page draws it.
    const { width, height } = await sharp(await (await fetch(String(address))).bytes()).metadata();
    assert.deepEqual([width, height], [830, 415]);

    // The refusal is told in the body, as an entry with an error status. The first photo was
    // upload 1, so this fault hits upload 2, and the retry after it is accepted.
    await phone.backend.fault({ path: 'seller-api/upload', body: [{ status: 'error' }], times: 1 });
    await pickPhotos(phone, 1);
    await phone.backend.received('seller-api/upload', 2);
    // The retry is tapped only after the loading indicator has gone, when the outcome of the
    // refused upload is on screen.
    await phone.role('progressbar', 'Loading').waitFor({ state: 'detached' });
    await phone.tap('Retry photo 2');
    await addPhotos(phone, 1, 3);
    await phone.tap('Remove photo 1');

    await phone.tap('Service history');
    await isOnTop(phone, { name: 'ServiceHistory' });
    const [linked] = await bodiesSentTo(phone, 'link-pics');
    // Three photos were uploaded in the end and the first was removed, so two ids remain. Counting
    // them through a Set means that one id sent twice would give 1 and fail.
    const ids = linked?.images as string[];
    assert.equal(new Set(ids).size, 2);
    assert.ok(ids.every((id) => !address?.endsWith(id)));
  },
);

journey(
  'a proof takes four photos at most, stays when refused, and can be taken off again',
  async (phone) => {
    await startInDraft(phone, 'inspected');
    await phone.openRoute('ServiceHistory');
    await phone.tap('Service contract');
    await isOnTop(phone, { name: 'ServiceContract' });
    // Moving from the history to the contract step without any proof must not send a link request.
    // The counts further down rely on starting from zero here.
    assert.deepEqual(await phone.backend.requests('link-pics'), []);

    // Five photos are offered and four are kept; at that limit the button for adding more is gone.
    await addPhotos(phone, 5, 4);
    assert.equal(await phone.role('button', 'Add more photos').count(), 0);
    await phone.backend.fault({ path: 'link-pics', body: { status: 403, response: 'Not today.' }, times: 1 });
    await phone.tap('Availability');
    await isTold(phone, 'Not today.');
    // No photo is added again before this second tap, so it can only succeed if the refused ones
    // are still in the step.
    await phone.tap('Availability');
    await isOnTop(phone, { name: 'TestDriveAvailabilityScreen' });
    await phone.backend.settled();

    await goBack(phone);
    // Counting down works whether or not the remaining photos are renumbered. Counting up, with
    // renumbering, would look for photo 3 when only two are left.
    for (const number of [4, 3, 2, 1]) await phone.tap(`Remove photo ${number}`);
    await phone.tap('Availability');
    // This is the third link request, after the refused one and the accepted one: taking off every
    // photo has to be sent too, as an empty list.
    assert.partialDeepStrictEqual((await bodiesSentTo(phone, 'link-pics', 3)).at(-1), { type: 'contract-' });
    // The empty list needs an exact comparison of its own, because a partial one accepts an array
    // with entries where an empty array is expected.
    assert.deepEqual((await bodiesSentTo(phone, 'link-pics', 3)).at(-1)?.images, []);
  },
);

journey('the loan needs its settlement and a plain amount, and is remembered', async (phone) => {
  await startInDraft(phone, 'inspected');
  await phone.openRoute('LoanInsuranceScreen');
  await phone.tap('Yes', 'radio');
  // Answering yes is not enough: the way on stays disabled until the amount and the way of
  // settling are given.
  assert.ok(await phone.role('button', 'Warranty').isDisabled());

  await phone.role('textbox', 'Enter loan amount').fill('12,500');
  await phone.tap('I can arrange cash to settle the loan myself', 'radio');
  // The button can be tapped now although the amount has a comma. The format is checked on the
  // tap, so 12,500 is refused with a message and 12500 passes.
  await phone.tap('Warranty');
  await phone.see('Loan amount value must only contain numbers.');
  await phone.role('textbox', 'Enter loan amount').fill('12500');
  await phone.tap('Warranty');
  await isOnTop(phone, { name: 'ManufacturerWarrantyScreen' });
  await phone.backend.settled();

  // The first Back returns from the warranty to the loan, the second to the portal, so the step is
  // opened anew below and has to recover the amount.
  await goBack(phone);
  await goBack(phone);
  await phone.see('Your ad progress');
  await phone.openRoute('LoanInsuranceScreen');
  assert.equal(await phone.role('textbox', 'Enter loan amount').inputValue(), '12500');
});

journey('what a step of the ad was told is there again after Back, its uploads too', async (phone) => {
  await startInDraft(phone, 'inspected');
  await phone.openRoute('CarPhotosPrePublishing');
  await addPhotos(phone, 2);
  await phone.backend.fault({ path: 'seller-api/upload', delayMs: 1500, times: 1 });
  await pickPhotos(phone, 1);
  // Back must come while the third upload is under way, so the journey waits until the request has
  // reached the backend; the delay of 1500 ms leaves time to go back and reopen the step.
  await phone.backend.arrived('seller-api/upload', 3);
  await goBack(phone);
  await phone.openRoute('CarPhotosPrePublishing');
  await phone.role('button', 'Remove photo 3').waitFor();
  // A photo before the pending one is removed, so the late answer has to find its own photo even
  // though the positions have changed.
  await phone.tap('Remove photo 1');
  await phone.backend.received('seller-api/upload', 3);
  await phone.tap('Service history');
  await isOnTop(phone, { name: 'ServiceHistory' });
  const [linked] = await bodiesSentTo(phone, 'link-pics');
  // Two finished uploads and one that ended after Back make three; without the removed one, two
  // different ids must be linked.
  assert.equal(new Set(linked?.images as string[]).size, 2);
  await goBack(phone);
  assert.equal(await phone.role('button', /^Remove photo/).count(), 2);

  await phone.openRoute('TestDriveAvailabilityScreen');
  await phone.tap('4 pm - 7 pm', 'checkbox');
  // The step is left by Back without being submitted, so the tick has to be kept as soon as it is
  // made. The loan amount below is treated the same way.
  await goBack(phone);
  await phone.openRoute('TestDriveAvailabilityScreen');
  await phone.page.getByRole('checkbox', { name: '4 pm - 7 pm', checked: true }).waitFor();

  await phone.openRoute('LoanInsuranceScreen');
  await phone.tap('Yes', 'radio');
  await phone.role('textbox', 'Enter loan amount').fill('12500');
  await goBack(phone);
  await phone.openRoute('LoanInsuranceScreen');
  assert.equal(await phone.role('textbox', 'Enter loan amount').inputValue(), '12500');
});

journey("a published ad's warranty is saved to that car, and the screen closes", async (phone) => {
  const carId = demoAds.uae.eligible;
  await startInPortal(phone, carId);
  // Waits for the portal's content before the warranty is opened, since this is the screen that
  // has to be on top again after the submit.
  await phone.see('Get badges');
  await phone.openRoute('ManufacturerWarrantyScreen');
  await phone.tap('Yes', 'radio');
  await addPhotos(phone, 1);
  await phone.tap('Submit');

  await isOnTop(phone, { name: 'BaseSeller' });
  // Both requests must name the car of the portal, although the warranty route was opened without
  // a car id.
  assert.partialDeepStrictEqual(await bodiesSentTo(phone, 'link-pics'), [{ carId, type: 'warranty-' }]);
  assert.partialDeepStrictEqual(await bodiesSentTo(phone, 'update-car'), [{ carId, value: 'yes' }]);
});

journey('a step stays with its ad, whatever another tab shows meanwhile', async (phone) => {
  // Shows another ad in the Home tab and comes back through the tab bar, which leaves the step in
  // the seller tab open all the while.
  const openInHome = async (route: string, carId: number, text: string) => {
    await phone.openRoute('HomeScreen');
    await phone.openRoute(route, { carId });
    await phone.see(text);
    await goBack(phone);
    await phone.tap('Seller center', 'tab');
  };
  const showPublishedAd = () => openInHome('BaseSeller', demoAds.uae.eligible, 'Get badges');
  const carId = await startInDraft(phone, 'inspected');

  await phone.openRoute('TestDriveAvailabilityScreen');
  // The other ad is shown once between opening a step and answering it, and below once more
  // between an answer and its submit. Both saves must still carry the draft's id.
  await showPublishedAd();
  await phone.tap('4 pm - 7 pm', 'checkbox');
  await phone.tap('Loan & insurance');
  await phone.tap('No', 'radio');
  await showPublishedAd();
  await phone.tap('Warranty');
  await phone.role('button', 'Review & Publish ad').waitFor();
  assert.partialDeepStrictEqual(await bodiesSentTo(phone, 'update-test-drive'), [{ carId }]);
  assert.partialDeepStrictEqual(await bodiesSentTo(phone, 'loan'), [{ carId }]);

  // Now the very same portal screen is opened for a second draft, and the one in the seller tab
  // has to keep its own car id.
  await openInHome('BasePrePublishPortalScreen', demoAds.uae.verified, 'Your ad progress');
  await isOnTop(phone, { name: 'BasePrePublishPortalScreen', params: { carId } });
});

journey('contact details are stored once the backend has them, and go into a booking', async (phone) => {
  const storedName = () => phone.stored('userDefaultsBookTestDriveUserName');
  await startAsSeller(phone);
  // The name consists of a single space, which has to count as missing and keep the save button
  // disabled.
  await phone.openRoute('ProfileInfoSetup', {
    data: { name: ' ', email: 'omar@example.com', phone: '500000102' },
  });
  assert.ok(await phone.role('button', 'Save changes').isDisabled());
  await phone.role('textbox', 'Name').fill('Omar Aziz');
  await phone.role('textbox', /WhatsApp/).fill('+91 98765 43210');

  await phone.backend.fault({ path: 'update-pre-publishing-profile', body: { status: '403' }, times: 1 });
  await phone.tap('Save changes');
  await isTold(phone, /^Oops/);
  // The refused name must not be on the device. It is stored only after the second save, which the
  // backend accepts.
  assert.notEqual(await storedName(), 'Omar Aziz');

  await phone.tap('Save changes');
  await eventually(async () => assert.equal(await storedName(), 'Omar Aziz'));

  await phone.openRoute('schedulePricing', feeSummaryOf('uae'));
  await book(phone);
  await phone.tap('Continue to payment');
  // The refused and the accepted save were the first two; the third comes with the booking. The
  // number typed as +91 98765 43210 arrives as 919876543210, without plus sign and spaces.
  const [, , kept] = await bodiesSentTo(phone, 'update-pre-publishing-profile', 3);
  assert.partialDeepStrictEqual(kept, { name: 'Omar Aziz', whatsappPhone: '919876543210' });
});

journey('without a connection the portal gives way, and its steps keep what was entered', async (phone) => {
  const carId = demoAds.uae.inspected;
  // The stored state marks an ad as under creation, which the portal of a draft needs in order to
  // stay open.
  await startOnAds(phone, { stored: underCreation });
  await offline(phone, () => phone.openRoute('BasePrePublishPortalScreen', { carId }));
  await isOnTop(phone, { name: 'SellerAdsList' });

  await phone.openRoute('BasePrePublishPortalScreen', { carId });
  await phone.tap('Review your ad');
  // Leaving the step has to work without a connection, as it must not wait for an answer.
  await offline(phone, () => phone.tap('Go back'));
  await phone.tap('Review your ad');
  await addPhotos(phone, 1);
  await offline(phone, () => pickPhotos(phone, 1));
  await phone.tap('Retry photo 2');
  // The retry button disappears once the photo is uploaded. Going on before that would leave it
  // out of the link request.
  await phone.role('button', 'Retry photo 2').waitFor({ state: 'detached' });
  await offline(phone, () => phone.tap('Service history'));
  await phone.tap('Service history');
  await isOnTop(phone, { name: 'ServiceHistory' });
  // The tap made offline must not have left a request that is delivered later: just the one from
  // the second tap has arrived.
  assert.equal((await bodiesSentTo(phone, 'link-pics')).length, 1);
});
