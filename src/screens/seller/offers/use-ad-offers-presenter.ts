/*
 * Gathers what the offers screen shows and does: the list's sections, the chosen offer, the open
 * page of its sheet and the price confirmation. Offers come from the store, while the choice, the
 * page and the open flags are local state. Opening the sheet picks an offer, a row press moves to
 * a page or dismisses, and a page's button sends the answer through `useOfferAnswers`. That hook
 * closes the sheet and the confirmation through the two callbacks it is given, and its phase
 * drives the busy and success flags.
 */
import { useCallback, useState } from 'react';
import { appScreens } from '@/constants/app-screens';
import { useTimer } from '@/helpers/use-timeout';
import { NavigationService } from '@/navigation/navigation-service';
import { useInFront } from '@/navigation/use-in-front';
import type { SellerOffer } from '@/network/operations/seller-portal-data';
import type { Id } from '@/network/wire';
import { fetchAdOffers, refreshAdOffers } from '@/store/actions/seller/ad-offers';
import { useAppDispatch, useAppSelector } from '@/store/hooks';
import { usePublishedAd } from '@/store/use-published-ad';
import { lowersLastPrice, wasRejected } from './rules';
import { answerRows, AdOffersBottomSheetType as Page } from './sheet/pages';
import { useOfferAnswers } from './use-offer-answers';

export type AdOffersPresenter = ReturnType<typeof useAdOffersPresenter>;

/**
 * The wait between closing the sheet and showing the price confirmation, so that the two do not
 * overlap.
 */
const SHEET_GONE_MS = 500;

const section = (type: 'activeOffers' | 'rejectedOffers' | 'otherOffers', data: SellerOffer[]) => ({
  key: type,
  type,
  data,
});

/** The offers screen's state. The portal has loaded the offers; every return and every answer load them again. */
export function useAdOffersPresenter() {
  const { activeOffers, otherOffers, loading, error } = useAppSelector((state) => state.adOffersReducer);
  const { ad } = usePublishedAd();
  const dispatch = useAppDispatch();
  useInFront(() => void dispatch(refreshAdOffers()));
  const [showOtherOffers, setShowOtherOffers] = useState(false);
  // The empty string means that no offer has been chosen yet.
  const [selectedId, setSelectedId] = useState<Id>('');
  const [page, setPage] = useState<Page>(Page.ShowMainList);
  const [isSheetOpen, setSheetOpen] = useState(false);
  const [confirmPrice, setConfirmPrice] = useState(0);
  const [isConfirming, setConfirming] = useState(false);
  const confirmationTimer = useTimer();

  const closeSheet = () => setSheetOpen(false);
  const closeConfirmation = () => setConfirming(false);
  const answers = useOfferAnswers({ closeSheet, closeConfirmation });
  const { phase, isUnderWay } = answers;
  // Ids are compared as strings because they may come as a number or as text: 12 and "12" are the
  // same offer. Only `activeOffers` is searched, so an id found nowhere but in `otherOffers` would
  // open the sheet and have it closed again while rendering.
  const selectedOffer = activeOffers.find(({ offerId }) => String(offerId) === String(selectedId));
  const updateLastPrice = (price: number, status: 'accepted' | 'counter') =>
    void answers.answerWithPrice(selectedId, status, price);
  const counter = (price: number) => updateLastPrice(price, 'counter');

  const openBottomSheet = useCallback(
    (offerId: Id) => {
      // The ref is read instead of the phase because it is already set when a tap comes before the
      // next render. Switching offers during an answer would change the sheet under it.
      if (isUnderWay.current) return;
      // A confirmation still waiting for its delay belongs to the former choice, and would
      // otherwise appear over the newly opened sheet.
      confirmationTimer.cancel();
      setSelectedId(offerId);
      // Without this the sheet would open on the page where the last offer was left.
      setPage(Page.ShowMainList);
      setSheetOpen(true);
    },
    [isUnderWay, confirmationTimer],
  );

  function handleBottomSheetItemPress(id: Page) {
    // A dismissal is sent at once, as it has no page. It needs no check here because
    // `answerWithStatus` itself ignores a second answer; the page change has no such guard and so
    // checks the ref.
    if (id === Page.DismissOffer) void answers.answerWithStatus(selectedId, 'rejected');
    else if (!isUnderWay.current) setPage(id);
  }

  function onShowCounterOfferConfirmation(price: number) {
    // The price is stored first because the sheet that held it is about to close;
    // `onPriceConfirmed` later sends this stored value.
    setConfirmPrice(price);
    closeSheet();
    confirmationTimer.start(() => setConfirming(true), SHEET_GONE_MS);
  }

  // An offer that has stopped being active takes its sheet along.
  if (isSheetOpen && !selectedOffer) closeSheet();

  // Each active offer lands in exactly one of the first two sections, by `wasRejected`. The third
  // keeps its place with empty data while it is folded. A failure is reported only when there are
  // no offers at all to show, so a failed reload leaves the old list standing. `updating` covers
  // the sending alone, `isAnswering` also the closing and the success message.
  return {
    activeOffers,
    otherOffers,
    sectionListData: [
      section(
        'activeOffers',
        activeOffers.filter((offer) => !wasRejected(offer)),
      ),
      section('rejectedOffers', activeOffers.filter(wasRejected)),
      section('otherOffers', showOtherOffers ? otherOffers : []),
    ],
    initialLoading: loading,
    hasFailed: error !== null && activeOffers.length + otherOffers.length === 0,
    reloadOffers: () => void dispatch(fetchAdOffers(ad.inspectionId ?? '')),
    showOtherOffers,
    onToggleOtherOffers: () => setShowOtherOffers(!showOtherOffers),
    onLastPriceTextPress: () => NavigationService.navigate(appScreens.pricing_component_screen),

    BottomSheetList: answerRows(),
    selectedOffer,
    selectedBottomSheetType: page,
    showBottomSheet: isSheetOpen,
    openBottomSheet,
    handleBottomSheetItemPress,
    onAdDismissPress: closeSheet,

    updateLastPrice,
    onBottomSheetAcceptOfferPress: (price: number) => updateLastPrice(price, 'accepted'),
    // This leaves the counter-offer page for the main list and sends nothing; the sending is done
    // by `onSendCounterOffer`.
    onBottomSheetSendCounterOfferPress: () => setPage(Page.ShowMainList),
    onSendCounterOffer: counter,
    onSendLastPriceConfirmed: () => void answers.answerWithStatus(selectedId, 'lastPrice'),
    onBottomSheetInviteBuyerPress: () => void answers.answerWithStatus(selectedId, 'invite'),

    confirmPrice,
    isLastPriceConfirmed: lowersLastPrice(ad, confirmPrice),
    showPriceConfirmationModal: isConfirming,
    onShowCounterOfferConfirmation,
    onPriceConfirmed: () => counter(confirmPrice),
    onCancelPriceConfirmation: closeConfirmation,

    updating: phase === 'sending',
    isAnswering: phase !== 'idle',
    showSuccessModal: phase === 'success',
    negotiableModalRef: answers.negotiableModalRef,
  };
}
