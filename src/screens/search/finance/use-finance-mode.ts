/*
 * Runs the switch between full and monthly prices. A press first goes to the tooltip hook, which
 * tells whether it is the switch's first use, and that answer travels with the press into the
 * toggle. The toggle then opens the sheet or resets the finance values of the shared search, logs
 * the event and reloads the list if the mode has changed.
 */
import { AnalyticsEventNames } from '@/analytics/analytics-event-names';
import { AnalyticsManager } from '@/analytics/analytics-manager';
import { useTimer } from '@/helpers/use-timeout';
import { AlgoliaManager } from '@/search/algolia-manager';
import { useSearch } from '@/search/use-search';
import type { FinanceSwitchProps } from './finance-switch';
import { useFinanceSheet } from './use-finance-sheet';
import { useFinanceTooltip } from './use-finance-tooltip';

/** The list waits until the sheet has slid in. */
const RELOAD_DELAY_MS = 250;

function logPaymentModeTapEvents(isFinance: boolean, first_time: boolean) {
  const { Finance_Mode_Selected, Cash_Mode_Selected } = AnalyticsEventNames;
  AnalyticsManager.sharedInstance.logFirebaseEvent(isFinance ? Finance_Mode_Selected : Cash_Mode_Selected, {
    first_time,
  });
}

/** Full or monthly prices in the list: the props of its switch and of its sheet. */
export function useFinanceMode(reloadListings: () => void) {
  const isFinanceSelected = useSearch((search) => search.isFinanceSelected);
  const { sheet, toggleFinanceBottomSheet } = useFinanceSheet(reloadListings);
  const { onFinanceCardPressed, ...tooltip } = useFinanceTooltip(isFinanceSelected);
  const reloadTimer = useTimer();

  function onFinanceModeToggle(isFinance: boolean, first_time: boolean) {
    const search = AlgoliaManager.sharedInstance;
    // Must be read before the sheet opens: `toggleFinanceBottomSheet(true)` sets
    // `isFinanceSelected` at once, so a later comparison would find no change and skip the reload.
    const isChange = isFinance !== search.isFinanceSelected;
    if (isFinance) toggleFinanceBottomSheet(true);
    else search.resetFinanceValues();

    // Choosing cash for the first time counts, although it changes nothing.
    if (!isFinance && first_time) logPaymentModeTapEvents(false, true);
    // Finance pressed again while it is selected still opens the sheet, but logs nothing and
    // leaves the list alone.
    if (!isChange) return;
    logPaymentModeTapEvents(isFinance, first_time);
    if (isFinance) reloadTimer.start(reloadListings, RELOAD_DELAY_MS);
    else reloadListings();
  }

  const modeSwitch: FinanceSwitchProps = {
    ...tooltip,
    isFinanceSelected,
    onModePressed: (isFinance) => onFinanceModeToggle(isFinance, onFinanceCardPressed(isFinance)),
  };
  return { modeSwitch, sheet };
}
