import { useState } from 'react';
import { AnalyticsEventNames } from '@/analytics/analytics-event-names';
import { AnalyticsManager } from '@/analytics/analytics-manager';
import { FirebaseManager } from '@/config/firebase-manager';
import { checkPriceExceededTolerancePercentage } from '@/helpers/market/seller-pricing';
import type { Numeric } from '@/network/wire';
import type { PriceChangeConfirmationModalProps } from './price-change-confirmation-modal';

type PriceChange = {
  price: Numeric;
  /** What the cut is measured from: as a rule the advertising price, also for a new last price. */
  referencePrice: Numeric;
  isLastPrice?: boolean;
  /** One of `BADGES_EVENTS`. */
  source: string | undefined;
};

export const isLargeCut = (price: Numeric, referencePrice: Numeric) =>
  checkPriceExceededTolerancePercentage({
    updatedPrice: price,
    totalPrice: referencePrice,
    tolerancePercentage: FirebaseManager.sharedInstance.getPriceChangeTolerancePercentage(),
  });

export function logLargeCutPrompt(source?: string) {
  AnalyticsManager.sharedInstance.logFirebaseEvent(AnalyticsEventNames.PRICE_CHANGE_PROMPT_SHOWN, { source });
}

/** `guard(change, save)` saves at once, or after the seller's yes. Spread `modal` into the dialog. */
export function useLargeCutConfirmation() {
  // The question outlasts `visible`, so that the dialog keeps its title while it fades.
  const [question, setQuestion] = useState<PriceChange & { save(): void }>();
  const [visible, setVisible] = useState(false);

  function guard(change: PriceChange, save: () => void) {
    if (!isLargeCut(change.price, change.referencePrice)) return save();
    logLargeCutPrompt(change.source);
    setQuestion({ ...change, save });
    setVisible(true);
  }

  const modal: PriceChangeConfirmationModalProps = {
    visible,
    isLastPrice: question?.isLastPrice,
    updatedPrice: question?.price,
    source: question?.source,
    onCancelPress: () => setVisible(false),
    onUpdatePress() {
      setVisible(false);
      question?.save();
    },
  };
  return { guard, modal };
}
