import type { Car } from '../market/car.ts';
import { earnsPriceDropped } from '../market/pricing.ts';
import { changedBadge } from './ad.ts';

/** The car at a lower price, with all that follows from the cut. */
export function cutTo(car: Car, price: number): Car {
  const cut = {
    ...car,
    price,
    priceDrop: { from: car.price, at: Date.now() },
    lastPrice: car.lastPrice && Math.min(car.lastPrice, price),
  };
  return earnsPriceDropped(cut)
    ? { ...cut, ...changedBadge(cut, 'price_dropped', { isEligible: true }) }
    : cut;
}
