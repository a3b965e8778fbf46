/*
 * Connects the taps on the badge rows with what they open: the explaining screen, an offer, a
 * refusal or the sheet that removes the negotiable badge. It owns the refs to these sheets and
 * modals, but the portal renders them, so a ref that is not attached there makes its tap do
 * nothing. The removal runs through useBusy and then reloads the ad, from which the rows are
 * drawn.
 */
import { useRef } from 'react';
import type { BottomSheetHandle } from '@/components/sheets/bottom-sheet';
import { translate } from '@/config/translate';
import { AppConstants } from '@/constants/app-constants';
import { appScreens } from '@/constants/app-screens';
import { isAutarkoAd } from '@/helpers/market/seller';
import { BadgeType } from '@/helpers/market/seller-badges';
import { NavigationService } from '@/navigation/navigation-service';
import type { ShowToast } from '@/navigation/seller-params';
import { alert } from '@/platform/device/alert';
import { storage } from '@/platform/device/storage';
import { removeNegotiableBadge } from '@/store/seller-actions/badges';
import { usePublishedAd } from '@/store/use-published-ad';
import { pricesOf } from '@/widgets/change/in-turn';
import type { AutoBadgeModalHandle } from '../../badges/offer/auto-badge-modal';
import { useBusy } from '../../parts/use-busy';
import { getBadgeTap, type RowType } from './rules';

function refuseSecondUse() {
  const message = translate('already_applied_badge_validation');
  alert.show({ title: '', message, buttons: [{ text: translate('ok_button') }] });
}

export function useBadges(showToast: ShowToast) {
  const { ad, authToken, reload } = usePublishedAd();
  const removalSheet = useRef<BottomSheetHandle>(null);
  const { isBusy, isInFront, whileBusy } = useBusy('negotiable badge', {
    sets: pricesOf(ad.carId),
    // After any outcome but 'done' the sheet stays open, so the seller can try again from there.
    onEnd: (outcome) => outcome === 'done' && removalSheet.current?.closeBottomSheet(),
  });
  const negotiableOffer = useRef<AutoBadgeModalHandle>(null);
  const priceDroppedOffer = useRef<AutoBadgeModalHandle>(null);

  async function explain(badgeType: RowType) {
    // The screen opens once the flag is stored.
    await storage.set(AppConstants.NEW_DEAL_FEATURE, '1');
    const params = { showToast, badgeType, isAutarko: isAutarkoAd(ad) };
    NavigationService.navigate(appScreens.seller_portal_badges_screen, params);
  }

  function onBadgeTap(type: RowType) {
    // A deal falls to the price-dropped modal here, but getBadgeTap never answers 'offer' for a
    // deal, so it is not opened for one.
    const offer = type === BadgeType.negotiable ? negotiableOffer : priceDroppedOffer;
    const actions = {
      explain: () => void explain(type),
      offer: () => offer.current?.toggleModal(true),
      refuse: refuseSecondUse,
      remove: () => removalSheet.current?.openBottomSheet(),
    };
    const tap = getBadgeTap(ad, type);
    if (tap) actions[tap]();
  }

  const offNegotiableBadgeTapped = () =>
    whileBusy(async () => {
      await removeNegotiableBadge(authToken, ad.carId);
      // Not awaited, so the removal is reported without waiting for the reload, and a reload that
      // fails does not turn it into a failure.
      void reload();
      // Here the row says so.
      return isInFront() ? undefined : translate('remove_badge_success');
    });

  return {
    isUpdating: isBusy,
    removalSheet,
    negotiableOffer,
    priceDroppedOffer,
    onBadgeTap,
    offNegotiableBadgeTapped,
  };
}
