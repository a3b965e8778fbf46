import { floorValueTo500 } from '@/helpers/numbers';
import type { ReviewCarDetails, ReviewPricing } from '@/network/operations/pre-publishing-data';
import type { Numeric } from '@/network/wire';

const whole = (amount: Numeric | undefined) => Math.trunc(Number(amount)) || 0;

export function isAboveRecommended({ advertisingPrice, recommended }: ReviewPricing = {}) {
  const { min, max } = recommended ?? {};
  return whole(max) > 0 && String(min) !== '0' && whole(max) < whole(advertisingPrice);
}

/** From half the advertising price up to all of it. */
export function lastPriceBounds(advertisingPrice: Numeric) {
  return {
    min: Math.max(floorValueTo500(whole(advertisingPrice) / 2), 500),
    max: Math.max(floorValueTo500(whole(advertisingPrice)), 1000),
  };
}

/** As a change of the price sends them along: 1 is GCC, 2 any other, 0 not known. */
export function getBodyTypeAndSpecifications({ adDetailsData: rows = [] }: ReviewCarDetails = {}) {
  const specifications = rows.find(({ title }) => title === 'Specifications');
  const bodyType = rows.find(({ title }) => title === 'Body Type')?.text ?? '';
  if (!specifications) return { bodyType, gcc: 0 } as const;
  return { bodyType, gcc: specifications.text === 'GCC' ? 1 : 2 } as const;
}
