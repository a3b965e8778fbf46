/*
 * Sends a seller's answer to an offer and runs the timed sequence after it: the sheet leaves, a
 * success message shows, the data is reloaded and a badge dialog may open. Price answers save a
 * last price, while the others change the offer's status; both go through `answer`, which holds
 * the lock and handles failure. On success it calls `finish`, which leads to `close`. If the
 * seller has left the screen by then, `answer` frees the lock, reloads and returns a text to be
 * shown instead.
 */
import { useRef, useState } from 'react';
import { showSuccessToast } from '@/components/toasts/toasts';
import type { TranslationKey } from '@/config/texts/translation-key';
import { translate } from '@/config/translate';
import { AppTheme } from '@/constants/app-theme';
import { delay } from '@/helpers/delay';
import { earnsNegotiableOffer } from '@/helpers/market/seller-badges';
import { isRefusal } from '@/helpers/request-checks';
import { ApiService } from '@/network/api-service';
import type { OfferAnswer } from '@/network/operations/seller-pricing';
import { Refusal, refusalOf } from '@/network/request-failure';
import type { Id } from '@/network/wire';
import { connectivity } from '@/platform/device/connectivity';
import { fetchAdOffers, hasOfferChanged } from '@/store/actions/seller/ad-offers';
import { saveLastPrice } from '@/store/seller-actions/prices';
import { shownAdOf } from '@/store/shown-ad';
import { StateStore } from '@/store/state-store';
import { usePublishedAd } from '@/store/use-published-ad';
import { pricesOf } from '@/widgets/change/in-turn';
import type { AutoBadgeModalHandle } from '../badges/offer/auto-badge-modal';
import { alertFailure, useBusy } from '../parts/use-busy';
import { logOfferAction } from './log-offer-action';
import { lastPriceOf } from './rules';

type Options = { closeSheet(): void; closeConfirmation(): void };

/** "closing" lasts from the sheet's leaving until the success message shows. */
type Phase = 'idle' | 'sending' | 'closing' | 'success';

/**
 * After a price answer is taken, the sheet stays for 1000 ms, the message shows at 2000 ms and
 * goes at 5000 ms, and the ad is reloaded at 7000 ms. A dismissal skips the first pause and
 * reloads the ad at once.
 */
const PAUSE_MS = 1000;
const SUCCESS_MS = 3000;
const RELOAD_MS = 2000;

