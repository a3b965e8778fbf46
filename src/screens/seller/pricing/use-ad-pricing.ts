/*
 * Runs the pricing screen's saves and supplies its two forms with refusals and handlers. A
 * submitted price passes the large-cut guard, then is saved under whileBusy; a refusal goes into
 * that form's error state, and a success reloads the ad, logs the change and triggers any badge
 * step. Sheets and dialogs are opened through refs that the screen has to attach. Steps that move
 * the seller on check isInFront first, because the screen may have been left during the save.
 */
import { useRef, useState } from 'react';
import { AnalyticsEventNames as Events } from '@/analytics/analytics-event-names';
import { AnalyticsManager } from '@/analytics/analytics-manager';
import { MoEngageEventNames as MoEvents } from '@/analytics/moengage-event-names';
import { MoEngageManager } from '@/analytics/moengage-manager';
import type { BottomSheetHandle } from '@/components/sheets/bottom-sheet';
import { translate } from '@/config/translate';
import { AppConstants } from '@/constants/app-constants';
import { BadgeType, earnsNegotiableOffer } from '@/helpers/market/seller-badges';
import { useCloseScreen } from '@/navigation/use-close-screen';
import type { Numeric } from '@/network/wire';
import { activateBadge, removeNegotiableBadge } from '@/store/seller-actions/badges';
import { type PriceRefusal, saveAdvertisingPrice, saveLastPrice } from '@/store/seller-actions/prices';
import { usePublishedAd } from '@/store/use-published-ad';
import { pricesOf } from '@/widgets/change/in-turn';
import { useLargeCutConfirmation } from '@/widgets/price-change-confirmation/large-cut';
import type { AutoBadgeModalHandle } from '../badges/offer/auto-badge-modal';
import { alertFailure, useBusy } from '../parts/use-busy';
import { getBadgeFollowUp } from './rules';

const { BADGES_EVENTS } = AppConstants;

/**
 * The general event goes to Firebase and Kochava, the one for the particular price to Firebase and
 * MoEngage. Called after a save has succeeded, so refused prices are not counted.
 */
function logPriceChanged(event: string, engagementEvent: string) {
  const analytics = AnalyticsManager.sharedInstance;
  analytics.logFirebaseEvent(Events.SELLER_PORTAL_PRICE_CHANGED);
  analytics.logKochavaEventWithString(Events.SELLER_PORTAL_PRICE_CHANGED);
  analytics.logFirebaseEvent(event);
  MoEngageManager.sharedInstance.trackEvent(engagementEvent);
}

export function useAdPricing() {
  const closeScreen = useCloseScreen();
  const { ad, authToken, reload } = usePublishedAd();
  const { isBusy, isInFront, whileBusy, refuse } = useBusy('prices', { sets: pricesOf(ad.carId) });
  const largeCut = useLargeCutConfirmation();
  const badgeOffer = useRef<AutoBadgeModalHandle>(null);
  const negotiableSheet = useRef<BottomSheetHandle>(null);
  // Keeps the value of the first render, which later reloads of the ad don't change.
  const [minimumLastPrice] = useState(ad.negotiablePrice);
  const [advertisingPriceError, setAdvertisingPriceError] = useState<PriceRefusal>();
  const [lastPriceError, setLastPriceError] = useState<PriceRefusal>();

  // Either save clears both forms. A new advertising price thus also lifts a refusal about the
  // price that was keeping the last price's button disabled.
  function clearErrors() {
    setAdvertisingPriceError(undefined);
    setLastPriceError(undefined);
  }

  async function renewPriceDropped() {
    await activateBadge(authToken, ad.carId, BadgeType.priceDropped);
    // Reloads once more, since the reload after the save was started before the badge was
    // activated.
    void reload();
  }

  async function onSaveAdvertisingPricePressed(price: Numeric) {
    clearErrors();
    const outcome = await saveAdvertisingPrice(authToken, ad.carId, price);
    // A refusal ends here: no reload, no analytics and no badge step.
    if (!outcome.isSaved) return refuse(outcome.reason, () => setAdvertisingPriceError(outcome));
    void reload();
    logPriceChanged(Events.Updated_Listing_Price, MoEvents.MoE_UPDATED_LISTING_PRICE);

    // The ad is still the one captured when the save began, since a reload can't change this
    // closure's variable. The cut is therefore judged against the badges from before it.
    const { asksAboutNegotiable, renewsPriceDropped, returnsToOpener } = getBadgeFollowUp(ad, price);
    // When a question is due, the renewal runs in the background so that the sheet need not wait
    // for it. Otherwise it is awaited and the screen stays busy until it ends. Either way its
    // failure goes to alertFailure, as the price itself has been saved.
    if (renewsPriceDropped && asksAboutNegotiable) renewPriceDropped().catch(alertFailure);
    else if (renewsPriceDropped) await renewPriceDropped().catch(alertFailure);
    if (asksAboutNegotiable && isInFront()) negotiableSheet.current?.openBottomSheet();
    // Can't coincide with the sheet above, because returnsToOpener is false whenever the
    // negotiable question is due.
    if (returnsToOpener && isInFront()) closeScreen();
    return translate('advertising_price_update_success');
  }

  async function onSaveLastPricePressed(price: Numeric) {
    clearErrors();
    const outcome = await saveLastPrice(authToken, ad.carId, price);
    if (!outcome.isSaved) return refuse(outcome.reason, () => setLastPriceError(outcome));
    void reload();
    logPriceChanged(Events.Updated_Last_Price, MoEvents.MoE_UPDATED_LAST_PRICE);

    // A cut during this visit may have lowered the bar.
    const negotiablePrice = Math.min(Number(minimumLastPrice), Number(ad.negotiablePrice));
    // The lower bar has to follow the spread to replace the ad's own. If it was 90,000 on opening
    // and is 88,000 now, 88,000 is used.
    const isOfferDue = earnsNegotiableOffer({ ...ad, negotiablePrice }, price);
    if (isOfferDue && isInFront()) badgeOffer.current?.toggleModal(true);
    return translate('last_price_update_success');
  }

  async function onRemoveBadgePressed() {
    await removeNegotiableBadge(authToken, ad.carId);
    void reload();
    return translate('remove_badge_success');
  }

  // Both forms are measured against the advertising price, so a last price is compared with that
  // and not with the previous last price.
  const referencePrice = ad.price ?? 0;

  return {
    ad,
    closeScreen,
    isBusy,
    badgeOffer,
    negotiableSheet,
    confirmation: largeCut.modal,
    removeBadge: () => whileBusy(onRemoveBadgePressed),
    advertisingForm: {
      refusal: advertisingPriceError,
      onEdit: () => setAdvertisingPriceError(undefined),
      // The save is handed to the guard as a callback, so the busy state begins when the guard
      // runs it and not while a confirmation is open.
      onSubmit: (price: Numeric) =>
        largeCut.guard({ price, referencePrice, source: BADGES_EVENTS.advertising_price }, () =>
          whileBusy(() => onSaveAdvertisingPricePressed(price)),
        ),
    },
    lastPriceForm: {
      refusal: lastPriceError,
      onEdit: () => setLastPriceError(undefined),
      onSubmit: (lastPrice: Numeric) =>
        largeCut.guard(
          { price: lastPrice, referencePrice, isLastPrice: true, source: BADGES_EVENTS.last_price },
          () => whileBusy(() => onSaveLastPricePressed(lastPrice)),
        ),
    },
  };
}
