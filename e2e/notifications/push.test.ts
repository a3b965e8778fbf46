import assert from 'node:assert/strict';
import { demoCars } from '../../local-backend/demo-cars.ts';
import { demoAds } from '../../local-backend/selling/demo-ads.ts';
import { eventsNamed, goBack, isOnTop, seeTitle, tapInDialog } from '../support/app.ts';
import { asBuyer } from '../support/buyer.ts';
import { eventually, journey } from '../support/journey.ts';
import { cards, openBuy, pageQueries, scrollUntil } from '../support/list.ts';
import { openCar } from '../support/market.ts';
import { PUT_OFF } from '../support/permission.ts';
import type { Phone } from '../support/phone.ts';
import { lower, openPricing } from '../support/pricing.ts';
import { startAsSeller, startInPortal } from '../support/seller.ts';

const PROMPT = 'To receive alerts for matching cars, hot deals, price drops and offers';
const { inspected, dealer, withoutAssistant } = demoCars.uae;

/** By the time the unread flags are asked for, the app has started. */
async function steer(phone: Phone, call: 'tap' | 'restartWith', payload: object) {
  // Later calls pass at once, as the first such request has long been counted.
  await phone.backend.received('user-notification-status', 1);
  // The payload is written into the script as a JSON literal. The void drops the call's result, so
  // the step does not wait for a promise from it; a restart can then go on while the journey
  // listens for the load.
  await phone.page.evaluate(`void standIns.push.${call}(${JSON.stringify(payload)})`);
}

journey(
  'a tapped message is followed over a car with an open sheet, and over another list',
  async (phone) => {
    await phone.start();
    await openCar(phone, `carID=${inspected}`);
    await steer(phone, 'tap', { screenName: 'Detail', car: dealer, notification_push_id: '2' });
    await isOnTop(phone, { name: 'CarDetail', params: { data: { carID: dealer }, source: 'Push' } });
    // This message carried a push id, so following it also has to report it as read.
    await phone.backend.received('update-notification-status', 1);

    await steer(phone, 'tap', { screenName: 'Detail', car: inspected });
    await phone.tap("I'm interested");
    await phone.see('What would you like to do?');
    await steer(phone, 'tap', { carIds: `${dealer}`, eventId: 45 });
    // The sheet lies over the car, and has to close when the message leads to a list.
    await phone.seeNo('What would you like to do?');
    await seeTitle(phone, 'Just for you 🔥');

    await steer(phone, 'tap', { featuredString: 'Top Condition' });
    await seeTitle(phone, 'Hot deals on wheels 🔥');
    await cards(phone).nth(1).waitFor();
    // Pages count from 0, so page 1 is the second one. It is searched for among all the queries
    // because scrolling may have asked for more pages by then.
    const further = async () => (await pageQueries(phone)).find(({ page }) => page === 1);
    await scrollUntil(phone, async () => Boolean(await further()));
    // The filter must also hold for the cards loaded while scrolling, not just for the first ones.
    assert.equal((await further())?.filters, 'top_condition=1');
  },
);

journey(
  'the later of two messages is followed, though the form of the first opens meanwhile',
  async (phone) => {
    await phone.start();
    await phone.backend.fault({ path: 'detailapi/view', delayMs: 1500, times: 1 });
    await steer(phone, 'tap', { screenName: 'Detail', car: inspected, subScreenName: 'make-offer' });
    await isOnTop(phone, { name: 'CarDetail' });
    // Sets up the race: the first car's details take 1.5 seconds and the second message's lookup
    // 4. The form of the first therefore opens while the second is still being looked up.
    await phone.backend.fault({ path: 'indexes', delayMs: 4000, times: 1 });
    await steer(phone, 'tap', { screenName: 'Detail', car: dealer });
    await isOnTop(phone, { name: 'MakeAnOffer' });
    // The form was on top a moment ago, and the later message still has to win with its own car.
    await isOnTop(phone, { name: 'CarDetail', params: { data: { carID: dealer } } });
  },
);

journey('the Buy tab opens at its list or search, though a car was left open in it', async (phone) => {
  await openBuy(phone);
  await cards(phone).first().tap();
  await isOnTop(phone, { name: 'CarDetail' });
  await steer(phone, 'tap', { carIds: '1,2' });
  // The message left its list above the open car in the Buy tab; this button has to lead to Browse
  // and not back to the car.
  await phone.tap('Browse more cars');
  await isOnTop(phone, { name: 'Browse' });

  await cards(phone).first().tap();
  await isOnTop(phone, { name: 'CarDetail' });
  await steer(phone, 'tap', { screenName: 'NotificationHistory' });
  await phone.tap('Home', 'tab');
  await phone.tap('Search for make or model');
  await isOnTop(phone, { name: 'Search' });
});

