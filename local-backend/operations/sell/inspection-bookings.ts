/*
 * Offers inspection slots, books one for a draft and takes the fee by card. The booking and the
 * paid mark are both kept in the car's `creation` through `advanceDraft`, and a payment is refused
 * until a booking is there. A car that is inspected or no longer a draft cannot be booked.
 */
import { z } from 'zod';
import { Endpoints } from '../../../src/network/endpoints.ts';
import { carIdOf } from '../../market/car.ts';
import { pagePaths } from '../../page-paths.ts';
import { INSPECTION_FEE } from '../../selling/ad.ts';
import { advanceDraft } from '../../selling/drafts.ts';
import { slotDaysFor } from '../../selling/inspection-slots.ts';
import { creationOf } from '../../selling/publishing.ts';
import { wording } from '../../wording.ts';
import { type Call, figure, id, inHeader, slotIsGone } from '../operation.ts';
import { asSeller, notYourCar, onOwnCar, ownCarOf } from '../seller-operation.ts';
import { configInForce } from '../start-up.ts';

const detail = z.string().default('');

const bookingFields = {
  date: z.iso.date(),
  slot_id: id,
  address: z.string().min(1),
  parking_type: z.enum(['Outdoor', 'Villa', 'Indoors', '']).default(''),
  street_no: detail,
  villa_no: detail,
  instructions: detail,
};

const wasInspected = wording('This car has been inspected already.', 'تم فحص هذه السيارة من قبل.');

/** In hundredths, with the VAT of the edition that asks. */
function feeDueIn(call: Call) {
  // Multiplying by 100 plus the percentage gives hundredths at once: a fee of 399 at 5% is 399 ×
  // 105 = 41895, or 418.95. With VAT off the factor is 100. A fraction of a hundredth is rounded
  // up.
  const { vat_enable, vat_percentage } = configInForce(call);
  return Math.ceil(INSPECTION_FEE * (100 + (Number(vat_enable) ? Number(vat_percentage) : 0)));
}

const notCharged = (message: string) => ({ status: 402, message });

export const inspectionBookingOperations = [
  // Here alone a dead session is told by a number.
  asSeller.get(Endpoints.GET_TIME_SLOT, { input: { carId: id }, noSession: { status: 401 } }, (call) => {
    const car = ownCarOf(call, call.input.carId);
    if (!car) return { status: 403, response: notYourCar[call.language] };
    return { status: 200, data: slotDaysFor(car, call.world.market) };
  }),

  onOwnCar.post(
    Endpoints.SAVE_INSPECTION_BOOKING,
    { input: bookingFields },
    ({ car, input, world, language }) => {
      const { booking: earlier, isInspected } = creationOf(car);
      if (car.status !== 'draft' || isInspected) return { status: 400, msg: wasInspected[language] };

      const day = slotDaysFor(car, world.market).find(({ date }) => date === input.date);
      const slot = day?.slots.find((each) => each.id === input.slot_id);
      // The car's own slot may be marked as booked and still be chosen, so a seller can send the
      // same slot again with a corrected address.
      const isOwn = earlier?.date === input.date && earlier.slotId === input.slot_id;
      if (!slot || (slot.booked && !isOwn)) return { status: 400, msg: slotIsGone[language] };

      const { date, address, instructions, parking_type, street_no, villa_no } = input;
      const place = {
        address,
        instructions,
        parkingType: parking_type,
        streetNo: street_no,
        villaNo: villa_no,
      };
      // The new booking takes the place of the earlier one as a whole. Its time comes from the
      // slot found, not from the request.
      advanceDraft(world, car, { booking: { date, slotId: input.slot_id, time: slot.time, ...place } });
      return { status: 201, msg: 'Booked' };
    },
  ),

  asSeller.post(
    Endpoints.SUBMIT_INSPECTION_PAYMENT,
    { credential: inHeader('secretKey'), input: { price: figure, token: z.string(), inspectionId: id } },
    (call) => {
      const { input, world, origin } = call;
      const car = ownCarOf(call, carIdOf(input.inspectionId));
      if (!car) return notCharged(notYourCar.en);
      const { booking, isPaid } = creationOf(car);
      // Comes before the gateway, so paying twice neither charges again nor uses up a second
      // token.
      if (isPaid) return { status: 200, is_already_scheduled: true };
      if (!booking) return notCharged('No inspection is booked');
      // Rounded because a product of decimals can be slightly off: 1.1 × 100 gives
      // 110.00000000000001.
      if (Math.round(input.price * 100) !== feeDueIn(call)) return notCharged('This is not the fee');

      // Redeeming spends the token, so it follows all the checks that can refuse without it.
      const card = world.gateway.redeem(input.token);
      // Nothing is marked as paid yet: the reply sends the app to the bank's page, which gets a
      // challenge opened for this car.
      if (card === 'secure')
        return { status: 200, url: origin + pagePaths.bankCheck(world.gateway.openChallenge(car.id)) };
      if (card !== 'accepted') return notCharged(card ? 'The card was declined' : 'The token is not valid');
      advanceDraft(world, car, { isPaid: true });
      return { status: 200 };
    },
  ),
];
