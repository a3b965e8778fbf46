/*
 * Lets a seller read, correct and publish an ad that is still a draft. The two posts go through
 * `onOwnCar`, which answers for a missing session or another's car before the handler runs, while
 * the read looks its car up by `id` itself. Each handler checks first and writes last, so a
 * refused call leaves the car as it was. Publishing needs a finished inspection and at least one
 * photo.
 */
import { z } from 'zod';
import { sellDefaults } from '../../../src/constants/sell-defaults.ts';
import { Endpoints } from '../../../src/network/endpoints.ts';
import { type BodyType, bodyTypes, type Car, photosOf } from '../../market/car.ts';
import { citiesOf } from '../../market/places.ts';
import { creationOf, publish } from '../../selling/publishing.ts';
import { priceFloorOf } from '../../selling/success-fee.ts';
import { draftPortalOf } from '../../views/draft.ts';
import { wording } from '../../wording.ts';
import { id } from '../operation.ts';
import {
  asSeller,
  notYourCar,
  onOwnCar,
  ownCarOf,
  refused,
  saved,
  sellerApiToken,
  tooCheap,
} from '../seller-operation.ts';
import { configInForce } from '../start-up.ts';

const refusals = {
  published: wording('This ad is published already.', 'هذا الإعلان منشور بالفعل.'),
  notInspected: wording(
    'Your ad can be published once the car has been inspected.',
    'يمكن نشر إعلانك بعد فحص السيارة.',
  ),
  noPhoto: wording('Please add at least one photo of your car.', 'أضف صورة واحدة على الأقل لسيارتك.'),
};

/** The details form says "1" or "0", the pricing review 1 or 2; "" and 0 say nothing. */
const isGcc = z
  .literal(['1', '0', '', 1, 2, 0])
  .transform((code) => (code === '' || code === 0 ? undefined : Number(code) === 1));

/**
 * Lower-cased before it is matched, so "Sedan" counts as "sedan"; "" passes and leaves the
 * question open.
 */
const bodyType = z
  .string()
  .toLowerCase()
  .pipe(z.literal([...bodyTypes, '']));

/** An American car stays one, so that its odometer keeps its unit. */
function specsOf(car: Car, isGulfCar: boolean): Car['specs'] {
  if (isGulfCar) return 'gcc';
  return car.specs === 'american' ? 'american' : 'other';
}

/** Only what was still open is taken. */
function answersTo(car: Car, said: { gcc?: boolean; bodyType: BodyType | '' }): Partial<Car> {
  const creation = creationOf(car);
  const isOpen = (question: 'specs' | 'bodyType') => creation.unanswered.includes(question);
  // Spreading `false` adds no key, so `answers` holds a key just for what was open and is now
  // said. The filter below relies on that: with both questions open, a `gcc` of true and a body
  // type of "" give specs "gcc" and leave ["bodyType"] unanswered.
  const answers = {
    ...(isOpen('specs') && said.gcc !== undefined && { specs: specsOf(car, said.gcc) }),
    ...(isOpen('bodyType') && said.bodyType && { bodyType: said.bodyType }),
  };
  const unanswered = creation.unanswered.filter((question) => !(question in answers));
  return { ...answers, creation: { ...creation, unanswered } };
}

/**
 * The city is sought in the car's own region. No id, an unknown id or the present city changes
 * nothing, so the area survives; a real move sets the area to the first of the new city.
 */
function moveOf(car: Car, cityId: number | undefined): Partial<Car> {
  const city = citiesOf(car.region).find((each) => each.id === cityId && each.id !== car.city.id);
  return city ? { city, area: city.areas[0] } : {};
}

export const draftOperations = [
  asSeller.get(
    Endpoints.GET_CAR_DETIAL_PRE_PUBLISH,
    { credential: sellerApiToken, input: { id } },
    (call) => {
      const car = ownCarOf(call, call.input.id);
      return car ? draftPortalOf(car, call) : refused(notYourCar[call.language]);
    },
  ),

  onOwnCar.post(
    Endpoints.UPDATE_PRE_PUBLISH_CAR,
    { input: { estimatedPrice: id, gcc: isGcc, bodyType, city: id.optional() } },
    (call) => {
      const { car, input, world, language } = call;
      const price = input.estimatedPrice;
      if (car.status !== 'draft') return refused(refusals.published[language]);
      // The one 401 that is no dead session.
      if (price > car.price && creationOf(car).isInspected) {
        return { status: '401', response: sellDefaults.PRICE_INCREASE_ERROR };
      }
      // An unchanged price skips the floor, so answers or a new city can still be saved with it. A
      // changed one must lie above the floor, not on it.
      if (price !== car.price && price <= priceFloorOf(car, configInForce(call))) {
        return refused(tooCheap[language]);
      }

      // One update writes everything. The highest price restarts at the new price, and a last
      // price is lowered if it would lie above: 50000 becomes 48000 when the price is now 48000.
      world.market.update(car.id, {
        ...answersTo(car, input),
        ...moveOf(car, input.city),
        price,
        highestPrice: price,
        lastPrice: car.lastPrice && Math.min(car.lastPrice, price),
      });
      return saved;
    },
  ),

  // A seller whose first reply was lost asks again, and hears the same.
  onOwnCar.post(Endpoints.PUBLISH_AD, {}, ({ car, world, language }) => {
    if (car.status !== 'draft') return saved;
    if (!creationOf(car).isInspected) return refused(refusals.notInspected[language]);
    if (photosOf(car).length === 0) return refused(refusals.noPhoto[language]);
    publish(world, car);
    return saved;
  }),
];
