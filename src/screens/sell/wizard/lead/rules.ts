/*
 * Holds the limits for cars that can be advertised, the sentence that explains them, and the check
 * of a phone number. The limits come from the remote config, or from the built-in ones when it has
 * none. These functions change nothing and can be called during render.
 */
import { FirebaseManager } from '@/config/firebase-manager';
import { getBuiltInSellCriteria } from '@/config/parse-remote-config';
import type { SellCriteria } from '@/config/remote-config';
import { StringHelper } from '@/helpers/string-helper';
import type { SellCarObject } from '@/network/operations/sell';
import { cityChoices } from '../cities';
import { inThousands, isInMiles } from '../distances';

const SHORTEST_PHONE = 9;

export const sellCriteria = (): SellCriteria =>
  FirebaseManager.sharedInstance.remoteConfig.sell_criteria ?? getBuiltInSellCriteria();

/**
 * One broken limit is enough. A car exactly at the mileage or year limit still passes, and a
 * mileage or year that is missing becomes NaN, which fails no comparison. The car's city is
 * lowered before the lookup, so the criteria must list cities in lower case.
 */
export function isOutsideCriteria(car: SellCarObject, { max_kms, max_miles, year, city }: SellCriteria) {
  return (
    Number(car.mileage) > (isInMiles(car) ? max_miles : max_kms) ||
    Number(car.year) < year ||
    !city.includes(car.city?.toLowerCase() ?? '')
  );
}

export function refusalTextOf({ year, max_kms, max_miles, city }: SellCriteria) {
  const accepted = cityChoices().filter((name) => city.includes(name.toLowerCase()));
  // Three cities give "A, B or C". With a single one the first part is empty, and the filter drops
  // it so that no stray "or" is left.
  const cities = [accepted.slice(0, -1).join(', '), accepted.at(-1)].filter(Boolean).join(' or ');
  return `We don’t advertise cars older than ${year} or driven more than ${inThousands(max_kms)} km (${inThousands(max_miles)} miles) or located anywhere other than ${cities}.`;
}

/**
 * The first failing check gives the message, and undefined means the number is fine. Eight
 * characters are too short; nine go on to the validity check.
 */
export function phoneErrorOf(phone: string) {
  if (!phone) return 'Please enter a value for phone number.';
  if (phone.length < SHORTEST_PHONE) return 'Invalid phone number - Please check the length of the number.';
  return StringHelper.isPhoneNumberValid(phone) ? undefined : 'Please enter a valid phone number.';
}
