/*
 * Tests offers, test drives and questions from the buyer's side, mostly through requests to the
 * test backend. A typical test sends a form and then reads the buyer's own cards back, to see both
 * the answer and what was stored. Expected prices, areas and inspection ids come from a separate
 * world built here with the same demo data. Several tests remove, reserve or book the same demo
 * cars, so each counts on a backend that still has its starting state.
 */
import assert from 'node:assert/strict';
import { test } from 'node:test';
import { Endpoints } from '../../../src/network/endpoints.ts';
import { demoDeals } from '../../deals/demo-deals.ts';
import { demoAccounts } from '../../demo-accounts.ts';
import { demoCars } from '../../demo-cars.ts';
import { depositOf } from '../../market/pricing.ts';
import { pagePaths } from '../../page-paths.ts';
import { demoAds } from '../../selling/demo-ads.ts';
import { useBackend } from '../../test-backend.ts';
import { createWorld } from '../../world.ts';
import { slotIsGone } from '../operation.ts';

const backend = useBackend();
const { market } = createWorld(Date.now());
/**
 * `assert.fail` throws, so callers get a car and never undefined, and a wrong id is named in the
 * failure.
 */
const carOf = (id: number) => market.byId(id) ?? assert.fail(`There is no car ${id}`);
/**
 * The number of the UAE demo buyer without its country code, so what is sent in this name shows up
 * in that buyer's `ownCards`.
 */
const layla = { name: 'Layla', phone: '500000101' };

/**
 * Signs in as the demo buyer of the car's own region and reads that buyer's appointment and offer
 * on the car. The result is an empty object when there is neither.
 */
async function ownCards(carId: number) {
  const { region, inspectionId } = carOf(carId);
  const token = await backend.tokenOf(demoAccounts[region].buyer, region);
  const fields = { inspection_id: inspectionId, auth_token: token };
  return (await backend.get(Endpoints.GET_CAR_DETAIL_APPOINTMENT_AND_OFFER, fields, { region })).body.response
    .data;
}

/**
 * The endpoint takes the inspection's id, while the tests speak of car ids, so the id is
 * translated here.
 */
const sendOffer = (carId: number, price: number, buyer = layla) =>
  backend.post(Endpoints.MAKE_OFFER, { id: carOf(carId).inspectionId, price, payment: 'cash', ...buyer });

const offer = async (...terms: Parameters<typeof sendOffer>) => (await sendOffer(...terms)).body;

/**
 * `personinfo` is spread last, so a test can replace Layla's number or the language. `Uid` stands
 * for the device, and is empty unless a test is about devices.
 */
const enquire = (personinfo: object, Uid = '') =>
  backend.post(Endpoints.BOOK_TEST_DRIVE, { personinfo: { ...layla, mode: 'en', ...personinfo }, Uid });

/**
 * Goes through the real sign-in: asks for a code, reads it from the test control path and sends it
 * back.
 */
async function signInAs(person: { name: string; phone: string; email: string }) {
  await backend.post(Endpoints.GET_OTP, { ...person, service_id: 2 });
  const otp_code = (await backend.get('_control/code', person)).body.code;
  await backend.post(Endpoints.VERFIY_OTP, { ...person, otp_code });
}

/**
 * No `carId` is sent, so the path has to hold the inspection's id.
 */
const highestRejected = async (carId: number) =>
  (await backend.get(Endpoints.GET_CAR_DETAIL + carOf(carId).inspectionId)).body.highest_offer_rejected;

for (const region of ['uae', 'ksa'] as const) {
  test(`the ${region} demo buyer has an offer in every state, and both kinds of appointment`, async () => {
    // What is left in `offers` maps a status to a car, so each key is also the status expected
    // from the server.
    const { inspection, contested, ...offers } = demoDeals[region];
    for (const [status, carId] of Object.entries(offers)) {
      assert.equal((await ownCards(carId)).price_offer.status, status);
    }
    assert.ok(depositOf(carOf(offers.accepted)) > 0);
    assert.equal((await ownCards(offers.counter)).appointment.booking_id, '3');
    assert.equal((await ownCards(inspection)).appointment.booking_id, '1');
    assert.deepEqual(await ownCards(contested), {});
  });
}

test("a new offer replaces the buyer's earlier one with its answer, and nobody else's", async () => {
  const carId = demoDeals.uae.rejected;
  const { price } = (await ownCards(carId)).price_offer;
  // Sara's offer is higher but has not been rejected, so the highest rejected one must still be
  // Layla's. Her number also shows that a leading 0 is accepted.
  await offer(carId, price + 500, { name: 'Sara', phone: '0501234567' });
  assert.equal(await highestRejected(carId), price);

  // The new offer starts over without an answer. Layla's rejected offer is gone with it, which is
  // why the car has no highest rejected offer afterwards.
  assert.partialDeepStrictEqual(await offer(carId, price + 1000), { status: 1, buyer_phone: '971500000101' });
  assert.partialDeepStrictEqual((await ownCards(carId)).price_offer, {
    price: price + 1000,
    status: 'not_accepted',
    updated_by_seller_at: null,
  });
  assert.equal(await highestRejected(carId), undefined);
});

