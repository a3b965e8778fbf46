/*
 * Turns a car's location and the backend's booking days into what the slot screen offers, and the
 * final choice into booking data. An address has no ID, so its text form stands for it, both to
 * find the chosen place again and as the area that is booked.
 */
import { AppIcons } from '@/constants/app-icons';
import type { BookingDay } from '@/network/operations/buyer-actions';
import type { DetailCar } from '@/network/operations/car-detail';
import type { BookingData } from '../params';

export type Address = { area: string; city: string };
export type Slot = BookingDay['slots'][number];

export function addressOptions(location: DetailCar['location']): Address[] {
  if (!location) return [];
  const { test_drive_addresses, address = '', weekEndAddress, city = '' } = location;
  // An empty list is an answer too: it gives no places instead of falling back to the address.
  if (test_drive_addresses) return test_drive_addresses;
  // A weekend address adds a second place only if it differs, so the same one is not offered
  // twice.
  const areas = weekEndAddress && weekEndAddress !== address ? [address, weekEndAddress] : [address];
  return areas.map((area) => ({ area, city }));
}

export const placeOf = ({ area, city }: Address) => `${area}, ${city}`;

/** The chosen place, if the car can still be driven there; the only one is chosen by itself. */
export const standingAddress = (addresses: Address[], place: string | undefined) =>
  addresses.length === 1 ? addresses[0] : addresses.find((address) => placeOf(address) === place);

/** Arabic does not abbreviate its weekdays: three letters of one are no word. */
export const shortWeekday = (day = '') => (/[\u0600-\u06ff]/.test(day) ? day : day.slice(0, 3));

/**
 * Afternoon is also the answer for a missing or unrecognised time.
 */
export function periodIcon({ time }: Partial<Slot>) {
  if (time?.includes('Morning')) return AppIcons.IC_MORNING;
  return time?.includes('Evening') ? AppIcons.IC_EVENING : AppIcons.IC_AFTERNOON;
}

export function toBookingData(
  address: Address,
  day: BookingDay,
  slot: Slot,
  monthlyPrice?: number,
): BookingData {
  // Without a monthly price the key is left out altogether; a price of 0 is kept.
  return {
    booking_time: slot.t_time,
    booking_date: day.date,
    area: placeOf(address),
    type: 'test_drive',
    ...(monthlyPrice !== undefined && { monthlyPrice }),
  };
}
