/*
 * Opens the dialler or WhatsApp for the seller of the shown car and records that the buyer made
 * contact. Both ways report to the server and keep the car as contacted; a call also goes to the
 * reminder check and to analytics.
 */
import { logData } from '@/helpers/debug-helpers';
import { WebLinking } from '@/helpers/web-linking';
import { ApiService } from '@/network/api-service';
import { checkIfSameNotifiedCarLeadSubmitted } from '@/notifications/local-reminders/clean-up';
import { openWhatsApp } from '@/platform/device/other-apps/whatsapp';
import { getTestDriveData } from '@/search/car/test-drive-data';
import { keepContactedCar } from '@/store/buyer-actions/interest';
import { trackAnalyticsEventOnCall } from '../events';
import type { CarPage } from '../loading/car-load';
import { getNumberToCall, getWhatsAppChat } from './rules';

export function logCallEvent({ algoliaData, carDetailData, source }: CarPage) {
  const car = getTestDriveData(algoliaData, carDetailData);
  ApiService.sharedInstance.callNowFromCarDetailScreen(car.inspectionID, car.carID);
  void checkIfSameNotifiedCarLeadSubmitted(car.carID);
  // Only analytics needs the loaded record; the other steps run on the hit alone.
  if (carDetailData) trackAnalyticsEventOnCall(carDetailData, car, source);
  keepContactedCar(car.carID, algoliaData);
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
  // Kept before WhatsApp opens, so the car counts as contacted even when opening fails, which is
  // only logged.
  keepContactedCar(algoliaData.carID, algoliaData);
  openWhatsApp(number, message).catch((error) => logData('WhatsApp did not open', error));
}
