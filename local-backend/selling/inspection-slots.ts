/*
 * Lays out the days and times at which a seller can have a car inspected. Bookings are gathered
 * from the market's drafts of the same region on each call, then laid over a fixed list of times.
 * Nothing is stored here, so a slot frees up as soon as its draft is gone.
 */
import { sellDefaults } from '../../src/constants/sell-defaults.ts';
import type { InspectionSlotDay } from '../../src/network/operations/sell.ts';
import type { Car } from '../market/car.ts';
import type { Market } from '../market/market.ts';
import { DAY, startOfDay } from '../time.ts';

const DAYS_AHEAD = 10;

/** From tomorrow on. A car's own slot stays free for it until it is paid. */
export function slotDaysFor(car: Car, market: Market): Required<InspectionSlotDay>[] {
  const bookings = market.drafts
    .filter((other) => other.region === car.region && (other.id !== car.id || other.creation?.isPaid))
    .flatMap((other) => other.creation?.booking ?? []);

  return Array.from({ length: DAYS_AHEAD }, (_, place) => {
    // startOfDay cuts at midnight UTC, so date and weekday must both be read in UTC.
    const day = new Date(startOfDay(Date.now()) + (place + 1) * DAY);
    const date = day.toISOString().slice(0, 10);
    const slots = sellDefaults.AVAILABILITY_SLOTS.map((time, position) => {
      // Ids count from 1. Place 0 blocks position 1, place 2 position 2, place 4 position 1 again.
      const id = position + 1;
      // The inspectors have other work too.
      const isBusy = place % 2 === 0 && position === 1 + ((place / 2) % 2);
      const isBooked = bookings.some((booking) => booking.date === date && booking.slotId === id);
      return { id, time, booked: Number(isBusy || isBooked) };
    });
    return { day: day.toLocaleDateString('en', { weekday: 'long', timeZone: 'UTC' }), date, slots };
  });
}
