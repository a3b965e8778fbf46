/*
 * Plays a bargain between the demo buyer and the demo seller through the endpoints, and checks
 * what both sides then see. `bargain` signs both in and returns short calls over one car, so a
 * test reads as a sequence of offers, answers and price changes. Most of the expected amounts
 * follow from two figures of that car: it asks 100,000, and its last price starts at 92,000. An
 * offer below the last price is rejected for the buyer but still waits for the seller, while one
 * that reaches it can be accepted without him.
 */
import assert from 'node:assert/strict';
import { test } from 'node:test';
import { Endpoints } from '../../../src/network/endpoints.ts';
import type { SellerOffers } from '../../../src/network/operations/seller-portal-data.ts';
import { demoAccounts } from '../../demo-accounts.ts';
import { expected } from '../../expected-settings.ts';
import { demoAds } from '../../selling/demo-ads.ts';
import { useBackend } from '../../test-backend.ts';
import { DAY } from '../../time.ts';

const backend = useBackend();
const carId = demoAds.uae.bargaining;
const SAVED = { status: '200', response: 'Success.' };

async function as(role: 'buyer' | 'seller') {
  const authToken = await backend.tokenOf(demoAccounts.uae[role]);
  return {
    get: async (path: string, fields = {}) => (await backend.get(path, { authToken, ...fields })).body,
    // The caller's fields come last and can replace `carId`, as the test with the wrong car does.
    post: async (path: string, fields = {}) =>
      (await backend.post(path, { authToken, carId, ...fields })).body,
  };
}

/** The demo buyer and the demo seller, over the seller's car. */
async function bargain() {
  const [buyer, seller] = [await as('buyer'), await as('seller')];
  const ad = async () =>
    (await seller.get(Endpoints.CAR_DETAIL_POST_PUBLISH, { carId, token: expected.SELLER_API_TOKEN }))
      .response;
  const { inspectionId } = await ad();
  const terms = { id: inspectionId, payment: 'cash', name: 'Layla', phone: '500000101' };

  return {
    buyer,
    seller,
    ad,
    inspectionId,
    // Resolves to the offer's id, or to undefined when the backend does not take the offer. A
    // later offer by the same buyer keeps the id of his first.
    offer: async (price: number): Promise<number> =>
      (await buyer.post(Endpoints.MAKE_OFFER, { ...terms, price })).id,
    offers: async (): Promise<SellerOffers> =>
      (await seller.get(Endpoints.GET_OFFERS_AND_DEALS_STATUS, { inspectionId })).response.data,
    buyerSees: async () =>
      (await buyer.get(Endpoints.GET_CAR_DETAIL_APPOINTMENT_AND_OFFER, { inspection_id: inspectionId }))
        .response.data.price_offer,
    cutTo: (price: number) => seller.post(Endpoints.UPDATE_LISTING_PRICE, { price }),
    setLastPrice: (price: number) => seller.post(Endpoints.UPDATE_LAST_PRICE, { price }),
    highestRejected: async () =>
      (await buyer.get(Endpoints.GET_CAR_DETAIL + inspectionId)).highest_offer_rejected,
    // The reason joins the answer and the offer's id, as in 'counter_12'.
    withPrice: (update_reason: string, price: number) =>
      seller.post(Endpoints.UPDATE_LAST_PRICE, { update_reason, price }),
    withStatus: (id: number, status: string) => seller.post(Endpoints.CHANGE_OFFER_STATUS, { id, status }),
  };
}

