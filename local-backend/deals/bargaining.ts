import type { Car } from '../market/car.ts';
import { priceCutMessage } from '../notifications/messages.ts';
import { notifyBuyerOfAnswer, notifySellerOfOffer } from '../notifications/notify.ts';
import type { World } from '../world.ts';
import type { Answer, Offer } from './offers.ts';

/** The seller's last price answers an offer by itself; without one the offer waits. */
export function receiveOffer(world: World, car: Car, terms: Pick<Offer, 'buyer' | 'price' | 'payment'>) {
  const now = Date.now();
  const offer = world.offers.place({ ...terms, carId: car.id, madeAt: now });
  notifySellerOfOffer(world, car, offer);
  if (car.lastPrice) {
    const status = offer.price >= car.lastPrice ? 'accepted' : 'rejected';
    answerOffer(world, car, offer, { status, isAutomatic: true, at: now });
  }
  return offer;
}

export function answerOffer(world: World, car: Car, offer: Offer, answer: Answer) {
  world.offers.answer(offer, answer);
  notifyBuyerOfAnswer(world, car, offer);
}

/** After a cut to `car.price`: brings the offers down to it, and tells those who waited. That ends their watch. */
export function followCut(world: World, car: Car) {
  world.offers.bringDownTo(car.price, car.id);
  if (car.lastPrice) world.offers.reopenFrom(car.lastPrice, car.id);
  const reached = world.shoppers
    .watchersOf(car.id)
    .filter(({ watch }) => (watch.targetPrice ?? car.price) >= car.price);
  for (const { shopper } of reached) {
    shopper.mailbox.add(priceCutMessage(car));
    world.shoppers.stopWatching(shopper, car.id, 'notified');
  }
}
