/*
 * Journeys in which a seller answers offers: accepting, countering, inviting, telling the last
 * price or dismissing. An answer starts from a row of the list and is given in a sheet over it,
 * while helpers change the same offer or the ad's price behind the app's back. That order matters:
 * the sheet is opened first and then made stale, so the answer has to meet the new state. The
 * bodies sent to the backend show whether an answer went out, and how often.
 */
import assert from 'node:assert/strict';
import { demoAds } from '../../local-backend/selling/demo-ads.ts';
import { ArabicTranslations as ar } from '../../src/config/texts/arabic.ts';
import { eventsNamed, goBack, isOnTop, isTold, seeTitle, tapInDialog } from '../support/app.ts';
import { asBuyer } from '../support/buyer.ts';
import { withCommas } from '../support/car-page.ts';
import { OOPS, WENT_WRONG } from '../support/failures.ts';
import { bodiesSentTo } from '../support/gate.ts';
import { eventually, journey } from '../support/journey.ts';
import { findCar, openCar } from '../support/market.ts';
import { cutPrice, makeOffer, returnToApp } from '../support/others.ts';
import type { Phone } from '../support/phone.ts';
import { asSeller, startInPortal } from '../support/seller.ts';
import { holdTimer } from '../tour/in-page.ts';

const OFFERS = 'get-all-offers-and-deals-status';
const PRICE_ANSWER = 'update-last-price';
const STATUS_ANSWER = 'change-offer-status';
const SUCCESS_MS = 3000;
const { bargaining, expiring, eligible } = demoAds.uae;

/**
 * Also used to open the list afresh after an offer was made behind the app's back.
 */
async function openOffers(phone: Phone, carId = bargaining) {
  await startInPortal(phone, carId);
  await phone.tap(/^Offers received/);
}

/**
 * A sheet that is still closing would cover the list, so its end is awaited before the row is
 * tapped. A string is an amount in dirhams as the row's label spells it; other labels, such as
 * Arabic ones, need a pattern.
 */
async function choose(phone: Phone, offer: string | RegExp, answer: string) {
  await phone.role('dialog').waitFor({ state: 'detached' });
  await phone.tap(typeof offer === 'string' ? `Action: AED ${offer}` : offer);
  await phone.tap(answer);
}

/** The same device in other hands. */
async function handOver(phone: Phone, stored: Record<string, string>, list: 'BUYER' | 'SELLER') {
  // Storage belongs to the origin, so it has to be cleared from a page of the same origin; an
  // image does this without the app running and writing to it again. The backend keeps its offers,
  // which is how they pass from one person to the other.
  await phone.page.goto(`${phone.backend.origin}mark.svg`);
  await phone.page.evaluate(() => localStorage.clear());
  await phone.start({ stored });
  await phone.openRoute('Notification', { type: list });
}

journey("a buyer's offer reaches the seller, and the seller's counter the buyer", async (phone) => {
  await phone.start({ stored: await asBuyer(phone) });
  await openCar(phone, `carID=${bargaining}`, { subScreen: 'make-offer' });
  // From the top of the range five large steps down. The resulting amount is read from the slider
  // rather than assumed, and identifies the offer from here on.
  for (const key of ['End', ...Array(5).fill('PageDown')]) await phone.role('slider').press(key);
  const offered = withCommas(Number(await phone.role('slider').getAttribute('aria-valuenow')));
  await phone.tap(`Offer AED ${offered}`);
  await phone.see(`You offered AED ${offered}`);

  await handOver(phone, await asSeller(phone), 'SELLER');
  await phone.tap(new RegExp(`^You have a new offer, A buyer offers AED ${offered}`));
  await phone.see('48 hours left');
  await choose(phone, offered, 'Send counter offer');
  await phone.role('button', 'Counter').waitFor();
  await phone.role('slider').press('ArrowLeft');
  // Waits for the sum that goes with the moved slider: a counter of 91,500 leaves the seller
  // 88,875, so 2,625 is taken off.
  await phone.see(/you get: AED 88,875$/);
  await phone.tap('Counter & Update Last Price');
  await phone.tap(/^Other offers\s+\(4\)/);
  await phone.see('You countered with AED 91,500');
  // Compares the named field and lets the event carry others.
  assert.partialDeepStrictEqual(await eventsNamed(phone, 'Offer_Action'), [{ source: 'Counter' }]);

  await handOver(phone, await asBuyer(phone), 'BUYER');
  await phone.tap(/^You have a counter offer, .* suggests AED 91,500/);
  await isOnTop(phone, { name: 'CarDetail' });
  await phone.see(/^Seller.* AED 91,500/);
});

