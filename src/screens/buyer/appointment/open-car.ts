import { appScreens } from '@/constants/app-screens';
import { DETAIL_SOURCE_HASH } from '@/constants/detail-sources';
import { logData } from '@/helpers/debug-helpers';
import { NavigationService } from '@/navigation/navigation-service';
import { showSearchFailureAlert } from '@/network/failure-alert';
import type { Id } from '@/network/wire';
import { AlgoliaManager } from '@/search/algolia-manager';
import type { KnownCar } from '@/search/car/known-car';

/** Opens the car's page, if the buyer is still waiting for it. The page says when the car is no longer on sale. */
export async function openCar(carId: Id | undefined) {
  if (!Number(carId)) return;
  const isStillThere = NavigationService.rememberPlace();
  const cars = await AlgoliaManager.sharedInstance
    .getListingObjectWithCarIds([String(carId)], 'AppointmentBooking', 'SHOW_SIMILAR_CARS_ON_DETAIL')
    .catch((error) => logData("Could not find the appointment's car", error));
  if (!isStillThere()) return;
  if (!cars) return showSearchFailureAlert('car_details_validation_alert');

  const data: KnownCar = cars[0] ?? { carID: Number(carId) };
  const source = DETAIL_SOURCE_HASH.appointments;
  NavigationService.navigate(appScreens.car_detail, { data, source });
}
