/*
 * Decides when the hint about the price mode shows, from two stored flags: one for the switch
 * having been used, one for the hint having been dismissed. The first press stores the first flag
 * and shows the hint; dismissing it, or changing the mode, stores the second.
 */
import { useEffect, useRef, useState } from 'react';
import { AppConstants } from '@/constants/app-constants';
import { logData } from '@/helpers/debug-helpers';
import { storage } from '@/platform/device/storage';
import { AlgoliaManager } from '@/search/algolia-manager';

const { SHOW_FINANCE_MODE_SELECTION_CARD, SHOW_FINANCE_MODE_TOOLTIP } = AppConstants;

/**
 * Handles its own failure, so callers need not wait for it.
 */
const remember = (key: string) =>
  storage.set(key, '1').catch((error) => logData(`${key} was not stored`, error));

/** The hint that follows the first use of the cash/finance switch, until it is dismissed or the mode changes. */
export function useFinanceTooltip(isFinanceSelected: boolean) {
  // The mode that the hint belongs to, or undefined while there is none to show.
  const [shownForFinance, setShownForFinance] = useState<boolean>();
  const isUnused = useRef(false);

  useEffect(() => {
    const checkForShowingFinanceCard = async () => {
      const isStored = async (key: string) => (await storage.get(key)) === '1';
      // Used before but not dismissed: the hint comes back for the mode selected now.
      if (!(await isStored(SHOW_FINANCE_MODE_SELECTION_CARD))) isUnused.current = true;
      else if (!(await isStored(SHOW_FINANCE_MODE_TOOLTIP))) {
        setShownForFinance(AlgoliaManager.sharedInstance.isFinanceSelected);
      }
    };
    checkForShowingFinanceCard().catch((error) => logData('The finance flags were not read', error));
  }, []);

  function onFinanceTooltipOkPressed() {
    remember(SHOW_FINANCE_MODE_TOOLTIP);
    setShownForFinance(undefined);
  }

  // With no hint, undefined equals neither true nor false, so this stays false and the effect
  // below, which runs after each render, does nothing.
  const hasModeChanged = shownForFinance === !isFinanceSelected;
  useEffect(() => {
    if (hasModeChanged) onFinanceTooltipOkPressed();
  });

  /** Only the switch's first use counts; the result tells whether this was it. */
  function onFinanceCardPressed(isFinance: boolean) {
    if (!isUnused.current) return false;
    // Cleared before the flag is written, so a quick second press does not count as the first.
    isUnused.current = false;
    remember(SHOW_FINANCE_MODE_SELECTION_CARD);
    setShownForFinance(isFinance);
    return true;
  }

  return {
    isFinanceTooltipShown: shownForFinance === isFinanceSelected,
    onFinanceTooltipOkPressed,
    onFinanceCardPressed,
  };
}
