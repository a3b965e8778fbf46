/*
 * Sends the request that a signed-out user began, choosing the sender by the action's origin. A
 * request that was taken resolves with a translated message and the reply as `data`; refusals and
 * caught failures reject with the same response shape, built by `refused` or `failed`. Sell leads
 * and offers count as taken only once their reply has been checked, and their analytics events
 * fire between that check and the result.
 */
import { AnalyticEventsManager } from '@/analytics/analytic-events-manager';
import type { TranslationKey } from '@/config/texts/translation-key';
import { translate } from '@/config/translate';
import { AppConstants } from '@/constants/app-constants';
import { type GenericResponse, genericResponse } from '@/helpers/request-checks';
import { ApiService } from '@/network/api-service';
import { RequestFailure, reasonOf } from '@/network/request-failure';
import { isOfferTaken } from '@/store/buyer-actions/offer';
import { sendPriceAlert } from '@/store/buyer-actions/price-alert';
import { sendQuestion } from '@/store/buyer-actions/question';
import { sendTestDrive } from '@/store/buyer-actions/test-drive';
import { sendSellLead } from '@/store/seller-actions/sell-lead';
import type { Origin, Results, SentParams } from './types';

type Send<Of extends Origin> = (params: SentParams<Of>) => Promise<GenericResponse<Results[Of]>>;

const taken = <Data>(message: TranslationKey, data: Data) => ({
  success: true,
  message: translate(message),
  data,
});

/** The backend answered, and said no. */
const refused = (data?: unknown) =>
  Promise.reject(genericResponse({ message: translate('generic_error_message'), data }));

/**
 * Puts the backend's reason into `data.message`, the place from which the pending request reads
 * it. Without a reason the error's own text goes into the outer `message`, which is not read
 * there, so a technical error text is not passed on as a reason.
 */
function failed(error: unknown) {
  const reason = reasonOf(error);
  if (reason) return refused({ message: reason });
  const message = error instanceof Error ? error.message : '';
  const data = error instanceof RequestFailure ? error.response : undefined;
  return Promise.reject(genericResponse({ message, data }));
}

let instance: AuthenticationApiManager | undefined;

/** Sends what a signed-out user began, and its events once it is taken. Rejects with a `GenericResponse`. */
export class AuthenticationApiManager {
  static get sharedInstance() {
    instance ??= new AuthenticationApiManager();
    return instance;
  }

  private constructor() {}

  /**
   * The methods are stored here and called as plain functions, without their instance, so none of
   * them may use `this`.
   */
  private readonly sends: { [Of in Origin]: Send<Of> } = {
    SellLead: this.sellLeadRequest,
    TestDrive: this.testDriveRequest,
    MakeOffer: this.makeOfferRequest,
    PriceAlert: this.priceAlertRequest,
    AskQuestion: this.askQuestionRequest,
    carGPTQuery: this.carGPTQueryRequest,
  };

  performRequest<Of extends Origin>({ origin, params }: { origin: Of; params: SentParams<Of> }) {
    // Looks at own keys only, so an inherited name such as "toString" finds no sender. An origin
    // without an entry ends as an ordinary refusal.
    const send: Send<Of> = Object.hasOwn(this.sends, origin) ? this.sends[origin] : this.defaultRequest;
    return send(params);
  }

  async sellLeadRequest(params: SentParams<'SellLead'>) {
    const response = await sendSellLead(params).catch(failed);
    // A reply alone is not enough: the status is compared as text, so "200" passes and anything
    // else is refused. The whole reply travels in the rejection, and a `message` in it becomes the
    // reason.
    if (response.status !== '200') return refused(response);
    AnalyticEventsManager.sharedInstance.fireEvents({
      origin: AppConstants.SELL_LEAD_FLOW,
      params,
      response,
    });
    return taken('sell_car', response);
  }

  async testDriveRequest(params: SentParams<'TestDrive'>) {
    // `failed` rejects in each of its branches, so `taken` is not reached without a reply.
    return taken('test_drive', await sendTestDrive(params).catch(failed));
  }

  async makeOfferRequest(params: SentParams<'MakeOffer'>) {
    const response = await ApiService.sharedInstance.makeOfferRequest(params).catch(failed);
    if (!isOfferTaken(response)) return refused(response);
    AnalyticEventsManager.sharedInstance.fireEvents({
      origin: AppConstants.MAKE_OFFER_FLOW,
      params,
      response,
    });
    return taken('make_offer', response);
  }

  async priceAlertRequest(params: SentParams<'PriceAlert'>) {
    const result = await sendPriceAlert(params);
    // A failure is read from the result here, not caught, and its `error` then takes the same way
    // through `failed`.
    return result.success ? taken('price_drop_below', result) : failed(result.error);
  }

  async askQuestionRequest(params: SentParams<'AskQuestion'>) {
    return taken('ask_a_question', await sendQuestion(AppConstants.ASK_QUESTION_FLOW, params).catch(failed));
  }

  async carGPTQueryRequest(params: SentParams<'carGPTQuery'>) {
    return taken(
      'ask_a_question',
      await sendQuestion(AppConstants.CAR_GPT_INQUIRY_FLOW, params).catch(failed),
    );
  }

  private defaultRequest() {
    return refused();
  }
}
