import { multipleOfCloses } from '@/helpers/numbers';
import type { PriceSummaryRange } from '@/network/operations/car-detail';
import type { RecentTransactionsRequest } from '@/network/operations/car-extras';
import type { Id } from '@/network/wire';

/** The fair band in whole thousands. A band that begins one above a thousand counts from that thousand. */
export function getEstimatedRange(prices: PriceSummaryRange) {
  const { lowest, highest } = prices.fair ?? {};
  if (!highest) return undefined;
  return {
    lower: multipleOfCloses(Math.max((lowest ?? 0) - 1, 0), 1000),
    upper: multipleOfCloses(highest, 1000),
  };
}

/** All pages share one place in the store for recent sales. An opener that names no car vouches for it. */
export function areSalesOf(carId: Id | undefined, held: Partial<RecentTransactionsRequest>) {
  return carId === undefined || String(held.car_id) === String(carId);
}