// A price of 0 sends the answer as a bare status. Accepting 85,000 or countering with 90,000 goes
// below the last price of 92,000 and pulls it down; a counter of 95,000 leaves it where it was.
for (const [answer, price, icon, forBuyer, lastPrice] of [
  ['accepted', 85_000, 'offerAccept', { status: 'accepted' }, 85_000],
  ['counter', 90_000, 'sendCounterOffer', { status: 'counter', counter_list: 90_000 }, 90_000],
  ['counter', 95_000, 'sendCounterOffer', { status: 'counter', counter_list: 95_000 }, 92_000],
  ['lastPrice', 0, 'lastPrice', { status: 'last_price_sent', last_price: 92_000 }, 92_000],
  ['invite', 0, 'buyerInvite', { status: 'invited' }, 92_000],
  ['rejected', 0, 'archived', { status: 'rejected' }, 92_000],
] as const) {
  test(`the answer ${answer} ${price || ''} reaches both sides, and is given once`, async () => {
    const deal = await bargain();
    const id = await deal.offer(85_000);
    const send = () => (price ? deal.withPrice(`${answer}_${id}`, price) : deal.withStatus(id, answer));
    // 85,000 is under the last price, so the buyer reads a rejection at once, while the seller
    // still has the offer to answer.
    const [waiting] = (await deal.offers()).activeOffers;
    assert.partialDeepStrictEqual(waiting, { offerId: id, offerStatusIcon: 'negative' });
    assert.partialDeepStrictEqual(await deal.buyerSees(), { status: 'rejected' });

    assert.deepEqual(await send(), SAVED);
    const [answered] = (await deal.offers()).otherOffers;
    assert.partialDeepStrictEqual(answered, { offerId: id, offerStatusIcon: icon });
    // The seller has two steps although he answered once, for the buyer had been told of a
    // rejection before that answer.
    const steps = answered?.history.flatMap((day) => day.historyItems.map((item) => item.actionBy));
    assert.deepEqual(steps, ['buyer', 'seller', 'seller']);
    assert.partialDeepStrictEqual(await deal.buyerSees(), forBuyer);
    assert.equal((await deal.ad()).lastPrice, lastPrice);
    // The offer no longer awaits an answer, so the same request fails the second time.
    assert.equal((await send()).status, '403');
  });
}

test('the next offer is judged anew: it remembers the counter, and is accepted at the last price', async () => {
  const deal = await bargain();
  const id = await deal.offer(85_000);
  await deal.withPrice(`counter_${id}`, 90_000);

  await deal.offer(89_500);
  assert.partialDeepStrictEqual((await deal.offers()).activeOffers[0], {
    offerId: id,
    price: 89_500,
    counterPrice: 90_000,
  });
  // The acceptance names 85,000, but the offer now stands at 89,500.
  assert.equal((await deal.withPrice(`accepted_${id}`, 85_000)).status, '403');

  // The counter of 90,000 has become the last price, so an offer that meets it is accepted without
  // the seller.
  await deal.offer(90_000);
  assert.equal((await deal.buyerSees()).status, 'accepted');
  assert.equal((await deal.offers()).otherOffers[0]?.offerStatusIcon, 'offer_auto_accepted');
});

test('after a cut no offer stands above the price, and the seller can accept one that did', async () => {
  const deal = await bargain();
  await deal.cutTo(85_000);
  const { activeOffers, otherOffers } = await deal.offers();
  // Offers and counters above 85,000 are lowered to it. An offer that was already below, such as
  // 84,000, keeps its amount.
  assert.deepEqual(
    activeOffers.map(({ price, counterPrice }) => [price, counterPrice]),
    [
      [85_000, undefined],
      [84_000, 85_000],
    ],
  );
  assert.deepEqual(
    otherOffers.map(({ price }) => price),
    [85_000, 85_000, 70_000],
  );
  // The price has to match the offer as lowered, not what the buyer first offered.
  assert.deepEqual(await deal.withPrice(`accepted_${activeOffers[0]?.offerId}`, 85_000), SAVED);
});

test("a counter offer comes down with the price, and an offer of today's last price is no rejected one", async () => {
  const deal = await bargain();
  // The counter of 95,000 is above the last price of 92,000 and leaves it alone. The cut to 94,000
  // then lowers the counter, but not the last price.
  await deal.withPrice(`counter_${await deal.offer(91_000)}`, 95_000);
  await deal.cutTo(94_000);
  assert.partialDeepStrictEqual(await deal.buyerSees(), { counter_list: 94_000 });

  await deal.offer(91_000);
  assert.equal(await deal.highestRejected(), 91_000);
  // An offer counts as rejected while it is below the last price of the moment. At 91,000 this one
  // drops out, and the next highest is 70,000.
  await deal.setLastPrice(91_000);
  assert.equal(await deal.highestRejected(), 70_000);
});

