import { translate } from '@/config/translate';
import { appScreens } from '@/constants/app-screens';
import { showErrorAlert } from '@/helpers/error-alert';
import { NavigationService } from '@/navigation/navigation-service';
import type { SellLeadReply } from '@/network/operations/sell';
import { finishCallBack } from '@/store/action-creators';
import { keepAcceptedLead, openInspectionBooking } from '@/store/actions/seller/sell-lead';
import { keepOffer } from '@/store/buyer-actions/offer';
import { finishQuestion } from '@/store/buyer-actions/question';
import { FavoritesManager } from '@/store/lists/favorites-manager';
import type { Completion, Origin } from './types';

type Handler<Of extends Origin> = (params: Completion<Of>) => Promise<void>;
type Gate = { shouldNavigate: boolean; navigation: { goBack(): void } };

const SELL_TAB_DELAY_MS = 50;

/** Tells the starting screen, and returns to it. */
function leave({ shouldNavigate, navigation }: Gate, tell?: () => void) {
  if (!shouldNavigate) return;
  tell?.();
  navigation.goBack();
}

/** The starting screen still holds what was typed. */
function failEnquiry(gate: Gate) {
  leave(gate, showErrorAlert);
  return Promise.reject();
}

async function openPortal(
  { sellCarObj, shouldNavigate }: Completion<'SellLead'>,
  lead: SellLeadReply['response'],
) {
  await keepAcceptedLead(sellCarObj, lead);
  if (shouldNavigate) openInspectionBooking(sellCarObj, lead, SELL_TAB_DELAY_MS);
}

let instance: AuthenticationResponseManager | undefined;

/** Ends an action after the sign-in as its own screen would have. Rejects when the action failed. */
export class AuthenticationResponseManager {
  static get sharedInstance() {
    instance ??= new AuthenticationResponseManager();
    return instance;
  }

  private constructor() {}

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
    try {
      const lead = params.response?.response;
      if (!lead) throw new Error('The lead was not taken');
      if (Number(lead.invalid)) leave(params, onEligibleLead);
      else await openPortal(params, lead);
    } catch (error) {
      leave(params, onSellLeadError);
      throw error;
    }
  }

  async handleTestDriveResponse(params: Completion<'TestDrive'>) {
    if (!params.response) return failEnquiry(params);
    const { payment_mode: paymentMode, similarCars, data, callingScreen } = params;
    params.navigation.params.onSuccess?.();
    leave(params);
    if (!params.shouldNavigate) return;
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
      leave(params, () => onLoginError?.(params.message || translate('generic_error_message')));
      return Promise.reject();
    }
    await keepOffer(params);
    leave(params, onLoginSuccess);
  }

  async handlePriceAlertResponse(params: Completion<'PriceAlert'>) {
    const { onTrackPriceSuccess, onTrackPriceError } = params.navigation.params;
    if (!params.response) return leave(params, onTrackPriceError);
    void FavoritesManager.sharedInstance.addPriceDropNotificationCar(params.carID);
    leave(params, onTrackPriceSuccess);
  }

  async handleAskQuestionResponse(params: Completion<'AskQuestion'>) {
    if (!params.response) return failEnquiry(params);
    leave(params);
    finishQuestion(params, params.response, { shouldNavigate: params.shouldNavigate });
  }

  async handleGPTQueryResponse(params: Completion<'carGPTQuery'>) {
    if (!params.response) return failEnquiry(params);
    leave(params);
    finishCallBack(params, params.response);
  }

  private handleDefaultResponse() {
    return Promise.reject();
  }
}
