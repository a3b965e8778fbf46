/*
 * Keeps a working price and the badge level that belongs to it. Both change together through
 * `choose`: picking a level brings that level's price, and a typed price brings the level it
 * earns. Submitting hands the two to `usePriceStep`, which saves the price and then calls back
 * here to announce the badge.
 */
import { useState } from 'react';
import { StaticTexts } from '@/constants/static-texts';
import { BadgeType, dealBadge, getDealLabel } from '@/helpers/market/seller-badges';
import { floorValueTo500 } from '@/helpers/numbers';
import { useTimer } from '@/helpers/use-timeout';
import { useCloseScreen } from '@/navigation/use-close-screen';
import { announceDealBadge } from '@/store/seller-actions/badges';
import { usePublishedAd } from '@/store/use-published-ad';
import { getDealStart, getPriceOfLevel } from '../rules';
import { usePriceStep } from '../use-price-step';

const SUCCESS_MS = 2000;

export function useDealBadge() {
  const closeScreen = useCloseScreen();
  const { ad, authToken } = usePublishedAd();
  const timer = useTimer();
  // Worked out once, so the starting price and the bounds stay put when a reload brings a new
  // record in the middle of the step.
  const [start] = useState(() => getDealStart(ad.guidance, getDealLabel(ad.badges)));
  const [workingPrice, setWorkingPrice] = useState(start.price);
  const [selectedBadge, setSelectedBadge] = useState<string>(StaticTexts.GREAT_PRICE_LABEL);
  const [isSuccessDealBadge, setSuccessDealBadge] = useState(false);
  // The level is judged by the value as given, while the price shown and submitted is the one
  // after `floorValueTo500`.
  const price = floorValueTo500(workingPrice);
  const step = usePriceStep(BadgeType.deal, {
    // The success flag goes up before the badge request is sent, so a failure has to take it down
    // again.
    onEnd: (outcome) => outcome === 'failed' && setSuccessDealBadge(false),
    onDone: () => timer.start(leave, SUCCESS_MS),
  });

  function choose(level: string, newPrice: number) {
    step.clearRefusal();
    setSelectedBadge(level);
    setWorkingPrice(newPrice);
  }

  function leave() {
    setSuccessDealBadge(false);
    closeScreen();
  }

  function onActivateBadgePressed() {
    setSuccessDealBadge(true);
    return announceDealBadge(authToken, ad.carId, selectedBadge);
  }

  return {
    ad,
    step,
    price,
    bounds: start.bounds,
    selectedBadge,
    isSuccessDealBadge,
    leave,
    onChangeBadge: (level: string) => choose(level, getPriceOfLevel(ad.guidance, level)),
    // A value that earns no level keeps the selected one, and only the price moves.
    updateAdvertisingPriceBadge: (value: number) =>
      choose(dealBadge(value, ad.guidance) ?? selectedBadge, value),
    submit: () => step.submit({ price, badgeLabel: selectedBadge, onActivateBadgePressed }),
  };
}
