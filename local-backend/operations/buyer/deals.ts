/*
 * Takes a buyer's offers, test drives and questions, and shows the buyer what came of them. Both
 * forms follow one path: the schema cleans the input, the car is looked up and must be on sale,
 * then refusals come before anything is written, and `acknowledge` completes the reply. Bookings,
 * offers and the inbox live in the world of the call, and the two card endpoints read them back by
 * the phone number of the signed-in account. A number must therefore go through `fullNumber`
 * before it is stored or compared.
 */
import { z } from 'zod';
import { Endpoints } from '../../../src/network/endpoints.ts';
import type {
  CarAppointmentAndOfferData,
  EnquiryReply,
  MakeOfferReply,
} from '../../../src/network/operations/buyer-actions.ts';
import { receiveOffer } from '../../deals/bargaining.ts';
import { standingAnswerOf } from '../../deals/offers.ts';
import { slotsOf, testDriveAreasOf } from '../../deals/slots.ts';
import { refusalToShow } from '../../http.ts';
import { type Car, carIdOf, isOnSale } from '../../market/car.ts';
import { phonePrefixes } from '../../market/places.ts';
import { appointmentOf, bookingDaysOf, dayOf, priceOfferOf, slotNameOf } from '../../views/deals.ts';
import { wording } from '../../wording.ts';
import {
  type Call,
  figure,
  found,
  get,
  id,
  inField,
  inHeader,
  isReserved,
  notOnSale,
  notSignedIn,
  post,
  slotIsGone,
  succeeded,
} from '../operation.ts';

/**
 * The keys `test_drive` and `ask_inquiry` must equal the `type` values of the enquiry schema,
 * because the reply picks its message by that type.
 */
const words = {
  // Without the amount: whoever types a buyer's number reads this too.
  alreadyAccepted: wording(
    'Your offer on this car has already been accepted.',
    'سبق أن وافق البائع على عرضك لهذه السيارة.',
  ),
  aboveAnswer: wording(
    'Your offer is above what the seller has asked you for. Please offer less.',
    'عرضك أعلى من السعر الذي طلبه منك البائع. يرجى تقديم عرض أقل.',
  ),
  abovePrice: wording(
    'Your offer is above the asking price. Please offer less.',
    'عرضك أعلى من السعر المطلوب. يرجى تقديم عرض أقل.',
  ),
  placeIsGone: wording(
    'The car can no longer be seen at this place. Please choose another.',
    'لم تعد معاينة السيارة متاحة في هذا المكان. يُرجى اختيار مكان آخر.',
  ),
  test_drive: wording('We have received your test drive request', 'استلمنا طلبك لتجربة القيادة'),
  ask_inquiry: wording(
    'Thank you! We will call you with the answer shortly.',
    'شكرًا لك! سنتصل بك قريبًا لنجيب عن سؤالك.',
  ),
};

/**
 * Shared by offers and enquiries. '0501234567', '971501234567' and '+971501234567' all end up as
 * '501234567', so one person isn't taken for several. A name of nothing but spaces is refused.
 */
const contact = {
  name: z.string().trim().min(1),
  /** The national number; a country code or a "0" before it is passed over. */
  phone: z
    .string()
    .regex(/^(\+?(971|966))?0?\d{9}$/)
    .transform((phone) => phone.slice(-9)),
};

/**
 * The slot fields of a test drive default to empty text, because a simplified drive comes without
 * them. A question must have some text, while for a drive it is optional.
 */
const enquirySchema = z.discriminatedUnion('type', [
  z.object({
    type: z.literal('test_drive'),
    carID: id,
    ...contact,
    question: z.string().max(200).default(''),
    booking_date: z.string().default(''),
    booking_time: z.string().default(''),
    area: z.string().default(''),
    payment_mode: z.enum(['cash', 'finance']),
    simplified_test_drive: z.literal([0, 1]).default(0),
    mode: z.enum(['en', 'ar']),
  }),
  z.object({
    type: z.literal('ask_inquiry'),
    carID: id,
    ...contact,
    question: z.string().trim().min(1),
    mode: z.enum(['en', 'ar']),
  }),
]);

/**
 * Narrows the union, so that `chosenSlot` can't be given a question, which has no slot.
 */
type TestDrive = Extract<z.infer<typeof enquirySchema>, { type: 'test_drive' }>;

/**
 * In the UAE '500000101' becomes '971500000101'. The prefix is that of the call's region, whatever
 * country code was typed.
 */
const fullNumber = ({ region }: Call, national: string) => phonePrefixes[region] + national;

/** The app sends back the words that it was given. */
function chosenSlot(car: Car, taken: number[], { booking_date, booking_time, area: place, mode }: TestDrive) {
  // Each free time is written out in the form's language and compared with the text sent, so no
  // date has to be parsed. A time in `taken` finds no match, just like one that never existed.
  const startsAt = slotsOf(car, taken)
    .flat()
    .find((time) => dayOf(time) === booking_date && slotNameOf(time)[mode] === booking_time);
  const area = testDriveAreasOf(car).find((each) => `${each[mode]}, ${car.city.name[mode]}` === place);
  // The place is checked first, so a form with both a wrong place and a wrong time is told about
  // the place.
  if (!area) throw refusalToShow(words.placeIsGone[mode]);
  if (!startsAt) throw refusalToShow(slotIsGone[mode]);
  // Returns the area and city in both languages, not the text that was sent, so the booking can be
  // shown in either.
  return { startsAt, area, city: car.city.name };
}

/**
 * The last step of an accepted offer or enquiry: it also marks the car as one that this shopper is
 * interested in. `user_id` stays undefined when the number has no account.
 */
