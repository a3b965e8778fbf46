/*
 * Words a car for display, from a `CarInfoObject` or from a seller's ad. The results are
 * functions, so formatting follows the language at the time of the call.
 */
import { isRTL } from '@/config/language';
import { formatDistance, formatPrice } from '@/helpers/amounts';
import { getCommaSeparatedNumber } from '@/helpers/numbers';
import type { AdDetails } from '@/network/operations/seller-portal-data';
import type { CarInfoObject } from './car-info-object';

export type DetailTexts = ReturnType<typeof detailScreenTextGenerator>;

/** The short texts of a car. A newer summary gets a generator of its own. */
export function detailScreenTextGenerator(car: CarInfoObject) {
  // A year of 0 gives an empty text too.
  const year = () => String(car.year || '');
  const price = () => car.price || '0';

  return {
    year,
    price,
    // `join` turns a missing part into nothing but keeps its space: no trim gives "Nissan Patrol
    // ".
    carInfo: () => [car.make, car.model, car.trim].join(' '),
    headerUpperPartText: () => [car.make, car.model].join(' '),
    headerLowerPartText: () => `${year()} · ${formatPrice(price())}`,
    mileage: () => formatDistance(car.mileage, (car.mileageUnit || 'km').toLowerCase()),
    // Without an address the text starts with a space, as in " Dubai".
    location: () => [car.address && `${car.address}${isRTL() ? '،' : ','}`, car.city].join(' '),
  };
}

/** The texts of a seller's own car. */
export function sellerPortalTextGenerator(ad: Partial<AdDetails> = {}) {
  return {
    // Ends in a space when the trim is left out.
    carName: (withTrim = false) => [ad.makeModel?.text, withTrim ? ad.trim?.text : ''].join(' '),
    year: () => ad.year?.text ?? '',
    mileage: () => ad.mileage?.text.toLowerCase() ?? '',
    price: () => getCommaSeparatedNumber(ad.advertisingPrice?.text || '0'),
  };
}
