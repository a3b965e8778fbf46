import type { Car } from '../market/car.ts';
import { photoAngles } from '../picture-paths.ts';
import type { World } from '../world.ts';
import { justBegun } from './ad.ts';

const RATING = 4.5;
const LAST_PRICE_SHARE = 0.9;
const PRICE_STEP = 500;

export const creationOf = (car: Car) => car.creation ?? justBegun;

/** The seller's own, or else the one that the review proposes. */
export const proposedLastPriceOf = (car: Car) =>
  car.lastPrice ?? Math.floor((car.price * LAST_PRICE_SHARE) / PRICE_STEP) * PRICE_STEP;

/** Our inspector has been there, and has seen for himself what the seller left open. */
export function inspect({ market }: World, car: Car, { withPhotos }: { withPhotos: boolean }) {
  market.update(car.id, {
    creation: { ...creationOf(car), unanswered: [], isPaid: true, isInspected: true },
    rating: RATING,
    photoAngles: withPhotos ? [...photoAngles] : [],
  });
}

export function publish({ market }: World, car: Car) {
  market.update(car.id, {
    status: 'live',
    publishedAt: Date.now(),
    highestPrice: car.price,
    lastPrice: proposedLastPriceOf(car),
  });
}
