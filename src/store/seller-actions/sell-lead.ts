import { AppConstants } from '@/constants/app-constants';
import { appScreens } from '@/constants/app-screens';
import { NavigationService } from '@/navigation/navigation-service';
import { ApiService } from '@/network/api-service';
import type { ReadBody } from '@/network/operation';
import type { SellCarObject, SellLeadReply } from '@/network/operations/sell';
import { storage } from '@/platform/device/storage';
import { AuthenticationManager } from '../user/authentication-manager';

type Lead = NonNullable<SellLeadReply['response']>;
type Reply = ReadBody<SellLeadReply>;

export const LEAD_REFUSED = 'We’re sorry, your request was not accepted';

const FEE_SUMMARY_DELAY_MS = 500;

let underWay: { lead: string; reply: Promise<Reply> } | undefined;

/**
 * The backend keeps what it was told last. So a changed car waits for the reply to the one before it, and an
 * unchanged one shares that reply.
 */
export function sendSellLead(lead: SellCarObject): Promise<Reply> {
  const fields = JSON.stringify(lead);
  if (underWay?.lead === fields) return underWay.reply;

  const send = () => ApiService.sharedInstance.sellLead(lead);
  const sent = { lead: fields, reply: underWay ? underWay.reply.then(send, send) : send() };
  const end = () => {
    if (underWay === sent) underWay = undefined;
  };
  underWay = sent;
  sent.reply.then(end, end);
  return sent.reply;
}

/** Writes the new ad's numbers into `car`, and makes the user its seller. */
export async function keepAcceptedLead(car: SellCarObject, { inspectionId, car_id }: Lead) {
  car.inspectionID = inspectionId ?? '';
  car.carId = car_id ?? '';
  await storage.set(AppConstants.IS_PREPUBLISH_PORTAL_LOGIN, 'true');
  await AuthenticationManager.sharedInstance.setSeller();
  ApiService.sharedInstance.trackUserActions(Number(inspectionId) || 0, AppConstants.SELL_LEAD);
}

/**
 * Leaves the wizard for the Sell tab, and once that has settled, opens the new ad with its fees on top. A seller
 * who has gone elsewhere by then stays there, and is told.
 */
export function openInspectionBooking(
  car: SellCarObject,
  lead: Lead,
  tellOutcome: () => void,
  sellTabDelayMs = 0,
) {
  const fees = { faqs: lead.faqs ?? {}, adminFee: lead.admin_fee ?? 0, successFee: lead.success_fee ?? 0 };

  setTimeout(() => {
    NavigationService.popToTop();
    NavigationService.navigate(appScreens.seller_portal_bottom);
  }, sellTabDelayMs);
  setTimeout(() => {
    if (!NavigationService.isOnTop(appScreens.seller_portal_bottom, appScreens.seller_ads_list))
      return tellOutcome();
    NavigationService.resetStack(
      { name: appScreens.seller_ads_list },
      {
        name: appScreens.base_pre_publish_portal_screen,
        params: { data: car, carId: car.carId, screenName: 'sellflow', originScreen: '' },
      },
      { name: appScreens.schedule_pricing, params: { sellLeadcarData: car, ...fees } },
    );
  }, FEE_SUMMARY_DELAY_MS);
}
