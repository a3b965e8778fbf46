import { isNewForDeepLinkAndNotification } from '@/helpers/market/listings';
import { ApiService } from '@/network/api-service';
import type { CarDetailResponse } from '@/network/operations/car-detail';
import { RequestFailure } from '@/network/request-failure';
import { AlgoliaManager } from '@/search/algolia-manager';
import type { KnownCar } from '@/search/car/known-car';
import { noteWhetherGone } from '@/store/lists/cars-by-id';
import { isRecord } from '../rules';

/** The ad was removed: no retry brings it back. */
export const GONE = 'gone';

const NOT_THERE = [404, 410];

type Found = CarDetailResponse | typeof GONE | undefined;

/** The car's record, what is known of its absence, or nothing after a failure that may pass. */
export async function loadRecord(car: KnownCar, phone?: string): Promise<Found> {
  const record = await findRecord(car, phone);
  const carId = record === GONE ? car.carID : record?.car?.id;
  if (carId) noteWhetherGone(carId, record === GONE);
  return record;
}

async function findRecord({ inspectionID, carID }: KnownCar, phone?: string): Promise<Found> {
  try {
    // A link may know no more than the car's id.
    const reply = await (inspectionID || !carID
      ? ApiService.sharedInstance.getCarDetailOverview(inspectionID ?? 0, phone)
      : ApiService.sharedInstance.getCarDetailOverview(carID, phone, 1));
    if (isRecord(reply)) return isNewForDeepLinkAndNotification(reply.car?.inspectionStatus) ? GONE : reply;
  } catch (error) {
    const status = error instanceof RequestFailure ? error.response?.status : undefined;
    if (NOT_THERE.includes(status ?? 0)) return GONE;
  }
  return (await isUnknownToSearch(carID)) ? GONE : undefined;
}

/** A backend that answers otherwise for a removed ad is not told from one that fails. */
async function isUnknownToSearch(carId: number | undefined) {
  if (!carId) return false;
  const search = AlgoliaManager.sharedInstance;
  search.clearCache();
  const cars = await search
    .getListingObjectWithCarIds([carId], 'CarDetail', 'DETAIL_CAR')
    .catch(() => undefined);
  return cars?.length === 0;
}
