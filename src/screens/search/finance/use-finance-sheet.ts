/*
 * Drives the finance sheet against the shared search object. New instalments are written to the
 * search and counted right away, while the list is only marked stale and reloads when the sheet
 * closes. A visit to the eligibility screen closes the sheet and hands over a callback that opens
 * it again.
 */
import { useRef } from 'react';
import type { BottomSheetHandle } from '@/components/sheets/bottom-sheet';
import { appScreens } from '@/constants/app-screens';
import { logData } from '@/helpers/debug-helpers';
import { NavigationService } from '@/navigation/navigation-service';
import { AlgoliaManager } from '@/search/algolia-manager';
import { storeFinanceChoices } from '@/search/finance-preferences';
import { calculateResultsCount } from '@/store/action-creators';
import { useAppDispatch } from '@/store/hooks';
import type { FinanceSheetProps } from './finance-sheet';

const notStored = (error: unknown) => logData('The finance choices were not stored', error);

/** Unlike the filter form, the sheet changes the search itself. The list follows once the sheet has gone. */
export function useFinanceSheet(reloadListings: () => void) {
  const dispatch = useAppDispatch();
  const search = AlgoliaManager.sharedInstance;
  const ref = useRef<BottomSheetHandle>(null);
  // A ref, since `onClose` needs the latest value and nothing drawn depends on it.
  const isListStale = useRef(false);

  function calculateFiltersCount() {
    // Counting implies finance mode, so opening the sheet is also what selects it in the search.
    search.isFinanceSelected = true;
    dispatch(calculateResultsCount(search));
  }

  function toggleFinanceBottomSheet(isWanted: boolean) {
    if (!isWanted) return ref.current?.closeBottomSheet();
    calculateFiltersCount();
    ref.current?.openBottomSheet();
  }

  function reload() {
    // Cleared on every reload, so that closing the sheet after a reset does not load the same list
    // twice.
    isListStale.current = false;
    reloadListings();
  }

  const sheet: FinanceSheetProps = {
    ref,
    onClose: () => isListStale.current && reload(),
    onEligibilityPressed() {
      toggleFinanceBottomSheet(false);
      NavigationService.navigate(appScreens.eligibility_criteria, {
        from: 'Listing',
        source: 'Listing',
        openBottomSheetCallback: () => toggleFinanceBottomSheet(true),
      });
    },
    onInstalmentsChanged(instalments) {
      Object.assign(search, instalments);
      isListStale.current = true;
      calculateFiltersCount();
    },
    onFinanceFiltersResetPressed() {
      search.resetDefaultFinancingValues().catch(notStored);
      calculateFiltersCount();
      reload();
    },
    onFinanceFiltersDonePressed() {
      storeFinanceChoices(search).catch(notStored);
      // Set before the sheet closes, even if nothing was changed in it, so that `onClose` finds it
      // and reloads.
      isListStale.current = true;
      toggleFinanceBottomSheet(false);
    },
  };

  return { sheet, toggleFinanceBottomSheet };
}
