import { useRef, useState } from 'react';
import type { BottomSheetHandle } from '@/components/sheets/bottom-sheet';
import { translate } from '@/config/translate';
import { AppConstants } from '@/constants/app-constants';
import { appScreens } from '@/constants/app-screens';
import { showErrorAlert } from '@/helpers/error-alert';
import { isAutarkoAd } from '@/helpers/market/seller';
import { BadgeType } from '@/helpers/market/seller-badges';
import { NavigationService } from '@/navigation/navigation-service';
import type { ShowToast } from '@/navigation/seller-params';
import { showFailureAlert } from '@/network/failure-alert';
import { alert } from '@/platform/device/alert';
import { storage } from '@/platform/device/storage';
import { removeNegotiableBadge } from '@/store/actions/seller/badges';
import { usePublishedAd } from '@/store/use-published-ad';
import type { AutoBadgeModalHandle } from '../../badges/offer/auto-badge-modal';
import { getBadgeTap, type RowType } from './rules';

const FAILURE_TEXT = 'generic_error_message1';

function refuseSecondUse() {
  const message = translate('already_applied_badge_validation');
  alert.show({ title: '', message, buttons: [{ text: translate('ok_button') }] });
}

export function useBadges(showToast: ShowToast) {
  const { ad, authToken, reload } = usePublishedAd();
  const [isUpdating, setUpdating] = useState(false);
  const removalSheet = useRef<BottomSheetHandle>(null);
  const negotiableOffer = useRef<AutoBadgeModalHandle>(null);
  const priceDroppedOffer = useRef<AutoBadgeModalHandle>(null);

  async function explain(badgeType: RowType) {
    await storage.set(AppConstants.NEW_DEAL_FEATURE, '1');
    const params = { showToast, badgeType, isAutarko: isAutarkoAd(ad) };
    NavigationService.navigate(appScreens.seller_portal_badges_screen, params);
  }

  function onBadgeTap(type: RowType) {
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

  async function offNegotiableBadgeTapped() {
    setUpdating(true);
    try {
      await removeNegotiableBadge(authToken, ad.carId);
      if (await reload()) removalSheet.current?.closeBottomSheet();
      else showErrorAlert(FAILURE_TEXT);
    } catch (error) {
      showFailureAlert(error, FAILURE_TEXT);
    }
    setUpdating(false);
  }

  return {
    isUpdating,
    removalSheet,
    negotiableOffer,
    priceDroppedOffer,
    onBadgeTap,
    offNegotiableBadgeTapped,
  };
}