journey(
  'a message for a seller leads from one car’s portal to another’s, and to the seller’s list',
  async (phone) => {
    const { bargaining, withBadges } = demoAds.uae;
    await startInPortal(phone, withBadges);
    await steer(phone, 'tap', { screenName: 'sellerLogin', car: bargaining, subScreenName: 'offers' });
    await isOnTop(phone, { name: 'OffersComponentScreen' });
    // The screen has the same name for every car, so the amount is checked as well.
    await phone.see(/88,000/);

    // In the second round the history is already open, with the Buyer tab chosen, and the same
    // message must switch it to the seller's list again.
    for (let round = 0; round < 2; round++) {
      await steer(phone, 'tap', { screenName: 'NotificationHistory', subScreenName: 'SELLER' });
      await phone.see('You have a new offer');
      await phone.tap('Buyer', 'tab');
      await phone.see('Picked for you');
    }
  },
);

journey('a question that needs its answer waits while a message is followed', async (phone) => {
  const keep = 'Keep “Negotiable” badge';
  await openPricing(phone, 'withBadges');
  await lower(phone, 'Advertising Price', 1);
  await phone.tap('Update Advertising Price');
  await phone.see(keep);

  await steer(phone, 'tap', { screenName: 'Detail', car: inspected });
  // The question must not cover the car that the message opens, yet has to be there again after
  // going back, since it is still unanswered.
  await phone.seeNo(keep);
  await phone.see("I'm interested");
  await goBack(phone);
  await phone.tap(keep);
  await phone.seeNo(keep);
  await isOnTop(phone, { name: 'PricingComponentScreen' });
});

journey(
  'a price form left open in one tab never shows the car that a message opens in another',
  async (phone) => {
    const { bargaining, sellerManaged } = demoAds.uae;
    await startAsSeller(phone);
    await phone.role('tab', 'Seller center').waitFor();
    await phone.openRoute('BaseSeller', { carId: bargaining });
    await phone.tap(/^Set car price/);
    await phone.see('AED 92,000*');

    await steer(phone, 'tap', { screenName: 'sellerLogin', car: sellerManaged });
    // The message's car arrives as text, while the route opened by hand above keeps its number;
    // the two checks differ in type for that reason.
    await isOnTop(phone, { name: 'BaseSeller', params: { carId: `${sellerManaged}` } });
    await phone.see('Get badges');
    await goBack(phone);
    await phone.tap('Home', 'tab');
    await isOnTop(phone, { name: 'BaseSeller', params: { carId: bargaining } });
    await phone.tap(/^Set car price/);
    // The first car's form is opened again from its own tab and must still hold its own price,
    // untouched by the second car.
    await phone.see('AED 92,000*');
  },
);

journey('the message that opens the app is followed once, and no prompt comes in its way', async (phone) => {
  await phone.start();
  await phone.backend.received('user-notification-status', 1);
  // With the permission denied the app has a reason to ask, so the empty list of prompts below
  // means something.
  await phone.page.evaluate("standIns.push.setPermission('denied')");
  // The listener has to exist before the restart, or the load could be over before anyone waits
  // for it.
  const reloaded = phone.page.waitForEvent('load');
  await steer(phone, 'restartWith', {
    screenName: 'Detail',
    car: `${inspected}`,
    subScreenName: 'make-offer',
  });
  await reloaded;
  await isOnTop(phone, { name: 'MakeAnOffer' });
  assert.deepEqual(await eventsNamed(phone, 'Notification_Permission_Prompt_Shown'), []);

  // A slow first start has asked before it ended.
  await phone.page.evaluate("localStorage.removeItem('notifications_prompt_last_shown_timestamp')");
  await phone.page.reload();
  await phone.see(PROMPT);
  // A second reload ends at Home and not at the offer form, so the message was not followed again.
  await isOnTop(phone, { name: 'HomeScreen' });
});

journey('without the permission each action of a buyer asks for it, until it is given', async (phone) => {
  // PUT_OFF is spread last, so its entries win over the buyer's where both have the same key.
  await phone.start({ stored: { ...(await asBuyer(phone)), ...PUT_OFF } });
  await openCar(phone, `carID=${inspected}`, { subScreen: 'track-price' });
  await phone.tap('Notify Me');
  await tapInDialog(phone, 'Remind me later');
  await phone.seeNo(PROMPT);
  await isOnTop(phone, { name: 'CarDetail' });

  await openCar(phone, `carID=${withoutAssistant}`, { subScreen: 'ask' });
  await phone.tap('Send us your question');
  await phone.role('textbox', 'Ask a question').fill('Is there a spare key?');
  await phone.tap('Submit');
  await tapInDialog(phone, 'Enable Notifications');
  await phone.seeNo(PROMPT);
  await isOnTop(phone, { name: 'TestDriveSuccess' });

  const triggers = async (step: string) =>
    (await eventsNamed(phone, `Notification_Permission_Prompt_${step}`)).map(({ trigger }) => trigger);
  // The accepted answer is the latest and may be logged with a delay, so it is waited for. The
  // skipped one dates from the step before and can be read at once.
  await eventually(async () => assert.deepEqual(await triggers('Accepted'), ['ask_question']));
  assert.deepEqual(await triggers('Skipped'), ['track_price']);
  // Two prompts were answered but the system was asked just once, for the accepted one.
  assert.deepEqual(await phone.page.evaluate('standIns.push.systemPages'), ['permission request']);
});