test('an amount that the seller has named outlasts the offers that his last price turns down', async (t) => {
  // The clock stands still unless ticked, so `updated_by_seller_at` can be compared across a known
  // minute.
  t.mock.timers.enable({ apis: ['Date'], now: Date.now() });
  const deal = await bargain();
  await deal.withPrice(`counter_${await deal.offer(86_000)}`, 95_000);
  const { updated_by_seller_at } = await deal.buyerSees();
  t.mock.timers.tick(60_000);
  const id = await deal.offer(90_000);
  // 90,000 is below the last price, yet the buyer goes on seeing the counter of 95,000 with its
  // first time instead of a new rejection.
  const asked = { price: 90_000, status: 'counter', counter_list: 95_000, updated_by_seller_at };
  assert.partialDeepStrictEqual(await deal.buyerSees(), asked);
  // The named amount is also a ceiling: 95,500 is more than the 95,000 that the seller asked for,
  // so no id comes back.
  assert.equal(await deal.offer(95_500), undefined);
  await deal.cutTo(94_000);
  assert.partialDeepStrictEqual(await deal.buyerSees(), { counter_list: 94_000 });

  await deal.withStatus(id, 'lastPrice');
  await deal.offer(91_500);
  assert.partialDeepStrictEqual(await deal.buyerSees(), { status: 'last_price_sent', last_price: 92_000 });

  // The last price falls below the standing offer of 91,500, which puts the offer before the
  // seller again and clears the time of his answer.
  await deal.setLastPrice(91_000);
  assert.partialDeepStrictEqual(await deal.buyerSees(), {
    status: 'not_accepted',
    updated_by_seller_at: null,
  });
  // The ceiling is still the 92,000 that the buyer was told, not the new last price. So 92,500 is
  // not taken, while 92,000 is, and being above 91,000 it is accepted.
  assert.equal(await deal.offer(92_500), undefined);
  assert.equal(await deal.offer(92_000), id);
  assert.equal((await deal.buyerSees()).status, 'accepted');
});

for (const answer of ['invite', 'rejected']) {
  test(`the answer ${answer} ends the amount that the seller has named`, async () => {
    const deal = await bargain();
    const id = await deal.offer(86_000);
    await deal.withPrice(`counter_${id}`, 95_000);
    await deal.offer(90_000);
    await deal.withStatus(id, answer);
    // 97,000 would be over the ceiling of 95,000 if that still held; getting the id back shows
    // that it has ended.
    assert.equal(await deal.offer(97_000), id);
  });
}

test('a last price above the amount that the seller has named ends it', async () => {
  const deal = await bargain();
  const id = await deal.offer(86_000);
  await deal.withPrice(`counter_${id}`, 95_000);
  // 96,000 passes the counter of 95,000. From here 95,500 is recorded and rejected as below the
  // last price, and 97,000 is taken although it is above the old counter.
  await deal.setLastPrice(96_000);
  assert.equal((await deal.buyerSees()).status, 'rejected');
  await deal.offer(95_500);
  assert.equal((await deal.buyerSees()).status, 'rejected');
  assert.equal(await deal.offer(97_000), id);
});

type Lower = (deal: Awaited<ReturnType<typeof bargain>>, otherOffer: number) => unknown;

for (const [way, lower, price] of [
  [
    "an answer to somebody else's offer",
    (deal, other) => deal.withPrice(`accepted_${other}`, 88_000),
    90_000,
  ],
  ['the seller himself', (deal) => deal.setLastPrice(90_000), 90_000],
  ['a cut of the asking price', (deal) => deal.cutTo(89_000), 89_000],
] satisfies [string, Lower, number][]) {
  test(`an offer awaits its answer again once ${way} brings the last price down to it`, async () => {
    const deal = await bargain();
    // Accepting this offer makes 88,000 the last price, which the 90,000 offered below then
    // exceeds.
    const other = (await deal.offers()).activeOffers.find((offer) => offer.price === 88_000)?.offerId;
    const id = await deal.offer(90_000);
    await lower(deal, Number(other));

    // The cut to 89,000 brings the offer itself down as well, so `price` is 89,000 in that case
    // and 90,000 in the other two.
    const offers = (await deal.offers()).activeOffers;
    assert.partialDeepStrictEqual(
      offers.find(({ offerId }) => offerId === id),
      { price, offerStatus: 'Buyer made an offer', dealStatus: 'Waiting for your response' },
    );
    assert.equal((await deal.buyerSees()).status, 'not_accepted');
    // The last price is no answer to a buyer who already offers as much; the seller can still
    // accept.
    assert.match((await deal.withStatus(id, 'lastPrice')).response, /already offers your last price or more/);
    assert.deepEqual(await deal.withPrice(`accepted_${id}`, price), SAVED);
  });
}

