import type { Car } from './car.ts';

/** What comes with an inspected car. `title` is a text key of the app. */
export const sellingPoints = {
  'free-warranty': { title: 'usp_free_warranty', symbol: 'shield-check-outline' },
  'manufacturer-warranty': { title: 'usp_manufacturer_warranty', symbol: 'certificate-outline' },
  inspected: { title: 'usp_pre_inspected_certified', symbol: 'clipboard-check-outline' },
  'expert-assistance': { title: 'usp_expert_assistance', symbol: 'headset' },
  'secure-payment': { title: 'usp_secure_payment', symbol: 'lock-check-outline' },
};

export type SellingPoint = keyof typeof sellingPoints;

const LOWEST_RATING_WE_COVER = 4.3;

/** A sound car whose own warranty is over gets ours for nothing; for another the buyer can buy it. */
export function warrantyOf(car: Car) {
  if (car.features.includes('warranty')) return 'manufacturer';
  if (car.tier !== 'inspected') return undefined;
  return car.rating >= LOWEST_RATING_WE_COVER ? 'free' : 'for-sale';
}

export function sellingPointsOf(car: Car): SellingPoint[] {
  if (car.tier !== 'inspected') return [];
  const warranty = warrantyOf(car);
  if (warranty === 'free' || warranty === 'manufacturer') {
    return [`${warranty}-warranty`, 'inspected', 'secure-payment'];
  }
  return ['inspected', 'expert-assistance', 'secure-payment'];
}
