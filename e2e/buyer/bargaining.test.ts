/*
 * Plays a buyer, a seller and outside events against one backend, to check that a price, offer or
 * reservation changed elsewhere takes hold on screens opened earlier. A journey usually opens the
 * buyer's screen, makes the change through a second phone or a helper, and lets the buyer return
 * or submit. Order matters: the old screen has to be loaded before the change, and the change has
 * to reach the backend before the buyer looks again.
 */
import assert from 'node:assert/strict';
import { demoDeals } from '../../local-backend/deals/demo-deals.ts';
import { demoAds } from '../../local-backend/selling/demo-ads.ts';
import { ArabicTranslations as ar } from '../../src/config/texts/arabic.ts';
import { goBack, isOnTop, isTold } from '../support/app.ts';
import { asBuyer, storedFavourites } from '../support/buyer.ts';
import { chooseAction } from '../support/car-page.ts';
import { eventually, journey } from '../support/journey.ts';
import { cards, followLink, openBuy } from '../support/list.ts';
import { openCar } from '../support/market.ts';
import { cutPrice, makeOffer, moveCar, onOtherPhone, reserve, returnToApp } from '../support/others.ts';
import type { Phone } from '../support/phone.ts';
import { lower, openPricing } from '../support/pricing.ts';
import { startInPortal } from '../support/seller.ts';
import { fill, press, seePage, TEST_CARD } from '../support/web-page.ts';

const DEPOSIT = 'Place a deposit to reserve the car.';

/** Moves the slider down to this price, and sends it. */
async function offer(buyer: Phone, price: string) {
  // The button's wording varies with what was offered before; only the first of these captions
  // names the price.
  const submit = buyer.role('button', new RegExp(`^(Offer AED ${price}|Improve offer|Update offer)$`));
  const slider = buyer.role('slider');
  // The slider stops at the first value not above the price, with '86,000' read as 86000. One that
  // starts lower is sent as it stands. Only the first comma is removed, so prices have to stay
  // under a million.
  while (Number(await slider.getAttribute('aria-valuenow')) > Number(price.replace(',', '')))
    await slider.press('ArrowDown');
  await submit.tap();
}

