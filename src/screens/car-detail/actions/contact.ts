import { logData } from '@/helpers/debug-helpers';
import { WebLinking } from '@/helpers/web-linking';
import { ApiService } from '@/network/api-service';
import { checkIfSameNotifiedCarLeadSubmitted } from '@/notifications/local-reminders/clean-up';
import { openWhatsApp } from '@/platform/device/other-apps/whatsapp';
import { asListing, type KnownCar } from '@/search/car/known-car';
import { getTestDriveData } from '@/search/car/test-drive-data';
import { FavoritesManager } from '@/store/lists/favorites-manager';
import { trackAnalyticsEventOnCall } from '../events';
import type { CarPage } from '../loading/car-load';
import { getNumberToCall, getWhatsAppChat } from './rules';

/** A car that the buyer has asked after joins the favourites. */
export function keepCar(car: KnownCar, carId = car.carID) {
  void FavoritesManager.sharedInstance.carAutoFavorite(carId, asListing(car));
}

export function logCallEvent({ algoliaData, carDetailData, source }: CarPage) {
  const car = getTestDriveData(algoliaData, carDetailData);
  ApiService.sharedInstance.callNowFromCarDetailScreen(car.inspectionID, car.carID);
  void checkIfSameNotifiedCarLeadSubmitted(car.carID);
  if (carDetailData) trackAnalyticsEventOnCall(carDetailData, car, source);
  keepCar(algoliaData, car.carID);
}

export function callSeller(page: CarPage) {
  WebLinking.openURL(`tel:${getNumberToCall(page.carDetailData?.car)}`);
  logCallEvent(page);
}

export function writeOnWhatsApp({ algoliaData, carDetailData }: CarPage) {
  const { number, message } = getWhatsAppChat(carDetailData?.car);
  ApiService.sharedInstance.whatsappTrackEvent(
    algoliaData.inspectionID ?? 0,
    Number(carDetailData?.car?.id) || 0,
  );
  keepCar(algoliaData);
  openWhatsApp(number, message).catch((error) => logData('WhatsApp did not open', error));
}
