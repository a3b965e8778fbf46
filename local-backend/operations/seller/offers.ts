/*
 * Lets a seller read the offers on his car, answer them and dismiss the buyers who watch his ads,
 * and lists similar cars with their prices. An answer first looks the offer up with
 * `awaitingAnswer`, so one that is not waiting on that very car is refused, and is then recorded
 * by `answerOffer`. Answers that carry a price go through the exported `answerWithPrice`, because
 * they may bring down the car's last price as well.
 */
import { z } from 'zod';
import { Endpoints } from '../../../src/network/endpoints.ts';
import type { CarPricedElsewhere } from '../../../src/network/operations/seller-pricing.ts';
import { answerOffer } from '../../deals/bargaining.ts';
import { carIdOf, isOnSale, mainPhotoOf, namesOf } from '../../market/car.ts';
import { carsLike } from '../../market/likeness.ts';
import { sellerOffersOf } from '../../views/seller-offers.ts';
import { wording } from '../../wording.ts';
import { found, get, id, inHeader, isReserved, succeeded } from '../operation.ts';
import {
  asSeller,
  type CarCall,
  notYourCar,
  onOwnCar,
  ownCarOf,
  refused,
  saved,
} from '../seller-operation.ts';

const words = {
  notActive: wording('This offer can no longer be answered.', 'لم يعد بإمكانك الرد على هذا العرض.'),
  changed: wording('The buyer has changed this offer.', 'غيّر المشتري هذا العرض.'),
  noLastPrice: wording('Please set your last price first.', 'حدّد سعرك النهائي أولًا.'),
  offersEnough: wording(
    'This buyer already offers your last price or more.',
    'عرض هذا المشتري يساوي سعرك النهائي أو يزيد عليه.',
  ),
  notYourWatcher: wording('These buyers are not watching your cars.', 'هؤلاء المشترون لا يتابعون سياراتك.'),
};

const OTHER_SITES = ['https://www.motorsouq.example', 'https://www.gulfwheels.example'];
const MOST_SIMILAR_CARS = 8;

/** The `update_reason` of a last price that answers an offer. */
export const answerReason = z.string().regex(/^(accepted|counter)_\d+$/);

/** Accepts or counters the offer that the reason names. A last price above the answer's comes down to it. */
export function answerWithPrice({ world, car, language }: CarCall, reason: string, price: number) {
  // The pattern in `answerReason` leaves two words followed by digits: 'counter_12' gives
  // 'counter' and offer 12.
  const [status, offerId] = reason.split('_');
  const offer = world.offers.awaitingAnswer(car.id, Number(offerId));
  if (!offer) return refused(words.notActive[language]);
  const isAccepted = status === 'accepted';
  if (isAccepted && car.status === 'reserved') return refused(isReserved[language]);
  // An acceptance must name the very amount on offer, and a counter at least that much. If the
  // buyer has moved from 85,000 to 89,500 meanwhile, accepting 85,000 is refused instead of
  // closing a deal at the old amount.
  if (isAccepted ? price !== offer.price : price < offer.price) return refused(words.changed[language]);

  const at = Date.now();
  answerOffer(world, car, offer, isAccepted ? { status, at } : { status: 'counter', price, at });
  // With a last price of 92,000, a counter of 90,000 replaces it and one of 95,000 does not. Where
  // none is set, an acceptance sets it and a counter leaves it unset.
  if (car.lastPrice ? price < car.lastPrice : isAccepted) {
    world.market.update(car.id, { lastPrice: price });
    // Other offers on the car that reach the lower price wait for the seller's answer again.
    world.offers.reopenFrom(price, car.id);
  }
  return saved;
}

export const offerOperations = [
  asSeller.get(
    Endpoints.GET_OFFERS_AND_DEALS_STATUS,
    { credential: inHeader('secretKey'), input: { inspectionId: id } },
    (call) => {
      // The request names an inspection and not a car, so ownership is checked here instead of by
      // `onOwnCar`.
      const car = ownCarOf(call, carIdOf(call.input.inspectionId));
      if (!car) return refused(notYourCar[call.language]);
      return succeeded(sellerOffersOf(car, call.world, call.language));
    },
  ),

  // The last price that is told is the record's, whatever the app believes it to be.
  onOwnCar.post(
    Endpoints.CHANGE_OFFER_STATUS,
    { input: { id, status: z.enum(['lastPrice', 'invite', 'rejected']) } },
    ({ input, world, car, language }) => {
      const offer = world.offers.awaitingAnswer(car.id, input.id);
      if (!offer) return refused(words.notActive[language]);

      const at = Date.now();
      if (input.status === 'lastPrice') {
        if (!car.lastPrice) return refused(words.noLastPrice[language]);
        // Telling 92,000 to a buyer who offers 92,000 or more would ask him for nothing further.
        if (offer.price >= car.lastPrice) return refused(words.offersEnough[language]);
        answerOffer(world, car, offer, { status: 'last_price_sent', price: car.lastPrice, at });
      } else {
        answerOffer(world, car, offer, { status: input.status === 'invite' ? 'invited' : 'rejected', at });
      }
      return saved;
    },
  ),

  asSeller.post(
    Endpoints.DELEAR_OFFER_REJECT,
    { input: { id: z.string().regex(/^\d+(,\d+)*$/), type: z.literal('price') } },
    ({ input, world: { market, shoppers }, account, language }) => {
      // As a set, '7,7' counts as one id in the comparison below.
      const ids = new Set(input.id.split(',').map(Number));
      const watchers = market
        .adsOf(account.id)
        .flatMap((car) => shoppers.watchersOf(car.id))
        .filter(({ watch }) => ids.has(watch.id));
      // One id that is not found among the watchers of the seller's own ads refuses the whole
      // request, before a single watch has ended.
      if (watchers.length < ids.size) return refused(words.notYourWatcher[language]);

      for (const { shopper, watch } of watchers) shoppers.stopWatching(shopper, watch.carId, 'dismissed');
      return saved;
    },
  ),

  // Our own market stands in for the other sites, which do not exist.
  get(
    Endpoints.GET_SIMILAR_CARS_SELLER_PORTAL,
    { credential: inHeader('WebApplication'), input: { id } },
    ({ input, world: { market }, origin, language }): CarPricedElsewhere[] => {
      const { sameModel } = carsLike(found(market.byId(input.id)), market.cars.filter(isOnSale));
      // The remainder of the id picks the site, so a car keeps the same one from call to call:
      // with two sites, id 7 gives 1, the second.
      return sameModel.slice(0, MOST_SIMILAR_CARS).map((car) => ({
        id: car.id,
        price: car.price,
        image: origin + mainPhotoOf(car),
        year: car.year,
        ...namesOf(car, language),
        base_url: `${OTHER_SITES[car.id % OTHER_SITES.length]}/cars/${car.id}`,
        other_url: '',
      }));
    },
  ),
];
