import { useState } from 'react';
import { translate } from '@/config/translate';
import { AppTheme } from '@/constants/app-theme';
import { BadgeType, isBadgeActive } from '@/helpers/market/seller-badges';
import type { ShowToast } from '@/navigation/seller-params';
import { activateBadge, markBadgeEligible } from '@/store/seller-actions/badges';
import { StateStore } from '@/store/state-store';
import { usePublishedAd } from '@/store/use-published-ad';
import { useBusy } from '../../parts/use-busy';
import { changeOfBadge } from '../rules';

export type BadgeOfferOptions = {
  badgeType: typeof BadgeType.negotiable | typeof BadgeType.priceDropped;
  /** The opener has applied the badge itself, in a change that may still be under way. */
  isApplied?: boolean;
  /** Declining is recorded, and leaves the opener through `goBack`. Otherwise it only closes the offer. */
  isPricingScreen?: boolean;
  showToast?: ShowToast;
  goBack?: () => void;
};

const { colors } = AppTheme;

// Asked of the store: an opener calls right after its reload, before anything is drawn anew.
const hasPriceDropped = () =>
  isBadgeActive(StateStore.getState().postPublishing.postPublishingCarData.badges?.price_dropped);

export function useBadgeOffer(options: BadgeOfferOptions) {
  const { badgeType, isApplied, isPricingScreen, showToast, goBack } = options;
  const { ad, authToken, reload } = usePublishedAd();
  const [isModalShown, setModalShown] = useState(false);
  const { isBusy, isInFront, whileBusy } = useBusy(changeOfBadge(badgeType));
  // A view that is sliding away still takes taps.
  const takesAnswer = isModalShown && !isBusy;

  /** `confirmation` is for a seller who has left the opener meanwhile. */
  const settle = (request: () => Promise<unknown>, onReloaded?: () => void, confirmation?: string) =>
    whileBusy(async () => {
      await request();
      setModalShown(false);
      const isReloaded = await reload();
      if (!isInFront()) return confirmation;
      if (isReloaded) onReloaded?.();
      else showToast?.(translate('generic_error_message1'), colors.red);
      return undefined;
    });

  function activate() {
    if (!takesAnswer) return;
    const confirmation = translate('badge_applied_success');
    settle(
      () => activateBadge(authToken, ad.carId, badgeType),
      () => showToast?.(confirmation, colors.green),
      confirmation,
    );
  }

  const recordDecline = () => settle(() => markBadgeEligible(authToken, ad.carId, badgeType), goBack);

  function decline() {
    if (!takesAnswer) return;
    if (isPricingScreen) recordDecline();
    else setModalShown(false);
  }

  function leave() {
    if (!takesAnswer) return;
    setModalShown(false);
    if (isPricingScreen) recordDecline();
  }

  // The price-dropped view says that the badge is active, so it has to be.
  const showPriceDropped = () =>
    whileBusy(async () => {
      await activateBadge(authToken, ad.carId, BadgeType.priceDropped);
      await reload();
      if (!isInFront()) return translate('badge_applied_success');
      setModalShown(true);
      return undefined;
    });

  function toggleModal(isShown = true) {
    const isDue = badgeType === BadgeType.priceDropped && !isApplied && !hasPriceDropped();
    if (isShown && isDue) showPriceDropped();
    else setModalShown(isShown);
  }

  return { isModalShown, isUpdating: isBusy, toggleModal, activate, decline, leave };
}
