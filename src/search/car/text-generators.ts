import { isRTL } from '@/config/language';
import { formatDistance, formatPrice } from '@/helpers/amounts';
import { calculateEMI, getLoanPeriodYearsForDetailScreen } from '@/helpers/market/finance';
import { formatString, getCommaSeparatedNumber } from '@/helpers/numbers';
import type { AdDetails } from '@/network/operations/seller-portal-data';
import { AlgoliaManager } from '../algolia-manager';
import type { CarInfoObject } from './car-info-object';

export type DetailTexts = ReturnType<typeof detailScreenTextGenerator>;

const DEFAULT_DOWN_PAYMENT_SHARE = 0.2;

/** The short texts of a car. A newer summary gets a generator of its own. */
export function detailScreenTextGenerator(car: CarInfoObject) {
  const year = () => String(car.year || '');
  const price = () => car.price || '0';
  const amount = formatString(car.price) || 0;

  /** "AED" in both editions: the text is read back, not shown. Empty without a price or a year to lend for. */
  function instalment(downPayment: number) {
    const years = getLoanPeriodYearsForDetailScreen(Number(car.year) || 0);
    const monthly =
      amount && calculateEMI(years, downPayment, amount, AlgoliaManager.sharedInstance.interestRate);
    return monthly ? `AED ${monthly}` : '';
  }

  return {
    year,
    price,
    carInfo: () => [car.make, car.model, car.trim].join(' '),
    headerUpperPartText: () => [car.make, car.model].join(' '),
    headerLowerPartText: () => `${year()} · ${formatPrice(price())}`,
    mileage: () => formatDistance(car.mileage, (car.mileageUnit || 'km').toLowerCase()),
    location: () => [car.address && `${car.address}${isRTL() ? '،' : ','}`, car.city].join(' '),
    emiText: () => instalment(AlgoliaManager.sharedInstance.downPayment),
    emiTextWithDefaultValues: () => instalment((amount * DEFAULT_DOWN_PAYMENT_SHARE) / 1000),
  };
}

/** The texts of a seller's own car. */
export function sellerPortalTextGenerator(ad: Partial<AdDetails> = {}) {
  return {
    carName: (withTrim = false) => [ad.makeModel?.text, withTrim ? ad.trim?.text : ''].join(' '),
    year: () => ad.year?.text ?? '',
    mileage: () => ad.mileage?.text.toLowerCase() ?? '',
    price: () => getCommaSeparatedNumber(ad.advertisingPrice?.text || '0'),
  };
}
