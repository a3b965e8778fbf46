import type { Wording } from '../wording.ts';

/** The one record of an appointment. */
export type Booking = {
  kind: 'inspection' | 'test-drive';
  carId: number;
  /** Digits only, with the country's code. */
  phone: string;
  startsAt: number;
  /** They stay when the seller has moved. */
  area: Wording;
  city: Wording;
};

/** Kept by number: a booking may arrive before its account exists. */
export class Bookings {
  #bookings: Booking[] = [];

  /** A person has one appointment for a car: booking again moves it. */
  book(booking: Booking) {
    const isSame = ({ phone, carId }: Booking) => phone === booking.phone && carId === booking.carId;
    this.#bookings = [...this.#bookings.filter((other) => !isSame(other)), booking];
  }

  /** Soonest first. */
  upcomingOf(phone: string) {
    return this.#bookings
      .filter((booking) => booking.phone === phone && booking.startsAt > Date.now())
      .toSorted((one, other) => one.startsAt - other.startsAt);
  }

  /** By anybody, or by all but this person, who may ask for the same time again. */
  timesTaken(carId: number, phone?: string) {
    return this.#bookings
      .filter((booking) => booking.carId === carId && booking.phone !== phone)
      .map(({ startsAt }) => startsAt);
  }

  forget(phone: string) {
    this.#bookings = this.#bookings.filter((booking) => booking.phone !== phone);
  }
}