test('an offer above the price or the counter offer, or after an accepted one, is refused with a reason', async () => {
  const { inspected } = demoCars.uae;
  // One above the asking price is enough to be refused, and the empty cards below show that the
  // refused offer wasn't stored.
  assert.match((await offer(inspected, carOf(inspected).price + 1)).message, /above the asking price/);
  assert.deepEqual(await ownCards(inspected), {});

  const { accepted, counter } = demoDeals.uae;
  // The seller's counter offer is the limit: exactly that amount is taken, 500 more is not.
  const asked = (await ownCards(counter)).price_offer.counter_list;
  assert.match((await offer(counter, asked + 500)).message, /above what the seller has asked you for/);
  assert.partialDeepStrictEqual(await offer(counter, asked), { status: 1 });

  // Read before the refused offer, to show that the accepted one is left as it was.
  const before = await ownCards(accepted);
  assert.deepEqual(await offer(accepted, before.price_offer.price + 500), {
    status: 0,
    message: 'Your offer on this car has already been accepted.',
  });
  assert.deepEqual(await ownCards(accepted), before);
});

test('a reserved car is promised to nobody else', async () => {
  const { bargaining } = demoAds.uae;
  // Layla's offer has to come before the reservation, since the car takes no new ones after it.
  // Its id is needed for the seller's answer below.
  const { id } = await offer(bargaining, 85_000);
  const payer = { name: 'Sara', email: 'sara@a.example', phone: '501234567', card: '4242 4242 4242 4242' };
  const checkout = `${backend.origin()}${pagePaths.car(carOf(bargaining))}/checkout`;
  // Sara's checkout is what reserves the car.
  await fetch(checkout, { method: 'POST', body: new URLSearchParams(payer) });

  assert.deepEqual(await offer(bargaining, 95_000), { status: 0, message: 'This car is reserved.' });
  const authToken = await backend.tokenOf(demoAccounts.uae.seller);
  // The seller tries to accept Layla's earlier offer. The refusal carries its '403' as a string in
  // the body.
  const acceptance = { authToken, carId: bargaining, price: 85_000, update_reason: `accepted_${id}` };
  assert.deepEqual((await backend.post(Endpoints.UPDATE_LAST_PRICE, acceptance)).body, {
    status: '403',
    response: 'This car is reserved.',
  });

  // Tariq has an accepted offer on this car, and that is checked before the reservation, so he is
  // told about his offer and not that the car is reserved.
  const hasDeal = { name: 'Tariq', phone: '500000912' };
  assert.match((await offer(bargaining, 94_000, hasDeal)).message, /already been accepted/);
});

test('a form that is older than the sale or the removal of its car is refused with the reason', async () => {
  const { bargaining: removed } = demoAds.uae;
  const authToken = await backend.tokenOf(demoAccounts.uae.seller);
  // Must be finished before the forms are sent, or they would still find the car on sale.
  await backend.post(Endpoints.DELIST_CAR, { authToken, carId: removed });

  // One form of each kind: an offer, a question and a drive without a slot. The calls start at
  // once and are awaited together below.
  const forms = (carID: number) => [
    sendOffer(carID, 1000),
    enquire({ carID, type: 'ask_inquiry', question: 'Is it dry?' }),
    enquire({ carID, type: 'test_drive', payment_mode: 'cash', simplified_test_drive: 1 }),
  ];
  const alert = backend.post(Endpoints.SUBSCRIBE_PRICE_DROP_ALERT, { Uid: 'phone', cars: removed });
  for (const reply of await Promise.all([...forms(demoCars.uae.sold), ...forms(removed), alert])) {
    assert.deepEqual(reply, { status: 403, body: { response: 'This car is no longer on sale.' } });
  }
});

