/*
 * Copies the edited filters, finance values and sort order onto the shared search object. The
 * finance values are split off first, as they are written only when finance is selected and reset
 * otherwise. `addFilters` comes last, when the fields and the order are in place.
 */
import type { SortOption } from '@/constants/sorting';
import { logData } from '@/helpers/debug-helpers';
import { AlgoliaManager } from '@/search/algolia-manager';
import { storeFinanceChoices } from '@/search/finance-preferences';
import type { SearchFilters } from '@/search/search-filters';

/** Makes the form's copy the app's search. */
export function applyDraft(draft: SearchFilters, sort: SortOption) {
  const search = AlgoliaManager.sharedInstance;
  const { downPayment, loanPeriodYears, emiSelectedMinValue, emiSelectedMaxValue, ...filters } = draft;
  const finance = { downPayment, loanPeriodYears, emiSelectedMinValue, emiSelectedMaxValue };

  // The picker has told the search of its suggestion directly.
  Object.assign(search, filters, { selectedSearchSuggestion: search.selectedSearchSuggestion });
  if (draft.isFinanceSelected) {
    // Has to run before the assignment overwrites the old amount: going from 20 to 0 keeps 20,
    // while going from 0 to 0 leaves an earlier backup alone.
    if (downPayment === 0 && search.downPayment !== 0) search.backupDownPayment = search.downPayment;
    Object.assign(search, finance);
    // Not awaited: the search is applied even if storing fails.
    storeFinanceChoices(finance).catch((error) => logData('The finance choices were not stored', error));
  } else {
    search.resetFinanceValues();
  }
  search.sortOrderSelected(sort.sortType, sort.selectedIndex);
  search.addFilters();
}
