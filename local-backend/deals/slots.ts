import dayjs from 'dayjs';
import type { Car } from '../market/car.ts';
import type { TestDriveSlot } from '../selling/ad.ts';

const DAYS_AHEAD = 7;
const HOURS = [9.5, 11, 13, 15.5, 17, 18.5];
/** Sunday is 0. */
const WEEKEND = { uae: [6, 0], ksa: [5, 6] };

/** The time of day on the day so many days from now, by this machine's clock, as the app reads it. */
export const daysFromNow = (days: number, hour: number) =>
  dayjs()
    .add(days, 'day')
    .hour(Math.floor(hour))
    .minute((hour % 1) * 60)
    .startOf('minute')
    .valueOf();

function slotAt(hour: number): TestDriveSlot {
  if (hour < 12) return '9am-12pm';
  return hour < 16 ? '12pm-4pm' : '4pm-7pm';
}

/** A seller who has named no times is busy at other hours than the next one. */
function freeHoursOf({ id, region, availability: { weekdays, weekend } }: Car, weekday: number) {
  if (weekdays.length + weekend.length === 0)
    return HOURS.filter((_, position) => (id + weekday + position) % 3 !== 0);
  const named = WEEKEND[region].includes(weekday) ? weekend : weekdays;
  return HOURS.filter((hour) => named.includes(slotAt(hour)));
}

/** When the car can be driven, a list for each such day from tomorrow on. */
export function slotsOf(car: Car, taken: number[]) {
  return Array.from({ length: DAYS_AHEAD }, (_, place) => {
    const days = place + 1;
    return freeHoursOf(car, dayjs().add(days, 'day').day())
      .map((hour) => daysFromNow(days, hour))
      .filter((time) => !taken.includes(time));
  }).filter((times) => times.length > 0);
}

/** Where the car can be driven. Every third private seller who has named no place also shows it near work. */
export function testDriveAreasOf({ id, dealer, area, city, availability }: Car) {
  if (availability.homeArea) return [availability.homeArea];
  const nearWork = city.areas.find((other) => other.en !== area.en);
  return !dealer && nearWork && id % 3 === 0 ? [area, nearWork] : [area];
}
