import { useState } from 'react';
import { AnalyticsEventNames as Events } from '@/analytics/analytics-event-names';
import { AnalyticsManager } from '@/analytics/analytics-manager';
import { AppConstants } from '@/constants/app-constants';
import { appScreens } from '@/constants/app-screens';
import { showErrorAlert, showErrorMessage } from '@/helpers/error-alert';
import { NavigationService } from '@/navigation/navigation-service';
import { ApiService } from '@/network/api-service';
import type { SellCarObject } from '@/network/operations/sell';
import { readStored } from '@/network/request-values';
import { cancelSellAbandonmentNotification } from '@/notifications/local-reminders/clean-up';
import { useRequestFailure } from '@/prompts/app-update/use-request-failure';
import { keepAcceptedLead, openInspectionBooking } from '@/store/actions/seller/sell-lead';
import { useAppSelector } from '@/store/hooks';
import { AuthenticationManager } from '@/store/user/authentication-manager';
import { logSellEvent } from '../events';
import { phoneErrorOf } from './rules';

const FAILURE = 'generic_error_message1';

/** Tells whether the backend takes the car. Fails when it gives no verdict. */
async function sendLead(car: SellCarObject) {
  const analytics = AnalyticsManager.sharedInstance;
  const { status, response: lead } = await ApiService.sharedInstance.sellLead(car);
  const attribution = { backend_id: lead?.attribution_id ?? '0' };
  analytics.logFirebaseEvent(Events.SELL_LEAD_SUBMITTED_EVENT, attribution);
  if (String(status) !== '200' || !lead) throw new Error('The lead was not taken');

  if (Number(lead.invalid)) {
    logSellEvent(Events.SELL_INELIGIBLE_LEAD, attribution);
    return false;
  }
  await keepAcceptedLead(car, lead);
  analytics.logFirebaseEvent(Events.SELL_CAR_PHONE_SUBMITTED_EVENT, attribution);
  analytics.logFBEvent(Events.FB_SELL_CAR_PHONE_SUBMITTED_EVENT);
  openInspectionBooking(car, lead);
  return true;
}

/** A signed-in user's lead is sent from here, anybody else's by the sign-in gate. */
export function useSellLead(car: SellCarObject) {
  const { phone } = useAppSelector((state) => state.authReducer).authUserObject;
  const { report, updatePrompt } = useRequestFailure(FAILURE);
  const [isLoading, setLoading] = useState(false);
  const [isRefused, setRefused] = useState(false);

  async function sendAsUser() {
    const phoneError = phoneErrorOf(await readStored(AppConstants.kUserDefaultsPhoneNumberKey));
    if (phoneError) return showErrorMessage(phoneError);

    car.phone = phone;
    void cancelSellAbandonmentNotification();
    setLoading(true);
    try {
      setRefused(!(await sendLead(car)));
    } catch (error) {
      report(error);
    }
    setLoading(false);
  }

  function sendThroughGate() {
    NavigationService.navigate(appScreens.login_screen, {
      login_otp_category: AppConstants.CATEGORY_SELL_FLOW,
      screenOrigin: AppConstants.SELL_LEAD_FLOW,
      apiParams: { ...car, sellCarObj: car },
      onSellLeadError: () => showErrorAlert(FAILURE),
      onEligibleLead: () => setRefused(true),
    });
  }

  function leave() {
    setRefused(false);
    NavigationService.popToTop();
  }

  const submit = () =>
    AuthenticationManager.sharedInstance.isUserLoggedIn() ? sendAsUser() : sendThroughGate();
  return { isLoading, isRefused, updatePrompt, submit, leave };
}
