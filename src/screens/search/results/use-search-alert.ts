import { useMemo } from 'react';
import { canBeAnAlert } from '@/search/alerts/alert-criteria';
import { findAlert } from '@/search/alerts/same-search';
import { AlgoliaManager } from '@/search/algolia-manager';
import { type SavedSearch, toFilters } from '@/search/saved-search';
import { useSearch } from '@/search/use-search';
import { useAppSelector } from '@/store/hooks';
import { useAlertSwitch } from '@/widgets/search-alert/use-alert-switch';

/** What a list shows: the current search unless given, and null for cars that no search finds. */
export type ShownSearch = SavedSearch | null | undefined;

/** The alert of the search that is shown: which of its controls are offered, what they show and what they do. */
export function useSearchAlert(shown: ShownSearch, onSwitched?: () => void) {
  const { isBusy, createAlert, switchAlert } = useAlertSwitch();
  const recentSearches = useAppSelector((state) => state.buyerProps.recentSearches);
  const given = useMemo(() => shown && toFilters(shown), [shown]);
  const saved = useSearch((search) => findAlert(recentSearches, given ?? search));
  const isWorthAnAlert = useSearch((search) => search.isWorthAnAlert(given ?? search)) && shown !== null;
  const canBeSaved =
    useSearch((search) => search.getFiltersCount(given ?? search) > 0 && canBeAnAlert(given ?? search)) &&
    shown !== null;
  const isOn = Boolean(saved?.alert);
  // The automatic alert is not of the buyer's making, who is still asked to set one up.
  const isCreated = isOn && saved?.auto_created !== 1;
  const searchOnScreen = () => AlgoliaManager.sharedInstance.prepareRecentSearchObject(given ?? undefined);

  return {
    isBusy,
    isOn,
    hasCard: isWorthAnAlert && (canBeSaved || saved !== undefined),
    hasSaveButton: isWorthAnAlert && canBeSaved && !saved,
    async onValueChange(isWanted: boolean) {
      if (await switchAlert(searchOnScreen(), isWanted)) onSwitched?.();
    },
    setUp: canBeSaved ? { isCreated, onPress: () => createAlert(searchOnScreen()) } : undefined,
  };
}
