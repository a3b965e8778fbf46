/*
 * Takes badges for one published ad and checks them in the form's preview, in the portal and in
 * the market. A badge may need two requests, a price change and then the badge itself, so the
 * journeys count and delay them separately. Leaving the form early, a second tap and a push
 * message on top are tried while a request is under way. The ad is the same throughout, and its
 * advertising price starts at AED 100,000.
 */
import assert from 'node:assert/strict';
import { demoCars } from '../../local-backend/demo-cars.ts';
import { demoAds } from '../../local-backend/selling/demo-ads.ts';
import { eventsNamed, goBack, isOnTop, tapInDialog } from '../support/app.ts';
import { OOPS } from '../support/failures.ts';
import { bodiesSentTo } from '../support/gate.ts';
import { journey } from '../support/journey.ts';
import { cards } from '../support/list.ts';
import { findCar, openCar } from '../support/market.ts';
import type { Phone } from '../support/phone.ts';
import { BADGE, inPortal, lower, PRICE } from '../support/pricing.ts';
import { startInPortal } from '../support/seller.ts';

const CAR = `carID=${demoAds.uae.bargaining}`;
const GET_BADGE = 'Update & get badge';

/**
 * Looks inside the card alone and for the whole text, so the same sum elsewhere in the form does
 * not count.
 */
const seeInPreview = (phone: Phone, text: string) => cards(phone).getByText(text, { exact: true }).waitFor();

/**
 * Goes through the row in the portal, as a seller would, and returns when the preview is there.
 */
async function openBadge(phone: Phone, row: RegExp) {
  await startInPortal(phone, demoAds.uae.bargaining);
  await phone.tap(row);
  await phone.see('How your ad will look...');
}

journey('a lower last price earns the negotiable badge, and leaves the price alone', async (phone) => {
  await openBadge(phone, /^Negotiable/);
  await phone.see(/^Reduce Last Price to AED 90,000 or less/);
  await phone.see('AED 2,500 + VAT success fee applies to your selling price');
  assert.equal(await lower(phone, 'Update last price', 60), 60_000);
  // Only the last price was lowered, and buyers do not see it, so the card must keep the
  // advertising price.
  await seeInPreview(phone, 'AED 100,000');

  await phone.tap(GET_BADGE);
  await phone.see('Reduce Last Price to AED 60,000?');
  await tapInDialog(phone, 'Yes, Update');
  await inPortal(phone);
  assert.partialDeepStrictEqual(await eventsNamed(phone, 'Price_Change_Confirmed'), [
    { source: 'negotiable_badge' },
  ]);
  assert.partialDeepStrictEqual(await findCar(phone, CAR), { salePrice: 100_000, negotiable: 1 });
});

journey("a cut earns the price-dropped badge, which buyers find on the car's page", async (phone) => {
  await openBadge(phone, /^Price dropped/);
  // Ten steps take the price from 100,000 to 90,000, a cut of 10 %. The preview writes a space
  // before the percent sign and the car's page does not, so the two texts differ on purpose of the
  // match.
  await lower(phone, 'Update ad price', 10);
  await seeInPreview(phone, 'AED 90,000');
  await seeInPreview(phone, '10 % off');

  // Refuses the price change once. The reason must be shown as it came, and no badge asked for
  // until the price is accepted: after two taps there is one badge request.
  await phone.backend.fault({ path: PRICE, body: { status: '200', response: 'Not today.' }, times: 1 });
  await phone.tap(GET_BADGE);
  await phone.see('Not today.');
  await phone.tap(GET_BADGE);
  await phone.see('Awesome, your badge is active');
  await inPortal(phone);
  assert.partialDeepStrictEqual(await bodiesSentTo(phone, BADGE), [{ type: 'price_dropped', days: 7 }]);
  assert.equal((await phone.backend.requests(BADGE)).length, 1);

  await openCar(phone, CAR);
  await phone.see('10% off');
  await phone.see('Good price');
});

journey('a badge that is being applied is not applied again from the portal', async (phone) => {
  await openBadge(phone, /^Price dropped/);
  await lower(phone, 'Update ad price', 10);
  // Eight seconds keep the badge request open while the seller goes back and taps the same row
  // again.
  await phone.backend.fault({ path: BADGE, delayMs: 8000, times: 1 });
  await phone.tap(GET_BADGE);
  await phone.backend.arrived(BADGE);
  await goBack(phone);
  await inPortal(phone);
  // With force, Playwright skips its checks and sends the tap even to a button that does not take
  // it, which is the case to be tried here.
  await phone
    .role('button', /^Price dropped/)
    .first()
    .tap({ force: true });

  await phone.see('Badge applied successfully!');
  assert.equal((await phone.backend.requests(BADGE)).length, 1);
});

