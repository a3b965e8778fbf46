import { useState } from 'react';
import { translate } from '@/config/translate';
import { AppTheme } from '@/constants/app-theme';
import { BadgeType, isBadgeActive } from '@/helpers/market/seller-badges';
import type { ShowToast } from '@/navigation/seller-params';
import { activateBadge, markBadgeEligible } from '@/store/seller-actions/badges';
import { StateStore } from '@/store/state-store';
import { usePublishedAd } from '@/store/use-published-ad';
import { pricesOf } from '@/widgets/change/in-turn';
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

/** An offer is "left" when its arrow has closed it and an answer is still under way, for which nobody waits. */
type Step = 'closed' | 'opening' | 'shown' | 'left';

/** An offer stays until it is answered. What opens with its badge does so only where its seller still is. */
function stepAfter(step: Step, isDone: boolean, isInFront: boolean): Step {
  const isShown = isDone ? step === 'opening' && isInFront : step === 'shown';
  return isShown ? 'shown' : 'closed';
}

const { colors } = AppTheme;

// Asked of the store: an opener calls right after its change, before anything is drawn anew.
const hasPriceDropped = () =>
  isBadgeActive(StateStore.getState().postPublishing.postPublishingCarData.badges?.price_dropped);

export function useBadgeOffer(options: BadgeOfferOptions) {
  const { badgeType, isApplied, isPricingScreen, showToast, goBack } = options;
  const { ad, authToken, reload } = usePublishedAd();
  const [step, setStep] = useState<Step>('closed');
  const isModalShown = step === 'shown';
  const endings: Partial<Record<Step, (message: string) => void>> = {
    // It opens, and says so itself.
    opening() {},
    shown: (message) => showToast?.(message, colors.green),
  };
  const { isBusy, isInFront, whileBusy } = useBusy(changeOfBadge(badgeType), {
    sets: pricesOf(ad.carId),
    staysOpen: true,
    onEnd: (outcome) => setStep(stepAfter(step, outcome === 'done', isInFront())),
    onDone: endings[step],
  });
  // A view that is sliding away still takes taps.
  const takesAnswer = isModalShown && !isBusy;

  const apply = () =>
    whileBusy(async () => {
      await activateBadge(authToken, ad.carId, badgeType);
      void reload();
      return translate('badge_applied_success');
    });

  const recordDecline = () =>
    whileBusy(async () => {
      await markBadgeEligible(authToken, ad.carId, badgeType);
      void reload();
      if (isInFront()) goBack?.();
      return undefined;
    });

  function decline() {
    if (!takesAnswer) return;
    if (isPricingScreen) recordDecline();
    else setStep('closed');
  }

  function leave() {
    if (!isModalShown) return;
    if (isPricingScreen && !isBusy) recordDecline();
    setStep(isPricingScreen || isBusy ? 'left' : 'closed');
  }

  function toggleModal(isShown = true) {
    // The price-dropped view says that the badge is active, so it has to be.
    const isDue = isShown && badgeType === BadgeType.priceDropped && !isApplied && !hasPriceDropped();
    if (!isDue) return setStep(isShown ? 'shown' : 'closed');
    setStep('opening');
    apply();
  }

  return {
    isModalShown,
    isUpdating: isBusy && step !== 'left',
    toggleModal,
    activate: () => takesAnswer && apply(),
    decline,
    leave,
  };
}
