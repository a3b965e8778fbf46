/*
 * Answers the buyer's requests about cars: detail, inspection report, features, similar cars and
 * sold cars. Each handler resolves the id in the request to a car of the market, passes it through
 * `found`, and leaves the shape of the reply to a view. What differs is the kind of id, a car's or
 * an inspection's, and which lookup is used, so both must be kept in step with the caller. The
 * handlers change nothing in the world.
 */
import { z } from 'zod';
import { Endpoints } from '../../../src/network/endpoints.ts';
import type { SimilarCarsByCarReply, SimilarCarsReply } from '../../../src/network/operations/car-extras.ts';
import { refusal } from '../../http.ts';
import { carIdOf, isSold } from '../../market/car.ts';
import { carDetailOf } from '../../views/car-detail.ts';
import { rejectedOfferOf } from '../../views/deals.ts';
import { featuresOf } from '../../views/features.ts';
import { inspectionOf } from '../../views/inspection.ts';
import { similarCarsOf } from '../../views/similar-cars.ts';
import { recentTransactionsOf, soldCarInfoOf } from '../../views/sold-cars.ts';
import { found, get, id, inField, inHeader, succeeded } from '../operation.ts';

/**
 * Shared by the operations that take the key as a field of the request. The info on one sold car
 * takes it from a header instead.
 */
const credential = inField('secretKey');

/**
 * '20001,7,' becomes [20001, 7], as empty pieces are dropped, and a missing field becomes an empty
 * list. A piece with anything but digits, even a space after the comma, fails the whole input.
 */
const idList = z
  .string()
  .default('')
  .transform((text) => text.split(',').filter(Boolean))
  .pipe(z.array(z.string().regex(/^\d+$/).transform(Number)));

export const carOperations = [
  // With `carId` 1 the path holds a car's id, else an inspection's.
  get(`${Endpoints.GET_CAR_DETAIL}:id`, { credential, input: { id, carId: id.default(0) } }, (call) => {
    const { input, world } = call;
    const car = found(
      input.carId === 1 ? world.market.byId(input.id) : world.market.byInspectionId(input.id),
    );
    // A seller without an account leaves the alternate phone undefined.
    const seller = world.accounts.byPhone(car.seller.phone);
    return {
      ...carDetailOf(car, call, seller?.alternatePhone),
      ...rejectedOfferOf(world.offers.highestRejectedOn(car)),
    };
  }),

  // The seller reads the report before the ad is published.
  get(`${Endpoints.GET_CAR_INSPECTION}:id`, { credential, input: { id } }, ({ input, world, language }) =>
    inspectionOf(found(world.market.onRecord(carIdOf(input.id))), language),
  ),

  get(`${Endpoints.GET_CAR_FEATURES}:id`, { credential, input: { id } }, (call) =>
    featuresOf(found(call.world.market.byId(call.input.id)), call),
  ),

  get(
    `${Endpoints.GET_SIMILAR_CARS}:id`,
    { credential, input: { id } },
    ({ input, world: { market }, origin }): SimilarCarsReply => ({
      similarCars: similarCarsOf(found(market.byInspectionId(input.id)), market.cars, origin),
    }),
  ),

  get(
    Endpoints.GET_RECOMMED_MULTI_CARS,
    { credential, input: { carIds: idList, inspectionIds: idList } },
    ({ input, world: { market }, origin }): SimilarCarsByCarReply => {
      // An unknown id adds an empty array, which flatMap removes, so one car that is gone doesn't
      // cost the caller the other results.
      const cars = [
        ...input.carIds.flatMap((carId) => market.byId(carId) ?? []),
        ...input.inspectionIds.flatMap((inspectionId) => market.byInspectionId(inspectionId) ?? []),
      ];
      // Pairs of a car's id and its similar cars, cut down to the two fields that this reply
      // carries.
      const entries = cars.map((car) => [
        car.id,
        similarCarsOf(car, market.cars, origin).map(({ id, use_for_recommendation }) => ({
          id,
          use_for_recommendation,
        })),
      ]);
      // Keyed by car id even for cars asked for by inspection. A car named in both lists appears
      // once, because the later pair replaces the equal earlier one.
      return { similarCars: Object.fromEntries(entries) };
    },
  ),

  get(`${Endpoints.GET_SIMILAR_SOLD_CARS}/:id`, { credential, input: { id } }, (call) => {
    const { market } = call.world;
    return succeeded(recentTransactionsOf(found(market.byId(call.input.id)), market.cars, call));
  }),

  get(
    Endpoints.GET_SIMILAR_SOLD_CARS_INFO,
    { credential: inHeader('secretKey'), input: { car_id: id } },
    ({ input, world, language }) => {
      const car = found(world.market.byId(input.car_id));
      // An existing car that isn't sold gets the same 404 status as an unknown one, with its own
      // message.
      if (!isSold(car)) throw refusal(404, 'This car has not been sold');
      return succeeded(soldCarInfoOf(car, language));
    },
  ),
];