journey("a buyer bargains on from the seller's last move, whatever the open screens knew", async (buyer) => {
  const { bargaining } = demoAds.uae;
  const price = () => buyer.role('slider').getAttribute('aria-valuemax');
  await openBuy(buyer, { stored: await asBuyer(buyer) });
  await followLink(buyer, 'uae/used-cars/toyota/prado?minprice=100&maxprice=100');
  const card = cards(buyer).filter({ hasText: '100,000' });
  await card.getByRole('button').first().tap();
  await chooseAction(buyer, 'Make an offer');

  await onOtherPhone(buyer, async (seller) => {
    await openPricing(seller);
    await lower(seller, 'Advertising Price', 4);
    await seller.tap('Update Advertising Price');
    await seller.see('Ad price has been updated');

    // The buyer's form still knows 100,000, while the seller has gone down four steps of 500 to
    // 98,000. So 99,000 can be chosen on the old slider but is refused as above the asking price,
    // and the next form ends at 98000.
    await offer(buyer, '99,000');
    await buyer.see(/above the asking price/);
    await buyer.tap('Make another offer');
    await eventually(async () => assert.equal(await price(), '98000'));
    await offer(buyer, '86,000');
    await buyer.see('Seller rejected your offer');

    await startInPortal(seller, bargaining);
    await seller.tap(/^Offers received/);
    await seller.tap('Action: AED 86,000');
    await seller.tap('Send counter offer');
    // One step left gives the 91,500 that the buyer is shown later. The request is awaited below,
    // so that he does not return before the backend has the counter offer.
    await seller.role('slider').press('ArrowLeft');
    await seller.tap('Counter & Update Last Price');
    await seller.backend.received('update-last-price');
  });

  await returnToApp(buyer);
  await buyer.tap(/^You offered .* Seller's counter offer: AED 91,500/);
  await buyer.role('slider').press('ArrowDown');
  // This offer of 91,500 goes in past the open form, which therefore still says 'Update offer';
  // the tap is then met with an acceptance that the form did not know of.
  await makeOffer(buyer, 50_001, 91_500);
  await buyer.tap('Update offer');
  await buyer.see('Your offer on this car has already been accepted.');
  await buyer.tap('Make another offer');
  await buyer.see(/remains listed for AED 98,000, you have secured a deal for AED 91,500/);
  // The asking price now equals the agreed 91,500, so there is no gap left to explain: the
  // 'remains listed' note goes, while the call for a deposit stays.
  await cutPrice(buyer, bargaining, 91_500);
  await returnToApp(buyer);
  await buyer.seeNo(/remains listed/);
  await buyer.see(DEPOSIT);

  // Back on the list, the card that was found by its 100,000 has to show the new price without
  // another search by the buyer.
  await goBack(buyer);
  await goBack(buyer);
  await cards(buyer).filter({ hasText: '91,500' }).waitFor();
});

journey('what the seller has named stands until his last price comes down to the offer', async (buyer) => {
  const { bargaining } = demoAds.uae;
  await makeOffer(buyer, 50_001, 86_000);
  await onOtherPhone(buyer, async (seller) => {
    await startInPortal(seller, bargaining);
    await seller.tap(/^Offers received/);
    await seller.tap('Action: AED 86,000');
    await seller.tap('Send counter offer');
    // Six steps right end at 95,000. Together with the single step left to 91,500 in the journey
    // above, that fits a slider starting at 92,000 in steps of 500.
    for (let step = 0; step < 6; step++) await seller.role('slider').press('ArrowRight');
    await seller.tap('Counter');
    // The plain 'Counter' sends this request too. It is the first of its kind here, which is why
    // the wait after the later price update asks for two.
    await seller.backend.received('update-last-price');

    await buyer.start({ stored: await asBuyer(buyer) });
    await openCar(buyer, `carID=${bargaining}`, { subScreen: 'make-offer' });
    await offer(buyer, '90,000');
    await buyer.tap(/^You offered AED 90,000.* Seller's counter offer: AED 95,000/);
    // The seller's counter offer caps the next one: the slider ends at 95,000, not at the asking
    // price.
    assert.equal(await buyer.role('slider').getAttribute('aria-valuemax'), '95000');

    await openPricing(seller);
    await lower(seller, 'Your last price', 4);
    await seller.tap('Update Last Price');
    await seller.backend.received('update-last-price', 2);
    // Once the last price has come down to the 90,000 on the table, the counter offer no longer
    // stands, and the buyer's page is back to waiting for an answer.
    await returnToApp(buyer);
    await buyer.see('Waiting for the seller to respond');

    await startInPortal(seller, bargaining);
    await seller.tap(/^Offers received/);
    await seller.see('Buyer made a new offer');
    await seller.tap('Action: AED 90,000');
    await seller.tap('Tell buyer my last price');
    await seller.tap('Send message');
    await isTold(seller, 'This buyer already offers your last price or more.');
  });
});

journey('a price cut ends what it has settled', { edition: 'ksa' }, async (buyer) => {
  const { bargaining } = demoAds.ksa;
  await buyer.start({ language: 'ar', stored: await asBuyer(buyer, 'ksa') });
  await openCar(buyer, `carID=${bargaining}`);
  // The label before the cut is checked first, so that the other label at the end proves a change.
  await buyer.role('button', ar.track_price_label_3).waitFor();

  await onOtherPhone(buyer, async (seller) => {
    await startInPortal(seller, bargaining, { edition: 'ksa', language: 'ar' });
    await seller.tap(new RegExp(`^${ar.set_car_price}`));
    await lower(seller, ar.advertising_price, 26);
    await seller.tap(ar.update_adv);
    // Landing on BaseSeller marks the end of the seller's update. If the buyer returned before it,
    // his page could load the old price.
    await isOnTop(seller, { name: 'BaseSeller' });
  });

  await returnToApp(buyer);
  await buyer.role('button', ar.track_price_label_2).waitFor();
  await buyer.see(/87,000/);
});

journey("a price cut ends a guest's alert, and leaves the hearts", async (guest) => {
  const { bargaining } = demoAds.uae;
  // The favourite '1' is there from before. It shows at the end that the cut removes the alert
  // alone, and that a new heart goes in front of older ones.
  await guest.start({ stored: { userDefaultsFavouritesArray: '["1"]' } });
  await openCar(guest, `carID=${bargaining}`);
  await guest.tap('My Favourites');
  await guest.see('Tracking price');
  // The alert has to be with the backend before the cut, or the cut would have nothing to end.
  await guest.backend.received('subscribe-to-cars');

  await cutPrice(guest, bargaining, 95_000);
  await returnToApp(guest);
  await guest.see('Track price');
  assert.deepEqual(await storedFavourites(guest), [String(bargaining), '1']);
});

journey('the offer form of a page that was open before a cut goes by the new price', async (buyer) => {
  await buyer.start({ stored: await asBuyer(buyer) });
  await openCar(buyer, `carID=${demoAds.uae.bargaining}`);
  // Waiting for this button makes sure that the page was loaded with the old price; the form
  // opened from it has to end at 95000 all the same.
  await buyer.role('button', "I'm interested").waitFor();
  await cutPrice(buyer, demoAds.uae.bargaining, 95_000);
  await chooseAction(buyer, 'Make an offer');
  await eventually(async () =>
    assert.equal(await buyer.role('slider').getAttribute('aria-valuemax'), '95000'),
  );

  // Offering 69,000 brings up a dialog about a rejected 70,000. A cut to exactly that price
  // settles the matter, so the dialog has to close by itself on return.
  await offer(buyer, '69,000');
  await buyer.see(/^The seller rejected an offer of AED 70,000/);
  await cutPrice(buyer, demoAds.uae.bargaining, 70_000);
  await returnToApp(buyer);
  await buyer.role('dialog').waitFor({ state: 'detached' });
});

journey(
  'a car that somebody else has reserved is neither listed nor to be reserved',
  { edition: 'ksa' },
  async (buyer) => {
    await buyer.start({ language: 'ar', stored: await asBuyer(buyer, 'ksa') });
    const { car_url } = await openCar(buyer, `carID=${demoDeals.ksa.accepted}`, { subScreen: 'make-offer' });
    await buyer.see(ar.deposit_to_reserve_car);
    await buyer.see(/^لا تزال السيارة معروضة بسعر .*، لكنك اتفقت مع البائع على سعر/);
    await buyer.see(ar.what_next);
    await buyer.tap(ar.bullet_4);
    await isOnTop(buyer, { name: 'WebViewComponent' });

    // The car is taken while the web page covers the offer form, so the form has to learn of it
    // when Back uncovers it.
    await reserve(car_url);
    await buyer.page.goBack();
    await isOnTop(buyer, { name: 'MakeAnOffer' });
    await buyer.role('button', ar.bj_test_drive_the_car).waitFor();
    await buyer.seeNo(ar.what_next);
    await buyer.seeNo(ar.deposit_to_reserve_car);
    await buyer.seeNo(/^لا تزال السيارة معروضة/);
  },
);

journey('an offer for a car that somebody else has just reserved is refused', async (buyer) => {
  await buyer.start({ stored: await asBuyer(buyer) });
  const { car_url } = await openCar(buyer, `carID=${demoAds.uae.bargaining}`, { subScreen: 'make-offer' });
  // The form must be ready before the car is reserved; otherwise it could open knowing of it, and
  // the refusal on sending would go untested.
  await buyer.role('slider').waitFor();
  await reserve(car_url);
  await offer(buyer, '95,000');
  await buyer.see('This car is reserved.');
});

journey('what has passed is not offered again', async (buyer) => {
  await buyer.start({ stored: await asBuyer(buyer) });
  await openCar(buyer, `carID=${demoDeals.uae.accepted}`, { subScreen: 'make-offer' });
  await buyer.see(DEPOSIT);
  await buyer.tap('Reserve');
  await fill(buyer, { 'Full name': 'Layla Haddad', Email: 'layla@a.example', 'Mobile number': '500000101' });
  await fill(buyer, { 'Card number': TEST_CARD });
  await press(buyer, /^Pay a deposit/);
  await seePage(buyer, 'The car is reserved for you');
  await buyer.page.goBack();
  await isOnTop(buyer, { name: 'MakeAnOffer' });
  await buyer.role('button', 'Test drive the car').waitFor();
  await buyer.seeNo(DEPOSIT);
  await buyer.seeNo(/remains listed/);

  await openCar(buyer, `carID=${demoAds.uae.bargaining}`, { subScreen: 'test-drive' });
  await buyer
    .role('radio', /^(Mon|Tue|Wed|Thu|Fri) /)
    .first()
    .tap();
  await buyer.role('radio', /^5:00 pm/i).tap();
  await buyer.tap('Continue');
  await onOtherPhone(buyer, async (seller) => {
    await startInPortal(seller, demoAds.uae.bargaining);
    await seller.tap('Set test drive times');
    // These taps switch both ranges over: afterwards 5 pm is gone and 9:30 am can be chosen. The
    // buyer picked his time before that, so he finds out only on submitting.
    await seller.tap('9 am - 12 pm', 'checkbox');
    await seller.tap('4 pm - 7 pm', 'checkbox');
    await seller.tap('Save');
    await seller.see('Test drive availability has been updated');
  });
  await buyer.tap('Submit request');
  await isTold(buyer, 'This time is no longer free. Please choose another.');
  await buyer.tap('Edit');
  await buyer.role('radio', /^9:30 am/i).tap();
  await buyer.tap('Continue');

  // After the move, the first submit is answered with the new place, and it takes a second one to
  // bring the confirmation.
  await moveCar(buyer, demoAds.uae.bargaining);
  await buyer.tap('Submit request');
  await isTold(buyer, /^The car can no longer be seen at this place/);
  await buyer.see('Al Majaz, Sharjah');
  await buyer.tap('Submit request');
  await buyer.see('We have received your test drive request');
});