const AUTO_REJECTED = /^We auto-rejected these offers/;

journey('a counter offer starts above an offer that came close to the last one', async (phone) => {
  await openOffers(phone);
  await phone.see('Action required');
  // Checked before the offer is made, so that its later appearance is due to that offer.
  await phone.seeNo(AUTO_REJECTED);

  // The buyer whom the seller has asked for 87,000.
  await makeOffer(phone, 50_001, 86_000, '500000911');
  await openOffers(phone);
  await phone.see(AUTO_REJECTED);
  await phone.see('Rejected for you: below your last price');
  await choose(phone, '86,000', 'Send counter offer');
  // One step of 500 above the buyer's 86,000, although the seller had asked for 87,000 before.
  await phone.see(/^AED 86,500/);
  await phone.tap('Counter & Update Last Price');
  await phone.tap(/^Other offers/);
  await phone.see('You countered with AED 86,500');
});

journey('a chosen counter offer stays until its buyer names another amount', async (phone) => {
  // The helper that makes offers wants the inspection's id, not the car's.
  const { inspectionID } = await findCar(phone, `carID=${bargaining}`);
  const slider = phone.role('slider');
  // The slider moves after a reload, so its value is asked for until it fits.
  const isAt = (price: number) =>
    eventually(async () => assert.equal(await slider.getAttribute('aria-valuenow'), String(price)));
  /** The list lies under the open sheet. */
  async function returnToOffer(price: number) {
    await makeOffer(phone, inspectionID, price);
    await returnToApp(phone);
    const name = `Action: AED ${withCommas(price)}`;
    // The open sheet hides the list from the accessibility tree, so hidden buttons are included
    // and mere presence is enough. Without this wait the slider could be checked before the new
    // offer has arrived.
    await phone.page.getByRole('button', { name, includeHidden: true }).waitFor({ state: 'attached' });
  }

  await openOffers(phone);
  await choose(phone, '88,000', 'Send counter offer');
  // Three steps end at 90,500, where one step in the first journey ended at 91,500: 500 a step.
  for (const key of Array(3).fill('ArrowLeft')) await slider.press(key);
  // This offer comes from another buyer than the one being answered, so the chosen amount has to
  // stay.
  await returnToOffer(86_000);
  await isAt(90_500);

  // The chosen 90,500 now exceeds the advertised price. The counter is refused and the slider
  // falls to 89,500, one step below the new price.
  await cutPrice(phone, bargaining, 90_000);
  await phone.tap(/^Counter/);
  await isTold(phone, 'Last price cannot be higher than advertising price.');
  await isAt(89_500);
  await phone.tap('Close');

  await choose(phone, '86,000', 'Send counter offer');
  await slider.press('ArrowLeft');
  await isAt(89_000);
  // This time the sheet's own buyer raises the offer from 86,000 to 87,500, which discards the
  // chosen 89,000 and puts the slider back at 89,500.
  await returnToOffer(87_500);
  await isAt(89_500);
});

journey(
  'accepting a low offer is sent once, brings the badge offer and lowers the last price',
  async (phone) => {
    await openOffers(phone);
    await phone.see('38 hours left');
    await phone.role('button', 'History').nth(1).tap();
    await choose(phone, '88,000', 'Accept offer');
    // The second click must not send a second answer; the count of requests below checks it.
    await phone.role('button', 'Accept & Update Last Price').dblclick();

    await phone.tap('Activate “Negotiable” badge');
    await phone.seeNo('You’ve qualified for a badge');
    assert.partialDeepStrictEqual(await bodiesSentTo(phone, 'apply-badge'), [
      { type: 'negotiable', days: 10 },
    ]);
    // The comparison of bodies by parts would let extra entries pass, so the number is checked by
    // itself.
    assert.equal((await bodiesSentTo(phone, PRICE_ANSWER)).length, 1);
    await phone.seeNo('AED 88,000');
    await phone.see('You countered with AED 87,000');

    await choose(phone, '84,000', 'Tell buyer my last price');
    // The accepted offer has become the last price, and this is the amount the next buyer is told.
    await phone.see('My last, non-negotiable, price is AED 88,000');
  },
);

