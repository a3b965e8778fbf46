/*
 * Words the short texts about a car from its facts. They come as functions, so each is put
 * together only when asked for and in the language of that moment.
 */
import { isRTL } from '@/config/language';
import { formatNumber } from '@/helpers/numbers';
import { formatPrice } from '@/helpers/units';
import type { CarInfoObject } from './car-info-object';

export type DetailTexts = ReturnType<typeof detailScreenTextGenerator>;

/** The short texts of a car. A newer summary gets a generator of its own. */
export function detailScreenTextGenerator(car: CarInfoObject) {
  // A year of 0 stands for none and gives an empty text.
  const year = () => String(car.year || '');
  const price = () => car.price || '0';

  return {
    year,
    price,
    carInfo: () => [car.make, car.model, car.trim].join(' '),
    headerUpperPartText: () => [car.make, car.model].join(' '),
    headerLowerPartText: () => `${year()} · ${formatPrice(price())}`,
    mileage: () => `${formatNumber(car.mileage)} ${(car.mileageUnit || 'km').toLowerCase()}`,
    // The comma goes with the address, so a city alone has none.
    location: () => [car.address && `${car.address}${isRTL() ? '،' : ','}`, car.city].join(' '),
  };
}
