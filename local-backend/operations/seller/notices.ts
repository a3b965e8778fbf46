/*
 * Handles a seller's replies to the notices on his own car: closing one, hiding them all, taking
 * the dealer's offer and naming another trim. `onOwnCar` hands over the car and the world; a
 * handler checks the input against the car and then writes the change to the market. Taking the
 * offer or naming a trim also puts an enquiry in the staff's inbox before the notice closes.
 */
import { z } from 'zod';
import { Endpoints } from '../../../src/network/endpoints.ts';
import type { Car } from '../../market/car.ts';
import { dealerOfferOf } from '../../market/pricing.ts';
import { fullName } from '../../people/accounts.ts';
import type { Enquiry } from '../../people/inbox.ts';
import { noticeIdOf, trimsOf, without } from '../../selling/notices.ts';
import { wording } from '../../wording.ts';
import { figure, id } from '../operation.ts';
import { type CarCall, onOwnCar, refused, saved } from '../seller-operation.ts';

/** The one 404 that is no dead session. */
const invalidId = { status: '404', response: 'Invalid Id.' };

const offerChanged = wording('This offer no longer stands.', 'لم يعد هذا العرض قائمًا.');
const unknownTrim = wording('This car has no such trim.', 'لا توجد هذه الفئة لهذه السيارة.');

/**
 * Ids are worked out from the car and the kind, so an id is matched by computing it for the kinds
 * that are still open. A closed notice, or a car without notices, gives undefined.
 */
const openNotice = (car: Car, noticeId: number) =>
  car.notices?.open.find((kind) => noticeIdOf(car, kind) === noticeId);

function tellStaff({ world, account, car }: CarCall, kind: Enquiry['kind'], details: Enquiry['details']) {
  world.inbox.add({
    kind,
    name: fullName(account),
    phone: account.phone,
    details: { car: car.id, ...details },
  });
}

export const noticeOperations = [
  onOwnCar.post(Endpoints.DISMISS_NOTIFICALTIONS, { input: { id } }, ({ world, car, input }) => {
    const kind = openNotice(car, input.id);
    if (!kind) return invalidId;
    world.market.update(car.id, without(car, kind));
    return saved;
  }),

  onOwnCar.post(
    Endpoints.DISMISS_ALL_NOTIFICALTIONS,
    { input: { ids: z.array(id) } },
    ({ world, car, input: { ids } }) => {
      // `every` is true of an empty list, hence the check of its length. One id that is not open
      // refuses the whole list.
      if (!car.notices || ids.length === 0 || !ids.every((each) => openNotice(car, each))) return invalidId;
      // `open` is kept, so the notices can still be shown when asked for.
      world.market.update(car.id, { notices: { ...car.notices, areDismissed: true } });
      return saved;
    },
  ),

  // The ad stays live: the auction is the staff's to hold.
  onOwnCar.post(Endpoints.DELEAR_OFFER, { input: { price: figure } }, (call) => {
    const { world, car, input, language } = call;
    // The amount is worked out afresh from the car, so a price that the app read before the car
    // changed is refused.
    if (input.price !== dealerOfferOf(car)) return refused(offerChanged[language]);
    tellStaff(call, 'dealer offer', { price: input.price });
    world.market.update(car.id, without(car, 'instantCash'));
    return saved;
  }),

  // The car keeps the trim that was found until the staff have looked again.
  onOwnCar.post(Endpoints.GET_SELLER_TRIM_EMAIL, { input: { trim: z.string() } }, (call) => {
    const { world, car, input, language } = call;
    if (!trimsOf(car).includes(input.trim)) return refused(unknownTrim[language]);
    tellStaff(call, 'trim', { trim: input.trim });
    world.market.update(car.id, without(car, 'trim', 'advertisingPrice'));
    return saved;
  }),
];