journey('a refused or failed answer leaves the sheet open, and a dismissal says so', async (phone) => {
  const { backend } = phone;
  await openOffers(phone);
  await choose(phone, '88,000', 'Accept offer');
  // The status reads as a success, so the text alone marks this as a refusal.
  const tooHigh = { status: '200', response: 'price greater than listing price.' };
  await backend.fault({ path: PRICE_ANSWER, body: tooHigh, times: 1 });
  await phone.tap('Accept & Update Last Price');
  await isTold(phone, 'Last price cannot be higher than advertising price.');
  // An empty answer to a price change counts as a failure, unlike the empty answer to a dismissal
  // further down.
  await backend.fault({ path: PRICE_ANSWER, body: {}, times: 1 });
  await phone.tap('Accept & Update Last Price');
  await isTold(phone, WENT_WRONG);
  await phone.tap('Close');

  await choose(phone, '88,000', 'Invite buyer to visit');
  // A failed request and a refusal in the body have to end alike, with the sheet still open for
  // another try.
  for (const fault of [{ status: 500 }, { body: { status: '403' } }]) {
    await backend.fault({ path: STATUS_ANSWER, times: 1, ...fault });
    await phone.tap('Confirm');
    await isTold(phone, OOPS);
  }
  await phone.tap('Close');

  // Set before the dismissal, whose success message is looked for afterwards; the length has to
  // match the timer to be held.
  await phone.page.evaluate(holdTimer, SUCCESS_MS);
  await backend.fault({ path: 'seller-api/login', status: 500 });
  await backend.fault({ path: STATUS_ANSWER, body: {}, times: 1 });
  await phone.role('dialog').waitFor({ state: 'detached' });
  // The steps of choose are written out because the answer itself is clicked twice.
  await phone.tap('Action: AED 84,000');
  await phone.role('button', 'Dismiss offer').dblclick();
  await phone.see('Your offer has been dismissed');
  const statuses = (await bodiesSentTo(phone, STATUS_ANSWER, 3)).map(({ status }) => status);
  // Both failed invitations were sent, while the double click added a single rejection.
  assert.deepEqual(statuses, ['invite', 'invite', 'rejected']);
  await isOnTop(phone, { name: 'OffersComponentScreen' });
});

journey('an offer is accepted at the price to which the ad was cut meanwhile', async (phone) => {
  await openOffers(phone);
  await choose(phone, '88,000', 'Accept offer');
  // The ad drops below the 88,000 on the open sheet. The first tap is refused and brings the sheet
  // to 87,000, and the second accepts at that amount.
  await cutPrice(phone, bargaining, 87_000);
  await phone.tap('Accept & Update Last Price');
  await isTold(phone, 'Last price cannot be higher than advertising price.');
  await phone.role('dialog').getByText('87,000').waitFor();
  await phone.tap('Accept & Update Last Price');
  await phone.seeNo('AED 87,000');
  await phone.see('AED 84,000');
});

journey('an offer that its buyer has improved is not dismissed unseen', async (phone) => {
  const { inspectionID } = await findCar(phone, `carID=${bargaining}`);
  await makeOffer(phone, inspectionID, 86_000);
  await openOffers(phone);
  await phone.tap('Action: AED 86,000');
  await makeOffer(phone, inspectionID, 87_500);
  // The sheet still shows 86,000 while the backend holds 87,500, so the answer is withheld and the
  // new amount shown.
  await phone.tap('Dismiss offer');
  await isTold(phone, 'The buyer has changed this offer.');

  await phone.role('dialog').getByText('87,500').waitFor();
  // Offers are loaded again before a dismissal is sent. When that load fails, nothing may go out,
  // hence the empty list of answers.
  await phone.backend.fault({ path: OFFERS, status: 500, times: 1 });
  await phone.tap('Dismiss offer');
  await isTold(phone, OOPS);
  assert.deepEqual(await phone.backend.requests(STATUS_ANSWER), []);

  await phone.tap('Dismiss offer');
  await phone.see('Your offer has been dismissed');
});