function acknowledge(call: Call, car: Car, phone: string) {
  const { shoppers, accounts } = call.world;
  shoppers.showInterest(shoppers.of(call), car.id);
  return { buyer_phone: phone, user_id: accounts.byPhone(phone)?.id };
}

export const dealOperations = [
  get(
    Endpoints.GET_BUYER_INQUIRY_SLOT,
    { credential: inField('secretKey'), input: { inspection_id: id } },
    ({ input, world, language }) => {
      // `onRecord` also finds a car that has left the market. Such a car gets an empty list of
      // days instead of a 404.
      const car = found(world.market.onRecord(carIdOf(input.inspection_id)));
      return { data: isOnSale(car) ? bookingDaysOf(car, world.bookings.timesTaken(car.id), language) : [] };
    },
  ),

  // A test drive, a question or the wish to be called back. Without a slot the time is agreed by phone.
  post(Endpoints.BOOK_TEST_DRIVE, { input: { personinfo: enquirySchema } }, (call): EnquiryReply => {
    const { market, bookings, inbox } = call.world;
    const enquiry = call.input.personinfo;
    const car = found(market.onRecord(enquiry.carID));
    // In the language of the form, which carries its own `mode`.
    if (!isOnSale(car)) throw notOnSale(enquiry.mode);

    const phone = fullNumber(call, enquiry.phone);
    if (enquiry.type === 'test_drive' && !enquiry.simplified_test_drive) {
      // The booker is known by number and by device. Passing both to `timesTaken` lets buyers ask
      // again for a time they already hold.
      const booker = { phone, device: call.pushToken };
      // Throws when the slot or place is gone, before anything is written, so a refused form
      // leaves neither a booking nor a message in the inbox.
      const slot = chosenSlot(car, bookings.timesTaken(car.id, booker), enquiry);
      // Without a signed-in account the number is unproven, and the same device may still correct
      // it.
      bookings.book({ kind: 'test-drive', carId: car.id, ...booker, isUnproven: !call.account, ...slot });
    }
    // Every enquiry that gets this far goes to the inbox, with or without a booking. `hasTime` is
    // true only for a drive whose form named a time.
    const reference = inbox.add({
      kind: enquiry.type === 'test_drive' ? 'test drive' : 'question',
      name: enquiry.name,
      phone,
      details: { car: car.id, message: enquiry.question },
      hasTime: enquiry.type === 'test_drive' && enquiry.booking_time !== '',
    });

    return {
      id: reference,
      inspection_id: car.inspectionId,
      t_message: words[enquiry.type][enquiry.mode],
      ...acknowledge(call, car, phone),
    };
  }),

  post(
    Endpoints.MAKE_OFFER,
    {
      input: {
        id,
        price: figure.pipe(z.number().positive()),
        ...contact,
        payment: z.enum(['cash', 'finance']),
      },
    },
    (call): MakeOfferReply => {
      const { input, world, language } = call;
      const car = found(world.market.onRecord(carIdOf(input.id)));
      if (!isOnSale(car)) throw notOnSale(language);
      const buyer = { name: input.name, phone: fullNumber(call, input.phone) };
      const earlier = world.offers.of(buyer.phone, car.id);
      const answer = earlier?.answer;
      // Comes before the check for a reservation, so the buyer whose own offer was accepted hears
      // that, and not that the car is reserved. Like the refusals below, it is a normal reply with
      // status 0.
      if (answer?.status === 'accepted') return { status: 0, message: words.alreadyAccepted[language] };
      // Needs its own check, because a reserved car still counts as on sale above.
      if (car.status === 'reserved') return { status: 0, message: isReserved[language] };
      // An offer of exactly the asking price passes.
      if (input.price > car.price) return { status: 0, message: words.abovePrice[language] };
      // The seller's standing answer to this buyer lowers the limit. After a counter offer of
      // 80,000, an offer of 80,000 passes and 80,500 is refused. Without such an answer only the
      // asking price counts.
      const asked = earlier && standingAnswerOf(earlier, car);
      if (asked && input.price > asked.price) return { status: 0, message: words.aboveAnswer[language] };

      const { price, payment } = input;
      // Reached only after every refusal, so an offer that is turned down leaves the buyer's
      // earlier one untouched.
      const offer = receiveOffer(world, car, { buyer, price, payment });
      return { status: 1, id: offer.id, ...acknowledge(call, car, buyer.phone) };
    },
  ),

  get(
    Endpoints.USER_UP_COMING_APPOINTMENT,
    { credential: inHeader('secretkey') },
    ({ world, account, language }) => {
      // Returned, not thrown, so the app gets a failed status in the body and not an HTTP error
      // that would sign the user out.
      if (!account) return notSignedIn;
      const appointments = world.bookings.upcomingOf(account.phone).flatMap((booking) => {
        const car = world.market.byId(booking.carId);
        // A booking whose car can't be found is left out, and the rest of the list is still shown.
        return car ? [appointmentOf(booking, car, language)] : [];
      });
      return succeeded({ appointments });
    },
  ),

  get(
    Endpoints.GET_CAR_DETAIL_APPOINTMENT_AND_OFFER,
    { credential: inHeader('secretKey'), input: { inspection_id: id } },
    ({ input, world, account, language }) => {
      const car = found(world.market.byInspectionId(input.inspection_id));
      // Comes after the lookup, so an unknown inspection gives an error even without a session.
      if (!account) return notSignedIn;

      const booking = world.bookings.upcomingOf(account.phone).find(({ carId }) => carId === car.id);
      const offer = world.offers.of(account.phone, car.id);
      // Both parts are undefined when there is nothing to show, and JSON drops them, so the app
      // receives an empty object.
      return succeeded<CarAppointmentAndOfferData>({
        appointment: booking && appointmentOf(booking, car, language),
        price_offer: offer && priceOfferOf(offer, car),
      });
    },
  ),
];
