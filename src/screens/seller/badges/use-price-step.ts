/*
 * Takes a price through its checks and then on to the badge. `submit` turns away a price it can't
 * use, puts the rest before the large-cut guard, and runs `save` under `useBusy`, which also
 * receives the caller's endings. `save` has a strict order: price first, badge second, so a
 * refused price never leads to a badge request.
 */
import { useState } from 'react';
import { AnalyticsEventNames } from '@/analytics/analytics-event-names';
import { AnalyticsManager } from '@/analytics/analytics-manager';
import { translate } from '@/config/translate';
import { AppConstants } from '@/constants/app-constants';
import { BadgeType } from '@/helpers/market/seller-badges';
import type { Numeric } from '@/network/wire';
import { saveAdvertisingPrice, saveLastPrice } from '@/store/seller-actions/prices';
import { usePublishedAd } from '@/store/use-published-ad';
import type { Endings } from '@/widgets/change/changes';
import { pricesOf } from '@/widgets/change/in-turn';
import { useLargeCutConfirmation } from '@/widgets/price-change-confirmation/large-cut';
import { useBusy } from '../parts/use-busy';
import { changeOfBadge } from './rules';

type PriceStep = {
  price: Numeric;
  /** The text key of the badge that the price is to earn. */
  badgeLabel: string;
  /** What follows once the price is saved. */
  onActivateBadgePressed: () => Promise<void>;
};

/** A badge's price: asks about a large cut, saves the price, and goes on to the badge, with which it ends. */
export function usePriceStep(badgeType: BadgeType, endings: Endings) {
  const { ad, authToken, reload } = usePublishedAd();
  const { isBusy, whileBusy, refuse } = useBusy(changeOfBadge(badgeType), {
    sets: pricesOf(ad.carId),
    ...endings,
  });
  const largeCut = useLargeCutConfirmation();
  const [refusal, setRefusal] = useState<string>();
  // The negotiable badge stores a last price, where the others change the advertised one. This
  // picks the request, the extra check in `submit` and the guard's wording.
  const isLastPrice = badgeType === BadgeType.negotiable;

  async function save({ price, onActivateBadgePressed }: PriceStep) {
    setRefusal(undefined);
    const outcome = await (isLastPrice ? saveLastPrice : saveAdvertisingPrice)(authToken, ad.carId, price);
    // A refusal is a normal outcome and not an exception. It ends the step here, before the event
    // is logged or a badge requested, and its reason is kept in `refusal`.
    if (!outcome.isSaved) return refuse(outcome.reason, () => setRefusal(outcome.reason));
    AnalyticsManager.sharedInstance.logFirebaseEvent(AnalyticsEventNames.SELLER_PORTAL_PRICE_CHANGED);
    // The price stands, whatever becomes of the badge.
    void reload();
    await onActivateBadgePressed();
    // The first reload may have read the record before the badge was on it, so another follows the
    // badge request.
    void reload();
    return translate('badge_applied_success');
  }

  function submit(step: PriceStep) {
    const { price, badgeLabel } = step;
    // An empty, zero or non-numeric price ends here silently, with no refusal set.
    if (!Number(price)) return;
    // With an advertised price of 50,000, a last price of 50,001 is refused and 50,000 passes.
    if (isLastPrice && Number(price) > Number(ad.price))
      return setRefusal(translate('last_price_validation'));
    const source = AppConstants.BADGES_EVENTS[badgeLabel];
    largeCut.guard({ price, isLastPrice, referencePrice: ad.price ?? 0, source }, () =>
      whileBusy(() => save(step)),
    );
  }

  return { isBusy, refusal, clearRefusal: () => setRefusal(undefined), confirmation: largeCut.modal, submit };
}
