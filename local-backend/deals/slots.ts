import dayjs from 'dayjs';
import type { Car } from '../market/car.ts';

const DAYS_AHEAD = 7;
const HOURS = [9.5, 11, 13, 15.5, 17, 18.5];

/** The time of day on the day so many days from now, by this machine's clock, as the app reads it. */
export const daysFromNow = (days: number, hour: number) =>
  dayjs()
    .add(days, 'day')
    .hour(Math.floor(hour))
    .minute((hour % 1) * 60)
    .startOf('minute')
    .valueOf();

/** When the car can be driven, a list for each day from tomorrow on. Every seller is busy at other hours. */
export function slotsOf(car: Car) {
  return Array.from({ length: DAYS_AHEAD }, (_, place) => {
    const days = place + 1;
    const weekday = dayjs().add(days, 'day').day();
    const free = HOURS.filter((_, position) => (car.id + weekday + position) % 3 !== 0);
    return free.map((hour) => daysFromNow(days, hour));
  });
}

/** Where the car can be driven. Every third private seller also shows it near work. */
export function testDriveAreasOf({ id, dealer, area, city }: Car) {
  const nearWork = city.areas.find((other) => other.en !== area.en);
  return !dealer && nearWork && id % 3 === 0 ? [area, nearWork] : [area];
}
