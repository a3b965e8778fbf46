import { FirebaseManager } from '@/config/firebase-manager';
import { translate } from '@/config/translate';
import { AppConstants } from '@/constants/app-constants';
import { StaticTexts } from '@/constants/static-texts';
import { formatString, isNumeric } from '@/helpers/numbers';
import { capitalizeFirstLetter } from '@/helpers/text';
import type { FairValue, SellCarObject } from '@/network/operations/sell';
import { isAtEndOf, type PriceScale, priceScaleOf } from '@/widgets/price-slider/rules';
import { inThousands, isInMiles } from '../distances';

export type Pricing = {
  scale: PriceScale;
  price: string;
  /** Once shown, the box for a typed price stays. */
  isTyped: boolean;
  /** Chosen since the last estimate was asked for, which then leaves it alone. */
  isNewer: boolean;
};

export const MILEAGE_STEP = 1000;

const OLDER_CAR_MILEAGE = 200_000;
const PLAIN_MAX = 190_500;
const PLAIN_OPENING_PRICE = 70_000;

export const BEFORE_ESTIMATE: Pricing = {
  scale: priceScaleOf(undefined, PLAIN_MAX),
  price: '1000',
  isTyped: false,
  isNewer: false,
};

/** A seller who returns finds the price as it was. */
export const openingPricing = ({ price }: SellCarObject): Pricing =>
  price === undefined ? BEFORE_ESTIMATE : { ...BEFORE_ESTIMATE, price, isNewer: true };

/** The slider has one step beyond the top, which stands for "more". */
export function mileageScaleOf(car: SellCarObject) {
  const { max_milage_us = AppConstants.MAX_MILAGE_US, max_milage_other = AppConstants.MAX_MILAGE_OTHER } =
    FirebaseManager.sharedInstance.remoteConfig;
  const top = isInMiles(car) ? max_milage_us : max_milage_other;
  const unit = isInMiles(car) ? capitalizeFirstLetter(translate('miles_tag')) : 'km';
  return { unit, max: top + MILEAGE_STEP, endLabels: [`0 ${unit}`, `${inThousands(top)} ${unit}`] };
}

/** What such a car has usually run. */
export function typicalMileageOf({ year, isOlder }: SellCarObject) {
  const table: Record<string, string | number> =
    FirebaseManager.sharedInstance.remoteConfig.milage_year_values ?? StaticTexts.MILEAGE_DICT;
  return String(isOlder ? table.Older || OLDER_CAR_MILEAGE : table[String(year)] || 0);
}

/**
 * An estimate replaces the scale, and also whatever price was chosen before it was asked for. One that failed
 * leaves all as it is.
 */
export function withEstimate(before: Pricing, estimate: FairValue | undefined): Pricing {
  if (!estimate) return before.isNewer ? withPrice(before, before.price) : before;
  const market = {
    dealerOffer: Number(estimate.dealerOffer),
    fairValue: Number(formatString(estimate.fairValue)),
    maxPrice: Number(estimate.maxPrice),
  };
  const scale = priceScaleOf(market, PLAIN_MAX);
  if (before.isNewer) return withPrice({ ...before, scale }, before.price);
  if (!scale.isSpectrum) return { ...before, scale, price: String(PLAIN_OPENING_PRICE) };

  const price = String(Math.round((market.dealerOffer + market.fairValue) / 2));
  return { ...before, scale, price, isTyped: before.isTyped || isAtEndOf(scale, market.dealerOffer) };
}

export const withPrice = ({ scale, isTyped }: Pricing, price: string): Pricing => ({
  scale,
  price,
  isTyped: isTyped || isAtEndOf(scale, price),
  isNewer: true,
});

export const beforeNextEstimate = (pricing: Pricing): Pricing =>
  pricing.isNewer ? { ...pricing, isNewer: false } : pricing;

export const steppedPrice = (price: string, by: number) => String(Math.max(Number(price) + by, 0));

export function mileageErrorOf(mileage: string) {
  if (!mileage) return 'Please enter a value for mileage.';
  return isNumeric(mileage) ? undefined : 'Mileage value must only contain numbers.';
}

export function priceErrorOf(price: string) {
  if (!price) return 'Please enter a value for price.';
  if (Number(price) < 1) return 'Price value must be greater than or equal to 1.';
  return isNumeric(price) ? undefined : 'Price value must only contain numbers.';
}
