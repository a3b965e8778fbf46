/*
 * Journeys through the seller's notices, opened over the portal of one car. Each begins with the
 * same five rows, and the row count then tells which notices an action has settled. Failures are
 * set for a limited number of requests, so repeating the same tap shows that the screen has kept
 * its state and can recover.
 */
import assert from 'node:assert/strict';
import { demoAds } from '../../local-backend/selling/demo-ads.ts';
import { goBack, isOnTop, isTold, tapInDialog } from '../support/app.ts';
import { eventually, journey } from '../support/journey.ts';
import type { Phone } from '../support/phone.ts';
import { startInPortal } from '../support/seller.ts';

const REASON = 'Please give us a call about this.';
/**
 * Holds for one request, so the first attempt is told the reason and the second goes through.
 */
const refusal = { times: 1, body: { status: '403', response: REASON } };

/**
 * The portal is opened and awaited first because it must lie under the notices: going back from a
 * price screen is expected to end there.
 */
async function openNotices(phone: Phone) {
  await startInPortal(phone, demoAds.uae.bargaining);
  await phone.see('Offers received');
  await phone.openRoute('NotificationComponentScreen');
  await hasRows(phone, 5);
}

const hasRows = (phone: Phone, count: number) =>
  eventually(async () => assert.equal(await phone.role('listitem').count(), count));

/**
 * The count should be the total expected so far, retries included; with a smaller one the last
 * body could be that of the failed attempt.
 */
const lastSent = async ({ backend }: Phone, path: string, count: number) =>
  (await backend.received(path, count)).at(-1)?.body;

journey('notices are cleared all at once, and shown again', async (phone) => {
  await openNotices(phone);
  // A refusal in the body and a failed request are told in different words, and neither may remove
  // a row.
  for (const [fault, message] of [
    [
      { body: { status: 404, response: 'Invalid Id.' } },
      'We couldn’t clear your notifications. Please try again.',
    ],
    [{ status: 500 }, 'Something went wrong. Please try again later.'],
  ] as const) {
    await phone.backend.fault({ path: 'dismiss-all', times: 1, ...fault });
    await phone.tap('Clear all');
    await isTold(phone, message);
    await hasRows(phone, 5);
  }

  await phone.tap('Clear all');
  await phone.see('Show dismissed notifications');
  // With nothing left to clear this tap sends no request: two failures and one success make the
  // three counted below.
  await phone.tap('Clear all');
  await phone.tap('Show dismissed notifications');
  await hasRows(phone, 5);
  assert.equal((await phone.backend.requests('dismiss-all')).length, 3);

  await phone.tap(/^Update Last Price/);
  await isOnTop(phone, { name: 'PricingComponentScreen' });
  // Back leads past the notices to the portal.
  await goBack(phone);
  await isOnTop(phone, { name: 'BaseSeller' });
});

journey('the dealers’ offer is accepted and a trim is contested, each in its dialog', async (phone) => {
  await openNotices(phone);
  await phone.backend.fault({ path: 'accept-dealer-offer', ...refusal });
  await phone.tap('Learn More: Instant Cash');
  await phone.see(/offer received is AED 80,000 /);
  await tapInDialog(phone, 'Proceed');
  await isTold(phone, REASON);
  await tapInDialog(phone, 'Proceed');
  await phone.seeNo('Instant offer');
  await hasRows(phone, 4);
  // The amount sent is the one the dialog named, as a number: "AED 80,000" goes out as 80000.
  assert.equal((await lastSent(phone, 'accept-dealer-offer', 2))?.price, 80_000);

  await phone.tap('Learn More: Advertising Price');
  await phone.see(/^You submitted your car as a \w+ Spec VXR trim\. .* Spec TXL trim\.$/);
  await phone.tap('Click here', 'link');
  await phone.role('combobox', 'Select trim').selectOption('GXR');
  await phone.role('combobox', 'Select trim').selectOption('');
  await tapInDialog(phone, 'Confirm');
  // Contesting the trim settles two notices at once, from four rows to two.
  await hasRows(phone, 2);
  assert.equal((await lastSent(phone, 'send-trim-email', 1))?.trim, 'GXR');
});

journey('the trim notice sends the seller’s trim again after a failure', async (phone) => {
  await openNotices(phone);
  await phone.backend.fault({ path: 'send-trim-email', ...refusal });
  await phone.tap('Learn More: Trim');
  await phone.see('AED 96,000');
  await phone.tap('Update trim here', 'link');
  // The seller's own trim is chosen at the start.
  assert.ok(await phone.role('radio', 'VXR').isChecked());
  await phone.tap('TXL', 'radio');
  await phone.tap('Save');
  await isTold(phone, REASON);

  // Saved again without a new choice: TXL has to survive the failure, as the second request's body
  // confirms.
  await phone.tap('Save');
  await isOnTop(phone, { name: 'NotificationComponentScreen' });
  await hasRows(phone, 3);
  assert.equal((await lastSent(phone, 'send-trim-email', 2))?.trim, 'TXL');
});

// Both the notice and the notices screen must give way to the price screen, so that back ends at
// the portal.
journey('the trim notice’s new price is set where the notices were', async (phone) => {
  await openNotices(phone);
  await phone.tap('Learn More: Trim');
  await phone.tap('Update price');
  await isOnTop(phone, { name: 'PricingComponentScreen' });
  await goBack(phone);
  await isOnTop(phone, { name: 'BaseSeller' });
});
