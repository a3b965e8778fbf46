/*
 * Fills a new world with offers and appointments, so that the demo buyer of each region has an
 * offer still unanswered and one with each kind of answer. demoDealWishes asks for suitable cars
 * under fixed ids, and openDemoDeals later looks the same ids up in the market. The market must
 * therefore hold its cars before openDemoDeals runs, or carOf throws. Offers and appointments are
 * both stored under the buyer's phone number.
 */
import type { Region } from '../../src/platform/default-settings.ts';
import { type DemoAccount, demoAccounts } from '../demo-accounts.ts';
import { type Car, isOnSale } from '../market/car.ts';
import type { Wishes } from '../market/draw-car.ts';
import { roundPrice } from '../market/pricing.ts';
import { DAY, HOUR } from '../time.ts';
import type { World } from '../world.ts';
import type { Answer } from './offers.ts';
import { daysFromNow } from './slots.ts';

/**
 * The ids run on without a gap, 10,021 to 10,029 for the UAE. demoCars starts at 10,031, so a
 * tenth entry still fits but an eleventh would share its id.
 */
const carsFrom = (first: number) => ({
  accepted: first,
  /** Has a test drive as well. */
  counter: first + 1,
  not_accepted: first + 2,
  invited: first + 3,
  last_price_sent: first + 4,
  rejected: first + 5,
  archived: first + 6,
  inspection: first + 7,
  /** Nothing of the demo buyer's, but the seller has rejected somebody else's offer. */
  contested: first + 8,
});

/** The cars that each demo buyer has dealings with; an offer's car goes by the state of that offer. */
export const demoDeals = { uae: carsFrom(10_021), ksa: carsFrom(20_021) };

export const demoDealWishes = Object.values(demoDeals)
  .flatMap((cars) => Object.values(cars))
  .map((id): [number, Wishes] => [id, { tier: 'inspected', age: 1 + (id % 3), traits: { cashOnly: false } }]);

const ANSWERS = ['accepted', 'counter', 'invited', 'last_price_sent', 'rejected', 'archived'] as const;

/** Of the other private cars, one in so many has a rejected offer too. */
const CONTESTED_SHARE = 20;

export const share = (car: Car, part: number) => roundPrice(car.price * part);

export function carOf({ market }: World, id: number | undefined) {
  const car = market.byId(id ?? 0);
  if (!car) throw new Error(`There is no car ${id}`);
  return car;
}

function answerOf(status: Answer['status'], car: Car, at: number): Answer {
  return status === 'counter' || status === 'last_price_sent'
    ? { status, at, price: share(car, 0.95) }
    : { status, at };
}

function dealAs(world: World, region: Region, { firstName, lastName, phone }: DemoAccount, now: number) {
  const cars = demoDeals[region];
  const buyer = { name: `${firstName} ${lastName}`, phone };

  function offer(car: Car, madeAt: number, answer?: Answer) {
    // On a car at 100,000 the buyer offers about 88,000, or 96,000 where the offer was accepted. A
    // counter from answerOf is about 95,000, between offer and price.
    const price = share(car, answer?.status === 'accepted' ? 0.96 : 0.88);
    world.offers.place({ carId: car.id, buyer, price, payment: 'cash', madeAt, answer });
  }

  offer(carOf(world, cars.not_accepted), now - 2 * HOUR);
  for (const [place, status] of ANSWERS.entries()) {
    const car = carOf(world, cars[status]);
    // The first status in the list gets an offer one day old, the sixth one of six days. An answer
    // follows its offer by 19 hours, so even the latest lies five hours in the past.
    const madeAt = now - (place + 1) * DAY;
    offer(car, madeAt, answerOf(status, car, madeAt + 19 * HOUR));
  }

  function at(carId: number) {
    const { area, city } = carOf(world, carId);
    return { carId, phone, area, city: city.name };
  }
  world.bookings.book({ kind: 'test-drive', ...at(cars.counter), startsAt: daysFromNow(2, 16.5) });
  world.bookings.book({ kind: 'inspection', ...at(cars.inspection), startsAt: daysFromNow(4, 10) });
}

/**
 * The higher of two amounts is offered: for a car at 100,000 that is 96,000 rather than 90,000,
 * for one at 30,000 it is 27,000 rather than 26,000.
 */
function rejectStranger({ offers }: World, car: Car, now: number) {
  const madeAt = now - 3 * DAY;
  offers.place({
    carId: car.id,
    buyer: { name: 'Karim Saleh', phone: `${car.seller.phone.slice(0, 3)}500000900` },
    price: Math.max(share(car, 0.9), car.price - 4000),
    payment: 'cash',
    madeAt,
    answer: { status: 'rejected', at: madeAt + 2 * HOUR },
  });
}

/** The offers and appointments that exist at every start. Their times are counted from that moment. */
export function openDemoDeals(world: World) {
  const now = Date.now();
  for (const region of ['uae', 'ksa'] as const) dealAs(world, region, demoAccounts[region].buyer, now);

  for (const car of world.market.cars) {
    // Both contested ids leave 9 when divided by 20, so ids such as 10,009 and 10,049 match as
    // well.
    const isOneOfThem = car.id % CONTESTED_SHARE === demoDeals[car.region].contested % CONTESTED_SHARE;
    if (isOneOfThem && isOnSale(car) && !car.dealer) rejectStranger(world, car, now);
  }
}
