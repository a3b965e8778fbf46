import { LOAN_ENDS_AT_AGE, LOAN_TERMS, LONGEST_LOAN_YEARS } from '../../src/constants/loan-terms.ts';
import { currentYear } from '../time.ts';
import type { Car } from './car.ts';

export const INTEREST_PERCENT = 3.5;
const RESERVATION_DEPOSIT = 1000;

/** To a figure that a seller would ask. */
export function roundPrice(amount: number) {
  const step = amount < 50_000 ? 500 : 1000;
  return Math.round(amount / step) * step;
}

const ageOf = (car: Car) => currentYear() - car.year;

/** Whether a bank would lend for the car. */
export function isFinanced(car: Car) {
  const { oldestAge, lowestPrice } = LOAN_TERMS[car.region];
  return !car.cashOnly && ageOf(car) <= oldestAge && car.price >= lowestPrice;
}

/** The instalment of the longest flat-rate loan with the usual down payment; 0 for a car that no bank finances. */
export function monthlyPriceOf(car: Car, price = car.price) {
  if (!isFinanced(car)) return 0;
  const years = Math.min(LOAN_ENDS_AT_AGE - ageOf(car), LONGEST_LOAN_YEARS);
  const financed = price - price * LOAN_TERMS[car.region].usualDownPayment;
  const interest = financed * (INTEREST_PERCENT / 100) * years;
  return Math.round((financed + interest) / (years * 12));
}

/** What it takes to reserve the car; 0 for one that cannot be reserved. */
export const depositOf = (car: Car) =>
  (car.tier === 'inspected' || car.dealer?.takesReservations) && car.status === 'live'
    ? RESERVATION_DEPOSIT
    : 0;

export type PriceBands = ReturnType<typeof priceBandsOf>;

/** Five bands that touch, cheapest first. */
export function priceBandsOf({ marketValue }: Pick<Car, 'marketValue'>) {
  const band = (from: number, to: number) => ({
    lowest: roundPrice(marketValue * from),
    highest: roundPrice(marketValue * to),
  });
  return {
    great: band(0.85, 0.92),
    good: band(0.92, 0.97),
    fair: band(0.97, 1.03),
    above: band(1.03, 1.08),
    pricey: band(1.08, 1.17),
  };
}

export type PriceLevel = 'great' | 'good' | 'fair' | 'pricey';

export function priceLevelOf(car: Car): PriceLevel | undefined {
  if (!car.hasPriceGuidance) return undefined;
  const bands = priceBandsOf(car);
  return (['great', 'good', 'fair'] as const).find((level) => car.price <= bands[level].highest) ?? 'pricey';
}

/** What a dealer would pay at once. */
export const dealerOfferOf = ({ marketValue }: Pick<Car, 'marketValue'>) => roundPrice(marketValue * 0.83);

/** The highest last price that earns the negotiable badge. */
export const negotiablePriceOf = (car: Car) => roundPrice(car.price * 0.9);

/** How far below its highest the price has to be for the price-dropped badge. */
export const droppedRangeOf = (car: Car) => roundPrice(car.highestPrice * 0.135);

export const earnsPriceDropped = (car: Car) => car.highestPrice - car.price >= droppedRangeOf(car);

export const earnsNegotiable = (car: Car) =>
  car.lastPrice !== undefined && car.lastPrice <= negotiablePriceOf(car);

/** The share by which the price last fell; 0 when it never did. */
export const discountOf = ({ price, priceDrop }: Car) => (priceDrop ? 1 - price / priceDrop.from : 0);
