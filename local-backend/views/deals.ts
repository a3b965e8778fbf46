/*
 * Puts bookings and price offers into the form the app receives: free slots grouped by day, an
 * appointment, a buyer's offer with the seller's answer, and the offer that was turned down. Times
 * come in as numbers and leave as text. For an offer, `priceOfferOf` first lets `answerShownFor`
 * decide which answer the buyer may see, then derives the status and the amounts from that answer
 * and not from the stored one.
 */
import dayjs from 'dayjs';
import type { Appointment, BookingDay, PriceOffer } from '../../src/network/operations/buyer-actions.ts';
import type { CarDetailResponse } from '../../src/network/operations/car-detail.ts';
import type { Booking } from '../deals/bookings.ts';
import { type Answer, type Offer, standingAnswerOf } from '../deals/offers.ts';
import { slotsOf } from '../deals/slots.ts';
import { type Car, mainPhotoOf, mileageUnitOf, namesOf } from '../market/car.ts';
import { phonePrefixes } from '../market/places.ts';
import { type Language, wording } from '../wording.ts';

// Times travel without a zone and the app reads them as the device's, so they are written in this machine's.
const stamp = (time: number) => dayjs(time).format('YYYY-MM-DD HH:mm:ss');

export const dayOf = (time: number) => dayjs(time).format('YYYY-MM-DD');

/**
 * Must begin with Sunday, because the list is indexed with dayjs's `day()`, where Sunday is 0.
 */
const weekdays = [
  wording('Sunday', 'أحد'),
  wording('Monday', 'اثنين'),
  wording('Tuesday', 'ثلاثاء'),
  wording('Wednesday', 'أربعاء'),
  wording('Thursday', 'خميس'),
  wording('Friday', 'جمعة'),
  wording('Saturday', 'سبت'),
];

const kinds = {
  inspection: { id: '1', name: wording('Inspection', 'فحص') },
  'test-drive': { id: '3', name: wording('Test drive', 'تجربة قيادة') },
};

const advisors = [wording('Samir Aziz', 'سمير عزيز'), wording('Dana Khoury', 'دانة خوري')];

export function slotNameOf(time: number) {
  const start = dayjs(time);
  // Noon counts to the second half of the day in both languages: hour 12 gives PM and the Arabic
  // evening word.
  return wording(start.format('h:mm A'), `${start.format('h:mm')} ${start.hour() < 12 ? 'صباحًا' : 'مساءً'}`);
}

function periodOf(time: number) {
  const hour = dayjs(time).hour();
  if (hour < 12) return 'Morning';
  // Hours 12 to 16 are the afternoon, so 16:59 still belongs to it and 17:00 is evening. The
  // result is English in either language, unlike the slot's name.
  return hour < 17 ? 'Afternoon' : 'Evening';
}

export function bookingDaysOf(car: Car, taken: number[], language: Language): BookingDay[] {
  // Each inner list is one day and needs at least one time, since the date and the weekday are
  // read from its first entry.
  return slotsOf(car, taken).map((times) => ({
    date: dayOf(times[0] ?? 0),
    day: weekdays[dayjs(times[0]).day()]?.[language] ?? '',
    slots: times.map((time) => ({ time: periodOf(time), t_time: slotNameOf(time)[language] })),
  }));
}

export function appointmentOf(
  { kind, startsAt, area, city }: Booking,
  car: Car,
  language: Language,
): Appointment {
  // The car's id picks the advisor, so a car keeps the same one on every request. The index is
  // also the last digit of the phone number: id 7 gives 1, the second advisor and a number ending
  // in 1.
  const advisor = car.id % advisors.length;

  return {
    booking_id: kinds[kind].id,
    type: kinds[kind].name[language],
    car_id: car.id,
    inspection_id: car.inspectionId,
    date: dayOf(startsAt),
    time: dayjs(startsAt).format('HH:mm'),
    address: [area[language], city[language]].join(wording(', ', '، ')[language]),
    image: mainPhotoOf(car),
    ...namesOf(car, language),
    year: car.year,
    listingPrice: car.price,
    mileage: car.mileage,
    mileage_unit: mileageUnitOf(car, language),
    sales_agent: {
      name: advisors[advisor]?.[language],
      phone: `+${phonePrefixes[car.region]}50000080${advisor}`,
    },
  };
}

/** The seller's amount shows for as long as it stands, also after an offer that was turned down by itself. */
function answerShownFor(offer: Offer, car: Car): Answer | undefined {
  const { answer } = offer;
  if (!answer || answer.status === 'accepted') return answer;
  // When the named amount no longer stands, an answer that carried a price is shown as a plain
  // rejection: the price is dropped and the time kept. An answer without a price goes out
  // unchanged.
  const standing = standingAnswerOf(offer, car);
  if (standing) return standing;
  // He asks for more than he had named.
  return 'price' in answer ? { status: 'rejected', at: answer.at } : answer;
}

export function priceOfferOf(offer: Offer, car: Car): PriceOffer {
  const { price, payment, madeAt } = offer;
  const answer = answerShownFor(offer, car);
  // An offer still without an answer has the status `not_accepted` and a null update time.
  // `counter_list` and `last_price` depend on different statuses, so at most one of them is
  // present.
  return {
    price,
    status: answer?.status ?? 'not_accepted',
    payment_method: payment,
    created_at: stamp(madeAt),
    updated_by_seller_at: answer ? stamp(answer.at) : null,
    ...(answer?.status === 'counter' && { counter_list: answer.price }),
    ...(answer?.status === 'last_price_sent' && { last_price: answer.price }),
  };
}

/** What a car's record tells every buyer about the offers that were turned down. */
export function rejectedOfferOf(offer: Offer | undefined): CarDetailResponse {
  if (!offer) return {};
  // The date is when the offer was made, not when it was rejected.
  return {
    highest_offer_rejected: offer.price,
    highest_offer_status: 'rejected',
    highest_offer_placed_date: stamp(offer.madeAt),
  };
}
