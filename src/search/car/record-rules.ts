import { toBoolien } from '@/helpers/numbers';
import { isYes } from '@/helpers/reply-values';
import type { CarDetailResponse } from '@/network/operations/car-detail';
import type { KnownCar } from './known-car';

type MaybeRecord = CarDetailResponse | undefined;

export const isDealerListing = (record: MaybeRecord) => Number(record?.car?.certified_dealer_id) > 0;

/** Not the opposite of a dealer's listing: a record that does not say the number 0 is neither. */
export const isPrivateListing = (record: MaybeRecord) => record?.car?.certified_dealer_id === 0;

export const isInspectionShown = (record: MaybeRecord) =>
  record?.car?.showInspection === undefined || isYes(record.car.showInspection);

export const isMojazReportOffered = (record: MaybeRecord) => record?.car?.mojaz?.enable === '1';

export const isNewCar = (car: KnownCar) => isYes(car.newCar);

/** A dealer's car from the partner portal. */
export const isDrevonDealerCar = (car: KnownCar) => toBoolien(car.drevonDealerCar);

/** Unlike a list, the car's page takes a car as inspected only once it is told so. */
export const isKnownAsInspected = (car: KnownCar) => isYes(car.showInspection);
