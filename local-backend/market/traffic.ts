import { DAY } from '../time.ts';
import type { Car } from './car.ts';

export type Contact = 'view' | 'call' | 'whatsapp';

/** How often a day, for a car of middling appeal. */
const dailyRates: Record<Contact, number> = { view: 42, call: 0.9, whatsapp: 1.4 };

/** How often each car was looked at and asked about: a made-up past, and all that happened since the start. */
export class Traffic {
  readonly #today: number;
  readonly #counts = new Map<string, number>();

  constructor(today: number) {
    this.#today = today;
  }

  count(car: Car, contact: Contact) {
    this.#counts.set(`${contact} ${car.id}`, this.#sinceStart(car, contact) + 1);
  }

  of(car: Car, contact: Contact) {
    const daysListed = Math.max(0, (this.#today - car.publishedAt) / DAY);
    const within = (days: number) =>
      Math.round(days * dailyRates[contact] * (0.5 + car.appeal)) + this.#sinceStart(car, contact);
    return { total: within(daysListed), lastWeek: within(Math.min(daysListed, 7)) };
  }

  #sinceStart(car: Car, contact: Contact) {
    return this.#counts.get(`${contact} ${car.id}`) ?? 0;
  }
}
