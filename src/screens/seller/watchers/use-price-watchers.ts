/*
 * Holds the state and actions of the screen where a seller lowers the price to reach waiting
 * buyers. Saving a price and dismissing watches both run under whileBusy and, when they succeed,
 * meet in onBuyersNotified. That logs the event, starts the timers for the reload and the badges,
 * and then either shows the message or returns it. The price chosen here stays local until submit
 * passes the large-cut guard and the save succeeds.
 */
import { useState } from 'react';
import { AnalyticsEventNames as Events } from '@/analytics/analytics-event-names';
import { AnalyticsManager } from '@/analytics/analytics-manager';
import { translate } from '@/config/translate';
import { AppConstants } from '@/constants/app-constants';
import { StaticTexts } from '@/constants/static-texts';
import { onCallBtnTapped } from '@/helpers/device-actions';
import { dealBadge, getPriceDropPercent } from '@/helpers/market/seller-badges';
import { useTimer } from '@/helpers/use-timeout';
import { ApiService } from '@/network/api-service';
import { Refusal } from '@/network/request-failure';
import type { Id } from '@/network/wire';
import { saveAdvertisingPrice } from '@/store/seller-actions/prices';
import { usePublishedAd } from '@/store/use-published-ad';
import { pricesOf } from '@/widgets/change/in-turn';
import { useLargeCutConfirmation } from '@/widgets/price-change-confirmation/large-cut';
import { useBusy } from '../parts/use-busy';
import { createDataList, getNotifiedBuyersIds, getNotifiedBuyersLength, notifiedText } from './rules';
import { useBadgeFollowUp } from './use-badge-follow-up';

const RELOAD_MS = 1000;
const MESSAGE_MS = 5000;
/**
 * Runs 100 ms after the message has ended, so that a sheet or a closing screen does not cut it
 * short.
 */
const FOLLOW_UP_MS = 5100;

export function usePriceWatchers() {
  const { ad, authToken, reload } = usePublishedAd();
  const currentPrice = Number(ad.price) || 0;
  const [droppedIds, setDroppedIds] = useState<Id[]>([]);
  // Dropped cards are hidden before the backend's list is read again. An ad without buyerOffers
  // keeps undefined here.
  const buyerOffers = ad.buyerOffers?.filter(({ id }) => !droppedIds.includes(id));
  const watchers = createDataList({ ...ad, buyerOffers });
  const [chosenPrice, setChosenPrice] = useState<number>();
  const [selectedBadge, setSelectedBadge] = useState<string>(StaticTexts.FAIR_DEAL_LABEL);
  const change = useBusy('price watchers', { sets: pricesOf(ad.carId) });
  const { isInFront, whileBusy } = change;
  const [cut, setCut] = useState<{ message: string; priceDropPercent?: number }>({ message: '' });
  const [isFullScreenMsgShown, setMessageShown] = useState(false);
  const messageTimer = useTimer();
  const largeCut = useLargeCutConfirmation();
  // The price can only go down: at a current price of 50,000 a choice of 52,000 gives 50,000, and
  // a choice of 45,000 stays. With nothing chosen it is the current price.
  const adPrice = Math.min(chosenPrice ?? currentPrice, currentPrice);
  const badges = useBadgeFollowUp(adPrice, change);

  function changeAdPrice(price: number) {
    setChosenPrice(price);
    // When dealBadge gives nothing for the price, the last badge stays selected.
    setSelectedBadge(dealBadge(price, ad.guidance) ?? selectedBadge);
  }

  /** On this screen the message fills it; elsewhere the seller is told in the words that this gives. */
  function onBuyersNotified(price: number, reloadMs: number) {
    const Buyers = getNotifiedBuyersLength(price, watchers);
    AnalyticsManager.sharedInstance.logFirebaseEvent(Events.Price_updated, {
      source: 'Price_Watchers',
      Buyers,
    });
    const message = notifiedText(Buyers);
    // These two are plain timers and go on after the screen has closed, unlike state that belongs
    // to the screen. The functions they call check for themselves whether there is still something
    // to do.
    setTimeout(badges.reloadAd, reloadMs);
    setTimeout(() => badges.triggerBadges(price), FOLLOW_UP_MS);
    if (!isInFront()) return message;

    // currentPrice is the one this callback was created with, so the percentage is measured from
    // the price before the cut.
    setCut({ message, priceDropPercent: getPriceDropPercent(currentPrice, price) });
    setMessageShown(true);
    messageTimer.start(() => setMessageShown(false), MESSAGE_MS);
    return undefined;
  }

  const onSaveAdvertisingPricePressed = () =>
    whileBusy(async () => {
      const { isSaved } = await saveAdvertisingPrice(authToken, ad.carId, adPrice);
      // Throwing here skips onBuyersNotified, so a refused save logs no event and starts no timer.
      if (!isSaved) throw new Refusal(translate('generic_error_message'));
      return onBuyersNotified(adPrice, RELOAD_MS);
    });

  /** Ends the watches that this price would reach, and leaves the ad's price as it is. */
  const onDismissWatchers = (price: number) =>
    whileBusy(async () => {
      const ids = getNotifiedBuyersIds(price, watchers);
      const { response } = await ApiService.sharedInstance.dismissPriceOffer(authToken, ids, 'price');
      if (response !== 'Success.') throw new Refusal(translate('generic_error_message'));
      // The reload waits as long as the follow-up does, so the dismissed cards stay until the
      // message has gone.
      return onBuyersNotified(price, FOLLOW_UP_MS);
    });

  /** Takes a card off the list. Its buyer is not told, and the reload has the last word. */
  async function onDeleteWatchers(id: Id) {
    // The updater form keeps both ids when two cards are deleted in quick succession.
    setDroppedIds((ids) => [...ids, id]);
    await reload();
    // From here the reloaded ad decides: an offer that it still holds shows up again.
    setDroppedIds((ids) => ids.filter((other) => other !== id));
  }

  function submit() {
    const source = AppConstants.BADGES_EVENTS.price_watcher;
    largeCut.guard({ price: adPrice, referencePrice: currentPrice, source }, onSaveAdvertisingPricePressed);
  }

  return {
    ad,
    watchers,
    currentPrice,
    adPrice,
    selectedBadge,
    isUpdating: change.isBusy,
    isFullScreenMsgShown,
    cut,
    confirmation: largeCut.modal,
    badges,
    changeAdPrice,
    submit,
    onDismissWatchers,
    onDeleteWatchers,
    onCallPressed: onCallBtnTapped,
  };
}
