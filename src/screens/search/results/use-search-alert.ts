import { findAlert } from '@/search/alerts/same-search';
import { AlgoliaManager } from '@/search/algolia-manager';
import { checkForNumberAlgoliaSearch } from '@/search/search-filters';
import { useSearch } from '@/search/use-search';
import { useAppSelector } from '@/store/hooks';
import { useAlertSwitch } from '@/widgets/search-alert/use-alert-switch';

const searchOnScreen = () => AlgoliaManager.sharedInstance.prepareRecentSearchObject();

/** The alert of the current search: which of its controls are offered, what they show and what they do. */
export function useSearchAlert(onSwitched?: () => void) {
  const { isBusy, createAlert, switchAlert } = useAlertSwitch();
  const recentSearches = useAppSelector((state) => state.buyerProps.recentSearches);
  const saved = useSearch((search) => findAlert(recentSearches, search));
  const isWorthAnAlert = useSearch((search) => search.isWorthAnAlert());
  const canBeSaved = useSearch(
    (search) =>
      search.getFiltersCount() > 0 && !search.isMyListSelected() && checkForNumberAlgoliaSearch(search),
  );
  const isOn = Boolean(saved?.alert);
  // The automatic alert is not of the buyer's making, who is still asked to set one up.
  const isCreated = isOn && saved?.auto_created !== 1;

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
