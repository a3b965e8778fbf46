/*
 * Keeps the state of the offer page and sends the offer. The price follows the slider's bounds
 * until the buyer picks one. Submitting sends it at once or, if the seller has rejected a higher
 * amount, opens a sheet first; an offer that the buyer insists on leaves when that sheet has
 * closed. A logged-in buyer's offer runs as a change, while anyone else's travels to the login
 * screen with callbacks for its outcome. A refusal becomes the page's error message, and other
 * failures go to the shared failure report.
 */
import { useEffect, useRef, useState } from 'react';
import { AnalyticEventsManager } from '@/analytics/analytic-events-manager';
import { AnalyticsEventNames as Events } from '@/analytics/analytics-event-names';
import { MoEngageEventNames as MoEvents } from '@/analytics/moengage-event-names';
import type { BottomSheetHandle } from '@/components/sheets/bottom-sheet';
import { FirebaseManager } from '@/config/firebase-manager';
import { translate } from '@/config/translate';
import { AppConstants } from '@/constants/app-constants';
import { appScreens } from '@/constants/app-screens';
import { clamp, formatString } from '@/helpers/numbers';
import { NavigationService } from '@/navigation/navigation-service';
import { useInFront } from '@/navigation/use-in-front';
import { ApiService } from '@/network/api-service';
import { Refusal } from '@/network/request-failure';
import { useRequestFailure } from '@/prompts/app-update/use-request-failure';
import { checkOwnDeals, selectOwnDeals } from '@/store/action-creators';
import { noteInterest } from '@/store/buyer-actions/interest';
import { isOfferTaken, keepOffer, type OfferRecord } from '@/store/buyer-actions/offer';
import { useAppDispatch, useAppSelector } from '@/store/hooks';
import { AuthenticationManager } from '@/store/user/authentication-manager';
import { forSameSession } from '@/store/user/same-person';
import { changeOf } from '@/widgets/change/changes';
import { useChange } from '@/widgets/change/use-change';
import { logScreenOpened } from '../parts/log-screen-opened';
import type { PaymentMode } from '../parts/payment-buttons';
import type { MakeOfferParams } from './params';
import { offerBounds } from './rules';

/**
 * Derived from the hook, so the footer's prop type follows whatever the hook returns.
 */
export type MakeOfferState = ReturnType<typeof useMakeOffer>;

