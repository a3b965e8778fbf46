import { wording } from '../wording.ts';
import { type Car, chanceOf } from './car.ts';
import type { Tile } from './equipment.ts';

type SellerTag = Tile & { isTrueOf?: (car: Car) => boolean };

const tag = (id: string, symbol: string, en: string, ar: string, isTrueOf?: SellerTag['isTrueOf']) => ({
  id,
  symbol,
  name: wording(en, ar),
  isTrueOf,
});

export const sellerTags: SellerTag[] = [
  tag('first-owner', 'account-check-outline', 'First owner', 'المالك الأول', (car) => car.firstOwner),
  tag('accident-free', 'shield-car', 'Accident free', 'بدون حوادث', (car) => !car.accident),
  tag(
    'dealer-serviced',
    'car-wrench',
    'Dealer serviced',
    'صيانة الوكالة',
    (car) => serviceHistoryOf(car) === 'dealer',
  ),
  tag('non-smoker', 'smoking-off', 'Non-smoker', 'بدون تدخين'),
  tag('two-keys', 'key-chain-variant', 'Two keys', 'مفتاحان'),
  tag('covered-parking', 'garage-variant', 'Covered parking', 'موقف مظلل'),
  tag('paint-protection', 'shimmer', 'Paint protection', 'حماية للطلاء'),
];

/** Who has serviced the car. A warranty or a contract holds only with the dealer's own workshop. */
export function serviceHistoryOf(car: Car) {
  if (car.features.includes('warranty') || car.features.includes('service-contract')) return 'dealer';
  return chanceOf(car, 'service').weighted({ dealer: 3, garage: 5, partial: 2 });
}

/** Private sellers tick what they like of what is true: some nothing, some all. */
export function sellerTagsOf(car: Car) {
  if (car.dealer) return [];
  const random = chanceOf(car, 'tags');
  const eagerness = random.pick([0, 0.4, 0.7, 1]);
  return sellerTags.filter(({ isTrueOf }) => random.chance(eagerness) && (isTrueOf?.(car) ?? true));
}
