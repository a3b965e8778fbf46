/*
 * Lists the cars to show beside a given one: first others of the same model, then other models,
 * with one recently sold car at the end. carsLike finds and ranks the candidates among the cars on
 * sale, and entryOf writes each of them for the app.
 */
import type { SimilarCarEntry } from '../../src/network/operations/car-extras.ts';
import { type Car, isOnSale, isSold, mainPhotoOf, namesOf, titleOf } from '../market/car.ts';
import { carsLike, isSameModel } from '../market/likeness.ts';
import { pagePaths } from '../page-paths.ts';
import { flag, withCommas } from '../wording.ts';
import { dealerLogosOf, standingOf } from './car-facts.ts';

const SHOWN_OF_EACH_KIND = 8;
/** The recommended cars stand above the similar ones, so the first of these are not among them. */
const FIRST_RECOMMENDED = 3;
const querySets = { sameModel: 1, otherModel: 3 };

export function similarCarsOf(car: Car, market: readonly Car[], origin: string): SimilarCarEntry[] {
  // The place is the index that map passes in, so it starts at 0 again for the second list. The
  // first three of either list are not flagged for recommendation. The test for being on sale
  // matters for the sold car at the end, as the others were filtered by it already.
  function entryOf(other: Car, place: number): SimilarCarEntry {
    const arabic = namesOf(other, 'ar');
    const logos = other.dealer && dealerLogosOf(other.dealer, origin);

    return {
      id: other.id,
      inspectionId: other.inspectionId,
      QuerySet: isSameModel(car, other) ? querySets.sameModel : querySets.otherModel,
      use_for_recommendation: flag(isOnSale(other) && place >= FIRST_RECOMMENDED),
      make: other.make,
      model: other.model,
      make_ar: arabic.make,
      model_ar: arabic.model,
      title: titleOf(other, 'en'),
      trim: other.trim,
      displayTrim: other.trim,
      year: other.year,
      price: withCommas(other.price),
      mileage: withCommas(other.mileage),
      photo: mainPhotoOf(other),
      newCar: flag(other.isNew),
      city: other.city.id,
      bodyType: other.bodyType,
      car_url: origin + pagePaths.car(other),
      dealer_logo: logos?.logo_small ?? '',
      dealership_info: logos,
      drevonDealerCar: flag(other.dealer?.isPartner),
      ...standingOf(other),
    };
  }

  // Filtering comes before the matching, so sold cars take up no places among the similar ones.
  const { sameModel, otherModels } = carsLike(car, market.filter(isOnSale));
  // The list is not made anew at every sale, so a car that has just gone is still at its end.
  const justSold = carsLike(car, market.filter(isSold)).otherModels.slice(0, 1);
  // The other models leave one of their eight places to the sold car. With plenty of both kinds
  // that makes 8, 7 and 1, so 16 entries; with no sold car there are 15.
  return [
    ...sameModel.slice(0, SHOWN_OF_EACH_KIND).map(entryOf),
    ...[...otherModels.slice(0, SHOWN_OF_EACH_KIND - 1), ...justSold].map(entryOf),
  ];
}
