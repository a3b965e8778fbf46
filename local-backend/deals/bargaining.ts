import type { Car } from '../market/car.ts';
import type { World } from '../world.ts';
import type { Answer, Offer } from './offers.ts';

/** An offer that reaches the seller's last price is accepted by itself; any other awaits an answer. */
export function receiveOffer(world: World, car: Car, terms: Pick<Offer, 'buyer' | 'price' | 'payment'>) {
  const now = Date.now();
  const offer = world.offers.place({ ...terms, carId: car.id, madeAt: now });
  if (car.lastPrice && offer.price >= car.lastPrice) {
    answerOffer(world, car, offer, { status: 'accepted', isAutomatic: true, at: now });
  }
  return offer;
}

export function answerOffer(world: World, _car: Car, offer: Offer, answer: Answer) {
  world.offers.answer(offer, answer);
}

/** After a cut to `car.price`: tells those who waited for it. That ends their watch. */
export function notifyWatchers(world: World, car: Car) {
  for (const { shopper, watch } of world.shoppers.watchersOf(car.id)) {
    if (watch.targetPrice && watch.targetPrice < car.price) continue;
    world.shoppers.stopWatching(shopper, car.id, 'notified');
  }
}
