/*
 * Sends a change, goes back before the answer is in, and checks that the outcome still reaches the
 * seller on the screen below. Every such step runs through one helper, which delays the request,
 * taps and leaves. Successes must be told and shown in the portal, refusals and failures must be
 * told too, although the form that sent them has gone.
 */
import assert from 'node:assert/strict';
import { goBack, isOnTop, isTold, tapInDialog } from '../support/app.ts';
import { startInDraft } from '../support/draft.ts';
import { OOPS } from '../support/failures.ts';
import { journey } from '../support/journey.ts';
import type { Phone } from '../support/phone.ts';
import { lower, openPricing, PRICE } from '../support/pricing.ts';
import { startOnAds } from '../support/seller.ts';

/**
 * Long enough to leave the screen first; limited to one request, so that a later attempt is
 * answered at once.
 */
const SLOW = { delayMs: 2500, times: 1 };

/** Taps, and is back on the screen below before the backend has answered. */
async function leaveWhileSending(
  phone: Phone,
  tap: () => Promise<void>,
  fault: object,
  below: string,
  leave = goBack,
) {
  // Has to be set before the tap, or the answer could come too soon. The fault is spread last, so
  // a caller can replace the delay or the count.
  await phone.backend.fault({ ...SLOW, ...fault });
  await tap();
  await leave(phone);
  await isOnTop(phone, { name: below });
}

journey("a published ad's changes are told in its portal, which shows them", async (phone) => {
  const leave = (tap: () => Promise<void>, fault: object, by = goBack) =>
    leaveWhileSending(phone, tap, fault, 'BaseSeller', by);
  const update = () => phone.tap('Update Advertising Price');
  await openPricing(phone);

  assert.equal(await lower(phone, 'Advertising Price', 4), 98_000);
  const refusal = { status: '200', response: 'Not below your last price.' };
  // Leaves by the button on the screen instead of the helper, as both ways must keep the answer.
  await leave(update, { path: PRICE, body: refusal }, () => phone.tap('Go back'));
  await isTold(phone, 'Not below your last price.');

  await phone.tap(/^Set car price/);
  // Four steps from the old price lead to 98,000 again, so the refused price must not have stayed
  // in the slider.
  await lower(phone, 'Advertising Price', 4);
  await leave(update, { path: PRICE });
  await phone.tap(/^Set car price/);
  // Opened again during the update, the pricing screen must show that it is busy rather than offer
  // a second one. Together with the refused attempt that makes two requests in all.
  await phone.role('progressbar').first().waitFor();
  await goBack(phone);
  await phone.see('Ad price has been updated');
  await phone.see(/98,000/);
  assert.equal((await phone.backend.requests(PRICE)).length, 2);

  await phone.tap('Edit');
  await leave(() => phone.tap('Save changes'), { path: 'update-info', status: 500 });
  await isTold(phone, OOPS);

  await phone.tap(/^Offers received/);
  await phone.tap('Action: AED 88,000');
  await leave(() => phone.tap('Dismiss offer'), { path: 'change-offer-status' });
  await phone.see('Your offer has been dismissed');
});

journey('an ad that goes live after its seller went back turns its portal, and the list', async (phone) => {
  const carId = await startInDraft(phone, 'verified');
  await phone.openRoute('ReviewAndPublishAdScreen');
  const publish = async () => {
    await phone.tap('Publish ad on Rovendix');
    await tapInDialog(phone, 'Yes');
    // Going back before the request has reached the backend would test something else, namely
    // leaving before anything was sent.
    await phone.backend.arrived('publish-car');
  };
  await leaveWhileSending(phone, publish, { path: 'publish-car' }, 'BasePrePublishPortalScreen');

  await phone.see('Your ad is now live');
  // The portal for drafts must give way to the one for published ads, for the same car and without
  // a tap.
  await isOnTop(phone, { name: 'BaseSeller', params: { carId } });
  await phone.see('Get badges');
});

journey('a step that is saved after its seller went back is told', async (phone) => {
  await startInDraft(phone, 'inspected');
  await phone.openRoute('LoanInsuranceScreen');
  await phone.tap('No', 'radio');
  const below = 'BasePrePublishPortalScreen';
  // Moving on to the next step is what saves this one, so the tap on Warranty sends the loan
  // answer.
  await leaveWhileSending(phone, () => phone.tap('Warranty'), { path: 'loan' }, below);
  await phone.see('Ad details have been updated');
  await isOnTop(phone, { name: below });

  await startOnAds(phone);
  await phone.openRoute('ProfileInfoSetup', {
    mode: 2,
    data: { name: 'Omar', email: 'omar@example.com', phone: '500000102' },
  });
  await phone.role('textbox').first().fill('Omar Aziz');
  // The button that leads on to the password also sends the profile.
  const save = () => phone.tap(/password/i);
  const refusal = { status: '403', response: 'This e-mail address belongs to another account.' };
  await leaveWhileSending(
    phone,
    save,
    { path: 'update-pre-publishing-profile', body: refusal },
    'SellerAdsList',
  );
  // The seller is by now on the list of ads, and must be told the backend's own words there.
  await isTold(phone, refusal.response);
});
