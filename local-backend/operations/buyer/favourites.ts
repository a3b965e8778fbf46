/*
 * Keeps a shopper's favourites and price watches, both of which live on the record that
 * `shoppers.of(call)` finds for the caller. The handlers turn away a session that is over before
 * they touch that record. Cars named by the app are looked up in the market first, except when
 * something is being taken off a list. The cars of interest need a signed-in account, so guests
 * are refused there as well.
 */
import { z } from 'zod';
import { Endpoints } from '../../../src/network/endpoints.ts';
import type { FavoriteCarsReply } from '../../../src/network/operations/favourites.ts';
import { refusal, refusalToShow } from '../../http.ts';
import { isPublic } from '../../market/car.ts';
import { inFront, isSessionOver } from '../../people/shoppers.ts';
import { wording } from '../../wording.ts';
import {
  done,
  figure,
  found,
  get,
  id,
  inField,
  inHeader,
  notOnSale,
  notSignedIn,
  post,
  succeeded,
} from '../operation.ts';

/** Stands for an empty list. */
const NO_CAR = '-1';

/**
 * Shown when the wished price lies above the asking price: at an asking price of 50,000, a target
 * of 60,000 is refused and 50,000 itself is accepted.
 */
const alreadyLower = wording(
  'The asking price is already lower than that.',
  'السعر المطلوب أقل من ذلك بالفعل.',
);

export const favouriteOperations = [
  // Only adds: a device that has just signed in sends its list without the account's older favourites.
  post(
    Endpoints.ADD_FAVOURITE,
    {
      credential: inHeader('secretKey'),
      input: { carIds: z.array(z.object({ id: z.union([id, z.literal(NO_CAR)]) })).min(1) },
    },
    (call) => {
      if (isSessionOver(call)) return notSignedIn;
      const { market, shoppers } = call.world;
      // `NO_CAR` goes before the lookup, so a list holding nothing else becomes empty and the
      // request succeeds without adding anything.
      const sent = call.input.carIds.map((entry) => entry.id).filter((carId) => carId !== NO_CAR);
      const known = sent.filter((carId) => market.byId(carId));
      // Unknown ids are dropped silently as long as one car is known. Only a list in which no id
      // is known ends in a 404.
      if (sent.length > 0 && known.length === 0) throw refusal(404, 'There are no such cars');

      const shopper = shoppers.of(call);
      shopper.favourites = inFront(known, shopper.favourites);
      return done;
    },
  ),

  post(Endpoints.REMOVE_FAVOURITE, { credential: inHeader('secretKey'), input: { carId: id } }, (call) => {
    if (isSessionOver(call)) return notSignedIn;
    const shopper = call.world.shoppers.of(call);
    shopper.favourites = shopper.favourites.filter((carId) => carId !== call.input.carId);
    return done;
  }),

  get(
    Endpoints.USER_FAVORITE_TRACK_PRICE_CARS,
    { credential: inHeader('secretkey') },
    (call): FavoriteCarsReply => {
      // The reply carries the status 'fail' alone, without the message that `notSignedIn` holds.
      if (isSessionOver(call)) return { status: notSignedIn.status };
      const { favourites, priceWatches } = call.world.shoppers.of(call);
      // Ids are kept as numbers, but this reply gives them as text.
      const carIds = favourites.map(String);
      const watched = priceWatches.map((watch) => String(watch.carId));
      return {
        status: 'success',
        response: { carIds, data: { fav_cars: carIds, track_price_cars: watched } },
      };
    },
  ),

  post(
    Endpoints.SUBSCRIBE_PRICE_DROP_ALERT,
    {
      credential: inField('secretKey'),
      input: { cars: id, price: z.union([figure, z.literal('')]).default('') },
    },
    (call) => {
      if (isSessionOver(call)) return notSignedIn;
      const { market, shoppers } = call.world;
      const car = found(market.onRecord(call.input.cars));
      if (!isPublic(car)) throw notOnSale(call.language);
      // An empty text and 0 both become undefined: a watch without a target, which the comparison
      // below passes over.
      const targetPrice = call.input.price || undefined;
      if (targetPrice && targetPrice > car.price) throw refusalToShow(alreadyLower[call.language]);

      shoppers.watchPrice(shoppers.of(call), { carId: car.id, targetPrice, since: Date.now() });
      return done;
    },
  ),

  post(
    Endpoints.UN_SUBSCRIBE_PRICE_DROP_ALERT,
    { credential: inField('secretKey'), input: { cars: id } },
    (call) => {
      if (isSessionOver(call)) return notSignedIn;
      const { shoppers } = call.world;
      shoppers.stopWatching(shoppers.of(call), call.input.cars);
      return done;
    },
  ),

  get(Endpoints.GET_USER_CARS_OF_INTEREST, { credential: inHeader('secretkey') }, (call) =>
    call.account
      ? succeeded({ car_ids: call.world.shoppers.of(call).carsOfInterest.map(String) })
      : notSignedIn,
  ),
];
