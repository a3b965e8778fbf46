import type { InspectionSlot } from '@/network/operations/sell';
import type { InspectionBooking } from '@/store/slices/pre-publishing';

/** Where the inspector is to come. */
export type Place = Pick<
  InspectionBooking,
  'address' | 'parking_type' | 'street_no' | 'villa_no' | 'instructions'
>;

export const PARKING_TYPES = ['Outdoor', 'Villa', 'Indoors'] as const;

export const placeOf = (from: Place): Required<Place> => ({
  address: from.address ?? '',
  parking_type: from.parking_type ?? '',
  street_no: from.street_no ?? '',
  villa_no: from.villa_no ?? '',
  instructions: from.instructions ?? '',
});

/** The ad's saved address counts only until the seller has given this booking one. */
export const placeToBook = (booking: Place, saved: Place = {}) =>
  placeOf(!booking.address && saved.address ? saved : booking);

/** Details of the place that no longer fit its kind of parking are dropped. */
export function withParking(place: Required<Place>, parking_type: string): Required<Place> {
  const keepsNumbers = parking_type === place.parking_type || parking_type === 'Villa';
  return {
    ...place,
    parking_type,
    ...(keepsNumbers ? { instructions: '' } : { street_no: '', villa_no: '' }),
  };
}

export const isTaken = (slot: InspectionSlot) => Number(slot.booked) === 1;
