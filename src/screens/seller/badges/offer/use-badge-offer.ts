import { useState } from 'react';
import { translate } from '@/config/translate';
import { AppTheme } from '@/constants/app-theme';
import { BadgeType, isBadgeActive } from '@/helpers/market/seller-badges';
import { useLatest } from '@/helpers/use-latest';
import type { ShowToast } from '@/navigation/seller-params';
import { activateBadge, markBadgeEligible } from '@/store/actions/seller/badges';
import { StateStore } from '@/store/state-store';
import { usePublishedAd } from '@/store/use-published-ad';
import { alertFailure } from '../../parts/use-busy';

export type BadgeOfferOptions = {
  badgeType: typeof BadgeType.negotiable | typeof BadgeType.priceDropped;
  /** Declining is recorded, and leaves the opener through `goBack`. Otherwise it only closes the offer. */
  isPricingScreen?: boolean;
  showToast?: ShowToast;
  goBack?: () => void;
};

const { colors } = AppTheme;

// Asked of the store: an opener calls right after its reload, before anything is drawn anew.
const hasPriceDropped = () =>
  isBadgeActive(StateStore.getState().postPublishing.postPublishingCarData.badges?.price_dropped);

export function useBadgeOffer({ badgeType, isPricingScreen, showToast, goBack }: BadgeOfferOptions) {
  const { ad, authToken, reload } = usePublishedAd();
  const [isModalShown, setModalShown] = useState(false);
  const [isUpdating, setUpdating] = useState(false);
  const latest = useLatest();
  // A view that is sliding away still takes taps.
  const takesAnswer = isModalShown && !isUpdating;

  /** Tells whether the request went through; if not, the seller has been told. */
  async function send(request: Promise<void>) {
    try {
      await request;
      return true;
    } catch (error) {
      setUpdating(false);
      alertFailure(error);
      return false;
    }
  }

  async function settle(request: Promise<void>, onReloaded?: () => void) {
    const isOpenerThere = latest.join();
    if (!(await send(request))) return;
    setUpdating(false);
    setModalShown(false);
    const isReloaded = await reload();
    if (!isOpenerThere()) return;
    if (isReloaded) onReloaded?.();
    else showToast?.(translate('generic_error_message1'), colors.red);
  }

  function activate() {
    if (!takesAnswer) return;
    setUpdating(true);
    void settle(activateBadge(authToken, ad.carId, badgeType), () =>
      showToast?.(translate('badge_applied_success'), colors.green),
    );
  }

  const recordDecline = () => void settle(markBadgeEligible(authToken, ad.carId, badgeType), goBack);

  function decline() {
    if (!takesAnswer) return;
    if (!isPricingScreen) return setModalShown(false);
    setUpdating(true);
    recordDecline();
  }

  function leave() {
    if (!takesAnswer) return;
    setModalShown(false);
    if (isPricingScreen) recordDecline();
  }

  // The price-dropped view says that the badge is active, so it has to be.
  async function showPriceDropped() {
    setUpdating(true);
    if (!(await send(activateBadge(authToken, ad.carId, BadgeType.priceDropped)))) return;
    await reload();
    setUpdating(false);
    setModalShown(true);
  }

  function toggleModal(isShown = true) {
    if (isShown && badgeType === BadgeType.priceDropped && !hasPriceDropped()) void showPriceDropped();
    else setModalShown(isShown);
  }

  return { isModalShown, isUpdating, toggleModal, activate, decline, leave };
}
