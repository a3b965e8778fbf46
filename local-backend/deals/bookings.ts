import type { Wording } from '../wording.ts';

type Booker = {
  /** Digits only, with the country's code. */
  phone: string;
  /** The device's push token. */
  device?: string;
};

/** The one record of an appointment. */
export type Booking = Booker & {
  kind: 'inspection' | 'test-drive';
  carId: number;
  /** By a guest, and nobody has signed in with the number since. */
  isUnproven?: boolean;
  startsAt: number;
  /** They stay when the seller has moved. */
  area: Wording;
  city: Wording;
};

/** A guest who corrects a mistyped number on the same device is still the same person. */
const isBy = ({ phone, device }: Booker, booking: Booking) =>
  booking.phone === phone || (booking.isUnproven && device && booking.device === device);

/** Kept by number: a booking may arrive before its account exists. */
export class Bookings {
  #bookings: Booking[] = [];

  /** A person has one appointment for a car: booking again moves it. */
  book(booking: Booking) {
    const isSame = (other: Booking) => other.carId === booking.carId && isBy(booking, other);
    this.#bookings = [...this.#bookings.filter((other) => !isSame(other)), booking];
  }

  prove(phone: string) {
    for (const booking of this.#bookings) if (booking.phone === phone) booking.isUnproven = false;
  }

  /** Soonest first. */
  upcomingOf(phone: string) {
    return this.#bookings
      .filter((booking) => booking.phone === phone && booking.startsAt > Date.now())
      .toSorted((one, other) => one.startsAt - other.startsAt);
  }

  /** By anybody, or by all but this person, who may ask for the same time again. */
  timesTaken(carId: number, booker?: Booker) {
    return this.#bookings
      .filter((booking) => booking.carId === carId && !(booker && isBy(booker, booking)))
      .map(({ startsAt }) => startsAt);
  }

  forget(phone: string) {
    this.#bookings = this.#bookings.filter((booking) => booking.phone !== phone);
  }
}
