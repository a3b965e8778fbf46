/*
 * Finishes a signed-out user's action once the outcome of its request is known, with one handler
 * for each origin. A handler takes the starting screen's callbacks from the gate's parameters,
 * keeps or refreshes what the action changed, and ends in `succeed`, in `fail` or by opening the
 * next screen itself. `shouldNavigate` decides how the user hears of it: one who is still at the
 * gate is led on or back, while one who has left is not moved to another screen. A missing
 * `response` means that the request was not taken.
 */
import { translate } from '@/config/translate';
import { appScreens } from '@/constants/app-screens';
import { showErrorAlert, showErrorMessage } from '@/helpers/error-alert';
import { NavigationService } from '@/navigation/navigation-service';
import { Refusal } from '@/network/request-failure';
import { finishCallBack, refreshOwnDeals } from '@/store/action-creators';
import { keepOffer } from '@/store/buyer-actions/offer';
import { confirmationOf, finishQuestion } from '@/store/buyer-actions/question';
import { keepAcceptedLead, LEAD_REFUSED, openInspectionBooking } from '@/store/seller-actions/sell-lead';
import { StateStore } from '@/store/state-store';
import { tellDone, tellFailed } from '@/widgets/change/changes';
import { changeOfAction } from './change-of-action';
import type { Completion, Origin } from './types';

type Handler<Of extends Origin> = (params: Completion<Of>) => Promise<void>;
type Gate = Pick<Completion<Origin>, 'shouldNavigate' | 'message' | 'navigation'>;

const SELL_TAB_DELAY_MS = 50;

/** Returns to the starting screen, which still holds what was typed, or tells whoever has left the gate. */
function fail({ shouldNavigate, navigation, message }: Gate, tell?: () => void) {
  // A message stands for a refusal with a reason. Other failures carry "" and leave `onRefused`
  // uncalled.
  if (message) navigation.params.sent?.onRefused?.();
  // Runs only for a user still at the gate. For one who has left, `tellFailed` below reports
  // instead, so a failure is not told in both ways.
  if (shouldNavigate) tell?.();
  navigation.goBack();
  if (!shouldNavigate) {
    const { params } = navigation;
    tellFailed(changeOfAction(params), message ? new Refusal(message) : undefined, params.sent);
  }
  // Makes the calling handler reject as well. It carries no error, because the user has been told
  // by now and the pending request only logs it.
  return Promise.reject();
}

/** For a starting screen that has no place for the backend's reason. */
const reasonOr = ({ message }: Gate, tell?: () => void) => (message ? () => showErrorMessage(message) : tell);

/** Returns to the starting screen, which shows it, or tells whoever has left the gate. */
function succeed({ navigation: { params, goBack } }: Gate, confirmation: string) {
  // The starting screen shows the confirmation, so it is returned to before it is told. `goBack`
  // is called apart from its object and must not depend on `this`.
  goBack();
  tellDone(changeOfAction(params), confirmation, params.sent);
}

let instance: AuthenticationResponseManager | undefined;

/** Ends an action after the sign-in as its own screen would have. Rejects when the action failed. */
export class AuthenticationResponseManager {
  static get sharedInstance() {
    instance ??= new AuthenticationResponseManager();
    return instance;
  }

  private constructor() {}

  /**
   * Called without their instance, like the senders of the API manager, so no handler may use
   * `this`.
   */
  private readonly handlers: { [Of in Origin]: Handler<Of> } = {
    SellLead: this.handleSellLeadResponse,
    TestDrive: this.handleTestDriveResponse,
    MakeOffer: this.handleMakeOfferResponse,
    PriceAlert: this.handlePriceAlertResponse,
    AskQuestion: this.handleAskQuestionResponse,
    carGPTQuery: this.handleGPTQueryResponse,
  };

  handleResponse<Of extends Origin>({ origin, params }: { origin: Of; params: Completion<Of> }) {
    const isKnown = Object.hasOwn(this.handlers, origin);
    const handle: Handler<Of> = isKnown ? this.handlers[origin] : this.handleDefaultResponse;
    return handle(params);
  }