test('a test drive shows to the seller until it is over, and one without a time until he answers', async (t) => {
  t.mock.timers.enable({ apis: ['Date'], now: Date.now() });
  const deal = await bargain();
  const cards = { inspection_id: deal.inspectionId };
  const { location } = (await deal.buyer.get(Endpoints.GET_CAR_DETAIL + deal.inspectionId)).car;
  const [{ area, city }] = location.test_drive_addresses;

  async function ask(slot: object) {
    const drive = { type: 'test_drive', carID: carId, payment_mode: 'cash', mode: 'en', ...slot };
    const personinfo = { name: 'Layla', phone: '500000101', ...drive };
    await deal.buyer.post(Endpoints.BOOK_TEST_DRIVE, { personinfo });
    // The minute gives whatever follows a later time. Whether the seller answered before or after
    // a request decides what he sees.
    t.mock.timers.tick(60_000);
  }
  const askWithoutTime = () => ask({ simplified_test_drive: 1 });
  // Takes the first slot that is offered, which is over once two days have passed.
  async function book() {
    const [day] = (await deal.buyer.get(Endpoints.GET_BUYER_INQUIRY_SLOT, cards)).data;
    await ask({ booking_date: day.date, booking_time: day.slots[0].t_time, area: `${area}, ${city}` });
  }
  async function seesAnswered(dealStatus: string) {
    assert.equal((await deal.offers()).otherOffers[0]?.dealStatus, dealStatus);
  }

  // This request comes before the counter, so the counter answers it too and it no longer shows.
  // The one made after the counter does.
  await askWithoutTime();
  const id = await deal.offer(85_000);
  await deal.withPrice(`counter_${id}`, 90_000);
  await seesAnswered('Waiting for the buyer');
  await askWithoutTime();
  await seesAnswered('Buyer booked a test drive');
  const own = (await deal.buyer.get(Endpoints.GET_CAR_DETAIL_APPOINTMENT_AND_OFFER, cards)).response.data;
  // A request without a time gives the buyer no appointment.
  assert.equal(own.appointment, undefined);

  await book();
  await seesAnswered('Buyer booked a test drive');
  t.mock.timers.tick(2 * DAY);
  await seesAnswered('Waiting for the buyer');

  // A booking with a time outlasts the rejection that follows it, until the slot is over. A
  // request without a time changes nothing once the offer is rejected.
  await book();
  await deal.offer(86_000);
  await deal.withStatus(id, 'rejected');
  await seesAnswered('Buyer booked a test drive');
  t.mock.timers.tick(2 * DAY);
  await seesAnswered('No deal');
  await askWithoutTime();
  await seesAnswered('No deal');
});

test("nobody but the car's seller sees or answers its offers, or dismisses its watchers", async () => {
  const { buyer, seller, inspectionId, offer, ad } = await bargain();
  const id = await offer(85_000);
  // The third reply goes to the seller himself, but he names another car, and an offer is looked
  // up under the car that is named.
  const replies = [
    await buyer.get(Endpoints.GET_OFFERS_AND_DEALS_STATUS, { inspectionId }),
    await buyer.post(Endpoints.CHANGE_OFFER_STATUS, { id, status: 'invite' }),
    await seller.post(Endpoints.CHANGE_OFFER_STATUS, { id, status: 'invite', carId: demoAds.uae.eligible }),
    await buyer.post(Endpoints.DELEAR_OFFER_REJECT, {
      id: String((await ad()).buyerOffers[0].id),
      type: 'price',
    }),
  ];
  assert.deepEqual(
    replies.map(({ status }) => status),
    ['403', '403', '403', '403'],
  );
});

test('a cut ends the watches that it reaches, and a dismissal those that it names', async () => {
  const { buyer, seller, ad } = await bargain();
  await seller.post(Endpoints.UPDATE_LISTING_PRICE, { price: 95_000 });
  const { buyerOffers, offersWithoutPrice } = await ad();
  // The cut ends the watches without a price and leaves the one that waits for 90,000, which
  // 95,000 has not reached.
  assert.deepEqual([buyerOffers.length, offersWithoutPrice], [1, []]);
  assert.equal(buyerOffers[0].offeredPrice, '90,000');
  const rows = await buyer.get(Endpoints.NOTIFICATION_LIST, { tag_category_id: 1, page: 1, limit: 20 });
  assert.match(JSON.stringify(rows), /that you watch is now AED\u00a095,000/);

  await seller.post(Endpoints.DELEAR_OFFER_REJECT, { id: String(buyerOffers[0].id), type: 'price' });
  const keys = (await ad()).archivedOffers.map((watch: { status_t_key: string }) => watch.status_t_key);
  assert.deepEqual(keys.toSorted(), ['dismissed_offers', ...Array(5).fill('notified_offers')]);
});
