/*
 * Turns the inquiry's params into the handlers behind the answers' buttons and the footer. Most of
 * the work is passed on: to callbacks that came with the params, to navigation, or to the device's
 * phone and WhatsApp. The answers' handlers are keyed by action, so a caller looks one up by the
 * name a button carries. The footer's handlers stand beside them, and two of those are undefined
 * when the listing doesn't offer that contact.
 */
import { AnalyticsEventNames as Events } from '@/analytics/analytics-event-names';
import { AnalyticsManager } from '@/analytics/analytics-manager';
import { CarInfoManager } from '@/analytics/car-info-manager';
import { MoEngageEventNames } from '@/analytics/moengage-event-names';
import { MoEngageManager } from '@/analytics/moengage-manager';
import { AppConstants } from '@/constants/app-constants';
import { appScreens } from '@/constants/app-screens';
import { logData } from '@/helpers/debug-helpers';
import { openCallDialog } from '@/helpers/device-actions';
import { toBoolien } from '@/helpers/numbers';
import { WebLinking } from '@/helpers/web-linking';
import { NavigationService } from '@/navigation/navigation-service';
import { ApiService } from '@/network/api-service';
import { openWhatsApp } from '@/platform/device/other-apps/whatsapp';
import type { QuestionParams } from '@/search/car/buyer-action-params';
import { keepContactedCar } from '@/store/buyer-actions/interest';
import { StateStore } from '@/store/state-store';
import type { AnswerAction } from './rules';

/** Where the answers' buttons and the footer lead. */
export function createInquiryActions(params: QuestionParams, goBack: () => void) {
  const { data, algoliaData, source, eventID, whatsAppInfo } = params;
  const analytics = AnalyticsManager.sharedInstance;
  const { number, message } = whatsAppInfo;

  // Shared by the footer and the call answer. The event is logged before the dialog opens, and an
  // empty number is passed as undefined.
  function dial() {
    params.logCallEvent();
    openCallDialog(data.callNumber || undefined);
  }

  // The contact is tracked and the car kept before WhatsApp opens, so both happen even if opening
  // fails. That failure is merely logged; the buyer sees no message from here.
  function writeOnWhatsApp(phone: string, text: string) {
    ApiService.sharedInstance.whatsappTrackEvent(data.inspectionID, data.carID);
    keepContactedCar(algoliaData.carID, algoliaData);
    openWhatsApp(phone, text).catch((error: unknown) => logData('WhatsApp could not be opened', error));
  }

  // The Record type demands a handler for each AnswerAction, so a new action won't compile until
  // it is added here.
  const answers: Record<AnswerAction, () => void> = {
    call() {
      // A dealer's listing doesn't dial: it starts the test drive step from the params and closes
      // this screen.
      if (!data.isDealerListing) return dial();
      params.performTestDriveBtnPressedWithDelay();
      goBack();
    },
    offer: () => params.makeOfferNavigationCall(),
    insurance() {
      NavigationService.navigate(appScreens.web_view_component, {
        uri: AppConstants.ROVENDIX_INSURANCE_URL,
        title: 'Insurance',
        isJavaScriptEnabled: true,
      });
    },
    back: goBack,
    eligibility() {
      NavigationService.navigate(appScreens.eligibility_criteria, {
        from: AppConstants.FROM_BUYER_INQUIRY,
        source: 'Buyer Inquiry',
      });
    },
    inspection() {
      // Leaves first, because the inspection report is on the screen this one was opened from.
      goBack();
      params.scrollToInspectionReport();
    },
    sell() {
      analytics.logFirebaseEvent(Events.SELL_TRADE_IN_QUESTION);
      // The token is read from the store at the press, so a login made since these handlers were
      // created counts.
      WebLinking.goToSellerWeb(StateStore.getState().authReducer.authUserObject.token);
    },
  };

  return {
    answers,
    onCall: toBoolien(data.showCallNowBtn) ? dial : undefined,
    onWhatsApp: number && message ? () => writeOnWhatsApp(number, message) : undefined,
    onOwnQuestion() {
      analytics.logFirebaseEvent(Events.CUSTOM_QUESTION_ASKED, { source, eventID });
      const car = CarInfoManager.sharedInstance.getCarInfo();
      MoEngageManager.sharedInstance.trackEvent(MoEngageEventNames.MoE_CUSTOM_QUESTION_ASKED, car);
      NavigationService.navigate(appScreens.ask_new_question_screen, {
        data: { ...data },
        algoliaData,
        source,
        eventID,
        // Wrapped so that an offer made from the next screen carries its own source, unlike the
        // offer answer above, which passes none.
        goToOfferScreen: () => params.makeOfferNavigationCall({ source: Events.INQUIRY_OFFER_PROMPT }),
      });
    },
  };
}
