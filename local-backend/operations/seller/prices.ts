/*
 * Sets the asking price and the last price of a seller's own car. Both operations check the new
 * price against the present one and the floor, store it in the market, and then let the offers
 * follow. A last price that comes with an `update_reason` is an answer to an offer and is handed
 * to `answerWithPrice` instead.
 */
import { Endpoints } from '../../../src/network/endpoints.ts';
import { followCut } from '../../deals/bargaining.ts';
import { earnsNegotiable } from '../../market/pricing.ts';
import { changedBadge } from '../../selling/ad.ts';
import { cutTo } from '../../selling/prices.ts';
import { priceFloorOf } from '../../selling/success-fee.ts';
import { id } from '../operation.ts';
import { type CarCall, notPublished, onOwnCar, refused, saved, tooCheap } from '../seller-operation.ts';
import { configInForce } from '../start-up.ts';
import { answerReason, answerWithPrice } from './offers.ts';

// The app knows these two letter by letter.
const PRICE_RISE = 'Price greater than lising price.';
const ABOVE_THE_PRICE = 'price greater than listing price.';

/**
 * Unlike `refused`, this answers with status 200 and leaves the reason to the text.
 */
const priceRefused = (reason: string) => ({ status: '200', response: reason });

/**
 * A price equal to the floor is refused too, since nothing would be left after the fee.
 */
const leavesNothing = (call: CarCall<{ price: number }>) =>
  call.input.price <= priceFloorOf(call.car, configInForce(call));

export const priceOperations = [
  onOwnCar.post(Endpoints.UPDATE_LISTING_PRICE, { input: { price: id } }, (call) => {
    const { input, car, world, language } = call;
    if (car.status === 'draft') return refused(notPublished[language]);
    if (input.price > car.price) return priceRefused(PRICE_RISE);
    // A seller whose first reply was lost asks again, and hears the same.
    if (input.price === car.price) return saved;
    if (leavesNothing(call)) return priceRefused(tooCheap[language]);

    const cut = cutTo(car, input.price);
    world.market.update(car.id, cut);
    // Offers and counters above the new price come down to it.
    followCut(world, cut);
    return saved;
  }),

  onOwnCar.post(
    Endpoints.UPDATE_LAST_PRICE,
    { input: { price: id, update_reason: answerReason.optional() } },
    (call) => {
      const { input, car, world, language } = call;
      if (input.price > car.price) return priceRefused(ABOVE_THE_PRICE);
      // An answer is measured against the offer that it names, and does not reach the floor check
      // below.
      if (input.update_reason) return answerWithPrice(call, input.update_reason, input.price);
      if (leavesNothing(call)) return priceRefused(tooCheap[language]);

      // A negotiable badge that is still on offer lapses with the last price that earned it.
      const lastPrice = input.price;
      // A badge that has been active is left as it is. Otherwise, raising the last price from
      // 90,000 to 95,000 on a car at 100,000 no longer earns it, and `isEligible` is cleared.
      const lapses = !car.sellerBadges.negotiable.wasActive && !earnsNegotiable({ ...car, lastPrice });
      world.market.update(car.id, {
        lastPrice,
        ...(lapses && changedBadge(car, 'negotiable', { isEligible: false })),
      });
      // Rejected offers that reach the new last price await the seller's answer again.
      world.offers.reopenFrom(lastPrice, car.id);
      return saved;
    },
  ),
];