  async handleSellLeadResponse(params: Completion<'SellLead'>) {
    const { onEligibleLead, onSellLeadError } = params.navigation.params;
    // The lead lies one level down in the reply. Whether the reply or the lead in it is missing,
    // the action ends as failed.
    const lead = params.response?.response;
    if (!lead) return fail(params, onSellLeadError);
    // `Number` treats text and numbers alike: "1" and 1 refuse the lead, while "0", "" and a
    // missing value give 0 or NaN and let it pass.
    if (Number(lead.invalid)) return fail({ ...params, message: LEAD_REFUSED }, onEligibleLead);

    try {
      // Must succeed before anything is confirmed. If it throws, the action ends as failed and no
      // booking opens.
      await keepAcceptedLead(params.sellCarObj, lead);
    } catch {
      return fail(params, onSellLeadError);
    }
    const confirmation = translate('bj_success_text_1');
    if (!params.shouldNavigate) return succeed(params, confirmation);
    // Only a user still at the gate is taken to the booking. The confirmation is handed over as a
    // callback, so it is `openInspectionBooking` that decides when to give it.
    const tellOutcome = () => tellDone(changeOfAction(params.navigation.params), confirmation);
    openInspectionBooking(params.sellCarObj, lead, tellOutcome, SELL_TAB_DELAY_MS);
  }

  async handleTestDriveResponse(params: Completion<'TestDrive'>) {
    if (!params.response) return fail(params, reasonOr(params, showErrorAlert));
    const { payment_mode: paymentMode, similarCars, data, callingScreen, navigation } = params;
    // This and the refresh run even when the user has left the gate, because the test drive was
    // requested either way.
    navigation.params.onSuccess?.();
    StateStore.dispatch(refreshOwnDeals(data.inspectionID));
    if (!params.shouldNavigate) return succeed(params, confirmationOf(params.response, data));
    // The gate closes first, so that the success screen does not open on top of it. `tellDone` is
    // left out on this path, as that screen shows the outcome.
    navigation.goBack();
    navigation.params.sent?.forget?.();
    NavigationService.navigate(appScreens.test_drive_success, {
      paymentMode,
      similarCars,
      data,
      callingScreen,
    });
  }

  async handleMakeOfferResponse(params: Completion<'MakeOffer'>) {
    const { onLoginSuccess, onLoginError } = params.navigation.params;
    if (!params.response) {
      // This callback takes the text itself. `||` is needed because a failure without a reason
      // carries "", which `??` would let through as an empty message.
      return fail(params, () => onLoginError?.(params.message || translate('generic_error_message')));
    }
    // The offer is kept before anyone hears of success: a throw here skips both `onLoginSuccess`
    // and `succeed`.
    await keepOffer(params);
    onLoginSuccess?.();
    succeed(params, translate('offer_sent_message'));
  }

  async handlePriceAlertResponse(params: Completion<'PriceAlert'>) {
    const { onTrackPriceSuccess, onTrackPriceError } = params.navigation.params;
    if (!params.response) return fail(params, reasonOr(params, onTrackPriceError));
    onTrackPriceSuccess?.();
    succeed(params, translate('subscribe_to_alerts_success'));
  }

  async handleAskQuestionResponse(params: Completion<'AskQuestion'>) {
    if (!params.response) return fail(params, reasonOr(params, showErrorAlert));
    // `finishQuestion` runs first, as an argument, and what it returns is the confirmation to
    // show.
    succeed(params, finishQuestion(params, params.response));
  }

  async handleGPTQueryResponse(params: Completion<'carGPTQuery'>) {
    if (!params.response) return fail(params, reasonOr(params, showErrorAlert));
    succeed(params, finishCallBack(params, params.response));
  }

  /**
   * Only rejects: for an unlisted origin no callback runs and the gate stays open.
   */
  private handleDefaultResponse() {
    return Promise.reject();
  }
}