journey('a badge that is applied under another screen closes its form, and covers nothing', async (phone) => {
  const message = { screenName: 'Detail', car: demoCars.uae.dealer };
  // The count is the total of badge requests in the journey, not in this call, hence 1 and then 2.
  async function takeBadge(row: RegExp, button: string, count: number) {
    await openBadge(phone, row);
    await phone.backend.fault({ path: BADGE, delayMs: 2500, times: 1 });
    await phone.tap(button);
    await phone.backend.arrived(BADGE, count);
    // Opens a car's page over the form while the badge is pending. void makes the expression
    // undefined, so evaluate does not wait for whatever the tap returns.
    await phone.page.evaluate(`void standIns.push.tap(${JSON.stringify(message)})`);
    await isOnTop(phone, { name: 'CarDetail' });
    await phone.see('Badge applied successfully!');
    await goBack(phone);
    await inPortal(phone);
    // The row can be tapped only if neither the form nor a message is left lying over the portal.
    await phone.tap(/^Set car price/);
    await phone.see('Update Advertising Price');
  }

  await takeBadge(/^Negotiable/, GET_BADGE, 1);
  await takeBadge(/^Great price/, 'Get "Great price" badge', 2);
});

journey(
  'a level that the price has earned is on in the portal before its record has come back',
  async (phone) => {
    await openBadge(phone, /^Great price/);
    // The seller's record is held back for a minute, so "ON" has to come from what the app already
    // knows.
    await phone.backend.fault({ path: 'seller-api/login', delayMs: 60_000 });
    await phone.tap('Get "Great price" badge');
    await inPortal(phone);
    await phone.see('ON');
  },
);

journey('a chip or the slider chooses a deal level, and a failure takes "Well done!" away', async (phone) => {
  await openBadge(phone, /^Great price/);
  await seeInPreview(phone, 'AED 87,500');
  // The far end of the slider gives the fair level; the chip then moves both the level and the
  // price, to AED 93,000.
  await phone.role('slider', 'Update ad price').press('End');
  await phone.see('Get "Fair price" badge');
  await phone.tap('Good price');
  await seeInPreview(phone, 'AED 93,000');

  await phone.backend.fault({ path: BADGE, status: 500, times: 1 });
  await phone.tap('Get "Good price" badge');
  await phone.see(OOPS);
  // The praise must not stay behind the alert, as the badge was not given.
  await phone.seeNo('Well done!');
  await tapInDialog(phone, 'OK');
  await phone.seeNo(OOPS);

  await phone.tap('Get "Good price" badge');
  await inPortal(phone);
  // The failed attempt is among the two bodies, so the last one is the attempt that succeeded.
  assert.partialDeepStrictEqual((await bodiesSentTo(phone, BADGE, 2)).at(-1), { type: '', days: '' });
  assert.partialDeepStrictEqual(await eventsNamed(phone, 'Badge_Added'), [{ type: 'Good Price' }]);
  assert.partialDeepStrictEqual(await findCar(phone, CAR), { salePrice: 93_000, good_deal: 1 });
});

journey('an urgent sale takes its days, and leads on to the price', async (phone) => {
  await startInPortal(phone, demoAds.uae.bargaining);
  await phone.see('Price trackers');
  await phone.openRoute('SellerPortalBadgesScreen', { badgeType: 1 });
  const days = phone.role('textbox', 'Enter days');
  await days.fill('11');
  await phone.tap('Enable badge');
  await phone.see('Days cannot be greater than 10.');
  // An Arabic-Indic five followed by a letter must be read as 5: the preview, the confirmation and
  // the request all carry the Latin digit.
  await days.fill('٥a');
  await seeInPreview(phone, 'Urgent sale - 5 days');

  await phone.tap('Enable badge');
  await phone.see('Full Ad will be automatically removed after 5 days');
  await phone.tap('Confirm & Activate Badge');
  await phone.see('reduce price to AED 88,000');
  assert.partialDeepStrictEqual(await bodiesSentTo(phone, BADGE), [{ type: 'urgent_sales', days: '5' }]);
  await phone.tap('Go to Ad Pricing');
  await phone.see('Update Advertising Price');
  await goBack(phone);
  await inPortal(phone);
});
