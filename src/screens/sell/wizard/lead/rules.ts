import { FirebaseManager } from '@/config/firebase-manager';
import type { SellCriteria } from '@/config/remote-config';
import { AppConstants } from '@/constants/app-constants';
import { StringHelper } from '@/helpers/string-helper';
import type { SellCarObject } from '@/network/operations/sell';
import { inThousands, isInMiles } from '../distances';

export const REFUSAL = 'We’re sorry, your request was not accepted';

const SHORTEST_PHONE = 9;

export const sellCriteria = (): SellCriteria =>
  FirebaseManager.sharedInstance.remoteConfig.sell_criteria ?? AppConstants.SELL_CATERIA;

export function isOutsideCriteria(car: SellCarObject, { max_kms, max_miles, year, city }: SellCriteria) {
  return (
    Number(car.mileage) > (isInMiles(car) ? max_miles : max_kms) ||
    Number(car.year) < year ||
    !city.includes(car.city?.toLowerCase() ?? '')
  );
}

export const refusalTextOf = ({ year, max_kms, max_miles }: SellCriteria) =>
  `We don’t advertise cars older than ${year} or driven more than ${inThousands(max_kms)} km (${inThousands(max_miles)} miles) or located anywhere other than Dubai, Abu Dhabi or Sharjah.`;

export function phoneErrorOf(phone: string) {
  if (!phone) return 'Please enter a value for phone number.';
  if (phone.length < SHORTEST_PHONE) return 'Invalid phone number - Please check the length of the number.';
  return StringHelper.isPhoneNumberValid(phone) ? undefined : 'Please enter a valid phone number.';
}
