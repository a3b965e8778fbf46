import { appScreens } from '@/constants/app-screens';
import { DETAIL_SOURCE_HASH } from '@/constants/detail-sources';
import { logData } from '@/helpers/debug-helpers';
import { NavigationService } from '@/navigation/navigation-service';
import type { Id } from '@/network/wire';
import { AlgoliaManager } from '@/search/algolia-manager';

/** Opens the car's page, if the search still has the car and the buyer is still waiting for it. */
export async function openCar(carId: Id | undefined) {
  if (!Number(carId)) return;
  const isStillThere = NavigationService.rememberPlace();
  try {
    const [data] = await AlgoliaManager.sharedInstance.getListingObjectWithCarIds(
      [String(carId)],
      'AppointmentBooking',
      'SHOW_SIMILAR_CARS_ON_DETAIL',
    );
    if (!data || !isStillThere()) return;
    const source = DETAIL_SOURCE_HASH.appointments;
    NavigationService.navigate(appScreens.car_detail, { data, source });
  } catch (error) {
    logData("Could not find the appointment's car", error);
  }
}
