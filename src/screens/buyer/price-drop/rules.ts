import { floorValueTo500 } from '@/helpers/numbers';
import type { CarId } from '@/store/lists/car-id';
import type { PriceDropRequest } from '@/store/lists/favorites-manager';
import type { UserInfo } from '@/store/user/user';
import { PRICE_STEP, shareInSteps } from '../parts/price-step';

export const ANY_DROP = 0;
export const BELOW_AMOUNT = 1;

/** At least one step stays below the price, whatever share is configured. */
export function lowestAlertPrice(listingPrice: number, lowestShare: number) {
  const lowest = shareInSteps(listingPrice, lowestShare);
  return lowest < listingPrice ? lowest : Math.max(floorValueTo500(listingPrice) - PRICE_STEP, 0);
}

/** Any drop needs nobody's name; the backend is sent these two words in its place. */
export function makePriceDropDictionary(
  carID: CarId,
  price: number | '',
  { name, phone }: Pick<UserInfo, 'name' | 'phone'>,
): PriceDropRequest {
  const contact = price === '' ? { name: 'userName', phone: 'userPhone' } : { name, phone };
  return { carID, ...contact, payment: 'Cash', price };
}