/** Sends one answer at a time, and plays what follows it. The reloads go on after the screen has closed. */
export function useOfferAnswers({ closeSheet, closeConfirmation }: Options) {
  const { ad, authToken, reload } = usePublishedAd();
  const { isBusy, isInFront, whileBusy } = useBusy('offers', { sets: pricesOf(ad.carId) });
  const [phase, showPhase] = useState<Phase>('idle');
  // This repeats the phase as a ref, because state changes only with the next render and a quick
  // second tap would still read "idle". Change both through `enter`, or the lock and the display
  // drift apart.
  const isUnderWay = useRef(false);
  const negotiableModalRef = useRef<AutoBadgeModalHandle>(null);

  function enter(next: Phase) {
    isUnderWay.current = next !== 'idle';
    showPhase(next);
  }

  // Another car and a sign-out both empty the offers.
  const isStillShown = () =>
    String(StateStore.getState().adOffersReducer.inspectionId) === String(ad.inspectionId);

  /** What follows an answer opens by itself, and must not cover an alert about the connection. */
  async function reloadOffers() {
    // The order matters: the connection is asked about only when there is a loaded car whose
    // offers are still in the store.
    if (ad.inspectionId && isStillShown() && (await connectivity.isConnected()))
      await StateStore.dispatch(fetchAdOffers(ad.inspectionId));
  }

  function reloadAd() {
    if (isStillShown()) void reload();
  }

  /** A dismissal names no price, and ends with the message. */
  async function close(price?: number) {
    closeSheet();
    enter('closing');
    await delay(PAUSE_MS);
    // The seller may leave during the pause. A toast then replaces the message, and the remaining
    // steps still run so that the phase returns to idle.
    if (isInFront()) enter('success');
    else {
      const message = translate(price === undefined ? 'your_offer_dismissed' : 'offer_success_title');
      showSuccessToast({ message, leftBorderColor: AppTheme.colors.green });
    }
    // This is not awaited, so a slow reload does not lengthen the message.
    void reloadOffers();
    await delay(SUCCESS_MS);
    enter('idle');
    if (price === undefined) return;

    // A price of 0 earns nothing. The ad is read from the store again, because several seconds
    // have passed, and the screen must still be in front.
    if (price && isInFront() && earnsNegotiableOffer(shownAdOf(ad.carId) ?? {}, price))
      negotiableModalRef.current?.toggleModal(true);
    await delay(RELOAD_MS);
    reloadAd();
  }

  /** `send` fails unless the answer was taken. A seller who has left is told in these words. */
  function answer(send: () => Promise<void>, confirmation: TranslationKey, finish: () => void) {
    if (isUnderWay.current) return;
    whileBusy(async () => {
      // The lock is taken inside the callback, so it is held only if `whileBusy` really starts the
      // change.
      enter('sending');
      try {
        await send();
      } catch (error) {
        // The lock is freed before the error goes on to `useBusy`, which refreshes the ad and the
        // offers and passes the error along.
        enter('idle');
        throw error;
      }
      if (isInFront()) {
        // The phase stays "sending" here; `close` moves it on and finally ends it.
        finish();
        return undefined;
      }
      enter('idle');
      reloadAd();
      void reloadOffers();
      return translate(confirmation);
    });
  }

  function answerWithPrice(offerId: Id, status: 'accepted' | 'counter', price: number) {
    // It would become the seller's last price.
    if (!Number(price)) return alertFailure();

    async function send() {
      if (status === 'counter') logOfferAction('count');
      // The last argument ties the price to its offer: a counter to offer 12 is saved with
      // "counter_12".
      const saving = saveLastPrice(authToken, ad.carId, price, `${status}_${offerId}`);
      // The confirmation closes whether the saving succeeds or throws. An outcome that is not
      // saved becomes a `Refusal`, since `answer` takes a normal return as success.
      const outcome = await saving.finally(closeConfirmation);
      if (!outcome.isSaved) throw new Refusal(outcome.reason);
    }
    answer(send, 'offer_success_title', () => void delay(PAUSE_MS).then(() => close(price)));
  }

  function answerWithStatus(offerId: Id, status: OfferAnswer) {
    // A new one may be on its way.
    const lastPrice = () => lastPriceOf(shownAdOf(ad.carId) ?? ad);

    async function send() {
      const api = ApiService.sharedInstance;
      const reply = await api.changeOfferStatus(offerId, status, authToken, ad.carId ?? '', lastPrice());
      if (isRefusal(reply)) throw refusalOf(reply, 'generic_error_message1');
    }
    async function dismiss() {
      // The buyer may have changed the offer since it was shown. The dismissal then ends as a
      // refusal before any status is sent.
      if (await StateStore.dispatch(hasOfferChanged(offerId)))
        throw new Refusal(translate('buyer_changed_offer'));
      await send();
    }
    if (status === 'rejected') {
      return answer(dismiss, 'your_offer_dismissed', () => {
        reloadAd();
        void close();
      });
    }
    answer(send, 'offer_success_title', () => void delay(PAUSE_MS).then(() => close(lastPrice())));
  }

  // A change that `useBusy` still counts as running is shown as "sending", even when this hook's
  // own phase is idle.
  return {
    phase: isBusy && phase === 'idle' ? 'sending' : phase,
    isUnderWay,
    negotiableModalRef,
    answerWithPrice,
    answerWithStatus,
  };
}
