/*
 * Sends the finished car as a lead and brings the seller to what follows. submit either sends at
 * once for a signed-in user, after checking the stored phone number, or opens the login screen
 * with the car and callbacks. An accepted lead is kept and leads to the inspection booking, a
 * refused one sets isRefused, and a failure is reported. Since the seller can leave, correct the
 * car or change session during the request, each outcome is first checked against the newest lead,
 * the session and the focus of the screen.
 */
import { useNavigation } from '@react-navigation/native';
import { useState } from 'react';
import { AnalyticsEventNames as Events } from '@/analytics/analytics-event-names';
import { AnalyticsManager } from '@/analytics/analytics-manager';
import { showSuccessToast } from '@/components/toasts/toasts';
import { translate } from '@/config/translate';
import { AppConstants } from '@/constants/app-constants';
import { appScreens } from '@/constants/app-screens';
import { showErrorAlert, showErrorMessage } from '@/helpers/error-alert';
import { createLatest } from '@/helpers/latest';
import { NavigationService } from '@/navigation/navigation-service';
import type { SellCarObject } from '@/network/operations/sell';
import { readStored } from '@/network/request-values';
import { cancelSellAbandonmentNotification } from '@/notifications/local-reminders/clean-up';
import { alert } from '@/platform/device/alert';
import { tellFailure } from '@/prompts/app-update/tell-failure';
import { useRequestFailure } from '@/prompts/app-update/use-request-failure';
import { useAppSelector } from '@/store/hooks';
import {
  keepAcceptedLead,
  LEAD_REFUSED,
  openInspectionBooking,
  sendSellLead,
} from '@/store/seller-actions/sell-lead';
import { AuthenticationManager } from '@/store/user/authentication-manager';
import { rememberSession } from '@/store/user/same-person';
import { logSellEvent } from '../events';
import { phoneErrorOf, refusalTextOf, sellCriteria } from './rules';

const FAILURE = 'generic_error_message1';

/** Only the last lead tells its outcome: an earlier one was corrected by it. */
const latestLead = createLatest();

/** Gives the lead that the backend has taken, or nothing for a car that it does not take. */
async function sendLead(car: SellCarObject) {
  // Three results: the lead, undefined for a refused car, or an exception for a failed request.
  // The submitted event is logged before the status is checked, so it also counts leads that the
  // backend did not take.
  const analytics = AnalyticsManager.sharedInstance;
  const { status, response: lead } = await sendSellLead(car);
  const attribution = { backend_id: lead?.attribution_id ?? '0' };
  analytics.logFirebaseEvent(Events.SELL_LEAD_SUBMITTED_EVENT, attribution);
  if (status !== '200' || !lead) throw new Error('The lead was not taken');

  // The conversion makes 1 and "1" both mean refused, while "0", which is truthy as a string, and
  // a missing value do not.
  if (Number(lead.invalid)) {
    logSellEvent(Events.SELL_INELIGIBLE_LEAD, attribution);
    return undefined;
  }
  analytics.logFirebaseEvent(Events.SELL_CAR_PHONE_SUBMITTED_EVENT, attribution);
  analytics.logFBEvent(Events.FB_SELL_CAR_PHONE_SUBMITTED_EVENT);
  return lead;
}

/** For a seller who has left the step meanwhile. */
function tellOutcome(isTaken: boolean) {
  if (isTaken) showSuccessToast({ message: translate('bj_success_text_1') });
  else alert.show({ title: LEAD_REFUSED, message: refusalTextOf(sellCriteria()) });
}

/** A signed-in user's lead is sent from here, anybody else's by the sign-in gate. */
export function useSellLead(car: SellCarObject) {
  const navigation = useNavigation();
  const { phone } = useAppSelector((state) => state.authReducer).authUserObject;
  const { report, updatePrompt } = useRequestFailure(FAILURE);
  const [isLoading, setLoading] = useState(false);
  const [isRefused, setRefused] = useState(false);

  // send catches its own failures, so the loading state is cleared after a refusal or an error as
  // well as after success.
  async function sendAsUser() {
    setLoading(true);
    const phoneError = phoneErrorOf(await readStored(AppConstants.kUserDefaultsPhoneNumberKey));
    if (phoneError) showErrorMessage(phoneError);
    else await send();
    setLoading(false);
  }

  async function send() {
    void cancelSellAbandonmentNotification();
    // Both markers must be taken before the first wait; taken later, they would describe the state
    // after the change they are meant to detect.
    const isNewest = latestLead.begin();
    const goesOn = rememberSession();
    // What follows is about this copy, whatever the seller corrects in the steps before.
    const sent = { ...car, phone };
    try {
      const lead = await sendLead(sent);
      // An accepted lead is kept even if a newer one has been started, because the backend has it
      // already. It is not kept once the session has changed. The session is asked about again on
      // the next line, as it may change during this wait too.
      if (lead && goesOn()) await keepAcceptedLead(sent, lead);
      if (!isNewest() || !goesOn()) return;
      // When another screen is in front, neither the booking nor the refusal page is opened over
      // it; a toast or an alert tells the outcome instead.
      if (!navigation.isFocused()) return tellOutcome(lead !== undefined);
      if (lead) openInspectionBooking(sent, lead, () => tellOutcome(true));
      else setRefused(true);
    } catch (error) {
      // Reached also when keeping the lead fails. The failure of an outdated lead or an ended
      // session is dropped without a message.
      if (!isNewest() || !goesOn()) return;
      if (navigation.isFocused()) report(error);
      else tellFailure(error, FAILURE);
    }
  }

  function sendThroughGate() {
    // A copy is handed over, so changes to the wizard's car after this point do not reach the lead
    // that the login screen sends. The fields go in twice: spread out, and whole under sellCarObj.
    const sent = { ...car };
    NavigationService.navigate(appScreens.login_screen, {
      login_otp_category: AppConstants.CATEGORY_SELL_FLOW,
      screenOrigin: AppConstants.SELL_LEAD_FLOW,
      apiParams: { ...sent, sellCarObj: sent },
      onSellLeadError: () => showErrorAlert(FAILURE),
      onEligibleLead: () => setRefused(true),
    });
  }

  // The refusal page is closed first, then the stack goes back to its first screen.
  function leave() {
    setRefused(false);
    NavigationService.popToTop();
  }

  // The sign-in state is read at the press rather than at render, so a seller who has signed in
  // meanwhile is not sent to the login screen again.
  const submit = () =>
    AuthenticationManager.sharedInstance.isUserLoggedIn() ? sendAsUser() : sendThroughGate();
  return { isLoading, isRefused, updatePrompt, submit, leave };
}
