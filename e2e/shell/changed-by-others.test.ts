/*
 * Changes the market behind the app's back, through the helpers that remove an ad, make an offer
 * or accept one, and checks that screens which are already open find out. The order matters
 * throughout: the screen is first brought to its old state and seen there, then the change is
 * made, and then the app is given a reason to ask again, such as a tap, a pull, a return to the
 * tab or a change of visibility.
 */
import assert from 'node:assert/strict';
import { demoAds } from '../../local-backend/selling/demo-ads.ts';
import { goBack, isOnTop, isTold } from '../support/app.ts';
import { asBuyer } from '../support/buyer.ts';
import { chooseAction } from '../support/car-page.ts';
import { eventually, journey } from '../support/journey.ts';
import { findCar, openCar } from '../support/market.ts';
import { acceptOffer, makeOffer, removeAd } from '../support/others.ts';
import type { Phone } from '../support/phone.ts';
import { startInPortal } from '../support/seller.ts';

const { bargaining, expiring } = demoAds.uae;
const GONE = 'This car is not on sale';

const pullDown = (phone: Phone) => phone.swipe({ x: 195, y: 320 }, { x: 195, y: 640 });

const viewedCars = (phone: Phone) => phone.role('list', 'recently viewed').getByRole('listitem');

journey('a removed ad says so, offers the list, and leaves Home', async (phone) => {
  // The ids are stored as strings, in the order in which the cars are to appear: `bargaining`
  // comes first, and is the one removed and tapped below.
  const stored = { RECENT_CARS_STORAGE_KEY: JSON.stringify([bargaining, expiring].map(String)) };
  await phone.start({ stored });
  await eventually(async () => assert.equal(await viewedCars(phone).count(), 2));

  await removeAd(phone, bargaining);
  await viewedCars(phone).first().getByRole('button').first().tap();
  await phone.see(GONE);
  await phone.seeNo('Try again');
  await phone.tap('Browse more cars');
  await phone.role('article').first().waitFor();

  await phone.tap('Home', 'tab');
  await eventually(async () => assert.equal(await viewedCars(phone).count(), 1));

  await phone.tap('Buy', 'tab');
  await removeAd(phone, expiring);
  await phone.tap('Home', 'tab');
  await eventually(async () => assert.equal(await viewedCars(phone).count(), 0));

  const link = `${phone.backend.origin}uae/used-car/toyota/prado/2021/50001-${bargaining}/make-offer`;
  // The link reaches the running app as a message, without a reload, so this covers a removed ad
  // opened straight at its offer form.
  await phone.page.evaluate((data) => postMessage(data), { link });
  await phone.see(GONE);
});

/**
 * Each entry opens one form on a car's page. `fill` brings it to the point where the `submit`
 * button shows, and is left out where that button is there from the start.
 */
const openForms: { subScreen: string; carId: number; fill?(phone: Phone): Promise<void>; submit: RegExp }[] =
  [
    {
      subScreen: 'test-drive',
      carId: expiring,
      async fill(phone) {
        for (const choice of [/, /, /^\w{3} \d\d$/, /^\d+:\d\d/]) await phone.tap(choice, 'radio');
        await phone.tap('Continue');
      },
      submit: /^Submit request/,
    },
    {
      subScreen: 'make-offer',
      carId: demoAds.uae.eligible,
      fill: (phone) => phone.role('slider').press('ArrowDown'),
      submit: /^Offer AED/,
    },
    { subScreen: 'track-price', carId: demoAds.uae.withBadges, submit: /^Notify Me/ },
    {
      subScreen: 'ask',
      carId: bargaining,
      async fill(phone) {
        await phone.role('textbox').fill('Can you deliver to Muscat?');
        await phone.tap('Send');
      },
      submit: /^Get a call back/,
    },
  ];

for (const { subScreen, carId, fill, submit } of openForms) {
  journey(`the open "${subScreen}" form of a removed ad tells its buyer why it is refused`, async (phone) => {
    await phone.start({ stored: await asBuyer(phone) });
    await openCar(phone, `carID=${carId}`, { subScreen });
    await fill?.(phone);
    // The form must be ready before the ad goes. Otherwise the page itself could report the
    // removal, and the refusal of the request would go untested.
    await phone.role('button', submit).waitFor();
    await removeAd(phone, carId);
    await phone.tap(submit);
    await isTold(phone, 'This car is no longer on sale.');
  });
}

journey(
  "pulling down on a car's page brings the seller's answer, in whose state an offer opens",
  async (phone) => {
    const { inspectionID } = await findCar(phone, `carID=${bargaining}`);
    // The offer is made before the app starts, so the page opens with it and has only the seller's
    // answer left to learn.
    const offerId = await makeOffer(phone, inspectionID, 86_000);
    await phone.start({ stored: await asBuyer(phone) });
    await openCar(phone, `carID=${bargaining}`);
    await phone.see(/^You offered AED 86,000/);

    await acceptOffer(phone, bargaining, offerId, 86_000);
    await pullDown(phone);
    await phone.see(/Seller accepted your offer/);
    await chooseAction(phone, 'Make an offer');
    await phone.see(/you have secured a deal for AED 86,000/);
    // With a deal secured there is no amount left to choose, hence no slider.
    assert.equal(await phone.role('slider').count(), 0);
  },
);

journey("a seller's open portal and offers learn of a new offer", async (phone) => {
  const { inspectionID } = await findCar(phone, `carID=${bargaining}`);
  await startInPortal(phone, bargaining);
  // Reads the number out of the button's text, "3 active" giving "3", and gives undefined while
  // there is none. It stays a string, so the wait below accepts "0" as well.
  const count = async () =>
    /(\d+)\s+active/i.exec(await phone.role('button', /^Offers received/).innerText())?.[1];
  await eventually(async () => assert.ok(await count()));
  const before = Number(await count());

  await makeOffer(phone, inspectionID, 86_000);
  await phone.tap(/^Offers received/);
  await phone.role('button', 'Action: AED 86,000').waitFor();

  await makeOffer(phone, inspectionID, 87_500);
  // The second offer arrives while the list is open. The event stands for the app coming back into
  // view, with no tap or navigation.
  await phone.page.evaluate("document.dispatchEvent(new Event('visibilitychange'))");
  await phone.role('button', 'Action: AED 87,500').waitFor();

  await goBack(phone);
  await isOnTop(phone, { name: 'BaseSeller' });
  // Two offers were made, yet the count rises by one: from 3 it must go to 4, not to 5.
  await eventually(async () => assert.equal(Number(await count()), before + 1));
});
