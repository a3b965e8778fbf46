import { useRef, useState } from 'react';
import { delay } from '@/helpers/delay';
import { showErrorMessage } from '@/helpers/error-alert';
import { earnsNegotiableOffer } from '@/helpers/market/seller-badges';
import { isRefusal } from '@/helpers/request-checks';
import { ApiService } from '@/network/api-service';
import type { OfferAnswer } from '@/network/operations/seller-pricing';
import type { Id } from '@/network/wire';
import { fetchAdOffers } from '@/store/actions/seller/ad-offers';
import { saveLastPrice } from '@/store/actions/seller/prices';
import { StateStore } from '@/store/state-store';
import { usePublishedAd } from '@/store/use-published-ad';
import type { AutoBadgeModalHandle } from '../badges/offer/auto-badge-modal';
import { shownAdOf } from '../parts/shown-ad';
import { alertFailure } from '../parts/use-busy';
import { logOfferAction } from './log-offer-action';
import { lastPriceOf } from './rules';

type Options = { closeSheet(): void; closeConfirmation(): void };

/** "closing" lasts from the sheet's leaving until the success message shows. */
type Phase = 'idle' | 'sending' | 'closing' | 'success';

const PAUSE_MS = 1000;
const SUCCESS_MS = 3000;
const RELOAD_MS = 2000;

/** Sends one answer at a time, and plays what follows it. The reloads go on after the screen has closed. */
export function useOfferAnswers({ closeSheet, closeConfirmation }: Options) {
  const { ad, authToken, reload } = usePublishedAd();
  const [phase, showPhase] = useState<Phase>('idle');
  const isUnderWay = useRef(false);
  const negotiableModalRef = useRef<AutoBadgeModalHandle>(null);

  function enter(next: Phase) {
    isUnderWay.current = next !== 'idle';
    showPhase(next);
  }

  // Another car and a sign-out both empty the offers.
  const isStillShown = () =>
    String(StateStore.getState().adOffersReducer.inspectionId) === String(ad.inspectionId);

  function reloadOffers() {
    if (ad.inspectionId && isStillShown()) void StateStore.dispatch(fetchAdOffers(ad.inspectionId));
  }

  function reloadAd() {
    if (isStillShown()) void reload();
  }

  /** A dismissal names no price, and ends with the message. */
  async function close(price?: number) {
    closeSheet();
    enter('closing');
    await delay(PAUSE_MS);
    enter('success');
    reloadOffers();
    await delay(SUCCESS_MS);
    enter('idle');
    if (price === undefined) return;

    if (price && earnsNegotiableOffer(shownAdOf(ad.carId) ?? {}, price))
      negotiableModalRef.current?.toggleModal(true);
    await delay(RELOAD_MS);
    reloadAd();
  }

  function fail(error: unknown) {
    enter('idle');
    alertFailure(error);
  }

  async function answerWithPrice(offerId: Id, status: 'accepted' | 'counter', price: number) {
    if (isUnderWay.current) return;
    // It would become the seller's last price.
    if (!Number(price)) return alertFailure();
    enter('sending');
    if (status === 'counter') logOfferAction('count');

    const outcome = await saveLastPrice(authToken, ad.carId, price, `${status}_${offerId}`).catch(fail);
    closeConfirmation();
    if (!outcome) return;
    if (outcome.isSaved) {
      await delay(PAUSE_MS);
      return close(price);
    }
    if (outcome.isAboutPrice) {
      enter('idle');
      return showErrorMessage(outcome.reason);
    }
    // Most likely the buyer was quicker: show how things stand now.
    await delay(RELOAD_MS);
    reloadAd();
    reloadOffers();
    enter('idle');
  }

  async function answerWithStatus(offerId: Id, status: OfferAnswer) {
    if (isUnderWay.current) return;
    enter('sending');
    const lastPrice = lastPriceOf(ad);
    try {
      const api = ApiService.sharedInstance;
      const reply = await api.changeOfferStatus(offerId, status, authToken, ad.carId ?? '', lastPrice);
      if (isRefusal(reply)) throw new Error('The answer was refused');
    } catch (error) {
      return fail(error);
    }

    if (status === 'rejected') {
      reloadAd();
      return close();
    }
    await delay(PAUSE_MS);
    return close(lastPrice);
  }

  return { phase, isUnderWay, negotiableModalRef, reloadOffers, answerWithPrice, answerWithStatus };
}