test('only a slot that was offered becomes an appointment, in either language', async () => {
  const car = carOf(demoCars.uae.inspected);

  // The place in the list also picks the day: English books the first day offered and Arabic the
  // second. The second booking is for the same buyer and car, and the card must then show its day.
  for (const [place, mode] of (['en', 'ar'] as const).entries()) {
    const slots = await backend.get(Endpoints.GET_BUYER_INQUIRY_SLOT, {
      inspection_id: car.inspectionId,
      mode,
    });
    const {
      date,
      slots: [{ t_time }],
    } = slots.body.data[place];
    // The same "area, city" text that the server builds to recognise the place.
    const area = `${car.area[mode]}, ${car.city.name[mode]}`;
    const slot = {
      type: 'test_drive',
      carID: car.id,
      payment_mode: 'cash',
      mode,
      area,
      booking_date: date,
      booking_time: t_time,
    };

    // Each case spoils one field of an otherwise good form, so the refusal can only come from that
    // field.
    for (const [wrong, reason] of [
      [{ booking_time: '3:00 AM' }, slotIsGone[mode]],
      [{ booking_date: '2020-01-01' }, slotIsGone[mode]],
      [{ area: 'Moon, Dubai' }, { en: /no longer be seen at this place/, ar: /في هذا المكان/ }[mode]],
    ] as const) {
      const { status, body } = await enquire({ ...slot, ...wrong });
      assert.equal(status, 403);
      // The RegExp constructor takes both the plain sentence and the ready patterns used above.
      assert.match(body.response, new RegExp(reason));
    }
    assert.equal((await enquire(slot)).status, 200);
    assert.equal((await ownCards(car.id)).appointment.date, date);
  }
});

test('a time is given to one buyer, who may ask for it again', async () => {
  const car = carOf(demoAds.uae.bargaining);
  const daysOffered = async () =>
    (await backend.get(Endpoints.GET_BUYER_INQUIRY_SLOT, { inspection_id: car.inspectionId })).body.data;
  const [{ date, slots }, nextDay] = await daysOffered();
  // `who` is the last digit of the phone number and `place` the index of the slot, so book(1, 0)
  // is buyer 500000201 asking for the first time of the day.
  const book = (who: number, place: number, device?: string) =>
    enquire(
      {
        ...{ type: 'test_drive', carID: car.id, phone: `50000020${who}`, payment_mode: 'cash' },
        ...{ area: `${car.area.en}, ${car.city.name.en}`, booking_date: date },
        booking_time: slots[place].t_time,
      },
      device,
    );

  assert.equal((await book(0, 0)).status, 200);
  // The booked time is no longer offered, but the same buyer may still send the same form again.
  // Another buyer is refused.
  assert.deepEqual((await daysOffered())[0].slots, slots.slice(1));
  assert.equal((await book(0, 0)).status, 200);
  assert.deepEqual(await book(1, 0), { status: 403, body: { response: slotIsGone.en } });

  // A guest who corrects a mistyped number is the same person, until a sign-in has proved the number.
  assert.equal((await book(3, 1, 'phone')).status, 200);
  // The same device with another number takes over the unproven booking of slot 1.
  assert.equal((await book(1, 1, 'phone')).status, 200);
  // From here on the number ending in 201 is proved, so the device alone no longer gives a claim
  // to its slot.
  await signInAs({ ...layla, phone: '+971500000201', email: 'layla@a.example' });
  assert.equal((await book(3, 1, 'phone')).status, 403);

  // Each remaining slot goes to a different number. Slot 1 already belongs to 201, who asks for it
  // again.
  for (let place = 1; place < slots.length; place++) await book(place, place);
  // A day without free slots drops out, so the next day moves to the front.
  assert.deepEqual((await daysOffered())[0], nextDay);
});

test('a question or a drive without a slot is taken without an appointment', async () => {
  const { inspected } = demoCars.uae;
  const question = { type: 'ask_inquiry', question: 'Is it dry?' };
  // `simplified_test_drive` lets the drive through without a date, a time or a place.
  const drive = { type: 'test_drive', payment_mode: 'cash', simplified_test_drive: 1 };

  for (const enquiry of [question, drive]) {
    const { body } = await enquire({ ...enquiry, carID: inspected });
    assert.partialDeepStrictEqual(body, { inspection_id: carOf(inspected).inspectionId, user_id: '101' });
  }
  assert.deepEqual(await ownCards(inspected), {});
});

test('a dead session gets no cards, and no status that signs out', async () => {
  const fields = { inspection_id: carOf(demoDeals.uae.counter).inspectionId, auth_token: 'expired' };
  // The failure stands in the body, while the HTTP status stays 200.
  const { status, body } = await backend.get(Endpoints.GET_CAR_DETAIL_APPOINTMENT_AND_OFFER, fields);
  assert.deepEqual([status, body.status, body.response.data], [200, 'fail', undefined]);
});

test("a buyer's appointments are listed soonest first, and to nobody else", async () => {
  const token = await backend.tokenOf(demoAccounts.uae.buyer);
  const listFor = async (auth_token: string) =>
    (await backend.get(Endpoints.USER_UP_COMING_APPOINTMENT, { auth_token })).body;

  // Booking 3 comes before booking 1, so the order follows the time of the appointment and not the
  // booking number.
  assert.partialDeepStrictEqual((await listFor(token)).response.data.appointments, [
    { car_id: demoDeals.uae.counter, booking_id: '3' },
    { car_id: demoDeals.uae.inspection, booking_id: '1' },
  ]);
  assert.equal((await listFor('unknown')).status, 'fail');
});
