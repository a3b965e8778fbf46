/*
 * Shows what similar cars were sold for. recentTransactionsOf lists the sold cars that are like
 * the given one, and soldCarInfoOf gives the details of a single sale as rows of title, value and
 * explanation. Both name a car through nameOf and take their texts from the tables here, while
 * trim levels and service histories use the wordings of other views, so that a car is described
 * alike in each.
 */
import type {
  RecentTransactionsData,
  SoldCarInfo,
} from '../../src/network/operations/recent-transactions-data.ts';
import { type Car, isSold, mainPhotoOf, mileageUnitOf, specsNames, titleOf } from '../market/car.ts';
import { carsLike } from '../market/likeness.ts';
import { serviceHistoryOf } from '../market/seller-tags.ts';
import { DAY } from '../time.ts';
import {
  type Language,
  longDate,
  moneyOf,
  NO_BREAK_SPACE,
  type Wording,
  withCommas,
  wording,
} from '../wording.ts';
import { trimLevels } from './about-car.ts';
import { serviceHistories } from './features.ts';
import type { Reader } from './reader.ts';

const SOLD_CARS_SHOWN = 6;

const words = {
  title: wording('Recent transactions', 'أحدث المبيعات'),
  new: wording('New', 'جديد'),
  description: wording('What buyers paid for cars like this one', 'ما دفعه المشترون في سيارات مشابهة'),
  car: wording('Car', 'السيارة'),
  price: wording('Selling price', 'سعر البيع'),
  soldOn: wording('Sold on', 'تاريخ البيع'),
  days: wording('Days on sale', 'أيام العرض'),
  city: wording('City', 'المدينة'),
  options: wording('Options', 'التجهيزات'),
  rating: wording('Inspection rating', 'تقييم الفحص'),
  notInspected: wording('Not inspected', 'لم تُفحص'),
  accidents: wording('Accidents', 'الحوادث'),
  none: wording('None', 'لا يوجد'),
  oneMinor: wording('One minor accident', 'حادث بسيط واحد'),
  service: wording('Service history', 'سجل الصيانة'),
};

/**
 * Shown as the infoText of a row. Rows without an explanation send an empty string instead.
 */
const explanations = {
  days: wording(
    'From the day the ad was published to the day of the sale. Cars priced near their market value usually sell sooner.',
    'من يوم نشر الإعلان إلى يوم البيع. السيارات المسعّرة قريبًا من قيمتها في السوق تُباع عادةً أسرع.',
  ),
  options: wording(
    'How much equipment this trim has, compared with the other trims of the same model.',
    'مستوى تجهيزات هذه الفئة مقارنةً ببقية فئات الموديل نفسه.',
  ),
  rating: wording(
    'Our inspectors rate the body, engine, electronics, tyres and road test. Better-rated cars fetch higher prices.',
    'يقيّم فاحصونا الهيكل والمحرك والإلكترونيات والإطارات وتجربة الطريق. كلما ارتفع التقييم ارتفع السعر.',
  ),
};

const nameOf = (car: Car, language: Language) => `${titleOf(car, language)} ${car.trim}`;

export function recentTransactionsOf(
  car: Car,
  market: readonly Car[],
  { language, origin }: Reader,
): RecentTransactionsData {
  // Cars of the same model come first and others only fill up the six places: with four of the
  // same model, two others follow.
  const { sameModel, otherModels } = carsLike(car, market.filter(isSold));

  // The replace on the specs touches only a name that contains "Other", which then reads "Other
  // specs" with a blank that does not break across lines. Other names pass unchanged.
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
      title: nameOf(sold, language),
      year: sold.year,
      mileage: withCommas(sold.mileage),
      mileage_unit: mileageUnitOf(sold, language),
      // It has no label there.
      specs: specsNames[sold.specs][language].replace('Other', `Other${NO_BREAK_SPACE}specs`),
      image_url: `${origin}${mainPhotoOf(sold)}?w=240&h=150`,
      selling_price: withCommas(sold.price),
    })),
  };
}

export function soldCarInfoOf(car: Car, language: Language): SoldCarInfo {
  // For a car without a date of sale the present moment stands in, so its days on sale run up to
  // now.
  const soldAt = car.soldAt ?? Date.now();
  // A value may be a plain string when it is already in the reader's language, like a date, or
  // needs no translation, like a number. A wording is resolved here.
  const row = (title: Wording, value: Wording | string, explanation?: Wording) => ({
    title: title[language],
    value: typeof value === 'string' ? value : value[language],
    infoText: explanation?.[language] ?? '',
  });

  // Days on sale are rounded up and are at least 1: a sale after 36 hours counts as 2 days, and
  // one at the very moment of publishing as 1. A rating of 0 means that there is none, so the row
  // says the car was not inspected. The car's accident is itself a wording: its presence picks the
  // value, and its text serves as the explanation.
  return {
    car_title: nameOf(car, language),
    attributes: [
      row(words.price, moneyOf(car.price, car.region)),
      row(words.soldOn, longDate(soldAt, language)),
      row(words.days, String(Math.max(Math.ceil((soldAt - car.publishedAt) / DAY), 1)), explanations.days),
      row(words.city, car.city.name),
      row(words.options, trimLevels[car.trimLevel], explanations.options),
      car.rating > 0
        ? row(words.rating, wording(`${car.rating} of 5`, `${car.rating} من 5`), explanations.rating)
        : row(words.rating, words.notInspected),
      row(words.accidents, car.accident ? words.oneMinor : words.none, car.accident),
      row(words.service, serviceHistories[serviceHistoryOf(car)]),
    ],
  };
}
