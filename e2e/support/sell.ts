/*
 * Drives the road of selling a car: the wizard, the fee summary, the booking of an inspection and
 * the payment by card. `book` needs the fee summary on the screen and ends on the review, and
 * `payWith` needs the frame with the card fields. `feeSummaryOf` builds the parameters of the
 * summary, so that it can be opened without a walk through the wizard.
 */
import { inspectionIdOf } from '../../local-backend/market/car.ts';
import { INSPECTION_FEE } from '../../local-backend/selling/ad.ts';
import { demoAds } from '../../local-backend/selling/demo-ads.ts';
import { successFeeFaqs } from '../../local-backend/selling/faqs.ts';
import { type CardKind, testCards } from '../../local-backend/selling/gateway.ts';
import { FLAT_FEE } from '../../local-backend/selling/success-fee.ts';
import type { Region } from '../../src/platform/default-settings.ts';
import { isOnTop } from './app.ts';
import type { Phone } from './phone.ts';
import { tapAtRest } from './tap.ts';

export const openWizard = (phone: Phone) => phone.openRoute('SellFlow1', { screen: 'makes' });

/** Taps one answer after the other. */
export async function answer(phone: Phone, ...answers: string[]) {
  // One at a time, since an answer may stand on a step that the one before it brings up.
  for (const each of answers) await phone.tap(each);
}

/** From the wizard's start to its last step, with a car that has an estimate. */
export async function describeCamry(phone: Phone, city = 'Dubai') {
  await openWizard(phone);
  await answer(phone, 'Toyota', 'Camry', '2020', 'GCC', 'SE', city);
  await phone.role('slider', 'Set your price').waitFor();
}

/** What the portal of the demo seller's unbooked ad opens the fee summary with. */
export function feeSummaryOf(edition: Region) {
  const carId = demoAds[edition].unbooked;
  const city = edition === 'uae' ? 'Dubai' : 'Riyadh';
  return {
    sellLeadcarData: { carId, inspectionID: inspectionIdOf(carId), city },
    faqs: successFeeFaqs,
    adminFee: INSPECTION_FEE,
    successFee: FLAT_FEE,
  };
}

/**
 * Fits `Mon 05` and `Mon05`, but not `Mon 5`: two digits are a must.
 */
export const DAY_BOX = /^[A-Z][a-z]{2} ?\d\d$/;

export async function chooseSlot(phone: Phone, day: number, time: string) {
  // `day` counts from 0. The times are radios too, and the pattern keeps them out of the count.
  await tapAtRest(phone.role('radio', DAY_BOX).nth(day));
  await phone.tap(time, 'radio');
  await phone.tap('Continue');
}

/** From the fee summary to the review. */
export async function book(phone: Phone, area = 'Al Barsha') {
  await phone.tap(/^Schedule & Pay/);
  await chooseSlot(phone, 0, '9 am - 12 pm');
  await phone.tap('Select area');
  await tapAtRest(phone.text(area));
  await phone.tap('Save');
  await isOnTop(phone, { name: 'ReviewAndCheckout' });
}

export const cardPage = (phone: Phone) => phone.page.frameLocator('iframe[title="Card details"]');

export async function payWith(phone: Phone, card: CardKind) {
  // The fields live in a frame of their own, where a search of the outer page does not reach.
  await cardPage(phone).getByLabel('Card number').fill(testCards[card]);
  await cardPage(phone).getByRole('button', { name: 'Pay now' }).tap();
}
