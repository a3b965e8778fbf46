import { AnalyticEventsManager, type PriceAlertEventParams } from '@/analytics/analytic-events-manager';
import { AppConstants } from '@/constants/app-constants';
import { FavoritesManager, type PriceDropRequest } from '../lists/favorites-manager';

/** A price alert as the events describe it, and as a signed-out buyer's goes through the sign-in. */
export type PriceAlertParams = PriceDropRequest & PriceAlertEventParams;

export async function sendPriceAlert(params: PriceAlertParams) {
  const { notifySelectedIndex: _, ...request } = params;
  const response = await FavoritesManager.sharedInstance.subscribeToPriceDropNotificationWith(request);
  if (response.success) {
    const origin = AppConstants.TRACK_PRICE_FLOW;
    AnalyticEventsManager.sharedInstance.fireEvents({ origin, params, response });
  }
  return response;
}
