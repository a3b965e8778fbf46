/*
 * Makes up a car's past from its ad. Each event is placed by its share of the time from
 * registration to publication, and the same share of the mileage goes with it, so date and
 * odometer rise together.
 */
import { DAY } from '../time.ts';
import { type Wording, wording } from '../wording.ts';
import { type Car, chanceOf } from './car.ts';

export type HistoryEvent = { at: number; what: Wording; mileage: number };

const YEAR = 365 * DAY;
const MOST_SERVICES = 8;

/**
 * Keyed by the damaged part, so a new kind of accident needs an entry here.
 */
const repairs = {
  'rear-bumper': wording('Accident: rear bumper replaced', 'حادث: تغيير الصدام الخلفي'),
  door: wording('Accident: one door repainted', 'حادث: صبغ باب واحد'),
};

/** What the authorities and the garages have on file, oldest first. The odometer ends where the ad says. */
export function historyOf(car: Car): HistoryEvent[] {
  const random = chanceOf(car, 'history');
  // Registration lies at least 120 days before the ad, so the lifetime is positive even for this
  // year's cars.
  const registeredAt = Math.min(Date.UTC(car.year, 0, random.whole(10, 120)), car.publishedAt - 120 * DAY);
  const lifetime = car.publishedAt - registeredAt;
  const event = (share: number, what: Wording) => ({
    at: registeredAt + share * lifetime,
    what,
    mileage: Math.round(share * car.mileage),
  });
  // Whole years only; a car under one year has no service, and nothing is divided by zero.
  const services = Math.min(Math.floor(lifetime / YEAR), MOST_SERVICES);

  return [
    event(0, wording('First registration', 'أول تسجيل')),
    ...Array.from({ length: services }, (_, place) =>
      event((place + random.between(0.7, 0.9)) / services, wording('Service', 'صيانة دورية')),
    ),
    ...(car.firstOwner ? [] : [event(random.between(0.3, 0.7), wording('Change of owner', 'نقل ملكية'))]),
    ...(car.accident ? [event(random.between(0.2, 0.9), repairs[car.accident.part])] : []),
    event(1, wording('Put up for sale', 'عرض للبيع')),
  ].toSorted((one, other) => one.at - other.at);
}
