/*
 * Carries out what a price cut means for the badges of the published ad. triggerBadges asks the
 * rules for a verdict, which may activate a badge, open the sheet about the negotiable one, or
 * close the screen. The two press handlers deal with keeping or removing that badge, and both
 * badge requests reload the ad after they succeed.
 */
import { useRef } from 'react';
import type { BottomSheetHandle } from '@/components/sheets/bottom-sheet';
import type { DropDownAlertHandle } from '@/components/toasts/drop-down-alert';
import { translate } from '@/config/translate';
import { BadgeType } from '@/helpers/market/seller-badges';
import { useCloseScreen } from '@/navigation/use-close-screen';
import { activateBadge, removeNegotiableBadge } from '@/store/seller-actions/badges';
import { shownAdOf } from '@/store/shown-ad';
import { usePublishedAd } from '@/store/use-published-ad';
import type { AutoBadgeModalHandle } from '../badges/offer/auto-badge-modal';
import { alertFailure, type useBusy } from '../parts/use-busy';
import { badgeFollowUpOf } from './rules';

const CLOSE_MS = 200;

/** What becomes of the badges after a cut. The requests go on after the screen has closed. */
export function useBadgeFollowUp(adPrice: number, { isInFront, whileBusy }: ReturnType<typeof useBusy>) {
  const closeScreen = useCloseScreen();
  const { ad, authToken, reload } = usePublishedAd();
  const negotiableSheetRef = useRef<BottomSheetHandle>(null);
  const badgeOfferRef = useRef<AutoBadgeModalHandle>(null);
  const alertRef = useRef<DropDownAlertHandle>(null);

  // Without the alert's handle the screen has closed already.
  const goBack = () => alertRef.current && closeScreen();

  // A request can finish late, so nothing is reloaded once shownAdOf gives no ad for this car.
  async function reloadAd() {
    if (shownAdOf(ad.carId)) await reload();
  }

  function triggerBadges(price: number) {
    // A timer may run this long after the render that made it. The ad from shownAdOf therefore
    // goes before the one captured here.
    const followUp = badgeFollowUpOf(shownAdOf(ad.carId) ?? ad, price);
    if (followUp.appliesPriceDropped)
      activateBadge(authToken, ad.carId, BadgeType.priceDropped).then(reloadAd, alertFailure);
    if (followUp.asksAboutNegotiable && isInFront()) negotiableSheetRef.current?.openBottomSheet();
    if (followUp.closesScreen) setTimeout(goBack, CLOSE_MS);
  }

  function onKeepBadgePressed() {
    if (badgeFollowUpOf(ad, adPrice).isNewlyEarned) badgeOfferRef.current?.toggleModal(true);
  }

  const onRemoveBadgePressed = () =>
    whileBusy(async () => {
      // A rejection skips the lines below, so a failed removal neither closes the screen nor
      // reports success.
      await removeNegotiableBadge(authToken, ad.carId);
      setTimeout(goBack, CLOSE_MS);
      // Not awaited, so that the success text does not wait for the reload.
      void reloadAd();
      return translate('remove_badge_success');
    });

  return {
    negotiableSheetRef,
    badgeOfferRef,
    alertRef,
    goBack,
    reloadAd,
    triggerBadges,
    onKeepBadgePressed,
    onRemoveBadgePressed,
  };
}
