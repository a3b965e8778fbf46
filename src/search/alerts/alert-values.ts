import { FirebaseManager } from '@/config/firebase-manager';
import { isKSA } from '@/constants/edition';
import { toBoolien } from '@/helpers/numbers';
import type { StoredAlert } from '@/network/operations/alerts';

/** An alert with the three members without which none is read. */
export type ReadableAlert = StoredAlert &
  Required<Pick<StoredAlert, 'makeModels' | 'fuelType' | 'bodyStyles'>>;

export const wholeNumber = (value: unknown) => Number.parseInt(String(value), 10);

// A finance alert keeps its monthly amounts in the price fields; a search keeps them apart, in thousands.
export const isMonthly = ({ monthlyPrice }: StoredAlert) => toBoolien(monthlyPrice);
export const monthlyAmount = (amount: unknown) => wholeNumber(amount) / 1000;

/** Only a search in a single city is named after it. Its id may come alone or as a list of one. */
export function cityOf({ cityId }: StoredAlert) {
  const cities = FirebaseManager.sharedInstance.remoteConfig.allowed_cities;
  if (!cities) throw new Error('The configuration names no cities');
  const city = cities.find(({ id }) => String(id) === String(cityId));
  return {
    currentCity: `All cities in ${city?.name ?? (isKSA() ? 'KSA' : 'UAE')}`,
    currentCityTranslationKey: city?.trans,
  };
}

/** "Toyota:Land Cruiser,Nissan" gives "toyota land-cruiser" and "nissan". */
export function tagsOf({ makeModels }: ReadableAlert) {
  if (makeModels === '' || makeModels === 'all') return [];
  return makeModels.split(',').map((pair) => {
    const [make = '', model] = pair.split(':');
    return (model ? `${make} ${model.replace(' ', '-')}` : make).toLowerCase();
  });
}