journey('an offer that was accepted by itself meanwhile takes its sheet along', async (phone) => {
  await openOffers(phone);
  // The two rows differ in depth: the invitation has a further page before its answer, the
  // dismissal is given on the first. Both must notice that the offer is gone.
  for (const [price, buyer, pages, answer] of [
    ['88,000', '500000910', ['Invite buyer to visit'], 'Confirm'],
    ['84,000', '500000911', [], 'Dismiss offer'],
  ] as const) {
    await phone.tap(`Action: AED ${price}`);
    for (const page of pages) await phone.tap(page);
    // Has to come from the buyer whose sheet is open, since it is that buyer's offer which gets
    // accepted by itself.
    await makeOffer(phone, 50_001, 95_000, buyer);
    await phone.tap(answer);
    await isTold(phone, 'This offer can no longer be answered.');
    await phone.role('dialog').waitFor({ state: 'detached' });
    await phone.seeNo(`Action: AED ${price}`);
  }
});

journey(
  'a large cut is asked about first; no room and no last price disable their buttons',
  async (phone) => {
    await openOffers(phone, expiring);
    await phone.see('1 hour left');
    // Amounts are taken from the screen in the order shown, the lower one first. The pattern asks
    // for at least five digits or commas and nothing else, which leaves out hours and counts.
    const [low = '', high = ''] = (await phone.text(/^[\d,]{5,}$/).allTextContents()).map((price) =>
      price.trim(),
    );

    await choose(phone, high, 'Send counter offer');
    // The higher offer leaves no amount above it to counter with.
    assert.ok(await phone.role('button', 'Counter').isDisabled());
    await phone.tap('Close');
    await choose(phone, high, 'Tell buyer my last price');
    assert.ok(await phone.role('button', 'Send message').isDisabled());
    await phone.tap('Close');

    async function counterLow() {
      await choose(phone, low, 'Send counter offer');
      // The lowest counter makes the cut large enough for the question to appear.
      await phone.role('slider').press('Home');
      await phone.tap('Counter');
      await phone.see(/^Send a counter offer of AED [\d,]+\?$/);
    }
    await counterLow();
    await tapInDialog(phone, 'Cancel');
    await counterLow();
    // One prompt was cancelled and another is open, and neither has changed the price yet.
    assert.deepEqual(await phone.backend.requests(PRICE_ANSWER), []);

    // The long delay keeps the request pending, so the disabled button can be observed; the wait
    // below is for its arrival, not for its answer.
    await phone.backend.fault({ path: PRICE_ANSWER, delayMs: 60_000 });
    await tapInDialog(phone, 'Send counter offer');
    await phone.backend.arrived(PRICE_ANSWER);
    assert.ok(await phone.role('button', 'Cancel').isDisabled());
    assert.equal((await eventsNamed(phone, 'Price_Prompt_Shown')).length, 2);
    assert.partialDeepStrictEqual(await eventsNamed(phone, 'Price_Change_Confirmed'), [
      { source: 'counter_offer' },
    ]);
  },
);

journey("another car's failed load shows no old offers, and can be tried again", async (phone) => {
  await openOffers(phone);
  await phone.see('Action required');
  // Requests still under way would otherwise use up the fault meant for the next car.
  await phone.backend.settled();
  // Opening the other car asks for offers twice. Both must fail, and the third request, from "Try
  // again", then succeeds.
  await phone.backend.fault({ path: OFFERS, status: 500, times: 2 });
  await phone.openRoute('SellerPortalBottom', { carId: String(eligible) });
  await phone.backend.received(OFFERS, 2);
  await phone.tap(/^Offers received/);
  await phone.tap('Try again');
  await phone.see('No offers requiring a response');
});

journey(
  'in Arabic the last price is told, and the portal counts one offer less',
  { edition: 'ksa' },
  async (phone) => {
    await startInPortal(phone, demoAds.ksa.bargaining, { edition: 'ksa', language: 'ar' });
    await phone.tap(new RegExp(`^${ar.offers_received}`));
    await choose(phone, /88,000/, ar.tell_buyer_last_price);
    await phone.tap(ar.send_message_label);
    // The portal's count depends on this answer, so it has to reach the backend before going back.
    await phone.backend.received(STATUS_ANSWER);
    await goBack(phone);

    // The number is tied to the start of the text, so 11 would not pass for 1.
    await phone.see(new RegExp(`^1\\s+${ar.active_label}`));
    await phone.tap(new RegExp(`^${ar.offers_received}`));
    await seeTitle(phone, ar.action_required);
    await phone.tap(new RegExp(`^${ar.other_offers}`));
    await phone.see('أرسلت سعرك النهائي 92,000 ريال');
  },
);
