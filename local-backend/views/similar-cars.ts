import type { SimilarCarEntry } from '../../src/network/operations/car-extras.ts';
import type { RecentTransactionsData } from '../../src/network/operations/recent-transactions-data.ts';
import {
  type Car,
  isOnSale,
  isSold,
  mainPhotoOf,
  mileageUnitOf,
  namesOf,
  specsNames,
  titleOf,
} from '../market/car.ts';
import { carsLike, isSameModel } from '../market/likeness.ts';
import { pagePaths } from '../page-paths.ts';
import { flag, withCommas, wording } from '../wording.ts';
import { dealerLogosOf, standingOf } from './car-facts.ts';
import type { Reader } from './reader.ts';

const SHOWN_OF_EACH_KIND = 8;
const RECOMMENDED_OF_EACH_KIND = 5;
const SOLD_CARS_SHOWN = 6;
const querySets = { sameModel: 1, otherModel: 3 };

const words = {
  title: wording('Recent transactions', 'أحدث المبيعات'),
  new: wording('New', 'جديد'),
  description: wording('What buyers paid for cars like this one', 'ما دفعه المشترون في سيارات مشابهة'),
  car: wording('Car', 'السيارة'),
  price: wording('Selling price', 'سعر البيع'),
};

export function similarCarsOf(car: Car, market: readonly Car[], origin: string): SimilarCarEntry[] {
  function entryOf(other: Car, place: number): SimilarCarEntry {
    const arabic = namesOf(other, 'ar');
    const logos = other.dealer && dealerLogosOf(other.dealer, origin);

    return {
      id: other.id,
      inspectionId: other.inspectionId,
      QuerySet: isSameModel(car, other) ? querySets.sameModel : querySets.otherModel,
      use_for_recommendation: flag(isOnSale(other) && place < RECOMMENDED_OF_EACH_KIND),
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

  const { sameModel, otherModels } = carsLike(car, market.filter(isOnSale));
  // The list is not made anew at every sale, so a car that has just gone is still at its end.
  const justSold = carsLike(car, market.filter(isSold)).otherModels.slice(0, 1);
  return [
    ...sameModel.slice(0, SHOWN_OF_EACH_KIND).map(entryOf),
    ...[...otherModels.slice(0, SHOWN_OF_EACH_KIND - 1), ...justSold].map(entryOf),
  ];
}

export function recentTransactionsOf(
  car: Car,
  market: readonly Car[],
  reader: Reader,
): RecentTransactionsData {
  const { language, origin } = reader;
  const { sameModel, otherModels } = carsLike(car, market.filter(isSold));

  return {
    icon: '',
    title: words.title[language],
    new_tag: words.new[language],
    short_description: words.description[language],
    car_title: words.car[language],
    car_price_title: words.price[language],
    see_more_shows_cars: 3,
    cars: [...sameModel, ...otherModels].slice(0, SOLD_CARS_SHOWN).map((sold) => ({
      carId: sold.id,
      title: `${titleOf(sold, language)} ${sold.trim}`,
      year: sold.year,
      mileage: withCommas(sold.mileage),
      mileage_unit: mileageUnitOf(sold, language),
      specs: specsNames[sold.specs][language],
      image_url: origin + mainPhotoOf(sold),
      selling_price: withCommas(sold.price),
    })),
  };
}