export function useMakeOffer(params: MakeOfferParams) {
  const { data, algoliaData, source = 'Listing', eventID = '' } = params;
  const { carId = '', inspectionId = '' } = data;
  const dispatch = useAppDispatch();
  const standing = useAppSelector((state) => selectOwnDeals(state, Number(inspectionId))?.data?.price_offer);
  // The page may have opened this before it knew of the buyer's offer.
  const earlier = standing ?? params.userFeedbackSelectedData;
  // The fallback applies only when the setting is null or undefined; a configured 0 is kept.
  const lowestShare = FirebaseManager.sharedInstance.remoteConfig.offer_slider_min_value ?? 0.6;
  const bounds = offerBounds(formatString(data.price) || 0, lowestShare, earlier);
  // Undefined until the slider is moved, so that an untouched price keeps following the bounds
  // when the car or the earlier offer changes.
  const [chosen, setPrice] = useState<number>();
  // Clamped on each render and not when picked, because the bounds can change afterwards. A choice
  // of 45,000 becomes 44,000 once a counter of 44,000 sets the top.
  const price = clamp(chosen ?? bounds.price, bounds.minPrice, bounds.maxPrice);
  const [paymentMode, setPaymentMode] = useState<PaymentMode>('cash');
  const [showSuccess, setShowSuccess] = useState(false);
  const [errorMessage, setErrorMessage] = useState('');
  const { report, updatePrompt } = useRequestFailure();
  // Given to the change here and to the login route below, so both ways of sending carry the same
  // choices and refusal handler.
  const sent = { holds: [chosen, paymentMode], onRefused: params.onRefused };
  const change = useChange(changeOf(AppConstants.MAKE_OFFER_FLOW, carId), {
    ...sent,
    onDone: () => setShowSuccess(true),
    // A Refusal carries the backend's own words or the generic text, fit to show as they are.
    // Anything else thrown is not worded for the buyer and goes to report.
    onFailed: (error) => (error instanceof Refusal ? onError(error.message) : report(error)),
  });

  // The seller may have answered, or the car may have changed, while the page was out of sight.
  useInFront(() => {
    void dispatch(checkOwnDeals(inspectionId));
    params.checkRecord?.();
  });

  const improveSheet = useRef<BottomSheetHandle>(null);
  // The price at which the sheet last closed, or empty if it has not been closed; it is sent along
  // with the offer record.
  const lastSelectedOffer = useRef<number | ''>('');
  // A ref and not state, so that the close handler sees the new value without waiting for a
  // render.
  const isInsisting = useRef(false);
  // With 41,000 rejected, 40,000 is held back and 41,000 is not. A missing amount becomes NaN,
  // which holds nothing back.
  const isHeldBack = price < Number(data.highest_offer_rejected);

  // The car's newer record may no longer advise to offer more.
  useEffect(() => {
    if (!isHeldBack) improveSheet.current?.closeBottomSheet();
  }, [isHeldBack]);

  useEffect(() => {
    logScreenOpened(Events.MAKE_OFFER_SCREEN_OPENED, MoEvents.MoE_OFFER_SCREEN_OPENED, { source, eventID });
  }, [source, eventID]);

  // A snapshot of the offer at the moment of sending. The payment method of an earlier offer wins
  // over the local choice, because the selector is hidden from a buyer who has one.
  const getEventsParameters = (): OfferRecord => ({
    eventID,
    carID: carId,
    data,
    price,
    source,
    id: inspectionId,
    appointment: '',
    maxPrice: bounds.maxPrice,
    lastSelectedOffer: lastSelectedOffer.current,
    payment: earlier?.payment_method || paymentMode,
    monthlyPrice: params.monthlyPrice ?? '',
  });

  const onError = (message?: string) => setErrorMessage(message || translate('generic_error_message'));

  // Follows an accepted request on both routes: called at the end of sendAsUser, and by the login
  // screen on success.
  function onTaken() {
    noteInterest(carId, algoliaData);
    params.onOfferMade?.();
  }

  async function sendAsUser(offer: OfferRecord) {
    const { name, phone } = AuthenticationManager.sharedInstance.user;
    const request = { price, id: offer.id, name, phone, payment: offer.payment };
    // A missing reply becomes an empty object, so that the analytics and the check after it still
    // have something to read.
    const response = (await forSameSession(ApiService.sharedInstance.makeOfferRequest(request))) ?? {};
    const origin = AppConstants.MAKE_OFFER_FLOW;
    // Fired before the reply is judged, so refused offers are reported too.
    AnalyticEventsManager.sharedInstance.fireEvents({ origin, params: offer, response });
    // Throwing makes the change end as failed, which is how the message reaches onFailed and then
    // the error page.
    if (!isOfferTaken(response)) throw new Refusal(response.message || translate('generic_error_message'));

    // Awaited before the opening page is told, so that it hears of the offer only once keepOffer
    // has finished.
    await keepOffer({ ...offer, name, phone });
    onTaken();
    return translate('offer_sent_message');
  }

  function send() {
    // Built before the login check, so the login route receives the price as it stood when the
    // buyer sent it.
    const offer = getEventsParameters();
    if (AuthenticationManager.sharedInstance.isUserLoggedIn()) return change.run(() => sendAsUser(offer));
    NavigationService.navigate(appScreens.login_screen, {
      login_otp_category: AppConstants.CATEGORY_MAKE_OFFER,
      screenOrigin: AppConstants.MAKE_OFFER_FLOW,
      apiParams: offer,
      sent,
      onLoginSuccess: onTaken,
      onLoginError: onError,
    });
  }

  return {
    ...bounds,
    price,
    setPrice,
    paymentMode,
    setPaymentMode,
    earlier,
    standing: standing ?? undefined,
    loading: change.isBusy,
    showSuccess,
    errorMessage,
    updatePrompt,
    improveSheet,
    makeAnotherOffer: () => setErrorMessage(''),
    submit() {
      // Nothing is sent yet in this branch; the sheet's buttons decide what happens next.
      if (isHeldBack) improveSheet.current?.openBottomSheet();
      else send();
    },
    /** The offer goes out once the sheet has gone: an iPhone shows nothing new while one is closing. */
    offerAnyway() {
      // Set before the sheet is told to close, since the close handler reads it.
      isInsisting.current = true;
      improveSheet.current?.closeBottomSheet();
    },
    onImproveSheetClosed() {
      // Noted before sending, because send copies this value into the offer record.
      lastSelectedOffer.current = price;
      // Every way of closing the sheet ends here, but only the button for offering anyway has set
      // the flag. It is cleared afterwards, so a later dismissal sends nothing.
      if (isInsisting.current) send();
      isInsisting.current = false;
    },
  };
}
